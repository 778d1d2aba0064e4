/*
 * Builds the two heroes, a boy and a cook, in two outfits each. All calls Pim or Marla with an
 * outfit's name, colours and flag, and gets a Figure made of pieces: a name, a parent's name or
 * null, a point, and a callback that paints when it is handed a canvas. Parents are given by name,
 * so a child such as the lantern may stand before its arm. Body paths use the figure's
 * coordinates, with the ground near y = 0 and up negative, so a piece's point and paths must move
 * together. Within a callback later shapes cover earlier ones.
 */
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Figures.Faces;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>Who carries the lamp. A skin is the same hero in other clothes.</summary>
internal static class Heroes
{
    /// <summary>
    /// One array is handed to Pim and Marla alike, so a change to its contents would reach the four
    /// figures at once.
    /// </summary>
    private static readonly string[] Moves = ["hero"];

    /// <summary>
    /// The body runs again on each read and builds the figures anew. The light and the flag belong
    /// together: Pim_Dusk passes null with firefly false, while firefly true needs a colour because
    /// the head reads light.Value.
    /// </summary>
    public static IEnumerable<Figure> All =>
    [
        Pim("Pim_Dusk", Rgb(0x1E9C9E), Rgb(0x15757F), Linen, Rgb(0xF08A3C), Rgb(0x2FB7B5), null, firefly: false),
        Pim("Pim_Firefly", Rgb(0x6A4FC0), Rgb(0x43307E), Rgb(0xF7EFC0), Rgb(0x5A3A34), Rgb(0x7BBF2E), Rgb(0xD8F76A), firefly: true),
        Marla("Marla_Apron", Rgb(0xC8503C), Rgb(0xFFF1DC), Rgb(0xF2B33C), sunday: false),
        Marla("Marla_Sunday", Rgb(0x3F7FD0), Rgb(0xFFE3EC), Rgb(0xF4D68A), sunday: true),
    ];

    /// <summary>The lamplighter: a boy under a hood that is too large for him.</summary>
    private static Figure Pim(string name, SKColor hood, SKColor cape, SKColor shirt, SKColor hair, SKColor iris, SKColor? light, bool firefly) => new(name, 300, 84, (16, -206, 74), Moves,
        new("cape", "body", 0, -140, c => c.Solid(Form("M-26-146C-66-126-92-76-106-24C-92-32-82-20-70-26C-58-14-42-26-30-16C-8-30 22-60 30-140Z"), cape)),
        new("lantern", "far arm", -78, -90, c => c.DarkLantern(-78, -88)),
        new("light", "lantern", -78, -90, c => c.Lantern(-78, -88, light)),
        new("far arm", "body", -36, -128, c => { c.Solid(Limb("M-36-128Q-66-122-74-98", 25), shirt); c.Solid(Oval(-77, -95, 13, 12), Leather); }),
        new("far leg", null, -16, -60, c => c.Solid(Form("M-36-6C-36-28-32-44-28-62L-4-62C-4-42-6-24 0-14C6-6 0 2-8 2H-28C-34 2-36-2-36-6Z"), Leather)),
        new("near leg", null, 20, -60, c => c.Solid(Form("M4-6C4-28 6-44 8-62H33C33-42 32-26 40-15C47-6 42 2 33 2H12C6 2 4-2 4-6Z"), Leather)),
        new("body", null, 0, -60, c =>
        {
            c.Solid(Form("M-32-142C-38-110-44-80-49-50C-20-36 24-36 50-50C45-84 38-112 32-142Z"), shirt);
            c.Solid(Form("M-14-128L-18-42C-6-37 8-37 20-42L16-128Z"), hood, 2.5f);
            c.Solid(Form("M-43-86C-20-75 22-75 44-86L46-70C22-59-22-59-46-70Z"), Leather, 3);
            c.Solid(Box(-10, -84, 22, 20, 5), Gold, 3);
        }),
        new("weapon", "near arm", 76, -92, c => c.At(76, -92, () => Sword(c), 34)),
        new("near arm", "body", 38, -126, c => { c.Solid(Limb("M38-126Q64-118 74-96", 27), shirt); c.Solid(Oval(76, -92, 14, 13), Leather); }),
        new("mantle", "body", 4, -130, c => { c.Solid(Form("M-54-118C-50-150-22-162 4-162C32-162 54-150 58-118C42-106 24-112 5-98C-14-112-38-104-54-118Z"), hood); c.Solid(Diamond(5, -112, 10, 12), Gold, 3); }),
        new("head", "body", 4, -150, c =>
        {
            // The feelers come before the hood, which then hides their lower ends: the first
            // starts at (14, -284), just inside the hood's edge. Each entry pairs a path with a
            // light near its tip, such as (46, -322) and (48, -323), so edit both together.
            // Setting the flag with a null light throws here.
            if (firefly)
                foreach (var (feeler, x, y) in new[] { ("M14-284Q20-316 46-322", 48f, -323f), ("M-14-288Q-16-322 8-338", 9, -339) })
                {
                    // The same path is stroked twice, 9 wide in ink and then 4 wide in a darker
                    // hood colour, which leaves an ink rim of (9 - 4) / 2 = 2.5 on either side.
                    c.Put(Form(feeler), Line(Ink, 9)); c.Put(Form(feeler), Line(hood.Mix(Ink, .2f), 4));
                    c.Glow(x, y, 30, light!.Value, .9f); c.Solid(Oval(x, y, 8, 8), light.Value, 3);
                }
            c.Solid(Form("M70-196C78-248 46-286 2-288C-30-290-56-308-96-292C-78-286-70-266-74-240C-82-204-74-160-42-146C-8-134 42-138 58-154C68-166 69-180 70-196Z"), hood);
            c.Put(Form("M-60-262Q-40-276-14-276"), Line(hood.Mix(WarmLight, .6f).Fade(.5f), 5));
            // With a radius of 57 and a stroke of 5, the gold ring spans about 54.5 to 59.5
            // sideways. The dark fill painted next ends at 55, so nearly the whole ring stays in
            // view around the face.
            c.Put(Oval(16, -202, 57, 54), Line(Gold, 5));
            c.Put(Oval(16, -202, 55, 52), Flat(cape.Mix(Ink, .55f)));
            c.Solid(Form("M-30-204C-30-236-10-246 16-246C44-246 62-234 63-204C63-174 42-155 18-155C-8-155-30-174-30-204Z"), Skin, 0);
            c.Solid(Form("M-33-196C-42-238-10-252 17-252C47-252 70-234 65-196C59-206 54-214 51-224C46-212 38-206 28-203C32-211 33-219 31-227C20-210 4-202-11-201C-6-207-4-213-4-220C-16-213-28-206-33-196Z"), hair, 2.5f);
            c.Cheeks((-12, -173), (56, -173));
            c.Put(Form("M18-171Q25-165 32-172"), Line(Rgb(0x7A2F2A), 3));
            c.Put(Form("M-4-206Q4-210 12-206M37-206Q44-210 51-205"), Line(hair.Mix(Ink, .35f), 3.5f));
        }),
        new("eyes", "head", 24, -188, c => { c.Shiny(5, -189, 12.5f, iris); c.Shiny(43, -189, 12.5f, iris); }));

    /// <summary>
    /// Draws the sword about its own origin, with the grip around y = 0, the tip at -140 and the
    /// pommel at 24. The weapon piece brings that origin to (76, -92), the centre of the near hand,
    /// so a moved hand needs the same change there.
    /// </summary>
    private static void Sword(SKCanvas c)
    {
        c.Solid(Form("M-10-16L-12-112L0-140L12-112L10-16Z"), Steel); c.Put(Form("M0-18V-120"), Line(Rgb(0x6D82B5), 3));
        c.Put(Form("M-6-22L-7-108"), Line(White.Fade(.8f), 2.5f));
        c.Solid(Limb("M0-10V20", 9), Leather, 3); c.Solid(Form("M-28-22C-16-14 16-14 28-22L25-8C12-4-12-4-25-8Z"), Gold, 3.5f);
        c.Solid(Diamond(0, -13, 6, 7), Tone("health").Base, 2); c.Solid(Oval(0, 24, 7, 7), Gold, 3);
    }

    /// <summary>The cook of the travelling kitchen. Ladle in one hand, the lid of the big pot in the other.</summary>
    private static Figure Marla(string name, SKColor dress, SKColor apron, SKColor scarf, bool sunday) => new(name, 290, 92, (14, -204, 74), Moves,
        new("far leg", null, -20, -44, c => { c.Solid(Limb("M-20-44V-14", 24), Skin, 4); c.Solid(Form("M-38-14C-38-24-4-24-4-14V-4C-2 2-8 3-14 3H-32C-38 3-40-4-38-14Z"), Leather); }),
        new("near leg", null, 24, -44, c => { c.Solid(Limb("M24-44V-14", 25), Skin, 4); c.Solid(Form("M6-14C6-24 38-24 40-15C50-8 48 3 38 3H12C6 3 4-4 6-14Z"), Leather); }),
        new("far arm", "body", -44, -126, c =>
        {
            c.Solid(Limb("M-44-126Q-74-112-78-84", 27), Skin); c.Solid(Limb("M-44-128Q-60-124-66-112", 36), dress);
            c.Solid(Oval(-84, -76, 36, 38), Steel.Mix(Copper, .25f), 4.5f); c.Put(Oval(-84, -76, 24, 26), Line(Ink.Fade(.35f), 3)); c.Solid(Oval(-84, -76, 9, 9), Rgb(0x2F2450), 3);
        }),
        new("body", null, 0, -44, c =>
        {
            // The skirt is kept in a variable because it serves twice, as a filled shape and as
            // the clip for the Sunday stars. It is freed when the callback ends.
            using var skirt = Form("M-38-142C-50-116-66-70-72-34C-40-18 42-18 74-34C68-72 54-116 40-142Z");
            c.Solid(skirt, dress);
            // The stars go on between skirt and apron, so the apron covers those that reach under
            // it. The first pair is written as floats, which makes the whole array float.
            if (sunday) c.Inside(skirt, () => { foreach (var (x, y) in new[] { (-52f, -52f), (-30, -96), (-28, -40), (58, -46), (46, -84), (36, -120), (-38, -124) }) { c.Put(Star(x, y, 8, 5, .62f), Flat(White.Fade(.85f))); c.Put(Oval(x, y, 2.4f, 2.4f), Flat(Gold)); } });
            c.Solid(Form("M-24-118C-32-88-36-62-38-34C-12-24 28-24 52-34C48-62 42-90 36-118C18-108-8-108-24-118Z"), apron, 3);
            c.Put(Form("M-28-92Q6-80 42-92"), Line(Ink.Fade(.28f), 3));
            c.Solid(Form("M-12-74H26V-58C26-48-12-48-12-58Z"), apron.Mix(dress, .28f), 2.5f);
            c.Solid(Form("M-18-146L6-122L30-146L20-152H-8Z"), apron.Mix(White, .4f), 3);
        }),
        new("weapon", "near arm", 84, -94, c => c.At(84, -94, () =>
        {
            // The ladle is drawn about its own origin, which At brings to the centre of the near
            // hand. The handle ends at -74 and the steel neck starts at -70, so they overlap by 4
            // and leave no gap.
            c.Solid(Limb("M0 16V-74", 9), Rgb(0x9A5F38), 3.5f); c.Solid(Limb("M0-70V-92", 7), Steel, 3.5f);
            c.Solid(Form("M-26-104C-26-74 26-74 26-104Z"), Steel); c.Solid(Oval(0, -104, 27, 8), Steel.Mix(Ink, .35f), 3); c.Put(Form("M-16-92Q-8-84 4-84"), Line(White.Fade(.8f), 3));
        }, 22)),
        new("near arm", "body", 44, -126, c => { c.Solid(Limb("M44-126Q74-118 82-98", 28), Skin); c.Solid(Limb("M42-128Q60-126 68-114", 37), dress); c.Solid(Oval(84, -94, 14, 13), Skin); }),
        new("head", "body", 8, -146, c =>
        {
            // Both outfits share this hair colour. The hair takes two layers, a back shape before
            // the face and a fringe after it, and the brows are mixed from the same colour.
            var hair = Rgb(0x7A3B2C);
            c.Solid(Oval(-48, -238, 30, 29), hair); c.Put(Form("M-66-244Q-52-262-34-252M-66-230Q-50-246-30-238"), Line(Ink.Fade(.3f), 3));
            c.Solid(Form("M-47-196C-50-246-20-266 14-266C50-266 74-242 70-196C70-180 64-170 56-166H-32C-42-170-47-182-47-196Z"), hair);
            c.Solid(Form("M-34-194C-36-226-14-238 16-238C46-238 64-224 64-194C64-164 42-146 16-146C-12-146-32-164-34-194Z"), Skin);
            foreach (float x in new[] { -36f, 66 }) c.Solid(Oval(x, -170, 5, 6), Gold, 2.5f);
            c.Solid(Form("M-38-190C-38-232-18-246 12-246C46-246 68-230 66-192C58-208 44-222 22-228C4-218-24-214-38-190Z"), hair, 2.5f);
            c.Put(Form("M-24-222Q-4-238 20-234"), Line(Rgb(0xD8C2C0), 5));
            // Either headdress is painted after the fringe so that it sits on the hair. The hat
            // needs its order: brim, crown over the brim, ribbon, then the star.
            if (sunday)
            {
                c.Solid(Form("M-92-234C-60-262 84-270 104-240C112-226 60-222 10-222C-46-222-104-220-92-234Z"), scarf);
                c.Solid(Form("M-38-246C-36-286-12-298 12-298C38-298 58-286 60-248C30-238-10-238-38-246Z"), scarf);
                c.Solid(Form("M-39-252C-10-240 34-240 61-254L60-242C32-230-10-230-38-241Z"), Tone("rose").Base, 3);
                c.Solid(Star(54, -250, 13, 6, .6f), White, 3); c.Solid(Oval(54, -250, 5, 5), Gold, 2);
            }
            else
            {
                c.Solid(Form("M-46-214C-44-254-16-272 16-272C50-272 72-250 70-214C46-238-22-238-46-214Z"), scarf);
                c.Put(Form("M-24-250Q10-268 46-250"), Line(White.Fade(.5f), 3)); c.Solid(Form("M-46-222C-66-232-82-224-84-208C-70-208-60-202-48-210ZM-48-216C-62-206-70-192-64-180C-54-186-44-194-42-208Z"), scarf, 3.5f);
            }
            c.Cheeks((-14, -172), (54, -172), (-14, -172), (54, -172));
            c.Put(Form("M12-170Q24-158 36-170"), Line(Rgb(0x7A2F2A), 3.5f));
            c.Put(Form("M-6-206Q4-214 14-208M34-208Q44-214 54-206"), Line(hair.Mix(Ink, .3f), 4));
        }),
        new("eyes", "head", 24, -188, c => { c.Shiny(5, -188, 11.5f, Rgb(0x8A5A2C)); c.Shiny(43, -188, 11.5f, Rgb(0x8A5A2C)); }));
}
