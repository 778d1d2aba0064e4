/*
 * Paints wide scenes and the movable things that stand in them. All pairs a name with a painter,
 * some of them from Hall. A painter works from back to front on one canvas, so order decides what
 * hides what: sky or wall, then trees or shelves, ground, figures, and the vignette at or near the
 * end. Truck, Tent and Fire are drawn around their own foot and set down with At, which lets
 * RoadParts use the same drawings much smaller.
 */
using SkiaSharp;
using Vantor.ContentBuilder.Art.Figures;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Places;

/// <summary>Places without a fight: the title, the food truck, the camp, the stage on which a box is opened.</summary>
internal static class Stops
{
    /// <summary>
    /// Stage needs two colours besides the canvas, so it is wrapped in a lambda to fit the common
    /// signature.
    /// </summary>
    public static IEnumerable<(string Name, Action<SKCanvas> Paint)> All =>
        [("Title", Title), ("Lobby_Hall", Hall.Paint), ("Arena_Hall", Hall.PaintArena), ("Room_Workshop", Hall.PaintWorkshop), ("Room_Armoury", Hall.PaintArmoury), ("Room_Kitchen", Hall.PaintKitchen), ("Room_Library", Hall.PaintLibrary), ("Room_Wardrobe", Hall.PaintWardrobe), ("Stage_SnackTruck", SnackTruck), ("Stage_Shelter", Shelter), ("Shop_Stage", c => Stage(c, Rgb(0x4A3588), Rgb(0xC2304E))), ("Shop_Shelves", Shelves), ("Gacha_Forest", GachaForest)];

    /// <summary>The food truck alone, for stages where it drives up.</summary>
    public static Picture SnackTruckAlone => new("SnackTruck", 600, 350, c => c.At(300, 346, () => Truck(c)));

    /// <summary>
    /// Far layers lean to the haze colour and near ones to the dark of the foreground, which gives
    /// the depth; g is the ground line that the ridges, trees and mist are set against.
    /// </summary>
    private static void Title(SKCanvas c)
    {
        var m = Mood.Dusk; const float g = 520;
        c.Sky(m, g, 640, 236, 150);
        c.Ridge(15, g - 30, 190, 1, m.Far.Mix(m.Haze, .35f), m.Haze); c.Ridge(8, g - 10, 100, .5f, m.Far, m.Haze.Mix(m.Far, .3f));
        c.Pines(2, g, 130, 50, m.Far.Mix(m.Near, .25f), m.Haze.Mix(m.Far, .45f)); c.Mist(g - 6, 50, m.Haze.Fade(.6f));
        // The condition holds only farther than 250 from x 640: 389 passes, 390 does not. This
        // leaves the near row open in the middle.
        c.Pines(4, g + 8, 250, 24, m.Far.Mix(m.Near, .62f), m.Far.Mix(m.Haze, .25f), x => Math.Abs(x - 640) > 250); c.Ground(m, g); c.Mist(g, 24, m.Haze.Mix(m.Far, .45f).Fade(.8f));
        c.FrameWith(Landscape.PineTree, g + 60, 620, m.Near, m.Near.Mix(m.Far, .4f), 46, 1236, -110, 1400);
        c.Fireflies(5, 30, 300, 690, Gold); c.Vignette(.6f);
        // Darkens the foot of the picture, from nothing at 560 to .85 at 720. It lies over the
        // vignette and the fireflies too.
        c.Put(Box(Landscape.Left, 560, Landscape.Width, 300), Down(560, 720, Night.Fade(0), Night.Fade(.85f)));
    }

    private static void SnackTruck(SKCanvas c)
    {
        var m = Mood.Dusk; const float g = 400;
        c.Sky(m, g, 980, 150, 46);
        c.Ridge(9, g - 30, 130, .6f, m.Far.Mix(m.Haze, .3f), m.Haze); c.Pines(22, g, 150, 48, m.Far.Mix(m.Near, .3f), m.Haze.Mix(m.Far, .45f)); c.Mist(g - 4, 44, m.Haze.Fade(.55f));
        // The near trees keep clear of 150 to 1040. The truck's body, from -282 to 276 at scale
        // 1.12 around 640, takes about 324 to 949 of that.
        c.Pines(8, g + 6, 280, 22, m.Far.Mix(m.Near, .6f), m.Far.Mix(m.Haze, .2f), x => x is < 150 or > 1040); c.Ground(m, g); c.Mist(g + 3, 22, m.Haze.Mix(m.Far, .4f).Fade(.7f));
        c.Garland(-160, 330, 130, 70, 9); c.Garland(950, 1440, 130, 70, 9);
        c.At(640, 560, () => Truck(c), scale: 1.12f);
        c.Fireflies(5, 18, 180, 620, Gold); c.Vignette(.5f);
    }

    /// <summary>The travelling kitchen; its wheels stand on (0, 0).</summary>
    internal static void Truck(SKCanvas c)
    {
        // RoadParts draws this at .27 in a picture 166 wide, where the shadow's half width of 310
        // becomes about 84, just over the 83 there is. A longer truck would be cut off there.
        c.Put(Oval(0, 4, 310, 20), Blur(Night.Fade(.75f), 8));
        c.Solid(Form("M-282-60C-282-130-262-168-214-176H-160V-30H-282Z"), Rgb(0xF2E3C6), 6);
        c.Solid(Form("M-262-100C-258-138-244-156-214-158H-186V-100Z"), Rgb(0x7AC8E8), 4.5f); c.Put(Form("M-246-108L-222-150"), Line(White.Fade(.7f), 7));
        c.Solid(Box(-170, -292, 446, 264, 22), Rgb(0xE0564A), 6); c.Solid(Box(-170, -92, 446, 30, 4), Rgb(0xF2E3C6), 4);
        using var window = Box(-126, -236, 292, 112, 10);
        // The ink stroke goes 5 to either side of the edge; the light painted next covers its
        // inner half and leaves a rim of 5 outside.
        c.Put(window, Line(Ink, 10)); c.Put(window, Radial(20, -200, 190, Rgb(0xFFE9B0), Rgb(0xFFB85A), Rgb(0xA8502E)));
        c.Inside(window, () =>
        {
            c.Put(Box(-126, -208, 292, 5), Flat(Brown.Fade(.8f)));
            foreach (var (prop, x) in new[] { ("pot-of-food", -92f), ("steaming-bowl", -30), ("bento-box", 34), ("doughnut", 92), ("dango", 138) }) c.Prop(prop, x, -150, 50);
            foreach (var (prop, x) in new[] { ("garlic", -100f), ("hot-pepper", -60), ("onion", 70), ("mushroom", 120) }) c.Prop(prop, x, -222, 26);
            c.Edge(window, 0, 10, Ink.Fade(.5f), 5);
        });
        c.Steam(-92, -176, 40); c.Steam(-30, -176, 34);
        c.Solid(Box(-140, -128, 320, 18, 5), Rgb(0xA8663A), 4.5f);
        // Ten strips of 34 run from -150 to 190, so their middle is 20, the same as that of the
        // window, the counter and the sign. Move these together.
        for (int i = 0; i < 10; i++) c.Solid(Form("M0 0h34v28q-17 20-34 0Z").Moved(-150 + i * 34, -258), i % 2 == 0 ? Rgb(0xF2B33C) : Cream, 3.5f);
        using var sign = Box(-66, -342, 172, 58, 14); c.Solid(sign, Rgb(0x3F7A5A), 5); c.Put(Box(-60, -336, 160, 46, 10), Line(Gold, 2.5f)); c.Emblem("noodles", -26, -313, 40, Tone("gold")); c.Emblem("hot-meal", 20, -313, 40, Tone("gold")); c.Emblem("cupcake", 66, -313, 40, Tone("gold"));
        foreach (float x in new[] { -204f, 184 }) { c.Solid(Oval(x, -32, 38, 38), Rgb(0x3A2C5E), 6); c.Solid(Oval(x, -32, 18, 18), Faces.Steel, 4); c.Solid(Oval(x, -32, 6, 6), Gold, 2); }
        // The glow follows the headlamp and the body, so that it shines over both.
        c.Solid(Oval(-278, -74, 10, 13), Rgb(0xFFE08A), 4); c.Glow(-290, -74, 90, Rgb(0xFFD06A), .8f);
        c.Solid(Form("M232-300V-330H256V-300Z"), Faces.Steel, 4); c.Plume(244, -336, 130, White);
    }

    /// <summary>It stands on (0, 0).</summary>
    internal static void Tent(SKCanvas c)
    {
        c.Put(Oval(0, 2, 190, 16), Blur(Night.Fade(.7f), 6));
        // First the whole tent, then its shaded right side, then the dark opening. The next line
        // puts light into the opening and lays the turned-back flap over its edge.
        c.Solid(Form("M-30-210L150 0H-170Z"), Rgb(0x2E8A8C), 6); c.Solid(Form("M-30-210L150 0H40Z"), Rgb(0x1F6A72), 5); c.Solid(Form("M-30-210L34 0H-96Z"), Rgb(0x3A2148), 4.5f);
        c.Put(Form("M-30-204L30-4H-92Z"), Radial(-30, -40, 130, Rgb(0xFFC26A).Fade(.9f), Rgb(0xFFC26A).Fade(0))); c.Solid(Form("M-30-210L-12-150L34 0C14-40-20-110-30-210Z"), Rgb(0x3FA6A4), 4);
        c.Put(Form("M-40-224L-20-196M-20-224L-40-196"), Line(Ink, 10)); c.Put(Form("M-40-224L-20-196M-20-224L-40-196"), Line(Rgb(0xA8663A), 5));
    }

    internal static void Fire(SKCanvas c)
    {
        // The glow comes before the logs and the flames, so it lights what is already on the
        // canvas behind them and leaves their own colours alone.
        c.Glow(0, -50, 250, Rgb(0xFF9A3A), .95f);
        foreach (var log in new[] { "M-70 0L60-26", "M70 0L-60-26", "M-50 6H56" }) c.Solid(Limb(log, 21), Rgb(0x8A5230), 4.5f);
        c.Solid(Form("M0-150C16-116 58-96 54-50C50-18 26-8 0-8C-28-8-52-20-54-52C-56-78-38-90-34-114C-22-104-18-96-14-86C-12-110-12-130 0-150Z"), Rgb(0xFF8A2B), 5);
        c.Put(Form("M2-104C12-82 32-70 28-40C26-22 14-14 0-14C-16-14-28-24-28-42C-28-58-18-64-14-80C-6-74-4-68-2-62C0-78-4-90 2-104Z"), Blur(Rgb(0xFFF2A8), 4));
    }

    private static void Shelter(SKCanvas c)
    {
        var m = Mood.Moonlit; const float g = 400;
        c.Sky(m, g, 330, 120, 40);
        c.Ridge(4, g - 30, 150, .8f, m.Far.Mix(m.Haze, .3f), m.Haze); c.Pines(27, g, 150, 48, m.Far.Mix(m.Near, .35f), m.Haze.Mix(m.Far, .45f)); c.Mist(g - 4, 44, m.Haze.Fade(.5f));
        c.Pines(18, g + 6, 300, 22, m.Far.Mix(m.Near, .65f), m.Far.Mix(m.Near, .2f), x => x is < 330 or > 980); c.Ground(m, g);
        // The canvas is flattened, not the oval alone, so the gradient is squeezed along with it:
        // a radius of 520 becomes about 125 in height, and the fade still ends at the rim.
        c.At(640, 566, () => { c.Scale(1, .24f); c.Put(Oval(0, 0, 520, 520), Radial(0, 0, 520, Rgb(0xFFA45A).Fade(.7f), Rgb(0xFF9A4A).Fade(.28f), Rgb(0xFF9A4A).Fade(0))); });
        c.At(330, 540, () => Tent(c));
        c.At(640, 580, () => Fire(c));
        foreach (float x in new[] { 480f, 850 }) c.At(x, 610, () => { c.Put(Oval(0, 4, 84, 10), Blur(Night.Fade(.7f), 4)); c.Solid(Limb("M-60-14H60", 36), Rgb(0x7A4A34), 5); c.Solid(Oval(66, -14, 13, 18), Rgb(0xE0B080), 4); c.Put(Oval(66, -14, 6, 9), Line(Rgb(0x9A6A44), 2.5f)); });
        c.At(930, 566, () => { c.Prop("backpack", 0, -40, 92, tint: Rgb(0x2E9A8C)); c.Prop("teapot", -70, -22, 52, tint: Rgb(0xC8783A)); });
        c.FrameWith(Landscape.PineTree, g + 110, 560, m.Near, m.Near.Mix(m.Far, .35f), 40, 1230, -120, 1400);
        // A seed for each spark gives the same picture on every run, provided the order of the
        // draws stays. t is the height: at 0 a spark is at y 520, opaque and within 36 of the
        // middle; at 1 it is at 190, at .3 opacity and within 126.
        for (int i = 0; i < 26; i++) { var r = new Random(i + 4); float t = r.NextSingle(); c.Put(Oval(640 + (r.NextSingle() - .5f) * 180 * (.4f + t), 520 - t * 330, 1.4f + r.NextSingle() * 1.8f, 2.4f), Flat(Rgb(0xFFB85A).Fade(1 - t * .7f))); }
        c.Vignette(.6f);
    }

    /// <summary>Scenery of a clearing, lit from above, between real curtains.</summary>
    private static void GachaForest(SKCanvas c)
    {
        var m = Mood.DeepDusk; const float g = 470;
        c.Sky(m, g, 640, 210, 120); c.Ridge(8, g - 20, 130, .5f, m.Far, m.Haze.Mix(m.Far, .3f));
        c.Pines(2, g, 190, 44, m.Far.Mix(m.Near, .25f), m.Haze.Mix(m.Far, .45f)); c.Mist(g - 8, 50, m.Haze.Fade(.55f)); c.Pines(4, g + 8, 340, 18, m.Near.Mix(m.Far, .45f), m.Far, x => Math.Abs(x - 640) > 230); c.Ground(m, g);
        // The beams are 52 wide at the top and 380 at the bottom. The outer two lean inwards by
        // 250, from 300 to 550 and from 980 to 730, so that they overlap the middle one on the
        // pool of light.
        foreach (var (x, lean) in new[] { (300f, 250f), (640, 0), (980, -250) }) c.Put(Poly(new(x - 26, -130), new(x + 26, -130), new(x + lean + 190, 640), new(x + lean - 190, 640)), Blur(WarmLight.Fade(.13f), 14));
        c.Put(Oval(640, 600, 360, 56), Blur(WarmLight.Fade(.5f), 22));
        Curtains(c, Rgb(0xC2304E)); c.Fireflies(9, 26, 120, 620, Gold); c.Vignette(.5f);
    }

    private static void Stage(SKCanvas c, SKColor wall, SKColor curtain)
    {
        c.Put(Landscape.All, Radial(640, 330, 820, wall.Mix(WarmLight, .4f), wall, wall.Mix(Ink, .7f)));
        // 24 rays in steps of 15 degrees close the circle. They fade out at 900, before their
        // outer edge at 1100, so no end shows.
        for (int i = 0; i < 24; i++) c.At(640, 330, () => c.Put(Poly(new(0, 0), new(-60, -1100), new(60, -1100)), Radial(0, 0, 900, WarmLight.Fade(.22f), WarmLight.Fade(0))), i * 15);
        // The floor lines are 70 apart at y 560 and 160 apart at 842. Drawn on upwards they would
        // meet near y 341, close to the centre of the rays at 330; change one spacing and that
        // point moves.
        c.Put(Box(Landscape.Left, 560, Landscape.Width, 300), Down(560, 760, Rgb(0xA86A44), Rgb(0x4A2A2E))); for (int i = -14; i < 15; i++) c.Put(Poly(new(640 + i * 70, 560), new(640 + i * 160, 842)), Line(Ink.Fade(.3f), 3)); c.Put(Box(Landscape.Left, 556, Landscape.Width, 7), Flat(Gold.Fade(.8f)));
        c.Put(Oval(640, 610, 380, 50), Blur(WarmLight.Fade(.55f), 20));
        Curtains(c, curtain); c.Vignette(.5f);
    }

    /// <summary>The shop from within. The middle stays calm: the goods that are for sale stand there.</summary>
    private static void Shelves(SKCanvas c)
    {
        c.Put(Landscape.All, Radial(640, 330, 900, Rgb(0x8A5A6A), Rgb(0x5A3560), Rgb(0x2A1848)));
        for (int i = 0; i < 22; i++) c.Put(Box(Landscape.Left + i * 80, -120, 4, 760), Flat(Ink.Fade(.28f)));
        // The step of 7 below visits each ware once only while the count shares no factor with 7.
        // With these 20 it does; with 21 only three different wares would appear on a shelf.
        string[] wares = ["amphora", "gem-stone", "books", "teapot", "crystal-ball", "candle", "test-tube", "bell", "teddy-bear", "compass", "crown", "hourglass-done", "basket", "key", "backpack", "money-bag", "scroll", "toolbox", "wrapped-gift", "magic-wand"];
        // The shift of 7 moves the upper shelf on by one step: it starts with the bell, the lower
        // one with the amphora, so equal wares do not stand right above each other.
        foreach (var (y, size, shift) in new[] { (-20f, 62f, 7), (166, 66, 0) })
        {
            for (int i = 0; i < 20; i++) c.Prop(wares[(i * 7 + shift) % wares.Length], Landscape.Left + 50 + i * 84, y - size / 2, size);
            // The board comes after its wares and hides whatever reaches below its upper edge; its
            // shade then falls on the wall beneath.
            c.Solid(Box(Landscape.Left, y, Landscape.Width, 18, 4), Rgb(0x9A5E3C), 4.5f); c.Put(Box(Landscape.Left, y + 18, Landscape.Width, 34), Down(y + 18, y + 52, Ink.Fade(.5f), Ink.Fade(0)));
        }
        c.Put(Box(Landscape.Left, 580, Landscape.Width, 290), Down(580, 800, Rgb(0x8A5238), Rgb(0x3A2030))); 
        for (int i = -14; i < 15; i++) c.Put(Poly(new(640 + i * 76, 582), new(640 + i * 118, 870)), Line(Ink.Fade(.25f), 2.5f));
        c.Put(Box(Landscape.Left, 576, Landscape.Width, 6), Flat(Gold.Fade(.8f)));
        // On the counter, below the goods: what a shopkeeper needs.
        c.Put(Oval(716, 664, 330, 46), Flat(Ink.Fade(.35f))); c.Put(Oval(716, 660, 324, 43), Flat(Rgb(0x9A3560))); c.Put(Oval(716, 660, 300, 36), Line(Gold.Fade(.8f), 3.5f)); c.Put(Oval(716, 660, 236, 25), Flat(Rgb(0xB8486E)));
        Hall.Big(c, "balance-scale", 560, 682, 96); Hall.Big(c, "bellhop-bell", 676, 690, 64); Hall.Big(c, "coin", 762, 694, 46); Hall.Big(c, "money-bag", 828, 686, 84);
        Hall.Big(c, "potted-plant", 330, 688, 90);
        foreach (float x in new[] { 380f, 900 }) { c.Put(Box(x - 2, -120, 4, 190), Flat(Ink)); c.Glow(x, 100, 330, Rgb(0xFFC26A), .55f); c.Prop("red-paper-lantern", x, 96, 84); }
        // A soft dark veil over the middle, painted after the shelves and lanterns, dims them
        // behind the goods.
        c.Put(Oval(640, 360, 560, 190), Blur(Night.Fade(.35f), 60)); c.Vignette(.55f);
    }

    private static void Curtains(SKCanvas c, SKColor curtain)
    {
        // At moves the origin to x 640, so a scale of -1 mirrors the right curtain into the left
        // one about the middle of the scene.
        foreach (int s in new[] { -1, 1 })
            c.At(640, 0, () =>
            {
                c.Scale(s, 1);
                // The folds go from the outermost, at 840, inwards to 492, each over the one
                // before. The last reaches in to 452 at the top, which leaves the scene open
                // between about 188 and 1092.
                for (int i = 0; i < 7; i++) { float x = 840 - i * 58; c.Solid(Built(b => { b.MoveTo(x + 40, -140); b.LineTo(x - 40, -140); b.QuadTo(x - 30 + i * 3, 260, x - 54 + i * 8, 640 + i * 6); b.LineTo(x + 34 + i * 6, 650 + i * 6); b.Close(); }), i % 2 == 0 ? curtain : curtain.Mix(Ink, .15f), 4); }
                c.Put(Form("M456 380Q640 420 860 360"), Line(Ink, 22)); c.Put(Form("M456 380Q640 420 860 360"), Line(Gold, 13));
            });
        // The pieces are 140 wide but stand 132 apart, so they overlap by 8 and leave no slit.
        // They come last to hide the tops of the side curtains, and hang down to y 70 in their
        // middle.
        for (int i = 0; i < 13; i++) c.Solid(Form("M0-140H140V30Q70 110 0 30Z").Moved(Landscape.Left - 10 + i * 132, 0), i % 2 == 0 ? curtain : curtain.Mix(Ink, .12f), 4.5f);
    }
}
