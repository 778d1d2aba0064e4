using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>The game reads its small languages leniently: it passes over what stands behind a bracket and over entries that it doesn't know. A build does not.</summary>
internal static partial class Grammar
{
    /// <param name="Groups">what parts things that have the same entries</param>
    private sealed record Form(string Groups, string Entries, params string[] Keys);

    private static readonly Dictionary<string, Form> Forms = new()
    {
        [nameof(DslUtil.ReadEnemyBehaviour)] = new("\n", ";", "조건", "효과", "대상", "의도", "이펙트", "대사"),
        [nameof(DslUtil.ReadItemForm)] = new("\n;", ",", "타입", "아이디", "수량", "강화", "초월"),
        [nameof(DslUtil.ReadViewForm)] = new("\n", ",", "타입", "아이디", "최소", "최대", "수량"),
        [nameof(DslUtil.ReadChapterForm)] = new("\n", ",", "챕터아이디", "레벨제한", "확률"),
        [nameof(DslUtil.ReadMissionIdentity)] = new("", "\n", "카드", "스낵", "스킨"),
        [nameof(DslUtil.ReadChapterExp)] = new("", "\n", "클리어", "패배"),
        [nameof(DslUtil.ReadStageSet)] = new("", "\n", "스테이지", "이벤트"),
        [nameof(DslUtil.ReadButtonEventSetting)] = new("", "\n", "타이틀", "스트링키", "액션", "조건", "바뀌는설명스트링키", "바뀌는타이틀", "바뀌는버튼스트링키"),
    };

    /// <param name="reader">the name of the game's reader of this cell</param>
    public static string? Problem(string cell, string reader) =>
        Brackets(cell) ?? (Forms.GetValueOrDefault(reader) is { } form
            ? Groups(Arguments().Replace(cell, ""), form).Select(group => Entries(group, form)).FirstOrDefault(problem => problem is not null)
            : null);

    private static string? Brackets(string cell)
    {
        int open = -1;
        for (int i = 0; i < cell.Length; i++)
            if (cell[i] == '(' && open >= 0) return $"the bracket behind \"{WordBefore(cell, open)}\" is still open at the next one";
            else if (cell[i] == '(') open = i;
            else if (cell[i] == ')' && open < 0) return $"\"{WordBefore(cell, i)}\" has a \")\" without its \"(\"";
            else if (cell[i] == ')')
            {
                string rest = cell[(i + 1)..].TrimStart(' ', '\t');
                if (rest.Length > 0 && !"\r\n&;,|?=:".Contains(rest[0])) return $"the game would pass over \"{rest.Split('\n')[0]}\": an \"&\" is missing before it";
                open = -1;
            }
        return open >= 0 ? $"the bracket behind \"{WordBefore(cell, open)}\" is never closed" : null;
    }

    private static string WordBefore(string cell, int end) => cell[..end].Split('&', ';', ':', '|', '?', '\n')[^1].Trim();

    private static string[] Groups(string cell, Form form) => form.Groups.Length == 0 ? [cell] : cell.Split([.. form.Groups]);

    private static string? Entries(string group, Form form)
    {
        var seen = new HashSet<string>();
        foreach (var entry in group.Split([.. form.Entries], StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            string key = entry.Split(':')[0].TrimEnd();
            if (!entry.Contains(':')) return $"\"{entry}\" has no colon";
            if (!form.Keys.Contains(key)) return $"\"{key}\" is none of {string.Join(", ", form.Keys)}";
            if (!seen.Add(key)) return $"\"{key}\" stands there twice";
        }
        return null;
    }

    [GeneratedRegex(@"\([^()]*\)")] private static partial Regex Arguments();
}
