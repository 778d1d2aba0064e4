using System.Globalization;
using SkiaSharp;
using Vantor.Engine;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Icons;

/// <summary>How an icon is shown: by itself, or on something.</summary>
public enum Style
{
    /// <summary>A one-colour sign, shaded like enamel.</summary>
    Sign,
    /// <summary>A full-colour prop with an ink outline.</summary>
    Prop,
    /// <summary>On a glowing square.</summary>
    Tile,
    /// <summary>On the round face of a stage, which lies in a "medallion".</summary>
    Face,
    /// <summary>In the window of a card.</summary>
    Card,
}

/// <summary>One line that says how an icon is made:
/// "SET:ICON", then in any order a style, a tone of the theme and a size.</summary>
public sealed record Recipe(string Set, string Icon, Style Style, string Tone, float Size)
{
    /// <exception cref="FormatException">A word is neither style, tone nor size.</exception>
    public static Recipe Parse(string text, Style? style = null, string tone = "silver", float size = 40)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0 || words[0].Split(':') is not [var set, var icon])
            throw new FormatException($"'{text}' does not begin with SET:ICON");

        var usual = set == "game-icons" ? Style.Sign : Style.Prop;
        var recipe = new Recipe(set, icon, style ?? usual, tone, size);
        foreach (var word in words.Skip(1)) recipe = recipe.With(word);
        if (!IconSets.Has(set, icon))
            throw new FormatException($"there is no icon '{icon}' in {set}{Spelling.Suggest(icon, IconSets.Names(set))}");
        return recipe;
    }

    private Recipe With(string word)
    {
        if (float.TryParse(word, CultureInfo.InvariantCulture, out float size) && size is >= 16 and <= 256)
            return this with { Size = size };
        if (HasTone(word))
            return this with { Tone = word };
        if (char.IsLetter(word[0]) && Enum.TryParse<Style>(word, ignoreCase: true, out var style))
            return this with { Style = style };
        throw new FormatException($"'{word}' is no style, tone or size (16 to 256)");
    }

    public Picture Picture(string name) => Style == Style.Card
        ? new(name, Interface.Cards.ArtW, Interface.Cards.ArtH, c => CardArt.Paint(c, name, Palette.Tone(Tone), DrawIcon))
        : Art.Picture.Square(name, Size, Paint);

    private void Paint(SKCanvas c)
    {
        float mid = Size / 2;
        var tone = Palette.Tone(Tone);
        switch (Style)
        {
            case Style.Sign or Style.Prop: DrawIcon(c, mid, mid, Size, tone); break;
            case Style.Tile:
                Interface.Tokens.Tile(c, Size, tone);
                DrawIcon(c, mid, mid, Size * .7f, new(White, tone.Light, tone.Base));
                break;
            case Style.Face:
                using (var well = Oval(mid, mid, mid, mid))
                {
                    c.Put(well, Radial(mid, mid - mid * .25f, mid * 1.25f, tone.Light.Mix(tone.Base, .3f), tone.Base, tone.Dark));
                    c.Edge(well, 0, mid * .11f, Ink.Fade(.5f), 1.5f);
                }
                DrawIcon(c, mid, mid, Size * .7f, tone);
                break;
        }
    }

    private void DrawIcon(SKCanvas c, float x, float y, float size, Tone tone)
    {
        if (Set == "game-icons") c.Emblem(Icon, x, y, size, tone);
        else c.Prop(Icon, x, y, size * .94f, tint: Tone == "silver" ? null : tone.Base);
    }
}
