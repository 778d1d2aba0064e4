using System.Buffers;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>The pixels of a sprite. On disk they lie twice: as they were painted, and smaller with one pixel to a unit,
/// which is all that a window of usual size shows. In memory they are while they are drawn;
/// the <see cref="Shelf"/> says for how long after that.</summary>
public sealed class Pixels
{
    /// <summary>Up to so many pixels of the screen to a unit, the small copy shows all there is to see.
    /// A stretched picture is filtered less well, and so looks smoother with the small copy for longer.</summary>
    private const float Enough = 1.02f, EnoughStretched = 1.4f;

    private readonly PixelCopy? _small;
    private readonly PixelCopy _whole;
    private readonly float _fine;
    private int _askedFirst, _askedLast;

    /// <param name="fine">How many painted pixels a unit has.</param>
    /// <param name="small">Where the small ones lie in the file; without a length there are none.</param>
    public Pixels(string file, int width, int height, float fine, (long At, int Length) whole, (long At, int Length) small)
    {
        Width = width;
        Height = height;
        _fine = fine;
        _whole = new(file, whole);
        if (small.Length > 0) _small = new(file, small);
    }

    /// <summary>A picture that has no file.</summary>
    public Pixels(SKImage picture)
    {
        Width = picture.Width;
        Height = picture.Height;
        _fine = 1;
        _whole = new(picture);
    }

    /// <summary>As painted.</summary>
    public int Width { get; }
    public int Height { get; }

    /// <summary>What to draw where a painted pixel becomes <paramref name="scale"/> pixels of the screen.</summary>
    public SKImage For(float scale, Painter p, bool stretched = false) => Copy(scale * _fine, p, stretched).Take(p.Shelf);

    /// <summary>The same for what covers so many pixels of the screen. A small picture, such as a light, a mist or a sign,
    /// is coloured once and then drawn: that is up to four times as fast as to colour each pixel of the screen
    /// in each frame.</summary>
    public SKImage For(float scale, float covered, Painter p, ref Brush brush)
    {
        var copy = Copy(scale * _fine, p, stretched: false);
        var image = copy.Take(p.Shelf);
        const int small = 512 * 512;
        int pixels = image.Width * image.Height;
        bool isWorthIt = pixels <= small && covered >= .4f * pixels;
        if (brush.ColorFilter == null || !isWorthIt) return image;
        image = copy.Through(brush.ColorFilter, p.Shelf.Frame);
        brush.ColorFilter = null;
        return image;
    }

    /// <summary>The copy that shows all there is to see at this size, or, for a moment, the other one.</summary>
    private PixelCopy Copy(float pixelsToUnit, Painter p, bool stretched)
    {
        if (_small == null) return _whole;
        if (pixelsToUnit < (stretched ? EnoughStretched : Enough)) return _small;
        if (_whole.IsThere || p.Waits || p.IsLarge) return _whole;
        // In a small window only few things are large, and most of them for a moment:
        // a popup that bounces open, a card that is lifted.
        if (IsAskedForLong(p.Shelf.Frame)) _whole.Expect(p.Shelf);
        return _small;
    }

    private bool IsAskedForLong(int frame)
    {
        const int bounce = 15;
        if (frame - _askedLast > 2) _askedFirst = frame;
        _askedLast = frame;
        return frame - _askedFirst > bounce;
    }

    /// <summary>Begins to read what a window will show, so that drawing need not wait for it.</summary>
    internal void Expect(Painter p) => (p.IsLarge ? _whole : _small ?? _whole).Expect(p.Shelf);

    /// <summary>Reads the smallest there is, for use outside a world's screen.</summary>
    public SKImage ReadSmallest() => (_small ?? _whole).Read();
}

/// <summary>One copy of a picture's pixels: on disk, on the way, or in memory.</summary>
internal sealed class PixelCopy
{
    /// <param name="Image">Read by whoever needs it first: a frame that finds all workers busy does it by itself.</param>
    private sealed record Coming(Lazy<SKImage> Image, Task Work);
    private record struct Filtered(SKColorFilter Filter, SKImage Image, int LastFrame);

    private readonly string? _file;
    private readonly (long At, int Length) _place;
    private readonly List<Filtered> _filtered = [];
    private SKImage? _image;
    private Coming? _coming;

    public PixelCopy(string file, (long At, int Length) place) => (_file, _place) = (file, place);
    public PixelCopy(SKImage image) => _image = image;

    public int LastFrame { get; private set; }
    /// <summary>What was read ahead takes its room as well, seen or not.</summary>
    public long Bytes => (1 + _filtered.Count) * (Present?.Info.BytesSize64 ?? 0);
    public bool IsThere => Present != null;
    private SKImage? Present => _image ?? (_coming is { Image.IsValueCreated: true } coming ? coming.Image.Value : null);

    public void Expect(Shelf shelf)
    {
        if (_image != null || _coming != null) return;
        // To read a small picture a second time takes less than to wait for a worker that the machine has put to sleep.
        const int small = 32 * 1024;
        bool mayReadTwice = _place.Length < small;
        var safety = mayReadTwice ? LazyThreadSafetyMode.PublicationOnly : LazyThreadSafetyMode.ExecutionAndPublication;
        var image = new Lazy<SKImage>(Read, safety);
        _coming = new(image, Task.Run(() => image.Value));
        LastFrame = shelf.Frame;
        shelf.Add(this);
    }

    public SKImage Take(Shelf shelf)
    {
        LastFrame = shelf.Frame;
        if (_image != null) return _image;
        _image = _coming?.Image.Value ?? Read();
        _coming = null;
        if (_file != null) shelf.Add(this);
        return _image;
    }

    /// <summary>How the picture looks through a filter. It has to be taken before.</summary>
    public SKImage Through(SKColorFilter filter, int frame)
    {
        foreach (ref var copy in CollectionsMarshal.AsSpan(_filtered))
        {
            if (copy.Filter != filter) continue;
            copy.LastFrame = frame;
            return copy.Image;
        }
        LetGoFiltered(before: frame - 2); // a colour that changes passes through many
        using var surface = SKSurface.Create(_image!.Info.WithAlphaType(SKAlphaType.Premul));
        using var paint = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.Src };
        surface.Canvas.DrawImage(_image, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), paint);
        _filtered.Add(new(filter, surface.Snapshot(), frame));
        return _filtered[^1].Image;
    }

    private void LetGoFiltered(int before)
    {
        foreach (var copy in _filtered)
            if (copy.LastFrame < before) copy.Image.Dispose();
        _filtered.RemoveAll(copy => copy.LastFrame < before);
    }

    public void LetGo()
    {
        LetGoFiltered(int.MaxValue);
        _image?.Dispose();
        _image = null;
        if (_coming is { } coming) coming.Work.ContinueWith(_ => coming.Image.Value.Dispose());
        _coming = null;
    }

    /// <summary>A picture that can't be read leaves its place empty, and the game goes on.</summary>
    public SKImage Read()
    {
        if (_file == null) return _image!;
        // Borrowed: a page has eighty pictures, and the game would halt to collect what they were read into.
        var bytes = ArrayPool<byte>.Shared.Rent(_place.Length);
        try
        {
            using var file = File.OpenHandle(_file);
            int got = RandomAccess.Read(file, bytes.AsSpan(0, _place.Length), _place.At);
            using var encoded = SKImage.FromEncodedData(bytes.AsSpan(0, got));
            if (encoded?.ToRasterImage(ensurePixelData: true) is { } image) return image;
            Log.Error($"a picture in '{Path.GetFileName(_file)}' is broken");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"a picture in '{Path.GetFileName(_file)}': {e.Message}");
        }
        finally { ArrayPool<byte>.Shared.Return(bytes); }

        using var nothing = new SKBitmap(new SKImageInfo(1, 1, SKColorType.Rgba8888, SKAlphaType.Premul));
        nothing.Erase(SKColors.Transparent);
        return SKImage.FromBitmap(nothing);
    }
}
