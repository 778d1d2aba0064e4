using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>What a shape is drawn with.</summary>
public record struct Brush(SKColor Color)
{
    public SKColorFilter? ColorFilter { get; set; }
    public SKShader? Shader { get; set; }
    public SKPaintStyle Style { get; set; }
    public float StrokeWidth { get; set; }
    public SKBlendMode BlendMode { get; set; } = SKBlendMode.SrcOver;
}

/// <summary>Where a sprite with a border is cut: in pixels of the picture, from left to right and from top to bottom.</summary>
public sealed class Cuts(int[] across, int[] down)
{
    internal readonly SKLattice Lattice = new() { XDivs = across, YDivs = down };
}

/// <summary>All that a frame draws, written down before anything is painted. So one can tell what is different from
/// the frame before (<see cref="Shown"/>), and paint a part of the screen alone. Whatever is drawn goes through here.</summary>
public sealed class Strokes
{
    internal enum Kind
    {
        Save, Layer, Restore,
        ClipRect, ClipRound, ClipPath,
        // From here on they are shapes.
        Rect, Round, Frame, Circle, Image, Lattice, Text, Mesh,
    }

    /// <summary>Everything that decides how a stroke looks, as plain numbers without gaps:
    /// strokes of equal bytes look the same.</summary>
    [StructLayout(LayoutKind.Sequential, Pack = 4)]
    internal struct Face
    {
        public Kind Kind;
        public SKMatrix Matrix;
        public SKRect Area;
        /// <summary>The hole of a frame. Of a text only its upper left corner counts: the place where it begins.</summary>
        public SKRect Inner;
        public float Radius, Width;
        public SKColor Color;
        public SKPaintStyle Style;
        public SKBlendMode Blend;
        public SKMipmapMode Steps;
        /// <summary>Which picture, text, filter ... it is; see <see cref="NumberOf"/>.</summary>
        public uint Thing, More, Filter, Shader;
    }

    internal struct Stroke
    {
        public Face Face;
        /// <summary>The pixels that it can touch; of a save, those of all up to its restore.</summary>
        public SKRectI Reach;
        /// <summary>The pixels in which nothing is seen any more of what was drawn before.</summary>
        public SKRectI Covers;
        /// <summary>Of a save, the place of its restore; of a restore, that of its save.</summary>
        public int Partner;
        /// <summary>What is drawn: a picture, a text ... More is what it needs besides, such as a picture's cuts.</summary>
        public object? Thing, More;
        public SKColorFilter? Filter;
        public SKShader? Shader;
    }

    /// <summary>What a restore brings back.</summary>
    private struct State
    {
        public Matrix3x2 Matrix;
        /// <summary>No clip cuts off anything of these pixels.</summary>
        public SKRectI Core;
        /// <summary>Outside of these everything is cut off.</summary>
        public SKRectI Clip;
        /// <summary>Where a filter spreads whatever is drawn.</summary>
        public SKRectI? Spread;
        /// <summary>The place of the save that began it; below 0 there is none.</summary>
        public int Save;
    }

    private static readonly SKRectI Everywhere = new(-(1 << 24), -(1 << 24), 1 << 24, 1 << 24);

    // A new thing may lie where an old one lay in memory, so each has a number that never comes again.
    // Pictures and texts bring theirs.
    private readonly ConditionalWeakTable<object, object> _numbers = [];
    private readonly Stack<State> _outer = [];
    private readonly SKPaint _paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    private Stroke[] _all = new Stroke[256];
    private readonly SKRoundRect _round = new();
    private readonly SKRegion _region = new();
    private int _count;
    private uint _lastNumber;
    private State _now;

    public Strokes() => Clear();

    internal ReadOnlySpan<Stroke> All => _all.AsSpan(0, _count);

    public void Clear()
    {
        Array.Clear(_all, 0, _count); // lets go of the pictures
        _count = 0;
        _outer.Clear();
        _now = new() { Matrix = Matrix3x2.Identity, Core = Everywhere, Clip = Everywhere, Save = -1 };
    }

    // ---- where the next strokes fall ----

    public Matrix3x2 Matrix { get => _now.Matrix; set => _now.Matrix = value; }

    public void Concat(Matrix3x2 inner) => _now.Matrix = inner * _now.Matrix;
    public void Translate(float x, float y) => Concat(Matrix3x2.CreateTranslation(x, y));
    public void Scale(float x, float y) => Concat(Matrix3x2.CreateScale(x, y));
    public void Scale(float x, float y, float aroundX, float aroundY) =>
        Concat(Matrix3x2.CreateScale(x, y, new(aroundX, aroundY)));
    public void RotateDegrees(float degrees) => Concat(Matrix3x2.CreateRotation(degrees * (MathF.PI / 180)));

    public void Save() => Open(Kind.Save, area: default, brush: default, filter: null);

    /// <summary>What follows is drawn apart, and put there as one picture by the restore: faded, or through a filter
    /// that may spread it over the whole area.</summary>
    /// <param name="filter">Makes it anew for each picture: Skia keeps what came out of a filter for as long as
    /// the filter lives, up to 128 MB that nobody asks for again.</param>
    public void SaveLayer(SKRect area, Brush? brush = null, Func<SKImageFilter>? filter = null)
    {
        var reach = Reach(area);
        Open(Kind.Layer, area, brush ?? new(SKColors.White), filter);
        _now.Core = default;
        if (filter != null) _now.Spread ??= reach;
    }

    private void Open(Kind kind, SKRect area, Brush brush, Func<SKImageFilter>? filter)
    {
        _outer.Push(_now);
        _now.Save = _count;
        Add(kind, area, brush, filter);
    }

    public void Restore()
    {
        int save = _now.Save;
        _now = _outer.Pop();
        ref var end = ref Add(Kind.Restore, default, default);
        ref var start = ref _all[save];
        start.Partner = _count - 1;
        end.Partner = save;
        end.Reach = start.Reach;
        if (_now.Save >= 0) Widen(ref _all[_now.Save].Reach, start.Reach);
    }

    public void ClipRect(SKRect area) => Clip(Kind.ClipRect, area);
    public void ClipRound(SKRect area, float radius) => Clip(Kind.ClipRound, area).Face.Radius = radius;
    public void ClipPath(SKPath path) => Clip(Kind.ClipPath, path.Bounds, path);

    private ref Stroke Clip(Kind kind, SKRect area, SKPath? path = null)
    {
        _now.Core = kind == Kind.ClipRect ? SKRectI.Intersect(_now.Core, Inside(area)) : default;
        _now.Clip = SKRectI.Intersect(_now.Clip, Around(area));
        return ref Add(kind, area, default, path);
    }

    // ---- shapes ----

    public void DrawRect(SKRect area, Brush brush) => Draw(Kind.Rect, area, brush);
    public void DrawRoundRect(SKRect area, float radius, Brush brush) => Draw(Kind.Round, area, brush).Face.Radius = radius;

    public void DrawCircle(float x, float y, float radius, Brush brush)
    {
        var area = new SKRect(x - radius, y - radius, x + radius, y + radius);
        Draw(Kind.Circle, area, brush).Face.Radius = radius;
    }

    public void DrawText(SKTextBlob text, float x, float y, Brush brush)
    {
        var area = text.Bounds;
        area.Offset(x, y);
        Draw(Kind.Text, area, brush, text).Face.Inner = new(x, y, 0, 0);
    }

    public void DrawImageLattice(SKImage image, Cuts cuts, SKRect to, Brush brush) => Draw(Kind.Lattice, to, brush, image, cuts);

    /// <summary>Coloured triangles, which lie in that area.</summary>
    public void DrawVertices(SKVertices mesh, SKRect area, Brush brush) => Draw(Kind.Mesh, area, brush, mesh);

    /// <summary>A rectangle with a round hole in it.</summary>
    public void DrawAround(SKRect area, SKRect hole, float radius, Brush brush)
    {
        ref var stroke = ref Draw(Kind.Frame, area, brush);
        stroke.Face.Inner = hole;
        stroke.Face.Radius = radius;
    }

    /// <param name="steps">Whether smaller steps of the picture are used.</param>
    public void DrawImage(SKImage image, SKRect to, SKMipmapMode steps, Brush brush) =>
        Draw(Kind.Image, to, brush, image).Face.Steps = steps;

    private ref Stroke Draw(Kind kind, SKRect area, Brush brush, object? thing = null, object? more = null)
    {
        var reach = Reach(brush.StrokeWidth > 0 ? SKRect.Inflate(area, brush.StrokeWidth, brush.StrokeWidth) : area);
        bool isClear = brush is { Color.Alpha: 0, BlendMode: SKBlendMode.SrcOver or SKBlendMode.Plus };
        if (reach.IsEmpty || isClear) return ref _unseen;

        ref var stroke = ref Add(kind, area, brush, thing, more);
        stroke.Reach = reach;
        if (_now.Save >= 0) Widen(ref _all[_now.Save].Reach, reach);
        if (IsOpaque(kind, brush, thing)) stroke.Covers = SKRectI.Intersect(_now.Core, Inside(area));
        return ref stroke;
    }

    /// <summary>What nobody can see is not written down: callers change this one, and it is never painted.</summary>
    private Stroke _unseen;

    private static bool IsOpaque(Kind kind, in Brush brush, object? thing)
    {
        bool isFullPicture = kind == Kind.Image && thing is SKImage { AlphaType: SKAlphaType.Opaque };
        bool isFull = kind == Kind.Rect || isFullPicture;
        return isFull && brush is
        {
            Color.Alpha: 255,
            BlendMode: SKBlendMode.SrcOver,
            ColorFilter: null,
            Shader: null,
            Style: SKPaintStyle.Fill,
        };
    }

    private ref Stroke Add(Kind kind, SKRect area, Brush brush, object? thing = null, object? more = null)
    {
        if (_count == _all.Length) Array.Resize(ref _all, _count * 2);
        ref var stroke = ref _all[_count++];
        var m = _now.Matrix;
        stroke.Face = new()
        {
            Kind = kind,
            Matrix = new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1),
            Area = area,
            Width = brush.StrokeWidth,
            Color = brush.Color,
            Style = brush.Style,
            Blend = brush.BlendMode,
            Thing = NumberOf(thing),
            More = NumberOf(more),
            Filter = NumberOf(brush.ColorFilter),
            Shader = NumberOf(brush.Shader),
        };
        stroke.Thing = thing;
        stroke.More = more;
        stroke.Filter = brush.ColorFilter;
        stroke.Shader = brush.Shader;
        return ref stroke;
    }

    private uint NumberOf(object? thing)
    {
        switch (thing)
        {
            case null: return 0;
            case SKImage image: return image.UniqueId;
            case SKTextBlob text: return text.UniqueId;
        }
        if (_numbers.TryGetValue(thing, out var known)) return (uint)known;
        _lastNumber++;
        _numbers.Add(thing, _lastNumber);
        return _lastNumber;
    }

    // ---- pixels ----

    private SKRectI Reach(SKRect area)
    {
        var reach = SKRectI.Intersect(_now.Clip, Around(area));
        return _now.Spread is { } spread && !reach.IsEmpty ? spread : reach;
    }

    /// <summary>All pixels that the area touches, with one more at each side for soft edges.</summary>
    private SKRectI Around(SKRect area)
    {
        var (min, max) = Corners(area);
        return new(
            (int)MathF.Floor(min.X) - 1,
            (int)MathF.Floor(min.Y) - 1,
            (int)MathF.Ceiling(max.X) + 1,
            (int)MathF.Ceiling(max.Y) + 1);
    }

    /// <summary>The pixels that the area fills whole.</summary>
    private SKRectI Inside(SKRect area)
    {
        if (_now.Matrix is not { M12: 0, M21: 0 }) return default;
        const float fraction = .002f;
        var (min, max) = Corners(area);
        return new(
            (int)MathF.Ceiling(min.X - fraction),
            (int)MathF.Ceiling(min.Y - fraction),
            (int)MathF.Floor(max.X + fraction),
            (int)MathF.Floor(max.Y + fraction));
    }

    private (Vector2 Min, Vector2 Max) Corners(SKRect area)
    {
        var m = _now.Matrix;
        var middle = Vector2.Transform(new(area.MidX, area.MidY), m);
        var across = new Vector2(m.M11, m.M12) * (area.Width / 2);
        var down = new Vector2(m.M21, m.M22) * (area.Height / 2);
        var half = Vector2.Abs(across) + Vector2.Abs(down);
        return (middle - half, middle + half);
    }

    private static void Widen(ref SKRectI all, SKRectI by)
    {
        if (by.IsEmpty) return;
        all = all.IsEmpty ? by : SKRectI.Union(all, by);
    }

    // ---- painting ----

    public void Paint(SKCanvas canvas) => Paint(canvas, [Everywhere]);

    /// <summary>Paints what falls into some parts of a screen.</summary>
    public void Paint(SKCanvas canvas, List<SKRectI> parts, SKRectI screen)
    {
        // A graphics card is fastest when it paints one part after the other.
        if (canvas.Context != null)
        {
            foreach (var part in parts) Paint(canvas, [part]);
            return;
        }

        // The processor paints all at once, and two far corners with them, so that the parts together reach over the screen:
        // a slanting shape would be cut where they end, which shows at its soft edge.
        if (!parts.Contains(screen))
        {
            parts.Add(SKRectI.Create(screen.Left, screen.Top, 1, 1));
            parts.Add(SKRectI.Create(screen.Right - 1, screen.Bottom - 1, 1, 1));
        }
        Paint(canvas, CollectionsMarshal.AsSpan(parts));
    }

    private void Paint(SKCanvas canvas, ReadOnlySpan<SKRectI> parts)
    {
        var all = parts[0];
        foreach (var part in parts) all = SKRectI.Union(all, part);
        // What lies under something that covers it all need not be painted.
        int first = _count - 1;
        while (first > 0 && !_all[first].Covers.Contains(all)) first--;

        canvas.Save();
        if (parts.Length == 1) canvas.ClipRect(all);
        else
        {
            _region.SetRects(parts);
            canvas.ClipRegion(_region);
        }
        for (int i = 0; i < _count; i++)
        {
            ref var s = ref _all[i];
            switch (s.Face.Kind)
            {
                // Nothing up to its restore is to be seen.
                case Kind.Save or Kind.Layer when s.Partner < first || !Touches(s.Reach, parts):
                    i = s.Partner;
                    break;
                case Kind.Save:
                    canvas.Save();
                    break;
                case Kind.Restore:
                    canvas.Restore();
                    break;
                case >= Kind.Rect when i < first || !Touches(s.Reach, parts):
                    break;
                default:
                    PaintOne(canvas, ref s);
                    break;
            }
        }
        canvas.Restore();
    }

    private static bool Touches(SKRectI reach, ReadOnlySpan<SKRectI> parts)
    {
        foreach (var part in parts)
            if (reach.IntersectsWith(part)) return true;
        return false;
    }

    // Not optimised on purpose: the compiler would build the library's calls into this method and leave wide registers in use
    // while native code goes over the pixels, which takes twice as long on many processors.
    [MethodImpl(MethodImplOptions.NoOptimization)]
    private void PaintOne(SKCanvas canvas, ref Stroke s)
    {
        ref var f = ref s.Face;
        canvas.SetMatrix(in f.Matrix);
        switch (f.Kind)
        {
            case Kind.Layer:
                var paint = Load(s);
                using (var filter = (s.Thing as Func<SKImageFilter>)?.Invoke())
                {
                    paint.ImageFilter = filter;
                    canvas.SaveLayer(f.Area, paint);
                    paint.ImageFilter = null;
                }
                break;

            case Kind.ClipRect:
                canvas.ClipRect(f.Area);
                break;
            case Kind.ClipRound:
                canvas.ClipRoundRect(Round(f.Area, f.Radius), SKClipOperation.Intersect, antialias: true);
                break;
            case Kind.ClipPath:
                canvas.ClipPath((SKPath)s.Thing!, SKClipOperation.Intersect, antialias: true);
                break;

            case Kind.Rect:
                canvas.DrawRect(f.Area, Load(s));
                break;
            case Kind.Round:
                canvas.DrawRoundRect(f.Area, f.Radius, f.Radius, Load(s));
                break;
            case Kind.Frame:
                canvas.DrawRoundRectDifference(new SKRoundRect(f.Area), Round(f.Inner, f.Radius), Load(s));
                break;
            case Kind.Circle:
                canvas.DrawCircle(f.Area.MidX, f.Area.MidY, f.Radius, Load(s));
                break;
            case Kind.Image:
                canvas.DrawImage((SKImage)s.Thing!, f.Area, new SKSamplingOptions(SKFilterMode.Linear, f.Steps), Load(s));
                break;
            case Kind.Lattice:
                var cuts = (Cuts)s.More!;
                canvas.DrawImageLattice((SKImage)s.Thing!, cuts.Lattice, f.Area, SKFilterMode.Linear, Load(s));
                break;
            case Kind.Text:
                canvas.DrawText((SKTextBlob)s.Thing!, f.Inner.Left, f.Inner.Top, Load(s));
                break;
            case Kind.Mesh:
                canvas.DrawVertices((SKVertices)s.Thing!, SKBlendMode.Modulate, Load(s));
                break;
        }
    }

    private SKRoundRect Round(SKRect area, float radius)
    {
        _round.SetRect(area, radius, radius);
        return _round;
    }

    private SKPaint Load(in Stroke s)
    {
        _paint.Color = s.Face.Color;
        _paint.ColorFilter = s.Filter;
        _paint.Shader = s.Shader;
        _paint.Style = s.Face.Style;
        _paint.StrokeWidth = s.Face.Width;
        _paint.BlendMode = s.Face.Blend;
        return _paint;
    }
}
