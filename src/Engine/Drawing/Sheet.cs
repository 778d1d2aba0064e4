using SkiaSharp;

namespace Vantor.Engine;

/// <summary>The picture in which the sprites of an atlas lie. It is painted at twice the size, and beside it lies a copy at half of that,
/// which is nearly all that a window of usual size shows. The whole one is read in the background when something is drawn larger:
/// in a large window it stays while it is in use, in others only the sprites in question are cut out of it.</summary>
public sealed class Sheet : IDisposable
{
    /// <summary>Up to this scale the half size shows all there is to see. What is stretched knows no finer filter, and looks smoother with it for longer.</summary>
    private const float Enough = .51f, EnoughStretched = .7f;

    private sealed class Cut(SKImage image) { public readonly SKImage Image = image; public int LastFrame; }

    private readonly string _file = "";
    private readonly SKImage? _half;
    private readonly Dictionary<SKRect, Cut> _cuts = [];
    private SKImage? _whole;
    private Task<SKImage>? _coming;
    private int _lastFrame, _askedFirst, _askedLast;

    /// <param name="isLarge">The whole one will be needed at once.</param>
    /// <exception cref="InvalidDataException">The file is no picture.</exception>
    public Sheet(string file, bool isLarge)
    {
        _file = file;
        if (HalfOf(file) is var half && File.Exists(half)) _half = Read(half);
        if (_half == null || isLarge) _whole = Read(file);
    }

    /// <summary>A picture that has no file.</summary>
    public Sheet(SKImage picture) => _whole = picture;

    /// <summary>Where the builder puts the smaller copy.</summary>
    public static string HalfOf(string file) => Path.ChangeExtension(file, null) + "_half.png";

    /// <summary>Whether a window with so many pixels to a canvas unit shows more than the half size.</summary>
    public static bool IsLarge(float pixelsPerUnit) => pixelsPerUnit / 2 >= Enough;

    /// <summary>Where to draw a part from that becomes <paramref name="scale"/> times as large on the screen as it was painted.</summary>
    internal (SKImage Image, SKRect Part) For(SKRect part, float scale, bool stretched, Painter p)
    {
        if (_half != null && scale < (stretched ? EnoughStretched : Enough)) return (_half, HalfOf(part));
        if (_cuts.TryGetValue(part, out var cut))
        {
            cut.LastFrame = p.Frame;
            return (cut.Image, SKRect.Create(part.Width, part.Height));
        }
        if (_whole == null && (p.Waits || IsAskedForLong(p.Frame))) Fetch(p.Waits);
        if (_whole == null) return (_half!, HalfOf(part));
        if (_half == null) return (_whole, part);
        _lastFrame = p.Frame;
        p.Keep(this);
        if (p.IsLarge) return (_whole, part);
        _cuts[part] = cut = new(_whole.Subset(SKRectI.Round(part))) { LastFrame = p.Frame };
        return (cut.Image, SKRect.Create(part.Width, part.Height));
    }

    /// <summary>The smallest there is.</summary>
    internal (SKImage Image, SKRect Part) Smallest(SKRect part) => _half == null ? (_whole!, part) : (_half, HalfOf(part));

    // The builder lays everything at even places, in even sizes.
    private static SKRect HalfOf(SKRect part) => new(part.Left / 2, part.Top / 2, part.Right / 2, part.Bottom / 2);

    // A popup that bounces open is larger than itself for a moment only.
    private bool IsAskedForLong(int frame)
    {
        const int bounce = 15;
        if (frame - _askedLast > 2) _askedFirst = frame;
        _askedLast = frame;
        return frame - _askedFirst > bounce;
    }

    private void Fetch(bool waits)
    {
        _coming ??= Task.Run(() => Read(_file));
        if (waits) ((IAsyncResult)_coming).AsyncWaitHandle.WaitOne();
        if (!_coming.IsCompletedSuccessfully) return;
        _whole = _coming.Result;
        _coming = null;
    }

    /// <summary>Lets go what was not drawn for a while; false when nothing but the half size is left.</summary>
    internal bool Tidy(Painter p)
    {
        // All that is on the screen is cut out in one frame, so that the rest can go at once.
        const int seconds = 60, atOnce = 4;
        if (_whole != null && p.Frame - _lastFrame > (p.IsLarge ? 20 * seconds : atOnce)) { _whole.Dispose(); _whole = null; }
        foreach (var (part, cut) in _cuts)
            if (p.Frame - cut.LastFrame > 20 * seconds) { cut.Image.Dispose(); _cuts.Remove(part); }
        return _whole != null || _cuts.Count > 0;
    }

    private static SKImage Read(string file)
    {
        using var encoded = SKImage.FromEncodedData(file) ?? throw new InvalidDataException($"'{Path.GetFileName(file)}' is no picture");
        return encoded.ToRasterImage(true);
    }

    public void Dispose()
    {
        _half?.Dispose();
        _whole?.Dispose();
        foreach (var cut in _cuts.Values) cut.Image.Dispose();
        _coming?.ContinueWith(late => late.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
    }
}
