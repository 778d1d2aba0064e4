using System.Collections.Concurrent;
using System.Text.Json;
using System.Text.RegularExpressions;
using SkiaSharp;
using Svg.Skia;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Art;

/// <summary>Signs (one colour, painted here) and props (full colour, given an ink outline), read from the icon packages.</summary>
public static partial class IconSets
{
    private const int PropPixels = 384;
    private static string _packages = "";
    private static string _finishedProps = "";
    private static readonly ConcurrentDictionary<string, Lazy<JsonElement>> Sets = [];
    private static readonly ConcurrentDictionary<string, Lazy<SKImage>> Baked = [];

    /// <param name="finishedProps">The folder in which they are kept:
    /// drawing one takes a third of a second, and painters change more often than the packages.</param>
    public static void UsePackages(string nodeModules, string finishedProps)
    {
        _packages = nodeModules;
        _finishedProps = finishedProps;
    }

    public static bool Has(string set, string name) =>
        IsSet(set) && Read(set).GetProperty("icons").TryGetProperty(name, out _);

    public static IEnumerable<string> Names(string set) =>
        IsSet(set) ? Read(set).GetProperty("icons").EnumerateObject().Select(icon => icon.Name) : [];

    private static bool IsSet(string name) => name is "game-icons" or "fluent-emoji";

    private static JsonElement Read(string set) => Sets.GetOrAdd(set, s => new(() =>
    {
        var file = Path.Combine(_packages, "@iconify-json", s, "icons.json");
        return JsonDocument.Parse(File.ReadAllBytes(file)).RootElement;
    })).Value;

    private static (string Body, float Size) Find(string set, string name)
    {
        var json = Read(set);
        if (!json.GetProperty("icons").TryGetProperty(name, out var icon)) throw new ArgumentException($"no icon '{name}' in {set}");

        float size = json.TryGetProperty("height", out var height) ? height.GetSingle() : 16;
        return (icon.GetProperty("body").GetString()!, size);
    }

    /// <summary>The outline of a sign, centred on (x, y).</summary>
    public static SKPath Sign(string name, float x, float y, float size)
    {
        var (body, box) = Find("game-icons", name);
        using var b = new SKPathBuilder();
        foreach (Match data in PathData().Matches(body))
        {
            using var part = Brush.Form(data.Groups[1].Value);
            b.AddPath(part);
        }
        var path = b.Detach();
        var scale = SKMatrix.CreateScale(size / box, size / box);
        path.Transform(scale.PostConcat(SKMatrix.CreateTranslation(x - size / 2, y - size / 2)));
        return path;
    }

    /// <summary>A sign as a little enamel: shadow, ink, ramp, highlight.</summary>
    public static void Emblem(this SKCanvas c, string name, float x, float y, float size, SKColor top, SKColor bottom)
    {
        using var p = Sign(name, x, y, size);
        float s = size / 96;
        c.Shadow(p, 4 * s, 3 * s, .6f);
        c.Put(p, Brush.Line(Palette.Ink, 8 * s));
        c.Put(p, Brush.Down(y - size / 2, y + size / 2, top, bottom));
        c.Edge(p, 1.4f * s, 1.8f * s, Palette.White.Fade(.65f));
    }

    public static void Emblem(this SKCanvas c, string name, float x, float y, float size, Tone t) =>
        c.Emblem(name, x, y, size, t.Light.Mix(Palette.White, .55f), t.Base.Mix(t.Light, .35f));

    /// <summary>A full-colour prop with an ink outline, baked once and shrunk to its place.
    /// A tint gives it another colour and leaves light and dark as they are.</summary>
    public static void Prop(this SKCanvas c, string name, float x, float y, float size, SKColor? tint = null)
    {
        var image = Baked.GetOrAdd(name, n => new(() => Bake(n))).Value;
        var place = SKRect.Create(-size * .6f, -size * .6f, size * 1.2f, size * 1.2f);
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);

        c.Save();
        c.Translate(x, y);
        if (tint is { } color) DrawTinted(color);
        else c.DrawImage(image, place, smooth);
        c.Restore();

        void DrawTinted(SKColor color)
        {
            using var hue = new SKPaint { Color = color.Fade(.8f), BlendMode = SKBlendMode.Color };
            using var inside = new SKPaint { BlendMode = SKBlendMode.DstIn };
            c.SaveLayer();
            c.DrawImage(image, place, smooth);
            c.DrawRect(place, hue);

            // Of the coloured square only what lies on the prop is kept.
            c.SaveLayer(inside);
            c.DrawImage(image, place, smooth);
            c.Restore();
            c.Restore();
        }
    }

    private static SKImage Bake(string name)
    {
        var file = Path.Combine(_finishedProps, $"{name}-{PropPixels}-{(uint)Palette.Ink:x}.png");
        if (File.Exists(file) && SKImage.FromEncodedData(file) is { } kept) return kept;

        var baked = Draw(name);
        using var png = baked.Encode(SKEncodedImageFormat.Png, 100);
        WholeFile.Write(file, png.AsSpan(), keepsCopy: false);
        return baked;
    }

    private static SKImage Draw(string name)
    {
        var (body, box) = Find("fluent-emoji", name);
        using var svg = new SKSvg();
        var picture = svg.FromSvg(
            $"""
            <svg xmlns='http://www.w3.org/2000/svg' xmlns:xlink='http://www.w3.org/1999/xlink'
                 viewBox='0 0 {box} {box}' width='{box}' height='{box}'>
            {body}
            </svg>
            """)!;

        // The sets are full of blurred lights, so the drawing is made only once and its outline taken from the pixels.
        const float k = PropPixels;
        const float edge = k * .027f;
        var info = new SKImageInfo((int)(k * 1.2f), (int)(k * 1.2f));
        using var drawn = SKSurface.Create(info);
        drawn.Canvas.Translate(k * .1f, k * .1f);
        drawn.Canvas.Scale(k / box);
        drawn.Canvas.DrawPicture(picture);
        using var image = drawn.Snapshot();

        using var surface = SKSurface.Create(info);
        using var allInk = SKColorFilter.CreateBlendMode(Palette.Ink, SKBlendMode.SrcIn);
        using var ink = new SKPaint { ImageFilter = SKImageFilter.CreateColorFilter(allInk, SKImageFilter.CreateDilate(edge, edge)) };
        surface.Canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default, ink);
        surface.Canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
        return surface.Snapshot();
    }

    [GeneratedRegex(" d=\"([^\"]*)\"")] private static partial Regex PathData();
}
