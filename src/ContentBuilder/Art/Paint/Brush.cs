using SkiaSharp;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art;

/// <summary>Shapes, paints and the one light of the game: warm from the upper left, cool shade at the lower right.</summary>
public static class Brush
{
    public static SKPath Box(float x, float y, float w, float h, float r = 0) =>
        Built(b => b.AddRoundRect(SKRect.Create(x, y, w, h), r, r));

    public static SKPath Oval(float x, float y, float rx, float ry) =>
        Built(b => b.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry)));

    public static SKPath Poly(params SKPoint[] points) => Built(b => b.AddPoly(points, true));

    public static SKPath Diamond(float x, float y, float rx, float ry) =>
        Poly(new(x, y - ry), new(x + rx, y), new(x, y + ry), new(x - rx, y));

    /// <summary>A four-pointed sparkle.</summary>
    public static SKPath Spark(float x, float y, float r, float waist = .12f) => Built(b =>
    {
        float w = r * waist;
        b.MoveTo(x, y - r);
        b.QuadTo(x + w, y - w, x + r, y);
        b.QuadTo(x + w, y + w, x, y + r);
        b.QuadTo(x - w, y + w, x - r, y);
        b.QuadTo(x - w, y - w, x, y - r);
        b.Close();
    });

    public static SKPath Star(float x, float y, float r, int points = 5, float inner = .5f)
    {
        var p = new SKPoint[points * 2];
        for (int i = 0; i < p.Length; i++)
        {
            float angle = MathF.PI * i / points - MathF.PI / 2;
            float reach = i % 2 == 0 ? r : r * inner;
            p[i] = new(x + reach * MathF.Cos(angle), y + reach * MathF.Sin(angle));
        }
        return Poly(p);
    }

    /// <summary>A shape from path data, as SVG writes it.</summary>
    public static SKPath Form(string data) => SKPath.ParseSvgPathData(data) ?? throw new ArgumentException($"no path: '{data}'");

    /// <summary>A limb, rope or band: an open line given a round body.</summary>
    public static SKPath Limb(string data, float width)
    {
        using var p = Form(data);
        return p.Thick(width);
    }

    public static SKPath Thick(this SKPath line, float width)
    {
        using var pen = Line(default, width);
        return pen.GetFillPath(line)!;
    }

    public static SKPath Moved(this SKPath p, float x, float y, float scale = 1)
    {
        var moved = new SKPath(p);
        moved.Transform(SKMatrix.CreateScaleTranslation(scale, scale, x, y));
        return moved;
    }

    public static SKPath Built(Action<SKPathBuilder> build)
    {
        using var b = new SKPathBuilder();
        build(b);
        return b.Detach();
    }

    public static SKPaint Flat(SKColor c) => new() { IsAntialias = true, Color = c };

    public static SKPaint Line(SKColor c, float width) => new()
    {
        IsAntialias = true,
        Color = c,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };

    public static SKPaint Blur(SKColor c, float sigma) =>
        new() { IsAntialias = true, Color = c, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, sigma) };

    public static SKPaint Ramp(SKPoint from, SKPoint to, params SKColor[] colors) =>
        Shaded(SKShader.CreateLinearGradient(from, to, colors, null, SKShaderTileMode.Clamp));

    public static SKPaint Down(float top, float bottom, params SKColor[] colors) => Ramp(new(0, top), new(0, bottom), colors);

    public static SKPaint Radial(float x, float y, float r, params SKColor[] colors) =>
        Shaded(SKShader.CreateRadialGradient(new(x, y), r, colors, null, SKShaderTileMode.Clamp));

    public static SKPaint Shaded(SKShader shader) => new() { IsAntialias = true, Shader = shader };

    /// <summary>Draws with a paint made for this one stroke and frees it.</summary>
    public static void Put(this SKCanvas c, SKPath shape, SKPaint paint)
    {
        c.DrawPath(shape, paint);
        paint.Dispose();
    }

    /// <summary>Draws only inside a shape.</summary>
    public static void Inside(this SKCanvas c, SKPath shape, Action draw)
    {
        c.Save();
        c.ClipPath(shape, SKClipOperation.Intersect, antialias: true);
        draw();
        c.Restore();
    }

    /// <summary>Draws around another origin, turned and scaled.</summary>
    public static void At(this SKCanvas c, float x, float y, Action draw, float turn = 0, float scale = 1)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(turn);
        c.Scale(scale);
        draw();
        c.Restore();
    }

    /// <summary>A round light that adds to what lies below.</summary>
    public static void Glow(this SKCanvas c, float x, float y, float r, SKColor color, float alpha = 1)
    {
        var p = Radial(x, y, r, color.Fade(alpha), color.Fade(alpha * .35f), color.Fade(0));
        p.BlendMode = SKBlendMode.Screen;
        c.Put(Oval(x, y, r, r), p);
    }

    public static void Glow(this SKCanvas c, SKRect area, SKColor color, float alpha) =>
        c.At(area.MidX, area.MidY, () =>
        {
            c.Scale(1, area.Height / area.Width);
            c.Glow(0, 0, area.Width / 2, color, alpha);
        });

    /// <summary>Tints the edge that shows when the shape is moved by (dx, dy) over itself:
    /// positive lights the upper left, negative shades the lower right.</summary>
    public static void Edge(this SKCanvas c, SKPath shape, float dx, float dy, SKColor color, float blur = 0)
    {
        var r = shape.Bounds;
        r.Inflate(60, 60);
        using var all = Box(r.Left, r.Top, r.Width, r.Height);
        using var moved = shape.Moved(dx, dy);
        using var rest = all.Op(moved, SKPathOp.Difference);

        c.Inside(shape, () => c.Put(rest, blur > 0 ? Blur(color, blur) : Flat(color)));
    }

    /// <summary>The body of everything that lives or stands in the world:
    /// ink outline, lit ramp, form shade, warm rim, cool bounce.</summary>
    public static void Solid(this SKCanvas c, SKPath shape, SKColor color, float ink = 4, SKColor? outline = null)
    {
        if (ink > 0) c.Put(shape, Line(outline ?? Ink, ink * 2));

        var bounds = shape.Bounds;
        float size = MathF.Min(bounds.Width, bounds.Height);
        var (lit, shaded) = (color.Mix(WarmLight, .34f), color.Mix(CoolShade, .38f));
        c.Put(shape, Ramp(new(bounds.Left, bounds.Top), new(bounds.Left + size, bounds.Bottom), lit, color, shaded));
        c.Edge(shape, -size * .14f, -size * .11f, CoolShade.Fade(.34f), size * .03f + .4f);
        c.Edge(shape, -1.8f, -.6f, Rim.Fade(.42f));
        c.Edge(shape, 2.2f, 2.6f, WarmLight.Fade(.62f), .5f);
    }

    /// <summary>Ink outline, vertical ramp, white upper edge: the body of every small interface piece.</summary>
    public static void Enamel(this SKCanvas c, SKPath shape, float ink, params SKColor[] ramp)
    {
        c.Put(shape, Line(Ink, ink));
        c.Put(shape, Down(shape.Bounds.Top, shape.Bounds.Bottom, ramp));
        c.Edge(shape, 0, 1.6f, White.Fade(.6f));
    }

    public static void Shadow(this SKCanvas c, SKPath shape, float dy, float sigma, float alpha = .55f) =>
        c.Put(shape.Moved(0, dy), Blur(Night.Fade(alpha), sigma));
}
