/*
 * Paints the wheel's parts as separate pictures: one field in three colourings, the ring with its
 * lamps, and the hub. Field draws a single eighth standing on its point, so a full wheel takes
 * eight copies, each turned by another 45 degrees around that point.
 */
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Places;

/// <summary>The wheel of the month: eight fields that turn inside a ring of lamps.</summary>
internal static class Wheel
{
    /// <summary>
    /// The two belong together: half an eighth is 22.5 degrees, and 196 * sin(22.5°) is 75. Change
    /// one alone and the arc no longer meets the picture's sides.
    /// </summary>
    private const float Radius = 196, Half = 75;   // half a field's width at the rim

    public static IEnumerable<Picture> Parts =>
    [
        Field("wheel_field_1", Tone("secondary").Base, Tone("secondary").Dark), Field("wheel_field_2", Rgb(0xB8457A), Plum), Field("wheel_field_on", Gold, Tone("accent").Base),
        new("wheel_ring", 440, 440, Ring),
        new("wheel_hub", 84, 84, c =>
        {
            c.Shadow(Oval(42, 42, 40, 40), 5, 5); c.Solid(Oval(42, 42, 40, 40), Gold, 4); c.Put(Oval(42, 42, 27, 27), Line(Ink, 4));
            c.Put(Oval(42, 42, 27, 27), Radial(42, 34, 34, Cream, Rgb(0xFFC66B), Tone("accent").Dark));
        }),
    ];

    /// <summary>An eighth of the wheel. Its point lies in the middle of the lower edge.</summary>
    private static Picture Field(string name, SKColor light, SKColor dark) => new(name, Half * 2, Radius, c =>
    {
        // The arc runs from 247.5 to 292.5 degrees, evenly around straight up. ArcTo draws the
        // first side from the point, and Close the second.
        using var field = Built(b => { b.MoveTo(Half, Radius); b.ArcTo(new SKRect(Half - Radius, 0, Half + Radius, Radius * 2), 247.5f, 45, false); b.Close(); });
        c.Put(field, Radial(Half, Radius, Radius, dark, light.Mix(dark, .35f), light));
        c.Edge(field, 0, 5, White.Fade(.25f), 1.5f);
        c.Put(field, Line(Ink, 4));
    });

    private static void Ring(SKCanvas c)
    {
        const float mid = 220, r = 206;
        using var ring = Oval(mid, mid, r, r).Thick(24);
        c.Shadow(ring, 8, 9); c.Put(ring, Line(Ink, 8));
        c.Put(ring, Ramp(new(30, 10), new(400, 430), Gold.Mix(WarmLight, .4f), Gold, Tone("accent").Dark));
        c.Edge(ring, 2, 2.5f, WarmLight.Fade(.6f), .5f);
        for (int i = 0; i < 16; i++)
        {
            // The half step puts the first lamp at 11.25 degrees.
            float a = MathF.PI * (i + .5f) / 8, x = mid + r * MathF.Cos(a), y = mid + r * MathF.Sin(a);
            c.Put(Oval(x, y, 6.5f, 6.5f), Line(Ink, 3)); c.Put(Oval(x, y, 6.5f, 6.5f), Flat(i % 2 == 0 ? Cream : Rgb(0xFFB65C)));
        }
    }
}
