/*
 * Sorts a name into one Fault by tests in a fixed order, where the first that fails decides; the
 * scripts are ranges of UTF-16 units, so both halves of an emoji count as foreign.
 */
namespace Vantor.Model;

/// <summary>
/// What a player may be called. The client says what is wrong before it asks the server, which judges by the same rule.
/// </summary>
public static class NicknameRules
{
    public const int MaxLength = 12;

    public enum Fault { None, TooShort, SpecialCharacter, ForeignCharacter }

    public static Fault Check(string name)
    {
        if (name.Length < 2) return Fault.TooShort;
        // Must come before the test of scripts: a space or sign belongs to none of them and would
        // be reported as ForeignCharacter.
        if (name.Any(IsSpecial)) return Fault.SpecialCharacter;
        return name.All(IsKnown) ? Fault.None : Fault.ForeignCharacter;
    }

    private static bool IsSpecial(char c)
    {
        // From '!' to '~' lies all visible ASCII, so without letters and digits the signs remain:
        // '_' is one, '7' is not.
        bool isSign = char.IsBetween(c, '!', '~') && !char.IsAsciiLetterOrDigit(c);
        return isSign || char.IsWhiteSpace(c);
    }

    private static bool IsKnown(char c) => IsKorean(c) || IsEnglish(c) || IsNumeric(c) || IsJapan(c) || IsChiness(c);

    public static bool IsKorean(char c) => char.IsBetween(c, '\uAC00', '\uD7A3') || char.IsBetween(c, '\u3131', '\u318E');
    public static bool IsEnglish(char c) => char.IsAsciiLetter(c);
    public static bool IsNumeric(char c) => char.IsAsciiDigit(c);
    public static bool IsJapan(char c) => char.IsBetween(c, '\u3040', '\u30FF');

    public static bool IsChiness(char c) =>
        char.IsBetween(c, '\u2E80', '\u2EFF')
        || char.IsBetween(c, '\u3400', '\u4DB5')
        || char.IsBetween(c, '\u4E00', '\u9FFF');
}
