/*
 * Turns the elements of a Drawing into what Skia needs: paths, matrices and gradient shaders.
 * Outline gives the bare shape, and callers apply the element's own "transform" through Place,
 * either to the canvas or to the path. OutlineOfAll joins such outlines into a clip. Ramp combines
 * Place, the stops and Color into a paint. Nothing is kept between calls, and the caller owns the
 * paths and paints it gets. Input that can't be understood is reported as a fault at its element.
 */
using System.Xml.Linq;
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;

namespace Vantor.ContentBuilder.Art;

/// <summary>The geometry of a drawing: outlines, places, and the ramps that fill them.</summary>
public static class DrawingShapes
{
    /// <summary>
    /// The transform of a plain shape is left out on purpose of the result: a caller that applied
    /// Place as well would otherwise move it twice.
    /// </summary>
    public static SKPath Outline(this Drawing d, XElement e)
    {
        switch (e.Name.LocalName)
        {
            case "path":
                var path = SKPath.ParseSvgPathData(d.Own(e, "d") ?? "") ?? throw d.Fault(e, "this is no path");
                if (d.Own(e, "fill-rule") == "evenodd") path.FillType = SKPathFillType.EvenOdd;
                return path;
            case "rect":
                // A missing number counts as 0, so without "rx" the corners are square; "rx"
                // serves for both radii.
                return Box(d.Number(e, "x"), d.Number(e, "y"), d.Number(e, "width"), d.Number(e, "height"), d.Number(e, "rx"));
            case "circle":
                return Oval(d.Number(e, "cx"), d.Number(e, "cy"), d.Number(e, "r"), d.Number(e, "r"));
            case "ellipse":
                return Oval(d.Number(e, "cx"), d.Number(e, "cy"), d.Number(e, "rx"), d.Number(e, "ry"));
            case "use":
                // Callers resolve a first "href" themselves, so this case is for a reference that
                // leads to another "use". Its transform is applied here because the caller knows
                // only that of the outer element.
                var used = d.Outline(d.Referred(e, "href")!);
                used.Transform(d.Place(e));
                return used;
            default:
                throw d.Fault(e, $"<{e.Name.LocalName}> can't be painted: make it a path");
        }
    }

    /// <summary>All shapes of a clip path in one.</summary>
    public static SKPath OutlineOfAll(this Drawing d, XElement clip)
    {
        var whole = new SKPath();
        foreach (var e in clip.Elements())
        {
            using var part = d.Outline(d.Referred(e, "href") ?? e);
            part.Transform(d.Place(e));
            // The first part is copied, since the part itself is disposed at the end of the round.
            // The later ones are united with what is there. A clip without children gives an empty
            // path, which lets nothing through.
            if (whole.IsEmpty) whole = new(part);
            else whole = whole.Op(part, SKPathOp.Union)!;
        }
        return whole;
    }

    /// <summary>What "transform" does.</summary>
    public static SKMatrix Place(this Drawing d, XElement e, string attribute = "transform")
    {
        var all = SKMatrix.Identity;
        // "translate(10,0) scale(2)" is cut into "translate(10,0" and "scale(2". A missing
        // attribute yields no steps and so the identity.
        var steps = (d.Own(e, attribute) ?? "").Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        foreach (var step in steps)
        {
            var parts = step.TrimStart(',', ' ').Split('(');
            var n = Drawing.ReadNumbers(parts[^1]);
            // PreConcat makes the last step in the text act first, as SVG asks: with
            // "translate(10,0) scale(2)" the point x = 1 becomes 2 and then 12. The count of
            // numbers is part of the choice, so "rotate" takes 1 or 3 but not 2. SVG writes a
            // matrix by columns and SKMatrix takes rows, hence the order 0, 2, 4, 1, 3, 5.
            all = all.PreConcat((parts[0].Trim(), n.Length) switch
            {
                ("translate", 1) => SKMatrix.CreateTranslation(n[0], 0),
                ("translate", 2) => SKMatrix.CreateTranslation(n[0], n[1]),
                ("scale", 1) => SKMatrix.CreateScale(n[0], n[0]),
                ("scale", 2) => SKMatrix.CreateScale(n[0], n[1]),
                ("rotate", 1) => SKMatrix.CreateRotationDegrees(n[0]),
                ("rotate", 3) => SKMatrix.CreateRotationDegrees(n[0], n[1], n[2]),
                ("matrix", 6) => new(n[0], n[2], n[4], n[1], n[3], n[5], 0, 0, 1),
                _ => throw d.Fault(e, $"'{step})' is no place"),
            });
        }
        return all;
    }

    /// <summary>A gradient as paint. Its stops may stand in another one, to which it refers.</summary>
    public static SKPaint Ramp(this Drawing d, XElement gradient, SKRect bounds, float opacity)
    {
        // Only the stops come from the other gradient; units, transform and coordinates are still
        // read from the first one.
        var stops = gradient;
        while (!stops.Elements().Any() && d.Referred(stops, "href") is { } other) stops = other;
        var offsets = stops.Elements().Select(s => d.Number(s, "offset")).ToArray();
        var colors = stops.Elements().Select(StopColor).ToArray();

        var place = d.Place(gradient, "gradientTransform");
        if (d.Own(gradient, "gradientUnits") != "userSpaceOnUse")
        {
            // By default the coordinates are shares of the shape's bounds, so they are scaled and
            // moved after the gradient's own transform. For bounds at (10, 20) sized 100 by 50,
            // the point (.5, .5) becomes (50, 25) and then (60, 45).
            place = place
                .PostConcat(SKMatrix.CreateScale(bounds.Width, bounds.Height))
                .PostConcat(SKMatrix.CreateTranslation(bounds.Left, bounds.Top));
        }

        if (gradient.Name.LocalName == "radialGradient")
        {
            var middle = new SKPoint(Of("cx", .5f), Of("cy", .5f));
            return Shaded(SKShader.CreateRadialGradient(middle, Of("r", .5f), colors, offsets, SKShaderTileMode.Clamp, place));
        }

        // Without coordinates the ramp runs from left to right, from (0, 0) to (1, 0).
        var from = new SKPoint(Of("x1", 0), Of("y1", 0));
        var to = new SKPoint(Of("x2", 1), Of("y2", 0));
        return Shaded(SKShader.CreateLinearGradient(from, to, colors, offsets, SKShaderTileMode.Clamp, place));

        float Of(string name, float otherwise) => d.Number(gradient, name, otherwise);

        SKColor StopColor(XElement stop)
        {
            var color = d.Color(stop, d.Own(stop, "stop-color") ?? "#000");
            // The stop's opacity and that of the whole fill multiply: .5 and .5 give .25.
            return color.Fade(d.Number(stop, "stop-opacity", 1) * opacity);
        }
    }

    /// <summary>
    /// Reads hexadecimal colours; a name such as "red" is a fault. With eight digits Skia takes the
    /// first two as alpha, where CSS has them last.
    /// </summary>
    public static SKColor Color(this Drawing d, XElement e, string text) =>
        SKColor.TryParse(text, out var color) ? color : throw d.Fault(e, $"'{text}' is no colour such as #ffc46a");
}
