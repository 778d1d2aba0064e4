using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Can the game read the cell, and does the row have all that it needs?</summary>
public static partial class CellRules
{
    public static void Columns(Content content)
    {
        foreach (var sheet in content.Tables)
        {
            if (sheet.Class == null)
            {
                content.Report(sheet.Rows[0], $"no table of the game reads a sheet named {sheet.Name}");
                continue;
            }
            foreach (var cell in sheet.Rows.SelectMany(row => row.Cells))
            {
                if (Sheets.OwnColumns.Contains(cell.Column)) continue;
                if (sheet.Class.Problem(cell) is { } problem) content.Report(cell, problem);
            }
        }
    }

    /// <summary>What a row lacks, the game takes for nothing: a name for "", a price for a gift.</summary>
    public static void LeftOut(Content content)
    {
        foreach (var sheet in content.Tables)
        {
            if (sheet.Class == null) continue;
            foreach (var column in sheet.Class.Columns)
            {
                var why = sheet.Class.WhyNeeded(column);
                bool mayBeNone = sheet.Class.MayBeNone(column);
                foreach (var row in sheet.Rows)
                {
                    if (why != null && row[column].Length == 0) content.Report(row, $"{column} is left out: {why}");
                    if (!mayBeNone && row[column] == "-1") content.Report(row, column, "each row needs one");
                }
            }
        }
    }

    /// <summary>Cells in the small languages of <see cref="DslUtil"/>, such as 일반공격(6).</summary>
    public static void SmallLanguages(Content content)
    {
        foreach (var (_, _, cell, written) in content.CellsThat<WrittenAttribute>())
        {
            if (Problem(cell.Text, written.Reader) is { } problem) content.Report(cell, problem);
        }

        foreach (var cell in content.Cells<MissionData>("Reset"))
        {
            if (!ResetRules.IsReset(cell.Text)) content.Report(cell, $"\"{cell.Text}\" is no reset such as 매일, 월요일, 시즌 or 없음");
        }

        foreach (var cell in content.Cells<AdData>("Reset"))
        {
            if (cell.Text != ResetRules.Daily) content.Report(cell, $"videos are counted by the day: {ResetRules.Daily}");
        }

        foreach (var cell in content.Cells<ShopSettingData>("Condition"))
        {
            var problem = cell.Text.Contains(':')
                ? Problem(cell.Text, nameof(DslUtil.ReadSaleCondition))
                : $"\"{cell.Text}\" is no condition such as 유저레벨:8";
            if (problem != null) content.Report(cell, problem);
        }
    }

    private static string? Problem(string cell, string reader)
    {
        var read = typeof(DslUtil).GetMethod(reader)!.CreateDelegate<Func<string, object?>>();
        try { read(cell); }
        catch (DslUtil.DslException e) { return LogMark().Replace(e.Message, "there is no "); }
        return Grammar.Problem(cell, reader);
    }

    /// <summary>Rows of these stand together, a mission's steps or a box's choices, and count within their thing.</summary>
    private static readonly Type[] Parts =
    [
        typeof(CommonItemData),
        typeof(MissionStepData),
        typeof(BattlePassRewardData),
        typeof(SelectBoxProbData),
        typeof(RandomboxProbData),
    ];

    /// <summary>Of several rows with one id the game finds the first. The id is the first column; with parts, the first two.</summary>
    public static void RepeatedIds(Content content)
    {
        var lists = content.Tables
            .Where(sheet => sheet.Class != null)
            .GroupBy(sheet => sheet.Class!.IsOneList ? sheet.Class.Table.Name : sheet.Name);

        foreach (var sheets in lists)
        {
            var rowClass = sheets.First().Class!;
            bool isOfParts = Parts.Contains(rowClass.Type);
            var columns = rowClass.Columns.Take(isOfParts ? 2 : 1).ToList();
            var ids = new Dictionary<string, SourceRow>();
            foreach (var row in sheets.SelectMany(sheet => sheet.Rows))
            {
                string id = string.Join(' ', columns.Select(column => row[column]));
                if (ids.TryAdd(id, row)) continue;

                bool isMonthly = ids[id].Place == row.Place;   // both come of one line
                content.Report(row, columns[0], isMonthly
                    ? $"a row for each month needs $month in its id, and \"{id}\" has none"
                    : $"there is another row with the id \"{id}\", in {ids[id].Place}");
            }
        }
    }

    public static void RepeatedTexts(Content content)
    {
        foreach (var text in content.TextRows)
        {
            var first = content.Texts[text["Id"]];
            if (first != text) content.Report(text, $"\"{text["Id"]}\" has another text, in {first.Place}");
        }
    }

    /// <summary>What the game's log puts before a word that it doesn't know, such as [스킬효과입력오류].</summary>
    [GeneratedRegex(@"^\[\w+\] ")] private static partial Regex LogMark();
}
