/*
 * Builds the four figures of the kitchen as data: a private method picks the colours and returns a
 * Figure with its name, measures, tags and pieces. A piece written here carries its own name, its
 * parent's name or null, a point, and a lambda that paints it on the canvas it is handed, so
 * nothing is drawn while All is read. Points and paths share one coordinate space per figure, with
 * the ground near y 0 and heights negative. A parent may stand later in the list than its child,
 * as "near arm" does after "weapon".
 */
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Figures.Faces;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>The evening shift of the Steaming Marsh: a choir, a starter, a saucepan with a past, and the one who brings the bill.</summary>
internal static class Kitchen
{
    /// <summary>
    /// The list is filled when the property is read, not when it is enumerated, and a second read
    /// builds four new figures.
    /// </summary>
    public static IEnumerable<Figure> All => [ChoirFrog(), Dumpling(), SteamGhost(), MaitreHeron()];

    /// <summary>
    /// The song sheet is drawn around its own origin inside At, then placed at (-84, -66) with a
    /// tilt of -9, so its lines and notes keep small local numbers.
    /// </summary>
    private static Figure ChoirFrog()
    {
        // Feet, far arm and spots mix Ink into skin instead of naming a shade, so they follow when
        // skin changes.
        SKColor skin = Rgb(0x6DBB4A), throat = Rgb(0xF2E9A8);
        return new("ChoirFrog_Lv01", 160, 72, (-6, -92, 80), ["monster", "hopping"],
            new("feet", null, 0, -6, c => { foreach (float x in new[] { -40f, 44 }) c.Solid(Form("M-34-10C-40 4-26 6-18 2C-10 7 0 7 6 2C14 7 28 6 34-6C24-20-20-22-34-10Z").Moved(x, 0), skin.Mix(Ink, .22f), 4.5f); }),
            new("far arm", "body", 46, -54, c => { c.Solid(Limb("M46-54Q74-48 72-28", 15), skin.Mix(Ink, .1f)); c.Solid(Oval(72, -24, 9, 8), skin, 3.5f); }),
            new("body", null, 0, -12, c =>
            {
                // The string is SVG path data in absolute coordinates, where a minus sign also
                // separates numbers: "M-64-70" starts at (-64, -70), and Z closes the outline back
                // to that point.
                c.Solid(Form("M-64-70C-70-114-32-134 2-134C42-134 74-112 66-66C64-26 36-8 2-8C-36-8-60-28-64-70Z"), skin, 5);
                // The height is four fifths of the width: r 7 gives radii of 7 and 5.6.
                foreach (var (x, y, r) in new[] { (50f, -92f, 7f), (56, -72, 5), (36, -108, 5) }) c.Put(Oval(x, y, r, r * .8f), Flat(skin.Mix(Ink, .25f)));
                // Bumps for the separate "eyes" piece, which repeats x -36 and 24 at y -132. Its
                // whites of radius 14 sit inside these bumps of radius 20, so a change of place
                // has to be made in both.
                foreach (float x in new[] { -36f, 24 }) c.Solid(Oval(x, -132, 20, 20), skin, 5);
                c.Cheeks((-50, -88), (34, -88));
            }),
            new("throat", "body", -8, -58, c => { c.Solid(Oval(-8, -44, 46, 34), throat, 4.5f); c.Put(Oval(-24, -54, 14, 8), Blur(White.Fade(.8f), 3)); }),
            // The second verse is the loud one.
            new("mouth", "body", -10, -88, c => { c.Solid(Oval(-10, -88, 21, 15), Rgb(0x8A2A44), 4.5f); c.Put(Oval(-10, -80, 11, 6), Flat(Rgb(0xF0809A))); }),
            new("collar", "body", 0, -64, c => { c.Solid(Form("M-56-70C-34-58 30-58 56-72L54-46L34-56L18-42L0-54L-18-42L-34-54L-50-44Z"), White, 4.5f); c.Bow(-8, -58, 9, Rgb(0xC2304E)); }),
            new("eyes", "body", -6, -132, c => { foreach (float x in new[] { -36f, 24 }) { c.Put(Oval(x - 1, -132, 14, 14), Flat(White)); c.Shiny(x - 3, -132, 12, Rgb(0x8A5A1E), -1); } }),
            new("weapon", "near arm", -74, -52, c => c.At(-84, -66, () => { c.Solid(Box(-24, -32, 46, 58, 4), Cream, 4.5f); foreach (float y in new[] { -20f, -8, 4, 16 }) c.Put(Form("M-17 0H15").Moved(0, y), Line(Ink.Fade(.3f), 2)); foreach (var (x, y) in new[] { (-10f, -14f), (2, -4), (10, 8) }) { c.Put(Oval(x, y, 4, 3), Flat(Ink)); c.Put(Form("M3 0V-13").Moved(x, y), Line(Ink, 2.4f)); } }, -9)),
            new("near arm", "body", -48, -54, c => { c.Solid(Limb("M-48-54Q-60-38-72-46", 15), skin); c.Solid(Oval(-73, -47, 9, 8), skin, 3.5f); }));
    }

    /// <summary>
    /// The feet come from Forest.Feet, which FileImp uses too, so a change there reaches both
    /// figures.
    /// </summary>
    private static Figure Dumpling()
    {
        SKColor dough = Rgb(0xFFF0D6);
        return new("Dumpling_Lv01", 136, 52, (-8, -60, 68), ["monster"],
            new("steam", "body", 2, -118, c => c.Steam(2, -112, 32)),
            new("far arm", "body", 52, -48, c => c.Solid(Oval(58, -42, 14, 13), dough, 4.5f)),
            Forest.Feet(Rgb(0xC99A6A), -18, 20, 17),
            new("body", null, 0, -10, c =>
            {
                c.Solid(Form("M-60-50C-64-86-34-102-10-110C-18-126 14-128 8-110C36-102 66-86 60-48C54-18 28-8 0-8C-30-8-56-18-60-50Z"), dough, 5);
                // The four folds fan out from under the knob at y -110. They are one path painted
                // in one stroke, so the faded colour does not darken where the lines crowd
                // together at the top.
                c.Put(Form("M-4-108Q-28-98-40-78M0-108Q-8-96-12-86M4-108Q26-98 38-80M2-108Q10-96 14-88"), Line(Rgb(0xB98A5E).Fade(.75f), 4));
                c.Mouth("M-20-30Q-11-38 0-30", 4.5f); c.Cheeks((-42, -38), (22, -38));
            }),
            new("eyes", "body", -10, -54, c => { c.Glare(-28, -54, 10, Gold, -.48f); c.Glare(8, -54, 10, Gold, .48f); }),
            new("near arm", "body", -54, -48, c => c.Solid(Oval(-62, -42, 15, 14), dough, 4.5f)));
    }

    /// <summary>
    /// The names follow the roles, not the shapes: "feet" is the saucepan, "body" the plume and
    /// "head" the lid. Pan and plume are both without a parent.
    /// </summary>
    private static Figure SteamGhost()
    {
        SKColor plume = Rgb(0xE4F3FA), pan = Rgb(0x5B6FA8);
        return new("SteamGhost_Lv01", 214, 62, (-2, -124, 84), ["monster", "floating"],
            new("body", null, 0, -52, c =>
            {
                // The glow goes down first, so that the plume covers its middle and only the rim
                // of light shows around it.
                c.Glow(-4, -118, 104, Rgb(0xBFEAF5), .5f);
                // The plume ends at y -46, between the pan rim's -56 and -41, so the two pieces
                // overlap without a gap.
                c.Solid(Form("M-36-46C-30-74-70-88-64-124C-60-162-28-176 0-174C36-176 62-152 58-118C56-88 28-78 38-46Z"), plume, 5);
                c.Put(Form("M32-154C56-144 54-114 40-108"), Line(White, 7)); c.Put(Form("M-24-66Q-6-78 16-66"), Line(Rgb(0x8FB8D8).Fade(.7f), 5)); c.Put(Form("M-18-54Q-2-64 20-54"), Line(Rgb(0x8FB8D8).Fade(.5f), 4));
                c.Solid(Oval(-6, -92, 10, 12), Rgb(0x4A6FA0), 4); c.Cheeks((-36, -98), (28, -98));
            }),
            new("feet", null, 0, -20, c =>
            {
                // The handle is painted before the pan, whose side and rim then hide its inner end
                // at x 56.
                c.Solid(Limb("M56-42H108", 13), Black); c.Put(Form("M72-44H98"), Line(White.Fade(.4f), 3));
                c.Solid(Form("M-54-48H56L48-4C26 4-26 4-46-4Z"), pan, 5.5f); c.Put(Form("M-40-38L-36-12"), Line(White.Fade(.5f), 6)); c.Solid(Box(-62, -56, 126, 15, 7), Steel, 5);
            }),
            // Two droplets that never fall.
            new("eyes", "body", -8, -120, c => { foreach (float x in new[] { -28f, 14 }) { c.Solid(Form("M0-20C12-6 15 4 10 12C4 18-6 18-11 12C-16 4-11-6 0-20Z").Moved(x, -122), Rgb(0x2E4C86), 3.5f); c.Put(Oval(x - 4, -122, 4, 5.5f), Flat(White)); c.Put(Oval(x + 4, -113, 2.4f, 2.4f), Flat(White)); } }),
            new("head", "body", 0, -168, c => c.At(0, -170, () => { c.Solid(Form("M-58 6C-58-26 56-28 58 6C24 16-24 16-58 6Z"), Steel, 5.5f); c.Put(Form("M-42 0Q-36-16-12-18"), Line(White.Fade(.9f), 5)); c.Solid(Oval(0, -26, 10, 8), Black, 4); }, -9)),
            new("near arm", "body", -52, -110, c => c.Solid(Form("M-50-122C-76-124-100-108-104-82C-92-90-82-92-76-86C-68-84-56-92-48-98Z"), plume, 4.5f)));
    }

    private static Figure MaitreHeron()
    {
        // The beak colour also paints the legs and knees, so changing it recolours them as well.
        SKColor coat = Rgb(0x2C2348), plumage = Rgb(0xAFC2D8), beak = Rgb(0xF2B33C);
        return new("MaitreHeron_Lv02", 250, 76, (-30, -196, 78), ["monster", "pecking"],
            new("tail", "body", 40, -110, c => { c.Solid(Form("M16-128C74-122 108-72 104-24C88-32 78-22 66-34C52-26 36-40 22-56Z"), coat, 5); c.Put(Form("M48-100Q76-70 84-38M34-92Q54-64 58-44"), Line(White.Fade(.22f), 4)); }),
            new("feet", null, 0, -40, c => { foreach (var w in new[] { (11f, Ink), (5.5f, beak) }) c.Put(Form("M-8-66L-12-34L-8-3M20-66L16-34L20-3M-30-2H8M2-2H42"), Line(w.Item2, w.Item1)); foreach (float x in new[] { -12f, 16 }) c.Solid(Oval(x, -34, 5, 5), beak, 3); }),
            new("body", null, 0, -62, c =>
            {
                c.Solid(Form("M-44-98C-48-142 44-146 54-96C56-62 28-46 2-46C-26-46-42-64-44-98Z"), White, 5);
                // Two coat halves over the white oval of the line before; the gap between their
                // lapels, from x -20 to 26, is the shirt front that carries the buttons.
                c.Solid(Form("M-2-140C46-146 64-102 56-84C50-62 30-50 10-48L26-92Z"), coat, 4.5f); c.Solid(Form("M-30-130C-46-118-46-80-32-62L-20-90Z"), coat, 4.5f);
                foreach (float y in new[] { -94f, -78 }) c.Solid(Oval(-8, y, 4, 4), Gold, 2.5f);
            }),
            new("head", "body", -18, -124, c =>
            {
                c.Solid(Limb("M-16-122Q-60-152-24-198", 27), plumage, 5); c.Put(Form("M-34-142Q-42-160-30-180"), Line(White.Fade(.7f), 6));
                // The crest is painted before the head, which covers its root; the dark cap has to
                // follow the head to lie on top of it.
                c.Solid(Form("M0-232C30-246 46-234 70-242C56-218 28-210 10-212Z"), coat, 4.5f);
                c.Solid(Form("M-54-206C-54-234-22-242 6-232C26-224 26-198 8-190C-16-182-48-186-54-206Z"), plumage, 5);
                c.Solid(Form("M-48-222C-40-244 4-248 20-228C0-236-28-234-48-222Z"), coat, 4);
                c.Solid(Form("M-48-220L-136-196L-48-192Z"), beak, 5); c.Put(Form("M-126-197L-50-205"), Line(Ink, 4)); c.Put(Oval(-64, -209, 4, 2), Flat(Ink));
                c.Bow(-20, -130, 14, Rgb(0xE8527A));
            }),
            new("eyes", "head", -24, -212, c => { c.Weary(-25, -212, 12, Gold, plumage.Mix(Ink, .2f)); c.Put(Oval(-25, -212, 18, 18), Line(Ink, 6)); c.Put(Oval(-25, -212, 18, 18), Line(Gold, 3)); c.Put(Form("M-12-200Q0-178-8-158"), Line(Gold, 2.5f)); }),
            // His bill, on a tray of linen.
            new("weapon", "near wing", -84, -112, c =>
            {
                c.Solid(Form("M-112-114C-100-122-74-122-58-112L-52-66C-60-56-66-70-76-62C-84-54-92-70-104-62Z"), White, 4.5f);
                // Drawn around (0, 0) and set at (-86, -132). The torn lower edge steps between y
                // 22 and 16, six units sideways at a time.
                c.At(-86, -132, () => { c.Solid(Form("M-18-30H18V22L12 16L6 22L0 16L-6 22L-12 16L-18 22Z"), Cream, 4); c.Put(Form("M-10-18H10M-10-8H4M-10 2H8"), Line(Ink.Fade(.5f), 3)); }, -8);
            }),
            new("near wing", "body", -32, -116, c => { c.Solid(Limb("M-30-116Q-52-96-82-108", 20), coat, 4.5f); c.Solid(Box(-78, -118, 12, 22, 4).Turned(-14, -72, -108), White, 3); }));
    }
}
