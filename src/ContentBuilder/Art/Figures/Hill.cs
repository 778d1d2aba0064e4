/*
 * Builds the seven figures of the night shift as lists of named pieces, each with a parent's name
 * or null, a point and a callback that paints on a canvas. All calls one builder per figure.
 * Repeated shapes sit in local functions: the bat and the moth mirror one drawing to get both
 * sides, and Dragon yields the parts that GloomDragon uses whole and NightWarden rearranges around
 * a rider. The warden depends on the names and order of Dragon's pieces, so a change there touches
 * two figures. Within a callback later shapes cover earlier ones.
 */
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Figures.Faces;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>The Hill of Unlit Lamps. The night shift works here, and it would like some quiet, please.</summary>
internal static class Hill
{
    /// <summary>
    /// Each read runs the seven builders again, so keep the result if the same figures are needed
    /// twice.
    /// </summary>
    public static IEnumerable<Figure> All => [ClerkOwl(), CurtainBat(), StoneGuest(), DuskMoth(), Librarian(), NightWarden(), GloomDragon()];

    private static Figure ClerkOwl()
    {
        // The callbacks capture these two colours. A new feather colour also reaches the shaded
        // far arm, the belly marks and the tired eyes, which mix or fade it.
        SKColor feather = Rgb(0x7C5AA6), breast = Rgb(0xF0DCC0);
        return new("ClerkOwl_Lv01", 188, 68, (-4, -122, 78), ["monster"],
            new("feet", null, 0, -6, c => { foreach (float x in new[] { -24f, 22 }) foreach (float toe in new[] { -9f, 0, 9 }) c.Solid(Oval(x + toe, -2, 6, 7), Rgb(0xF2A23C), 3); }),
            new("far arm", "body", 52, -84, c => c.Solid(Form("M44-96C76-88 82-48 66-18C52-34 42-60 44-96Z"), feather.Mix(Ink, .15f))),
            new("body", null, 0, -10, c =>
            {
                c.Solid(Form("M-62-70C-66-30-40-6 0-6C40-6 66-30 62-70C60-118 40-140 0-140C-40-140-60-118-62-70Z"), feather, 5);
                // The belly is filled and then used as the clip for its marks, so the path has to
                // live until Inside is done; it is freed when the callback ends.
                using var belly = Form("M-42-62C-44-26-24-12-2-12C24-12 42-28 40-62C30-82-32-82-42-62Z");
                c.Solid(belly, breast, 3);
                // Three rows of seven marks, 16 apart, at y = -54, -40 and -26. The middle row
                // shifts by row % 2 * 8, half a step, so it starts at x = -40 instead of -48 and
                // the rows interlock like scales. The outer marks run past the belly and the clip
                // cuts them off.
                c.Inside(belly, () => { for (int row = 0; row < 3; row++) for (int i = -3; i < 4; i++) c.Put(Form("M-8 0Q0 9 8 0").Moved(i * 16 + row % 2 * 8, -54 + row * 14), Line(feather.Fade(.7f), 3)); });
            }),
            new("head", "body", 0, -106, c =>
            {
                c.Solid(Form("M-66-118C-76-150-74-172-64-186C-52-172-36-166 0-166C36-166 52-172 64-186C74-172 76-150 66-118C60-92 30-82 0-82C-30-82-60-92-66-118Z"), feather, 5);
                // These pale discs share their centres, x = -28 and 24 at y = -122, with the rings
                // in the eyes piece. Their radius of 27 leaves a margin around the rings of 23, so
                // move both together.
                foreach (float x in new[] { -28f, 24 }) c.Solid(Oval(x, -122, 27, 27), breast, 3.5f);
                c.Solid(Form("M-12-112H6L-3-92Z"), Rgb(0xF2A23C), 3.5f);
                // The green visor means that the counter is open.
                c.Solid(Form("M-70-154C-50-170 46-170 68-154C80-140 40-146 0-146C-44-146-84-140-70-154Z"), Rgb(0x4FBF6A), 4); c.Put(Form("M-56-154Q0-164 54-154"), Line(White.Fade(.5f), 3));
            }),
            new("eyes", "head", -2, -122, c => { foreach (float x in new[] { -28f, 24 }) { c.Weary(x, -122, 16, Rgb(0xFFC93C), feather.Mix(White, .2f)); c.Put(Oval(x, -122, 23, 23), Line(Ink, 6)); c.Put(Oval(x, -122, 23, 23), Line(Gold, 3)); } c.Put(Form("M-6-124H2"), Line(Gold, 3)); }),
            new("weapon", "near arm", -76, -46, c => c.At(-80, -44, () => { c.Solid(Box(-20, -6, 40, 14, 3), Rgb(0xB8304E), 3.5f); c.Solid(Form("M-9-6L-6-26H6L9-6Z"), Rgb(0x9A5F38), 3.5f); c.Solid(Oval(0, -32, 10, 9), Rgb(0x9A5F38), 3.5f); }, -8)),
            new("near arm", "body", -52, -84, c => c.Solid(Form("M-46-98C-78-92-92-66-86-40C-66-36-48-56-46-98Z"), feather)));
    }

    private static Figure CurtainBat()
    {
        SKColor fur = Rgb(0x4A3A7E), velvet = Rgb(0xC2304E);
        // Draws the right wing and mirrors it through s: with s = -1 the point at x = 124 lands at
        // -124. At(0, 0) adds no shift and only encloses the scale. A value other than 1 or -1
        // would also stretch the wing.
        void Wing(SKCanvas c, int s)
        {
            c.At(0, 0, () =>
            {
                c.Scale(s, 1);
                using var wing = Form("M22-118C50-160 92-174 124-160C118-122 122-84 112-46C102-64 92-40 82-56C72-34 62-62 50-50C42-62 30-70 22-78Z");
                c.Solid(wing, velvet, 5);
                c.Inside(wing, () =>
                {
                    c.Put(Form("M44-138Q42-90 52-46M68-154Q70-100 82-46M96-164Q100-104 110-40"), Line(Ink.Fade(.3f), 7)); c.Put(Form("M56-146Q56-100 66-52M84-158Q86-108 96-48"), Line(White.Fade(.2f), 5));
                    // This line retraces the scalloped lower edge of the wing point for point, so
                    // a change to the outline has to be repeated here. The clip hides the outer
                    // half of the stroke of 9, which leaves a trim about 4.5 wide.
                    c.Put(Form("M112-46C102-64 92-40 82-56C72-34 62-62 50-50C42-62 30-70 22-78"), Line(Gold, 9));
                });
                // The knob is painted after Inside because it sticks out past the wing tip, where
                // the clip would cut it.
                c.Solid(Oval(125, -162, 8, 8), Gold, 3.5f);
            });
        }
        return new("CurtainBat_Lv01", 200, 58, (0, -110, 74), ["monster", "floating"],
            new("far wing", "body", 24, -104, c => Wing(c, 1)),
            new("near wing", "body", -24, -104, c => Wing(c, -1)),
            new("body", null, 0, -60, c =>
            {
                // The legs come before the body, which then hides their upper ends.
                foreach (int s in new[] { -1, 1 }) { c.Solid(Limb(s < 0 ? "M-14-62V-44" : "M14-62V-44", 9), fur); }
                c.Solid(Form("M-44-104C-48-70-28-52 0-52C28-52 48-70 44-104C42-138 26-148 0-148C-26-148-42-138-44-104Z"), fur, 5);
                // One path holds both ears as two closed outlines. Their x values are mirrored,
                // -42 against 42, so change them in pairs, and the pink insides on the next line
                // with them.
                c.Solid(Form("M-42-128C-62-154-58-184-50-196C-36-186-22-168-14-148ZM42-128C62-154 58-184 50-196C36-186 22-168 14-148Z"), fur, 5);
                c.Put(Form("M-42-142Q-50-164-46-180Q-34-168-26-150ZM42-142Q50-164 46-180Q34-168 26-150Z"), Flat(Rgb(0xF08AA8)));
                c.Solid(Oval(-2, -82, 24, 18), Rgb(0xCDB8F0), 2.5f); c.Solid(Oval(-4, -94, 6, 4.5f), Rgb(0xF08AA8), 2.5f);
                c.Mouth("M-16-82Q-3-72 12-82", 3.5f); c.Solid(Form("M-13-80L-10-68L-5-77ZM2-77L6-68L10-80Z"), White, 2);
                c.Solid(Form("M-34-62C-20-52 20-52 34-62L30-48C14-40-14-40-30-48Z"), Gold, 3.5f); c.Solid(Form("M-6-50L0-30L8-50Z"), Gold, 3);
            }),
            new("eyes", "body", -4, -112, c => { c.Glare(-20, -112, 11, Rgb(0xFFD24A), -.35f); c.Glare(14, -112, 11, Rgb(0xFFD24A), .35f); }));
    }

    private static Figure StoneGuest()
    {
        SKColor stone = Rgb(0x8E86B4), moss = Rgb(0x7DB84A);
        // Strokes cracks over what is already painted, so call it after the stone they belong to.
        // One string can hold several cracks, since each M starts a new line, as on the body.
        void Crack(SKCanvas c, string line) => c.Put(Form(line), Line(Ink.Fade(.55f), 3));
        return new("StoneGuest_Lv01", 206, 88, (-4, -130, 84), ["monster", "heavy"],
            new("far arm", "body", 58, -112, c => { c.Solid(Form("M54-126L84-120L92-76L66-72Z"), stone.Mix(Ink, .12f)); c.Solid(Form("M64-74L98-80L106-36L70-30Z"), stone.Mix(Ink, .05f)); }),
            new("feet", null, 0, -20, c => { c.Solid(Form("M-48-30H-8L-4 4H-56Z"), stone.Mix(Ink, .12f)); c.Solid(Form("M12-30H50L60 4H8Z"), stone.Mix(Ink, .12f)); }),
            new("body", null, 0, -24, c =>
            {
                c.Solid(Form("M-56-130L54-134L64-60L48-22L-44-20L-64-62Z"), stone, 5.5f); Crack(c, "M34-130L22-108L36-92M-58-74L-38-66L-42-48");
                c.Solid(Form("M-60-96C-40-84-10-92 12-80C30-70 46-78 62-72L64-60L60-50C40-56 30-44 10-56C-12-68-40-60-62-72Z"), Rgb(0xB8304E), 4);
                c.Solid(Oval(2, -66, 9, 9), Gold, 3);
            }),
            new("head", "body", 0, -130, c =>
            {
                c.Solid(Form("M-46-128L-52-176L-30-198L34-200L54-172L48-126L16-116L-22-116Z"), stone, 5.5f); Crack(c, "M40-196L30-178L42-166");
                // The moss follows the crack and hides its upper end, so the crack seems to run
                // out from under it.
                c.Solid(Form("M-54-178L-30-200L34-202L56-172C44-164 38-182 26-174C14-164 4-184-10-176C-24-166-36-184-54-178Z"), moss, 4);
                c.Put(Form("M-26-130H22"), Line(Ink, 6)); c.Put(Form("M-16-130V-124M-2-130V-124M12-130V-124"), Line(Ink, 3.5f));
                // Stem, blossom and centre are painted in this order: the blossom at (14, -226)
                // covers the stem's end at (12, -222).
                c.Solid(Limb("M6-200Q4-214 12-222", 5), moss, 3); c.Solid(Oval(14, -226, 9, 7), Rgb(0xF4A8C4), 3); c.Solid(Oval(14, -226, 3, 3), Gold, 1.5f);
            }),
            new("eyes", "head", -2, -152, c => { foreach (float x in new[] { -26f, 20 }) { c.Put(Box(x - 13, -162, 26, 17, 5), Flat(Ink)); c.Put(Box(x - 9, -157, 18, 9, 4), Flat(Rgb(0x8CF0FF))); c.Put(Box(x - 9, -157, 18, 9, 4), Blur(Rgb(0x8CF0FF).Fade(.8f), 4)); } }),
            new("near arm", "body", -56, -112, c => { c.Solid(Form("M-52-126L-84-118L-92-74L-62-70Z"), stone); c.Solid(Form("M-60-74L-98-78L-110-30L-66-26Z"), stone, 5); Crack(c, "M-92-60L-80-52L-84-40"); c.Solid(Form("M-88-120C-76-132-60-130-50-126L-54-112C-66-120-76-108-88-120Z"), moss, 3.5f); }));
    }

    private static Figure DuskMoth()
    {
        SKColor wing = Rgb(0xC98AE0), dark = Rgb(0x6A3F9A), fluff = Rgb(0xFFF0DC);
        // Draws the lower and upper wing of the right side, mirrored when s = -1. The white glint
        // of the eyespot is mirrored too, from x = 74 to -74, so it lies towards the body on both
        // sides.
        void Wings(SKCanvas c, int s) => c.At(0, 0, () =>
        {
            c.Scale(s, 1);
            using var low = Form("M14-96C50-100 84-76 82-50C78-28 44-30 26-54C18-66 12-80 14-96Z"); using var high = Form("M12-112C30-160 84-190 124-172C128-134 98-88 44-86C26-86 14-96 12-112Z");
            c.Solid(low, wing.Mix(dark, .35f), 5); c.Solid(high, wing, 5);
            // Retraces the upper wing's edge from (124, -172) to (44, -86). The clip keeps the
            // inner half of the stroke of 22, a dark border about 11 wide, and has to follow any
            // change to that edge.
            c.Inside(high, () => c.Put(Form("M124-172C128-134 98-88 44-86"), Line(dark, 22)));
            c.Edge(high, 2.2f, 2.6f, WarmLight.Fade(.6f), .5f);
            c.Solid(Oval(78, -136, 19, 19), Gold, 4); c.Solid(Oval(78, -136, 10, 10), dark, 0); c.Put(Oval(74, -141, 4, 4), Flat(White)); c.Solid(Oval(54, -62, 9, 9), Gold, 3);
        });
        return new("DuskMoth_Lv01", 200, 52, (0, -112, 74), ["monster", "floating"],
            new("far wing", "body", 12, -104, c => Wings(c, 1)),
            new("near wing", "body", -12, -104, c => Wings(c, -1)),
            new("body", null, 0, -60, c =>
            {
                using var belly = Form("M-22-86C-30-56-16-30 0-22C16-30 30-56 22-86Z");
                // The bands run from x = -30 to 30, wider than the belly, so the clip ends them at
                // its outline whatever the width at that height.
                c.Solid(belly, dark.Mix(wing, .5f), 5); c.Inside(belly, () => { foreach (float y in new[] { -68f, -52, -37 }) c.Put(Form("M-30 0Q0 12 30 0").Moved(0, y), Line(Gold.Fade(.9f), 6)); });
                // The fluff comes last so that it covers the top of the belly.
                c.Solid(Form("M-40-94C-50-84-40-74-32-78C-30-64-14-64-10-74C-4-62 12-64 12-74C20-64 34-68 32-80C44-78 48-90 40-98C30-112-30-112-40-94Z"), fluff, 4.5f);
            }),
            new("head", "body", 0, -100, c =>
            {
                // The first pass mirrors the right feeler and the second draws it plain, which
                // relies on the scale of the first pass ending with its At call.
                foreach (int s in new[] { -1, 1 }) c.At(0, 0, () =>
                {
                    c.Scale(s, 1); c.Put(Form("M12-142Q22-176 50-182"), Line(Ink, 9)); c.Put(Form("M20-158L34-152M26-168L42-164M36-177L50-172M18-160L16-174M26-170L26-184M36-178L40-191"), Line(Ink, 7));
                    // Stalk and barbs are first laid down in ink, 9 and 7 wide, and then together
                    // in one pale stroke of 3. That leaves rims of 3 and 2, with no ink line
                    // across the joints. The path repeats the two above, so edit them together.
                    c.Put(Form("M12-142Q22-176 50-182M20-158L34-152M26-168L42-164M36-177L50-172M18-160L16-174M26-170L26-184M36-178L40-191"), Line(fluff, 3));
                });
                // The head reaches up to y = -151 and hides the feelers' roots at (12, -142), so
                // it has to follow them.
                c.Solid(Oval(0, -118, 38, 33), dark.Mix(wing, .35f), 5); c.Mouth("M-10-100Q-2-95 6-100", 3.5f); c.Cheeks((-26, -102), (24, -102));
            }),
            new("eyes", "head", -2, -118, c => { foreach (float x in new[] { -17f, 15 }) { c.Put(Oval(x, -119, 14, 15), Flat(Ink)); c.Put(Oval(x, -119, 11, 12), Radial(x - 3, -124, 17, White, Rgb(0xFF7A9A), Rgb(0x9A1F5A))); c.Put(Oval(x - 4, -124, 4, 4), Flat(White)); } c.Put(Form("M-32-134L-8-128M30-134L8-128"), Line(Ink, 6)); }));
    }

    private static Figure Librarian()
    {
        SKColor quill = Rgb(0x5A4A8E), face = Rgb(0xF4D9B8);
        return new("Librarian_Lv02", 216, 96, (-34, -104, 84), ["monster"],
            new("tail", "body", 30, -90, c =>
            {
                // Pens, all of them. He never has one when somebody asks.
                for (int i = 0; i < 13; i++)
                {
                    // The pens share the point (14, -84) and differ in a, which runs from -62 for
                    // the first to -62 + 12 * 15.5 = 124 for the last. A different number of pens
                    // needs a different step to cover the same range.
                    float a = -62 + i * 15.5f;
                    // i % 3 == 1 picks the lighter colour for pens 1, 4, 7 and 10. The callback
                    // reads the loop variable itself, so it has to run before the loop moves on.
                    c.At(14, -84, () => { c.Solid(Form("M-9-40L-6-112L0-128L6-112L9-40Z"), i % 3 == 1 ? quill.Mix(WarmLight, .22f) : quill, 4); c.Put(Form("M-4-112L0-126L4-112Z"), Flat(Gold)); }, a);
                }
            }),
            new("feet", null, 0, -6, c => { foreach (float x in new[] { -30f, 34 }) c.Solid(Form("M-22 4C-28-16-8-20 6-18C20-16 24-4 20 4Z").Moved(x, 0), face.Mix(Leather, .45f)); }),
            new("body", null, 0, -14, c =>
            {
                c.Solid(Form("M-58-74C-62-28-38-8 8-8C60-8 86-40 82-86C78-132 44-150 8-148C-34-146-56-118-58-74Z"), quill.Mix(WarmLight, .08f), 5);
                c.Solid(Form("M-54-70C-56-28-36-12-6-12C22-12 38-30 34-66C20-80-40-84-54-70Z"), face, 3.5f);
                // The waistcoat is one path with two halves over the pale belly. The gap between
                // them runs from about x = -21 to 4, and the buttons at -8 sit near its middle.
                c.Solid(Form("M-57-56L-20-44L-22-10C-40-14-56-30-57-56ZM36-58L4-44L4-11C26-14 38-32 36-58Z"), Rgb(0x8E3F4E), 3.5f); foreach (float y in new[] { -34f, -20 }) c.Solid(Oval(-8, y, 3.6f, 3.6f), Gold, 2);
            }),
            new("head", "body", -20, -84, c =>
            {
                c.Solid(Form("M12-124C-2-152-52-150-66-120C-74-106-90-98-108-92C-112-80-98-76-84-74C-60-60-14-58 8-76C22-90 22-108 12-124Z"), face, 5);
                c.Solid(Oval(-110, -90, 10, 9), Rgb(0x3A2C5E), 3.5f); c.Put(Oval(-113, -93, 3, 2.4f), Flat(White.Fade(.8f)));
                c.Mouth("M-80-78Q-66-72-54-80", 4); c.Cheeks((-40, -86));
                c.Solid(Form("M14-122C-2-158-46-156-64-126C-50-134-44-122-36-132C-28-118-20-134-12-126C-4-116 4-128 14-122Z"), quill, 4); c.Solid(Oval(6, -122, 13, 14), face, 4); c.Put(Oval(6, -121, 6, 7), Flat(Rgb(0xE89A8A)));
            }),
            new("eyes", "head", -50, -104, c => { foreach (float x in new[] { -66f, -34 }) { c.Weary(x, -102, 10, Cream, face.Mix(Leather, .2f)); c.Put(Oval(x, -101, 16, 15), Line(Ink, 6.5f)); c.Put(Oval(x, -101, 16, 15), Line(Rgb(0x6FD0E8), 3)); } }),
            new("weapon", "near arm", -66, -40, c => c.At(-70, -42, () => { c.Solid(Form("M-36-26H32V26H-36Z"), Rgb(0x2F7A8E), 4.5f); c.Put(Form("M-30 20H30V26H-30Z"), Flat(Cream)); c.Put(Form("M-26-26V20"), Line(Ink.Fade(.4f), 3)); c.Put(Form("M-12-12H20M-12-2H20"), Line(Gold, 4)); }, -12)),
            new("near arm", "body", -42, -60, c => { c.Solid(Limb("M-40-58Q-52-38-66-36", 20), Rgb(0x8E3F4E)); c.Solid(Oval(-70, -34, 11, 10), face, 4); }));
    }

    /// <summary>
    /// Shared fields rather than locals, because Dragon supplies both dragon figures: a change here
    /// recolours the two together.
    /// </summary>
    private static readonly SKColor Gloom = Rgb(0x4B3C96), GloomPale = Rgb(0xB7A2F0);

    /// <summary>The dragon's pieces; the warden rides on the same one.</summary>
    private static IEnumerable<Piece> Dragon(bool awake)
    {
        // Both wings use this shape, unmirrored, and differ in colour. The veins end at the wing's
        // points, such as (160, -270), so edit outline and veins together.
        void Wing(SKCanvas c, SKColor color)
        {
            using var wing = Form("M34-140C40-210 90-262 160-270C150-244 168-220 158-196C140-206 132-186 134-166C114-176 104-154 106-134C86-144 70-130 60-112Z");
            c.Solid(wing, color, 5); c.Inside(wing, () => c.Put(Form("M40-136C80-190 120-230 160-270M40-136C90-170 126-186 158-196M40-136C76-146 108-152 134-166"), Line(Ink.Fade(.4f), 4)));
        }
        // The shift moves the wing tip from (160, -270) to (134, -278), so the darker far wing
        // shows beside the near one instead of lying exactly behind it.
        yield return new("far wing", "body", 40, -136, c => { c.Translate(-26, -8); Wing(c, Gloom.Mix(Ink, .3f)); });
        yield return new("tail", "body", 92, -50, c =>
        {
            c.Solid(Form("M70-76C122-76 150-52 160-26C166-12 180-12 190-26L202-18C194 6 162 14 138 0C118-14 100-26 70-24Z"), Gloom, 5); c.Solid(Form("M186-34L212-66L222-24L200-8Z"), Rgb(0xF2A24A), 4);
        });
        // Claws are placed relative to their foot: for the foot at -42, x + toe gives -62, -46 and
        // -30. They follow the foot so that they lie on top of it.
        yield return new("feet", null, 0, -12, c => { foreach (float x in new[] { -42f, 62 }) { c.Solid(Form("M-26-40H26C34-14 34 4 24 5H-28C-36 4-34-16-26-40Z").Moved(x, 0), Gloom.Mix(Ink, .12f), 5); foreach (float toe in new[] { -20f, -4, 12 }) c.Solid(Form("M-6 6Q0-8 6 6Z").Moved(x + toe, 0), Bone, 2.5f); } });
        yield return new("body", null, 0, -24, c =>
        {
            // The spines come before the trunk, which hides their bases.
            foreach (var d in new[] { "M46-160L66-188L78-150Z", "M72-142L98-162L100-122Z", "M92-112L120-122L110-86Z" }) c.Solid(Form(d), Rgb(0xF2A24A), 4);
            using var trunk = Form("M-72-80C-76-32-44-14 10-14C74-14 108-40 104-90C100-138 62-164 16-162C-36-160-68-130-72-80Z"); using var neck = Limb("M-8-110Q-50-130-54-172", 60);
            // Trunk and neck are joined before painting, so the outline runs around the combined
            // shape. Painted one after the other, they would show a line where the neck enters the
            // body.
            using var whole = trunk.Op(neck, SKPathOp.Union); c.Solid(whole, Gloom, 5.5f);
            using var belly = Form("M-70-76C-74-34-48-18-8-18C18-18 26-40 14-66C2-92-50-104-70-76Z");
            c.Solid(belly, GloomPale, 3); c.Inside(belly, () => { foreach (float y in new[] { -70f, -54, -38 }) c.Put(Form("M-90 0Q-30 14 30 0").Moved(0, y), Line(Gloom.Fade(.55f), 4)); });
        });
        yield return new("head", "body", -54, -170, c =>
        {
            foreach (var d in new[] { "M-40-236C-30-268-6-282 18-276C2-262-6-246-12-222Z", "M-82-240C-84-272-66-292-44-296C-54-278-54-258-52-236Z" }) c.Solid(Form(d), Bone, 4.5f);
            c.Solid(Form("M-4-190C0-232-38-252-78-244C-104-240-112-220-134-210C-158-200-166-178-152-164C-132-146-84-148-52-152C-20-156-6-168-4-190Z"), Gloom, 5.5f);
            c.Solid(Form("M-154-176C-134-166-90-166-60-170C-56-158-72-150-92-148C-120-146-146-152-154-176Z"), GloomPale, 3.5f);
            foreach (float x in new[] { -144f, -124 }) c.Put(Oval(x, -192, 4, 3), Flat(Ink));
            // The teeth follow the pale jaw because they hang over it, from y = -169 down to -156.
            foreach (float x in new[] { -140f, -112, -84 }) c.Solid(Form("M-6 0L0 13L6 0Z").Moved(x, -169), White, 2.5f);
            c.Solid(Form("M-8-206L24-214L6-188L28-182L0-170Z"), Rgb(0xF2A24A), 4);
        });
        yield return new("eyes", "head", -70, -206, c =>
        {
            // This is the one place where awake matters. Both branches use the same centres and
            // sizes, so the head fits either look.
            if (awake) { c.Glare(-92, -208, 12, Rgb(0xFFB13C), -.35f); c.Glare(-48, -208, 13, Rgb(0xFFB13C), .35f); }
            else { c.Weary(-92, -208, 12, Rgb(0xFFB13C), Gloom.Mix(White, .15f)); c.Weary(-48, -208, 13, Rgb(0xFFB13C), Gloom.Mix(White, .15f)); }
        });
        // This piece must stay the last one yielded and keep its name: NightWarden drops it by
        // name and takes it back through Last(). With another piece after it, the warden would
        // lose this wing and get that other piece twice.
        yield return new("near wing", "body", 44, -130, c => Wing(c, Gloom.Mix(Rgb(0xE0609A), .38f)));
    }

    /// <summary>
    /// The spread runs Dragon to its end and keeps the pieces in the order they are yielded.
    /// </summary>
    private static Figure GloomDragon() => new("GloomDragon_Lv03", 300, 132, (-70, -196, 104), ["monster", "winged"], [.. Dragon(awake: true)]);

    /// <summary>
    /// Takes the sleepy dragon and moves its near wing behind the rider's pieces in the list.
    /// Dragon runs twice, once for the filtered pieces and once for Last(). The with copy changes
    /// the wing's X from 44 to 70 but keeps its callback, so the painted path stays the same. The
    /// rider's parts form a chain by parent name: weapon, rider arm, rider, body.
    /// </summary>
    private static Figure NightWarden() => new("NightWarden_Lv03", 330, 132, (34, -268, 84), ["monster", "winged"],
    [
        .. Dragon(awake: false).Where(p => p.Name != "near wing"),
        new("rider", "body", 34, -156, c =>
        {
            // The rider arm repeats this coat colour as its own value, so change both.
            var coat = Rgb(0x2F6F8E);
            c.Solid(Form("M-2-216C-22-190-28-160-24-140C0-128 72-128 92-142C92-172 82-200 64-218Z"), coat, 5);
            c.Put(Form("M30-210V-136"), Line(Ink.Fade(.4f), 3)); foreach (float y in new[] { -192f, -176, -160 }) c.Solid(Oval(22, y, 4, 4), Gold, 2);
            c.Solid(Form("M-10-212C10-200 54-200 72-214L66-228H-2Z"), Rgb(0xE8527A), 4);
            // Candlelight under a snuffer: nobody has ever seen more of his face.
            c.Glow(30, -254, 62, Rgb(0xFFC65A), .6f);
            // The dark face goes over the glow, so the light shows around it. The hat then covers
            // the top of both.
            c.Solid(Form("M-6-250C-8-226 10-216 32-216C54-216 70-228 68-250Z"), Rgb(0x241B45), 4);
            c.Solid(Form("M-22-248C-8-262 4-300 24-326C30-334 42-334 46-324C54-300 68-262 84-248C62-236 0-236-22-248Z"), Rgb(0xC9A24A), 5); c.Put(Form("M10-262Q18-290 28-308"), Line(White.Fade(.65f), 5)); c.Solid(Oval(36, -334, 9, 9), Gold, 3.5f);
        }),
        new("rider eyes", "rider", 28, -236, c => { foreach (float x in new[] { 16f, 40 }) { c.Put(Oval(x, -234, 6, 7), Flat(Rgb(0xFFE08A))); c.Put(Oval(x, -234, 6, 7), Blur(Rgb(0xFFC24A), 4)); } }),
        new("weapon", "rider arm", -34, -196, c => { c.Solid(Limb("M-40-126L-26-286", 8), Rgb(0x8A5230), 4); c.At(-26, -290, () => { c.Put(Form("M0 0Q-6-26-30-22"), Line(Ink, 11)); c.Put(Form("M0 0Q-6-26-30-22"), Line(Gold, 5)); }); c.Lantern(-57, -312, Rgb(0x7AD8FF)); }),
        new("rider arm", "rider", 0, -200, c => { c.Solid(Limb("M2-202Q-20-184-32-196", 20), Rgb(0x2F6F8E)); c.Solid(Oval(-34, -198, 10, 10), Rgb(0xF4D9B8), 4); }),
        Dragon(awake: false).Last() with { X = 70 },
    ]);
}
