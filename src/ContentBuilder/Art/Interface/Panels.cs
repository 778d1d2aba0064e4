/*
 * Lists and paints the backgrounds on which other pictures and text are laid. All pairs each name
 * with a size, a painter and, where the piece has corners or ends to keep, a border. Slab and Row
 * are bodies that the richer painters call first and then decorate, while Well is shared with
 * Controls and Tokens. The layers go on from back to front, so shadows and glows come before
 * bodies, and frames after them.
 */
using SkiaSharp;
using Vantor.Engine;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Interface;

/// <summary>What everything else lies on: panels, rows, wells, ribbons, plates and bars.</summary>
internal static class Panels
{
    /// <summary>
    /// The ends take in what must keep its shape: the tails start 24 inside the body and the
    /// diamonds reach 28 in. Of the width of 220, the middle 100 is left plain.
    /// </summary>
    private static readonly Padding RibbonEnds = new(60, 0, 60, 0);
    private static readonly Padding ToastEnds = new(24, 0, 24, 0);

    /// <summary>
    /// A border has to take in the whole corner ornament: that of "panel" is 36 because its gold
    /// corners reach 30 inwards. The fades are dark on the side opposite to "up" and "right", but
    /// on the named side for "left", and at the top for "down".
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        new("panel", 160, 160, Panel, new(36)),
        new("panel_plain", 120, 120, c => Slab(c, 120, 120, 16, Rgb(0x4B3E90), Rgb(0x2F2566)), new(22)),
        new("panel_gold", 120, 120, GoldPanel, new(22)),
        new("well", 80, 80, c => Well(c, 80, 80, 14), new(18)),
        new("row", 100, 72, c => Row(c, Rgb(0x57499F), Rgb(0x40357F)), new(16)),
        new("row_on", 100, 72, ChosenRow, new(18)),
        new("row_off", 100, 72, c => Row(c, Rgb(0x3B3268), Rgb(0x2F2756)), new(16)),
        new("parchment", 140, 140, ParchmentPanel, new(30)),
        new("tooltip", 60, 60, Tooltip, new(16)),
        new("ribbon", 220, 50, c => Ribbon(c, 220, Tone("rose"), Rgb(0x8A2350), Rgb(0x571338), Gold), RibbonEnds),
        new("ribbon_grey", 220, 50, c => Ribbon(c, 220, Tone("disabled"), Rgb(0x4A4566), Rgb(0x2F2B47), Soft), RibbonEnds),
        new("toast", 100, 48, c => Toast(c, Rgb(0x4B3E90), Rgb(0x2A2060), Rim), ToastEnds),
        new("toast_good", 100, 48, c => Toast(c, Rgb(0x3B6B3F), Rgb(0x1D4030), Better), ToastEnds),
        new("toast_bad", 100, 48, c => Toast(c, Rgb(0x7A2F4C), Rgb(0x471430), Worse), ToastEnds),
        new("plate", 80, 36, Plate, new(14, 0, 14, 0)),
        new("plate_top", 240, 60, PlateFromAbove, new(44, 0, 44, 0)),
        new("bar_top", 8, 64, c => Bar(c, .95f, .68f, goldAt: 62)),
        new("bar_bottom", 8, 64, c => Bar(c, .68f, .95f, goldAt: 0)),
        new("fade_up", 8, 128, c => c.Put(Box(0, 0, 8, 128), Down(0, 128, Darkening))),
        new("fade_down", 8, 128, c => c.Put(Box(0, 0, 8, 128), Down(0, 128, Lightening))),
        new("fade_left", 128, 8, c => c.Put(Box(0, 0, 128, 8), Across(128, Lightening))),
        new("fade_right", 128, 8, c => c.Put(Box(0, 0, 128, 8), Across(128, Darkening))),
        new("line", 200, 3, c => c.Put(Box(0, 0, 200, 3), Across(200, Gold.Fade(0), Gold.Fade(.8f), Gold.Fade(0)))),
        new("line_soft", 200, 2, c => c.Put(Box(0, 0, 200, 2), Across(200, Rim.Fade(0), Rim.Fade(.4f), Rim.Fade(0)))),
        new("white", 8, 8, c => c.Put(Box(0, 0, 8, 8), Flat(White))),
        new("round", 48, 48, c => c.Put(Box(0, 0, 48, 48, 14), Flat(White)), new(16)),
        new("shadow", 60, 60, c => c.Put(Box(4, 4, 52, 52, 14), Blur(Night.Fade(.85f), 8)), new(24)),
    ];

    /// <summary>
    /// The two sets of stops mirror each other, so that opposite fades match; change them together.
    /// </summary>
    private static SKColor[] Darkening => [Night.Fade(0), Night.Fade(.4f), Night.Fade(.85f)];
    private static SKColor[] Lightening => [Night.Fade(.85f), Night.Fade(.4f), Night.Fade(0)];

    /// <summary>
    /// The ramp starts at x 0, so the box painted with it should start there too.
    /// </summary>
    private static SKPaint Across(float width, params SKColor[] colors) => Ramp(new(0, 0), new(width, 0), colors);

    private static void Panel(SKCanvas c)
    {
        const float w = 160, h = 160;
        // The outer box is the body grown by 3 on each side, its radius too (23 for 20), so the
        // ink border stays equally wide around the corners.
        using var outer = Box(-3, -3, w + 6, h + 6, 23);
        using var body = Box(0, 0, w, h, 20);
        c.Shadow(outer, 10, 11, .7f);
        c.Put(outer, Flat(Ink));
        c.Put(body, Down(0, h, Rgb(0x584AA4), Rgb(0x35296F), Rgb(0x261D55)));
        // The gloss has faded to nothing at 70, so the rounded lower corners of its box do not
        // show.
        c.Put(Box(0, 0, w, 70, 20), Down(0, 70, White.Fade(.12f), White.Fade(0)));
        c.Edge(body, 0, 2, Rim.Fade(.85f));
        c.Edge(body, 0, -3, Night.Fade(.6f));

        using var inner = Box(8, 8, w - 16, h - 16, 13);
        c.Put(inner, Line(Rim.Fade(.2f), 1.5f));

        // Its corners are gold.
        foreach (var (x, y) in new[] { (0f, 0f), (w, 0), (0, h), (w, h) })
        {
            // Clips only ever shrink, and these squares do not overlap: without the Save and
            // Restore around each corner, the second one would already have nothing left to paint
            // on.
            c.Save();
            // The square reaches 30 in from the corner and the inner frame starts at 8, so about
            // 22 of each side turns gold.
            c.ClipRect(new SKRect(x - 30, y - 30, x + 30, y + 30));
            c.Put(inner, Line(Gold, 2.5f));
            c.Restore();
        }
    }

    private static void GoldPanel(SKCanvas c)
    {
        Slab(c, 120, 120, 16, Rgb(0x6A4B8E), Rgb(0x3A2260));
        // The frame lies 4 inside the slab with a radius 4 smaller, which keeps both curves
        // parallel. Tooltip does the same with 3.
        c.Put(Box(4, 4, 112, 112, 12), Line(Gold, 2.5f));
    }

    private static void Tooltip(SKCanvas c)
    {
        Slab(c, 60, 60, 12, Rgb(0x2B2158), Rgb(0x1C1440));
        c.Put(Box(3, 3, 54, 54, 9), Line(Rim.Fade(.45f), 1.4f));
    }

    private static void Slab(SKCanvas c, float w, float h, float r, SKColor top, SKColor foot)
    {
        using var body = Box(0, 0, w, h, r);
        c.Shadow(body, 5, 6, .6f);
        c.Put(body, Line(Ink, 6));
        c.Put(body, Down(0, h, top, foot));
        c.Edge(body, 0, 1.8f, Rim.Fade(.75f));
        c.Edge(body, 0, -2.5f, Night.Fade(.5f));
    }

    private static void Row(SKCanvas c, SKColor top, SKColor foot)
    {
        using var body = Box(0, 0, 100, 72, 12);
        c.Put(body, Line(Ink.Fade(.8f), 4));
        c.Put(body, Down(0, 72, top, foot));
        c.Edge(body, 0, 1.6f, Rim.Fade(.55f));
        c.Edge(body, 0, -2, Night.Fade(.35f));
    }

    private static void ChosenRow(SKCanvas c)
    {
        // The glow goes under the row, which hides all but its spill at the edges. The gold frame
        // has to follow the row; 3 wide and set in by 1.5, it fills the outermost 3 of the body.
        c.Put(Box(0, 0, 100, 72, 13), Blur(Gold.Fade(.55f), 5));
        Row(c, Rgb(0x7A62C8), Rgb(0x5443A4));
        c.Put(Box(1.5f, 1.5f, 97, 69, 11), Line(Gold, 3));
    }

    /// <summary>The dark groove that counters, gauges, fields and lists lie in.</summary>
    public static void Well(SKCanvas c, float w, float h, float r)
    {
        using var p = Box(0, 0, w, h, r);
        c.Put(p, Line(Ink, 4));
        // Dark above and lighter below, the reverse of Slab, makes the surface look sunken instead
        // of raised.
        c.Put(p, Down(0, h, Rgb(0x1A123C), Rgb(0x352A70)));
        c.Edge(p, 0, 4, Night.Fade(.7f), 1.5f);
        c.Edge(p, 0, -1.6f, Rim.Fade(.55f));
    }

    private static void ParchmentPanel(SKCanvas c)
    {
        const float s = 140;
        using var frame = Box(0, 0, s, s, 18);
        c.Shadow(frame, 8, 9, .65f);
        c.Put(frame, Line(Ink, 6));
        c.Put(frame, Ramp(new(0, 0), new(s, s), Rgb(0xA66A3C), Rgb(0x7A4526), Rgb(0x4E2A1A)));
        c.Edge(frame, 1.6f, 1.8f, WarmLight.Fade(.7f));
        c.Edge(frame, -1.6f, -2.4f, Ink.Fade(.4f));

        // The paper starts 9 in from the frame, and its gradient covers the same span, from 9 to
        // 131.
        using var paper = Box(9, 9, s - 18, s - 18, 11);
        c.Put(paper, Line(Ink.Fade(.7f), 3));
        c.Put(paper, Down(9, s - 9, Rgb(0xFFF6DF), Parchment, ParchmentDark.Mix(Parchment, .35f)));
        c.Edge(paper, 0, 4, Brown.Fade(.32f), 2.5f);
        c.Edge(paper, 3, 0, Brown.Fade(.16f), 2.5f);
        c.Edge(paper, -3, 0, Brown.Fade(.16f), 2.5f);
        c.Put(Box(15, 15, s - 30, s - 30, 7), Line(Rgb(0xB58A52).Fade(.55f), 1.4f));
    }

    private static void Ribbon(SKCanvas c, float w, Tone band, SKColor tailTop, SKColor tailFoot, SKColor gold)
    {
        const float h = 50, mid = h / 2;
        foreach (int s in new[] { -1, 1 })
        {
            // At a width of 220 the right tail runs from 196 to 242 and the left from 24 to -22:
            // each hides 24 under the body and sticks out by 22, beyond the picture's own width.
            // The notch cuts back 14 from the far end.
            float near = w / 2 + s * (w / 2 - 24);
            float far = near + s * 46;
            using var tail = Poly(new(near, 9), new(far, 9), new(far - s * 14, mid + 9), new(far, h + 9), new(near, h + 9));
            c.Put(tail, Line(Ink, 6));
            c.Put(tail, Down(0, h + 9, tailTop, tailFoot));
            c.Edge(tail, 0, 1.5f, White.Fade(.18f));
        }

        // The body comes after the tails so that it covers their near ends; they hang 9 lower and
        // seem to lie behind it.
        using var body = Box(0, 0, w, h, 9);
        c.Shadow(body, 5, 5, .6f);
        c.Enamel(body, 6, band.Base, band.Dark);
        c.Put(Box(5, 5, w - 10, h * .38f, 6), Down(5, 24, White.Fade(.2f), White.Fade(.03f)));
        c.Put(Box(5, 5, w - 10, h - 10, 6), Line(gold, 1.8f));
        foreach (int s in new[] { -1, 1 }) c.Solid(Diamond(w / 2 + s * (w / 2 - 22), mid, 6, 8), gold, 2);
    }

    private static void Toast(SKCanvas c, SKColor top, SKColor foot, SKColor rim)
    {
        using var p = Box(0, 0, 100, 48, 24);
        c.Shadow(p, 6, 7, .65f);
        c.Put(p, Line(Ink, 7));
        c.Put(p, Down(0, 48, top, foot));
        // A line of 2 set in by 1 fills the outer edge of the body exactly and leaves the ink
        // outside it visible.
        c.Put(Box(1, 1, 98, 46, 23), Line(rim, 2));
        c.Put(Box(14, 4, 72, 14, 7), Down(4, 18, White.Fade(.14f), White.Fade(0)));
    }

    private static void Plate(SKCanvas c)
    {
        using var p = Box(0, 0, 80, 36, 11);
        c.Shadow(p, 3, 4);
        c.Put(p, Line(Ink, 5));
        c.Put(p, Down(0, 36, Rgb(0x6354B6), Rgb(0x2F2468)));
        c.Edge(p, 0, 1.6f, Rim);
        c.Put(Box(3, 3, 74, 30, 8), Line(Gold.Fade(.8f), 1.5f));
    }

    private static void PlateFromAbove(SKCanvas c)
    {
        // The plate is 240 wide at the top with square corners and slants in to 28 from each side
        // at the foot, which the border of 44 takes in.
        using var p = Form("M0 0H240L222 54Q220 60 212 60H28Q20 60 18 54Z");
        c.Shadow(p, 4, 5);
        c.Put(p, Line(Ink, 6));
        c.Put(p, Down(0, 60, Rgb(0x54469E), Rgb(0x2C2260)));
        c.Put(p, Line(Gold, 2));
    }

    /// <summary>Dark at the edge of the screen, with a thin line of gold.</summary>
    private static void Bar(SKCanvas c, float darkAbove, float darkBelow, float goldAt)
    {
        c.Put(Box(0, 0, 8, 64), Down(0, 64, Night.Fade(darkAbove), Night.Fade(darkBelow)));
        c.Put(Box(0, goldAt, 8, 2), Flat(Gold.Fade(.6f)));
    }
}
