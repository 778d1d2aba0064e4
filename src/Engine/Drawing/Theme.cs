/*
 * Loads the game's look from a JSON file and answers lookups by name. Of is the way in for a
 * world: the first call reads the file and hands the result to the world, and later calls get that
 * same object back. Read fills three dictionaries in a fixed order, since text styles draw on the
 * colours read before them. Color then resolves a string against the colours first and the tones
 * second.
 */
using System.Text.Json;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>Three steps of one colour: lit side, body, shaded side.</summary>
public sealed record Tone(SKColor Light, SKColor Base, SKColor Dark);

/// <summary>The colours, tones and text styles of the whole game, by name. They stand in content/look;
/// the builder paints with the same ones.</summary>
public sealed class Theme
{
    /// <summary>
    /// Names match whatever their case, so "Ink" and "ink" are one entry, and the later one in the
    /// file wins.
    /// </summary>
    private readonly Dictionary<string, SKColor> _colors = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Tone> _tones = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, TextStyle> _texts = new(StringComparer.OrdinalIgnoreCase);

    public IReadOnlyDictionary<string, SKColor> Colors => _colors;
    public IReadOnlyDictionary<string, Tone> Tones => _tones;
    public IReadOnlyDictionary<string, TextStyle> Texts => _texts;

    public static Theme Of(World world)
    {
        // An empty theme from a missing file is kept as well, so the file is not looked for again
        // in this world.
        if (world.ServiceOrNone<Theme>() is { } known) return known;
        var theme = Read(world.Assets.PathOf("look/theme.json"));
        world.Provide(theme);
        return theme;
    }

    /// <summary>A missing file gives an empty theme and one log line; a wrong value is an error that names it.</summary>
    public static Theme Read(string path)
    {
        var theme = new Theme();
        if (!File.Exists(path))
        {
            Log.Error($"no theme at '{path}'");
            return theme;
        }

        var options = new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
        using var json = JsonDocument.Parse(File.ReadAllBytes(path), options);
        var root = json.RootElement;
        // Colours must come before texts, because ReadText looks up "ink" among them. All three
        // sections have to be present: GetProperty throws when one is missing.
        foreach (var c in root.GetProperty("colors").EnumerateObject()) theme._colors[c.Name] = Parse(c.Name, c.Value);
        foreach (var t in root.GetProperty("tones").EnumerateObject())
            theme._tones[t.Name] = new(Parse(t.Name, t.Value[0]), Parse(t.Name, t.Value[1]), Parse(t.Name, t.Value[2]));
        foreach (var t in root.GetProperty("texts").EnumerateObject()) theme._texts[t.Name] = theme.ReadText(t.Name, t.Value);
        return theme;
    }

    private TextStyle ReadText(string name, JsonElement text)
    {
        var plain = new TextStyle();
        // Keys left out fall back to the defaults of a new TextStyle. The outline's colour is no
        // key of its own: it comes from the theme's "ink".
        return new()
        {
            Size = Number("size", plain.Size),
            Heavy = Is("heavy"),
            Color = ColorOf("color") ?? plain.Color,
            Lower = ColorOf("lower"),
            Outline = Number("outline", 0),
            OutlineColor = _colors.GetValueOrDefault("ink", plain.OutlineColor),
            OnLight = Is("onLight"),
            Spacing = Number("spacing", plain.Spacing),
            LineHeight = Number("line", plain.LineHeight),
        };

        float Number(string key, float initial) => text.TryGetProperty(key, out var n) ? n.GetSingle() : initial;
        bool Is(string key) => text.TryGetProperty(key, out var value) && value.GetBoolean();
        // Takes only a written colour, not the name of one from the theme; a bad value throws
        // under the style's name.
        SKColor? ColorOf(string key) => text.TryGetProperty(key, out var value) ? Parse(name, value) : null;
    }

    private static SKColor Parse(string name, JsonElement value) =>
        SKColor.TryParse(value.GetString(), out var color)
            ? color
            : throw new InvalidDataException($"'{name}': '{value}' is no colour");

    /// <summary>A colour by its name, by "tone.light", "tone.base" or "tone.dark", or written as #rrggbb or #aarrggbb;
    /// none for anything else.</summary>
    public SKColor? Color(string name)
    {
        if (name.StartsWith('#')) return SKColor.TryParse(name, out var written) ? written : null;
        if (_colors.TryGetValue(name, out var color)) return color;

        // Splitting at the last dot lets a tone's name hold dots itself: "a.b.dark" gives tone
        // "a.b" and step "dark". Without a dot, "wood" means the base of tone "wood".
        int dot = name.LastIndexOf('.');
        var step = dot < 0 ? "base" : name[(dot + 1)..].ToLowerInvariant();
        if (!_tones.TryGetValue(dot < 0 ? name : name[..dot], out var tone)) return null;
        return step switch
        {
            "light" => tone.Light,
            "base" => tone.Base,
            "dark" => tone.Dark,
            _ => null,
        };
    }
}
