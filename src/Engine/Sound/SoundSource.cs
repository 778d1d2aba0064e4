namespace Vantor.Engine;

/// <summary>Plays one clip at a time, and any number of short ones over it.
/// It falls silent when its object is switched off.</summary>
public sealed class SoundSource : Component
{
    [NotCloned] private Voice? _main;
    [NotCloned] private List<Voice> _oneShots = [];

    /// <summary>Another clip ends the one that plays; the same one goes on.</summary>
    public SoundClip? Clip
    {
        get;
        set
        {
            if (field == value) return;
            _main?.Stop();
            _main = null;
            field = value;
        }
    }

    public bool Loop
    {
        get;
        set
        {
            field = value;
            _main?.Loop = value;
        }
    }

    /// <summary>Held between 0 and 1.</summary>
    public float Volume { get; set => field = Math.Clamp(value, 0, 1); } = 1;
    /// <summary>Silent whatever the volume is; time goes on.</summary>
    public bool Mute { get; set; }
    public bool IsPlaying => _main is { IsOver: false, Paused: false };

    internal float Gain => Mute ? 0 : Volume;

    /// <summary>Plays the clip from its start, or goes on where it was paused.</summary>
    public void Play()
    {
        if (_main is { IsOver: false, Paused: true })
        {
            _main.Paused = false;
            return;
        }
        _main?.Stop();
        _main = Clip == null ? null : Start(Clip, Loop, volume: 1);
    }

    public void Pause() => _main?.Paused = true;

    /// <summary>Ends all that this source plays.</summary>
    public void Stop()
    {
        _main?.Stop();
        _main = null;
        foreach (var voice in _oneShots) voice.Stop();
        _oneShots.Clear();
    }

    /// <summary>Plays a clip once, beside everything else. Where several of its kind begin together, as when one blow
    /// meets three, they sound a little fuller, not three times as loud.</summary>
    public void PlayOneShot(SoundClip? clip, float volume = 1)
    {
        if (clip == null) return;
        _oneShots.RemoveAll(static v => v.IsOver);
        int alike = _oneShots.Count(v => v.Clip == clip && v.HasJustBegun);
        volume /= (1 + alike) * (1 + alike);
        if (Start(clip, loop: false, volume) is { } voice) _oneShots.Add(voice);
    }

    private Voice? Start(SoundClip clip, bool loop, float volume)
    {
        if (!IsRunning) return null;
        var voice = new Voice(this, clip, loop, volume);
        World.Service<Mixer>().Start(voice);
        return voice;
    }

    protected override void OnDisabled() => Stop();
}
