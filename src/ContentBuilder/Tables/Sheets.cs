using System.Globalization;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Tables;

/// <summary>
/// Gathers the sheets below content/tables. The file name up to its first dot names the sheet, so Monster.forest.yaml and
/// Monster.marsh.yaml both fill Monster. Templates, "like" and months are worked out here: what comes out is plain rows.
/// </summary>
public static class Sheets
{
    private const int FirstYear = 2026, LastYear = 2046;

    /// <summary>Columns that serve the builder and are not written into the archive.</summary>
    public static readonly IReadOnlySet<string> OwnColumns = new HashSet<string> { "art", "note", "like", "template" };

    public static List<Sheet> Read(Workshop shop)
    {
        var sheets = new List<Sheet>();
        var files = shop.Sources("tables", "*.*").Where(file => Path.GetExtension(file) is ".yaml" or ".csv" && !IsFree(file));
        foreach (var parts in files.GroupBy(SheetName).OrderBy(parts => parts.Key, StringComparer.Ordinal))
        {
            var written = parts.SelectMany(file => SourceReader.Read(shop, file));
            var rows = Inherit(shop, written).Select(BreakLines).SelectMany(Months).ToList();
            if (rows.Count > 0) sheets.Add(new(parts.Key, rows));
        }
        return sheets;
    }

    public static string SheetName(string file) => Path.GetFileName(file).Split('.')[0];

    /// <summary>A file with a lower-case name is no table of the client: it serves the server, in whatever form suits it.</summary>
    public static bool IsFree(string file) => char.IsLower(Path.GetFileName(file)[0]);

    /// <summary>"like: strike" takes every cell that the row does not write itself from the row or template of that name.</summary>
    private static List<SourceRow> Inherit(Workshop shop, IEnumerable<SourceRow> rows)
    {
        var known = new Dictionary<string, SourceRow>();
        var result = new List<SourceRow>();
        foreach (var written in rows)
        {
            var row = written;
            if (written.Cell("like") is { } like)
            {
                if (known.TryGetValue(like.Text, out var model)) row = Complete(written, model);
                else shop.Report(written.File, like.Line, like.Position, $"like: no row or template \"{like.Text}\" above this one");
            }

            var template = row.Cell("template");
            known.TryAdd(template?.Text ?? row["Id"], row);
            if (template == null) result.Add(row);
        }
        return result;
    }

    /// <summary>The row with what it takes from its model. A column with a "+" behind its name adds lines to the taken cell.</summary>
    private static SourceRow Complete(SourceRow row, SourceRow model)
    {
        var cells = row.Cells.Where(cell => !cell.Column.EndsWith('+')).ToList();
        foreach (var taken in model.Cells)
        {
            if (taken.Column == "template" || row.Cell(taken.Column) != null) continue;
            var more = row.Cell(taken.Column + "+");
            cells.Add(more == null ? taken : more with { Column = taken.Column, Text = $"{taken.Text} | {more.Text}" });
        }
        return new(row.File, row.Line, cells);
    }

    private static SourceRow BreakLines(SourceRow row) => row.WithTexts(text => text.Replace(" | ", "\n"));

    /// <summary>
    /// A row that speaks of $month stands for every month of twenty-one years, so a season is always running.
    /// $month is a number such as 202612; $monthStart and $monthEnd are the first moments of this month and the next.
    /// </summary>
    private static IEnumerable<SourceRow> Months(SourceRow row)
    {
        if (!row.Cells.Any(cell => cell.Text.Contains("$month"))) return [row];

        var first = new DateTime(FirstYear, 1, 1);
        int count = 12 * (LastYear - FirstYear + 1);
        return Enumerable.Range(0, count).Select(i => InMonth(row, first.AddMonths(i)));
    }

    private static SourceRow InMonth(SourceRow row, DateTime month)
    {
        string start = Time(month);
        string end = Time(month.AddMonths(1));
        string number = month.ToString("yyyyMM", CultureInfo.InvariantCulture);
        return row.WithTexts(text => text.Replace("$monthStart", start).Replace("$monthEnd", end).Replace("$month", number));

        static string Time(DateTime time) => time.ToString("yyyy-MM-dd'T'HH:mm:ss", CultureInfo.InvariantCulture);
    }
}
