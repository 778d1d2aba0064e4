using System.Numerics;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>Draws graphics in their own space: (0, 0) is the upper left corner of the graphic's box, y points down.
/// It carries what the ancestors add: fading and looks such as grey.</summary>
public sealed class Painter
{
    private readonly List<(float Alpha, Look? Look, Matrix3x2 Screen)> _states = [];
    private Matrix3x2 _screen;

    public Strokes Canvas { get; } = new();
    /// <summary>The fading of all ancestors together.</summary>
    public float Alpha { get; private set; } = 1;
    /// <summary>The look that an ancestor gives, or none.</summary>
    public Look? Look { get; private set; }

    internal Shelf Shelf { get; } = new();
    /// <summary>Whether the picture must be complete at once.
    /// In a window, what comes from disk may come a few frames later.</summary>
    internal bool Waits { get; set; }
    /// <summary>Whether the window shows more than one pixel to a unit.</summary>
    internal bool IsLarge { get; private set; }

    /// <summary>How large a unit of the canvas is on the screen just now, in pixels.</summary>
    public float Zoom => MathF.Sqrt(MathF.Abs(Canvas.Matrix.GetDeterminant()));

    internal void Begin(Matrix3x2 screen)
    {
        Canvas.Clear();
        Canvas.Matrix = screen;
        _screen = screen;
        Alpha = 1;
        Look = null;
        _states.Clear();
        IsLarge = screen.M11 > 1.02f;
        Shelf.Begin(RoomForPictures(screen.M11));
    }

    /// <summary>Bytes for what was seen last: as much as eight screens full of pictures take.</summary>
    private static long RoomForPictures(float scale)
    {
        const int screens = 8, painted = 2, bytesOfAPixel = 4;
        // No screen shows finer pixels than were painted.
        float fine = MathF.Min(scale, painted);
        // On a fine screen a picture takes up to four times as much: there the room grows more slowly.
        float growth = fine <= 1 ? fine * fine : fine * MathF.Sqrt(fine);
        return (long)(screens * bytesOfAPixel * World.DesignSize.X * World.DesignSize.Y * growth);
    }

    /// <summary>Makes the box's upper left corner the origin of what is drawn next.</summary>
    public void Enter(Box box)
    {
        var m = box.ToWorld;
        var corner = Vector2.Transform(new Vector2(-box.Pivot.X, 1 - box.Pivot.Y) * box.Size, m);
        // Y turns twice: once from the tree's upward to the screen's downward, once because graphics draw downwards.
        Canvas.Matrix = new Matrix3x2(m.M11, -m.M12, -m.M21, m.M22, corner.X, -corner.Y) * _screen;
    }

    public void Push(float alpha = 1, Look? look = null)
    {
        _states.Add((Alpha, Look, _screen));
        Alpha *= alpha;
        Look = look ?? Look;
    }

    /// <summary>Draws what follows apart, and puts it on the screen through a filter.
    /// The area is given by two corners on the screen.</summary>
    public void PushLayer(Vector2 min, Vector2 max, Func<SKImageFilter> filter)
    {
        // Without the cut, a filter works on the whole screen.
        var area = new SKRect(min.X, -max.Y, max.X, -min.Y);
        Canvas.Save();
        Canvas.Matrix = _screen;
        Canvas.ClipRect(area);
        Canvas.SaveLayer(area, filter: filter);
    }

    public void PopLayer()
    {
        Canvas.Restore();
        Canvas.Restore();
    }

    /// <summary>Draws what follows larger or smaller around a point of the screen.
    /// Only the picture changes: touches and layout do not notice.</summary>
    public void PushScale(Vector2 around, float scale)
    {
        _states.Add((Alpha, Look, _screen));
        _screen = Matrix3x2.CreateScale(scale, new Vector2(around.X, -around.Y)) * _screen;
    }

    public void Pop()
    {
        (Alpha, Look, _screen) = _states[^1];
        _states.RemoveAt(_states.Count - 1);
    }

    /// <summary>This colour, faded and filtered as the ancestors ask.</summary>
    public Brush Paint(SKColor color, Look? own = null)
    {
        var faded = Alpha < 1 ? color.WithAlpha((byte)(color.Alpha * Alpha + .5f)) : color;
        return new(faded) { ColorFilter = (own ?? Look)?.Filter };
    }

    /// <summary>For pictures: white leaves them as they are, other colours are multiplied in.</summary>
    public Brush Tint(SKColor color, Look? own = null)
    {
        var brush = Paint(SKColors.White.WithAlpha(color.Alpha), own);
        var solid = color.WithAlpha(255);
        if (solid != SKColors.White) brush.ColorFilter ??= Looks.Multiply(solid);
        return brush;
    }

    /// <summary>Smaller steps of a picture (mipmaps) take memory of their own, so they are made only where they are used.
    /// Mixing two of them would cost the processor 25 times as much, and nobody would see it.</summary>
    internal static SKMipmapMode Steps(float scale) => scale < .7f ? SKMipmapMode.Nearest : SKMipmapMode.None;

    /// <summary>Draws a sprite with all its ink.</summary>
    public void Picture(Sprite sprite, SKRect to, Brush brush)
    {
        var pixels = sprite.Pixels;
        float zoom = Zoom;
        float scale = zoom * MathF.Min(to.Width / pixels.Width, to.Height / pixels.Height);
        float covered = to.Width * to.Height * zoom * zoom;
        var image = pixels.For(scale, covered, this, ref brush);
        Canvas.DrawImage(image, to, Steps(scale * pixels.Width / image.Width), brush);
    }
}

/// <summary>A way to show any graphic differently: grey when it can't be used, all in one colour when it is unknown.
/// A look with a layer is for groups: it works on the picture of the whole subtree, such as an outline
/// around a figure of many parts.</summary>
public sealed class Look(string name, SKColorFilter? filter, Func<SKImageFilter>? layer = null)
{
    public string Name => name;
    public SKColorFilter? Filter => filter;
    /// <summary>Makes the filter for one picture: see <see cref="Strokes.SaveLayer"/>.</summary>
    public Func<SKImageFilter>? Layer => layer;
}

public static class Looks
{
    public static readonly Look
        Grey = new("grey", SKColorFilter.CreateColorMatrix(
        [
            .26f, .5f, .09f, 0, .02f,
            .26f, .5f, .09f, 0, .02f,
            .28f, .54f, .1f, 0, .04f,
            0, 0, 0, 1, 0,
        ])),
        Silhouette = new("silhouette", SKColorFilter.CreateBlendMode(new SKColor(0xff1b1030), SKBlendMode.SrcIn)),
        White = new("white", SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn)),
        Outline = Outlined(new(0xffffc94d), 4);

    /// <summary>A line around a group.</summary>
    public static Look Outlined(SKColor color, float width)
    {
        // A blur that is made hard again: some twenty times as fast as widening the shape.
        var hard = SKColorFilter.CreateColorMatrix(
        [
            0, 0, 0, 0, color.Red / 255f,
            0, 0, 0, 0, color.Green / 255f,
            0, 0, 0, 0, color.Blue / 255f,
            0, 0, 0, 12, -.6f,
        ]);
        return new("outline", filter: null, layer: () =>
        {
            using var wider = SKImageFilter.CreateBlur(width * .6f, width * .6f);
            using var line = SKImageFilter.CreateColorFilter(hard, wider);
            return SKImageFilter.CreateMerge(line, null);
        });
    }

    public static Look? Find(string name) => ((Look[])[Grey, Silhouette, White, Outline]).FirstOrDefault(l => l.Name == name);

    [ThreadStatic] private static Dictionary<uint, SKColorFilter>? _tints;

    // A tween of a colour passes through hundreds of them; the few that stay in use come back quickly.
    internal static SKColorFilter Multiply(SKColor color)
    {
        _tints ??= [];
        if (_tints.TryGetValue((uint)color, out var known)) return known;
        if (_tints.Count >= 256) _tints.Clear(); // some may be about to be drawn, so they are left to the garbage collector
        return _tints[(uint)color] = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
    }
}
