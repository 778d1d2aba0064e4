/*
 * Finds slips in a cell that its reader would not complain of. Problem looks at the brackets
 * first, then takes out what they enclose, cuts the rest into things and entries by the Form of
 * that reader, and checks the word before each colon. The order matters, because the later steps
 * rely on brackets that are closed and not nested. The result is the first problem found, or null.
 */
using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>What the game's readers pass over in their small languages: text behind a bracket, and words that they don't know.</summary>
internal static partial class Grammar
{
    /// <param name="Things">what parts one thing from the next</param>
    /// <param name="Entries">what parts its entries, each of them "word:value"</param>
    private sealed record Form(string Things, char Entries, params string[] Words);

    /// <summary>
    /// Keyed by the reader's method name. Each character of Things parts by itself, and an empty
    /// Things makes the whole cell one thing. A word that a reader newly learns has to be added
    /// here, or cells that use it are refused.
    /// </summary>
    private static readonly Dictionary<string, Form> Forms = new()
    {
        [nameof(DslUtil.ReadEnemyBehaviour)] = new("\n", ';', "조건", "효과", "대상", "의도", "이펙트", "대사"),
        [nameof(DslUtil.ReadItemForm)] = new("\n;", ',', "타입", "아이디", "수량", "강화", "초월"),
        [nameof(DslUtil.ReadViewForm)] = new("\n", ',', "타입", "아이디", "최소", "최대", "수량"),
        [nameof(DslUtil.ReadChapterForm)] = new("\n", ',', "챕터아이디", "레벨제한", "확률"),
        [nameof(DslUtil.ReadMissionIdentity)] = new("", '\n', "카드", "스낵", "스킨"),
        [nameof(DslUtil.ReadChapterExp)] = new("", '\n', "클리어", "패배"),
        [nameof(DslUtil.ReadStageSet)] = new("", '\n', "스테이지", "이벤트"),
        [nameof(DslUtil.ReadButtonEventSetting)] = new("", '\n',
            "타이틀", "스트링키", "액션", "조건", "바뀌는설명스트링키", "바뀌는타이틀", "바뀌는버튼스트링키"),
    };

    /// <param name="reader">the method of <see cref="DslUtil"/> that reads this cell</param>
    public static string? Problem(string cell, string reader)
    {
        if (BracketProblem(cell) is { } problem) return problem;
        // For a reader without a Form only the brackets are checked.
        if (!Forms.TryGetValue(reader, out var form)) return null;

        string plain = Arguments().Replace(cell, "");   // they may hold any sign
        var things = form.Things.Length == 0 ? [plain] : plain.Split(form.Things.ToCharArray());
        return things.Select(thing => WordProblem(thing, form)).FirstOrDefault(found => found != null);
    }

    private static string? BracketProblem(string cell)
    {
        // Where the open bracket stands, or -1 outside of one. One number is enough, since a
        // second "(" before the ")" is already a problem.
        int open = -1;
        for (int i = 0; i < cell.Length; i++)
        {
            if (cell[i] == '(')
            {
                if (open >= 0) return $"the bracket behind \"{WordBefore(cell, open)}\" is still open at the next one";
                open = i;
            }
            if (cell[i] == ')')
            {
                if (open < 0) return $"\"{WordBefore(cell, i)}\" has a \")\" without its \"(\"";
                open = -1;

                // Line breaks are not trimmed, because they part entries. "a(1)&b(2)" and "a(1)"
                // at a line's end pass, but in "a(1) b(2)" the "b(2)" is reported.
                string rest = cell[(i + 1)..].TrimStart(' ', '\t');
                bool isPassedOver = rest.Length > 0 && !"\r\n&;,|?=:".Contains(rest[0]);
                if (isPassedOver) return $"the game would pass over \"{rest.Split('\n')[0]}\": an \"&\" is missing before it";
            }
        }
        return open < 0 ? null : $"the bracket behind \"{WordBefore(cell, open)}\" is never closed";
    }

    /// <summary>
    /// The last piece before that position, to name the spot in the complaint: for "a&amp;b(1" it
    /// is "b".
    /// </summary>
    private static string WordBefore(string cell, int end) => cell[..end].Split('&', ';', ':', '|', '?', '\n')[^1].Trim();

    private static string? WordProblem(string thing, Form form)
    {
        // Begins anew with each thing, so two items in one cell may both have "타입", but one item
        // may not have it twice.
        var seen = new HashSet<string>();
        foreach (var entry in thing.Split(form.Entries, StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            // Only the part before the first colon counts, so a value may hold colons of its own.
            // Empty entries were dropped by the split, which lets a cell end in a separator.
            string word = entry.Split(':')[0].TrimEnd();
            if (!entry.Contains(':')) return $"\"{entry}\" has no colon";
            if (!form.Words.Contains(word)) return $"\"{word}\" is none of {string.Join(", ", form.Words)}";
            if (!seen.Add(word)) return $"\"{word}\" stands there twice";
        }
        return null;
    }

    [GeneratedRegex(@"\([^()]*\)")] private static partial Regex Arguments();
}
