/*
 * Paints the small parts that figures have in common, as extension methods of the canvas. The
 * caller gives places in the figure's own units, with y growing downwards, and the parts are laid
 * out around them. Within a method each shape covers what was painted before it, so the order of
 * the calls is part of the picture. Nothing is remembered between calls; only the colours at the
 * top are shared.
 */
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>Eyes, mouths and materials that figures share.</summary>
internal static class Faces
{
    /// <summary>
    /// Forest paints with Stem, Bone, Bark and Steel too, so another shade here changes several
    /// figures at once.
    /// </summary>
    public static readonly SKColor
        Skin = Rgb(0xFFD2B0), Linen = Rgb(0xF1E2C6), Leather = Rgb(0x8A5230), Steel = Rgb(0xC9D8F0), Blush = Rgb(0xFF7A6B),
        Bone = Rgb(0xFFE9C4), Stem = Rgb(0xF0D9C0), Bark = Rgb(0x8A5A3A), Copper = Rgb(0xD98A4A), Black = Rgb(0x3A2C5E);

    /// <summary>An eye with a tilted lid; a positive brow looks angry at the left, a negative one at the right.</summary>
    public static void Glare(this SKCanvas c, float x, float y, float r, SKColor color, float brow)
    {
        c.Put(Oval(x, y, r + 3, r + 3), Flat(Ink));
        c.Put(Oval(x, y, r, r), Radial(x, y, r * 1.2f, White, color, color));
        c.Put(Oval(x - r * .3f, y + r * .1f, r * .34f, r * .6f), Flat(Ink)); c.Put(Oval(x - r * .1f, y - r * .35f, r * .2f, r * .2f), Flat(White));
        // With r = 8.5 and brow = -.3 the left end of the lid lies 8.9 above the middle of the eye
        // and the right end 3.8. A pair with -.3 at the left and .3 at the right thus slopes down
        // towards the nose.
        c.Put(Poly(new(x - r * 1.5f, y - r * (.75f - brow)), new(x + r * 1.5f, y - r * (.75f + brow))), Line(Ink, r * .62f));
    }

    /// <summary>A friendly shining eye.</summary>
    public static void Shiny(this SKCanvas c, float x, float y, float r, SKColor iris, int looks = 1)
    {
        c.Put(Oval(x, y, r * .7f, r), Flat(Ink)); c.Put(Oval(x + looks * r * .05f, y + r * .36f, r * .45f, r * .48f), Flat(iris));
        c.Put(Oval(x - r * .2f, y - r * .4f, r * .26f, r * .32f), Flat(White)); c.Put(Oval(x + r * .24f, y + r * .4f, r * .15f, r * .15f), Flat(White));
    }

    /// <summary>A heavy-lidded eye, for those who have seen it all.</summary>
    public static void Weary(this SKCanvas c, float x, float y, float r, SKColor color, SKColor lid)
    {
        c.Put(Oval(x, y, r + 3, r + 3), Flat(Ink)); c.Put(Oval(x, y, r, r), Radial(x, y, r * 1.2f, White, color));
        c.Put(Oval(x - r * .25f, y + r * .25f, r * .36f, r * .5f), Flat(Ink)); c.Put(Oval(x - r * .1f, y + r * .02f, r * .16f, r * .16f), Flat(White));
        // The lid ends at y - 1, where the line covers its edge. Both are wider than the eye and
        // rely on the clip to cut them.
        c.Inside(Oval(x, y, r + .5f, r + .5f), () => { c.Put(Box(x - r - 2, y - r - 2, 2 * r + 4, r + 1), Flat(lid)); c.Put(Form("M-2 0H2").Moved(x, y - r * .05f, r), Line(Ink, 3)); });
    }

    /// <summary>
    /// The path holds places on the figure. As y grows downwards, "M-14-37Q-6-31 2-37" sags to -34
    /// and smiles; a control point above the corners makes a frown.
    /// </summary>
    public static void Mouth(this SKCanvas c, string line, float width = 4) => c.Put(Form(line), Line(Ink, width));

    public static void Cheeks(this SKCanvas c, params (float X, float Y)[] places) { foreach (var (x, y) in places) c.Put(Oval(x, y, 7, 5), Blur(Blush.Fade(.65f), 2)); }

    public static void Bow(this SKCanvas c, float x, float y, float r, SKColor color)
    {
        // The knot comes last, to cover the point where the two loops meet.
        c.Solid(Form("M0 0L-1.5-.9Q-1.8 0-1.5 .9ZM0 0L1.5-.9Q1.8 0 1.5 .9Z").Moved(x, y, r), color, 3); c.Solid(Oval(x, y, r * .42f, r * .46f), color, 2.5f);
    }

    /// <summary>Three wisps of steam.</summary>
    public static void Steam(this SKCanvas c, float x, float y, float size, float alpha = .75f)
    {
        foreach (var (dx, s) in new[] { (-.3f, .8f), (.05f, 1f), (.38f, .7f) })
        {
            var p = Line(White.Fade(alpha), size * .13f); p.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, size * .035f);
            c.Put(Form("M0 0C-.25-.2 .22-.42 0-.66C-.16-.84 .06-.98 .04-1.1").Moved(x + dx * size, y, size * s), p);
        }
    }

    /// <summary>The same lantern, gone out.</summary>
    public static void DarkLantern(this SKCanvas c, float x, float y)
    {
        var brass = Rgb(0xA98A4A);
        c.Put(Form("M0 0v10").Moved(x, y), Line(Ink, 5));
        c.Solid(Form("M-12 18h24l4 28h-32Z").Moved(x, y), Rgb(0x3B3F78), 3.5f);
        c.Solid(Form("M-15 19L0 6L15 19Z").Moved(x, y), brass, 3); c.Solid(Box(x - 17, y + 45, 34, 7, 3), brass, 3);
    }

    /// <summary>
    /// The hook starts at (x, y) and the foot ends 52 below. DarkLantern repeats these outlines, so
    /// change both together.
    /// </summary>
    public static void Lantern(this SKCanvas c, float x, float y, SKColor? light = null)
    {
        var flame = light ?? Rgb(0xFFD65C);
        c.Glow(x, y + 32, 58, flame.Mix(Rgb(0xFF9A3A), .4f), .8f);
        c.Put(Form("M0 0v10").Moved(x, y), Line(Ink, 5));
        c.Solid(Form("M-12 18h24l4 28h-32Z").Moved(x, y), flame, 3.5f); c.Put(Oval(x, y + 34, 6, 9), Blur(White, 2));
        c.Solid(Form("M-15 19L0 6L15 19Z").Moved(x, y), Gold, 3); c.Solid(Box(x - 17, y + 45, 34, 7, 3), Gold, 3);
    }
}
