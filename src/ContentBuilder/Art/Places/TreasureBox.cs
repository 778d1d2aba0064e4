/*
 * Paints two cabinets, one per tone, as a body and separate doors that share one set of measures.
 * Body leaves a lit opening at DoorX, DoorY, and Door paints either leaf in the space of the pair,
 * 220 by 230, which its callers shift. Closed moves the pair onto the opening, while Pieces moves
 * a single leaf to the origin of its own picture.
 */
using SkiaSharp;
using Vantor.Engine;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Places;

/// <summary>The cabinet that holds what one draws, in pieces that open: "ff" are the fronts of its two doors, "bf" their backs.</summary>
internal static class TreasureBox
{
    /// <summary>
    /// The doors must fill the opening: two leaves of 110 from 40 end at 260, which leaves 40 on
    /// the right of 300 as well.
    /// </summary>
    private const float W = 300, H = 360, DoorX = 40, DoorY = 78, DoorW = 110, DoorH = 230;

    public static IEnumerable<Picture> All => [Closed("box_treasure", "secondary"), Closed("box_hero", "legend"), .. Pieces("01", "secondary"), .. Pieces("02", "legend")];

    /// <param name="number">Two digits, as the screen asks for them.</param>
    private static IEnumerable<Picture> Pieces(string number, string tone)
    {
        var t = Tone(tone);
        yield return new("Box_" + number, W, H, c => Body(c, t));
        yield return Picture.Square("Box_Icon_" + number, 96, c => { c.Solid(Oval(48, 48, 42, 42), Gold, 5); c.Solid(Oval(48, 48, 32, 32), t.Dark, 3); c.Emblem("lantern-flame", 48, 48, 52, Tone("gold")); });
        yield return new("Box_Door_" + number, DoorW * 2, DoorH, c => { Door(c, t, 0, front: true); Door(c, t, 1, front: true); });
        for (int side = 0; side < 2; side++)
        {
            // A copy for each turn: the painters run after the loop has moved on, and sharing side
            // itself they would see its last value, 2.
            int s = side;
            yield return new($"Box_Door_ff{side + 1}_{number}", DoorW, DoorH, c => { c.Translate(-s * DoorW, 0); Door(c, t, s, front: true); });
            yield return new($"Box_Door_bf{side + 1}_{number}", DoorW, DoorH, c => { c.Translate(-s * DoorW, 0); Door(c, t, s, front: false); });
        }
    }

    /// <summary>The cabinet closed, for the shop.</summary>
    private static Picture Closed(string name, string tone) => new(name, W, H, c =>
    {
        var t = Tone(tone);
        Body(c, t); c.At(DoorX, DoorY, () => { Door(c, t, 0, front: true); Door(c, t, 1, front: true); });
        // The medallion sits on the seam, as DoorX + DoorW and W / 2 are both 150, and comes last
        // to cover both leaves.
        c.Solid(Oval(W / 2, DoorY + 112, 40, 40), Gold, 5); c.Solid(Oval(W / 2, DoorY + 112, 30, 30), t.Dark, 3); c.Emblem("lantern-flame", W / 2, DoorY + 112, 48, Tone("gold"));
    });

    private static void Body(SKCanvas c, Tone t)
    {
        c.Put(Oval(W / 2, H - 4, 160, 14), Blur(Night.Fade(.75f), 7));
        foreach (float x in new[] { 34f, W - 34 }) c.Solid(Form("M-18-36H18L12 0H-12Z").Moved(x, H - 4), Gold, 5);
        c.Solid(Form("M18 58C30 20 90 34 150 4C210 34 270 20 282 58V322C282 336 272 342 260 342H40C28 342 18 336 18 322Z"), t.Base.Mix(Rgb(0x7A4A34), .45f), 7);
        c.Put(Form("M34 64C50 42 100 48 150 24C200 48 250 42 266 64"), Line(Gold, 5)); c.Solid(Diamond(150, 46, 12, 15), Tone("health").Base, 4);
        using var inside = Box(DoorX, DoorY, DoorW * 2, DoorH, 8);
        c.Put(inside, Line(Ink, 10)); c.Put(inside, Line(Gold, 5)); c.Put(inside, Radial(W / 2, DoorY + 120, 190, White, Rgb(0xFFF0B0), Rgb(0xFFB64A), Rgb(0x8A3A6A)));
        // Twelve rays, 30 degrees apart. Their 220 is more than the 163 or so to the farthest
        // corner, so the clip ends them.
        c.Inside(inside, () => { for (int i = 0; i < 12; i++) c.At(W / 2, DoorY + 120, () => c.Put(Poly(new(0, 0), new(-16, -220), new(16, -220)), Flat(White.Fade(.2f))), i * 30); });
        c.Edge(inside, 0, 8, Ink.Fade(.5f), 4);
    }

    private static void Door(SKCanvas c, Tone t, int side, bool front)
    {
        float x = side * DoorW;
        using var door = Box(x, 0, DoorW, DoorH, 6); var wood = t.Base.Mix(Rgb(0x8A5A3A), .3f);
        c.Solid(door, front ? wood : wood.Mix(Ink, .35f), 4.5f);
        foreach (float y in new[] { 14f, 124 }) { using var panel = Box(x + 14, y, DoorW - 28, 92, 8); c.Put(panel, Line(Ink.Fade(.55f), 5)); c.Put(panel, Down(y, y + 92, (front ? t.Light : t.Base).Mix(wood, .45f), wood.Mix(Ink, front ? .1f : .4f))); if (front) c.Put(panel, Line(Gold, 2.5f)); }
        // Only fronts have a knob, 10 from the seam: at 100 on the left leaf and 120 on the right.
        if (front) c.Solid(Oval(side == 0 ? DoorW - 10 : DoorW + 10, 118, 7, 7), Gold, 3);
        // Hinges sit on the outer sides and stick out by 4, so the painting goes over the
        // picture's edge.
        foreach (float y in new[] { 36f, 190 }) c.Solid(Box(side == 0 ? -4 : 2 * DoorW - 10, y, 14, 22, 3), Gold, 3);
    }
}
