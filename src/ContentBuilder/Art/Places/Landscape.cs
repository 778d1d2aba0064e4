/*
 * Draws the layers of an outdoor scene, such as sky, ridges, trees, water, mist and lamps, as
 * extension methods on a SkiaSharp canvas, and holds the colour sets they are painted in. A caller
 * lays them from back to front: Sky covers the whole painted area and so comes first, Vignette
 * darkens what is already there and so comes last. Plants come from static unit shapes that are
 * moved and scaled at each use, and those in rows are scattered by Grow. What is strewn takes its
 * numbers from a Random with a fixed, given or position-based seed, so the count and order of
 * draws are part of the picture.
 */
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Places;

/// <summary>The light of a place, from the top of the sky to the ground under the feet.</summary>
public sealed record Mood(SKColor Zenith, SKColor Sky, SKColor Haze, SKColor Sun, SKColor Far, SKColor Near, SKColor Ground)
{
    /// <summary>
    /// Colours go by position, in the order of the record's parameters. Fewer than seven fail with
    /// an index error when the mood is read, and further ones are ignored.
    /// </summary>
    private static Mood Of(params uint[] c) => new(Rgb(c[0]), Rgb(c[1]), Rgb(c[2]), Rgb(c[3]), Rgb(c[4]), Rgb(c[5]), Rgb(c[6]));

    public static Mood Dusk => Of(0x1B1650, 0x6A3392, 0xF58A78, 0xFFE0A0, 0x9A4F92, 0x241748, 0x4A3A7A);
    public static Mood DeepDusk => Of(0x150F3C, 0x472A7C, 0xC0609A, 0xFFC9A8, 0x6E3F8C, 0x1B1340, 0x3A2E6C);
    public static Mood Lanterns => Of(0x1A1238, 0x4A2460, 0xD9743E, 0xFFD98A, 0x7A3A5E, 0x21123A, 0x523060);
    public static Mood Moonlit => Of(0x0E1038, 0x2A3C8C, 0x6FB7D8, 0xE6FBFF, 0x4676B0, 0x141A48, 0x2F4C86);
    public static Mood Steam => Of(0x123044, 0x2F7474, 0xD8D28A, 0xFFF2B8, 0x4F9484, 0x12303A, 0x2F6660);
    public static Mood SteamNight => Of(0x0C1C3A, 0x1F5468, 0x86CBA8, 0xE8FFD8, 0x3C8088, 0x0F2438, 0x28586A);
    public static Mood Ballroom => Of(0x1C1446, 0x5A3488, 0xE58AB4, 0xFFE6D8, 0x8A5AA4, 0x20174A, 0x4A3F88);
    public static Mood Unlit => Of(0x0B0D2C, 0x27286E, 0x7C78C8, 0xF4F0FF, 0x45469A, 0x121238, 0x32327A);
    public static Mood Library => Of(0x120E30, 0x3A2C74, 0x9A78C0, 0xFFE9C8, 0x594490, 0x17123E, 0x3C3276);
    public static Mood Summit => Of(0x100A2A, 0x3E1F5E, 0xE0605E, 0xFFD6A0, 0x6E3464, 0x190F34, 0x43285E);
    public static Mood Morning => Of(0x3A4FA8, 0x7C8CE0, 0xFFC9A0, 0xFFF6D0, 0x8E8AD0, 0x2F3570, 0x5C7A86);
}

/// <summary>Landscapes in depth: the farther a layer, the closer its colour to the haze. The same seed always paints the same place.
/// The screen is (0, 0) to (1280, 720); paint goes on around it for windows of another shape.</summary>
public static class Landscape
{
    /// <summary>
    /// These bounds exceed the screen by 200 at each side and 120 above and below, giving 1680 by
    /// 960.
    /// </summary>
    public const float Left = -200, Top = -120, Right = 1480, Bottom = 840, Width = Right - Left, Height = Bottom - Top;

    /// <summary>
    /// The shapes have their foot at (0, 0), grow towards negative y and are roughly 1 unit high,
    /// so the scale given to Moved is nearly the height in pixels. They are shared by all calls and
    /// must not be altered or disposed. GrowPine runs while these fields are being set and must not
    /// read a shape declared after Pine, which would still be null.
    /// </summary>
    private static readonly SKPath Stone = Form("M-1.6 0Q-1.5-1-.3-1.1Q1.4-1 1.7 0Z"), Pine = GrowPine(),
        Tuft = Form("M-.3 0Q-.5-.5-.9-.7Q-.2-.6-.1-.2Q0-1 .3-1.3Q.2-.6 .2-.2Q.5-.6 1-.6Q.5-.4 .4 0Z"),
        Reed = Form("M-.03 0L-.02-.8H.02L.03 0ZM-.05-.95Q0-1.02 .05-.95V-.72Q0-.66-.05-.72ZM.02 0Q.1-.4 .3-.62Q.16-.36 .08 0ZM-.02 0Q-.1-.3-.26-.46Q-.14-.24-.07 0Z"),
        Crooked = Form("M-.07 0C-.03-.2-.12-.36-.05-.52C-.14-.6-.24-.6-.34-.72C-.22-.68-.13-.7-.05-.64C-.04-.74-.12-.84-.1-.98C-.05-.88 0-.82 .02-.72C.08-.8 .2-.82 .3-.94C.26-.82 .14-.72 .06-.6C.14-.58 .26-.6 .38-.52C.26-.52 .12-.5 .06-.44C.02-.3 .08-.16 .09 0Z"),
        Willow = Form("M-.05 0C0-.2-.06-.36-.02-.5C-.2-.44-.42-.5-.44-.22C-.5-.5-.44-.72-.24-.8C-.2-.96 .1-1.04 .22-.86C.44-.84 .54-.6 .46-.2C.42-.44 .34-.42 .3-.12C.28-.4 .18-.46 .06-.5C.08-.3 .04-.14 .08 0Z"),
        Toadstool = Form("M-.1 0C-.06-.3-.08-.44-.07-.56C-.3-.54-.46-.56-.44-.66C-.4-.9-.18-1 0-1C.2-1 .42-.9 .46-.66C.46-.56 .3-.54 .08-.56C.07-.44 .07-.3 .1 0Z"),
        Lamp = Form("M-.012 0V-.76H.012V0ZM-.04 0V-.03H.04V0ZM-.05-.74L-.035-.86H.035L.05-.74ZM-.06-.86L0-.93L.06-.86Z");

    private static SKPath GrowPine() => Built(b =>
    {
        b.AddPoly([new(-.02f, -.4f), new(.02f, -.4f), new(.024f, -.04f), new(.06f, .02f), new(0, .03f), new(-.06f, .02f), new(-.024f, -.04f)], true);
        for (int k = 0; k < 5; k++)
        {
            // Each tier starts .165 above the last and is .25 high, so they overlap by .085, while
            // the half width shrinks from .23 to .07. The top tip lies at 1.25, so a pine with
            // scale 100 stands 125 high, taller than its nominal height.
            float y = -.34f - k * .165f, s = .23f - k * .04f;
            b.AddPoly([new(0, y - .25f), new(s * .55f, y - .06f), new(s, y + .02f), new(s * .4f, y), new(0, y + .025f), new(-s * .45f, y), new(-s, y + .025f), new(-s * .5f, y - .06f)], true);
        }
    });

    /// <summary>
    /// A new path at each read, unlike the shared tree shapes.
    /// </summary>
    public static SKPath All => Box(Left, Top, Width, Height);

    public static void Sky(this SKCanvas c, Mood m, float horizon, float sunX, float sunY, float sunR = 46, int clouds = 11)
    {
        c.Put(All, Down(Top, horizon, m.Zenith, m.Sky, m.Haze));
        var r = new Random(3);
        for (int i = 0; i < 130; i++)
        {
            // Stars keep to the upper 62 percent between Top and horizon and fade downwards. With
            // horizon 500 they run from y -120 at alpha .87 to y 264 at about .33. The horizon is
            // a divisor and must not be 0.
            float y = Top + r.NextSingle() * (horizon - Top) * .62f, s = .6f + r.NextSingle() * 1.2f;
            c.Put(Oval(Left + r.NextSingle() * Width, y, s, s), Flat(White.Fade(.7f * (1 - y / horizon))));
        }
        c.Glow(sunX, sunY, 360 + sunR * 2, m.Haze, .6f); c.Glow(sunX, sunY, 60 + sunR * 2, m.Sun.Mix(m.Haze, .3f), .75f);
        c.Put(Oval(sunX, sunY, sunR, sunR), Radial(sunX - sunR * .3f, sunY - sunR * .3f, sunR * 1.6f, White, m.Sun));
        // Clouds use the same sequence after the stars. Their number can change without moving a
        // star, but another number of stars would move each cloud.
        for (int cloud = 0; cloud < clouds; cloud++)
        {
            float x = Left + r.NextSingle() * Width, y = horizon * (.25f + r.NextSingle() * .5f), w = 30 + r.NextSingle() * 60;
            for (int k = 0; k < 4; k++) c.Put(Oval(x + (k - 1.5f) * w, y + r.NextSingle() * 6, w, 5 + r.NextSingle() * 7), Blur(m.Haze.Mix(m.Sun, .35f).Fade(.35f), 5));
        }
    }

    /// <summary>A mountain or hill line; rough 1 gives crags, 0 soft hills.</summary>
    public static void Ridge(this SKCanvas c, int seed, float y, float height, float rough, SKColor top, SKColor foot)
    {
        var r = new Random(seed); float a = r.NextSingle() * 9, b = r.NextSingle() * 9;
        var line = new List<SKPoint> { new(Left - 10, Bottom) };
        for (float x = Left - 10; x <= Right + 10; x += 16)
        {
            // Hill lies between 0 and 1 and crag between 0 and .47, so with height 100 the line
            // rises at most 100 above y when rough is 0, and at most 147 when it is 1. Two waves
            // of different length keep the line from visibly repeating.
            float hill = .5f + .3f * MathF.Sin(x * .006f + a) + .2f * MathF.Sin(x * .017f + b), crag = .35f * MathF.Abs(MathF.Sin(x * .011f + b)) + .12f * r.NextSingle();
            line.Add(new(x, y - height * (hill + rough * crag)));
        }
        // The outline starts and ends 10 units outside the painted area, so its upright sides and
        // their lit edge stay out of sight.
        using var p = Poly([.. line, new(Right + 10, Bottom)]);
        c.Put(p, Down(y - height, y + height * .3f, top, foot)); c.Edge(p, 0, 2, WarmLight.Fade(.16f));
    }

    private static void Grow(SKCanvas c, SKPath shape, int seed, float y, float height, int count, SKColor top, SKColor foot, Func<float, bool>? where, Action<float, float, float>? adorn = null)
    {
        var r = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            // The width is split into count columns with one plant at a random place in each,
            // which avoids both heaps and bare stretches. Sizes run from .65 to 1.15 of height.
            // The numbers are all drawn before where is asked, so leaving out one plant does not
            // move the others.
            float x = Left + (i + r.NextSingle()) * Width / count, h = height * (.65f + r.NextSingle() * .5f), root = y + r.NextSingle() * h * .08f; bool turned = r.Next(2) == 0;
            // Without a filter the left side is null, which is not equal to false, and the plant
            // is kept.
            if (where?.Invoke(x) == false) continue;
            using var grown = (turned ? shape.Mirrored() : new SKPath(shape)).Moved(x, root, h);
            c.Put(grown, Down(root - h, root, top, foot));
            adorn?.Invoke(x, root, h);
        }
    }

    /// <summary>
    /// Hands out the shared path itself, for use with FrameWith; a caller that disposes it breaks
    /// later drawings. The same holds for the three below.
    /// </summary>
    public static SKPath PineTree => Pine;
    public static SKPath WillowTree => Willow;
    public static SKPath CrookedTree => Crooked;
    public static SKPath BigToadstool => Toadstool;

    /// <summary>Dark trees at the edges, which lead the eye to the middle.</summary>
    public static void FrameWith(this SKCanvas c, SKPath tree, float y, float height, SKColor top, SKColor foot, params float[] places)
    {
        for (int i = 0; i < places.Length; i++)
        {
            // Heights go 1, .88, .76 and repeat, so the order of places matters as well as their
            // values. Trees right of the screen's middle, 640, are mirrored, so both sides lean
            // the same way relative to it.
            float h = height * (1 - i % 3 * .12f);
            using var grown = (places[i] > 640 ? tree.Mirrored() : new SKPath(tree)).Moved(places[i], y + i % 2 * 14, h);
            c.Put(grown, Down(y - h, y, top, foot));
        }
    }

    public static void Pines(this SKCanvas c, int seed, float y, float height, int count, SKColor top, SKColor foot, Func<float, bool>? where = null) => Grow(c, Pine, seed, y, height, count, top, foot, where);
    public static void Crookeds(this SKCanvas c, int seed, float y, float height, int count, SKColor top, SKColor foot, Func<float, bool>? where = null) => Grow(c, Crooked, seed, y, height, count, top, foot, where);
    public static void Willows(this SKCanvas c, int seed, float y, float height, int count, SKColor top, SKColor foot, Func<float, bool>? where = null) => Grow(c, Willow, seed, y, height, count, top, foot, where);
    public static void Reeds(this SKCanvas c, int seed, float y, float height, int count, SKColor top, SKColor foot, Func<float, bool>? where = null) => Grow(c, Reed, seed, y, height, count, top, foot, where);

    public static void Toadstools(this SKCanvas c, int seed, float y, float height, int count, SKColor top, SKColor foot, SKColor spots, Func<float, bool>? where = null) =>
        Grow(c, Toadstool, seed, y, height, count, top, foot, where, (x, root, h) =>
        {
            // Spot positions are fractions of the plant's height, which keeps them on the cap at
            // each size. Turned plants get the same spots, as the cap is nearly alike on both
            // sides.
            foreach (var (dx, dy, s) in new[] { (-.22f, -.74f, .05f), (.02f, -.84f, .06f), (.24f, -.72f, .045f), (-.06f, -.68f, .03f) }) c.Put(Oval(x + dx * h, root + dy * h, s * h, s * h * .75f), Flat(spots));
        });

    /// <summary>Street lamps; those that burn throw light around them.</summary>
    public static void Lamps(this SKCanvas c, float y, float height, SKColor iron, SKColor? light, params float[] places)
    {
        foreach (float x in places)
        {
            // The glow goes behind the iron and is centred at .8 of the height, within the pane. A
            // null light means unlit: no glow, and a pane tinted from the iron.
            if (light is { } glow) c.Glow(x, y - height * .8f, height * .55f, glow, .75f);
            c.Put(Lamp.Moved(x, y, height), Flat(iron));
            using var pane = Box(x - height * .03f, y - height * .845f, height * .06f, height * .095f, 2);
            c.Put(pane, Flat(light ?? iron.Mix(Rim, .35f))); if (light != null) c.Put(pane, Blur(White.Fade(.8f), height * .012f));
        }
    }

    /// <summary>
    /// The band reaches height both above and below y, so it is twice as tall as the argument says,
    /// with the full colour at y and none at its edges.
    /// </summary>
    public static void Mist(this SKCanvas c, float y, float height, SKColor color) =>
        c.Put(Box(Left, y - height, Width, height * 2), Down(y - height, y + height, color.Fade(0), color, color.Fade(0)));

    public static void Shafts(this SKCanvas c, Mood m, float x, float y, float foot)
    {
        // Ten narrow triangles spread from the point (x, y), each 68 wide at foot and so faint
        // that only overlaps stand out.
        for (int dx = -600; dx <= 750; dx += 150) c.Put(Poly(new(x, y), new(x + dx - 34, foot), new(x + dx + 34, foot)), Blur(m.Sun.Fade(.07f), 7));
    }

    /// <summary>The strip that figures stand on: lit in the middle, with stones and grass.</summary>
    public static void Ground(this SKCanvas c, Mood m, float y, bool grass = true)
    {
        c.Put(Box(Left, y, Width, Bottom - y), Down(y, 720, m.Ground.Mix(m.Far, .6f), m.Ground, m.Near));
        c.Put(Oval(640, y + 62, 680, 48), Blur(m.Haze.Mix(m.Far, .35f).Fade(.5f), 18));
        var r = new Random(12);
        for (int i = 0; i < 18; i++)
        {
            // Near is the depth from 0 to 1 and sets both place and size: the farthest stone lies
            // at y + 22 with size 5, the nearest at y + 152 with size 14.
            float x = Left + r.NextSingle() * Width, near = r.NextSingle(), foot = y + 22 + near * 130, s = 5 + near * 9;
            c.Put(Oval(x, foot, s * 2, s * .35f), Flat(m.Near.Fade(.4f))); c.Solid(Stone.Moved(x, foot, s), m.Ground.Mix(m.Haze, .25f), 0);
        }
        for (int i = 0; grass && i < 230; i++)
        {
            // The power pushes tufts towards the back, where they look denser: a draw of .5
            // becomes .33 and lands 89 below y at size 11. Grass comes after the stones in the
            // sequence, so turning it off leaves them in place.
            float x = Left + r.NextSingle() * Width, near = MathF.Pow(r.NextSingle(), 1.6f);
            c.Put(Tuft.Moved(x, y + 3 + near * 260, 6 + near * 15), Flat(m.Ground.Mix(m.Near, .2f + near * .45f).Mix(m.Haze, .2f * (1 - near))));
        }
    }

    /// <summary>Still water with rings and leaves on it.</summary>
    public static void Pool(this SKCanvas c, Mood m, float x, float y, float rx, float ry, int seed = 1)
    {
        using var water = Oval(x, y, rx, ry);
        c.Put(water, Line(m.Near.Fade(.6f), 5)); c.Put(water, Down(y - ry, y + ry, m.Haze.Mix(m.Far, .35f), m.Far, m.Ground.Mix(m.Near, .3f)));
        c.Edge(water, 0, 3, m.Near.Fade(.5f), 1.5f);
        var r = new Random(seed);
        c.Inside(water, () =>
        {
            for (int i = 0; i < 7; i++) { float w = 14 + r.NextSingle() * rx * .3f; c.Put(Oval(x + (r.NextSingle() - .5f) * rx * 1.5f, y + (r.NextSingle() - .5f) * ry * 1.4f, w, w * .09f), Flat(m.Sun.Fade(.35f))); }
        });
        // One leaf for each 30 units of rx: 100 gives 3, and less than 30 gives none. They lie on
        // a smaller ellipse inside the water, and about one in three bears a blossom.
        for (int i = 0; i < (int)(rx / 30); i++)
        {
            float a = r.NextSingle() * MathF.Tau, lx = x + MathF.Cos(a) * rx * .7f, ly = y + MathF.Sin(a) * ry * .6f, s = 9 + r.NextSingle() * 10;
            c.Put(Oval(lx, ly + 2, s, s * .36f), Flat(m.Near.Fade(.5f))); c.Put(Oval(lx, ly, s, s * .36f), Flat(m.Ground.Mix(Rgb(0x6FBF4A), .55f)));
            if (r.Next(3) == 0) { c.Put(Star(lx, ly - 4, 6, 6, .5f), Flat(Rgb(0xF7B6D6))); c.Put(Oval(lx, ly - 4, 2, 2), Flat(Gold)); }
        }
    }

    public static void Plume(this SKCanvas c, float x, float y, float height, SKColor color)
    {
        // The seed is the whole part of x, so a plume keeps its form from one painting to the next
        // and plumes at different places differ.
        var r = new Random((int)x);
        // Puffs widen and thin as they rise: with height 100 the radius goes from 12 to 32 and the
        // alpha from .3 to .06.
        for (int i = 0; i < 9; i++) { float t = i / 8f, s = 12 + t * height * .2f; c.Put(Oval(x + MathF.Sin(t * 5 + x) * 14 + r.Next(-6, 7), y - t * height, s, s * .8f), Blur(color.Fade(.3f * (1 - t * .8f)), 8)); }
    }

    /// <summary>Coloured lamps on a sagging line.</summary>
    public static void Garland(this SKCanvas c, float x1, float x2, float y, float sag, int lamps)
    {
        // A parabola that is 0 at both ends and equals sag in the middle, as 4 * .5 * .5 = 1.
        SKPoint At(float t) => new(x1 + (x2 - x1) * t, y + 4 * sag * t * (1 - t));
        c.Put(Built(b => { b.MoveTo(At(0)); for (int i = 1; i <= 30; i++) b.LineTo(At(i / 30f)); }), Line(Ink, 3.5f));
        for (int i = 1; i <= lamps; i++)
        {
            // Dividing by lamps + 1 keeps the ends of the line free: four lamps hang at .2, .4, .6
            // and .8.
            var p = At(i / (lamps + 1f)); var color = new[] { Rgb(0xFFC84A), Rgb(0xFF8A6A), Rgb(0x8AE0C0) }[i % 3];
            c.Glow(p.X, p.Y + 12, 46, color, .8f); c.Solid(Oval(p.X, p.Y + 12, 9, 11), color, 2.5f); c.Put(Oval(p.X - 2, p.Y + 10, 3, 4), Flat(White.Fade(.9f)));
        }
    }

    public static void Fireflies(this SKCanvas c, int seed, int count, float top, float bottom, SKColor color)
    {
        var r = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            float x = Left + r.NextSingle() * Width, y = top + r.NextSingle() * (bottom - top), s = 1 + r.NextSingle() * 2.2f;
            c.Glow(x, y, s * 7, color, .8f); c.Put(Oval(x, y, s, s), Flat(White.Fade(.9f)));
        }
    }

    public static void Vignette(this SKCanvas c, float strength = .6f)
    {
        SKColor none = Night.Fade(0), edge = Night.Fade(strength);
        // Clear up to .55 * 860 = 473 units from the centre, then darker up to full strength at
        // 860, which Clamp keeps beyond it. A corner such as (0, 0), 721 away, gets about 64
        // percent of strength.
        c.Put(All, Shaded(SKShader.CreateRadialGradient(new(640, 331), 860, [none, none, edge], [0, .55f, 1], SKShaderTileMode.Clamp)));
    }

    /// <summary>A castle with lit windows; its foot is at (0, 0).</summary>
    public static void Keep(this SKCanvas c, Mood m, SKColor wall, SKColor roof, SKColor? window)
    {
        // Towers are listed from the outside in, so the middle one, 232 high with a roof tip at
        // about 303, overlaps its neighbours. The caller moves the canvas to the place first.
        foreach (var (x, w, h) in new[] { (-96f, 44f, 120f), (96, 44, 132), (-50, 48, 170), (52, 48, 186), (0, 62, 232) })
        {
            using var tower = Box(x - w / 2, -h, w, h + 20, 2); c.Put(tower, Down(-h, 10, wall, m.Far)); c.Edge(tower, 3, 0, m.Haze.Fade(.5f));
            using var top = Poly(new(x - w * .62f, -h), new(x, -h - w * 1.15f), new(x + w * .62f, -h)); c.Put(top, Ramp(new(x - w / 2, 0), new(x + w / 2, 0), roof, roof.Mix(Ink, .6f)));
            // Without a window colour each tower gets a dark slit, and continue skips the glow and
            // the lit pane.
            if (window is not { } light) { c.Put(Box(x - 4, -h + 20, 8, 17, 4), Flat(m.Near)); continue; }
            c.Glow(x, -h + 30, 26, light); c.Put(Box(x - 4, -h + 20, 8, 17, 4), Flat(light.Mix(White, .4f)));
        }
    }
}
