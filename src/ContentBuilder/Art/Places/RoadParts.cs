using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Places;

/// <summary>What the road of a run is laid from, and what stands beside it.</summary>
internal static class RoadParts
{
    public const int Length = 360, Width = 104;
    /// <summary>Cobbles lie in rows of four and three in turn, at even distances.</summary>
    private const int RowPitch = 18;

    public static IEnumerable<Picture> All =>
    [
        new("road", Length, Width, Cobbles),
        new("lamp_lit", 60, 126, c => Lamp(c, lit: true)),
        new("lamp_dark", 60, 126, c => Lamp(c, lit: false)),
        new("lamp_pool", 240, 100, c => { c.Translate(120, 50); c.Scale(1, .42f); c.Put(Oval(0, 0, 118, 118), Radial(0, 0, 118, Rgb(0xFFC46A).Fade(.62f), Rgb(0xFFA64A).Fade(.2f), Rgb(0xFF9A3A).Fade(0))); }),
        new("camp", 200, 96, c => { c.At(142, 90, () => Stops.Tent(c), scale: .4f); c.At(40, 92, () => Stops.Fire(c), scale: .34f); }),
        new("truck", 166, 100, c => c.At(83, 96, () => Stops.Truck(c), scale: .27f)),
        // The night that still lies ahead falls within a fifth of the picture, and lies on the land more than on the sky.
        new("night", 256, 64, Dark),
    ];

    /// <summary>One piece, in greys that the game tints warm or cold. Both ends fit together, and go on a little beyond.</summary>
    private static void Cobbles(SKCanvas c)
    {
        const float mid = Width / 2f;
        void Band(float width, SKColor color, float dy, float blur = 0) => c.Put(Box(-20, mid + dy - width / 2, Length + 40, width), blur > 0 ? Blur(color, blur) : Flat(color));
        Band(88, Night.Fade(.45f), 6, 5);
        Band(78, Rgb(0x4E4856), 5);
        Band(70, Rgb(0xB0A8A4), 0);
        Band(40, Rgb(0xCFC8C2), -2, 6);
        for (int row = -1; row <= Length / RowPitch; row++)
        {
            var r = new Random((row + Length / RowPitch) % (Length / RowPitch) + 7);
            foreach (float across in row % 2 == 0 ? new[] { -27f, -9, 9, 27 } : new[] { -18f, 0, 18 })
            {
                float x = row * RowPitch + r.NextSingle() * 3 - 1.5f, y = mid + across * .96f + r.NextSingle() * 2 - 1, w = 7.6f + r.NextSingle() * 1.8f;
                var stone = Rgb(0xF2F0EE).Mix(Rgb(0xCBC2C0), r.NextSingle() * .8f);
                c.Put(Oval(x, y + 1.8f, w, 5.6f), Flat(Rgb(0x6A5C66).Fade(.75f)));
                c.Put(Oval(x, y, w, 5.2f), Flat(stone));
                c.Put(Oval(x - 1.5f, y - 1.6f, w * .55f, 1.6f), Flat(White.Fade(.7f)));
            }
        }
        var grass = new Random(3);
        for (int x = 12; x < Length - 12; x += 42)
            c.Put(Form("M-6 0Q-5-7-9-12Q-3-8-1-1Q0-10 2-15Q4-8 3-1Q6-8 11-10Q7-5 6 0Z").Moved(x + grass.NextSingle() * 14, mid + (grass.Next(2) == 0 ? -34 : 40) + grass.NextSingle() * 4, .7f + grass.NextSingle() * .6f), Flat(Rgb(0x3A3446)));
    }

    /// <summary>Its foot stands on the lower edge.</summary>
    private static void Lamp(SKCanvas c, bool lit)
    {
        const float x = 14, y = 122;
        var iron = lit ? Rgb(0x5A4A86) : Rgb(0x39397A);
        c.Put(Oval(x, y + 2, 15, 4), Blur(Night.Fade(.7f), 3));
        c.Solid(Box(x - 9, y - 9, 18, 9, 3), iron, 2.6f);
        c.Solid(Box(x - 3.4f, y - 116, 6.8f, 110, 3), iron, 2.6f);
        using (var arm = Form("M0-112Q4-124 17-122V-112").Moved(x, y)) { c.Put(arm, Line(Ink, 8.5f)); c.Put(arm, Line(iron.Mix(WarmLight, .2f), 3.6f)); }
        c.Solid(Form("M-9-96H9L12-72H-12Z").Moved(x + 17, y), lit ? Rgb(0xFFD65C) : Rgb(0x4C56A0), 2.6f);
        if (lit) c.Put(Oval(x + 17, y - 83, 5, 8), Blur(White, 2));
        c.Solid(Form("M-13-95L0-107L13-95Z").Moved(x + 17, y), lit ? Gold : iron, 2.4f); c.Solid(Box(x + 3, y - 73, 28, 6, 2.5f), lit ? Gold : iron, 2.4f);
    }

    private static void Dark(SKCanvas c)
    {
        c.Put(Box(0, 0, 256, 64), Ramp(new(0, 0), new(256, 0), White.Fade(0), White, White, White, White, White));
        var down = Down(0, 24, White.Fade(0), White);
        down.BlendMode = SKBlendMode.DstIn;
        c.Put(Box(0, 0, 256, 64), down);
    }
}
