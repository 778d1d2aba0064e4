using System.Collections;

namespace Vantor.Client;

/// <summary>One wish for a sound: an address or a clip, at once or later.
/// Music goes through <see cref="BackgroundMusic"/>.</summary>
public sealed record SoundInfo : IOwnedData
{
    public string soundName { get; set; } = "";
    public bool isBGM { get; set; }
    /// <summary>After the sound that plays now.</summary>
    public bool isNext { get; set; }
    public float waitSecond { get; set; }
    public SoundClip? audioClip { get; set; }
}

/// <summary>Plays short sounds one over another.</summary>
public sealed class Sound : Component
{
    private SoundInfo? _soundInfo;
    private SoundClip? currentSound;

    public SoundSource Source => field ??= Object.GetOrAdd<SoundSource>();

    public void Initialize(SoundInfo soundInfo) => _soundInfo = soundInfo with { };

    public void Play()
    {
        if (_soundInfo is { isBGM: false }) PlayEffectSound();
    }

    public void PlayEffectSound()
    {
        if (_soundInfo is not { } info) return;
        bool waits = info.isNext || info.waitSecond > 0;
        Run(waits ? PlayNextSound(info) : PlayEffectSoundImmediately(info));
    }

    private IEnumerator PlayNextSound(SoundInfo info)
    {
        if (info.isNext) yield return Wait.Seconds(currentSound?.Length ?? 0);
        yield return Wait.Seconds(info.waitSecond);
        yield return PlayEffectSoundImmediately(info);
    }

    private IEnumerator PlayEffectSoundImmediately(SoundInfo info)
    {
        var clip = info.audioClip;
        if (clip == null)
        {
            var load = World.Assets.Load<SoundClip>(info.soundName);
            if (!load.IsCompleted) yield return load;
            clip = load.Result;
            currentSound = clip;
        }
        Source.PlayOneShot(clip);
    }

    public void Pause() => Source.Pause();
    public void Resume() => Source.Play();
    public void Mute() => Source.Volume = 0;
    public void UnMute() => Source.Volume = 1;

    /// <summary>Ends what sounds and what still waits for its turn.</summary>
    /// <param name="delPreLoad">also forgets the loaded sound</param>
    public void Stop(bool delPreLoad)
    {
        if (delPreLoad && _soundInfo is { } info) SoundManager.Instance.DeletePreLoadSound(info.soundName);
        currentSound = null;
        Source.Stop();
        Stop(nameof(PlayNextSound));
    }

    public void Clear()
    {
        Source.Stop();
        currentSound = null;
        _soundInfo = null;
    }

    public SoundClip? GetCurrentAudioClip() => currentSound;
}
