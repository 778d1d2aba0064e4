using SkiaSharp;

namespace Vantor.ContentBuilder.Art.Places;

/// <summary>Large pictures, each in a file of its own: an atlas with one sprite.
/// They are soft enough to be painted a little coarser than the rest.</summary>
internal static class PlacePicture
{
    private const float Scale = 1.5f;

    /// <param name="area">What is kept of the painting, in its own units.</param>
    /// <param name="bleed">How far the picture goes on to the right, under its neighbour, so that no seam shows.</param>
    public static void Write(string file, SKRect area, Action<SKCanvas> paint, float bleed = 0)
    {
        using var pixels = AtlasWriter.Blank((int)((area.Width + bleed) * Scale), (int)(area.Height * Scale));
        using (var canvas = new SKCanvas(pixels))
        {
            canvas.Scale(Scale);
            canvas.Translate(-area.Left, -area.Top);
            paint(canvas);
        }

        var name = Path.GetFileNameWithoutExtension(file);
        var whole = AtlasWriter.Encode(pixels, AsWebp);
        var small = AtlasWriter.Small(pixels, Scale, AsWebp);
        AtlasWriter.Write(file, Scale, [new([name], pixels.Info.Size, Border: default, Bleed: new(0, 0, bleed, 0), whole, small)]);
    }

    private static bool AsWebp(SKPixmap pixels, Stream to) =>
        pixels.Encode(to, new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 90));

    public static void WriteWhole(string file, Drawing place) => Write(file, place.Area, c => c.Paint(place));

    /// <summary>A landscape in two halves, as the screens of chapters load them: NAME_L and NAME_R.</summary>
    public static void WriteHalves(string fileOfLeft, Drawing place)
    {
        var (all, half) = (place.Area, place.Area.Width / 2);
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(all).Paint(place);
        using var whole = recorder.EndRecording();

        var left = SKRect.Create(all.Left, all.Top, half, all.Height);
        var right = SKRect.Create(all.Left + half, all.Top, half, all.Height);
        Write(fileOfLeft, left, c => c.DrawPicture(whole), bleed: 2);
        Write(fileOfLeft.Replace("_L.json", "_R.json"), right, c => c.DrawPicture(whole));
    }
}
