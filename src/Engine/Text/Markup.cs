using System.Text;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>Texts may colour their words: <c>&lt;color=#ffc94d&gt;gold&lt;/color&gt;</c>, with or without quotes
/// around the value, one inside the other. Anything else between angle brackets is shown as it stands.</summary>
public static class Markup
{
    // An invisible sign that keeps "<" from beginning a tag, whatever the text is put into later.
    private const char Joiner = '\u2060';

    /// <summary>Makes a text of a player or another machine safe to put into ours: it can't open or close a tag.</summary>
    public static string Escape(string text) => text.Contains('<') ? text.Replace("<", "<" + Joiner) : text;

    /// <summary>What a reader sees of a text: without tags.</summary>
    public static string Strip(string text)
    {
        if (!text.Contains('<')) return text;
        var seen = new StringBuilder(text.Length);
        for (int i = 0; i < text.Length; i++)
        {
            int tag = ReadTag(text, i, out _);
            if (tag > 0) i += tag - 1;
            else if (text[i] != Joiner) seen.Append(text[i]);
        }
        return seen.ToString();
    }

    /// <summary>The length of the tag that begins at a place, or 0 when there is none. A closing tag has no colour.</summary>
    internal static int ReadTag(string text, int at, out SKColor? color)
    {
        const string open = "<color=", close = "</color>";
        color = null;
        if (text[at] != '<') return 0;

        var rest = text.AsSpan(at);
        if (rest.StartsWith(close, StringComparison.OrdinalIgnoreCase)) return close.Length;
        if (!rest.StartsWith(open, StringComparison.OrdinalIgnoreCase)) return 0;

        int end = rest.IndexOf('>');
        if (end < 0) return 0;
        var value = rest[open.Length..end].Trim().Trim("'\"").ToString();
        if (!SKColor.TryParse(value, out var c)) return 0;
        color = c;
        return end + 1;
    }
}
