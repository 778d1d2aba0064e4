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

    /// <summary>Whether the line may end between b and c; a stands before b (0 at the start).</summary>
    public static bool Between(int a, int b, int c)
    {
        if (IsSpace(c)) return false; // spaces hang at the end of their line
        if (IsSpace(b)) return a != '«' && !ClingsOverSpace.Contains((char)c);
        if (IsIdeographic(b) || IsIdeographic(c)) return !NeverLast.Contains((char)b) && !NeverFirst.Contains((char)c);

        bool joinsWords = b is '-' or '/' or '–';
        return joinsWords && char.IsLetter((char)a) && char.IsLetter((char)c);
    }

    /// <summary>Where a reader of Chinese or Japanese draws breath.</summary>
    public static bool IsPause(int c) => c is '，' or '。' or '、' or '；' or '：' or '！' or '？';

    public static bool IsIdeographic(int c) => c
        is >= 0x2E80 and < 0xA4D0 and not (>= 0x3130 and < 0x3190)
        or >= 0xF900 and < 0xFB00
        or >= 0xFF00 and < 0xFFEF
        or >= 0x20000 and < 0x40000;
}
