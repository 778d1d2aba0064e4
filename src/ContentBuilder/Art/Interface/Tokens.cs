/*
 * Lists and paints the small signs, frames and light effects of the interface. All gives the
 * general set, and EquipmentFrames gives the graded tiles a second time under other names, both
 * through Tile. Painters that work around the point (0, 0), such as HitBurst and ShoutBang, rely
 * on the caller to move the canvas with At first. Simple signs go through Controls.Mark and
 * Controls.Tick, and outlines such as Burst and Round are built as paths before they are painted.
 */
using SkiaSharp;
using Vantor.Engine;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Interface;

/// <summary>The small things that carry an icon or a number, point at something or shine behind it.</summary>
internal static class Tokens
{
    /// <summary>
    /// Each word is a key for Tone and part of several names, so a new grade adds a "tile_", a
    /// "gem_" and an "Equipment_" picture at once, and needs a tone of its own.
    /// </summary>
    public static readonly string[] Grades = ["normal", "advanced", "rare", "hero", "legend", "ultimate", "season"];
    /// <summary>
    /// These feed both the "tile_" and the "intent_" pictures, so they must not repeat a word from
    /// Grades, or two tiles would share a name.
    /// </summary>
    public static readonly string[] Kinds = ["attack", "defence", "utility", "blessing", "ailment", "curse"];
    private static readonly string[] Orbs = ["mana", "experience", "health", "guard", "secondary", "accent"];

    private static readonly Padding BadgeEnds = new(12, 0, 12, 0);

    /// <summary>
    /// Each read builds the list anew. Speech_Bubble_H164 is painted by the same call as
    /// intent_attack, while Speech_Bubble_H135 is a narrower bubble in another tone.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        .. Grades.Concat(Kinds).Append("secondary").Select(tone => Picture.Square("tile_" + tone, 80, c => Tile(c, 80, Tone(tone)))),
        Picture.Square("tile_glow", 80, c => c.Put(Box(0, 0, 80, 80, 13), Blur(White.Fade(.9f), 9))),
        Picture.Square("tile_select", 80, TileSelect) with { Border = new(24) },
        new("slot", 48, 48, c => Panels.Well(c, 48, 48, 11), new(16)),
        new("slot_plus", 48, 48, SlotWithPlus),

        new("badge", 32, 24, c => Badge(c, Tone("danger")), BadgeEnds),
        new("mark", 26, 26, ExclamationMark),
        new("badge_gold", 32, 24, c => Badge(c, Tone("gold")), BadgeEnds),
        new("badge_violet", 32, 24, c => Badge(c, Tone("secondary")), BadgeEnds),
        new("dot", 20, 20, c => c.Enamel(Oval(10, 10, 8, 8), 5, Tone("danger").Light, Tone("danger").Base)),
        .. Orbs.Select(tone => Picture.Square("orb_" + tone, 48, c => Orb(c, 24, 24, 22, Tone(tone)))),
        new("shield", 40, 44, c => c.Solid(Form("M2 4Q16 3 20 -2Q24 3 38 4Q40 32 20 44Q0 32 2 4Z"), Tone("guard").Base, 3)),

        new("medallion", 72, 72, c => Medallion(c, Rgb(0x8476B8))),
        new("medallion_gold", 72, 72, c => Medallion(c, Gold)),
        new("medallion_done", 72, 72, c => Medallion(c, Rgb(0xC9BCEB))),

        new("check", 32, 32, c => Controls.Tick(c, 16, 16, 15)),
        new("cross", 32, 32, c => Controls.Mark(c, Form("M7 7L25 25M25 7L7 25"), Worse, 6)),
        new("plus", 24, 24, c => Controls.Mark(c, Form("M12 4V20M4 12H20"), White, 6)),
        new("minus", 24, 24, c => Controls.Mark(c, Form("M4 12H20"), White, 6)),
        new("arrow_left", 24, 32, c => Controls.Mark(c, Form("M17 5L7 16L17 27"), White, 6)),
        new("arrow_right", 24, 32, c => Controls.Mark(c, Form("M7 5L17 16L7 27"), White, 6)),
        new("arrow_up", 32, 24, c => Controls.Mark(c, Form("M5 17L16 7L27 17"), White, 6)),
        new("arrow_down", 32, 24, c => Controls.Mark(c, Form("M5 7L16 17L27 7"), White, 6)),
        new("pointer", 40, 46, c => c.Solid(Form("M20 46L0 20H11V0H29V20H40Z"), Gold)),
        new("better", 20, 22, c => c.Solid(Form("M10 1L20 12H14V21H6V12H0Z"), Better, 2.5f)),
        new("worse", 20, 22, c => c.Solid(Form("M10 21L0 10H6V1H14V10H20Z"), Worse, 2.5f)),
        new("star", 32, 32, c => c.Solid(Round(Star(16, 17, 17.5f), 3), Gold, 3)),
        new("star_off", 32, 32, EmptyStar),
        .. Grades.Select(tone => new Picture("gem_" + tone, 24, 22, c => c.Solid(Diamond(12, 11, 10, 9), Tone(tone).Base, 3))),
        new("diamond", 18, 24, c => c.Solid(Diamond(9, 12, 7, 10), Gold, 3)),

        new("glow", 128, 128, RoundGlow),
        new("ring", 128, 128, Ring),
        new("rays", 256, 256, Rays),
        new("spark", 48, 48, GlowingSpark),
        new("slash", 200, 72, Slash),
        new("hit_burst", 180, 150, c => c.At(90, 75, () => HitBurst(c), turn: -6)),
        new("aim_corner", 44, 44, AimCorner),
        new("card_slot", 150, 212, CardSlot),
        new("shout_bang", 130, 100, c => c.At(65, 50, () => ShoutBang(c), turn: -8)),
        new("foot_shadow", 120, 22, c => c.Put(Oval(60, 11, 52, 8), Blur(Night.Fade(.75f), 3.5f))),
        new("finger", 56, 64, Finger),

        new("bubble", 80, 60, c => Bubble(c, 80, 60), new(24)),
        new("bubble_tail", 28, 22, BubbleTail),
        .. Kinds.Select(tone => new Picture("intent_" + tone, 92, 42, c => Intent(c, 92, Tone(tone)))),
        new("Speech_Bubble_H135", 58, 42, c => Intent(c, 58, Tone("secondary"))),
        new("Speech_Bubble_H164", 92, 42, c => Intent(c, 92, Tone("attack"))),
    ];

    /// <summary>The tiles under the name by which the equipment screens ask for them:
    /// "Equipment_Normal" to "Equipment_Season".</summary>
    public static IEnumerable<Picture> EquipmentFrames =>
        from grade in Grades
        let name = "Equipment_" + char.ToUpperInvariant(grade[0]) + grade[1..]
        select Picture.Square(name, 80, c => Tile(c, 80, Tone(grade)));

    /// <summary>A star with uneven points, as comics have it behind a blow.</summary>
    private static SKPath Burst(float x, float y, float rx, float ry, int points, float inner)
    {
        // Each point needs two corners, an outer and an inner one: 13 points make 26.
        var p = new SKPoint[points * 2];
        for (int i = 0; i < p.Length; i++)
        {
            // The first corner points straight up, and each step turns by half a point's share;
            // with 13 points that is about 13.8 degrees.
            float angle = MathF.PI * i / points - MathF.PI / 2;
            // Odd corners are the dents. Even ones vary by up to .12 through a sine instead of
            // chance, so the shape is the same on every run: corner 0 reaches 1, corner 2 about
            // .91.
            float reach = i % 2 != 0 ? inner : 1 + .12f * MathF.Sin(i * 2.7f);
            p[i] = new(x + reach * rx * MathF.Cos(angle), y + reach * ry * MathF.Sin(angle));
        }
        return Poly(p);
    }

    /// <summary>The same shape with soft corners.</summary>
    private static SKPath Round(SKPath p, float r)
    {
        // The corner effect is applied to the outline itself, so the result can be outlined,
        // filled and shaded like any other path.
        using var pen = new SKPaint { PathEffect = SKPathEffect.CreateCorner(r) };
        // Round takes over the path it is given and disposes of it once the new one is made.
        // Callers must not use the old path again, and the new one is theirs.
        using (p) return pen.GetFillPath(p)!;
    }

    /// <summary>The glowing square behind every item, skill and piece of equipment.</summary>
    public static void Tile(SKCanvas c, float size, Tone t)
    {
        // The measures follow size, so the tile keeps its proportions. At 80 the corner radius is
        // 13.6, the ink stroke 7.6, the rim 4.8 and the well 70.4 wide.
        using var p = Box(0, 0, size, size, size * .17f);
        c.Shadow(p, 4, 4);
        c.Put(p, Line(Ink, size * .07f + 2));
        c.Put(p, Down(0, size, t.Light, t.Base, t.Dark));

        float rim = size * .06f;
        float mid = size / 2;
        using var well = Box(rim, rim, size - 2 * rim, size - 2 * rim, size * .125f);
        var (glow, middle, corner) = (t.Base.Mix(t.Light, .3f), t.Dark.Mix(t.Base, .25f), t.Dark.Mix(Ink, .55f));
        // The light sits a little above the middle. At 80 its radius is 54.4, just past the lower
        // corners of the well at about 53.3, so the darkest colour is reached there.
        c.Put(well, Radial(mid, mid - size * .06f, size * .68f, glow, middle, corner));
        c.Edge(well, 0, 3, Ink.Fade(.45f), 1);
        c.Edge(p, 0, 1.6f, White.Fade(.8f));
    }

    private static void TileSelect(SKCanvas c)
    {
        using var p = Box(-4, -4, 88, 88, 17);
        // Glow, ink and gold spread to both sides of the box; what falls inwards is erased at the
        // end.
        c.Put(p, Blur(Gold.Fade(.5f), 6));
        c.Put(p, Line(Ink, 9));
        c.Put(p, Line(Gold, 4));

        // The tile itself shows through.
        c.ClipPath(Box(1, 1, 78, 78, 13), SKClipOperation.Intersect, antialias: true);
        // Clear obeys the clip, so it empties the inside to full transparency and leaves the frame
        // alone. The clip is not lifted here, so this must stay the last step.
        c.Clear();
    }

    private static void SlotWithPlus(SKCanvas c)
    {
        Panels.Well(c, 48, 48, 11);
        c.Put(Form("M16 24H32M24 16V32"), Line(Faint.Fade(.55f), 3.5f));
    }

    private static void Badge(SKCanvas c, Tone t)
    {
        using var p = Box(0, 0, 32, 24, 12);
        c.Shadow(p, 2, 2);
        c.Enamel(p, 5, t.Light, t.Base);
    }

    /// <summary>It asks to be looked at.</summary>
    private static void ExclamationMark(SKCanvas c)
    {
        using var p = Oval(13, 13, 12, 12);
        var t = Tone("danger");
        c.Shadow(p, 2, 2);
        c.Enamel(p, 5, t.Light, t.Base);
        // The sign is built from shapes, a tapering stroke and a dot, so it needs no font.
        c.Put(Form("M10.6 5.5H15.4L14.6 14.6H11.4Z"), Flat(White));
        c.Put(Oval(13, 18.2f, 1.9f, 1.9f), Flat(White));
    }

    private static void Orb(SKCanvas c, float x, float y, float r, Tone t)
    {
        using var p = Oval(x, y, r, r);
        // Ink, gold and fill are stacked from wide to narrow. With r 22 the strokes are 8.6 and
        // 4.14 wide, so about 2.1 of gold shows around the orb and 2.2 of ink around that.
        c.Put(p, Line(Ink, r * .3f + 2));
        c.Put(p, Line(Gold, r * .12f + 1.5f));
        // The light starts up and to the left of the middle, and the radius of 1.6 r still reaches
        // the far side of the orb.
        c.Put(p, Radial(x - r * .3f, y - r * .4f, r * 1.6f, t.Light, t.Base, t.Dark));
        c.Put(Oval(x - r * .12f, y - r * .52f, r * .55f, r * .26f), Flat(White.Fade(.55f)));
        c.Edge(p, -r * .16f, -r * .16f, t.Dark.Fade(.5f), r * .06f);
    }

    /// <summary>The ring around a stage's sign on the map.</summary>
    private static void Medallion(SKCanvas c, SKColor rim)
    {
        const float r = 36;
        c.Put(Oval(r, r * 1.9f, r * 1.1f, r * .42f), Blur(Night.Fade(.7f), 6));
        // A darker disc about 5 lower shows under the rim as its thickness. The rim is drawn with
        // a line of 0 so that no outline parts the two.
        c.Solid(Oval(r, r * 1.14f, r, r), rim.Mix(Ink, .45f), 4);
        c.Solid(Oval(r, r, r, r), rim, 0);
        c.Put(Oval(r, r, r * .8f, r * .8f), Line(Ink, 3));
        // The middle is filled with ink, not left open, so a sign laid on it has a dark ground.
        c.Put(Oval(r, r, r * .8f, r * .8f), Flat(Ink));
    }

    private static void EmptyStar(SKCanvas c)
    {
        // The star and its rounding are those of "star", so an empty and a full one can change
        // places without a shift.
        using var p = Round(Star(16, 17, 17.5f), 3);
        c.Put(p, Line(Ink, 6));
        c.Put(p, Down(0, 32, Rgb(0x2A2152), Rgb(0x463A86)));
        c.Edge(p, 0, 2.5f, Night.Fade(.7f), 1);
    }

    /// <summary>
    /// The strength falls quickly at first and reaches zero at 64, the edge of the picture, so no
    /// rim shows.
    /// </summary>
    private static void RoundGlow(SKCanvas c) =>
        c.Put(Oval(64, 64, 64, 64), Radial(64, 64, 64, White, White.Fade(.42f), White.Fade(.12f), White.Fade(0)));

    private static void Ring(SKCanvas c)
    {
        var pen = Line(White, 5);
        // The blur needs room: the stroke ends at 58.5 from the middle, which leaves 5.5 before
        // the edge of the picture.
        pen.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.6f);
        c.Put(Oval(64, 64, 56, 56), pen);
    }

    private static void Rays(SKCanvas c)
    {
        // Sixteen steps of 22.5 degrees close the circle. Each ray is about 10.7 degrees wide, so
        // the gaps are slightly wider than the rays; the extra 6 keeps any ray from standing
        // upright.
        for (int i = 0; i < 16; i++)
        {
            c.At(128, 128, () =>
            {
                var ray = Poly(new(0, 0), new(-12, -128), new(12, -128));
                // The gradient is centred on (0, 0) because At has already moved the origin to the
                // middle of the picture.
                c.Put(ray, Radial(0, 0, 128, White.Fade(.75f), White.Fade(.3f), White.Fade(0)));
            }, turn: i * 22.5f + 6);
        }
    }

    private static void GlowingSpark(SKCanvas c)
    {
        c.Put(Oval(24, 24, 16, 16), Radial(24, 24, 16, White.Fade(.6f), White.Fade(0)));
        c.Put(Spark(24, 24, 23), Flat(White));
    }

    private static void Slash(SKCanvas c)
    {
        using var p = Form("M2 62Q84 -14 198 22Q176 22 158 26Q82 18 2 62Z");
        // The blurred copy goes first, so that the sharp blade lies on top of its own glow.
        c.Put(p, Blur(White.Fade(.55f), 7));
        c.Put(p, Flat(White));
    }

    /// <summary>Behind the number of a heavy blow, and where a blow lands.</summary>
    private static void HitBurst(SKCanvas c)
    {
        // The shape is built around (0, 0); All moves it to (90, 75), the middle of its picture.
        using var big = Round(Burst(0, 0, 82, 62, points: 13, inner: .68f), 4);
        c.Shadow(big, 5, 5, .6f);
        c.Put(big, Line(Ink, 9));
        c.Put(big, Down(-62, 62, Rgb(0xFFB23E), Rgb(0xF0522E), Rgb(0xB01E3C)));
        c.Edge(big, 2, 2.6f, Rgb(0xFFF0C0).Fade(.8f));

        // The same number of points as the large burst makes the spikes of both line up.
        using var mid = Round(Burst(0, 0, 62, 46, points: 13, inner: .7f), 3);
        c.Put(mid, Down(-46, 46, Rgb(0xFFF6C8), Rgb(0xFFC94D)));
    }

    /// <summary>A corner of the frame around a target.</summary>
    private static void AimCorner(SKCanvas c)
    {
        using var p = Limb("M7 38V13Q7 7 13 7H38", 8);
        c.Shadow(p, 2, 2);
        c.Put(p, Line(Ink, 6));
        c.Put(p, Flat(White));
    }

    /// <summary>An empty place for a card.</summary>
    private static void CardSlot(SKCanvas c)
    {
        using var p = Box(2, 2, 146, 208, 15);
        c.Put(p, Flat(Night.Fade(.55f)));

        var pen = Line(Gold, 3.5f);
        // Dashes of 14 alternate with gaps of 11, and the pattern starts 4 into the first dash.
        // The effect has to be set before the pen is used.
        pen.PathEffect = SKPathEffect.CreateDash([14, 11], 4);
        c.Put(p, pen);
    }

    /// <summary>What a heavy card shouts in every language.</summary>
    private static void ShoutBang(SKCanvas c)
    {
        c.Solid(Round(Star(0, 0, 50, points: 11, inner: .66f), 3), Rgb(0xFF7A2E), 5);
        // The inner star has 11 points like the outer one, so an even orange border remains around
        // it.
        c.Put(Round(Star(0, 0, 38, points: 11, inner: .68f), 3), Flat(Gold));
        // Both exclamation marks are a single path of four parts, so they share one outline and
        // fill.
        c.Solid(Form("M-24-26H-6L-10 8H-19ZM-20 14H-9V25H-20ZM4-26H22L17 8H8ZM7 14H18V25H7Z"), White, 4);
    }

    private static void Bubble(SKCanvas c, float w, float h)
    {
        using var p = Box(0, 0, w, h, 20);
        c.Shadow(p, 4, 5, .5f);
        c.Put(p, Line(Ink, 6));
        c.Put(p, Down(0, h, Rgb(0xFFFBF0), Rgb(0xF4E9D8)));
    }

    private static void BubbleTail(SKCanvas c)
    {
        using var p = Form("M2-3H26Q20 6 10 21Q10 8 2-3Z");
        // This is the colour at the foot of Bubble's gradient; change both together, or a seam
        // shows where the tail joins.
        var paper = Rgb(0xF4E9D8);
        c.Put(p, Line(Ink, 5));
        c.Put(p, Flat(paper));
        c.Put(Box(1, -6, 26, 4), Flat(paper));   // over the bubble's outline
    }

    private static void Intent(SKCanvas c, float w, Tone t)
    {
        float mid = w / 2;
        using var body = Box(0, 0, w, 42, 12);
        // The tail starts at 41, one above the foot of the body, so the two overlap. The union is
        // then a single shape, and no line runs between them; the tip hangs 10 below the body.
        using var tail = Poly(new(mid - 9, 41), new(mid + 9, 41), new(mid, 52));
        using var p = body.Op(tail, SKPathOp.Union);

        c.Shadow(p, 4, 4);
        c.Put(p, Line(Ink, 6));
        c.Put(p, Down(0, 42, t.Dark.Mix(Indigo, .2f), t.Dark.Mix(Ink, .55f)));
        c.Put(p, Line(t.Light.Mix(t.Base, .4f), 1.8f));
        c.Put(Box(6, 4, w - 12, 12, 6), Down(4, 16, White.Fade(.12f), White.Fade(0)));
    }

    /// <summary>The glove that shows beginners where to tap.</summary>
    private static void Finger(SKCanvas c)
    {
        using var hand = Form(
            "M14 8C14 2 24 2 24 8V26C26 23 33 24 33 29C35 26 42 27 42 32C44 30 50 31 50 36V46" +
            "C50 57 42 63 32 63C22 63 17 58 13 50L4 36C1 31 8 26 12 31L14 34Z");
        c.Shadow(hand, 4, 3);
        c.Solid(hand, Rgb(0xFFF1DC), 3.5f);
        // The creases between the fingers go on after the glove, whose fill would otherwise cover
        // them.
        c.Put(Form("M24 27V36M33 30V38M42 33V40"), Line(Ink.Fade(.55f), 2.2f));
    }
}
