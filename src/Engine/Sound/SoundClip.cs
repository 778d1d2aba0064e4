using NVorbis;

namespace Vantor.Engine;

/// <summary>A sound that can be played any number of times at once.
/// Short ones lie in memory decoded; music is decoded while it plays.</summary>
public sealed class SoundClip
{
    internal const double LongestInMemory = 8;

    private readonly short[]? _samples; // half the memory of what is mixed, and finer than one hears
    private readonly byte[]? _ogg;
    /// <summary>For who plays it first: to open music takes as long as a frame, and loading it has done so already.</summary>
    private OggReader? _opened;

    /// <summary>Samples for left, right, left, right at <see cref="Mixer.Rate"/>.</summary>
    public SoundClip(string name, float[] stereo)
    {
        Name = name;
        Frames = stereo.Length / 2;
        _samples = new short[stereo.Length];
        Pack(stereo, _samples);
    }

    private SoundClip(string name, short[] stereo)
    {
        Name = name;
        Frames = stereo.Length / 2;
        _samples = stereo;
    }

    private SoundClip(string name, byte[] ogg, OggReader opened)
    {
        Name = name;
        Frames = opened.Frames;
        _ogg = ogg;
        _opened = opened;
    }

    public string Name { get; }
    public double Length => (double)Frames / Mixer.Rate;
    internal long Frames { get; }

    /// <summary>The sound of an address below a folder. The address keeps the ending that screens know it by;
    /// the file is always an ogg.</summary>
    public static SoundClip? Load(string folder, string address)
    {
        var file = Path.Combine(folder, Path.ChangeExtension(address, ".ogg"));
        return File.Exists(file) ? FromOgg(Path.GetFileNameWithoutExtension(address), File.ReadAllBytes(file)) : null;
    }

    /// <summary>Reads an ogg file. May run on any thread; a broken file throws <see cref="InvalidDataException"/>.</summary>
    public static SoundClip FromOgg(string name, byte[] ogg)
    {
        try
        {
            var reader = new OggReader(ogg);
            if (reader.Frames > LongestInMemory * Mixer.Rate) return new(name, ogg, reader);
            using (reader) return new(name, ReadAll(reader));
        }
        catch (Exception e) when (e is not InvalidDataException)
        {
            throw new InvalidDataException($"{name} is no ogg sound: {e.Message}", e);
        }
    }

    private static short[] ReadAll(OggReader reader)
    {
        var samples = new short[reader.Frames * 2];
        var block = new float[4096];
        int filled = 0;
        while (filled < samples.Length)
        {
            int got = reader.Read(filled / 2, block.AsSpan(0, Math.Min(block.Length, samples.Length - filled)));
            if (got == 0) return samples[..filled];
            Pack(block.AsSpan(0, got), samples.AsSpan(filled));
            filled += got;
        }
        return samples;
    }

    private static void Pack(ReadOnlySpan<float> from, Span<short> to)
    {
        for (int i = 0; i < from.Length; i++) to[i] = (short)MathF.Round(Math.Clamp(from[i], -1, 1) * short.MaxValue);
    }

    internal SoundReader Open()
    {
        if (_samples != null) return new MemoryReader(_samples);
        var reader = _opened ?? new OggReader(_ogg!);
        _opened = null;
        return reader;
    }
}

/// <summary>Gives a clip's samples from any place on; 0 at the end.</summary>
internal abstract class SoundReader
{
    public abstract int Read(long frame, Span<float> stereo);
}

internal sealed class MemoryReader(short[] samples) : SoundReader
{
    public override int Read(long frame, Span<float> stereo)
    {
        int from = (int)Math.Min(frame * 2, samples.Length);
        int count = Math.Min(stereo.Length, samples.Length - from);
        for (int i = 0; i < count; i++) stereo[i] = samples[from + i] * (1f / short.MaxValue);
        return count;
    }
}

internal sealed class OggReader : SoundReader, IDisposable
{
    private readonly byte[] _ogg;
    private readonly float[] _buffer = new float[1024];
    private VorbisReader _vorbis;
    /// <summary>For the next round: opened only at the seam of a loop, it would leave a gap there.</summary>
    private Task<VorbisReader>? _next;
    private long _at;

    public OggReader(byte[] ogg)
    {
        _ogg = ogg;
        _vorbis = Open();
        if (_vorbis.SampleRate != Mixer.Rate || _vorbis.Channels is not (1 or 2))
        {
            throw new InvalidDataException($"a sound needs {Mixer.Rate} samples a second and one or two sides, "
                + $"not {_vorbis.SampleRate} and {_vorbis.Channels}");
        }
        Frames = _vorbis.TotalSamples;
    }

    public long Frames { get; }

    // Only ever read forwards: the decoder's own seeking can hang on places near a file's start.
    public override int Read(long frame, Span<float> stereo)
    {
        if (frame >= Frames) return 0;
        if (frame < _at)
        {
            _vorbis.Dispose();
            _vorbis = _next?.GetAwaiter().GetResult() ?? Open();
            _next = null;
            _at = 0;
        }
        if (frame > SoundClip.LongestInMemory * Mixer.Rate) _next ??= Task.Run(Open);
        while (_at < frame)
        {
            int skipped = Next(_buffer.AsSpan(0, (int)Math.Min(_buffer.Length, (frame - _at) * 2)));
            if (skipped == 0) break;
        }
        return Next(stereo);
    }

    private int Next(Span<float> stereo)
    {
        int got = _vorbis.Channels == 2 ? _vorbis.ReadSamples(stereo) : ReadOneSide(stereo);
        _at += got / 2;
        return got;
    }

    private int ReadOneSide(Span<float> stereo)
    {
        int got = _vorbis.ReadSamples(_buffer.AsSpan(0, Math.Min(_buffer.Length, stereo.Length) / 2)) * 2;
        for (int i = got - 1; i >= 0; i--) stereo[i] = _buffer[i / 2]; // backwards: both may be the same memory
        return got;
    }

    private VorbisReader Open() => new(new MemoryStream(_ogg, writable: false));
    public void Dispose() => _vorbis.Dispose();
}
