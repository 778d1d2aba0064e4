/*
 * Draws the title lettering as a picture of 880 by 190. Draw lays six outlines side by side around
 * the origin, then paints them in passes that share one list of placed paths: shadow and ink,
 * purple rim, gold faces. A flame inside the fifth letter comes last, on top of the gold.
 */
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Places;

/// <summary>The game's name as six cut letters of gold; the O is the lamp.</summary>
internal static class Logo
{
    private static readonly (string Shape, float Width)[] Letters =
    [
        ("M-34 0H46L78 92L108 0H150L94 150H60L16 26H-16Z", 132), ("M0 150L58 0H92L150 150H104L95 124H55L46 150ZM66 92H84L75 62Z", 148),
        ("M0 0H42L98 80V0H140V150H100L42 68V150H0Z", 152), ("M0 0H134V40H89V150H45V40H0Z", 134),
        ("M76-8C126-8 158 28 158 75C158 122 126 158 76 158C26 158-6 122-6 75C-6 28 26-8 76-8ZM76 32C48 32 36 52 36 75C36 98 48 118 76 118C104 118 116 98 116 75C116 52 104 32 76 32Z", 168),
        ("M0 0H88C122 0 138 22 138 50C138 74 124 90 106 96L132 128H176L160 150H92L58 102H43V150H0ZM43 37V68H78C90 68 95 61 95 52C95 43 90 37 78 37Z", 140),
    ];

    public static Picture Picture => new("logo", 880, 190, c => { c.Translate(440, 95); c.Scale(.94f); Draw(c); });

    private static void Draw(SKCanvas c)
    {
        SKColor[] gold = [Rgb(0xFFFBE0), Rgb(0xFFD966), Rgb(0xFFB52E), Rgb(0xF07E1E), Rgb(0xFFC24A)];
        // The sum counts a gap of 6 after the last letter too, so half a gap is given back: 910 /
        // 2 - 3 = 452, half of the visible 904.
        c.Translate(-Letters.Sum(l => l.Width + 6) / 2 + 3, -75);
        var placed = new List<SKPath>(); float at = 0;
        foreach (var (shape, width) in Letters) { using var p = Form(shape); placed.Add(p.Moved(at, 0)); at += width + 6; }
        // A stroke of 26 reaches 13 beyond its letter, across the gap of 6 and into the neighbour,
        // so the dark passes must be finished before any face is painted.
        foreach (var p in placed) { c.Shadow(p, 20, 10, .8f); c.Put(p, Line(Ink, 26)); c.Put(p.Moved(0, 12), Line(Ink, 26)); }
        foreach (var p in placed) { c.Put(p, Line(Rgb(0x6A2A86), 12)); c.Put(p.Moved(0, 10), Line(Rgb(0x3A1560), 12)); }
        foreach (var p in placed)
        {
            // The deepest slice comes first, so that the nearer ones cover it.
            for (int i = 10; i > 0; i--) c.Put(p.Moved(0, i), Flat(Rgb(0x8A3E12).Mix(Rgb(0xC76A1C), 1 - i / 10f)));
            c.Put(p, Shaded(SKShader.CreateLinearGradient(new(0, 0), new(0, 150), gold, [0, .46f, .5f, .8f, 1], SKShaderTileMode.Clamp)));
            c.Edge(p, 3, 3, White.Fade(.85f)); c.Edge(p, -3, -3, Rgb(0xB4510F).Fade(.8f));
        }
        // Four letters with their gaps take 590, and the ring's middle is at 76 in its own
        // outline: 666.
        float lamp = Letters[..4].Sum(l => l.Width + 6) + 76;
        c.Glow(lamp, 78, 58, Rgb(0x58E0E0), .9f);
        c.Translate(lamp, 0);
        c.Solid(Form("M0 36C8 56 27 62 27 86C27 104 14 113 0 113C-14 113-27 104-27 86C-27 72-15 70-13 56C-4 58-2 48 0 36Z"), Rgb(0x2CC4CF), 4);
        c.Put(Form("M2 70C6 82 14 84 13 95C12 106-12 106-13 94C-13 86-2 84 2 70Z"), Blur(Rgb(0xF2FFF2), 2));
    }
}
