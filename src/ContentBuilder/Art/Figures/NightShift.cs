/*
 * Builds the four figures of the night shift, where All calls one private method per figure. A
 * method returns a Figure with its pieces, which name their parent and hold a lambda that paints
 * them once it is given a canvas; SkiaSharp paths needed for more than one step are made and
 * disposed inside that lambda. Parts that belong together are often split over several pieces,
 * such as candle and flame or cabinet and drawer, and they fit only because their coordinates
 * agree. Where two sides are alike, TallMirror draws one and flips it.
 */
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Figures.Faces;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>Who keeps the Hill of Unlit Lamps asleep: one is counted, one looks back, one puts out, one files it all away.</summary>
internal static class NightShift
{
    /// <summary>
    /// Reading the property builds all four figures again; the painters inside them have not run by
    /// then.
    /// </summary>
    public static IEnumerable<Figure> All => [NightSheep(), TallMirror(), LampSnuffer(), FileImp()];

    /// <summary>
    /// The tag on the ear is painted inside the "head" piece and so goes with it, while the moon is
    /// a piece of its own whose parent is the head.
    /// </summary>
    private static Figure NightSheep()
    {
        SKColor wool = Rgb(0x7E78D8), face = Rgb(0x2A2152);
        return new("NightSheep_Lv01", 154, 70, (-34, -90, 68), ["monster", "hopping"],
            new("tail", "body", 72, -76, c => c.Solid(Oval(78, -74, 13, 12), wool, 4.5f)),
            new("feet", null, 0, -16, c => { foreach (var d in new[] { "M-30-30V-5", "M-8-28V-4", "M28-28V-4", "M48-30V-5" }) c.Solid(Limb(d, 14), face); }),
            new("body", null, 0, -22, c =>
            {
                // The middle of the wool, to which the loop adds eight curls. It is no using
                // variable, because the loop replaces it.
                var fleece = Oval(10, -74, 44, 38);
                foreach (var (x, y, r) in new[] { (-38f, -66f, 26f), (-26, -96, 27), (6, -110, 29), (40, -98, 27), (60, -68, 26), (40, -42, 26), (4, -38, 26), (-26, -42, 22) })
                {
                    // The old path moves to "smaller", which is disposed at the end of the round,
                    // after Op has made the new one from it. The union turns nine ovals into one
                    // outline; painted singly, their edges would cross the fleece.
                    using var curl = Oval(x, y, r, r); using var smaller = fleece; fleece = smaller.Op(curl, SKPathOp.Union)!;
                }
                // Disposes the last union, the only one that the loop leaves alive.
                using (fleece) c.Solid(fleece, wool, 5);
                // The merged outline has no lines inside, so these few strokes bring back the look
                // of curls.
                c.Put(Form("M14-104C30-106 34-88 22-84M40-72C54-72 56-56 46-52M-6-68C8-70 10-54 0-52M-30-94C-20-100-10-92-14-84"), Line(Ink.Fade(.3f), 4));
                // The size is r times 1.8: 5 gives a spark of 9, and 3.5 one of 6.3.
                foreach (var (x, y, r) in new[] { (30f, -118f, 5f), (58, -88, 4), (18, -60, 4.5f), (-6, -90, 3.5f) }) c.Put(Spark(x, y, r * 1.8f), Flat(Rgb(0xFFF2B8)));
            }),
            new("head", "body", -44, -84, c =>
            {
                c.Solid(Form("M-34-104L-2-116C0-102-12-88-28-88Z"), face, 4.5f); c.Solid(Form("M-84-104L-104-94C-100-86-90-86-82-90Z"), face, 4.5f);
                c.Solid(Form("M-86-94C-88-122-38-124-34-94C-32-66-46-50-60-50C-74-50-86-68-86-94Z"), face, 5);
                c.Put(Form("M-72-62Q-62-56-52-62"), Line(Rgb(0xB8B0F0), 3.5f));
                // The forelock takes the colour of the wool and comes after the face, since it has
                // to lie over the forehead.
                c.Solid(Form("M-84-106C-92-124-74-132-66-126C-60-138-40-134-40-122C-28-120-32-102-42-104C-52-98-60-108-66-104C-74-98-82-100-84-106Z"), wool, 4.5f);
                // The fourth tonight. It is not tired at all.
                c.At(-8, -106, () => { c.Solid(Box(-11, -9, 24, 20, 4), Rgb(0xFFC93C), 3.5f); c.Put(Form("M3-5L-4 3H6M3-1V8"), Line(Ink, 3)); }, 14);
            }),
            new("moon", "head", -62, -112, c => { c.Glow(-62, -114, 20, Gold, .7f); c.Solid(Form("M-60-124A11 11 0 1 0-51-108A9 9 0 1 1-60-124Z"), Gold, 3); }),
            new("eyes", "head", -62, -84, c => { c.Weary(-74, -84, 9, Gold, Rgb(0x4A3F8E)); c.Weary(-50, -84, 9, Gold, Rgb(0x4A3F8E)); }));
    }

    private static Figure TallMirror()
    {
        SKColor frame = Rgb(0xC98A3C), glass = Rgb(0x9CC4E8);
        return new("TallMirror_Lv01", 232, 72, (0, -122, 92), ["monster", "heavy"],
            new("feet", null, 0, -14, c =>
            {
                // Draws the right foot and flips it for the left: with s -1 the toes at 50, 62 and
                // 74 land at -50, -62 and -74. The scale is set inside At so that it stays with
                // one side; if it carried over, the second round, which scales by 1, would still
                // be flipped.
                foreach (int s in new[] { -1, 1 }) c.At(0, 0, () => { c.Scale(s, 1); c.Solid(Limb("M30-30Q58-26 62-6", 17), frame); foreach (float toe in new[] { 50f, 62, 74 }) c.Solid(Oval(toe, -2, 8, 7), frame.Mix(Ink, .12f), 3.5f); });
            }),
            // Whoever hits it meets himself halfway.
            new("thorns", "body", 0, -116, c =>
            {
                // A spike is shaped at the origin, turned there, and only then moved to the edge.
                // The highest and lowest start at x 50 instead of 60, because the oval frame is
                // narrower there and they would stand off it. The test compares with the heights
                // in the list, so a changed -174 or -68 has to be changed in both places.
                foreach (int s in new[] { -1, 1 })
                    foreach (var (y, turn) in new[] { (-174f, -24f), (-140, -8), (-104, 4), (-68, 18) }) c.At(0, 0, () => { c.Scale(s, 1); c.Solid(Form("M0-10L30 0L0 10Z").Turned(turn).Moved(y is -174 or -68 ? 50 : 60, y), Bone, 4); });
            }),
            new("body", null, 0, -20, c =>
            {
                c.Solid(Form("M-62-116C-62-184-34-212 0-212C34-212 62-184 62-116C62-52 38-14 0-14C-38-14-62-52-62-116Z"), frame, 6);
                // Sixteen beads in steps of an eighth of pi make one full turn. Bead 0 lies at
                // (54, -114), bead 4 at (0, -23) and bead 12 at (0, -205), which is between the
                // pane and the outer edge of the frame.
                for (int i = 0; i < 16; i++) { float a = i * MathF.PI / 8; c.Put(Oval(54 * MathF.Cos(a), -114 + 91 * MathF.Sin(a), 3, 3), Flat(Rgb(0xFFE29A))); }
                // Follows the frame at a distance of 14 to 16 units. It is kept in a variable to
                // be both painted and used as the clip for the reflections.
                using var pane = Form("M-46-116C-46-172-24-198 0-198C24-198 46-172 46-116C46-62 26-30 0-30C-26-30-46-62-46-116Z");
                c.Solid(pane, glass, 5);
                // The streaks start and end beyond the glass, at x -56 and y -204 for the first,
                // so that the clip cuts them off cleanly at its edge.
                c.Inside(pane, () => { c.Put(Form("M-56-82L34-204M-46-48L56-178"), Line(White.Fade(.42f), 13)); c.Put(Oval(0, -32, 56, 46), Blur(Rgb(0x4A3D8F).Fade(.75f), 11)); });
                c.Mouth("M-18-90Q-2-100 14-88", 5); c.Put(Form("M-30-108Q-20-102-10-107M8-107Q18-102 28-108"), Line(Rgb(0x5A7FB0).Fade(.8f), 3));
                c.Solid(Form("M-30-208C-36-230-18-224-12-234C-6-240 6-240 12-234C18-224 36-230 30-208L0-200Z"), Gold, 5); c.Solid(Diamond(0, -219, 8, 10), Rgb(0xE8527A), 3);
            }),
            new("eyes", "body", -1, -126, c => { c.Weary(-19, -126, 13, Gold, Rgb(0x6F9AC6)); c.Weary(17, -126, 13, Gold, Rgb(0x6F9AC6)); }));
    }

    /// <summary>
    /// The light hangs on a chain of parents: flame on candle, candle on far arm, far arm on body.
    /// The flame is apart from the candle, so it can be treated on its own.
    /// </summary>
    private static Figure LampSnuffer()
    {
        // The cold colour is shared by the flame, its glow and the eyes, so they change together.
        SKColor gown = Rgb(0xC9D3F2), cap = Rgb(0x5B6FA8), cold = Rgb(0x7AC8FF);
        return new("LampSnuffer_Lv01", 236, 50, (0, -158, 80), ["monster"],
            new("candle", "far arm", 62, -92, c =>
            {
                // The wick ends at y -124, where the separate "flame" piece has its lowest point;
                // if one is moved, the other must follow. The candle reaches two units into the
                // dish, from -88 to -86, which closes the joint.
                c.Solid(Form("M44-88H82L76-78H50Z"), Gold, 4); c.Solid(Box(55, -118, 17, 32, 4), Cream, 4); c.Put(Form("M64-118V-124"), Line(Ink, 4));
            }),
            new("flame", "candle", 64, -122, c => { c.Glow(64, -136, 44, cold, .9f); c.Solid(Form("M64-156C75-143 75-130 64-124C53-130 53-143 64-156Z"), cold, 3.5f); c.Put(Oval(64, -132, 3.5f, 6), Blur(White, 1.5f)); }),
            new("far arm", "body", 24, -118, c => { c.Solid(Form("M20-126C40-122 60-104 68-84L50-76C40-86 24-92 18-100Z"), gown.Mix(Ink, .08f), 4.5f); c.Solid(Oval(62, -82, 8, 7), Cream, 3.5f); }),
            new("feet", null, 0, -4, c => { foreach (float x in new[] { -18f, 18 }) { c.Solid(Form("M-16 4C-20-10 10-14 14-2C15 4 6 5-16 4Z").Moved(x, 0), Rgb(0xE8527A), 3.5f); c.Solid(Oval(x - 12, -5, 5, 5), White, 2.5f); } }),
            new("body", null, 0, -10, c =>
            {
                c.Solid(Form("M-28-146C-36-90-52-44-48-10C-36-2-30-12-18-6C-8 0 4-12 16-6C26 0 36-12 48-8C50-44 38-90 28-146Z"), gown, 5);
                // The collar is painted after the gown and its folds, and covers the gown's upper
                // edge at y -146 only from -138 down, leaving the rest to the head.
                c.Put(Form("M-18-96Q-26-56-26-18M20-96Q28-56 26-18"), Line(Ink.Fade(.22f), 4)); c.Solid(Form("M-32-138C-14-124 14-124 32-138L30-122C12-110-12-110-30-122Z"), White, 3.5f);
                foreach (float y in new[] { -98f, -76, -54 }) c.Solid(Oval(-2, y, 4.5f, 4.5f), Rgb(0x5B4FC0), 2.5f);
            }),
            new("head", "body", 0, -140, c =>
            {
                c.Solid(Form("M-34-146C-40-190 38-190 34-146C30-122-30-122-34-146Z"), Skin, 5); c.Mouth("M-14-133Q-3-138 8-133", 4); c.Cheeks((-24, -138), (22, -138));
                // Out of oil, out of patience, out of bed.
                c.Solid(Form("M-40-162C-36-202-8-236 28-234C58-232 74-212 76-194C66-206 54-206 48-192C45-182 42-174 40-162C20-174-20-174-40-162Z"), cap, 5); c.Solid(Oval(75, -190, 10, 10), Gold, 4);
                // The white band comes last because it hides the seam between cap and forehead.
                c.Solid(Form("M-42-164C-22-178 22-178 42-164L40-154C20-166-20-166-40-154Z"), White, 4);
            }),
            new("eyes", "head", -4, -148, c => { c.Weary(-18, -148, 9.5f, cold, Skin.Mix(Leather, .25f)); c.Weary(11, -148, 9.5f, cold, Skin.Mix(Leather, .25f)); }),
            new("weapon", "near arm", -62, -92, c =>
            {
                // The hook starts at y -170, just inside the end of the pole at -172. Its Ink pass
                // of 11 has to come before the gold of 5.5, which leaves 2.75 of dark edge on
                // either side.
                c.Solid(Limb("M-52-18L-72-172", 7), Rgb(0x8A5230), 3.5f); foreach (var w in new[] { (11f, Ink), (5.5f, Gold) }) c.Put(Form("M-72-170Q-76-196-98-190"), Line(w.Item2, w.Item1));
                // The snuffer's tip at (-98, -194) overlaps the end of the hook at (-98, -190),
                // which makes it seem to hang there.
                c.Solid(Form("M-98-194C-104-180-112-164-120-146H-78C-86-164-92-180-98-194Z"), Gold, 4.5f); c.Put(Form("M-108-154L-100-176"), Line(White.Fade(.8f), 4));
            }),
            new("near arm", "body", -26, -118, c => { c.Solid(Form("M-18-128C-40-126-62-110-72-92L-54-80C-44-90-28-92-20-100Z"), gown, 4.5f); c.Solid(Oval(-63, -86, 8.5f, 8), Cream, 3.5f); }));
    }

    /// <summary>
    /// The cabinet is split in two: "body" holds the case, the upper drawer and a dark opening, and
    /// the lower drawer is a piece of its own with the tongue as its child.
    /// </summary>
    private static Figure FileImp()
    {
        SKColor tin = Rgb(0x8C93B8), tab = Rgb(0xE8617C);
        return new("FileImp_Lv01", 176, 64, (0, -98, 84), ["monster", "filing"],
            new("far arm", "body", 54, -76, c => { c.Solid(Limb("M52-76Q80-70 80-46", 14), tin.Mix(Ink, .2f)); c.Solid(Oval(80, -42, 10, 9), tin, 3.5f); }),
            Forest.Feet(Rgb(0x4A3A5E), -26, 28, 20),
            new("horns", "body", 0, -134, c => { foreach (var d in new[] { "M-50-128L-62-166C-44-162-32-148-26-128Z", "M30-128C36-148 48-162 66-166L54-128Z" }) c.Solid(Form(d), tab, 4.5f); }),
            new("body", null, 0, -14, c =>
            {
                c.Solid(Box(-60, -138, 122, 126, 12), tin, 5.5f); c.Solid(Box(-49, -128, 100, 52, 8), tin.Mix(WarmLight, .22f), 4);
                // The dark opening spans y -68 to -20. The front of the "drawer" piece, from -62
                // to -20, covers most of it at rest, and more of it shows when that piece is
                // moved.
                c.Put(Box(-50, -68, 102, 48, 6), Flat(Ink)); foreach (var (x, y) in new[] { (-54f, -74f), (56, -74), (-54, -18), (56, -18) }) c.Put(Oval(x, y, 2.5f, 2.5f), Flat(Ink.Fade(.6f)));
                c.Solid(Box(-16, -90, 34, 10, 3), Cream, 2.5f); c.Put(Form("M-10-85H10"), Line(Ink.Fade(.6f), 2.5f));
            }),
            new("eyes", "body", -3, -108, c => { c.Glare(-24, -108, 12, Gold, -.4f); c.Glare(19, -108, 12, Gold, .4f); }),
            // The lower drawer is the mouth, and what hangs out is your case.
            new("drawer", "body", 0, -44, c =>
            {
                // The position picks the colour: -34 is below -20 and gets Cream, -8 is below 0
                // and gets the yellow, 20 gets the blue. The papers reach up to y -76, so they
                // stand 14 units above the drawer front that is painted over their lower ends.
                foreach (float x in new[] { -34f, -8, 20 }) c.Solid(Box(x, -76, 26, 20, 3), x < -20 ? Cream : x < 0 ? Rgb(0xFFD98A) : Rgb(0xBFE0F0), 3);
                c.Solid(Form("M-58-62H58L62-20H-64Z"), tin.Mix(WarmLight, .1f), 5); c.Put(Form("M-52-58H52"), Line(White.Fade(.5f), 3));
            }),
            new("tongue", "drawer", -6, -54, c => { c.Solid(Form("M-26-60H22C24-40 18-24 22-4C16 6 8-2 0 4C-8 8-18 0-26 2C-22-20-28-40-26-60Z"), Cream, 4); c.Put(Form("M-18-46H12M-18-36H8M-18-26H12M-18-16H4"), Line(Ink.Fade(.4f), 3)); c.Solid(Oval(10, -12, 7, 7), Rgb(0xC2304E), 3); }),
            new("weapon", "near arm", -88, -98, c => c.At(-92, -106, () => { c.Solid(Box(-20, 6, 38, 13, 3), Rgb(0xB8304E), 4); c.Solid(Form("M-8 6L-5-12H5L8 6Z"), Leather, 3.5f); c.Solid(Oval(0, -18, 10, 9), Leather, 3.5f); }, -22)),
            new("near arm", "body", -56, -76, c => { c.Solid(Limb("M-54-76Q-84-74-88-96", 15), tin.Mix(Ink, .08f)); c.Solid(Oval(-88, -100, 10, 9), tin, 3.5f); }));
    }
}
