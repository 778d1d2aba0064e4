using System.Text.Json;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>Three steps of one colour: lit side, body, shaded side.</summary>
public sealed record Tone(SKColor Light, SKColor Base, SKColor Dark);

/// <summary>The colours, tones and text styles of the whole game, by name. They stand in content/look; the builder paints with the same ones.</summary>
public sealed class Theme
{
    private readonly Dictionary<string, SKColor> _colors = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Tone> _tones = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, TextStyle> _texts = new(StringComparer.OrdinalIgnoreCase);

    public IReadOnlyDictionary<string, SKColor> Colors => _colors;
    public IReadOnlyDictionary<string, Tone> Tones => _tones;
    public IReadOnlyDictionary<string, TextStyle> Texts => _texts;

    public static Theme Of(World world)
    {
        if (world.ServiceOrNone<Theme>() is { } known) return known;
        var theme = Read(world.Assets.PathOf("look/theme.json"));
        world.Provide(theme);
        return theme;
    }

    /// <summary>A missing file gives an empty theme and one log line; a wrong value is an error that names it.</summary>
    public static Theme Read(string path)
    {
        var theme = new Theme();
        if (!File.Exists(path)) { Log.Error($"no theme at '{path}'"); return theme; }
        using var json = JsonDocument.Parse(File.ReadAllBytes(path), new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        var root = json.RootElement;
        foreach (var c in root.GetProperty("colors").EnumerateObject()) theme._colors[c.Name] = Parse(c.Name, c.Value);
        foreach (var t in root.GetProperty("tones").EnumerateObject()) theme._tones[t.Name] = new(Parse(t.Name, t.Value[0]), Parse(t.Name, t.Value[1]), Parse(t.Name, t.Value[2]));
        var plain = new TextStyle();
        foreach (var t in root.GetProperty("texts").EnumerateObject())
        {
            float Number(string key, float initial) => t.Value.TryGetProperty(key, out var n) ? n.GetSingle() : initial;
            theme._texts[t.Name] = new()
            {
                Size = Number("size", plain.Size),
                Heavy = t.Value.TryGetProperty("heavy", out var heavy) && heavy.GetBoolean(),
                Color = t.Value.TryGetProperty("color", out var color) ? Parse(t.Name, color) : plain.Color,
                Lower = t.Value.TryGetProperty("lower", out var lower) ? Parse(t.Name, lower) : null,
                Outline = Number("outline", 0),
                OutlineColor = theme._colors.GetValueOrDefault("ink", plain.OutlineColor),
                OnLight = t.Value.TryGetProperty("onLight", out var light) && light.GetBoolean(),
                Spacing = Number("spacing", plain.Spacing),
                LineHeight = Number("line", plain.LineHeight),
            };
        }
        return theme;
    }

    private static SKColor Parse(string name, JsonElement value) =>
        SKColor.TryParse(value.GetString(), out var color) ? color : throw new InvalidDataException($"'{name}': '{value}' is no colour");

    /// <summary>A colour by its name, by "tone.light", "tone.base" or "tone.dark", or written as #rrggbb or #aarrggbb; none for anything else.</summary>
    public SKColor? Color(string name)
    {
        if (name.StartsWith('#')) return SKColor.TryParse(name, out var written) ? written : null;
        if (_colors.TryGetValue(name, out var color)) return color;
        int dot = name.LastIndexOf('.');
        if (!_tones.TryGetValue(dot < 0 ? name : name[..dot], out var tone)) return null;
        return (dot < 0 ? "" : name[(dot + 1)..].ToLowerInvariant()) switch { "light" => tone.Light, "dark" => tone.Dark, "" or "base" => tone.Base, _ => null };
    }
}
