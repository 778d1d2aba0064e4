/*
 * Converts the text of view attributes into typed values, which callers then write to members by
 * reflection. Convert chooses the reader by the wanted type, while ViewPlaces calls Pair, Edges
 * and Number directly. There are two ways to fail: text that can't be read throws a
 * FormatException, which ViewDraft.Try records as a problem, and a picture or other asset that
 * isn't found is told to Missing and becomes null. ViewDraft.Try sets Missing anew before each
 * conversion, so that the report names the right attribute.
 */
using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>Turns the words of a view into what a field or property wants to have.</summary>
internal sealed class ViewValues(World world)
{
    private Theme Theme => Theme.Of(world);

    /// <summary>Throws a <see cref="FormatException"/> that says what would be right.</summary>
    public object? Convert(string text, Type type)
    {
        // A nullable member is read as its inner type, since a boxed value fits both.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return text;
        // This has to stand before the test for primitives, because bool is one and would go to
        // Number.
        if (type == typeof(bool)) return Truth(text);
        if (type.IsEnum) return Member(text, type);
        if (type.IsPrimitive) return Number(text, type);
        if (type == typeof(Vector2)) return Pair(text);
        if (type == typeof(Padding)) return Edges(text);
        if (type == typeof(SKColor)) return Color(text);
        if (type == typeof(TextStyle)) return Theme.Texts.GetValueOrDefault(text) ?? throw No("text style", text, Theme.Texts.Keys);
        if (type == typeof(Ease)) return Eases.Find(text) ?? throw No("ease", text, Eases.Names);
        if (type == typeof(Look)) return Looks.Find(text) ?? throw No("look", text, ["grey", "silhouette", "white", "outline"]);
        if (type == typeof(Curve)) return Curve.Parse(text);
        // Sprites and atlases are named in short forms, so they are resolved before the general
        // asset case, which takes the text as the address.
        if (type == typeof(Sprite)) return Sprite(text);
        if (type == typeof(ButtonFaces)) return Faces(text);
        if (type == typeof(Atlas)) return world.Assets.Get<Atlas>(Atlas.Address(text));
        if (world.Assets.Serves(type)) return Asset(text, type);
        throw new FormatException($"a view can't write a {type.Name}");
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that callers can write it after ??.
    /// </summary>
    private static FormatException No(string kind, string text, IEnumerable<string> known) =>
        new($"no {kind} '{text}'{Spelling.Suggest(text, known)}");

    private static bool Truth(string text) => text switch
    {
        "true" => true,
        "false" => false,
        _ => throw new FormatException($"'{text}' is neither true nor false"),
    };

    private static object Member(string text, Type type)
    {
        // Enum.TryParse would also take numbers, even ones without a member, so they are refused
        // first. Without its hyphens and regardless of case, "top-left" matches a member TopLeft.
        bool isName = !int.TryParse(text, out _);
        if (isName && Enum.TryParse(type, text.Replace("-", ""), ignoreCase: true, out var member)) return member;
        throw No(type.Name, text, Enum.GetNames(type));
    }

    private static object Number(string text, Type type)
    {
        // The invariant culture keeps "0.5" the same on every machine. A value out of range, such
        // as "300" for a byte, is turned into a FormatException too, because ViewDraft.Try catches
        // no other kind.
        try { return System.Convert.ChangeType(text, type, CultureInfo.InvariantCulture); }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            bool hasFractions = type == typeof(float) || type == typeof(double);
            throw new FormatException($"'{text}' is no {(hasFractions ? "number" : "whole number")}");
        }
    }

    private object? Asset(string text, Type type)
    {
        // Empty text clears the member on purpose and is not reported as missing.
        if (text.Length == 0) return null;
        var asset = world.Assets.Get(type, text);
        if (asset == null) Missing?.Invoke($"no {type.Name} '{text}'");
        return asset;
    }

    private ButtonFaces Faces(string text)
    {
        if (text.Length == 0) return new();
        // Empty entries are kept so that the others hold their places: "a,,c" leaves the second
        // face null and makes c the third.
        var faces = text.Split(',', StringSplitOptions.TrimEntries).Select(Sprite).ToArray();
        return new(faces[0], faces.ElementAtOrDefault(1), faces.ElementAtOrDefault(2));
    }

    /// <summary>"name" in the common atlas, "Atlas_Other/name", or "Name.png" for a large picture.
    /// A missing picture is logged, and the view stays without it.</summary>
    private Sprite? Sprite(string text)
    {
        if (text.Length == 0) return null; // takes away the one that a style gives
        if (text.EndsWith(".png", StringComparison.Ordinal))
        {
            var picture = world.Assets.Get<Sprite>(text);
            if (picture == null) Missing?.Invoke($"no picture '{text}'");
            return picture;
        }
        int slash = text.LastIndexOf('/');
        var atlas = slash < 0 ? "Atlas_Common" : text[..slash];
        // Without a slash the index is -1, so the name starts at 0 and is the whole text.
        var name = text[(slash + 1)..];
        // A missing atlas and a missing name in it both end as null and share one report.
        var sprite = world.Assets.Get<Atlas>(Atlas.Address(atlas))?[name];
        if (sprite == null) Missing?.Invoke($"no sprite '{name}' in '{atlas}'");
        return sprite;
    }

    /// <summary>Told of pictures, figures and sounds that a view names and nobody has made.</summary>
    public Action<string>? Missing;

    public SKColor Color(string text)
    {
        int space = text.IndexOf(' ');
        var name = space < 0 ? text : text[..space];
        var color = Theme.Color(name) ?? throw No("colour", text, Theme.Colors.Keys);
        if (space < 0) return color;

        // "night 58%" is a colour that lets things shine through.
        float percent = Number(text[(space + 1)..].TrimEnd('%'));
        // 58 gives 147.9, and with the half added the cast cuts it to 148; 100 gives 255.
        return color.WithAlpha((byte)(percent * 2.55f + .5f));
    }

    /// <summary>
    /// Takes a point as the decimal sign whatever the culture, because commas separate the values
    /// in lists.
    /// </summary>
    public static float Number(string text) =>
        float.TryParse(text.Trim(), NumberStyles.Float, CultureInfo.InvariantCulture, out float n)
            ? n
            : throw new FormatException($"'{text}' is no number");

    public static Vector2 Pair(string text) => text.Split(',') switch
    {
        [var both] => new(Number(both)),
        [var x, var y] => new(Number(x), Number(y)),
        _ => throw new FormatException($"'{text}' is not 'x,y'"),
    };

    /// <summary>One number for all sides, two for the sides and for top and bottom, or left, top, right, bottom.</summary>
    public static Padding Edges(string text)
    {
        // "12,4" gives 12 left and right and 4 at top and bottom. All parts are read before they
        // are counted, so a bad number is reported ahead of a wrong count.
        return text.Split(',').Select(Number).ToArray() switch
        {
            [var all] => new(all),
            [var sides, var ends] => new(sides, ends, sides, ends),
            [var left, var top, var right, var bottom] => new(left, top, right, bottom),
            _ => throw new FormatException($"'{text}' is not 'all', 'sides,ends' or 'left,top,right,bottom'"),
        };
    }
}
