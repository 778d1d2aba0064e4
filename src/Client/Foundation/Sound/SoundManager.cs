/*
 * Plays effect sounds for the whole client through child objects of its own. One-shot requests all
 * end in Play, which hands them to a shared Sound child that loads the clip if needed and lets
 * sounds overlap. Looping effects bypass that child: each clip name gets its own source, kept in a
 * map until ClearEffectSound. The two mute properties act on volume, and UpdateVolume carries a
 * change to the sources that exist already.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>Effect sounds, by name or by clip. Any number of them overlap; what was loaded once plays without a wait.</summary>
public sealed class SoundManager : SingletonGameObject<SoundManager>
{
    private Sound _bgmSound = null!, _effectSound = null!;
    /// <summary>
    /// Keyed by the clip's Name, so two clips of the same name share the source of the first. A
    /// stopped loop keeps its entry and is reused.
    /// </summary>
    private readonly Dictionary<string, SoundSource> _effectLoopSoundMap = [];

    // Silence by volume, which also reaches looping effects. The player's own switch is MuteFxSound.

    public bool _MuteBGM
    {
        get;
        set
        {
            // Stored first, because UpdateVolume reads it back through IsSilent.
            field = value;
            UpdateVolume(isBGM: true);
        }
    }

    public bool _MuteEffectSound
    {
        get;
        set
        {
            field = value;
            UpdateVolume(isBGM: false);
        }
    }

    protected override void OnCreated()
    {
        _bgmSound = new SceneObject("BGM", Object).Add<Sound>();
        _effectSound = new SceneObject("EffectSound", Object).Add<Sound>();
        // Comes after the children are made, since it reaches into _effectSound. Any number but 1
        // mutes.
        MuteFxSound(World.Device.Preferences.Number(OptionSwitch.Effects, 1) != 1);
    }

    // ---- effects ----

    public void PlayFx(string name) => Play(new() { soundName = "FX_sound/" + name });
    public void PlayFx(SoundClip audioClip) => Play(new() { soundName = audioClip.Name, audioClip = audioClip });
    public void PlayEffect(string name) => Play(new() { soundName = "Sound/" + name });

    public void Play(SoundInfo? soundInfo)
    {
        if (soundInfo == null) return;
        var player = GetSound(soundInfo.isBGM);
        // Initialize copies the request, and a waiting sound holds its own copy, so the next
        // request does not alter it.
        player.Initialize(soundInfo);
        player.Play();
    }

    public void MuteFxSound(bool isMute) => _effectSound.Source.Mute = isMute;
    public void StopEffect() => _effectSound.Stop(delPreLoad: false);

    // ---- effects that go on until they are stopped ----

    public void PlayEffectLoopSound(SoundClip clip)
    {
        if (!_effectLoopSoundMap.TryGetValue(clip.Name, out var source))
        {
            source = new SceneObject(clip.Name, Object).Add<SoundSource>();
            source.Clip = clip;
            source.Loop = true;
            _effectLoopSoundMap[clip.Name] = source;
        }
        // Set on every start, because a new source has missed earlier calls of UpdateVolume.
        source.Volume = _MuteEffectSound ? 0 : 1;
        source.Stop();
        source.Play();
    }

    public IEnumerator PlayEffectLoopSound(string name)
    {
        var load = World.Assets.Load<SoundClip>(name);
        yield return load;
        // A load without a result plays nothing.
        if (load.Result is { } clip) PlayEffectLoopSound(clip);
    }

    public void StopEffectLoopSound(string name)
    {
        if (_effectLoopSoundMap.TryGetValue(name, out var source)) source.Stop();
    }

    public void ClearEffectSound()
    {
        _effectSound.Clear();
        foreach (var source in _effectLoopSoundMap.Values) source.Object.Destroy();
        _effectLoopSoundMap.Clear();
    }

    // ---- volume ----

    private bool IsSilent(bool isBGM) => isBGM ? _MuteBGM : _MuteEffectSound;

    public void SetVolume(float volume, bool isBGM)
    {
        // A volume asked for during silence is dropped, not remembered: UpdateVolume goes back to
        // 1 afterwards.
        if (!IsSilent(isBGM)) GetSound(isBGM).Source.Volume = volume;
    }

    public void UpdateVolume(bool isBGM)
    {
        float volume = IsSilent(isBGM) ? 0 : 1;
        GetSound(isBGM).Source.Volume = volume;
        if (isBGM) return;
        foreach (var source in _effectLoopSoundMap.Values) source.Volume = volume;
    }

    public Sound GetSound(bool isBGM) => isBGM ? _bgmSound : _effectSound;
    public void BGMPause() => _bgmSound.Pause();
    public void StopBGM() => _bgmSound.Stop(delPreLoad: true);

    // ---- sounds that must be there at once ----

    public IEnumerator PreLoadAudioClip(string audioClipName) { yield return World.Assets.Load<SoundClip>(audioClipName); }

    /// <summary>
    /// Asks IsLoaded first, so a clip that is not loaded gives null.
    /// </summary>
    public SoundClip? GetPreLoadAudioClip(string audioClipName) =>
        World.Assets.IsLoaded<SoundClip>(audioClipName) ? World.Assets.Get<SoundClip>(audioClipName) : null;

    public void DeletePreLoadSound(string audioClipName) => World.Assets.Release<SoundClip>(audioClipName);
}
