using System.Globalization;
using System.Text.RegularExpressions;

namespace Vantor.Model;

/// <summary>
/// Puts the right Korean particle behind a value: {0:을/를} gives 사과를 but 수박을, {0:(으)로} gives 학교로 but 집으로.
/// A format for the value itself stands before a hyphen: {0:N0-을/를}.
/// </summary>
public sealed partial class KoreanFormatInfo : IFormatProvider, ICustomFormatter
{
    public static readonly KoreanFormatInfo CurrentInfo = new();

    /// <summary>How a word sounds at its end. A final ㄹ counts as a vowel before 로 alone.</summary>
    private enum Ending { Unknown, Vowel, Rieul, Consonant }

    public object? GetFormat(Type? formatType) =>
        formatType == typeof(ICustomFormatter) ? this : CultureInfo.InvariantCulture.GetFormat(formatType);

    public string Format(string? format, object? arg, IFormatProvider? formatProvider)
    {
        var match = Postposition().Match(format ?? "");
        if (!match.Success) return Plain(format, arg, CultureInfo.InvariantCulture);

        var text = Plain(match.Groups["format"].Value, arg, CultureInfo.InvariantCulture);
        var vowel = match.Groups["vowel"].Value;
        var prefix = match.Groups["prefix"].Value;
        return text + EndingOf(WithoutTags(text)) switch
        {
            Ending.Unknown => match.Groups["postposition"].Value,
            Ending.Vowel => vowel,
            Ending.Rieul when prefix == "으" => vowel,
            _ => prefix.Length > 0 ? prefix + vowel : match.Groups["consonant"].Value,
        };
    }

    /// <summary>Whether the word, read aloud in Korean, ends in a consonant; none for a text without sound.</summary>
    public static bool? CheckEndsWithFinalConsonant(string s) => EndingOf(s) switch
    {
        Ending.Unknown => null,
        Ending.Vowel => false,
        _ => true,
    };

    /// <summary>Whole numbers have their thousands marked, also where a text does not ask for it.</summary>
    internal static string Plain(string? format, object? arg, CultureInfo numbers)
    {
        if (arg is not IFormattable value) return arg?.ToString() ?? "";
        if (string.IsNullOrEmpty(format) && arg is int or long) format = "N0";
        return value.ToString(format, numbers);
    }

    /// <summary>Names and numbers may stand in a colour, whose tag is not read aloud.</summary>
    internal static string WithoutTags(string text) => Tag().Replace(text, "");

    private static Ending EndingOf(string text)
    {
        for (var i = text.Length - 1; i >= 0; i--)
        {
            if (char.IsAsciiLetter(text[i])) return EndingOfEnglish(text[..(i + 1)]);
            var ending = EndingOf(text[i]);
            if (ending != Ending.Unknown) return ending;
        }
        return Ending.Unknown;
    }

    private static Ending EndingOf(char sign) => sign switch
    {
        >= '가' and <= '힣' => EndingOfSyllable(sign),
        '2' or '4' or '5' or '9' or '%' or '$' or '€' or '£' => Ending.Vowel,
        '1' or '7' or '8' => Ending.Rieul,
        '0' or '3' or '6' or '‰' or '₩' or '¥' => Ending.Consonant,
        _ => Ending.Unknown,
    };

    /// <summary>The syllables stand in the order of their 28 final sounds: first without one, as the ninth with ㄹ.</summary>
    private static Ending EndingOfSyllable(char syllable) => ((syllable - '가') % 28) switch
    {
        0 => Ending.Vowel,
        8 => Ending.Rieul,
        _ => Ending.Consonant,
    };

    /// <summary>That of the text's last word.</summary>
    private static Ending EndingOfEnglish(string text)
    {
        var start = text.Length - 1;
        while (start > 0 && char.IsAsciiLetter(text[start - 1])) start--;

        if (EnglishVowelEnd().IsMatch(text[start..])) return Ending.Vowel;
        return text[^1] is 'l' or 'L' ? Ending.Rieul : Ending.Consonant;
    }

    [GeneratedRegex("<[^<>]*>")]
    private static partial Regex Tag();

    [GeneratedRegex("""
        ^
        ((?<format>.*)-)?
        (?<postposition>
            ( \((?<prefix>\p{IsHangulSyllables}+)\) | (?<consonant>\p{IsHangulSyllables}+)/ )
            (?<vowel>\p{IsHangulSyllables}+)
        )
        $
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Postposition();

    /// <summary>
    /// English words that a Korean reader ends with a vowel: "HP" (에이치피), "card" (카드), but not "gem" (젬).
    /// </summary>
    [GeneratedRegex("""
        (
            [aiuo]r* | [ao]w | [hry] | [zfv]
            | [^lmn]e | [^aeioubdg][lmn]e | [ptk]r[aeiou][lmn]e
            | [^m][bd] | [^n]g | ([^c]|[^n]c)s
            | (
                [a-z-[aeiou]]
                | [aeiou](h+y*|w+|y+)
                | [aeiu]{2} | [aeiu]o | o[aeiu] | [aeiou]{3,}
                | [aeiou]([bdglmnv]|th)[aeiou]
              )[ptk]
        )$
        """, RegexOptions.IgnoreCase | RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex EnglishVowelEnd();
}

/// <summary>Writes a count with the form of the word that fits it: {0:day;days} gives 1 day, 5 days.</summary>
/// <param name="isZeroSingular">whether 0 takes the singular, as in French: 0 jour</param>
public sealed class PluralFormatProvider(CultureInfo numbers, bool isZeroSingular = false)
    : IFormatProvider, ICustomFormatter
{
    public object? GetFormat(Type? formatType) => formatType == typeof(ICustomFormatter) ? this : numbers.GetFormat(formatType);

    public string Format(string? format, object? arg, IFormatProvider? formatProvider)
    {
        if (arg == null || format?.Split(';') is not [var singular, var plural, ..])
        {
            return KoreanFormatInfo.Plain(format, arg, numbers);
        }

        var word = IsSingular(arg) ? singular : plural;
        return $"{KoreanFormatInfo.Plain(null, arg, numbers)} {word}";
    }

    private bool IsSingular(object arg)
    {
        var count = KoreanFormatInfo.WithoutTags($"{arg}");
        return count == "1" || (count == "0" && isZeroSingular);
    }
}
