/*
 * Paints the window picture of a card in layers: a light whose place is drawn by chance, one of
 * five patterns, a soft glow and a dark foot, then the icon, four sparks and the rim. The chance
 * comes from a single Random seeded with the card's name, which Paint also hands to Streaks and
 * Dots. A name therefore gives the same picture in each build, while one more or one fewer draw
 * shifts whatever is drawn after it. The icon is painted by the caller's delegate, which Recipe
 * supplies.
 */
using SkiaSharp;
using Vantor.Engine;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Icons;

/// <summary>The picture in a card's window: a sign in the light of its kind.
/// The card's name decides how the light falls, so that no two look alike.</summary>
internal static class CardArt
{
    private const float W = Interface.Cards.ArtW, H = Interface.Cards.ArtH, X = W / 2, Y = H * .42f;

    public static void Paint(SKCanvas c, string name, Tone t, Action<SKCanvas, float, float, float, Tone> icon)
    {
        // The seed is summed by hand because string.GetHashCode differs from one process to the
        // next. The name "A" gives 17 * 31 + 65 = 592.
        var random = new Random(name.Aggregate(17, (hash, letter) => hash * 31 + letter));
        using var window = Box(0, 0, W, H, 8);
        c.Inside(window, () =>
        {
            // The upper bound of Next is left out, so the light falls at 40 to 92 across and about
            // 26 to 52 down.
            float lightX = X + random.Next(-26, 27);
            float lightY = Y + random.Next(-18, 9);
            var (bright, middle, dark) = (t.Base.Mix(t.Light, .62f), t.Base.Mix(t.Dark, .3f), t.Dark.Mix(Ink, .5f));
            c.Put(window, Radial(lightX, lightY, 92, bright, middle, dark));

            int pattern = random.Next(5);
            // Drawn for patterns that don't turn as well, since the sparks below start from it.
            float turn = random.Next(360);
            switch (pattern)
            {
                case 0: Rays(c, lightX, lightY, count: 12, turn, t); break;
                case 1: Rings(c, lightX, lightY, t); break;
                case 2: Streaks(c, random, t); break;
                case 3: Swirl(c, lightX, lightY, turn, t); break;
                case 4:
                    Rays(c, lightX, lightY, count: 20, turn, t);
                    Dots(c, random, t);
                    break;
            }

            c.Put(Oval(X, Y, 52, 44), Radial(X, Y, 52, t.Light.Fade(.5f), t.Light.Fade(.14f), t.Light.Fade(0)));
            c.Put(Box(0, H - 34, W, 34), Down(H - 34, H, Ink.Fade(0), Ink.Fade(.45f)));
            // The sign gets a paler tone than t, from which the ground behind it is painted, so
            // that it stands out.
            icon(c, X + 1, Y, 74, new(White, t.Light.Mix(White, .12f), t.Base));

            for (int i = 0; i < 4; i++)
            {
                // Quarter turns, each off by up to 30 degrees, keep neighbouring sparks at least
                // 30 degrees apart on their oval.
                float angle = (turn + i * 90 + random.Next(-30, 31)) * MathF.PI / 180;
                float size = 2.5f + random.NextSingle() * 4;
                c.Put(Spark(X + 52 * MathF.Cos(angle), Y + 40 * MathF.Sin(angle), size), Flat(White.Fade(.85f)));
            }
            c.Edge(window, 0, 4, Ink.Fade(.45f), 1.5f);
        });
    }

    private static void Rays(SKCanvas c, float x, float y, int count, float turn, Tone t)
    {
        for (int i = 0; i < count; i++)
        {
            // The tip lies on the light. A length of 170 passes the farthest corner, which is at
            // most about 121 away. The division is of whole numbers: 12 rays are 10 to either
            // side, 20 rays are 6.
            var ray = Poly(new(0, 0), new(-130 / count, -170), new(130 / count, -170));
            c.At(x, y, () => c.Put(ray, Flat(t.Light.Fade(.16f))), turn + 360f / count * i);
        }
    }

    private static void Rings(SKCanvas c, float x, float y, Tone t)
    {
        // Five rings of radius 23 to 115, fading from .21 to .09; a ninth would have no opacity
        // left.
        for (int i = 1; i < 6; i++) c.Put(Oval(x, y, i * 23, i * 23), Line(t.Light.Fade(.24f - i * .03f), 8));
    }

    private static void Streaks(SKCanvas c, Random random, Tone t)
    {
        // Chosen once, before the loop, so that the streaks all lean the same way.
        float lean = random.Next(2) == 0 ? 34 : -34;
        for (int i = 0; i < 9; i++)
        {
            float x = random.Next(-30, 160);
            float w = 3 + random.Next(12);
            var streak = Poly(new(x + lean, -4), new(x + lean + w, -4), new(x - lean + w * .6f, H + 4), new(x - lean, H + 4));
            c.Put(streak, Flat(t.Light.Fade(.08f + random.NextSingle() * .12f)));
        }
    }

    private static void Swirl(SKCanvas c, float x, float y, float turn, Tone t)
    {
        for (int k = 0; k < 5; k++)
        {
            using var line = Built(b =>
            {
                b.MoveTo(0, 0);
                for (int i = 1; i <= 40; i++)
                {
                    // The last point, i = 40, is 132 from the light and 3.4 radians round, a
                    // little over half a turn.
                    float angle = i * .085f;
                    float away = i * 3.3f;
                    b.LineTo(away * MathF.Cos(angle), away * MathF.Sin(angle));
                }
            });
            c.At(x, y, () =>
            {
                var pen = Line(t.Light.Fade(.22f), 11);
                pen.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2.5f);
                c.Put(line, pen);
            }, turn + k * 72);
        }
    }

    private static void Dots(SKCanvas c, Random random, Tone t)
    {
        for (int i = 0; i < 12; i++)
        {
            float size = 2 + random.NextSingle() * 6;
            var dot = Oval(random.NextSingle() * W, random.NextSingle() * H, size, size);
            c.Put(dot, Flat(t.Light.Fade(.1f + random.NextSingle() * .2f)));
        }
    }
}
