using SkiaSharp;

namespace Vantor.Engine;

public static class Pictures
{
    /// <summary>Writes a picture as PNG and makes the folder for it.</summary>
    public static void Save(SKImage picture, string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var data = picture.Encode(SKEncodedImageFormat.Png, 90);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }
}
