using SkiaSharp;

namespace Vantor.Engine;

/// <summary>The faces of all languages. Every text finds its signs, whatever the language of the game:
/// what one face lacks comes from the next.
/// One of these serves a world; texts that were laid out once are kept.</summary>
public sealed class Fonts(string folder) : IDisposable
{
    /// <summary>After so many new layouts, all that were not used since the last time are forgotten.</summary>
    private const int Generation = 600;

    private readonly Dictionary<string, SKTypeface?> _files = [];
    private readonly Dictionary<(string Language, bool Heavy), FontChain> _chains = [];
    private Dictionary<(string, string, bool, float, float, float, TextFrame), TextLayout> _young = [], _old = [];

    public static Fonts Of(World world)
    {
        if (world.ServiceOrNone<Fonts>() is { } known) return known;
        var fonts = new Fonts(world.Assets.PathOf("fonts"));
        world.Provide(fonts);
        return fonts;
    }

    /// <summary>Such as "ko", "ja" or "zh-TW". The same Chinese sign is drawn differently from land to land,
    /// so a text takes its face from here.</summary>
    public string Language { get; set; } = "en";

    /// <summary>Lays a text out, or gives the layout made before.</summary>
    /// <param name="language">For a text in another language than the game's: a name in a list of languages.</param>
    public TextLayout Layout(string text, TextStyle style, TextFrame frame, string? language = null)
    {
        language ??= Language;
        var key = (text, language, style.Heavy, style.Size, style.Spacing, style.LineHeight, frame);
        if (_young.TryGetValue(key, out var layout)) return layout;
        if (!_old.TryGetValue(key, out layout)) layout = new TextLayout(text, Chain(language, style.Heavy), style, frame);

        // Old layouts are left to the garbage collector: whoever still shows one holds it.
        if (_young.Count >= Generation) (_old, _young) = (_young, []);
        return _young[key] = layout;
    }

    /// <summary>The size that a text takes without any limit.</summary>
    public SKSize Measure(string text, TextStyle style) => Layout(text, style, new()).Size;

    private FontChain Chain(string language, bool heavy)
    {
        var group = GroupOf(language);
        if (_chains.TryGetValue((group, heavy), out var chain)) return chain;

        string[] names = group switch
        {
            "ja" => ["NotoSansJP", "Pretendard", "NotoSansHans", "NotoSansHant"],
            "zh-CN" => ["NotoSansHans", "NotoSansHant", "NotoSansJP", "Pretendard"],
            "zh-TW" => ["NotoSansHant", "NotoSansHans", "NotoSansJP", "Pretendard"],
            _ => ["Pretendard", "NotoSansJP", "NotoSansHans", "NotoSansHant"],
        };
        var faces = names.Select(name => new FontFace(this, name, heavy)).ToArray();
        var words = group.Length > 0 ? WordEnds.Read(Path.Combine(folder, group + ".words.json")) : null;
        return _chains[(group, heavy)] = new FontChain(faces) { Words = words };
    }

    /// <summary>None for languages that set blanks between their words.</summary>
    private static string GroupOf(string language)
    {
        if (language.StartsWith("ja", StringComparison.Ordinal)) return "ja";
        if (!language.StartsWith("zh", StringComparison.Ordinal)) return "";
        bool isTraditional = language.Contains("TW") || language.Contains("HK") || language.Contains("Hant");
        return isTraditional ? "zh-TW" : "zh-CN";
    }

    internal SKTypeface? File(string name)
    {
        if (_files.TryGetValue(name, out var face)) return face;
        var path = Path.Combine(folder, name + ".otf");
        return _files[name] = System.IO.File.Exists(path) ? SKTypeface.FromFile(path) : null;
    }

    public void Dispose()
    {
        foreach (var face in _files.Values) face?.Dispose();
        _files.Clear();
        _chains.Clear();
        _young.Clear();
        _old.Clear();
    }
}

/// <summary>One face, read when a text first needs it: a Chinese face alone has eight megabytes.</summary>
internal sealed class FontFace(Fonts fonts, string name, bool heavy)
{
    private SKTypeface? _face;
    private SKFont? _ruler;
    private bool _thicken;

    public bool IsLatin => name == "Pretendard";

    private SKTypeface Face
    {
        get
        {
            if (_face != null) return _face;
            _face = heavy ? fonts.File(name + "-Black") : null;
            _thicken = heavy && _face == null;
            _face ??= fonts.File(name + "-Bold");
            if (_face == null) Log.Error($"no font '{name}-Bold.otf'");
            return _face ??= SKTypeface.Default;
        }
    }

    /// <summary>Letters keep their proportions at every size, so that a width measured once can be scaled.</summary>
    public SKFont At(float size) => new(Face, size)
    {
        Subpixel = true,
        LinearMetrics = true,
        Hinting = SKFontHinting.None,
        Edging = SKFontEdging.Antialias,
        Embolden = _thicken,
    };

    private SKFont Ruler => _ruler ??= At(100);

    public Sign? Find(int rune)
    {
        ushort id = Ruler.GetGlyph(rune);
        return id == 0 ? null : new(this, id, Width(id));
    }

    public Sign Missing() => new(this, 0, MathF.Max(.5f, Width(0)));

    private float Width(ushort id) => Ruler.MeasureText([id]) / 100;
}

/// <summary>A letter of a face, with its width in sizes.</summary>
internal sealed record Sign(FontFace Face, ushort Id, float Width);

/// <summary>The faces of one language in the order in which they are asked for a letter.</summary>
internal sealed class FontChain(FontFace[] faces)
{
    private readonly Dictionary<int, Sign> _signs = [];
    private const int Empty = '□';

    private readonly FontFace _latin = faces.First(f => f.IsLatin);

    /// <summary>For languages whose words have no blanks between them.</summary>
    public WordEnds? Words { get; init; }

    public Sign this[int rune] => _signs.TryGetValue(rune, out var sign) ? sign : _signs[rune] = Find(rune);

    private Sign Find(int rune)
    {
        // Numbers and Latin words look the same in all languages; quotes and dashes belong to the language.
        if (rune < 0x2000 && _latin.Find(rune) is { } latin) return latin;
        foreach (var face in faces)
            if (face.Find(rune) is { } sign) return sign;

        // Narrow and unbreakable spaces that no face has.
        if (rune is 0x202F or 0x00A0 or (>= 0x2000 and <= 0x200A)) return this[' '];
        return rune == Empty ? faces[0].Missing() : this[Empty];
    }
}
