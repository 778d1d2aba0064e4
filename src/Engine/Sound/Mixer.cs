namespace Vantor.Engine;

/// <summary>Adds up all that sounds. It knows no device: the window plays what <see cref="Render"/> gives, a test looks at it,
/// and where nobody listens <see cref="KeepTime"/> lets clips end when they should.</summary>
public sealed class Mixer
{
    /// <summary>Samples a second, for each of the two sides.</summary>
    public const int Rate = 44100;
    // Changes of volume are spread over a block; a jump would be heard as a click.
    private const int BlockFrames = 256;

    private readonly Lock _lock = new();
    private readonly List<Voice> _voices = [];
    private readonly float[] _scratch = new float[BlockFrames * 2];
    private bool _heard;

    /// <summary>Fills the buffer with what is heard next: left, right, left, right. Any one thread may call it.</summary>
    public void Render(Span<float> stereo)
    {
        _heard = true;
        stereo.Clear();
        lock (_lock)
        {
            for (int at = 0; at < stereo.Length; at += _scratch.Length)
            {
                var block = stereo[at..Math.Min(at + _scratch.Length, stereo.Length)];
                for (int i = _voices.Count - 1; i >= 0; i--)
                    if (!_voices[i].Mix(block, _scratch)) _voices.RemoveAt(i);
            }
        }
        foreach (ref float x in stereo) x = Soften(x);
    }

    /// <summary>Passes time for those who wait for a clip's end. Once somebody renders, only rendering does.</summary>
    public void KeepTime(double seconds)
    {
        if (_heard || seconds <= 0) return;
        long frames = (long)Math.Round(seconds * Rate);
        lock (_lock) _voices.RemoveAll(voice => !voice.Skip(frames));
    }

    internal void Start(Voice voice)
    {
        lock (_lock) _voices.Add(voice);
    }

    // Many sounds at once bend towards full level in place of being cut off hard.
    private static float Soften(float x)
    {
        const float knee = .8f;
        float size = MathF.Abs(x);
        if (size <= knee) return x;
        float bent = knee + (1 - knee) * MathF.Tanh((size - knee) / (1 - knee));
        return MathF.CopySign(bent, x);
    }
}
