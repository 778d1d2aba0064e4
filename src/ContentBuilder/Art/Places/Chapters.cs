using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Places;

/// <summary>Where the road leads. Each chapter has four places: its map, and where one meets usual, strong and last foes.
/// Figures stand 60 below the horizon of 352.</summary>
internal static class Chapters
{
    private const float Horizon = 352;

    public static IEnumerable<(string Name, Action<SKCanvas> Paint)> All =>
    [
        ("Chapter_Forest_Normal", c => Forest(c, Mood.Dusk)), ("Chapter_Forest_Elite", ForestElite), ("Chapter_Forest_Boss", ForestBoss), ("Chapter_Forest_Chapter", ForestMap),
        ("Chapter_Marsh_Normal", c => Marsh(c, Mood.Steam)), ("Chapter_Marsh_Elite", c => Marsh(c, Mood.SteamNight)), ("Chapter_Marsh_Boss", MarshBoss), ("Chapter_Marsh_Chapter", MarshMap),
        ("Chapter_Hill_Normal", c => Hill(c, Mood.Unlit)), ("Chapter_Hill_Elite", HillElite), ("Chapter_Hill_Boss", HillBoss), ("Chapter_Hill_Chapter", HillMap),
    ];

    private static void Forest(SKCanvas c, Mood m)
    {
        float sunX = 560, sunY = Horizon * .36f;
        c.Sky(m, Horizon, sunX, sunY);
        c.Ridge(5, Horizon - 60, 150, 1, m.Far.Mix(m.Haze, .35f), m.Haze);
        c.Ridge(8, Horizon - 30, 90, .5f, m.Far, m.Haze.Mix(m.Far, .3f));
        c.Pines(2, Horizon - 4, 130, 50, m.Far.Mix(m.Near, .25f), m.Haze.Mix(m.Far, .45f)); c.Mist(Horizon - 10, 46, m.Haze.Fade(.55f));
        c.Pines(4, Horizon + 2, 230, 26, m.Far.Mix(m.Near, .62f), m.Far.Mix(m.Haze, .25f), x => Math.Abs(x - 700) > 190); c.Mist(Horizon, 34, m.Haze.Fade(.4f));
        c.Shafts(m, sunX, sunY, Horizon + 60);
        c.Ground(m, Horizon); c.Mist(Horizon + 2, 22, m.Haze.Mix(m.Far, .45f).Fade(.85f));
        c.FrameWith(Landscape.PineTree, Horizon + 40, 470, m.Near, m.Near.Mix(m.Far, .4f), 44, 1226, -100, 1380);
        c.Fireflies(5, 20, 180, 500, Gold); c.Vignette(.55f);
    }

    private static void ForestElite(SKCanvas c)
    {
        var m = Mood.DeepDusk;
        c.Sky(m, Horizon, 760, 110, 38);
        c.Ridge(15, Horizon - 40, 120, .7f, m.Far.Mix(m.Haze, .3f), m.Haze.Mix(m.Far, .2f));
        c.Pines(21, Horizon - 2, 190, 44, m.Far.Mix(m.Near, .3f), m.Haze.Mix(m.Far, .5f)); c.Mist(Horizon - 6, 50, m.Haze.Fade(.5f));
        c.Toadstools(33, Horizon + 4, 150, 13, m.Far.Mix(Rgb(0xE8567A), .4f), m.Far.Mix(m.Haze, .3f), m.Haze.Mix(White, .3f).Fade(.7f), x => Math.Abs(x - 660) > 150);
        c.Pines(6, Horizon + 8, 300, 20, m.Near.Mix(m.Far, .35f), m.Far.Mix(m.Near, .3f), x => Math.Abs(x - 660) > 260);
        c.Shafts(m, 760, 110, Horizon + 60); c.Ground(m, Horizon); c.Mist(Horizon + 4, 24, m.Haze.Mix(m.Far, .5f).Fade(.8f));
        c.Toadstools(12, Horizon + 50, 210, 9, m.Near.Mix(Rgb(0xB8305A), .35f), m.Near.Mix(m.Far, .35f), m.Haze.Fade(.45f), x => x is < 90 or > 1200);
        c.FrameWith(Landscape.PineTree, Horizon + 60, 560, m.Near, m.Near.Mix(m.Far, .25f), 16, 1262, -130, 1410);
        c.Fireflies(9, 30, 140, 520, Rgb(0xFFB0D8)); c.Vignette(.62f);
    }

    private static void ForestBoss(SKCanvas c)
    {
        var m = Mood.Lanterns;
        c.Sky(m, Horizon, 640, 200, 92, clouds: 6);
        c.Pines(18, Horizon - 8, 170, 46, m.Far.Mix(m.Near, .15f), m.Haze.Mix(m.Far, .4f)); c.Mist(Horizon - 10, 60, m.Haze.Fade(.6f));
        c.Toadstools(40, Horizon + 4, 330, 9, m.Far.Mix(Rgb(0xD8452E), .45f), m.Far.Mix(m.Haze, .4f), m.Sun.Fade(.6f), x => Math.Abs(x - 640) > 150);
        // The table is laid for guests who never came back from the dance.
        c.Ground(m, Horizon, grass: false);
        c.Put(Poly(new(520, Horizon), new(760, Horizon), new(1010, 842), new(270, 842)), Down(Horizon, 640, Rgb(0xA83A5E), Rgb(0x3A1438)));
        c.Put(Form("M520 352L270 842M760 352L1010 842"), Line(Gold.Fade(.5f), 4)); c.Mist(Horizon + 2, 26, m.Haze.Mix(m.Far, .4f).Fade(.7f));
        c.Put(Form("M-200 40Q640 240 1480 40"), Line(m.Near, 4));
        for (int i = 0; i < 11; i++)
        {
            float t = (i + .5f) / 11, x = Landscape.Left + t * Landscape.Width, y = 40 + 400 * t * (1 - t);
            c.Glow(x, y + 26, 90, Rgb(0xFFA63C), .9f); c.Solid(Oval(x, y + 24, 19, 23), Rgb(0xFF8A4A), 3); c.Put(Oval(x, y + 26, 9, 12), Blur(Rgb(0xFFF2C0), 4)); c.Solid(Box(x - 9, y - 1, 18, 6, 2), m.Near, 2);
        }
        c.FrameWith(Landscape.BigToadstool, Horizon + 76, 440, m.Near.Mix(Rgb(0x8A2348), .4f), m.Near.Mix(m.Far, .3f), -6, 1290);
        c.Fireflies(2, 26, 140, 560, Rgb(0xFFC86A)); c.Vignette(.6f);
    }

    private static void ForestMap(SKCanvas c)
    {
        var m = Mood.Moonlit;
        c.Sky(m, 330, 880, 128, 38);
        c.Ridge(21, 300, 170, 1, m.Far.Mix(m.Haze, .3f), m.Haze); c.Ridge(6, 320, 100, .5f, m.Far, m.Haze.Mix(m.Far, .3f));
        c.At(1150, 322, () => c.Keep(m, Rgb(0x2A3478), Rgb(0x7A4AA8), Rgb(0xFFB347)), scale: .8f);
        c.Put(Form("M900 340C1000 330 1040 306 1110 304H1200C1260 306 1360 318 1490 330V370H900Z"), Down(300, 345, m.Far.Mix(m.Near, .3f), m.Ground.Mix(m.Far, .6f)));
        c.Pines(12, 330, 110, 58, m.Far.Mix(m.Near, .35f), m.Haze.Mix(m.Far, .5f), x => x < 1010); c.Mist(330, 40, m.Haze.Fade(.5f));
        c.Ground(m, 326); c.Mist(330, 20, m.Haze.Mix(m.Far, .5f).Fade(.7f));
        c.Pines(17, 362, 92, 30, m.Near.Mix(m.Far, .62f), m.Ground.Mix(m.Far, .5f), x => x < 1060); c.Mist(372, 26, m.Haze.Fade(.16f));
        c.Pines(31, 640, 150, 32, m.Near.Mix(m.Far, .25f), m.Near, x => x is < 90 or > 1190);
        c.Fireflies(8, 18, 250, 600, Rgb(0xA8F5FF)); c.Vignette(.5f);
    }

    private static void Marsh(SKCanvas c, Mood m)
    {
        c.Sky(m, Horizon, 820, 150, 44, clouds: 15);
        c.Ridge(31, Horizon - 34, 90, .2f, m.Far.Mix(m.Haze, .45f), m.Haze);
        foreach (float x in new[] { 120f, 420, 930, 1240 }) c.Plume(x, Horizon - 4, 250, m.Sun.Mix(m.Haze, .4f));
        c.Willows(7, Horizon, 150, 20, m.Far.Mix(m.Near, .18f), m.Haze.Mix(m.Far, .45f)); c.Mist(Horizon - 6, 48, m.Haze.Fade(.6f));
        c.Willows(3, Horizon + 6, 260, 11, m.Far.Mix(m.Near, .55f), m.Far.Mix(m.Haze, .2f), x => Math.Abs(x - 640) > 210);
        c.Ground(m, Horizon, grass: false);
        c.Pool(m, 330, 386, 240, 15, 4); c.Pool(m, 1010, 380, 200, 12, 6); c.Pool(m, 150, 480, 260, 34, 2); c.Pool(m, 1190, 500, 300, 40, 9); c.Pool(m, 660, 560, 250, 30, 5);
        c.Reeds(15, Horizon + 14, 60, 46, m.Near.Mix(m.Far, .4f), m.Ground); c.Mist(Horizon + 4, 30, m.Haze.Mix(m.Far, .35f).Fade(.75f));
        c.FrameWith(Landscape.WillowTree, Horizon + 64, 480, m.Near, m.Near.Mix(m.Far, .35f), 10, 1276);
        c.Reeds(5, 560, 190, 26, m.Near, m.Near.Mix(m.Ground, .3f), x => x is < 130 or > 1160);
        c.Fireflies(4, 22, 180, 540, Rgb(0xE8FF9A)); c.Vignette(.55f);
    }

    private static void MarshBoss(SKCanvas c)
    {
        var m = Mood.Ballroom;
        c.Sky(m, Horizon, 640, 170, 74);
        c.Ridge(11, Horizon - 20, 80, .3f, m.Far.Mix(m.Haze, .4f), m.Haze);
        c.Willows(14, Horizon, 170, 18, m.Far.Mix(m.Near, .3f), m.Haze.Mix(m.Far, .4f), x => Math.Abs(x - 640) > 260); c.Mist(Horizon - 4, 44, m.Haze.Fade(.5f));
        // A dance floor on stilts, under a shell.
        using var shell = Form("M390 352C380 200 500 92 640 92C780 92 900 200 890 352Z");
        c.Put(shell, Line(m.Near.Fade(.5f), 7)); c.Put(shell, Radial(640, 300, 260, m.Sun.Mix(m.Haze, .35f), m.Haze.Mix(m.Far, .35f), m.Far.Mix(m.Near, .15f)));
        c.Inside(shell, () => { for (int i = -5; i <= 5; i++) c.Put(Built(b => { b.MoveTo(640, 350); b.QuadTo(640 + i * 44, 240, 640 + i * 62, 60); }), Line(m.Near.Fade(.35f), 5)); });
        foreach (float x in new[] { 400f, 500, 780, 880 }) { c.Solid(Box(x - 9, 190, 18, 166, 4), m.Far.Mix(White, .35f), 3.5f); c.Solid(Box(x - 14, 182, 28, 12, 4), Gold, 3); }
        c.Ground(m, Horizon, grass: false);
        c.Put(Box(Landscape.Left, Horizon, Landscape.Width, 500), Down(Horizon, 720, m.Haze.Mix(m.Far, .6f), m.Far.Mix(m.Near, .3f), m.Near));
        for (int i = 0; i < 40; i++) { var r = new Random(i * 7); float near = r.NextSingle(), w = 20 + near * 90; c.Put(Oval(Landscape.Left + r.NextSingle() * Landscape.Width, Horizon + 8 + near * 340, w, 1.4f + near * 2), Flat(m.Sun.Fade(.3f))); }
        using (var floor = Poly(new(250, 366), new(1030, 366), new(1240, 470), new(40, 470)))
        {
            c.Solid(floor.Moved(0, 14), m.Near.Mix(m.Far, .3f), 5); c.Solid(floor, m.Far.Mix(m.Haze, .35f), 5);
            c.Inside(floor, () => { for (int i = -9; i < 10; i++) c.Put(Poly(new(640 + i * 43, 360), new(640 + i * 66, 474)), Line(m.Near.Fade(.25f), 3)); foreach (float y in new[] { 388f, 420 }) c.Put(Box(0, y, 1280, 3), Flat(m.Near.Fade(.25f))); c.Put(Oval(640, 412, 330, 36), Blur(m.Sun.Fade(.4f), 16)); });
        }
        c.Pool(m, 140, 600, 300, 36, 3); c.Pool(m, 1160, 610, 300, 40, 8);
        c.Lamps(Horizon + 18, 150, m.Near, Rgb(0xFFC0DC), 300, 980); c.Reeds(8, 600, 210, 22, m.Near, m.Near.Mix(m.Ground, .4f), x => x is < 110 or > 1170);
        c.Fireflies(12, 24, 120, 560, Rgb(0xFFD0EA)); c.Vignette(.55f);
    }

    private static void MarshMap(SKCanvas c)
    {
        var m = Mood.SteamNight;
        c.Sky(m, 330, 420, 120, 40, clouds: 15);
        c.Ridge(41, 306, 110, .4f, m.Far.Mix(m.Haze, .35f), m.Haze); foreach (float x in new[] { 240f, 700, 1080 }) c.Plume(x, 320, 230, m.Sun.Mix(m.Haze, .4f));
        c.Willows(19, 332, 130, 26, m.Far.Mix(m.Near, .3f), m.Haze.Mix(m.Far, .45f)); c.Mist(330, 44, m.Haze.Fade(.55f));
        c.Ground(m, 326, grass: false);
        foreach (var (x, y, rx, seed) in new[] { (120f, 380f, 200f, 1), (560, 372, 180, 2), (1120, 378, 230, 3), (330, 560, 330, 4), (980, 580, 360, 5), (640, 690, 420, 6) }) c.Pool(m, x, y, rx, rx * .1f, seed);
        c.Reeds(23, 350, 70, 50, m.Near.Mix(m.Far, .4f), m.Ground); c.Reeds(6, 690, 170, 30, m.Near, m.Near.Mix(m.Ground, .3f), x => x is < 200 or > 1080);
        c.Fireflies(3, 20, 220, 640, Rgb(0xD8FFB0)); c.Vignette(.5f);
    }

    private static void Hill(SKCanvas c, Mood m)
    {
        c.Sky(m, Horizon, 930, 120, 40);
        c.Ridge(51, Horizon - 60, 170, 1, m.Far.Mix(m.Haze, .3f), m.Haze.Mix(m.Far, .3f)); c.Ridge(24, Horizon - 10, 110, .1f, m.Far, m.Haze.Mix(m.Far, .4f));
        c.At(270, Horizon - 62, () => c.Keep(m, m.Far.Mix(m.Near, .3f), m.Far.Mix(Plum, .5f), null), scale: .6f); c.Mist(Horizon - 14, 44, m.Haze.Fade(.4f));
        c.Lamps(Horizon + 2, 130, m.Far.Mix(m.Near, .5f), null, -130, 40, 200, 420, 640, 840, 1020, 1190, 1380);
        c.Ground(m, Horizon); c.Put(Poly(new(560, Horizon), new(720, Horizon), new(1040, 840), new(160, 840)), Blur(m.Haze.Mix(m.Ground, .45f).Fade(.35f), 14)); c.Mist(Horizon + 3, 26, m.Haze.Mix(m.Far, .4f).Fade(.7f));
        c.Lamps(Horizon + 44, 300, m.Near.Mix(m.Far, .25f), null, 100, 1200);
        c.FrameWith(Landscape.CrookedTree, Horizon + 70, 520, m.Near, m.Near.Mix(m.Far, .35f), -10, 1296);
        c.Fireflies(7, 12, 200, 500, Rgb(0xB8B4FF)); c.Vignette(.6f);
    }

    private static void HillElite(SKCanvas c)
    {
        var m = Mood.Library;
        c.Sky(m, Horizon, 640, 130, 50);
        c.Ridge(61, Horizon - 20, 120, .4f, m.Far.Mix(m.Haze, .3f), m.Haze.Mix(m.Far, .35f)); c.Mist(Horizon - 10, 44, m.Haze.Fade(.4f));
        // A reading room that lost its roof and kept its silence.
        var wall = m.Far.Mix(m.Near, .2f); var r = new Random(5);
        foreach (float x in new[] { -120f, 60, 240, 1040, 1220, 1400 })
        {
            float h = 210 + r.Next(-30, 50);
            using var shelf = Box(x - 70, Horizon + 8 - h, 140, h, 4); c.Solid(shelf, wall, 4);
            for (int row = 0; row < 4; row++)
            {
                float y = Horizon - 2 - row * 46; if (y - 40 < Horizon + 8 - h) break;
                c.Put(Box(x - 62, y - 38, 124, 38, 2), Flat(m.Near.Fade(.75f)));
                for (float at = x - 60; at < x + 52; at += 8 + r.Next(4)) { float b = 22 + r.Next(12); if (r.Next(8) == 0) continue; c.Put(Box(at, y - b, 7 + r.Next(3), b, 1), Flat(new[] { Rgb(0xB8506A), Rgb(0x4A78B8), Rgb(0xC8983A), Rgb(0x4A9A6A), Rgb(0x7A5AB8) }[r.Next(5)].Mix(m.Far, .45f))); }
            }
        }
        foreach (float x in new[] { 350f, 930 }) { c.Solid(Box(x - 15, 100, 30, Horizon - 90, 5), m.Far.Mix(m.Haze, .3f), 4); c.Solid(Box(x - 22, 88, 44, 18, 4), m.Far.Mix(m.Haze, .4f), 4); }
        c.Put(Form("M350 92C420 20 860 20 930 92"), Line(Ink, 34)); c.Put(Form("M350 92C420 20 860 20 930 92"), Line(m.Far.Mix(m.Haze, .3f), 26));
        c.Ground(m, Horizon, grass: false); c.Mist(Horizon + 3, 24, m.Haze.Mix(m.Far, .4f).Fade(.7f));
        c.Put(Oval(640, 420, 430, 44), Flat(Rgb(0x7A2F5A).Fade(.55f))); c.Put(Oval(640, 420, 410, 38), Line(Gold.Fade(.4f), 3));
        c.Lamps(Horizon + 30, 230, m.Near, Rgb(0xFFD08A), 150, 1130);
        for (int i = 0; i < 9; i++) { float x = Landscape.Left + 60 + i * 190 + r.Next(-40, 40), y = 560 + r.Next(60); if (x is > 260 and < 1040) continue; for (int k = 0; k < 3; k++) c.Solid(Box(x - 34 + k * 5, y - k * 15, 68 - k * 9, 14, 3), new[] { Rgb(0xB8506A), Rgb(0x4A78B8), Rgb(0xC8983A) }[k].Mix(m.Near, .45f), 3); }
        c.Fireflies(17, 16, 120, 520, Rgb(0xFFE0A8)); c.Vignette(.6f);
    }

    private static void HillBoss(SKCanvas c)
    {
        var m = Mood.Summit;
        c.Sky(m, Horizon, 700, 190, 150);
        c.Ridge(71, Horizon - 10, 190, 1, m.Far.Mix(m.Haze, .25f), m.Haze.Mix(m.Far, .3f)); c.Mist(Horizon - 4, 54, m.Haze.Fade(.5f));
        c.At(1130, Horizon + 4, () => c.Keep(m, m.Far.Mix(m.Near, .5f), m.Near.Mix(Plum, .4f), null), scale: 1.05f);
        c.Ridge(37, Horizon + 14, 60, .9f, m.Near.Mix(m.Far, .45f), m.Ground);
        c.Ground(m, Horizon + 6, grass: false); c.Mist(Horizon + 6, 26, m.Haze.Mix(m.Far, .4f).Fade(.65f));
        c.Lamps(Horizon + 22, 190, m.Near, Rgb(0x7AC8FF), 120, 420, 900); c.Lamps(Horizon + 60, 330, m.Near, null, 30, 1262);
        foreach (var (x, h, lean) in new[] { (-120f, 420f, 40f), (-20, 250, 26), (1310, 280, -30), (1410, 460, -46) }) { using var crag = Poly(new(x - 90, 700), new(x - 50 + lean * .4f, 700 - h * .6f), new(x + lean, 700 - h), new(x + 44, 700 - h * .5f), new(x + 100, 700)); c.Put(crag, Down(700 - h, 700, m.Near.Mix(m.Far, .3f), m.Near)); c.Edge(crag, 3, 3, m.Haze.Fade(.4f)); }
        for (int i = 0; i < 40; i++) { var r = new Random(i); float x = Landscape.Left + r.NextSingle() * Landscape.Width, y = 80 + r.NextSingle() * 520, s = 1 + r.NextSingle() * 2; c.Put(Oval(x, y, s, s * 1.6f), Flat(Rgb(0xFFA05A).Fade(.75f))); }
        c.Vignette(.62f);
    }

    private static void HillMap(SKCanvas c)
    {
        var m = Mood.Unlit;
        c.Sky(m, 330, 300, 120, 42);
        c.Ridge(81, 300, 190, 1, m.Far.Mix(m.Haze, .3f), m.Haze.Mix(m.Far, .3f)); c.Ridge(44, 326, 120, .1f, m.Far, m.Haze.Mix(m.Far, .4f));
        c.At(1110, 300, () => c.Keep(m, m.Far.Mix(m.Near, .4f), Rgb(0x6A3F8E), null), scale: .85f); c.Mist(330, 40, m.Haze.Fade(.45f));
        c.Lamps(334, 90, m.Far.Mix(m.Near, .5f), null, -100, 60, 210, 350, 500, 650, 800, 940);
        c.Ground(m, 326); c.Mist(332, 22, m.Haze.Mix(m.Far, .5f).Fade(.65f));
        c.Lamps(640, 240, m.Near, null, 30, 1250); c.FrameWith(Landscape.CrookedTree, 700, 400, m.Near, m.Near.Mix(m.Far, .3f), -20, 1300);
        c.Fireflies(11, 12, 230, 620, Rgb(0xB8B4FF)); c.Vignette(.55f);
    }
}
