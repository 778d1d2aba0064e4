using System.Text.Encodings.Web;
using System.Text.Json;
using SkiaSharp;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Art;

/// <summary>One picture to be painted: its size in canvas units, the edges that keep their size when it is stretched,
/// and the painter, who finds (0, 0) in the upper left corner and may paint over the edges.</summary>
public sealed record Picture(string Name, float Width, float Height, Action<SKCanvas> Paint, Padding Border = default)
{
    /// <summary>More names for the same picture.</summary>
    public string[] Also { get; init; } = [];

    public static Picture Square(string name, float size, Action<SKCanvas> paint) => new(name, size, size, paint);
}

/// <summary>A picture's pixels, cut to what is painted, and where their upper left corner lies from the thing's own.</summary>
public sealed record Cut(Picture Picture, SKBitmap Pixels, int X, int Y);

/// <summary>Paints pictures at twice their size and writes an atlas of them: a table of sprites, and a file with their pixels.</summary>
public static class AtlasWriter
{
    public const int Scale = 2;

    public static void Write(string table, IEnumerable<Picture> pictures)
    {
        var cuts = pictures.AsParallel().AsOrdered().Select(p => Paint(p, room: 64)).ToList();
        Write(table, Scale, cuts.AsParallel().AsOrdered().Select(Sprite));
        foreach (var cut in cuts) cut.Pixels.Dispose();
    }

    /// <summary>The pieces of a figure. They are just their pixels, and have no small copy: figures stand large.</summary>
    public static void WritePieces(string table, IEnumerable<Cut> cuts) =>
        Write(table, Scale, cuts.AsParallel().AsOrdered().Select(Piece));

    private static Entry Piece(Cut cut)
    {
        var whole = Encode(cut.Pixels, AsPng);
        return new([cut.Picture.Name], cut.Pixels.Info.Size, Border: default, Bleed: null, whole, Small: null);
    }

    private static Entry Sprite(Cut cut)
    {
        const float k = Scale;
        var (thing, pixels) = (cut.Picture, cut.Pixels);
        float right = (cut.X + pixels.Width) / k;
        float bottom = (cut.Y + pixels.Height) / k;
        var bleed = new Padding(-cut.X / k, -cut.Y / k, right - thing.Width, bottom - thing.Height);

        string[] names = [thing.Name, .. thing.Also];
        return new(names, pixels.Info.Size, thing.Border, bleed, Encode(pixels, AsPng), Small(pixels, Scale, AsPng));
    }

    /// <summary>A picture as it is stored.</summary>
    /// <param name="Bleed">How far shadow and glow reach over the thing's edges.</param>
    /// <param name="Small">The copy with one pixel to a unit.</param>
    internal sealed record Entry(string[] Names, SKSizeI Size, Padding Border, Padding? Bleed, byte[] Whole, byte[]? Small);

    internal static void Write(string table, float scale, IEnumerable<Entry> entries)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(table)!);
        using var pixels = File.Create(Atlas.PixelsOf(table));
        using var file = File.Create(table);
        using var json = new Utf8JsonWriter(file, new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
        json.WriteStartObject();
        json.WriteNumber("scale", scale);
        json.WriteStartObject("sprites");
        foreach (var entry in entries)
        {
            long at = pixels.Position;
            pixels.Write(entry.Whole);
            pixels.Write(entry.Small);
            foreach (var name in entry.Names)
            {
                json.WriteStartObject(name);
                json.WriteNumber("w", entry.Size.Width);
                json.WriteNumber("h", entry.Size.Height);
                json.WriteNumber("at", at);
                json.WriteNumber("whole", entry.Whole.Length);
                if (entry.Small != null) json.WriteNumber("small", entry.Small.Length);
                if (entry.Border != default) Edges("border", entry.Border);
                if (entry.Bleed is { } bleed) Edges("bleed", bleed);
                json.WriteEndObject();
            }
        }
        json.WriteEndObject();
        json.WriteEndObject();

        void Edges(string key, Padding p)
        {
            json.WriteStartArray(key);
            foreach (float side in new[] { p.Left, p.Top, p.Right, p.Bottom }) json.WriteNumberValue(side);
            json.WriteEndArray();
        }
    }

    // Sub is nearly as small as trying every filter, and several times faster to write and read.
    private static bool AsPng(SKPixmap pixels, Stream to) =>
        pixels.Encode(to, new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 6));

    internal static byte[] Encode(SKBitmap pixels, Func<SKPixmap, Stream, bool> encode)
    {
        using var pixmap = pixels.PeekPixels();
        using var encoded = new MemoryStream();
        return encode(pixmap, encoded) ? encoded.ToArray() : throw new IOException("a picture can't be encoded");
    }

    /// <summary>The copy with one pixel to a unit.</summary>
    internal static byte[] Small(SKBitmap painted, float scale, Func<SKPixmap, Stream, bool> encode)
    {
        using var small = Blank((int)MathF.Round(painted.Width / scale), (int)MathF.Round(painted.Height / scale));
        using (var canvas = new SKCanvas(small))
        using (var image = SKImage.FromBitmap(painted))
        {
            // At half the size each sample lies between four pixels and is their middle.
            var sampling = scale == 2
                ? new SKSamplingOptions(SKFilterMode.Linear)
                : new SKSamplingOptions(SKCubicResampler.Mitchell);
            canvas.DrawImage(image, SKRect.Create(small.Width, small.Height), sampling);
        }
        return Encode(small, encode);
    }

    /// <summary>Clear pixels to paint on.</summary>
    internal static SKBitmap Blank(int width, int height)
    {
        var pixels = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        pixels.Erase(SKColors.Transparent);
        return pixels;
    }

    /// <param name="room">How far, in canvas units, the painter may go over the edges.</param>
    public static Cut Paint(Picture picture, int room)
    {
        using var all = Blank(
            (int)MathF.Ceiling(picture.Width + 2 * room) * Scale,
            (int)MathF.Ceiling(picture.Height + 2 * room) * Scale);
        using (var canvas = new SKCanvas(all))
        {
            canvas.Scale(Scale);
            canvas.Translate(room, room);
            try { picture.Paint(canvas); }
            catch (Exception e) when (e is not (OutOfMemoryException or DrawingFault))
            {
                throw new InvalidOperationException($"'{picture.Name}': {e.Message}", e);
            }
        }

        var used = PaintedPart(all);
        // Stretched sprites are drawn without smoothed edges, so they bring a clear rim of their own for when they stand askew.
        if (picture.Border != default) used.Inflate(2, 2);

        // Even places and sizes, so that it can be halved.
        used = new(EvenBelow(used.Left), EvenBelow(used.Top), EvenAbove(used.Right), EvenAbove(used.Bottom));

        var pixels = Blank(used.Width, used.Height);
        using (var canvas = new SKCanvas(pixels)) canvas.DrawBitmap(all, -used.Left, -used.Top, SKSamplingOptions.Default);
        return new(picture, pixels, used.Left - room * Scale, used.Top - room * Scale);

        static int EvenBelow(int pixel) => pixel & ~1;
        static int EvenAbove(int pixel) => EvenBelow(pixel + 1);
    }

    // What can hardly be seen, such as the far end of a shadow, is not worth its pixels.
    private static SKRectI PaintedPart(SKBitmap all)
    {
        const byte faint = 2;
        int left = all.Width, top = all.Height, right = 0, bottom = 0;
        var pixels = all.GetPixelSpan();
        for (int y = 0; y < all.Height; y++)
        {
            // Four bytes to a pixel, of which the last is its alpha.
            var row = pixels.Slice(y * all.RowBytes, all.Width * 4);
            int first = 3;
            while (first < row.Length && row[first] <= faint) first += 4;
            if (first >= row.Length) continue;

            int last = row.Length - 1;
            while (row[last] <= faint) last -= 4;

            left = Math.Min(left, first / 4);
            right = Math.Max(right, last / 4 + 1);
            top = Math.Min(top, y);
            bottom = y + 1;
        }
        return right == 0 ? new(0, 0, 1, 1) : new(left, top, right, bottom);
    }
}
