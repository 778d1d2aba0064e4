using SkiaSharp;

namespace Vantor.Desktop;

/// <summary>Proves that a picture that is drawn only where it changed looks as if it were drawn whole (--proof).
/// It draws each one a second time.</summary>
internal sealed class Proof(string folder)
{
    /// <summary>How far soft edges may differ: the processor finds the place in a picture to a sixteenth of a pixel,
    /// counted from where a part begins, and a graphics card rounds the outlines of letters.</summary>
    private const int Rounded = 32;

    private readonly SKBitmap _parts = new(), _whole = new();

    /// <param name="parts">What was drawn just now. All other pixels have to be the very same ones.</param>
    public void Compare(World world, SKSurface picture, IReadOnlyList<SKRectI> parts)
    {
        Read(world, picture, _parts);
        world.DrawAgain(picture.Canvas);
        Read(world, picture, _whole);
        var drawn = _parts.GetPixelSpan();
        var right = _whole.GetPixelSpan();
        int i = drawn.CommonPrefixLength(right);
        while (i < drawn.Length)
        {
            int pixel = i / 4;
            int x = pixel % _whole.Width;
            int y = pixel / _whole.Width;
            bool isRounded = Math.Abs(drawn[i] - right[i]) <= Rounded && parts.Any(part => part.Contains(x, y));
            if (!isRounded)
            {
                Save("proof-parts.png", _parts);
                Save("proof-whole.png", _whole);
                throw new StartException($"What is drawn in parts differs from the whole at {x},{y} ({drawn[i]} for {right[i]}): "
                    + $"see proof-parts.png and proof-whole.png in {folder}");
            }

            // On to the next difference.
            i++;
            i += drawn[i..].CommonPrefixLength(right[i..]);
        }
    }

    private void Save(string name, SKBitmap pixels)
    {
        using var image = SKImage.FromBitmap(pixels);
        Pictures.Save(image, Path.Combine(folder, name));
    }

    private static void Read(World world, SKSurface picture, SKBitmap into)
    {
        var size = new SKImageInfo(world.PixelWidth, world.PixelHeight, SKColorType.Rgba8888, SKAlphaType.Premul);
        if (into.Info != size) into.TryAllocPixels(size);
        picture.ReadPixels(size, into.GetPixels(), into.RowBytes, 0, 0);
    }
}
