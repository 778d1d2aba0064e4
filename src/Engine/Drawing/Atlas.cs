using System.Numerics;
using System.Text.Json;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>A finished picture, usually a part of a larger one. Sizes are canvas units; the pixels are finer.</summary>
public sealed record Sprite(string Name, SKImage Image, SKRect Source, Vector2 Size, Padding Border = default)
{
    public bool HasBorder => Border != default;
}

/// <summary>Many sprites in one picture. The file beside it says where each lies:
/// {"scale": 2, "sprites": {"panel": {"x": 0, "y": 0, "w": 128, "h": 128, "border": [24, 24, 24, 24]}}}, in pixels but for the border.</summary>
public sealed class Atlas : IDisposable
{
    private readonly Dictionary<string, Sprite> _sprites = [];
    private readonly SKImage _image;

    public string Name { get; }
    public IReadOnlyCollection<string> Names => _sprites.Keys;

    /// <summary>The sprite of that name, or none.</summary>
    public Sprite? this[string name] => _sprites.GetValueOrDefault(name);

    private Atlas(string name, SKImage image, JsonElement data)
    {
        (Name, _image) = (name, image);
        float scale = data.GetProperty("scale").GetSingle();
        foreach (var entry in data.GetProperty("sprites").EnumerateObject())
        {
            float N(string key) => entry.Value.GetProperty(key).GetSingle();
            var border = entry.Value.TryGetProperty("border", out var b) ? new Padding(b[0].GetSingle(), b[1].GetSingle(), b[2].GetSingle(), b[3].GetSingle()) : default;
            _sprites[entry.Name] = new(entry.Name, image, SKRect.Create(N("x"), N("y"), N("w"), N("h")), new Vector2(N("w"), N("h")) / scale, border);
        }
    }

    /// <summary>Reads "folder/name.json" with the picture of the same name; none when there is no such atlas.</summary>
    public static Atlas? Load(string folder, string name)
    {
        var table = Path.Combine(folder, name + ".json");
        if (!File.Exists(table)) return null;
        var picture = File.Exists(Path.Combine(folder, name + ".webp")) ? name + ".webp" : name + ".png";
        using var encoded = SKImage.FromEncodedData(Path.Combine(folder, picture)) ?? throw new InvalidDataException($"'{picture}' is no picture");
        using var json = JsonDocument.Parse(File.ReadAllBytes(table));
        return new(name, encoded.ToRasterImage(true), json.RootElement);
    }

    public void Dispose() => _image.Dispose();
}
