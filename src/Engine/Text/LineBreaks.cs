namespace Vantor.Engine;

/// <summary>Where a line may end. Korean and European words stay whole; Chinese and Japanese may break between any two signs,
/// but for those that may not begin or end a line; <see cref="WordEnds"/> tells where they had better.</summary>
internal static class LineBreaks
{
    private const string NeverFirst =
        "、。，．,.!?！？：；:;·・)]}）］｝」』】》〉〕”’…‥—ー%％℃"
        + "々〻ゝゞぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ";
    private const string NeverLast = "([{（［｛「『【《〈〔“‘#＃$￥";
    // French sets a space before these, and the sign still belongs to its word.
    private const string ClingsOverSpace = "!?;:»%";

    public static bool IsSpace(int c) => c is ' ' or '\t' or 0x3000 or 0x200B;

    /// <summary>Whether the line may end between two signs.</summary>
    /// <param name="before">What stands in front of the last one; 0 at the start.</param>
    public static bool Between(int before, int last, int next)
    {
        if (IsSpace(next)) return false; // spaces hang at the end of their line
        if (IsSpace(last)) return before != '«' && !ClingsOverSpace.Contains((char)next);

        bool hasNoBlanks = IsIdeographic(last) || IsIdeographic(next);
        if (hasNoBlanks) return !NeverLast.Contains((char)last) && !NeverFirst.Contains((char)next);

        bool joinsWords = last is '-' or '/' or '–';
        return joinsWords && char.IsLetter((char)before) && char.IsLetter((char)next);
    }

    /// <summary>Where a reader of Chinese or Japanese draws breath.</summary>
    public static bool IsPause(int c) => c is '，' or '。' or '、' or '；' or '：' or '！' or '？';

    public static bool IsIdeographic(int c) => c
        is >= 0x2E80 and < 0xA4D0 and not (>= 0x3130 and < 0x3190)
        or >= 0xF900 and < 0xFB00
        or >= 0xFF00 and < 0xFFEF
        or >= 0x20000 and < 0x40000;
}
