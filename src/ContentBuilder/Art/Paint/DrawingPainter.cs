using System.Xml.Linq;
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;

namespace Vantor.ContentBuilder.Art;

/// <summary>Paints drawings in the light of the game. What a shape is follows from how it is drawn:
/// with fill and outline it is a body, which gets light, shade and rim;
/// with a fill alone it is flat; with an outline alone it is a line.</summary>
public static class DrawingPainter
{
    /// <summary>What a group hands down to its shapes.</summary>
    private readonly record struct Look(string Fill, string Stroke, float Width, float FillOpacity, float StrokeOpacity, float Blur)
    {
        public Look Of(Drawing d, XElement e) => new(
            d.Own(e, "fill") ?? Fill,
            d.Own(e, "stroke") ?? Stroke,
            d.Number(e, "stroke-width", Width),
            d.Number(e, "fill-opacity", FillOpacity),
            d.Number(e, "stroke-opacity", StrokeOpacity),
            d.Referred(e, "filter") is { } filter ? d.Number(filter.Elements().First(), "stdDeviation") : Blur);
    }

    private static readonly Look Plain = new(Fill: "#000", Stroke: "none", Width: 1, FillOpacity: 1, StrokeOpacity: 1, Blur: 0);

    /// <summary>What stands in a drawing to be spoken of, not to be seen.</summary>
    private static readonly HashSet<string> Unseen =
        ["defs", "style", "title", "desc", "metadata", "clipPath", "filter", "linearGradient", "radialGradient"];

    public static void Paint(this SKCanvas c, Drawing d) => Paint(c, d, d.Root, Plain);

    /// <summary>One layer alone.</summary>
    public static void Paint(this SKCanvas c, Drawing d, XElement layer) => Paint(c, d, layer, Plain.Of(d, d.Root));

    private static void Paint(SKCanvas c, Drawing d, XElement e, Look around)
    {
        // Drawing programs leave elements of their own, in their own name space.
        if (e.Name.Namespace != d.Root.Name.Namespace || Unseen.Contains(e.Name.LocalName)) return;
        if (!d.IsShown(e) || d.Own(e, "visibility") == "hidden") return;

        using var faint = new SKPaint { Color = Palette.White.Fade(d.Number(e, "opacity", 1)) };
        if (faint.Color.Alpha < 255) c.SaveLayer(faint);
        else c.Save();
        c.Concat(d.Place(e));
        if (d.Referred(e, "clip-path") is { } clip)
        {
            using var inside = d.OutlineOfAll(clip);
            c.ClipPath(inside, SKClipOperation.Intersect, antialias: true);
        }

        var look = around.Of(d, e);
        switch (e.Name.LocalName)
        {
            case "svg" or "g":
                foreach (var part in e.Elements()) Paint(c, d, part, look);
                break;
            case "use" when !d.Is(e, "edge"):   // an edge only lights the outline of what it uses: it is a shape
                c.Translate(d.Number(e, "x"), d.Number(e, "y"));
                Paint(c, d, d.Referred(e, "href")!, look);
                break;
            case "image": Other(c, d, e); break;
            case "text": Icon(c, d, e); break;
            default: Shape(c, d, e, look); break;
        }
        c.Restore();
    }

    private static void Shape(SKCanvas c, Drawing d, XElement e, Look look)
    {
        using var shape = d.Outline(d.Referred(e, "href") ?? e);

        if (d.Is(e, "glow")) c.Glow(shape.Bounds, d.Color(e, look.Fill), look.FillOpacity);
        else if (d.Is(e, "edge"))
        {
            if (d.Numbers(e, "data-by") is not [var x, var y]) throw d.Fault(e, "an edge says in data-by how far its light reaches");
            c.Edge(shape, x, y, Stroke(), look.Blur);
        }
        else if (d.Is(e, "limb"))
        {
            using var limb = shape.Thick(look.Width);
            c.Solid(limb, Stroke(), d.Number(e, "data-outline", 4));
        }
        else if (look.Fill == "none")
        {
            if (look.Stroke != "none") c.Put(shape, Soft(Line(Stroke(), look.Width)));
        }
        else if (look.Fill.StartsWith("url", StringComparison.Ordinal))
        {
            if (look.Stroke != "none") c.Put(shape, Line(Stroke(), look.Width));
            var gradient = d.Named(look.Fill["url(#".Length..^1], e);
            c.Put(shape, Soft(d.Ramp(gradient, shape.Bounds, look.FillOpacity)));
        }
        else if (look.Stroke == "none") c.Put(shape, Soft(Flat(d.Color(e, look.Fill).Fade(look.FillOpacity))));
        else c.Solid(shape, d.Color(e, look.Fill), look.Width / 2, Stroke());

        SKColor Stroke() => d.Color(e, look.Stroke).Fade(look.StrokeOpacity);

        SKPaint Soft(SKPaint paint)
        {
            if (look.Blur > 0) paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, look.Blur);
            return paint;
        }
    }

    /// <summary>Another drawing in this one: "FILE.svg", or "FILE.svg#DRESS".</summary>
    private static void Other(SKCanvas c, Drawing d, XElement e)
    {
        var link = (d.Own(e, "href") ?? throw d.Fault(e, "which drawing?")).Split('#');
        var file = Path.GetFullPath(link[0], Path.GetDirectoryName(d.File)!);
        if (!File.Exists(file)) throw d.Fault(e, $"there is no drawing '{link[0]}'");

        var other = new Drawing(file, link.ElementAtOrDefault(1));
        c.Translate(d.Number(e, "x"), d.Number(e, "y"));
        c.Scale(d.Number(e, "width", other.Area.Width) / other.Area.Width);
        c.Translate(-other.Area.Left, -other.Area.Top);
        c.Paint(other);
    }

    /// <summary>A text stands for an icon of the packages: its middle lies at (x, y), "font-size" is its size.</summary>
    private static void Icon(SKCanvas c, Drawing d, XElement e)
    {
        var words = d.Own(e, "data-icon")?.Split(' ', ':') ?? [];
        float x = d.Number(e, "x");
        float y = d.Number(e, "y");
        float size = d.Number(e, "font-size");
        try
        {
            switch (words)
            {
                case ["fluent-emoji", var prop]:
                    SKColor? tint = d.Own(e, "fill") is { } fill ? d.Color(e, fill) : null;
                    c.Prop(prop, x, y, size, tint);
                    break;
                case ["game-icons", var sign, var tone]:
                    c.Emblem(sign, x, y, size, Palette.Tone(tone));
                    break;
                default:
                    throw d.Fault(e, "a text is an icon: data-icon=\"fluent-emoji:NAME\" or \"game-icons:NAME TONE\"");
            }
        }
        catch (ArgumentException wrong) { throw d.Fault(e, wrong.Message); }
    }
}
