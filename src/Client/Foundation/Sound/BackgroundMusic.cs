using System.Collections;

namespace Vantor.Client;

/// <summary>The one piece of music that plays. Callers say what they want to hear and how loud; each frame brings the
/// volume a step nearer, so whatever was asked last holds, however many changes were under way.</summary>
public sealed class BackgroundMusic : SingletonGameObject<BackgroundMusic>
{
    private const float Full = .75f, Lowered = .2f;
    /// <summary>From silence to a volume of 1.</summary>
    private const float FadeSeconds = 3;

    /// <summary>Every track known so far, by its name.</summary>
    private readonly Dictionary<string, SoundClip> audioClipDic = [];
    private SoundSource audioSource = null!;
    private SoundClip? _wanted;
    private string _wantedName = "";
    private float _goal = Full;
    /// <summary>When the track was asked for.</summary>
    private double _asked;

    protected override void OnCreated()
    {
        audioSource = Object.GetOrAdd<SoundSource>();
        audioSource.Loop = true;
        audioSource.Volume = 0;
        SetMute(World.Device.Preferences.Number(OptionSwitch.Music, 1) != 1);
    }

    /// <summary>Fades over to the track of this name; the one that plays only rises to its full volume again.</summary>
    public void Play(string name)
    {
        _wantedName = name;
        _goal = Full;
        _asked = World.Clock.RealTime;
        if (audioClipDic.TryGetValue(name, out var known)) _wanted = known;
        else Run(LoadAndPlay(name));
    }

    private IEnumerator LoadAndPlay(string bgmName)
    {
        var load = World.Assets.Load<SoundClip>($"BGM/{bgmName}.mp3");
        yield return load;
        if (load.Result is not { } clip)
        {
            Log.Error("Not Exist " + bgmName);
            yield break;
        }
        audioClipDic[bgmName] = clip;
        if (bgmName == _wantedName) _wanted = clip; // else something newer was asked for meanwhile
    }

    /// <summary>Fades to silence; the track runs on, and playing it again lets it rise.</summary>
    public IEnumerator Stop() => FadeTo(0);

    /// <summary>Lowers the music behind a result that is celebrated.</summary>
    public IEnumerator FadeOutBGM() => FadeTo(MathF.Min(_goal, Lowered));

    private IEnumerator FadeTo(float volume)
    {
        _goal = volume;
        while (_goal == volume && audioSource.Volume > volume) yield return null;
    }

    protected override void OnFrame()
    {
        if (_wanted == null) return;

        float step = World.Clock.Delta / FadeSeconds;
        if (_wanted != audioSource.Clip)
        {
            // The old track falls silent before the new one begins.
            if (audioSource.Clip != null && audioSource.Volume > 0)
            {
                audioSource.Volume -= step;
                return;
            }
            audioSource.Clip = _wanted;
            audioSource.Play();
            Log.Info($"BGM Play Time : {(World.Clock.RealTime - _asked) * 1000:0}");
        }

        float volume = audioSource.Volume;
        if (volume < _goal) audioSource.Volume = MathF.Min(volume + step, _goal);
        else if (volume > _goal) audioSource.Volume = MathF.Max(volume - step, _goal);
    }

    public void SetMute(bool isMute)
    {
        if (GetMute() && !isMute) audioSource.Volume = 0;   // it comes back softly, as it also goes on after a film
        audioSource.Mute = isMute;
    }

    public bool GetMute() => audioSource.Mute;
}
