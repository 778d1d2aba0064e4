/*
 * Makes a second puppet from a lit one by painting a dark lantern and putting it into the parts
 * whose sprite is named "lantern". Bones, clips and the other parts are shared with the lit
 * puppet.
 */
using System.Numerics;
using SkiaSharp;
using static Vantor.Client.Proto.Brush;
using static Vantor.Client.Proto.Palette;

namespace Vantor.Client.Proto;

/// <summary>The same hero, whose lantern went out.</summary>
public static class Unlit
{
    public static PuppetData Of(PuppetData lit, Theme theme)
    {
        Use(theme);
        using var surface = SKSurface.Create(new SKImageInfo(232, 232, SKColorType.Rgba8888, SKAlphaType.Premul));
        var c = surface.Canvas;
        // Painting is done in units of two pixels, so x = 58 is the middle of the 232 wide image,
        // where the sprite's pivot lies.
        c.Clear(SKColors.Transparent); c.Scale(2);
        float x = 58, y = 26;
        c.Put(Form("M0 0v10").Moved(x, y), Line(Ink, 5));
        c.Solid(Form("M-12 18h24l4 28h-32Z").Moved(x, y), Rgb(0x3B3F78), 3.5f);
        c.Solid(Form("M-15 19L0 6L15 19Z").Moved(x, y), Rgb(0xA98A4A), 3); c.Solid(Box(x - 17, y + 45, 34, 7, 3), Rgb(0xA98A4A), 3);
        var dark = new Sprite("lantern_out", surface.Snapshot(), new SKRect(0, 0, 232, 232), new Vector2(116, 116));
        return new PuppetData { Name = lit.Name, Bones = lit.Bones, Clips = lit.Clips, Height = lit.Height, Parts = [.. lit.Parts.Select(part => part.Sprite.Name == "lantern" ? part with { Sprite = dark } : part)] };
    }
}
