/*
 * Builds the monsters of the woods in code, one method for each kind, and All gathers them. A
 * figure is a list of pieces from back to front; each names its parent and the joint it turns on,
 * and carries a painter that runs only when the piece is drawn. Painters use the coordinates of
 * the whole figure, feet at (0, 0) and y downwards, so outlines of different pieces must fit
 * together by their numbers. Spots, Feet and the eyes and mouths of Faces are shared, and so are
 * the lists of moves.
 */
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Figures.Faces;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>The Whispering Woods: mushrooms in service, wisps and thorns. Everybody here bows before the first blow.</summary>
internal static class Forest
{
    /// <summary>
    /// Files of content/puppets, of which a later one overrules an earlier: what "floating" says
    /// holds against "monster". Their clips find pieces by name, so a piece renamed here must be
    /// renamed there too.
    /// </summary>
    private static readonly string[] Walks = ["monster"], Floats = ["monster", "floating"];

    /// <summary>
    /// The figures are built anew each time this is read. Whoever needs them repeatedly should keep
    /// the result.
    /// </summary>
    public static IEnumerable<Figure> All =>
    [
        Capling(), Wisp("Wisp_Lv01", Rgb(0x38C6D8), bog: false), Thornling(), Snail(), Thornback(),
        CaplingMajor(), Porter(), GrandUsher(),
    ];

    /// <summary>
    /// Call it after the cap is filled, or the fill hides the spots. The clip lets spots run over
    /// the rim: Capling's spot at x = 74 with radius 9 would reach 83, but the cap's corner is at
    /// 78. The caller owns the path and must not dispose it before this returns.
    /// </summary>
    private static void Spots(SKCanvas c, SKPath cap, params (float X, float Y, float R)[] spots) =>
        c.Inside(cap, () => { foreach (var (x, y, r) in spots) c.Solid(Oval(x, y, r, r * .8f), Bone, 2.5f); });

    /// <summary>
    /// Both feet are one piece without a parent, so they turn together and stay behind when the
    /// body moves.
    /// </summary>
    public static Piece Feet(SKColor color, float left, float right, float width) => new("feet", null, 0, -8, c =>
    {
        // The outline is about two units wide and is scaled by width, with the soles near y = 4.
        // Capling's feet at -21 and 20 with width 23 overlap by about 6, and there the right one,
        // painted later, lies in front.
        foreach (float x in new[] { left, right }) c.Solid(Form("M-1.05 0C-1.1-.9-.5-1.15 0-1.15C.6-1.15 1-.9 1 0C.6 .2-.6 .2-1.05 0Z").Moved(x, 4, width), color);
    });

    /// <summary>
    /// The order of the pieces settles only what covers what. A parent is found by its name and may
    /// come later in the list, as "body" does after "far arm" here.
    /// </summary>
    private static Figure Capling() => new("Capling_Lv01", 168, 62, (-4, -84, 78), Walks,
        new("far arm", "body", 38, -48, c => c.Solid(Limb("M38-48Q60-40 60-20", 17), Stem)),
        Feet(Rgb(0x7A4A34), -21, 20, 23),
        new("body", null, 0, -10, c =>
        {
            // The top of the body at -88 runs up behind the cap, whose lower edge is at -75 in the
            // middle. The overlap keeps a gap from opening when the head turns.
            c.Solid(Form("M-38-88C-46-54-46-26-36-10C-16 2 16 2 36-10C46-26 46-54 38-88Z"), Stem);
            c.Cheeks((-32, -40), (18, -40));
            c.Bow(-6, -16, 11, Rgb(0x5B4FC0));
            c.Mouth("M-14-37Q-6-31 2-37", 3.5f);
        }),
        new("eyes", "body", -6, -54, c => { c.Glare(-22, -54, 8.5f, Gold, -.3f); c.Glare(10, -54, 8.5f, Gold, .3f); }),
        new("near arm", "body", -44, -38, c => c.Solid(Limb("M-42-38Q-60-32-60-14", 17), Stem)),
        new("head", "body", 0, -74, c =>
        {
            // Lifts cap and spots together: the middle of the lower edge goes from -62 to -75,
            // beside the joint at -74. It needs no undoing, for Figure.Draw restores the canvas
            // after each piece.
            c.Translate(0, -13);
            using var cap = Form("M-78-82C-84-134-48-168 0-168C50-168 84-134 78-82C58-66 32-62 0-62C-34-62-62-68-78-82Z");
            c.Solid(cap, Rgb(0xE8563E), 5);
            Spots(c, cap, (-40, -124, 15), (6, -146, 13), (46, -116, 17), (0, -104, 11), (-70, -92, 11), (74, -82, 9));
        }));

    /// <summary>
    /// Has no feet, and takes the floating moves. The flag bog adds reeds and a cap and changes the
    /// face; All asks for the plain one.
    /// </summary>
    public static Figure Wisp(string name, SKColor color, bool bog) => new(name, 212, 46, (-4, -104, 84), Floats,
        new("body", null, 0, -40, c =>
        {
            // The glow has to come first, so that it shines from behind the flame.
            c.Glow(0, -104, 112, color, .5f);
            c.Solid(Form("M-4-206C10-178 54-160 58-112C62-66 40-38 14-34C22-22 34-20 46-24C34-4 2-2-14-22C-22-12-34-10-44-14C-36-20-34-28-34-38C-60-56-66-92-52-122C-46-112-40-108-32-106C-38-142-18-170-4-206Z"), color, 5);
            c.Put(Form("M2-160C12-138 36-128 36-96C36-66 16-52-2-52C-22-52-36-68-34-92C-28-86-22-84-16-84C-18-116-8-134 2-160Z"), Blur(color.Mix(White, .82f).Fade(.85f), 5));
            // What is painted below this line appears only with bog; what both kinds need belongs
            // above it.
            if (!bog) return;
            // Each reed is stroked twice, 9 wide in ink and 4.5 in green, which leaves a rim of
            // 2.25 on either side. The box reaches from y - 24 to y + 6 and so covers the reed's
            // tip: the first ends at -196, its box at -192.
            foreach (var (reed, x, y) in new[] { ("M34-120Q52-170 48-196", 48f, -198f), ("M44-104Q74-136 78-166", 79, -168) }) { c.Put(Form(reed), Line(Ink, 9)); c.Put(Form(reed), Line(Rgb(0x5E8A36), 4.5f)); c.Solid(Box(x - 6, y - 24, 12, 30, 6), Rgb(0x8A5230), 3); }
        }),
        new("head", "body", -4, -80, c =>
        {
            c.Solid(Form("M-42-116C-30-128 22-128 34-116C38-84 22-52-4-44C-30-52-46-84-42-116Z"), bog ? Rgb(0xDDE8C4) : Rgb(0xEDE4F5), 4.5f);
            c.Put(Form("M-32-98L-12-88C-16-78-30-80-32-98ZM24-98L4-88C8-78 22-80 24-98Z"), Flat(Ink));
            foreach (float x in new[] { -20f, 12f }) c.Put(Oval(x, -88, 4, 4), Blur(color.Mix(White, .4f), 1.2f));
            // The crack is painted before the headgear, so the cap of the bog kind hides its upper
            // end.
            c.Mouth(bog ? "M-16-64Q-4-56 8-64" : "M-14-64L-8-68L-3-63L2-68L8-64", 3.2f); c.Put(Form("M14-120L8-108L16-102L10-94"), Line(Ink, 3));
            if (bog) c.Solid(Form("M-62-116C-62-134 50-138 54-118C40-106 14-110-4-116C-22-108-50-104-62-116Z"), Rgb(0x5FA83A), 4); else c.Solid(Diamond(-4, -110, 6, 8), Rgb(0x9A3BE0), 2.5f);
        }));

    /// <summary>
    /// Thornling and Thornback share both colours. Their feet and Thornling's body are mixed from
    /// ThornSkin, so they follow when it changes.
    /// </summary>
    private static readonly SKColor ThornSkin = Rgb(0x7B4FC4), ThornRed = Rgb(0xE8617C);

    /// <summary>
    /// The tail comes first because the spikes have their roots inside the outline of the body,
    /// which must cover them.
    /// </summary>
    private static Figure Thornling() => new("Thornling_Lv01", 150, 62, (-8, -66, 66), Walks,
        new("tail", "body", 34, -70, c => { foreach (var d in new[] { "M18-112L38-150L50-96Z", "M40-92L76-118L66-66Z", "M56-60L88-66L62-32Z" }) c.Solid(Form(d), ThornRed); }),
        Feet(ThornSkin.Mix(Ink, .15f), -32, 32, 22),
        new("body", null, 0, -12, c =>
        {
            c.Solid(Form("M-66-60C-68-100-38-122 2-122C46-122 74-96 72-56C70-22 40-6 2-6C-38-6-64-24-66-60Z"), ThornSkin.Mix(Rgb(0xB06AD8), .4f), 5);
            c.Solid(Form("M-60-40C-50-52-12-52 0-40C2-20-10-10-28-10C-48-10-62-24-60-40Z"), Rgb(0xE4C2F0), 3);
            // The tooth stands on the mouth: its lower corners (-40, -27) and (-32, -25) lie on
            // the curve. If the mouth is bent, the tooth must be moved along with it.
            c.Mouth("M-46-30Q-28-18-10-32", 4); c.Solid(Form("M-40-27L-44-38L-32-25Z"), Bone, 2.5f);
            foreach (float x in new[] { -38f, -22f }) c.Put(Oval(x, -41, 3, 2.2f), Flat(Ink));
            c.Solid(Form("M-50-98C-68-108-72-126-66-140C-58-130-46-124-36-116Z"), Bone, 4); c.Solid(Form("M-10-112C-14-130-6-142 8-148C4-138 8-126 14-114Z"), Bone, 4);
        }),
        new("eyes", "body", -28, -70, c => { c.Glare(-46, -72, 10, Gold, -.25f); c.Glare(-8, -72, 10, Gold, .25f); }));

    private static Figure Snail() => new("Snail_Lv01", 158, 84, (-24, -70, 80), ["monster", "snail"],
        new("shell", "body", 26, -30, c =>
        {
            // One path serves as fill, clip and edge, so the shell can be reshaped here alone. It
            // reaches from -32 to 92 across and from -134 to -18 down.
            using var shell = Oval(30, -76, 62, 58);
            c.Solid(shell, Rgb(0xB0683C), 5);
            c.Inside(shell, () =>
            {
                c.Put(Form("M92-76C92-40 62-28 34-28C0-28-14-52-10-80C-6-106 18-116 40-112C64-108 74-88 68-70C62-54 42-50 32-58C22-66 28-80 38-80"), Line(Ink.Fade(.55f), 5));
                // The moss is stroked in ink and then filled with the same outline, which leaves
                // only the outer half of the stroke, 3.5, to be seen. Change both paths together.
                // Their far corners lie outside the shell and are cut off by the clip.
                c.Put(Form("M-34-90C-20-74-8-92 6-82C18-74 26-92 40-84C54-78 60-96 76-86C86-80 96-92 110-92V-150H-34Z"), Line(Ink, 7));
                c.Put(Form("M-34-90C-20-74-8-92 6-82C18-74 26-92 40-84C54-78 60-96 76-86C86-80 96-92 110-92V-150H-34Z"), Down(-134, -80, Rgb(0xB6DE62), Rgb(0x4E9A3E)));
            });
            c.Edge(shell, 2.4f, 3, WarmLight.Fade(.6f), .6f);
            // These mushrooms are painted outside the clip, so they can rise above the shell. They
            // are drawn large and shrunk by s together with their outlines: a line of 8 becomes
            // about 2.7 at .34.
            foreach (var (x, y, s, k) in new[] { (14f, -132f, .34f, 0xE8563Eu), (48, -134, .46f, 0xF2B33Cu), (74, -118, .28f, 0xE8563Eu) })
                c.At(x, y, () => { c.Solid(Limb("M0 0V-26", 18), Stem, 7); c.Solid(Form("M-34-24C-34-56 34-56 34-24C20-16-20-16-34-24Z"), Rgb(k), 8); }, 0, s);
        }),
        new("body", null, 0, -4, c =>
        {
            c.Solid(Form("M-66-58C-78-34-76-8-62 0H92C112 0 120-8 104-14C70-22 20-20-8-30C-16-36-18-50-22-64C-34-80-58-78-66-58Z"), Rgb(0xC9D98A), 5);
            c.Put(Form("M-50-6H70"), Line(Ink.Fade(.2f), 4)); c.Mouth("M-66-44Q-58-36-48-42", 3.5f); c.Cheeks((-40, -50));
        }),
        new("eyes", "body", -46, -66, c =>
        {
            // Each stalk ends about 8 below the middle of its eye, whose radius of 11 hides the
            // tip. Stalks and eyes are one piece and sway together.
            foreach (var (stalk, x, y) in new[] { ("M-56-68Q-62-90-64-104", -65f, -112f), ("M-34-70Q-32-92-28-106", -27, -114) }) { c.Solid(Limb(stalk, 9), Rgb(0xC9D98A), 4); c.Weary(x, y, 11, Cream, Rgb(0xA6BC62)); }
        }));

    /// <summary>
    /// Here the eyes hang on the head, not on the body, so that they follow when the head turns;
    /// they come after it, or it would cover them.
    /// </summary>
    private static Figure Thornback() => new("Thornback_Lv02", 206, 112, (-20, -96, 92), Walks,
        new("tail", "body", 60, -110, c => { foreach (var d in new[] { "M34-150L66-204L76-132Z", "M66-128L118-164L104-94Z", "M84-90L136-104L104-46Z" }) c.Solid(Form(d), ThornRed, 4.5f); }),
        new("feet", null, 0, -10, c => { foreach (var d in new[] { "M-38-24V-6", "M62-24V-6" }) c.Solid(Limb(d, 36), ThornSkin.Mix(Ink, .25f)); foreach (var d in new[] { "M-62-4h2", "M84-4h2" }) c.Solid(Limb(d, 22), ThornSkin); }),
        new("body", null, 0, -20, c => c.Solid(Form("M-92-84C-96-134-54-166 2-166C70-166 112-126 108-76C106-30 66-10 6-10C-54-10-90-34-92-84Z"), ThornSkin, 5)),
        new("head", "body", -20, -80, c =>
        {
            c.Solid(Form("M-84-62C-70-74-16-74 0-60C6-30-12-14-40-14C-70-14-88-34-84-62Z"), Rgb(0xD9B4E8), 3);
            c.Mouth("M-74-42Q-44-30-12-44", 5);
            foreach (var d in new[] { "M-66-40L-72-62L-54-40Z", "M-22-40L-12-62L-8-44Z" }) c.Solid(Form(d), Bone, 3);
            foreach (float x in new[] { -58f, -36f }) c.Put(Oval(x, -58, 4, 3), Flat(Ink));
            foreach (var d in new[] { "M-72-128C-104-136-118-162-112-190C-98-172-76-164-50-152Z", "M-6-146C-14-176 0-196 22-204C16-186 24-170 30-150Z" }) c.Solid(Form(d), Bone, 4.5f);
        }),
        new("eyes", "head", -38, -98, c => { c.Glare(-62, -98, 12, Gold, -.35f); c.Glare(-14, -98, 12, Gold, .35f); }));

    /// <summary>
    /// The near arm with its shield comes last and so stands before everything else, the cap
    /// included.
    /// </summary>
    private static Figure CaplingMajor() => new("CaplingMajor_Lv02", 206, 92, (-4, -100, 96), Walks,
        new("far arm", "body", 44, -62, c => c.Solid(Limb("M44-62Q70-52 72-32", 24), Stem)),
        Feet(Rgb(0x4A3A34), -26, 28, 27),
        new("body", null, 0, -12, c =>
        {
            c.Solid(Form("M-48-96C-56-60-56-30-46-12C-20 2 22 2 46-12C56-32 54-62 48-96Z"), Stem);
            // The lower edge repeats that of the body, from (46, -12) to (-46, -12), backwards.
            // Change both, or skin shows below the cloth.
            c.Solid(Form("M-51-34C-20-24 22-24 51-34L46-12C22 2-20 2-46-12Z"), Rgb(0x3E4FA8), 3.5f);
            c.Put(Form("M2-26V-2"), Line(Gold, 4)); foreach (float y in new[] { -20f, -8f }) c.Solid(Oval(14, y, 4, 4), Gold, 2);
            // The moustache is what made him a major.
            c.Solid(Form("M-6-48C-16-56-32-54-42-40C-30-42-24-34-6-38C12-34 18-42 30-40C20-54 4-56-6-48Z"), Rgb(0xFFF6E2), 3.5f);
        }),
        new("eyes", "body", -5, -64, c => { c.Glare(-24, -64, 10, Gold, -.4f); c.Glare(14, -64, 10, Gold, .4f); }),
        new("head", "body", 0, -80, c =>
        {
            c.Translate(0, -13);
            using var cap = Form("M-92-92C-98-150-54-186 2-186C60-186 98-148 92-92C84-74 40-70 0-70C-42-70-84-74-92-92Z");
            c.Solid(cap, Rgb(0xB8304E), 5);
            Spots(c, cap, (-52, -140, 17), (62, -134, 19), (-84, -100, 13), (88, -92, 12), (34, -160, 10));
            // The band comes after the spots and covers them. It runs from -100 to 100 while the
            // cap ends at 92, so the clip trims its ends to the rim. Ink of 16 under gold of 9
            // leaves a border of 3.5.
            c.Inside(cap, () => { c.Put(Form("M-100-88C-50-104 50-104 100-88"), Line(Ink, 16)); c.Put(Form("M-100-88C-50-104 50-104 100-88"), Line(Gold, 9)); });
            c.Solid(Star(0, -132, 22, 5, .5f), Gold, 4);
        }),
        new("near arm", "body", -46, -58, c =>
        {
            // Moves the arm and shield but not the joint, which is given in figure coordinates:
            // the arm now begins at (-47, -50), near the joint at (-46, -58).
            c.Translate(-9, 4);
            // The arm goes first, since the shield has to hide its end.
            c.Solid(Limb("M-38-54Q-60-50-64-44", 22), Stem);
            c.Solid(Form("M-100-80C-80-92-54-90-42-80C-42-42-50-14-70 4C-90-14-102-42-100-80Z"), Bark, 5);
            c.Put(Form("M-71-78V-8M-90-60Q-71-51-53-60"), Line(Brown, 4)); c.Solid(Oval(-71, -52, 10, 10), Gold, 3);
        }));

    private static Figure Porter() => new("Porter_Lv03", 276, 100, (-6, -152, 112), Walks,
        new("far arm", "body", 62, -90, c => { c.Solid(Limb("M62-90Q92-80 94-52", 28), Rgb(0x2F7A5C)); c.Solid(Oval(94, -42, 16, 15), White, 4); }),
        Feet(Rgb(0x4A3A5E), -34, 34, 35),
        new("body", null, 0, -16, c =>
        {
            c.Solid(Form("M-60-150C-72-100-74-48-62-16C-30 4 32 4 62-16C74-48 72-100 60-150Z"), Stem, 5);
            // From (62, -16) to (-62, -16) the coat follows the lower edge of the body, so the two
            // must be changed together.
            c.Solid(Form("M-69-82C-30-66 30-66 69-82C74-54 72-34 62-16C32 4-30 4-62-16C-72-34-74-54-69-82Z"), Rgb(0x2F7A5C), 4);
            foreach (float x in new[] { -22f, 14f }) foreach (float y in new[] { -56f, -34f }) c.Solid(Oval(x, y, 6, 6), Gold, 2.5f);
            c.Put(Form("M-66-22C-30-4 30-4 66-22"), Line(Gold, 4)); c.Bow(-4, -76, 13, Rgb(0xE8527A));
            // The middle of the mouth is bent upwards, to -99 from corners at -92, so he frowns.
            c.Mouth("M-18-92Q-4-99 10-92", 5); c.Cheeks((-40, -98), (30, -98));
        }),
        new("eyes", "body", -4, -122, c => { c.Weary(-26, -122, 14, Gold, Rgb(0xD8B898)); c.Weary(18, -122, 14, Gold, Rgb(0xD8B898)); }),
        new("head", "body", 0, -140, c =>
        {
            // Puts the middle of the cap's lower edge, drawn at -124, on the joint at -140. The
            // little hat and its strap are shifted as well, so they stay in place on the cap.
            c.Translate(0, -16);
            using var cap = Form("M-116-146C-122-206-70-240 0-240C72-240 122-206 116-146C94-126 48-124 0-124C-50-124-96-128-116-146Z");
            c.Solid(cap, Rgb(0xC07A3E), 6);
            Spots(c, cap, (-74, -184, 19), (74, -178, 22), (-104, -146, 15), (108, -142, 13));
            // His little hat of office.
            c.Solid(Form("M-34-226C-34-236 34-236 34-226L30-266C18-276-18-276-30-266Z"), Rgb(0x2F7A5C), 5); c.Put(Form("M-33-232C-14-224 14-224 33-232"), Line(Gold, 5)); c.Solid(Oval(0, -270, 7, 6), Gold, 3);
            c.Put(Form("M-33-238Q-46-190-34-172"), Line(Ink, 5));
        }),
        new("weapon", "near arm", -88, -64, c =>
        {
            // The key of the gate is as tall as he is.
            c.Solid(Limb("M-92 10V-186", 12), Gold, 4.5f);
            c.Solid(Form("M-98-8H-130V10H-120V0H-112V14H-98Z"), Gold, 4.5f);
            // Taking the hole out of the ring leaves a band 14 wide, through which one sees what
            // lies behind. Its lower edge at -182 covers the end of the shaft at -186. The key is
            // painted before the near arm, so that the glove closes over the shaft.
            using var ring = Oval(-92, -208, 26, 26); using var hole = Oval(-92, -208, 12, 12); using var bow = ring.Op(hole, SKPathOp.Difference); c.Solid(bow, Gold, 4.5f);
        }),
        new("near arm", "body", -68, -88, c => { c.Solid(Limb("M-68-88Q-90-84-93-72", 28), Rgb(0x2F7A5C)); c.Solid(Oval(-92, -62, 17, 16), White, 4); }));

    /// <summary>
    /// The tray hangs on the far arm and the stick on the near one, so each goes where its hand
    /// goes. The tray is painted after its hand and lies on it; the stick is painted before its
    /// hand and is gripped by it.
    /// </summary>
    private static Figure GrandUsher() => new("GrandUsher_Lv03", 300, 112, (-6, -164, 112), Walks,
        new("far arm", "body", 56, -92, c => { c.Solid(Limb("M56-92Q92-64 110-80", 28), Rgb(0x2C2348)); c.Solid(Oval(112, -86, 16, 15), White, 4); }),
        new("tray", "far arm", 112, -96, c =>
        {
            // Brings the tray, drawn between -180 and -170, down to between -100 and -90, around
            // its joint at (112, -96).
            c.Translate(16, 80);
            c.Solid(Form("M52-180H146L138-170H60Z"), Steel, 4); c.Solid(Form("M64-182C64-226 134-226 134-182Z"), Steel, 4.5f); c.Solid(Oval(99, -220, 7, 7), Gold, 3);
            c.Put(Form("M76-192Q80-208 94-210"), Line(White.Fade(.9f), 4));
        }),
        new("tails", "body", 0, -40, c => c.Solid(Form("M-58-70C-66-40-70-18-78 2L-30-10L0-22L30-10L78 2C70-18 66-40 58-70Z"), Rgb(0x2C2348), 5)),
        Feet(Rgb(0x4A3A5E), -28, 28, 30),
        new("body", null, 0, -20, c =>
        {
            c.Solid(Form("M-54-178C-66-120-64-60-50-24C-26-8 26-8 50-24C64-60 66-120 54-178Z"), Stem, 5);
            // Two halves in one path leave a strip open from x = -8 to 6. Buttons and bow sit at
            // -1, its middle, and must move if the strip does.
            c.Solid(Form("M-59-108L-8-60L-8-14C-26-12-42-16-50-24C-60-50-62-80-59-108ZM59-108L6-60L6-14C26-12 42-16 50-24C60-50 62-80 59-108Z"), Rgb(0x2C2348), 4);
            c.Put(Form("M-56-100L-10-57M56-100L8-57"), Line(Gold, 3)); foreach (float y in new[] { -48f, -32f }) c.Solid(Oval(-1, y, 5, 5), Gold, 2);
            c.Bow(-1, -84, 15, Rgb(0xE8527A)); c.Mouth("M-22-108Q-4-100 12-112", 4.5f);
        }),
        new("eyes", "body", -4, -138, c =>
        {
            c.Weary(-28, -138, 14, Rgb(0x9BE07A), Rgb(0xD8B898)); c.Weary(20, -138, 14, Rgb(0x9BE07A), Rgb(0xD8B898));
            // The monocle fits the eye: a radius of 21 less half the ink stroke of 8 gives 17,
            // just the eye's 14 and its rim of 3. Another size of eye needs another ring.
            c.Put(Oval(20, -138, 21, 21), Line(Ink, 8)); c.Put(Oval(20, -138, 21, 21), Line(Gold, 4)); c.Put(Form("M40-130Q52-104 44-84"), Line(Gold, 3));
        }),
        new("head", "body", 0, -160, c =>
        {
            // Lifts the whole hat, so that the middle of the brim's lower edge goes from -148 to
            // -166, close to the joint at -160.
            c.Translate(0, -18);
            using var brim = Form("M-136-168C-110-196-60-188 0-188C60-188 110-196 136-168C112-144 60-148 0-148C-60-148-112-144-136-168Z");
            using var crown = Form("M-78-184C-74-226-88-262-70-290C-30-306 34-306 72-290C90-262 76-226 80-184C40-172-40-172-78-184Z");
            c.Solid(crown, Rgb(0x6A3FA8), 6);
            Spots(c, crown, (-44, -256, 17), (40, -266, 20), (0, -286, 11), (74, -228, 14), (-72, -210, 12));
            c.Inside(crown, () => { c.Put(Form("M-90-204C-40-190 40-190 90-204"), Line(Ink, 24)); c.Put(Form("M-90-204C-40-190 40-190 90-204"), Line(Rgb(0xE8527A), 17)); });
            // The brim has to follow the crown and the band, because it covers the crown's lower
            // edge: that lies at -175 in the middle, and the brim begins at -188.
            c.Solid(brim, Rgb(0x6A3FA8), 6); c.Put(Form("M-112-166C-60-158 60-158 112-166"), Line(WarmLight.Fade(.35f), 4));
            c.Solid(Diamond(0, -196, 10, 13), Gold, 3.5f);
        }),
        new("weapon", "near arm", -92, -88, c =>
        {
            // The knob, from -129 to -103, covers the upper end of the stick at -110, and the box
            // covers the lower end at -4.
            c.Solid(Limb("M-96-4V-110", 9), Rgb(0x9A5F38), 4); c.Solid(Oval(-96, -116, 13, 13), Gold, 4); c.Solid(Box(-102, -12, 12, 14, 3), Gold, 3);
        }),
        new("near arm", "body", -60, -104, c => { c.Solid(Limb("M-60-104Q-88-108-95-98", 28), Rgb(0x2C2348)); c.Solid(Oval(-96, -90, 17, 16), White, 4); }));
}
