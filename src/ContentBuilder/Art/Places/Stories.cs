/*
 * Builds the Picture records for the road events and the chapters: event scenes, covers, start
 * scenes and crests. The lists only pair names and sizes with painters; the painting happens
 * later, when a Picture's Paint runs, so Cast has to be filled by then. Event scenes, covers and
 * start scenes go through Framed, which clips them and sets up a space 1280 units wide. There an
 * event painter lays down Woods as its backdrop, builds its subject around an origin of its own,
 * and may add figures with Stand. Order is depth throughout, as later shapes cover earlier ones.
 */
using SkiaSharp;
using Vantor.ContentBuilder.Art.Figures;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Places;

/// <summary>Small pictures that tell something: what one meets on the way, and the covers of the chapters.</summary>
internal static class Stories
{
    /// <summary>
    /// Bare chapter names, without the suffix of a place. OfChapters spells the same three names
    /// out and adds "_Normal" or "_Boss" to find the backdrop, so a new chapter has to be entered
    /// in both.
    /// </summary>
    public static readonly string[] ChapterNames = ["Chapter_Forest", "Chapter_Marsh", "Chapter_Hill"];

    /// <summary>
    /// Stand looks its figures up here by name. While the array is empty the first Stand of a
    /// picture throws, so it has to be assigned before painting. SpriteSheet.Write paints on
    /// several threads at once, so it must not be swapped while that goes on.
    /// </summary>
    public static Figure[] Cast = [];

    /// <summary>500 by 320, named as the events' "Image".</summary>
    public static IEnumerable<Picture> OfEvents =>
    [
        Framed("Event_Well", 500, 320, Well), Framed("Event_Door", 500, 320, Door), Framed("Event_Picnic", 500, 320, Picnic),
        Framed("Event_Umbrella", 500, 320, Umbrella), Framed("Event_Scales", 500, 320, Scales), Framed("Event_Queue", 500, 320, Queue),
        Framed("Event_Lamp", 500, 320, ShyLamp), Framed("Event_Mirror", 500, 320, Mirror), Framed("Event_Cart", 500, 320, Cart), Framed("Event_Archive", 500, 320, Archive),
    ];

    /// <summary>For each chapter "NAME" (a cover), "NAME_Start" (large, with its people; roads with a boss of their own have "NAME_Start_BOSS"), "NAME_00" and "NAME_01" (its crest, and the crest's light).</summary>
    public static IEnumerable<Picture> OfChapters =>
    [
        .. Chapter("Chapter_Forest", "_Normal", "mushroom-gills", "attack", ("GrandUsher_Lv03", 850, 1), ("Capling_Lv01", 620, .9f), ("Wisp_Lv01", 1090, .9f)),
        Start("Chapter_Forest_Start_porter", "Chapter_Forest_Normal", ("Porter_Lv03", 850, 1), ("Capling_Lv01", 620, .9f), ("Wisp_Lv01", 1090, .9f)),
        Start("Chapter_Forest_Start_tea_trolley", "Chapter_Forest_Normal", ("TeaTrolley_Lv03", 850, 1), ("Thornling_Lv01", 600, .9f), ("Wisp_Lv01", 1110, .9f)),
        .. Chapter("Chapter_Marsh", "_Normal", "cauldron", "utility", ("LadyBrine_Lv03", 870, 1), ("KettleCrab_Lv01", 610, 1), ("Viper_Lv01", 1100, 1)),
        .. Chapter("Chapter_Hill", "_Boss", "old-lantern", "ailment", ("NightWarden_Lv03", 860, 1), ("ClerkOwl_Lv01", 590, 1), ("DuskMoth_Lv01", 1130, .9f)),
    ];

    /// <summary>
    /// The first of the people is also the figure on the cover, so at least one must be given.
    /// </summary>
    private static IEnumerable<Picture> Chapter(string name, string place, string crest, string tone, params (string Figure, float X, float Scale)[] people)
    {
        // Looked up while the pictures are being listed, so a place missing from Chapters.All
        // stops the listing itself; Start looks up inside its painter and fails only when painted.
        var paint = Chapters.All.First(p => p.Name == name + place).Paint;
        // The shift by -60 brings the figure at 700 to 640, the middle of the 1280 units, and
        // moves the backdrop along with it.
        yield return Framed(name, 300, 190, c => { c.Translate(-60, 20); paint(c); Stand(c, people[0].Figure, 700, 560, 1.5f); });
        yield return Start(name + "_Start", name + place, people);
        yield return Picture.Square(name + "_00", 120, c => { Interface.Tokens.Tile(c, 120, Tone(tone)); c.Emblem(crest, 60, 60, 88, Tone(tone)); });
        // The same outline is painted twice, first blurred for the halo and then sharp on top. The
        // path is made inside the painter, so each painting has its own and disposes it.
        yield return Picture.Square(name + "_01", 120, c => { using var p = IconSets.Sign(crest, 60, 60, 88); c.Put(p, Blur(Cream, 5)); c.Put(p, Flat(White)); });
    }

    /// <summary>
    /// With a width of 560 the scale is .4375 and the shift 300 / .4375 / 2 - 380 = -37.1, so a
    /// ground of 590 lies at (590 - 37.1) * .4375, about 242 of 300.
    /// </summary>
    private static Picture Start(string name, string place, params (string Figure, float X, float Scale)[] people) => Framed(name, 560, 300, c =>
    {
        Chapters.All.First(p => p.Name == place).Paint(c);
        // Painted from last to first, so the first of the people ends up in front where they
        // overlap, and Pim_Dusk lies behind them all. The extra 1.1 applies to the people only: .9
        // becomes .99.
        Stand(c, "Pim_Dusk", 250, 590, 1.15f); foreach (var (figure, x, scale) in people.Reverse()) Stand(c, figure, x, 590, scale * 1.1f);
    });

    /// <summary>A picture in a thin frame. Its painter works in screen units: 1280 across, the horizon of a place at 352.</summary>
    private static Picture Framed(string name, float w, float h, Action<SKCanvas> paint) => new(name, w, h, c =>
    {
        using var frame = Box(0, 0, w, h, 14);
        // The 4 wide line lies over the 9 wide one and leaves 2.5 of ink showing on either side.
        // Both come before the contents, which then cover the half that falls inside the box.
        c.Shadow(frame, 5, 6); c.Put(frame, Line(Ink, 9)); c.Put(frame, Line(Rgb(0xA66A3C), 4));
        // The shift puts y = 380 at half height whatever the size. For 500 by 320 the scale is
        // .390625, the height 819.2 units, and the shift 409.6 - 380 = 29.6.
        c.Inside(frame, () => { float scale = w / 1280; c.Scale(scale); c.Translate(0, h / scale / 2 - 380); paint(c); });
        // Back in the picture's own units and over the contents, so the shading and the gold line
        // keep their thickness at any size.
        c.Edge(frame, 0, 4, Night.Fade(.5f), 2.5f); c.Put(Box(2.5f, 2.5f, w - 5, h - 5, 12), Line(Gold.Fade(.8f), 2));
    });

    /// <summary>
    /// Puts a figure of Cast with its origin at (x, ground). The name must match exactly; First
    /// throws when there is none.
    /// </summary>
    private static void Stand(SKCanvas c, string figure, float x, float ground, float scale, bool mirror = false)
    {
        var f = Cast.First(f => f.Name == figure);
        // The flip is made around x, after the move, so a mirrored figure keeps its place. Its
        // ground is painted first and flips along.
        c.At(x, ground, () => { if (mirror) c.Scale(-1, 1); f.Ground.Paint(c); f.Draw(c); }, scale: scale);
    }

    /// <summary>
    /// The backdrop shared by the events, from far to near: sky, ridge, a distant row of pines,
    /// mist, a nearer row, the ground. Only the sky takes sunX.
    /// </summary>
    private static void Woods(SKCanvas c, Mood m, float sunX)
    {
        // Lower than the 352 of a place: in an event picture 430 lands at (430 + 29.6) * .390625,
        // about 180 of 320.
        const float g = 430;
        c.Sky(m, g, sunX, 150, 50); c.Ridge(5, g - 50, 150, .8f, m.Far.Mix(m.Haze, .35f), m.Haze);
        c.Pines(2, g - 4, 170, 44, m.Far.Mix(m.Near, .25f), m.Haze.Mix(m.Far, .45f)); c.Mist(g - 8, 50, m.Haze.Fade(.55f));
        // The test holds only left of 310 and right of 970, so it tells the sides from the middle
        // around 640.
        c.Pines(4, g + 4, 330, 20, m.Far.Mix(m.Near, .62f), m.Far.Mix(m.Haze, .25f), x => Math.Abs(x - 640) > 330); c.Ground(m, g); c.Mist(g + 3, 24, m.Haze.Mix(m.Far, .45f).Fade(.8f));
        c.Fireflies(5, 18, 180, 640, Gold);
    }

    private static void Well(SKCanvas c)
    {
        Woods(c, Mood.Moonlit, 960);
        // From here 0 is the ground and up is negative, so the whole well moves by changing this
        // one point.
        c.At(640, 700, () =>
        {
            c.Put(Oval(0, 0, 260, 26), Blur(Night.Fade(.75f), 10));
            foreach (float x in new[] { -170f, 170 }) c.Solid(Box(x - 14, -430, 28, 300, 6), Rgb(0x8A5230), 6);
            // The seven roof lines fan out from 34 apart to 66. Each step from the middle starts
            // 20 lower to stay under the slope: the outermost begins at (102, -488), where the
            // roof's edge is at about -502.
            c.Solid(Form("M-262-410L0-560L262-410L240-384H-240Z"), Rgb(0xB8445A), 7); for (int i = -3; i <= 3; i++) c.Put(Poly(new(i * 34, -548 + Math.Abs(i) * 20), new(i * 66, -388)), Line(Ink.Fade(.3f), 5));
            // The bucket reaches down to -196 while the top of the rim is at -214, so it has to
            // come before the rim, which then hides its lower end.
            c.Solid(Limb("M-180-350H180", 18), Rgb(0xA86A3C), 5); c.Put(Form("M20-346V-250"), Line(Ink, 12)); c.Put(Form("M20-346V-250"), Line(Rgb(0xE8CFA0), 6)); c.Solid(Form("M-14-254H54L44-196H-4Z"), Faces.Steel, 5);
            c.Solid(Form("M-196-176H196L178-6C90 20-90 20-178-6Z"), Rgb(0x8C86B8), 7);
            // The middle row moves by 28, half the step of 56, so its joints fall between those of
            // its neighbours.
            for (int row = 0; row < 3; row++) for (int i = -3; i <= 3; i++) c.Put(Box(i * 56 - 26 + row % 2 * 28, -150 + row * 48, 50, 40, 9), Line(Ink.Fade(.28f), 5));
            c.Solid(Oval(0, -176, 200, 38), Rgb(0xA9A3D0), 7); c.Put(Oval(0, -174, 168, 27), Flat(Rgb(0x0E1038)));
            foreach (float x in new[] { -52f, 46 }) { c.Glow(x, -174, 60, Rgb(0x8CF0FF), .8f); c.Put(Oval(x, -174, 15, 12), Flat(Rgb(0xC9FAFF))); c.Put(Oval(x - 3, -173, 5, 7), Flat(Ink)); }
            // It keeps its moustache outside, where it stays dry.
            c.Solid(Form("M0-112C-30-134-76-130-104-92C-70-98-50-76 0-88C50-76 70-98 104-92C76-130 30-134 0-112Z"), Cream, 5);
        });
    }

    private static void Door(SKCanvas c)
    {
        Woods(c, Mood.DeepDusk, 300);
        c.At(640, 690, () =>
        {
            c.Glow(0, -220, 480, Rgb(0xFFB85A), .8f);
            // The light on the ground widens from 260 at the sill to 660 in front.
            c.Put(Poly(new(-130, 0), new(130, 0), new(330, 150), new(-330, 150)), Blur(Rgb(0xFFD28A).Fade(.55f), 16));
            c.Solid(Form("M-150 0V-330C-150-430-80-470 0-470C80-470 150-430 150-330V0Z"), Rgb(0x7A4A34), 8);
            using var hole = Form("M-116 0V-326C-116-400-60-436 0-436C60-436 116-400 116-326V0Z");
            c.Put(hole, Line(Ink, 9)); c.Put(hole, Radial(-40, -200, 300, White, Rgb(0xFFE9A8), Rgb(0xFFB04A)));
            // The leaf shares the opening's right edge at 116, but its left edge stands at -60
            // instead of -116, and through that strip of 56 the light shows. It reaches down to
            // 22, below the sill, so it seems to swing towards the viewer.
            c.Solid(Form("M-60 22V-416C-20-440 60-436 84-410C108-390 116-360 116-326V0Z"), Rgb(0x3F8A7A), 7);
            c.Put(Form("M-34-386Q30-410 84-372V-236L-34-226ZM-34-190L84-198V-34L-34-20Z"), Line(Ink.Fade(.4f), 6)); c.Solid(Oval(-34, -208, 13, 13), Gold, 4.5f);
            c.Solid(Star(30, -300, 30, 5, .5f), Gold, 5); c.Solid(Poly(new(-150, 12), new(110, 12), new(150, 58), new(-190, 58)), Rgb(0xB8445A), 6); c.Put(Form("M-150 35H114"), Line(Gold, 5));
        });
        Stand(c, "Pim_Dusk", 240, 740, 1.2f);
    }

    private static void Picnic(SKCanvas c)
    {
        Woods(c, Mood.Morning, 860);
        c.At(640, 690, () =>
        {
            using var cloth = Poly(new(-330, -70), new(330, -70), new(440, 90), new(-440, 90));
            c.Solid(cloth, Cream, 7);
            // Stripes 42 wide at the far side and 56 at the near one keep the cloth's own ratio of
            // 330 to 440, so they spread just as its sides do. They run slightly over both ends,
            // and the clip trims them.
            c.Inside(cloth, () => { for (int i = -8; i < 9; i += 2) c.Put(Poly(new(i * 42, -72), new((i + 1) * 42, -72), new((i + 1) * 56, 92), new(i * 56, 92)), Flat(Rgb(0xE8486A).Fade(.75f))); foreach (float y in new[] { -46f, 10 }) c.Put(Box(-460, y, 920, 28), Flat(Rgb(0xE8486A).Fade(.45f))); });
            c.Prop("basket", -20, -70, 170); c.Prop("sandwich", -180, 20, 110); c.Prop("teapot", 150, -8, 110); c.Prop("pie", 20, 52, 96); c.Prop("grapes", 250, 40, 84);
        });
        Stand(c, "Capling_Lv01", 960, 660, 1.35f); Stand(c, "Snail_Lv01", 320, 650, 1.15f, mirror: true);
    }

    private static void Umbrella(SKCanvas c)
    {
        Woods(c, Mood.Dusk, 420);
        c.Solid(Form("M1300 60C1080 110 900 150 690 128L650 150C880 190 1090 170 1300 190Z"), Rgb(0x4A2C4E), 7); c.Solid(Form("M900 150C860 120 840 90 842 50C862 84 890 104 930 118Z"), Rgb(0x4A2C4E), 6);
        foreach (var (x, y) in new[] { (846f, 44f), (1000, 100), (1120, 86), (760, 118) }) c.Solid(Form("M0 0C10-26 40-34 60-22C50 2 22 12 0 0Z").Moved(x, y), Rgb(0xE88A4A), 5);
        // The origin is at the branch's tip instead of the ground, so y grows downwards along the
        // umbrella. Shaft, roof and face share the axis x = 30: the eyes at -14 and 74 are each 44
        // away from it.
        c.At(690, 150, () =>
        {
            c.Solid(Limb("M0 0C-10-36 34-40 30 0V60", 18), Rgb(0xA86A3C), 6); c.Solid(Limb("M30 40V420", 13), Faces.Steel, 5);
            using var roof = Form("M30 130C-110 136-196 232-204 330C-168 300-130 300-106 330C-72 296-30 296 30 330C84 296 130 296 166 330C190 300 228 300 264 330C256 232 170 136 30 130Z");
            c.Solid(roof, Rgb(0x5C7FE0), 7.5f);
            c.Inside(roof, () => { c.Put(Form("M30 130C-50 180-100 250-106 340H30ZM30 130C110 180 160 250 166 340H270C256 232 170 136 30 130Z"), Flat(White.Fade(.16f))); });
            foreach (float x in new[] { -14f, 74 }) { c.Put(Oval(x, 226, 17, 21), Flat(Ink)); c.Put(Oval(x - 4, 218, 6, 7), Flat(White)); }
            c.Put(Form("M-42 204L-6 188M102 204L66 188"), Line(Ink, 8)); c.Put(Form("M8 272Q30 254 52 272"), Line(Ink, 7)); c.Cheeks((-34, 252), (94, 252));
            c.Solid(Form("M104 214C112 228 118 236 118 244C118 256 92 256 92 244C92 236 98 228 104 214Z"), Rgb(0x9AE0FF), 3);
        });
        Stand(c, "Pim_Firefly", 300, 730, 1.25f);
    }

    private static void Scales(SKCanvas c)
    {
        Woods(c, Mood.Library, 900);
        c.Lamps(560, 330, Rgb(0x1B1340), Rgb(0xFFC878), 160, 1130);
        c.At(640, 720, () =>
        {
            c.Put(Oval(0, 2, 200, 22), Blur(Night.Fade(.75f), 9));
            c.Solid(Form("M-96-330C-150-220-176-90-186 0H186C176-90 150-220 96-330Z"), Rgb(0x4A3A8E), 7); c.Put(Form("M0-300V-10"), Line(Ink.Fade(.4f), 6));
            c.Solid(Form("M-118-400C-130-500-60-560 0-566C60-560 130-500 118-400C110-330 60-300 0-300C-60-300-110-330-118-400Z"), Rgb(0x5A48A4), 7);
            c.Solid(Form("M-78-470C-56-488 56-488 78-470C88-400 50-344 0-328C-50-344-88-400-78-470Z"), Rgb(0xF2EAF8), 6);
            c.Put(Form("M-56-430C-40-448-16-444-12-424C-26-412-46-414-56-430ZM56-430C40-448 16-444 12-424C26-412 46-414 56-430Z"), Flat(Ink)); c.Put(Form("M-30-378Q0-354 30-378"), Line(Ink, 6)); c.Solid(Diamond(0, -456, 10, 15), Tone("health").Base, 3.5f);
            // The beam's ends average to (0, -281), which is where the pivot sits. To tilt it
            // differently, move both ends by opposite amounts.
            c.Solid(Limb("M-250-250L250-312", 13), Gold, 5.5f); c.Solid(Oval(0, -281, 20, 20), Gold, 5); c.Solid(Limb("M0-281V-210", 13), Gold, 5); c.Solid(Oval(0, -204, 26, 24), Rgb(0x5A48A4), 5);
            // The coordinates repeat the ends of the beam and must change with it, or the pans
            // hang loose. The prop comes before the pan, so the pan lies over it.
            foreach (var (x, y, prop) in new[] { (-250f, -250f, "cupcake"), (250, -312, "") })
            {
                c.Put(Poly(new(x, y), new(x - 66, y + 120), new(x + 66, y + 120)), Line(Ink, 5)); if (prop.Length > 0) c.Prop(prop, x, y + 82, 84);
                c.Solid(Form("M-84 0H84C70 42-70 42-84 0Z").Moved(x, y + 120), Gold, 5.5f);
            }
        });
    }

    private static void Queue(SKCanvas c)
    {
        Woods(c, Mood.Steam, 700);
        c.At(130, 700, () => { c.Solid(Box(-9, -250, 18, 250, 4), Rgb(0x8A5038), 5); c.Solid(Box(-100, -330, 200, 110, 12), Rgb(0xB87A4A), 6); c.Put(Form("M50-275H-50M-20-302L-52-275L-20-248"), Line(Ink, 20)); c.Put(Form("M50-275H-50M-20-302L-52-275L-20-248"), Line(Cream, 10)); });
        // Painted from left to right, so where two neighbours overlap the right one is in front.
        Stand(c, "ClerkOwl_Lv01", 340, 680, 1.2f); Stand(c, "CaplingMajor_Lv02", 570, 690, 1.1f); Stand(c, "Thornling_Lv01", 770, 684, 1.1f); Stand(c, "Viper_Lv01", 950, 690, 1.1f); Stand(c, "StoneGuest_Lv01", 1150, 692, 1.2f);
    }

    private static void ShyLamp(SKCanvas c)
    {
        Woods(c, Mood.Unlit, 260);
        c.At(720, 720, () =>
        {
            c.Put(Oval(0, 2, 120, 18), Blur(Night.Fade(.75f), 9));
            c.Solid(Form("M-54 0L-30-34H30L54 0Z"), Rgb(0x4A4478), 6);
            // It bends its head: nobody has lit it for years.
            c.Solid(Limb("M0-30C-8-200 20-330-20-430C-50-500-130-510-170-460", 26), Rgb(0x4A4478), 6);
            // A second origin inside the first, near the end of the bent pole: it lies at 720 -
            // 176 = 544 and 720 - 440 = 280 of the screen. The head and its face move together
            // with it.
            c.At(-176, -440, () =>
            {
                c.Solid(Form("M-70 10L-50-40H50L70 10Z"), Rgb(0x5C558E), 6);
                c.Glow(0, 80, 130, Rgb(0x8CA0FF), .35f);
                c.Solid(Form("M-62 10H62L44 150H-44Z"), Rgb(0x2B2F6A), 6);
                foreach (float x in new[] { -20f, 22 }) { c.Put(Oval(x, 68, 13, 16), Flat(White)); c.Put(Oval(x + 2, 74, 7, 9), Flat(Ink)); }
                c.Put(Form("M-12 112Q0 102 14 112"), Line(White, 6)); c.Cheeks((-42, 96), (44, 96));
                c.Solid(Form("M-50 150H50L36 176H-36Z"), Rgb(0x5C558E), 6);
            });
        });
        Stand(c, "DuskMoth_Lv01", 1010, 560, .9f); Stand(c, "Pim_Dusk", 290, 740, 1.2f);
    }

    private static void Mirror(SKCanvas c)
    {
        Woods(c, Mood.Ballroom, 1040);
        c.At(830, 730, () =>
        {
            c.Put(Oval(0, 2, 190, 20), Blur(Night.Fade(.75f), 9));
            foreach (float x in new[] { -130f, 130 }) c.Solid(Limb($"M{x * .7f}-60L{x} 0", 24), Gold, 6);
            c.Glow(0, -270, 330, Cream, .5f);
            c.Solid(Oval(0, -270, 180, 250), Gold, 8);
            using var glass = Oval(0, -270, 148, 216);
            c.Put(glass, Line(Ink, 8)); c.Put(glass, Radial(-50, -360, 380, White, Rgb(0xBFE4FF), Rgb(0x6A86D8)));
            // The glass shows another figure than the one that stands before it. Its ground at -78
            // is just above the glass's lower end at -54, and the streaks of shine come last to
            // lie over it.
            c.Inside(glass, () => { Stand(c, "Pim_Firefly", 6, -78, 1.22f, mirror: true); c.Put(Form("M-160-300L-20-500H40L-160-220ZM-120-120L110-440H134L-110-90Z"), Flat(White.Fade(.28f))); });
            c.Solid(Star(0, -530, 42, 5, .5f), Gold, 6); foreach (var (x, y) in new[] { (-190f, -400f), (196, -160), (176, -420) }) c.Put(Star(x, y, 18, 4, .35f), Flat(White));
        });
        Stand(c, "Pim_Dusk", 360, 740, 1.2f);
    }

    private static void Cart(SKCanvas c)
    {
        Woods(c, Mood.Lanterns, 300);
        c.At(660, 700, () =>
        {
            c.Put(Oval(0, 14, 340, 26), Blur(Night.Fade(.75f), 9)); c.Glow(0, -240, 360, Rgb(0xFFB85A), .5f);
            foreach (float x in new[] { -236f, 236 }) c.Solid(Box(x - 10, -420, 20, 300, 5), Rgb(0x8A5230), 6);
            c.Solid(Box(-280, -170, 560, 130, 14), Rgb(0xB8445A), 7); c.Solid(Box(-300, -196, 600, 34, 10), Rgb(0xC98A52), 6);
            using var roof = Form("M-310-390L-260-480H260L310-390Q290-350 248-350Q206-350 186-390Q166-350 124-350Q82-350 62-390Q42-350 0-350Q-42-350-62-390Q-82-350-124-350Q-166-350-186-390Q-206-350-248-350Q-290-350-310-390Z");
            // The scallops are 124 wide and meet at 62, 186 and so on. Each stripe, 62 wide, is
            // centred on such a point: i = 0 gives 62. The outermost are centred on the roof's
            // ends at 310, so the clip cuts them.
            c.Solid(roof, Cream, 7); c.Inside(roof, () => { for (int i = -3; i <= 2; i++) c.Put(Box(i * 124 + 62 - 31, -490, 62, 150), Flat(Rgb(0xE8486A).Fade(.8f))); });
            foreach (float x in new[] { -170f, 170 }) { c.Solid(Oval(x, -18, 58, 58), Rgb(0x6A4A8E), 7); c.Solid(Oval(x, -18, 20, 20), Gold, 5); }
            c.Prop("bellhop-bell", 10, -232, 92); c.Prop("pot-of-food", -150, -240, 104); c.Prop("bread", 150, -236, 92);
        });
        Stand(c, "Marla_Apron", 1080, 740, 1.15f, mirror: true);
    }

    private static void Archive(SKCanvas c)
    {
        Woods(c, Mood.Library, 200);
        c.At(520, 700, () =>
        {
            c.Put(Oval(0, 6, 380, 26), Blur(Night.Fade(.75f), 9));
            c.Solid(Box(-330, -470, 660, 470, 12), Rgb(0x6A4030), 8); c.Put(Box(-300, -440, 600, 410, 6), Flat(Rgb(0x2A1838)));
            string[] colours = ["health", "guard", "utility", "attack", "blessing", "ailment"];
            for (int row = 0; row < 3; row++)
            {
                float x = -290;
                // A book starts at 261 at the latest and is at most 43 wide, so the row ends by
                // 304, within the board's 312.
                for (int i = 0; x < 262; i++)
                {
                    // Widths of 26 to 43 and heights of 84 to 113 come from remainders, not
                    // chance, so every run paints the same shelves. In the first row the first two
                    // books are 26 by 84 and 33 by 97.
                    float w = 26 + (i * 7 + row * 5) % 18, h = 84 + (i * 13 + row * 29) % 30;
                    // A missing book still moves x on, which leaves a gap of its width: in the
                    // first row at i = 5 and 12. Steps of 5 through six colours never give
                    // neighbours the same one.
                    if ((i + row * 3) % 7 != 5) c.Solid(Box(x, -316 + row * 138 - h, w, h, 4), Tone(colours[(i * 5 + row) % colours.Length]).Base, 4);
                    x += w + 5;
                }
                c.Solid(Box(-312, -316 + row * 138, 624, 16, 4), Rgb(0x8A5A3E), 5);
            }
        });
        Stand(c, "Librarian_Lv02", 1010, 730, 1.25f);
    }
}
