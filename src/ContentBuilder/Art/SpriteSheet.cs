using System.Text.Json;
using SkiaSharp;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Art;

/// <summary>One picture to be painted: its size in canvas units, the edges that keep their size when it is stretched, and the painter,
/// who finds (0, 0) in the upper left corner and may paint over the edges.</summary>
public sealed record Picture(string Name, float Width, float Height, Action<SKCanvas> Paint, Padding Border = default)
{
    /// <summary>More names for the same picture.</summary>
    public string[] Also { get; init; } = [];

    public static Picture Square(string name, float size, Action<SKCanvas> paint) => new(name, size, size, paint);
}

/// <summary>A picture's pixels, cut to what is painted, and where their upper left corner lies from the thing's own.</summary>
public sealed record Cut(Picture Picture, SKBitmap Pixels, int X, int Y);

/// <summary>Paints pictures at twice their size and packs them into one atlas.</summary>
public static class SpriteSheet
{
    public const int Scale = 2;
    /// <summary>Pixels between sprites, so that a shrunk atlas does not mix neighbours.</summary>
    private const int Gap = 12;

    public static void Write(string folder, string name, IEnumerable<Picture> pictures)
    {
        var cuts = pictures.AsParallel().AsOrdered().Select(p => Paint(p, room: 64)).ToList();
        try { Write(folder, name, cuts, own: true); }
        finally { foreach (var cut in cuts) cut.Pixels.Dispose(); }
    }

    /// <param name="own">Sprites know the size of their thing. Off: a sprite is just its pixels, as puppets want it.</param>
    public static void Write(string folder, string name, IReadOnlyList<Cut> cuts, bool own)
    {
        var (places, width, height) = Pack(cuts);
        using var sheet = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(sheet))
            for (int i = 0; i < cuts.Count; i++) canvas.DrawBitmap(cuts[i].Pixels, places[i].X, places[i].Y, SKSamplingOptions.Default);
        Directory.CreateDirectory(folder);
        Save(sheet, Path.Combine(folder, name + ".png"));

        using var file = File.Create(Path.Combine(folder, name + ".json"));
        using var json = new Utf8JsonWriter(file, new() { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
        json.WriteStartObject();
        json.WriteNumber("scale", Scale);
        json.WriteStartObject("sprites");
        foreach (var (cut, place) in cuts.Zip(places))
            foreach (var spriteName in cut.Picture.Also.Prepend(cut.Picture.Name))
            {
                var (thing, pixels) = (cut.Picture, cut.Pixels);
                json.WriteStartObject(spriteName);
                json.WriteNumber("x", place.X); json.WriteNumber("y", place.Y); json.WriteNumber("w", pixels.Width); json.WriteNumber("h", pixels.Height);
                if (thing.Border != default) Edges("border", thing.Border);
                const float k = Scale;
                if (own) Edges("bleed", new(-cut.X / k, -cut.Y / k, (cut.X + pixels.Width) / k - thing.Width, (cut.Y + pixels.Height) / k - thing.Height));
                json.WriteEndObject();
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

    public static void Save(SKBitmap pixels, string path)
    {
        using var file = File.Create(path);
        using var pixmap = pixels.PeekPixels();
        // Sub is nearly as small as trying every filter, and several times faster to write and read.
        if (!pixmap.Encode(file, new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 6))) throw new IOException($"can't write '{path}'");
    }

    /// <param name="room">How far, in canvas units, the painter may go over the edges.</param>
    public static Cut Paint(Picture picture, int room)
    {
        int w = (int)MathF.Ceiling(picture.Width + 2 * room) * Scale, h = (int)MathF.Ceiling(picture.Height + 2 * room) * Scale;
        using var all = new SKBitmap(new SKImageInfo(w, h, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(all))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Scale(Scale); canvas.Translate(room, room);
            try { picture.Paint(canvas); }
            catch (Exception e) when (e is not (OutOfMemoryException or DrawingFault)) { throw new InvalidOperationException($"'{picture.Name}': {e.Message}", e); }
        }
        var used = Used(all);
        // Stretched sprites are drawn without smoothed edges, so they bring a clear rim of their own for when they stand askew.
        if (picture.Border != default) used.Inflate(2, 2);
        // Even places and sizes, so that the sheet can be halved.
        used = new(used.Left & ~1, used.Top & ~1, (used.Right + 1) & ~1, (used.Bottom + 1) & ~1);
        var pixels = new SKBitmap(new SKImageInfo(used.Width, used.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(pixels)) { canvas.Clear(SKColors.Transparent); canvas.DrawBitmap(all, -used.Left, -used.Top, SKSamplingOptions.Default); }
        return new(picture, pixels, used.Left - room * Scale, used.Top - room * Scale);
    }

    // What can hardly be seen, such as the far end of a shadow, is not worth its pixels.
    private static SKRectI Used(SKBitmap b)
    {
        const byte faint = 2;
        int left = b.Width, top = b.Height, right = 0, bottom = 0;
        var pixels = b.GetPixelSpan();
        for (int y = 0; y < b.Height; y++)
        {
            var row = pixels.Slice(y * b.RowBytes, b.Width * 4);
            int first = 3; while (first < row.Length && row[first] <= faint) first += 4;
            if (first >= row.Length) continue;
            int last = row.Length - 1; while (row[last] <= faint) last -= 4;
            left = Math.Min(left, first / 4); right = Math.Max(right, last / 4 + 1);
            top = Math.Min(top, y); bottom = y + 1;
        }
        return right == 0 ? new(0, 0, 1, 1) : new(left, top, right, bottom);
    }

    /// <summary>Shelves of falling height, in the width that makes the sheet about square.</summary>
    private static (SKPointI[] Places, int Width, int Height) Pack(IReadOnlyList<Cut> cuts)
    {
        long area = cuts.Sum(c => (long)(c.Pixels.Width + Gap) * (c.Pixels.Height + Gap));
        int width = Math.Max(cuts.Max(c => c.Pixels.Width) + 2 * Gap, (int)Math.Sqrt(area * 1.08) + Gap) & ~1;
        var places = new SKPointI[cuts.Count];
        int x = Gap, y = Gap, shelf = 0;
        foreach (int i in Enumerable.Range(0, cuts.Count).OrderByDescending(i => cuts[i].Pixels.Height).ThenByDescending(i => cuts[i].Pixels.Width))
        {
            var size = cuts[i].Pixels.Info.Size;
            if (x + size.Width + Gap > width) { x = Gap; y += shelf + Gap; shelf = 0; }
            places[i] = new(x, y);
            x += size.Width + Gap; shelf = Math.Max(shelf, size.Height);
        }
        return (places, width, y + shelf + Gap);
    }
}
