/*
 * Builds nine woodland monsters from vector pieces. All calls one private factory for each, which
 * picks its colours and hands Figure a name, sizes, some tags and a list of pieces, each with a
 * name, a parent, a pivot and a paint callback. Painting waits until those callbacks run:
 * Portraits draws a figure whole or as a bust, while Puppets paints piece by piece into an atlas
 * and turns parents and pivots into bones. Shapes share one space with the feet near y 0 and up
 * being negative. Pivots only place bones, so a drawing that moves usually needs its pivot moved
 * too.
 */
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Figures.Faces;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>Who else serves in the Whispering Woods: seeds, cones, beetles and birds, each with a duty and no sense of humour about it.</summary>
internal static class Undergrowth
{
    /// <summary>
    /// Each read runs the factories again and gives new figures, so hold on to the result where the
    /// same instances are needed twice. Names must differ from one another, since Portraits and
    /// Puppets build picture and atlas names from them.
    /// </summary>
    public static IEnumerable<Figure> All =>
        [Puffling(), AcornPage(), CinderCone(), CamomileNurse(), DrumBeetle(), DoorstopToad(), TollMagpie(), RootMatron(), TeaTrolley()];

    private static Figure Puffling()
    {
        SKColor skin = Rgb(0xF3E3C2), freckle = Rgb(0xC79A6A);
        // Puppets makes each bone relative to its parent's pivot and flips y. The cheeks at (-14,
        // -46) on a body at (0, -12) give x -14 and y -12 + 46 = 34. A parent that is null or
        // matches no piece puts the bone on the root, so renaming a piece means changing the
        // parent name in its children as well.
        return new("Puffling_Lv01", 168, 62, (-6, -78, 82), ["monster", "puffing", "bursting"],
            Forest.Feet(Rgb(0x7A4A34), -21, 21, 22),
            new("body", null, 0, -12, c =>
            {
                // The stub goes down before the ball, which then hides its lower end: the stub
                // starts at y -138 and the ball reaches up to -144.
                c.Solid(Form("M-16-138C-14-154-22-160-10-170C-2-162 12-164 10-140Z"), freckle, 4);
                using var ball = Form("M-66-66C-72-118-36-144 0-144C40-144 74-116 68-66C64-30 36-12 0-12C-38-12-62-32-66-66Z");
                c.Solid(ball, skin, 5);
                // Freckles near the rim, such as the one at x 58 with radius 9, come so close to
                // the outline that they are painted inside the ball's shape, to keep their edges
                // from spilling over it.
                c.Inside(ball, () => { foreach (var (x, y, r) in new[] { (-32f, -120f, 8f), (6, -126, 10), (42, -108, 8), (58, -74, 9), (28, -92, 4), (38, -44, 6), (-58, -92, 5) }) c.Solid(Oval(x, y, r, r * .72f), freckle, 2.5f); });
            }),
            // One breath, held since breakfast.
            new("cheeks", "body", -14, -46, c =>
            {
                // Each cheek is painted twice, first the fill and then a thin line on the same
                // oval, so both ovals must keep the same numbers. The gradient starts 5 left of
                // and 7 above the oval's middle, which puts the light at the upper left. Its
                // radius grows with the cheek: 19 gives 22.8.
                foreach (var (x, r) in new[] { (-46f, 19f), (20, 20) }) { c.Put(Oval(x, -47, r, r * .86f), Radial(x - 5, -54, r * 1.2f, skin.Mix(White, .5f), Blush.Mix(skin, .35f), Blush.Mix(skin, .5f))); c.Put(Oval(x, -47, r, r * .86f), Line(Ink.Fade(.3f), 2.5f)); }
                c.Solid(Oval(-14, -44, 5.5f, 6.5f), Rgb(0x8A3A4A), 3);
            }),
            new("eyes", "body", -13, -78, c => { c.Glare(-34, -78, 9.5f, Gold, -.3f); c.Glare(8, -78, 9.5f, Gold, .3f); }));
    }

    private static Figure AcornPage()
    {
        SKColor nut = Rgb(0xD89A4E), cup = Rgb(0x7A4A2E), livery = Rgb(0x3F7FB8);
        // List order and bone order are separate matters. Puppets writes the parts as listed here,
        // far pieces ahead of near ones, but sorts the bones so that parents come first. That is
        // why the weapon may stand before the near arm it hangs on.
        return new("AcornPage_Lv01", 176, 54, (-2, -84, 80), ["monster"],
            new("far arm", "body", 38, -58, c => { c.Solid(Limb("M36-60Q58-54 56-32", 16), livery); c.Solid(Oval(56, -26, 9, 8), nut, 3.5f); }),
            Forest.Feet(Rgb(0x4A3A5E), -19, 19, 20),
            new("body", null, 0, -10, c =>
            {
                c.Solid(Form("M-48-96C-54-52-36-20 0-6C36-20 54-52 48-96Z"), nut, 5);
                // The coat's upper corners at x -45 and 45 lie on the nut's sides and both shapes
                // end in the same tip at (0, -6). Reshape one and the other has to follow, or nut
                // shows beside the coat.
                c.Solid(Form("M-45-54C-16-42 16-42 45-54C42-34 24-16 0-6C-24-16-42-34-45-54Z"), livery, 4);
                c.Put(Form("M-44-52C-16-40 16-40 44-52"), Line(Gold, 3.5f)); foreach (float y in new[] { -34f, -20 }) c.Solid(Oval(-4, y, 4, 4), Gold, 2);
                c.Mouth("M-26-60Q-14-55-2-62", 3.5f); c.Cheeks((-36, -64));
            }),
            new("eyes", "body", -20, -78, c => c.Glare(-22, -77, 10.5f, Gold, -.35f)),
            new("head", "body", 0, -92, c =>
            {
                // The cup was made for a larger page. He will grow into it.
                c.Solid(Limb("M6-154Q8-170 24-174", 10), cup);
                // The eye is a piece of its own, listed before this one. Its top reaches about y
                // -87 and the cup's rim passes near -84 there, so the rim sits low over the eye.
                // Raising the rim changes his look.
                using var hat = Form("M-62-96C-66-140-30-160 2-160C38-160 68-138 62-88C58-66 30-62 8-74C-12-86-44-82-62-96Z");
                c.Solid(hat, cup, 5);
                // Eleven pairs of crossing strokes, 19 apart, make the lattice. Shifts run from
                // -95 to 95 and each stroke spans y -170 to -60, more than the cup on every side,
                // so the pattern reaches the rim and the cup's shape cuts it off.
                c.Inside(hat, () => { for (int i = -5; i < 6; i++) { c.Put(Form("M-24-170L36-60").Moved(i * 19, 0), Line(Ink.Fade(.4f), 3)); c.Put(Form("M24-170L-36-60").Moved(i * 19, 0), Line(Ink.Fade(.4f), 3)); } });
                c.Edge(hat, 2.4f, 3, WarmLight.Fade(.5f), .6f);
                c.Put(Form("M-60-97C-44-84-12-88 8-76C30-64 58-68 61-90"), Line(Ink.Fade(.35f), 4));
            }),
            new("weapon", "near arm", -62, -34, c => c.At(-64, -36, () =>
            {
                // The roll is drawn level around its own origin, then tilted by -16 and set at
                // (-64, -36), close to the pivot at (-62, -34). Change the tilt there and leave
                // these shapes straight.
                c.Solid(Box(-27, -9, 54, 18, 6), Parchment, 4); c.Solid(Oval(-26, 0, 5, 9), ParchmentDark, 3); c.Put(Form("M-26-3Q-23 0-26 3"), Line(Brown, 2)); c.Solid(Oval(5, 3, 7, 7), Rgb(0xC2304E), 3);
            }, -16)),
            new("near arm", "body", -40, -58, c => { c.Solid(Limb("M-40-58Q-62-56-62-44", 16), livery); c.Solid(Oval(-62, -40, 9.5f, 8.5f), nut, 3.5f); }));
    }

    private static Figure CinderCone()
    {
        SKColor scale = Rgb(0x6E4632), ember = Rgb(0xFF8A3A), face = Rgb(0xF1D2A8);
        // The flame hangs on the wick and the wick on the body, so moving the body carries both
        // along. They are listed the other way round, and Puppets sorts their bones into body,
        // wick, flame. The flame's bone lies 10 across and -158 + 184 = 26 up from the wick's.
        return new("CinderCone_Lv01", 206, 56, (-4, -86, 84), ["monster", "bursting"],
            new("flame", "wick", 10, -184, c => { c.Glow(10, -192, 40, Gold, .8f); c.Solid(Form("M10-212C22-200 22-186 10-181C-2-186-2-198 10-212Z"), Gold, 3.5f); c.Put(Oval(10, -190, 4, 6), Blur(White, 1.5f)); }),
            new("wick", "body", 0, -158, c => { c.Put(Form("M0-152Q-6-170 9-182"), Line(Ink, 10)); c.Put(Form("M0-152Q-6-170 9-182"), Line(Linen, 5)); }),
            Forest.Feet(Rgb(0x3A2C5E), -18, 18, 20),
            new("body", null, 0, -12, c =>
            {
                c.Glow(0, -84, 104, Rgb(0xFF7A2E), .5f);
                using var cone = Form("M-54-54C-60-100-32-148 0-162C34-148 60-100 54-54C46-22 22-10 0-10C-24-10-48-22-54-54Z");
                // The whole cone is filled with ember first. The scales painted over it leave
                // gaps, and what glows between them is this fill.
                c.Solid(cone, ember, 5);
                c.Inside(cone, () =>
                {
                    // Seven rows of seven scales, 27 apart, with odd rows shifted by half a step,
                    // 13.5. Rows start at y -150 and go down by 23 to -12. A scale is taller than
                    // that step, so each row covers the tips of the one above, which needs the
                    // rows painted from the top down.
                    for (int row = 0; row < 7; row++)
                        for (int i = -3; i < 4; i++) c.Solid(Form("M-14-10C-6-16 6-16 14-10C14 2 6 10 0 14C-6 10-14 2-14-10Z").Moved(i * 27 + row % 2 * 13.5f, -150 + row * 23), scale, 2.5f);
                });
                // Both edges come after the scales, which would otherwise cover them. Their
                // offsets have opposite signs, so the light one and the dark one fall on opposite
                // sides of the cone.
                c.Edge(cone, 2.4f, 3, WarmLight.Fade(.6f), .6f); c.Edge(cone, -4, -5, Ink.Fade(.3f), 3);
                c.Solid(Form("M-42-78C-42-98 30-100 36-78C38-50 18-40-4-40C-28-40-42-52-42-78Z"), face, 4);
                c.Mouth("M-17-52L-10-56L-3-51L4-56L10-52", 3.5f);
            }),
            new("eyes", "body", -5, -74, c => { c.Glare(-21, -74, 9.5f, Rgb(0xFFB04A), .32f); c.Glare(12, -74, 9.5f, Rgb(0xFFB04A), -.32f); }),
            // Hands over the ears: this is going to be loud.
            new("far arm", "body", 46, -52, c => { c.Solid(Limb("M46-50Q72-58 56-82", 14), scale.Mix(WarmLight, .12f)); c.Solid(Oval(51, -84, 10, 11), face, 3.5f); }),
            new("near arm", "body", -46, -52, c => { c.Solid(Limb("M-46-50Q-74-58-58-82", 14), scale.Mix(WarmLight, .12f)); c.Solid(Oval(-53, -84, 10, 11), face, 3.5f); }));
    }

    private static Figure CamomileNurse()
    {
        SKColor leaf = Rgb(0x5FA84A), cross = Rgb(0xE8527A);
        // The heart is drawn around the origin, so x and y say where its middle goes and size
        // scales it on the spot. Chest and cap share the one shape at 1.25 and 1.1.
        SKPath Heart(float x, float y, float size) => Form("M0 8C-16-4-9-14 0-7C9-14 16-4 0 8Z").Moved(x, y, size);
        return new("CamomileNurse_Lv01", 192, 48, (0, -118, 82), ["monster"],
            new("feet", null, 0, -6, c => { c.Solid(Limb("M0-34V-6", 17), leaf); c.Solid(Form("M-2-10C-24-14-40-6-46 2C-28 8-10 6 0 0C12 6 30 8 46 2C40-6 22-14-2-10Z"), leaf.Mix(Ink, .12f), 4); }),
            new("far arm", "body", 28, -60, c => c.Solid(Form("M22-66C44-70 66-58 72-34C52-32 30-40 22-66Z"), leaf, 4)),
            new("body", null, 0, -18, c =>
            {
                c.Solid(Form("M-26-74H28L44-24C16-12-16-12-42-24Z"), White, 4.5f); c.Put(Form("M-34-38C-12-28 14-28 36-38"), Line(Rgb(0x9CC8E8), 4));
                c.Solid(Heart(2, -48, 1.25f), cross, 2.5f);
            }),
            new("head", "body", 0, -76, c =>
            {
                // A petal is drawn pointing up from the origin, moved to the flower's middle at
                // (0, -118), then turned around that same point. All three uses of -118 must
                // agree, or the ring comes apart. Steps are 360 / 14, about 25.7 degrees, starting
                // at 12; the float divisor keeps the fraction. Petals begin 34 from the middle,
                // and the disc painted next, 43 by 41, hides their inner ends.
                for (int i = 0; i < 14; i++) c.Solid(Form("M0-34C-13-50-12-72 0-80C12-72 13-50 0-34Z").Moved(0, -118).Turned(i * 360 / 14f + 12, 0, -118), Cream, 4);
                c.Solid(Oval(0, -118, 43, 41), Gold, 5);
                foreach (var (x, y) in new[] { (26f, -140f), (34, -126), (30, -106), (18, -150) }) c.Put(Oval(x, y, 3, 2.4f), Flat(Rgb(0xC07A1E).Fade(.55f)));
                c.Mouth("M-18-98Q-6-89 6-98", 4); c.Cheeks((-31, -104), (20, -104));
                // The cap comes last in the head, over the upper petals. As part of this piece it
                // follows the head's bone, while the eyes are a separate child and keep their own
                // pivot.
                c.Solid(Form("M-32-148L-30-176C-12-188 16-188 32-174L34-146C14-158-12-158-32-148Z"), White, 4.5f); c.Solid(Heart(0, -168, 1.1f), cross, 2.5f);
            }),
            new("eyes", "head", -5, -118, c => { c.Shiny(-20, -119, 12, Rgb(0x3A9A4A), -1); c.Shiny(10, -119, 12, Rgb(0x3A9A4A), -1); }),
            // She conducts with it. Nobody knows what she writes down.
            new("weapon", "near arm", -66, -66, c => c.At(-68, -72, () => { c.Solid(Box(-6, -46, 12, 62, 6), White, 4); c.Put(Form("M0 8V-26"), Line(Rgb(0xE8434F), 5)); foreach (float y in new[] { -34f, -24, -14 }) c.Put(Form("M1 0H4").Moved(0, y), Line(Ink.Fade(.6f), 2)); }, -20)),
            new("near arm", "body", -26, -60, c => c.Solid(Form("M-20-66C-42-80-66-78-74-60C-58-46-34-44-20-52Z"), leaf, 4)));
    }

    private static Figure DrumBeetle()
    {
        SKColor shell = Rgb(0x8A3F8E), limb = shell.Mix(Ink, .25f);
        // Paints the stick and then a bead over its far end. The bead's place isn't read from the
        // path, so callers must keep the two in step: a line ending at (26, -130) goes with a bead
        // at (24, -131).
        void Stick(SKCanvas c, string line, float x, float y) { c.Solid(Limb(line, 7), Linen, 3.5f); c.Solid(Oval(x, y, 8, 7), Gold, 3); }
        return new("DrumBeetle_Lv01", 184, 66, (-10, -108, 84), ["monster", "drumming"],
            new("tail", "body", 20, -100, c =>
            {
                using var wings = Form("M-24-128C20-156 80-124 78-68C76-28 42-10 8-10Z");
                c.Solid(wings, shell, 5); c.Inside(wings, () => { c.Put(Form("M26-142C54-110 54-50 36-8"), Line(Ink.Fade(.45f), 4)); foreach (var (x, y, r) in new[] { (58f, -92f, 9f), (64, -56, 7), (34, -112, 6) }) c.Solid(Oval(x, y, r, r), Rgb(0xF2A23C), 2.5f); });
            }),
            new("feet", null, 0, -10, c => { foreach (var d in new[] { "M-24-26Q-40-14-46 0H-56", "M24-26Q38-14 42 0H32" }) c.Solid(Limb(d, 13), limb); }),
            new("weapon far", "far arm", 62, -104, c => Stick(c, "M66-106L26-130", 24, -131)),
            new("far arm", "body", 40, -78, c => c.Solid(Limb("M38-78Q66-78 66-102", 13), limb)),
            new("body", null, 0, -16, c =>
            {
                c.Solid(Form("M-46-104C-58-60-46-14 0-10C44-12 54-60 40-104Z"), limb, 5);
                c.Solid(Oval(-8, -56, 47, 45), Rgb(0xB8304E), 5);
                // Each stud starts 42 above the drum's middle at (-8, -56) and is turned around it
                // by 36 degrees a step: the first sits at the top, y -98, and the sixth at the
                // bottom, y -14. They belong to the body, between the rim and the skin. The skin
                // is the separate "drum" piece and can move without them.
                for (int i = 0; i < 10; i++) c.Solid(Oval(0, -42, 3.4f, 3.4f).Moved(-8, -56).Turned(i * 36, -8, -56), Gold, 2);
            }),
            new("drum", "body", -13, -56, c => { c.Solid(Oval(-13, -56, 35, 34), Linen, 4.5f); c.Put(Oval(-13, -56, 23, 22), Line(Ink.Fade(.22f), 3)); c.Put(Oval(-13, -56, 9, 8), Flat(Ink.Fade(.12f))); }),
            new("head", "body", -8, -104, c =>
            {
                // A wide ink stroke under a narrower one in colour gives an outlined line: 9 under
                // 4.5 leaves 2.25 of ink on either side. The order matters, as the ink would cover
                // the colour. The head's shape follows and hides the roots of the feelers.
                foreach (var feeler in new[] { "M-26-146Q-34-172-56-172", "M8-148Q12-174 34-178" }) { c.Put(Form(feeler), Line(Ink, 9)); c.Put(Form(feeler), Line(shell, 4.5f)); }
                foreach (var (x, y) in new[] { (-57f, -172f), (35, -178) }) c.Solid(Oval(x, y, 6, 6), Gold, 3);
                c.Solid(Form("M-52-112C-54-144-24-154 0-150C28-146 38-128 32-108C12-92-36-94-52-112Z"), shell, 5); c.Mouth("M-28-104Q-16-99-4-105", 3.5f);
            }),
            new("eyes", "head", -13, -122, c => { c.Glare(-32, -122, 10, Gold, -.35f); c.Glare(4, -122, 10, Gold, .35f); }),
            new("weapon", "near arm", -82, -98, c => Stick(c, "M-86-100L-54-132", -52, -134)),
            new("near arm", "body", -46, -78, c => c.Solid(Limb("M-44-78Q-76-74-84-98", 13), limb)));
    }

    private static Figure DoorstopToad()
    {
        SKColor iron = Rgb(0x5E8A6A), belly = Rgb(0xC9D6A8);
        return new("DoorstopToad_Lv01", 132, 92, (-16, -62, 74), ["monster", "hopping"],
            new("feet", null, 0, -6, c => { foreach (float x in new[] { -58f, 62 }) c.Solid(Form("M-34-10C-40 4-26 6-18 2C-10 7 0 7 6 2C14 7 28 6 34-6C24-20-20-22-34-10Z").Moved(x, 0), iron.Mix(Ink, .25f), 4.5f); }),
            new("body", null, 0, -10, c =>
            {
                using var bulk = Form("M-86-42C-90-84-48-104 2-104C56-104 98-78 92-40C88-12 46-6 2-6C-44-6-82-14-86-42Z");
                c.Solid(bulk, iron, 5.5f); c.Put(Form("M-18-94Q34-98 66-74"), Line(White.Fade(.4f), 6));
                foreach (var (x, y, r) in new[] { (58f, -74f, 7f), (74, -54, 6), (38, -84, 5), (72, -28, 5) }) c.Solid(Oval(x, y, r, r * .85f), iron.Mix(WarmLight, .3f), 2.5f);
                // Cast in one piece; the rivets are for show.
                c.Solid(Form("M-80-40C-50-24 26-24 66-44C68-18 36-9 0-9C-40-9-74-16-80-40Z"), belly, 4);
                // The mouth runs along the belly's upper edge, one or two units above it, and
                // covers the seam. It has to follow when the belly's curve changes.
                c.Put(Form("M-80-42C-50-25 26-25 68-46"), Line(Ink, 5.5f));
                // These are the sockets; the eyes are a separate piece, painted at x -52 and 10.
                // They sit 2 to the left of the sockets' middles, which turns the gaze that way.
                // Move both together.
                foreach (float x in new[] { -50f, 12 }) c.Solid(Oval(x, -100, 21, 21), iron, 5);
            }),
            new("eyes", "body", -20, -100, c => { foreach (float x in new[] { -52f, 10 }) c.Weary(x, -101, 13, Gold, iron.Mix(Ink, .2f)); }),
            new("ring", "body", -22, -62, c =>
            {
                // The nostrils belong to the ring's piece and travel with it. The ring's top, at
                // -46 - 17 = -63, meets the pivot at y -62, so turning the bone swings the ring
                // from the nose.
                foreach (float x in new[] { -32f, -12 }) c.Put(Oval(x, -62, 4, 3), Flat(Ink));
                c.Put(Oval(-22, -46, 15, 17), Line(Ink, 13)); c.Put(Oval(-22, -46, 15, 17), Line(Gold, 6.5f)); c.Put(Form("M-34-52Q-32-60-26-62"), Line(White.Fade(.85f), 2.5f));
            }));
    }

    private static Figure TollMagpie()
    {
        SKColor black = Rgb(0x2A2152), beak = Rgb(0xE8A03A), blue = Rgb(0x2E6FAE);
        // Both legs and all toes are one path, stroked first in ink at 10 and then in the beak's
        // colour at 5; the order of the pairs makes the outline. The piece named "far wing" paints
        // only a leather strap that runs to the bag.
        return new("TollMagpie_Lv01", 176, 58, (-22, -112, 80), ["monster", "pecking"],
            new("tail", "body", 40, -50, c => { c.Solid(Form("M34-66L118-18L108-2L28-30Z"), black, 4.5f); c.Solid(Form("M40-54L104-14L98-6L36-36Z"), blue, 3); }),
            new("feet", null, 0, -8, c => { foreach (var w in new[] { (10f, Ink), (5f, beak) }) c.Put(Form("M-12-24V-3M16-24V-3M-26-2H-2M2-2H28"), Line(w.Item2, w.Item1)); }),
            new("body", null, 0, -16, c =>
            {
                c.Solid(Form("M-48-70C-52-112 44-114 56-64C58-32 28-14 0-14C-30-14-46-36-48-70Z"), Cream, 5);
                c.Solid(Form("M-46-84C-30-66 30-74 40-104C20-120-40-118-46-84Z"), black, 4);
            }),
            new("bag", "body", 24, -84, c =>
            {
                // Three steel stems are drawn upright from the origin, then set at y -52 with
                // tilts of -12, 4 and 16 so that they fan out. The bag's top edge is at -54 and it
                // is painted next, so it swallows their lower ends.
                foreach (var (x, tilt) in new[] { (26f, -12f), (38, 4), (48, 16) }) c.At(x, -52, () => { c.Solid(Limb("M0 0V-18", 4), Steel, 3); c.Solid(Oval(0, -24, 6, 9), Steel, 3); }, tilt);
                c.Solid(Box(14, -54, 44, 34, 7), Leather, 4.5f); c.Solid(Form("M14-52H58L54-36H18Z"), Leather.Mix(WarmLight, .2f), 3.5f); c.Solid(Oval(36, -37, 4, 4), Gold, 2.5f);
            }),
            new("far wing", "body", 22, -92, c => { c.Put(Form("M-34-96Q6-60 30-48"), Line(Ink, 10)); c.Put(Form("M-34-96Q6-60 30-48"), Line(Leather, 5)); }),
            new("head", "body", -18, -98, c =>
            {
                // The beak is painted before the head, which covers its base.
                c.Solid(Form("M-52-132L-104-112L-50-104Z"), beak, 4.5f); c.Put(Form("M-98-113L-52-117"), Line(Ink, 3.5f));
                c.Solid(Form("M-58-116C-58-152-26-166 4-160C34-154 40-124 28-98C6-82-44-84-58-116Z"), black, 5); c.Put(Form("M-34-148Q-16-156 4-152"), Line(blue.Mix(White, .3f).Fade(.8f), 5));
                // Nobody passes without a hole in the ticket.
                c.Solid(Form("M-50-144C-46-152 24-160 32-146C34-138-44-134-50-144Z"), black.Mix(White, .12f), 4); c.Solid(Form("M-38-148C-40-176 22-182 26-152C8-146-22-142-38-148Z"), Rgb(0xB8304E), 4.5f); c.Put(Form("M-38-153Q-8-146 26-157"), Line(Gold, 4)); c.Solid(Diamond(-20, -164, 6, 7), Gold, 2.5f);
            }),
            new("eyes", "head", -26, -122, c => c.Glare(-28, -122, 12, Cream, -.38f)),
            new("near wing", "body", -22, -86, c =>
            {
                c.Solid(Form("M-24-98C-50-92-74-74-84-48C-72-50-66-46-64-38C-52-44-46-40-42-32C-26-42-8-58-6-84Z"), black, 4.5f); c.Solid(Form("M-26-82C-42-76-58-66-66-54C-54-54-36-58-20-70Z"), blue, 3);
            }),
            new("weapon", "near wing", -74, -48, c => c.At(-82, -46, () =>
            {
                c.Solid(Limb("M-2 2L24-8", 8), Rgb(0xB8304E), 3.5f); c.Solid(Limb("M-2 2L24 12", 8), Rgb(0xB8304E), 3.5f);
                // The jaws and both handles meet near (0, 2), and the gold pin painted last hides
                // the join. The whole tool is drawn around the origin and then set at (-82, -46),
                // by the tip of the wing that carries it.
                c.Solid(Form("M2-5L-24-9V-1L-8 1L-24 5V13L2 9Z"), Steel, 3.5f); c.Solid(Oval(0, 2, 3.5f, 3.5f), Gold, 2);
            }, -14)));
    }

    private static Figure RootMatron()
    {
        SKColor root = Rgb(0x9A6A44), moss = Rgb(0x4E7A3E), yarn = Rgb(0xE8617C);
        return new("RootMatron_Lv02", 226, 98, (0, -138, 92), ["monster", "heavy", "knitting"],
            new("feet", null, 0, -14, c => { foreach (var d in new[] { "M-40-32Q-68-24-86 0", "M-14-28Q-22-12-34 2", "M22-28Q28-12 42 2", "M46-32Q78-22 96 0" }) c.Solid(Limb(d, 18), root.Mix(Ink, .15f)); }),
            new("far arm", "body", 66, -88, c => { c.Solid(Limb("M64-88Q96-76 66-52", 20), root.Mix(Ink, .08f)); c.Solid(Oval(58, -50, 11, 10), root, 4); }),
            new("body", null, 0, -22, c =>
            {
                c.Solid(Form("M-74-42C-88-104-68-192 4-194C74-192 94-104 78-42C54-14-48-14-74-42Z"), root, 5.5f);
                c.Put(Form("M56-164Q70-140 68-118M-58-158Q-66-136-64-118M-38-22Q-32-34-36-44M30-20Q38-34 34-46"), Line(Ink.Fade(.35f), 4)); c.Mouth("M-20-112Q-4-104 14-114", 5); c.Cheeks((-46, -118), (40, -118));
                using var shawl = Form("M-86-108C-50-78 52-78 92-108L88-58C42-30-42-30-84-58Z");
                c.Solid(shawl, moss, 5);
                c.Inside(shawl, () => { foreach (var d in new[] { "M-90-84C-50-50 50-50 94-84", "M-88-68C-46-36 48-36 92-68" }) c.Put(Form(d), Line(Ink.Fade(.35f), 4)); });
                // Nine fringe teeth follow the shawl's hem. t runs from -1 to 1 in steps of a
                // quarter, for which the float divisor is needed. The middle tooth, t 0, lands
                // upright at (2, -34); the outer ones land at (-78, -68) and (82, -68), turned 24
                // degrees either way. Turning comes before moving, because afterwards it would
                // swing them around the figure's origin.
                for (int i = 0; i < 9; i++) { float t = i / 4f - 1; c.Solid(Form("M-6 0L0-19L7 0Z").Turned(t * -24).Moved(2 + t * 80, -50 - t * t * 34 + 16), Bone, 3); }
            }),
            new("head", "body", 4, -176, c =>
            {
                // A bun of moss, held by a third needle.
                c.Solid(Limb("M-34-222L44-196", 6), Steel, 3.5f); c.Solid(Oval(-36, -223, 6, 6), Gold, 3);
                // The needle is already painted, and the bun covers its middle. The bun spans x
                // -27 to 35 while the needle runs from -34 to 44, so both ends stick out. The moss
                // cap below comes last and hides the bun's lower edge.
                c.Solid(Oval(4, -206, 31, 25), moss, 5); c.Put(Form("M-14-212Q2-226 20-214Q26-200 10-196Q-2-198 4-208"), Line(Ink.Fade(.4f), 3.5f));
                c.Solid(Form("M-50-166C-44-190 50-192 58-166C30-180-22-180-50-166Z"), moss, 4.5f);
            }),
            new("eyes", "body", -4, -140, c => { foreach (float x in new[] { -28f, 20 }) { c.Weary(x, -140, 14, Gold, root.Mix(Ink, .1f)); c.Put(Oval(x, -140, 21, 20), Line(Ink, 7)); c.Put(Oval(x, -140, 21, 20), Line(Gold, 3.5f)); } c.Put(Form("M-8-142H0"), Line(Gold, 3.5f)); }),
            new("wool", "body", -20, -40, c =>
            {
                c.Solid(Form("M-34-58H32C38-34 34-14 30-2C22 4 14-4 6 0C-2 4-10-4-18 0C-26 4-32-2-36-8C-32-24-30-40-34-58Z"), yarn, 4.5f);
                // Four zigzag rows, 12 apart, run from y -46 to -10. They are held to a plain box,
                // not to the wool's wavy outline, so a change to the wool's width or length needs
                // the box changed as well.
                c.Inside(Box(-34, -54, 66, 54), () => { for (int row = 0; row < 4; row++) c.Put(Form("M-40 0L-32 6L-24 0L-16 6L-8 0L0 6L8 0L16 6L24 0L32 6").Moved(0, -46 + row * 12), Line(Ink.Fade(.3f), 2.5f)); });
            }),
            new("weapon far", "far arm", 56, -50, c => { c.Solid(Limb("M70-38L-16-74", 6), Steel, 3.5f); c.Solid(Oval(72, -37, 6, 6), Gold, 3); }),
            new("weapon", "near arm", -58, -46, c => { c.Solid(Limb("M-72-34L16-78", 6), Steel, 3.5f); c.Solid(Oval(-74, -33, 6, 6), Gold, 3); }),
            new("near arm", "body", -68, -88, c => { c.Solid(Limb("M-66-88Q-104-76-64-50", 21), root); c.Solid(Oval(-58, -47, 12, 11), root, 4); }));
    }

    private static Figure TeaTrolley()
    {
        SKColor brass = Rgb(0xC98A3C), dark = Rgb(0x3A2148), china = Rgb(0xFFF4E0), rose = Rgb(0xE8617C);
        // Paints a wheel whose hub is at (x, -26). Callers pass the x of the piece's own pivot,
        // -70 or 74, so that a turning bone spins the wheel around its hub and doesn't make it
        // wobble.
        void Wheel(SKCanvas c, float x)
        {
            c.Solid(Oval(x, -26, 27, 27), Rgb(0x4A3A5E), 5); c.Put(Oval(x, -26, 18, 18), Line(Gold, 4));
            // Three bars through the hub, 60 degrees apart, make six spokes. They are turned while
            // still centred on the origin and only then moved to the hub.
            foreach (float turn in new[] { 0f, 60, 120 }) c.Put(Form("M-17 0H17").Turned(turn).Moved(x, -26), Line(Gold, 4));
            c.Solid(Oval(x, -26, 6, 6), Gold, 3);
        }
        // The wheels hang on "root wheels", which has no parent and so hangs on the root beside
        // the body. The body can bob or tilt with everything on it while axle and wheels stay on
        // the ground. Hanging the axle on the body would lift them too.
        return new("TeaTrolley_Lv03", 286, 116, (0, -166, 112), ["monster", "rolling"],
            new("steam", "body", 74, -232, c => c.Steam(72, -226, 58)),
            new("near wheel", "root wheels", -70, -26, c => Wheel(c, -70)),
            new("far wheel", "root wheels", 74, -26, c => Wheel(c, 74)),
            new("root wheels", null, 0, -26, c => c.Solid(Box(-92, -44, 188, 14, 6), dark, 4)),
            new("tail", "body", 104, -196, c => { foreach (var w in new[] { (16f, Ink), (8f, Gold) }) c.Put(Form("M92-206Q134-212 136-172"), Line(w.Item2, w.Item1)); c.Solid(Box(127, -178, 18, 26, 8), Leather, 4); }),
            new("body", null, 0, -44, c =>
            {
                c.Solid(Box(-100, -212, 204, 168, 24), brass, 6.5f); c.Put(Form("M-84-190V-92"), Line(White.Fade(.45f), 7));
                // Where other trolleys keep the scones.
                using var oven = Box(-70, -112, 144, 54, 14); c.Solid(oven, dark, 5);
                // Two blurred ovals make the fire, the smaller and brighter one on top, and the
                // bars go over both. Painting inside the oven keeps the blur from leaking onto the
                // brass.
                c.Inside(oven, () => { c.Put(Oval(2, -58, 82, 34), Blur(Rgb(0xFF8A3A), 11)); c.Put(Oval(2, -54, 50, 18), Blur(Rgb(0xFFD65C), 8)); c.Put(Form("M-44-112V-58M-14-112V-58M18-112V-58M48-112V-58"), Line(Ink, 7)); });
                // The frame is drawn after the fire and the bars, which reach right up to the
                // oven's edge. It repeats the oven's box, so both need the same numbers.
                c.Put(Box(-70, -112, 144, 54, 14), Line(Gold, 3.5f));
                // Three corners get a rivet; the upper left one has the long shine instead.
                foreach (var (x, y) in new[] { (-88f, -56f), (92, -56), (92, -186) }) c.Solid(Oval(x, y, 5, 5), Gold, 2.5f);
            }),
            new("eyes", "body", -4, -164, c =>
            {
                foreach (float x in new[] { -46f, 40 })
                {
                    // The handle comes before the cup, which covers the ends where it joins.
                    // Handle, cup and rim line are all drawn around the origin and moved by the
                    // same x, so one number places a whole eye.
                    c.Solid(Form("M26-14C46-18 46 10 22 8").Thick(7).Moved(x, -166), china, 3.5f);
                    c.Solid(Form("M-33-22C-33 18-16 30 0 30C16 30 33 18 33-22Z").Moved(x, -164), china, 5); c.Put(Form("M-28 12Q0 30 28 12").Moved(x, -164), Line(rose, 4));
                    // The slant takes its sign from the side: the cup at -46 gets -.42 and the one
                    // at 40 gets .42, so the two eyes mirror each other. Both sit 2 to the left of
                    // their cup's middle.
                    c.Glare(x - 2, -164, 15, Gold, x < 0 ? -.42f : .42f);
                }
            }),
            new("nose", "body", -6, -140, c => { c.Solid(Form("M6-124C-22-116-34-104-60-122L-74-132L-62-142L-46-134C-34-136-26-156-2-158Z"), Gold, 5); c.Put(Oval(-67, -137, 4, 6), Flat(Ink)); }),
            new("cups", "body", -60, -224, c => { c.Solid(Box(-88, -246, 46, 20, 6), rose, 4.5f); c.Solid(Box(-82, -264, 40, 20, 6), china, 4.5f); c.Put(Form("M-80-254H-44"), Line(rose, 3)); }),
            new("lid", "body", 20, -226, c => { c.Solid(Form("M-28-224C-28-276 68-276 68-224Z"), Steel, 5.5f); c.Put(Form("M-14-234Q-8-256 12-260"), Line(White.Fade(.9f), 5)); c.Solid(Oval(20, -270, 10, 9), Gold, 4); }),
            new("top", "body", 0, -216, c => c.Solid(Box(-112, -228, 228, 22, 10), Gold, 5.5f)));
    }
}
