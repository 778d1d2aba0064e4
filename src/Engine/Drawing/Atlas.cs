using System.Numerics;
using System.Text.Json;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>A finished picture. Sizes are canvas units; the pixels are finer.</summary>
/// <param name="Size">The size of the thing itself, which is what layout works with.</param>
/// <param name="Border">The edges that keep their size when the sprite is stretched.</param>
/// <param name="Bleed">How far ink, shadow and glow reach over the thing's edges.</param>
public sealed record Sprite(string Name, Pixels Pixels, Vector2 Size, Padding Border = default, Padding Bleed = default)
{
    public bool HasBorder => Border != default;

    /// <summary>Draws the thing into a box; its shadow falls outside. Without a border it is stretched as a whole.
    /// With one it keeps its edges; a bar, which has edges at two sides only, grows with the box's thickness
    /// so that its ends stay round.</summary>
    public void Draw(Painter p, SKRect box, Brush brush)
    {
        if (!HasBorder)
        {
            p.Picture(this, WithBleed(box, box.Width / Size.X, box.Height / Size.Y), brush);
            return;
        }

        float zoom = 1;
        if (Border.Down == 0) zoom = box.Height / Size.Y;
        else if (Border.Across == 0) zoom = box.Width / Size.X;
        var all = WithBleed(box, zoom, zoom);

        // A lattice keeps its edges at one pixel to one unit, so the canvas is made as fine as the picture.
        float width = Size.X + Bleed.Across;
        var image = Pixels.For(p.Zoom * zoom * width / Pixels.Width, p, stretched: true);
        float pixelsToUnit = image.Width / width;
        float scale = pixelsToUnit / zoom;
        var to = new SKRect(all.Left * scale, all.Top * scale, all.Right * scale, all.Bottom * scale);

        // The small and the whole pixels may be drawn in one frame.
        bool isWhole = image.Width == Pixels.Width;
        var cuts = isWhole ? _cuts ??= CutsOf(image, pixelsToUnit) : _smallCuts ??= CutsOf(image, pixelsToUnit);

        p.Canvas.Save();
        p.Canvas.Scale(1 / scale, 1 / scale);
        p.Canvas.DrawImageLattice(image, cuts, to, brush);
        p.Canvas.Restore();
    }

    private SKRect WithBleed(SKRect box, float x, float y) => new(
        box.Left - Bleed.Left * x,
        box.Top - Bleed.Top * y,
        box.Right + Bleed.Right * x,
        box.Bottom + Bleed.Bottom * y);

    private Cuts? _cuts, _smallCuts;

    // Along its thickness a bar is one piece: a cut through the ink at its edge would show when it stands askew.
    private Cuts CutsOf(SKImage image, float pixelsToUnit)
    {
        int[] across = [0], down = [0];
        if (Border.Across != 0) across = Along(image.Width, Border.Left + Bleed.Left, Border.Right + Bleed.Right, pixelsToUnit);
        if (Border.Down != 0) down = Along(image.Height, Border.Top + Bleed.Top, Border.Bottom + Bleed.Bottom, pixelsToUnit);
        return new(across, down);
    }

    // Fixed, stretched, fixed. A cut at the very end is not allowed, and not needed.
    private static int[] Along(int length, float first, float last, float pixelsToUnit)
    {
        int near = (int)MathF.Round(first * pixelsToUnit);
        int far = (int)MathF.Round(length - last * pixelsToUnit);
        return far < length ? [near, Math.Max(far, near + 1)] : [near];
    }

    /// <summary>A large picture that has a file of its own: an atlas with nothing else in it.</summary>
    public static Sprite? Load(string folder, string name) => Atlas.Load(folder, name)?[name];
}

/// <summary>Many sprites in one file, of which only those that are drawn come into memory.
/// The table beside it says where each lies: {"scale": 2, "sprites": {"panel":
/// {"w": 128, "h": 128, "at": 0, "whole": 5120, "small": 2048, "border": [24, 24, 24, 24], "bleed": [4, 4, 4, 12]}}}.
/// "w" and "h" are the painted pixels; encoded, they take "whole" bytes from "at" on,
/// and after them the small copy takes "small" bytes.</summary>
public sealed class Atlas
{
    private readonly Dictionary<string, Sprite> _sprites = [];

    public string Name { get; }

    /// <summary>The sprite of that name, or none.</summary>
    public Sprite? this[string name] => _sprites.GetValueOrDefault(name);

    private Atlas(string name, string file, JsonElement data)
    {
        Name = name;
        float scale = data.GetProperty("scale").GetSingle();
        var shared = new Dictionary<long, Pixels>(); // some pictures have several names
        foreach (var entry in data.GetProperty("sprites").EnumerateObject())
        {
            int width = Number("w");
            int height = Number("h");
            int whole = Number("whole");
            int small = Number("small");
            long at = entry.Value.GetProperty("at").GetInt64();
            if (!shared.TryGetValue(at, out var pixels))
                shared[at] = pixels = new(file, width, height, scale, (at, whole), (at + whole, small));

            var bleed = Edges("bleed");
            var size = new Vector2(width, height) / scale - new Vector2(bleed.Across, bleed.Down);
            _sprites[entry.Name] = new(entry.Name, pixels, size, Edges("border"), bleed);

            int Number(string key) => entry.Value.TryGetProperty(key, out var n) ? n.GetInt32() : 0;

            Padding Edges(string key) => entry.Value.TryGetProperty(key, out var e)
                ? new(e[0].GetSingle(), e[1].GetSingle(), e[2].GetSingle(), e[3].GetSingle())
                : default;
        }
    }

    /// <summary>The address by which an atlas is asked for.</summary>
    public static string Address(string name) => "Assets/Bundles/Sprite/" + name + ".spriteatlas";

    /// <summary>The file with the pixels, beside the table.</summary>
    public static string PixelsOf(string table) => Path.ChangeExtension(table, ".pixels");

    /// <summary>Reads "folder/name.json"; none when there is no such atlas.</summary>
    public static Atlas? Load(string folder, string name)
    {
        var table = Path.Combine(folder, name + ".json");
        if (!File.Exists(table)) return null;
        using var json = JsonDocument.Parse(File.ReadAllBytes(table));
        return new(name, PixelsOf(table), json.RootElement);
    }
}
