namespace Vantor.Engine;

/// <summary>One clip that sounds, at its own place in time.</summary>
internal sealed class Voice(SoundSource source, SoundClip clip, bool loop, float volume)
{
    private readonly SoundReader _reader = clip.Open();
    private long _at;
    private float? _gain; // none before it is heard: the first sample has its full volume, so that strikes stay sharp
    private volatile bool _paused, _stopped, _over;

    public SoundClip Clip => clip;
    public bool Loop { get; set; } = loop;
    public bool Paused { get => _paused; set => _paused = value; }
    /// <summary>Within the last frame or two.</summary>
    public bool HasJustBegun => _at < Mixer.Rate / 40;
    public bool IsOver => _over || _stopped;
    public void Stop() => _stopped = true;

    /// <summary>Adds the next samples to the block; false when the voice is done.</summary>
    public bool Mix(Span<float> block, Span<float> scratch)
    {
        float goal = _stopped || _paused ? 0 : source.Gain * volume;
        float from = _gain ?? goal;
        _gain = goal;
        bool isSilent = from == 0 && goal == 0;
        if (isSilent && (_paused || _stopped)) return !_stopped;

        float gain = from;
        float step = (goal - from) / (block.Length / 2);
        int done = 0;
        while (done < block.Length)
        {
            int got = Read(scratch[..(block.Length - done)]);
            for (int i = 0; i < got; i += 2)
            {
                block[done + i] += scratch[i] * gain;
                block[done + i + 1] += scratch[i + 1] * gain;
                gain += step;
            }
            done += got;
            _at += got / 2;
            if (got == 0 && !Wrap()) return false;
        }
        return !_stopped;
    }

    /// <summary>The next samples; none at the clip's end. A clip that can't be read is over.</summary>
    private int Read(Span<float> samples)
    {
        try { return _reader.Read(_at, samples); }
        catch (Exception e)
        {
            Log.Error($"sound {clip.Name}: {e.Message}");
            _over = true;
            return 0;
        }
    }

    /// <summary>Passes time without a sound.</summary>
    public bool Skip(long frames)
    {
        if (_stopped) return false;
        if (!_paused) _at += frames;
        return _at < clip.Frames || Wrap();
    }

    /// <summary>Begins again if the clip loops; otherwise it is over.</summary>
    private bool Wrap()
    {
        if (_over || !Loop || clip.Frames == 0)
        {
            _over = true;
            return false;
        }
        _at = Math.Max(0, _at - clip.Frames) % clip.Frames;
        return true;
    }
}
