/*
 * Builds the seven figures of the marsh, most by a private method of their own, the two ladies by
 * one shared method and the wisp by Forest. The methods choose colours and return a Figure whose
 * pieces name their parent and bring a lambda that paints them later on a given canvas. Within a
 * lambda the order of calls is the order of layers: what comes later covers what came before, and
 * many shapes rely on that to hide their ends. Pieces of one figure meet only through matching
 * coordinates, so moving a shape in one piece can open a gap in another.
 */
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Figures.Faces;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>The Steaming Marsh, where dinner is always nearly ready.</summary>
internal static class Marsh
{
    /// <summary>
    /// The two ladies differ only in name, in the colours of gown, hat and face, and in size. The
    /// list is built anew at a reading of the property.
    /// </summary>
    public static IEnumerable<Figure> All =>
    [
        KettleCrab(), InkWaiter(), Viper(), Forest.Wisp("BogWisp_Lv01", Rgb(0x9CCB3A), bog: true), PotTurtle(),
        Lady("LadyBrine_Lv03", Rgb(0xE86AA6), Rgb(0xB9478F), Rgb(0xFFD9C8), 1.24f), Lady("BrineSister_Lv02", Rgb(0x4FB7C9), Rgb(0x2F7FA6), Rgb(0xD8F2E8), .92f),
    ];

    /// <summary>
    /// The kettle belongs to the "body" piece together with the crab's own shell, so both move as
    /// one; the steam is a separate piece placed at the mouth of the spout, near (98, -122).
    /// </summary>
    private static Figure KettleCrab()
    {
        var shell = Rgb(0xE2603C);
        return new("KettleCrab_Lv01", 164, 88, (-4, -70, 80), ["monster"],
            new("legs", null, 0, -14, c => { foreach (var leg in new[] { "M-40-26Q-70-30-74 0", "M-28-20Q-48-16-50 2", "M40-26Q70-30 74 0", "M28-20Q48-16 50 2" }) c.Solid(Limb(leg, 12), shell.Mix(Ink, .18f)); }),
            new("far arm", "body", 52, -48, c => { c.Solid(Limb("M50-46Q78-48 84-68", 15), shell); c.Solid(Form("M62-88C62-116 92-126 106-106L90-96L112-92C112-72 88-62 72-70C66-74 62-80 62-88Z"), shell); }),
            new("body", null, 0, -14, c =>
            {
                // He moved into a kettle and never looked back.
                c.Solid(Form("M58-92Q86-96 92-120L104-116Q100-80 62-66Z"), Copper, 4.5f);
                // This covers the root of the spout, which is painted just before it. The path
                // closes with a straight line at y -52, which the shell hides further down.
                c.Solid(Form("M-62-52C-66-104-40-126 0-126C40-126 66-104 62-52Z"), Copper, 5);
                c.Put(Form("M-44-104Q-30-116-8-118"), Line(White.Fade(.7f), 6)); c.Put(Form("M-63-74Q0-60 63-74"), Line(Ink.Fade(.4f), 4));
                c.Solid(Form("M-40-124C-36-138 36-138 40-124Z"), Copper.Mix(WarmLight, .2f), 4); c.Solid(Oval(0, -140, 9, 8), Rgb(0x3A2C5E), 3.5f);
                // The same curve is stroked twice, the wide one in Ink first: 13 against 6 leaves
                // an edge of 3.5 on either side. In the other order the Ink would cover the
                // colour.
                c.Put(Form("M-50-108C-50-168 50-168 50-108"), Line(Ink, 13)); c.Put(Form("M-50-108C-50-168 50-168 50-108"), Line(Rgb(0x6A5A8E), 6));
                // The shell's upper edge rises to y -62 in the middle, ten units above the flat
                // bottom of the kettle, so it has to be painted after the kettle for the crab to
                // seem to sit in it.
                c.Solid(Form("M-68-50C-68-66 68-66 68-50C66-22 40-8 0-8C-40-8-66-22-68-50Z"), shell, 5);
                c.Mouth("M-22-24Q-6-32 12-24", 4); c.Cheeks((-42, -30), (32, -30));
            }),
            new("eyes", "body", -4, -52, c => { c.Glare(-26, -46, 11, Cream, -.3f); c.Glare(16, -46, 11, Cream, .3f); }),
            new("steam", "body", 98, -122, c => c.Steam(98, -124, 40)),
            new("near arm", "body", -52, -46, c => { c.Solid(Limb("M-50-40Q-78-36-86-54", 16), shell); c.Solid(Form("M-62-74C-62-106-96-116-112-94L-94-84L-118-78C-116-56-90-46-74-56C-66-60-62-66-62-74Z"), shell, 4.5f); }));
    }

    private static Figure InkWaiter()
    {
        SKColor skin = Rgb(0x6B57D6), pale = Rgb(0xC9B8FF);
        // Shared by the painters of both arms and the legs. The canvas is passed in because each
        // painter gets its own, while the colour is captured; the places are in the figure's
        // coordinates and must be moved along with the limb they lie on.
        void Suckers(SKCanvas c, params (float X, float Y)[] places) { foreach (var (x, y) in places) c.Put(Oval(x, y, 4, 3.4f), Flat(pale)); }
        return new("InkWaiter_Lv01", 190, 84, (-6, -114, 82), ["monster"],
            new("far arm", "body", 40, -64, c => { c.Solid(Limb("M38-58Q76-50 84-78Q88-98 76-106", 18), skin); Suckers(c, (82, -80), (72, -60)); c.Solid(Form("M62-112L94-122L98-98L70-94Z"), White, 3.5f); }),
            new("legs", null, 0, -30, c =>
            {
                // The outer and inner legs come in left and right pairs that are written out, not
                // mirrored, so a change to one side has to be repeated on the other.
                foreach (var leg in new[] { "M44-36Q64-24 82-12Q94-2 84 0", "M22-32Q34-14 48-2", "M-22-32Q-30-14-44-2", "M-44-36Q-62-24-80-10Q-90-2-82 0" }) c.Solid(Limb(leg, 21), skin);
                // The middle leg and the suckers come last, so that they lie over the four legs of
                // the loop.
                c.Solid(Limb("M0-30V-4", 22), skin); Suckers(c, (-58, -18), (58, -18), (-34, -10), (38, -10));
            }),
            new("body", null, 0, -30, c =>
            {
                c.Solid(Form("M-52-52C-60-72-72-92-70-124C-68-166-36-190 2-190C42-190 72-164 72-122C72-92 60-72 52-52C40-28-40-28-52-52Z"), skin, 5);
                c.Put(Oval(-30, -160, 17, 10), Blur(White.Fade(.55f), 3)); foreach (var (x, y, r) in new[] { (44f, -146f, 8f), (56, -124, 5), (32, -166, 5) }) c.Put(Oval(x, y, r, r * .8f), Flat(pale.Fade(.5f)));
                c.Mouth("M-20-76Q-6-70 8-78", 4); c.Cheeks((-44, -84), (32, -84));
                c.Bow(-4, -48, 14, Rgb(0x241C52));
            }),
            new("eyes", "body", -6, -102, c => { c.Weary(-28, -102, 14, Rgb(0xFFE38A), skin.Mix(Ink, .15f)); c.Weary(18, -102, 14, Rgb(0xFFE38A), skin.Mix(Ink, .15f)); }),
            new("tray", "near arm", -88, -112, c =>
            {
                // Tray, bottle and cork are stacked by numbers: the bottle ends at y -120, just
                // above the tray's top at -118, and the cork, from -152 to -141, overlaps the
                // bottle's top at -142 by one unit. All three are centred near x -90.
                c.Solid(Form("M-126-118H-48L-56-108H-118Z"), Steel, 4); c.Solid(Form("M-106-120V-142H-76V-120Z"), Rgb(0x2A2152), 3.5f); c.Solid(Box(-100, -152, 18, 11, 3), Rgb(0x8A6B4A), 3);
                c.Put(Form("M-99-138V-126"), Line(White.Fade(.6f), 3));
            }),
            new("near arm", "body", -42, -60, c => { c.Solid(Limb("M-40-56Q-76-42-92-70Q-98-90-88-106", 19), skin); Suckers(c, (-90, -74), (-72, -54), (-92, -92)); }));
    }

    private static Figure Viper()
    {
        SKColor scale = Rgb(0x3FAE6A), belly = Rgb(0xF1E3A0);
        return new("Viper_Lv01", 190, 78, (-14, -128, 76), ["monster"],
            new("tail", "body", 54, -20, c => { c.Solid(Limb("M48-16Q92-14 90-42", 15), scale); c.Solid(Oval(90, -50, 9, 11), Gold, 3.5f); c.Put(Form("M82-50H98"), Line(Ink, 2.5f)); }),
            new("head", "body", 6, -54, c =>
            {
                // The neck ends at (6, -104), inside the head that is painted over it two steps
                // later. The belly stripe follows the neck and ends under the head too.
                c.Solid(Limb("M8-20Q40-74 6-104", 38), scale, 5);
                c.Put(Form("M14-50Q24-78 0-98"), Line(belly, 12));
                c.Solid(Form("M-66-118C-70-150-38-166-6-162C28-160 46-138 40-114C34-94 2-86-24-90C-50-92-64-100-66-118Z"), scale, 5);
                // The jaw runs along the underside of the head and repeats its point (-30, -90)
                // and (-50, -92) region, so reshaping the head's lower edge means reshaping this
                // path as well.
                c.Solid(Form("M-65-112C-48-102-20-100 4-104C0-94-16-89-30-90C-50-92-62-100-65-112Z"), belly, 2.5f);
                c.Put(Oval(-54, -124, 3, 2.4f), Flat(Ink));
                // Even so, manners first.
                c.Solid(Form("M-40-158C-34-168 30-166 38-152C40-146-38-150-40-158Z"), Black, 4); c.Solid(Form("M-22-164L-26-204C-12-212 20-210 30-200L24-160C10-156-8-158-22-164Z"), Black, 4.5f);
                // The band ends on the sides of the hat, about x -23 and 25 at this height, and is
                // painted after it.
                c.Put(Form("M-23-172Q0-162 26-168"), Line(Rgb(0xE8527A), 7));
                c.Bow(4, -82, 11, Rgb(0xE8527A));
            }),
            new("tongue", "head", -60, -108, c => { c.Put(Form("M-58-108Q-74-104-84-110M-84-110L-94-118M-84-110L-95-106"), Line(Ink, 7)); c.Put(Form("M-58-108Q-74-104-84-110M-84-110L-94-118M-84-110L-95-106"), Line(Rgb(0xF0567A), 3.2f)); }),
            new("eyes", "head", -20, -130, c => { c.Weary(-34, -131, 11, Rgb(0xFFD24A), scale.Mix(Ink, .15f)); c.Weary(2, -131, 11, Rgb(0xFFD24A), scale.Mix(Ink, .15f)); c.Put(Oval(2, -131, 17, 17), Line(Ink, 6)); c.Put(Oval(2, -131, 17, 17), Line(Gold, 3)); }),
            new("body", null, 0, -6, c =>
            {
                // Two coils as boxes whose corner radius is half their height, 17 of 34 and 16 of
                // 32, which makes the ends fully round. The upper one reaches down to y -28 and so
                // overlaps the lower one, which starts at -32.
                c.Solid(Box(-66, -32, 132, 34, 17), scale, 5); c.Solid(Box(-50, -60, 104, 32, 16), scale, 5);
                // The rows run along the middle of the coils: -32 + 17 = -15 for the lower, -60 +
                // 16 = -44 for the upper.
                foreach (var (x, y) in new[] { (-36f, -15f), (-4, -15), (28, -15), (-20, -44), (14, -44) }) c.Solid(Diamond(x, y, 9, 7), Rgb(0x1F6F4A), 2.5f);
            }));
    }

    /// <summary>
    /// Of the three feet only the one at x 4 meets the test between 0 and 50 and gets the darker
    /// mix of .25; those at -52 and 66 get .05.
    /// </summary>
    private static Figure PotTurtle()
    {
        SKColor skin = Rgb(0x8CC24A), iron = Rgb(0x55508A);
        return new("PotTurtle_Lv02", 214, 112, (-50, -74, 76), ["monster"],
            new("feet", null, 0, -8, c => { foreach (float x in new[] { -52f, 4, 66 }) c.Solid(Form("M-24-30H24C30-14 32 4 22 4H-22C-32 4-30-14-24-30Z").Moved(x, 0), skin.Mix(Ink, x > 0 && x < 50 ? .25f : .05f)); }),
            new("tail", "body", 96, -40, c => c.Solid(Form("M84-56Q112-50 122-26Q100-26 84-34Z"), skin)),
            new("steam", "body", 16, -160, c => c.Steam(10, -150, 66)),
            new("body", null, 0, -20, c =>
            {
                c.Solid(Form("M-74-128C-82-60-62-22 14-22C90-22 110-60 102-128Z"), iron, 5.5f);
                c.Put(Form("M-58-112Q-60-70-38-48"), Line(White.Fade(.45f), 8));
                // The rim covers the open top edge of the pot at y -128 and is wider than it on
                // both sides, so it has to follow the pot.
                c.Solid(Form("M-88-134C-88-146 116-146 116-134C116-120-88-120-88-134Z"), iron.Mix(WarmLight, .15f), 5);
                // The broth is centred on x 14 like the rim and reaches from -70 to 98, which
                // keeps it within the rim's -88 to 116. The u suffixes matter: Rgb gets a variable
                // here, and C# converts an int constant to unsigned by itself, but not an int
                // variable.
                c.Put(Oval(14, -136, 84, 6), Flat(Rgb(0xE8873A))); foreach (var (x, k) in new[] { (-34f, 0xF7E3A0u), (8, 0x7FC24Au), (52, 0xF7E3A0u), (30, 0xD8452Eu) }) c.Solid(Oval(x, -138, 11, 6), Rgb(k), 2.5f);
                // Ink at 14 under copper at 7 leaves an edge of 3.5 on either side of the handle.
                foreach (var handle in new[] { "M104-108Q124-102 106-82", "M-76-108Q-96-102-78-82" }) { c.Put(Form(handle), Line(Ink, 14)); c.Put(Form(handle), Line(Copper, 7)); }
            }),
            new("spoon", "body", 60, -138, c => { c.Solid(Limb("M58-136L92-204", 9), Rgb(0xA86A3C), 4); c.Solid(Oval(94, -208, 9, 9), Rgb(0xA86A3C), 4); }),
            new("head", "body", -64, -44, c =>
            {
                c.Solid(Form("M-52-30C-30-34-44-66-60-92C-90-116-126-98-124-68C-122-44-98-34-82-34C-74-24-62-26-52-30Z"), skin, 5);
                // One cheek is given, where the other figures with cheeks have two.
                c.Mouth("M-120-62Q-106-52-88-58", 4.5f); c.Cheeks((-82, -62)); c.Put(Oval(-116, -76, 2.4f, 2), Flat(Ink));
                c.Solid(Form("M-98-104C-118-112-112-136-94-132C-92-148-64-146-64-130C-46-130-46-106-64-104Z"), White, 4); c.Put(Form("M-100-106H-63"), Line(Ink.Fade(.35f), 3));
            }),
            new("eyes", "head", -88, -80, c => { c.Glare(-102, -80, 9.5f, Cream, -.3f); c.Glare(-74, -80, 9.5f, Cream, .3f); }));
    }

    /// <summary>A jellyfish at a ball: the bell is her hat, her arms are her gown.</summary>
    private static Figure Lady(string name, SKColor gown, SKColor hat, SKColor face, float size)
    {
        // Scales a piece in two ways: its point is multiplied here, because it is handed to the
        // Piece as a number, while its shapes are scaled through the canvas. With size 1.24 the
        // head's point (0, -134) becomes (0, -166.16), and a line of width 5 comes out 6.2 wide.
        // The painters below therefore keep to unscaled numbers; multiplying by size inside them
        // would scale twice.
        Piece Sized(string piece, string? parent, float x, float y, Action<SKCanvas> paint) => new(piece, parent, x * size, y * size, c => { c.Scale(size); paint(c); });
        return new(name, 240 * size, 74 * size, (-4 * size, -150 * size, 86 * size), ["monster", "floating"],
            Sized("tail", "body", 0, -90, c =>
            {
                // The outer arms come first, with a tenth of Ink mixed in, and the inner ones,
                // with none, lie over them.
                foreach (var (arm, k) in new[] { ("M-40-84C-70-50-34-36-58-6", .1f), ("M44-84C74-52 40-34 62-8", .1f), ("M-16-84C-34-48-4-32-22 2", 0), ("M20-84C38-50 8-30 26 0", 0) }) c.Solid(Limb(arm, 15), gown.Mix(White, .35f).Mix(Ink, k), 4);
            }),
            Sized("far arm", "body", 34, -116, c => { c.Solid(Limb("M32-114Q62-108 64-84", 15), face); c.Solid(Oval(63, -84, 9, 9), gown, 3); }),
            Sized("body", null, 0, -60, c =>
            {
                c.Solid(Form("M-28-136C-24-108-36-84-66-50C-54-36-42-60-32-40C-20-24-12-56 0-38C12-24 20-56 32-40C42-58 54-36 66-50C38-84 26-108 30-136Z"), gown, 5);
                c.Put(Form("M-12-104C-14-84-24-66-34-52M12-104C14-84 24-66 34-52M0-102V-50"), Line(White.Fade(.35f), 4));
                foreach (var (x, y) in new[] { (-24f, -124f), (-13, -118), (0, -116), (13, -118), (25, -124) }) c.Solid(Oval(x, y, 5.5f, 5.5f), White, 2.5f);
            }),
            Sized("head", "body", 0, -134, c =>
            {
                c.Solid(Oval(0, -158, 46, 38), face, 5); c.Cheeks((-28, -144), (24, -144));
                // The red line is narrower and two units shorter at both ends than the one in Ink,
                // so a dark edge stays all round the lips.
                c.Put(Form("M-12-136Q-3-131 6-137"), Line(Ink, 5.5f)); c.Put(Form("M-10-136Q-3-132 4-137"), Line(Rgb(0xD8365E), 2.6f)); c.Put(Oval(20, -138, 2, 2), Flat(Ink));
                // The path is kept in a variable because it is used twice, to paint the hat and to
                // clip its spots, and is disposed when the painter ends. Its wavy hem hangs over
                // the upper part of the face, so it must come after the face.
                using var bell = Form("M-82-174C-88-222-48-244 0-244C50-244 88-222 82-174C68-160 60-182 46-168C34-156 24-180 8-168C-4-158-18-180-32-168C-46-158-60-180-82-174Z");
                c.Solid(bell, hat, 5); c.Put(Oval(-34, -216, 20, 11), Blur(White.Fade(.6f), 4));
                c.Inside(bell, () => { foreach (var (x, y, r) in new[] { (38f, -214f, 10f), (58, -194, 7), (12, -226, 7), (-62, -192, 7) }) c.Put(Oval(x, y, r, r * .8f), Flat(White.Fade(.35f))); });
                c.Solid(Form("M44-240C34-262 54-276 62-262C72-280 94-266 80-248C70-236 54-232 44-240Z"), Rgb(0xF2645A), 4); c.Solid(Oval(62, -250, 6, 6), Gold, 2.5f);
            }),
            Sized("eyes", "head", -4, -156, c => { foreach (float x in new[] { -22f, 12 }) { c.Weary(x, -156, 11, Rgb(0xBFF4E6), hat.Mix(White, .25f)); c.Put(Form("M-12-3L-18-8M-9-8L-13-15").Moved(x, -156), Line(Ink, 3)); } }),
            Sized("weapon", "near arm", -72, -104, c =>
            {
                using var fan = Form("M-72-100L-124-122C-126-154-104-176-74-176C-56-176-42-166-34-150Z");
                // The ribs start together at (-72, -100), and the clip trims them to the fan: the
                // one that ends at y -178 would otherwise pass its top at -176.
                c.Solid(fan, Rgb(0xFFD98A), 4.5f); c.Inside(fan, () => { for (int i = 0; i < 6; i++) c.Put(Form("M0 0V-80"), Line(default, 0)); foreach (var end in new[] { "M-72-100L-118-146", "M-72-100L-98-168", "M-72-100L-74-178", "M-72-100L-50-170" }) c.Put(Form(end), Line(Rgb(0xB8690F), 3)); });
                // The knob hides the point where the ribs meet.
                c.Solid(Oval(-72, -102, 6, 6), gown, 3);
            }),
            Sized("near arm", "body", -30, -116, c => { c.Solid(Limb("M-30-114Q-60-92-70-100", 16), face); c.Solid(Oval(-71, -101, 10, 10), face, 3.5f); }));
    }
}
