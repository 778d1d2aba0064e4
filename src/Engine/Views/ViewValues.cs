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
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return text;
        if (type == typeof(bool)) return text is "true" ? true : text is "false" ? false : throw new FormatException($"'{text}' is neither true nor false");
        if (type.IsEnum) return Enum.TryParse(type, text.Replace("-", ""), true, out var member) && !int.TryParse(text, out _) ? member
            : throw new FormatException($"no {type.Name} '{text}'{Spelling.Suggest(text, Enum.GetNames(type))}");
        if (type.IsPrimitive) try { return System.Convert.ChangeType(text, type, CultureInfo.InvariantCulture); } catch (Exception e) when (e is FormatException or OverflowException) { throw new FormatException($"'{text}' is no {(type == typeof(float) || type == typeof(double) ? "number" : "whole number")}"); }
        if (type == typeof(Vector2)) return Pair(text);
        if (type == typeof(Padding)) return Edges(text);
        if (type == typeof(SKColor)) return Color(text);
        if (type == typeof(TextStyle)) return Theme.Texts.TryGetValue(text, out var style) ? style : throw new FormatException($"no text style '{text}'{Spelling.Suggest(text, Theme.Texts.Keys)}");
        if (type == typeof(Ease)) return Eases.Find(text) ?? throw new FormatException($"no ease '{text}'{Spelling.Suggest(text, Eases.Names)}");
        if (type == typeof(Curve)) return Curve.Parse(text);
        if (type == typeof(Look)) return Looks.Find(text) ?? throw new FormatException($"no look '{text}' (there is: grey, silhouette, white, outline)");
        if (type == typeof(Sprite)) return Sprite(text);
        if (type == typeof(ButtonFaces)) return text.Length == 0 ? new ButtonFaces() : text.Split(',', StringSplitOptions.TrimEntries).Select(Sprite).ToArray() is var faces ? new ButtonFaces(faces[0], faces.ElementAtOrDefault(1), faces.ElementAtOrDefault(2)) : null;
        if (type == typeof(Atlas)) return world.Assets.Get<Atlas>(Atlas.Address(text));
        if (world.Assets.Serves(type))
        {
            var served = text.Length == 0 ? null : world.Assets.Get(type, text);
            if (served == null && text.Length > 0) Missing?.Invoke($"no {type.Name} '{text}'");
            return served;
        }
        throw new FormatException($"a view can't write a {type.Name}");
    }


    /// <summary>"name" in the common atlas, "Atlas_Other/name", or "Name.png" for a large picture. A missing picture is logged, and the view stays without it.</summary>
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
        var sprite = world.Assets.Get<Atlas>(Atlas.Address(atlas))?[text[(slash + 1)..]];
        if (sprite == null) Missing?.Invoke($"no sprite '{text[(slash + 1)..]}' in '{atlas}'");
        return sprite;
    }

    /// <summary>Told of pictures, figures and sounds that a view names and nobody has made.</summary>
    public Action<string>? Missing;

    public SKColor Color(string text)
    {
        // "night 58%" is a colour that lets things shine through.
        int space = text.IndexOf(' ');
        var color = Theme.Color(space < 0 ? text : text[..space]) ?? throw new FormatException($"no colour '{text}'{Spelling.Suggest(text, Theme.Colors.Keys)}");
        return space < 0 ? color : color.WithAlpha((byte)(Number(text[(space + 1)..].TrimEnd('%')) * 2.55f + .5f));
    }

    public static float Number(string text) =>
        float.TryParse(text.Trim(), NumberStyles.Float, CultureInfo.InvariantCulture, out float n) ? n : throw new FormatException($"'{text}' is no number");

    public static Vector2 Pair(string text)
    {
        var parts = text.Split(',');
        return parts.Length switch { 1 => new(Number(parts[0])), 2 => new(Number(parts[0]), Number(parts[1])), _ => throw new FormatException($"'{text}' is not 'x,y'") };
    }

    /// <summary>One number for all sides, two for the sides and for top and bottom, or left, top, right, bottom.</summary>
    public static Padding Edges(string text)
    {
        var n = text.Split(',').Select(Number).ToArray();
        return n.Length switch { 1 => new(n[0]), 2 => new(n[0], n[1], n[0], n[1]), 4 => new(n[0], n[1], n[2], n[3]), _ => throw new FormatException($"'{text}' is not 'all', 'sides,ends' or 'left,top,right,bottom'") };
    }
}
