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
        return text + EndingOf(text) switch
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
    internal static string Plain(string? format, object? arg, CultureInfo numbers) => arg is not IFormattable value ? arg?.ToString() ?? ""
        : value.ToString(string.IsNullOrEmpty(format) && arg is int or long ? "N0" : format, numbers);

    private static Ending EndingOf(string text)
    {
        for (var i = text.Length - 1; i >= 0; i--)
        {
            var c = text[i];
            if (char.IsAsciiLetter(c))
            {
                var start = i;
                while (start > 0 && char.IsAsciiLetter(text[start - 1])) start--;
                var word = text[start..(i + 1)];
                return EnglishVowelEnd().IsMatch(word) ? Ending.Vowel : word[^1] is 'l' or 'L' ? Ending.Rieul : Ending.Consonant;
            }
            var ending = c switch
            {
                >= '가' and <= '힣' => ((c - '가') % 28) switch { 0 => Ending.Vowel, 8 => Ending.Rieul, _ => Ending.Consonant },
                '2' or '4' or '5' or '9' or '%' or '$' or '€' or '£' => Ending.Vowel,
                '1' or '7' or '8' => Ending.Rieul,
                '0' or '3' or '6' or '‰' or '₩' or '¥' => Ending.Consonant,
                _ => Ending.Unknown,
            };
            if (ending != Ending.Unknown) return ending;
        }
        return Ending.Unknown;
    }

    [GeneratedRegex(@"^((?<format>.*)-)?(?<postposition>(\((?<prefix>\p{IsHangulSyllables}+)\)|(?<consonant>\p{IsHangulSyllables}+)/)(?<vowel>\p{IsHangulSyllables}+))$")]
    private static partial Regex Postposition();

    /// <summary>English words that a Korean reader ends with a vowel: "HP" (에이치피), "card" (카드), but not "gem" (젬).</summary>
    [GeneratedRegex("([aiuo]r*|[^lmn]e|[^aeioubdg][lmn]e|[ptk]r[aeiou][lmn]e|([aeiou](h+y*|w+|y+)|[aeiu]{2}|[aeiu]o|o[aeiu]|[aeiou]{3,}|[aeiou]([bdglmnv]|th)[aeiou]|[a-z-[aeiou]])[ptk]|[^m][bd]|[^n]g|[hry]|([^c]|[^n]c)s|[zfv]|[ao]w)$", RegexOptions.IgnoreCase)]
    private static partial Regex EnglishVowelEnd();
}

/// <summary>Writes a count with the form of the word that fits it: {0:day;days} gives 1 day, 5 days.</summary>
/// <param name="isNoneOne">whether nothing counts like one thing, as in French: 0 jour</param>
public sealed partial class PluralFormatProvider(CultureInfo numbers, bool isNoneOne = false) : IFormatProvider, ICustomFormatter
{
    public object? GetFormat(Type? formatType) => formatType == typeof(ICustomFormatter) ? this : numbers.GetFormat(formatType);

    public string Format(string? format, object? arg, IFormatProvider? formatProvider) =>
        format?.Split(';') is [var one, var more, ..] && arg != null
            ? $"{KoreanFormatInfo.Plain(null, arg, numbers)} {(IsOne(arg) ? one : more)}"
            : KoreanFormatInfo.Plain(format, arg, numbers);

    /// <summary>Cards mark a number that has changed with a colour.</summary>
    private bool IsOne(object arg) => Tag().Replace($"{arg}", "") is var count && (count == "1" || isNoneOne && count == "0");

    [GeneratedRegex("<[^<>]*>")] private static partial Regex Tag();
}
