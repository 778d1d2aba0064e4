using SkiaSharp;
using Vantor.ContentBuilder.Build;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Art;

/// <summary>Copies of all atlases at half their size: what the game draws from while its window shows no more. Figures stand large and stay whole.</summary>
public static class Halves
{
    public static void Write(Workshop shop)
    {
        var folder = Path.Combine(shop.Output, "atlas");
        if (!Directory.Exists(folder)) return;
        Parallel.ForEach(Directory.GetFiles(folder, "Atlas_*.json"), table =>
        {
            var whole = Path.ChangeExtension(table, ".png");
            shop.Make("atlas/" + Path.GetFileName(Sheet.HalfOf(whole)), [whole], "1", target => Write(whole, target));
        });
    }

    // Each sample lies between four pixels and is their middle.
    private static void Write(string whole, string target)
    {
        using var painted = SKBitmap.Decode(whole);
        using var half = new SKBitmap(new SKImageInfo(painted.Width / 2, painted.Height / 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(half))
        using (var image = SKImage.FromBitmap(painted))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Scale(.5f);
            canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        }
        SpriteSheet.Save(half, target);
    }
}
