using System.Numerics;
using System.Text.Json;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>A finished picture, usually a part of a larger one. Sizes are canvas units; the pixels are finer.</summary>
/// <param name="Size">The size of the thing itself, which is what layout works with.</param>
/// <param name="Border">The edges that keep their size when the sprite is stretched.</param>
/// <param name="Bleed">How far ink, shadow and glow reach over the thing's edges.</param>
public sealed record Sprite(string Name, Sheet Sheet, SKRect Source, Vector2 Size, Padding Border = default, Padding Bleed = default) : IDisposable
{
    private IDisposable? _owner;

    public bool HasBorder => Border != default;

    /// <summary>Draws the thing into a box; its shadow falls outside. Without a border it is stretched as a whole.
    /// With one it keeps its edges; a bar, which has edges at two sides only, grows with the box's thickness so that its ends stay round.</summary>
    public void Draw(Painter p, SKRect box, SKPaint paint)
    {
        if (!HasBorder)
        {
            var (x, y) = (box.Width / Size.X, box.Height / Size.Y);
            p.Picture(this, new(box.Left - Bleed.Left * x, box.Top - Bleed.Top * y, box.Right + Bleed.Right * x, box.Bottom + Bleed.Bottom * y), paint);
            return;
        }
        float zoom = Border.Down == 0 ? box.Height / Size.Y : Border.Across == 0 ? box.Width / Size.X : 1;
        var all = new SKRect(box.Left - Bleed.Left * zoom, box.Top - Bleed.Top * zoom, box.Right + Bleed.Right * zoom, box.Bottom + Bleed.Bottom * zoom);

        // A lattice keeps its edges at one pixel to one unit, so the canvas is made as fine as the picture.
        float fine = Source.Width / (Size.X + Bleed.Across);
        var (image, source) = Sheet.For(Source, p.Zoom * zoom / fine, stretched: true, p);
        bool isHalf = source.Width < Source.Width;
        if (isHalf) fine /= 2;
        ref var lattice = ref isHalf ? ref _halfLattice : ref _lattice;
        if (lattice?.Bounds is not { } bounds || bounds.Left != (int)source.Left || bounds.Top != (int)source.Top) lattice = Lattice(source, fine);
        float pixels = fine / zoom;
        p.Canvas.Save();
        p.Canvas.Scale(1 / pixels);
        p.Canvas.DrawImageLattice(image, lattice.Value, new SKRect(all.Left * pixels, all.Top * pixels, all.Right * pixels, all.Bottom * pixels), SKFilterMode.Linear, paint);
        p.Canvas.Restore();
    }

    /// <summary>The pixels for what becomes <paramref name="scale"/> times as large on the screen as it was painted, and where in them the sprite lies.</summary>
    public (SKImage Image, SKRect Source) Pixels(float scale, Painter p) => Sheet.For(Source, scale, stretched: false, p);

    /// <summary>The same without a screen: the smallest there is.</summary>
    public (SKImage Image, SKRect Source) Smallest => Sheet.Smallest(Source);

    private SKLattice? _lattice, _halfLattice;

    private SKLattice Lattice(SKRect source, float fine) => new()
    {
        Bounds = SKRectI.Round(source),
        // Along its thickness a bar is one piece: a cut through the ink at its edge would show when it stands askew.
        XDivs = Border.Across == 0 ? [(int)source.Left] : Cuts(source.Left, source.Right, (Border.Left + Bleed.Left) * fine, (Border.Right + Bleed.Right) * fine),
        YDivs = Border.Down == 0 ? [(int)source.Top] : Cuts(source.Top, source.Bottom, (Border.Top + Bleed.Top) * fine, (Border.Bottom + Bleed.Bottom) * fine),
    };

    // Fixed, stretched, fixed. A cut at the very end is not allowed, and not needed.
    private static int[] Cuts(float start, float end, float first, float last)
    {
        int near = (int)MathF.Round(start + first), far = (int)MathF.Round(end - last);
        return far < (int)end ? [near, Math.Max(far, near + 1)] : [near];
    }

    /// <summary>Reads a large picture that has a file of its own: an atlas with nothing else in it.</summary>
    public static Sprite? Load(string folder, string name)
    {
        var alone = Atlas.Load(folder, name);
        var sprite = alone?[name];
        if (sprite == null) alone?.Dispose(); else sprite._owner = alone;
        return sprite;
    }

    /// <summary>Frees a picture that was loaded by itself; sprites of an atlas go with it.</summary>
    public void Dispose() => _owner?.Dispose();
}

/// <summary>Many sprites in one picture. The file beside it says where each lies:
/// {"scale": 2, "sprites": {"panel": {"x": 0, "y": 0, "w": 128, "h": 128, "border": [24, 24, 24, 24], "bleed": [4, 4, 4, 12]}}},
/// in pixels but for border and bleed.</summary>
public sealed class Atlas : IDisposable
{
    private readonly Dictionary<string, Sprite> _sprites = [];
    private readonly Sheet _sheet;

    public string Name { get; }
    public IReadOnlyCollection<string> Names => _sprites.Keys;

    /// <summary>The sprite of that name, or none.</summary>
    public Sprite? this[string name] => _sprites.GetValueOrDefault(name);

    private Atlas(string name, Sheet sheet, JsonElement data)
    {
        (Name, _sheet) = (name, sheet);
        float scale = data.GetProperty("scale").GetSingle();
        foreach (var entry in data.GetProperty("sprites").EnumerateObject())
        {
            float N(string key) => entry.Value.GetProperty(key).GetSingle();
            Padding Edges(string key) => entry.Value.TryGetProperty(key, out var e) ? new(e[0].GetSingle(), e[1].GetSingle(), e[2].GetSingle(), e[3].GetSingle()) : default;
            var bleed = Edges("bleed");
            var size = new Vector2(N("w"), N("h")) / scale - new Vector2(bleed.Across, bleed.Down);
            _sprites[entry.Name] = new(entry.Name, sheet, SKRect.Create(N("x"), N("y"), N("w"), N("h")), size, Edges("border"), bleed);
        }
    }

    /// <summary>The address by which an atlas is asked for.</summary>
    public static string Address(string name) => "Assets/Bundles/Sprite/" + name + ".spriteatlas";

    /// <summary>Reads "folder/name.json" with the picture of the same name; none when there is no such atlas.</summary>
    /// <param name="isLarge">Whether the window shows more than half of the painted size.</param>
    public static Atlas? Load(string folder, string name, bool isLarge = true)
    {
        var table = Path.Combine(folder, name + ".json");
        if (!File.Exists(table)) return null;
        var picture = File.Exists(Path.Combine(folder, name + ".webp")) ? name + ".webp" : name + ".png";
        using var json = JsonDocument.Parse(File.ReadAllBytes(table));
        return new(name, new Sheet(Path.Combine(folder, picture), isLarge), json.RootElement);
    }

    public void Dispose() => _sheet.Dispose();
}
