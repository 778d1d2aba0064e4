using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Places;

/// <summary>Pictures without any shape.</summary>
internal static class PureLight
{
    /// <summary>It turns in the hall's gate. Its arms end softly, so it needs no frame.</summary>
    public static Picture Swirl => Picture.Square("gate_swirl", 300, c =>
    {
        for (int arm = 0; arm < 6; arm++)
        {
            for (int i = 4; i < 60; i++)
            {
                float angle = i * .085f + arm * MathF.PI / 3;
                float away = 8 + i * 2.1f;
                float size = 4 + i * .2f;
                float strength = MathF.Sin(MathF.PI * i / 60);
                var drop = Oval(150 + away * MathF.Cos(angle), 150 + away * MathF.Sin(angle), size, size);
                c.Put(drop, Blur(Rgb(0xFFF3D0).Fade(.13f * strength), 5));
            }
        }
        c.Put(Oval(150, 150, 34, 34), Blur(Rgb(0xFFFBE8).Fade(.8f), 16));
    });

    /// <summary>What still lies ahead on the road.
    /// It falls within a fifth of the picture, and lies on the land more than on the sky.</summary>
    public static Picture Night => new("night", 256, 64, c =>
    {
        c.Put(Box(0, 0, 256, 64), Ramp(new(0, 0), new(256, 0), White.Fade(0), White, White, White, White, White));

        var down = Down(0, 24, White.Fade(0), White);
        down.BlendMode = SKBlendMode.DstIn;
        c.Put(Box(0, 0, 256, 64), down);
    });
}
