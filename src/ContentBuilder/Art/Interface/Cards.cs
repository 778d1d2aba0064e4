/*
 * Draws the parts a card is put together from, and the three piles. All lists them with the
 * functions that paint them; Pile reuses Back at a smaller size, so a change to the back shows on
 * the piles too. Shapes are built up from below: shadow, ink line, fill, then edges.
 */
using SkiaSharp;
using Vantor.Engine;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Interface;

/// <summary>Frames, backs and piles of cards. A card is 150 by 212; its picture lies at (9, 9), 132 by 104.</summary>
internal static class Cards
{
    /// <summary>
    /// CardArt paints to ArtW and ArtH, and Frame cuts its window from the same two, so picture and
    /// window keep one size.
    /// </summary>
    public const float W = 150, H = 212, ArtW = 132, ArtH = 104;

    public static IEnumerable<Picture> All =>
    [
        .. Tokens.Kinds.Select(tone => new Picture("card_" + tone, W, H, c => Frame(c, Tone(tone)))),
        .. Tokens.Kinds.Select(tone => new Picture("card_name_" + tone, 142, 27, c => NameBand(c, Tone(tone)), new(10, 0, 10, 0))),
        new("card_glow", W, H, Glow),
        new("card_back", W, H, c => Back(c, W, H, Tone("secondary"))),
        new("pile_draw", 64, 86, c => Pile(c, Tone("secondary"))),
        new("pile_discard", 64, 86, c => Pile(c, Tone("danger"))),
        new("pile_vanish", 64, 86, c => Pile(c, Tone("curse"))),
    ];

    private static void Frame(SKCanvas c, Tone t)
    {
        using var frame = Box(0, 0, W, H, 15);
        c.Shadow(frame, 6, 6, .6f);
        // The line is centred on the outline and the fill then covers its inner half, so about 3.5
        // of the 7 remain visible outside.
        c.Put(frame, Line(Ink, 7));
        c.Put(frame, Ramp(new(0, 0), new(W, H), t.Light, t.Base, t.Dark));
        // A bright edge one way and a dark one the other agree with the ramp, which runs from
        // light at the top left to dark at the bottom right.
        c.Edge(frame, 1.8f, 1.8f, White.Fade(.7f));
        c.Edge(frame, -2.5f, -2.5f, Ink.Fade(.4f));

        using var art = Box(9, 9, ArtW, ArtH, 9);
        c.Put(art, Line(Ink.Fade(.75f), 3));
        c.Put(art, Flat(t.Dark.Mix(Ink, .5f)));

        // The window ends at 9 + 104 = 113, so the paper starts one below it; it ends at 203,
        // which leaves the same margin of 9 as at the sides.
        using var paper = Box(9, 114, 132, 89, 9);
        c.Put(paper, Line(Ink.Fade(.75f), 3));
        // The ramp begins 8 above the paper, so the palest colour is already slightly passed at
        // its top.
        c.Put(paper, Down(106, 203, Rgb(0xFFF6DF), Parchment, ParchmentDark));
        c.Edge(paper, 0, -2, Brown.Fade(.25f), 1);
    }

    private static void NameBand(SKCanvas c, Tone t)
    {
        using var band = Box(0, 0, 142, 27, 7);
        c.Put(band, Line(Ink, 5));
        c.Put(band, Down(0, 27, t.Base.Mix(t.Dark, .15f), t.Dark));
        c.Edge(band, 0, 1.5f, t.Light.Fade(.9f));
    }

    /// <summary>White: views give it its colour.</summary>
    private static void Glow(SKCanvas c)
    {
        using var p = Box(0, 0, W, H, 15);
        c.Put(p, Line(White.Fade(.4f), 18));
        c.Put(p, Blur(White, 10));
    }

    private static void Back(SKCanvas c, float w, float h, Tone t)
    {
        // Taken from the width alone, so w and h should keep the card's proportions: 54 by 76
        // gives .36 and nearly the same for the height. Line widths have a fixed part, so that
        // they don't vanish when small: the ink is 7 on a card and 4.44 on a pile.
        float k = w / W;   // on a pile it is smaller
        using var p = Box(0, 0, w, h, 15 * k);
        c.Put(p, Line(Ink, 3 + 4 * k));
        c.Put(p, Ramp(new(0, 0), new(w, h), t.Light.Mix(t.Base, .45f), t.Base, t.Dark));
        c.Edge(p, 1.6f, 1.6f, White.Fade(.6f));

        c.Put(Box(9 * k, 9 * k, w - 18 * k, h - 18 * k, 9 * k), Line(Gold.Fade(.9f), 1.4f + 1.6f * k));
        foreach (var (x, y) in new[] { (.2f, .15f), (.8f, .15f), (.2f, .85f), (.8f, .85f) })
            c.Put(Spark(w * x, h * y, w * .075f), Flat(Gold.Fade(.85f)));

        using var disc = Oval(w / 2, h / 2, w * .27f, w * .27f);
        c.Put(disc, Radial(w / 2, h / 2, w * .3f, t.Dark.Mix(t.Base, .3f), t.Dark.Mix(Ink, .3f)));
        c.Put(disc, Line(Gold.Fade(.9f), 1.2f + 1.2f * k));
        c.Emblem("lantern-flame", w / 2, h / 2, w * .4f, White, t.Light);
    }

    private static void Pile(SKCanvas c, Tone t)
    {
        // Counts down so that the lowest card is painted first and i = 0 ends on top.
        for (int i = 3; i >= 0; i--)
        {
            bool isLowest = i == 3;
            // The lowest card lies at (10.8, 1.8), turned by 5.6 degrees, the top one at (3, 3),
            // turned by -4.
            c.At(3 + i * 2.6f, 3 - i * .4f, () =>
            {
                // One shadow for the whole pile; one for each card would darken the cards beneath.
                if (isLowest) c.Shadow(Box(0, 0, 54, 76, 6), 5, 4);
                Back(c, 54, 76, t);
            }, turn: -4 + i * 3.2f);
        }
    }
}
