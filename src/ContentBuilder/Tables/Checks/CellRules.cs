using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Every cell by itself: its column, its type, and the small languages that some cells are written in.</summary>
public static class CellRules
{
    /// <summary>Cells that the game reads without a method of <see cref="DslUtil"/>.</summary>
    private static readonly Dictionary<(Type, string), Func<string, object?>> Readers = new()
    {
        [(typeof(MissionData), nameof(MissionData.Reset))] = reset => ResetRules.GetNextReset(reset, default),
        [(typeof(AdData), nameof(AdData.Reset))] = reset => ResetRules.GetNextReset(reset, default),
        [(typeof(ShopSettingData), nameof(ShopSettingData.Condition))] = condition =>
            condition == "-1" ? "" : DslUtil.ReadSaleCondition(condition) ?? throw new FormatException($"\"{condition}\" is no condition such as 유저레벨:8; \"-1\" asks for nothing"),
    };

    /// <summary>Their rows stand together: a mission's steps, a box's choices.</summary>
    private static readonly Type[] Together = [typeof(CommonItemData), typeof(MissionStepData), typeof(BattlePassRewardData), typeof(SelectBoxProbData), typeof(RandomboxProbData)];

    public static void ColumnsAndKeywords(Content content)
    {
        foreach (var sheet in content.Tables)
        {
            if (sheet.Class is null)
            {
                content.Report(sheet.Rows[0], $"no table of the game reads a sheet named {sheet.Name}");
                continue;
            }
            foreach (var cell in sheet.Rows.SelectMany(r => r.Cells).Where(c => !Sheets.OwnColumns.Contains(c.Column)))
                if (sheet.Class.Problem(cell) is { } problem) content.Report(cell, problem);
        }
    }

    /// <summary>What a row lacks, the game takes for nothing: a name for "", a price for a gift.</summary>
    public static void LeftOut(Content content)
    {
        foreach (var sheet in content.Tables.Where(s => s.Class is not null))
            foreach (var column in sheet.Class!.Columns)
                foreach (var row in sheet.Rows)
                    if (row[column].Length == 0 && sheet.Class.Lacks(column) is { } why) content.Report(row, $"{column} is left out: {why}");
                    else if (row[column] == "-1" && !sheet.Class.MayBeNone(column)) content.Report(row.Cell(column)!, "each row needs one");
    }

    public static void Formats(Content content)
    {
        foreach (var (_, _, cell, written) in content.Cells<WrittenAttribute>()) Try(content, cell, typeof(DslUtil).GetMethod(written.Reader)!.CreateDelegate<Func<string, object?>>());
        foreach (var ((type, column), read) in Readers)
            foreach (var cell in content.Rows(type).Select(r => r.Cell(column)).OfType<SourceCell>()) Try(content, cell, read);
    }

    /// <summary>What the cell says; none, and a finding, when it cannot be read.</summary>
    public static T? Try<T>(Content content, SourceCell cell, Func<string, T> read) where T : class?
    {
        try
        {
            var value = read(cell.Text);
            if (Grammar.Problem(cell.Text, read.Method.Name) is { } problem) content.Report(cell, problem);
            return value;
        }
        catch (Exception e) when (e is DslUtil.DslException or ArgumentException or FormatException or OverflowException)
        {
            content.Report(cell, e.Message);
            return null;
        }
    }

    /// <summary>Only the first row of an id is found by it. The first column holds it, or the first two where several rows are one thing.</summary>
    public static void RepeatedIds(Content content)
    {
        foreach (var sheets in content.Tables.Where(s => s.Class is not null).GroupBy(s => s.Class!.IsKeyed ? s.Class.Table.Name : s.Name))
        {
            var own = sheets.First().Class!.Columns.Take(Together.Contains(sheets.First().Class!.Type) ? 2 : 1).ToList();
            string Id(SourceRow row) => string.Join(' ', own.Select(column => row[column]));
            foreach (var row in sheets.SelectMany(s => s.Rows).GroupBy(Id).SelectMany(same => same.Skip(1)))
                content.Report(row.Cell(own[0]) ?? row.Cells.First(), $"there is another row with the id \"{Id(row)}\"");
        }
        foreach (var text in content.TextRows.GroupBy(r => r["Id"]).SelectMany(same => same.Skip(1)))
            content.Report(text.Cell("Id")!, $"\"{text["Id"]}\" has a text already");
    }
}
