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

    public static List<Sheet> Read(Workshop shop) =>
        [.. shop.Sources("tables", "*.*")
            .Where(f => Path.GetExtension(f) is ".yaml" or ".csv" && !IsFree(f))
            .GroupBy(SheetName, StringComparer.Ordinal)
            .OrderBy(g => g.Key, StringComparer.Ordinal)
            .Select(files => new Sheet(files.Key, Months(BreakLines(Inherit(shop, [.. files.SelectMany(f => SourceReader.Read(shop, f))])))))];

    public static string SheetName(string file) => Path.GetFileName(file).Split('.')[0];

    /// <summary>A file with a lower-case name is no table of the client: it serves the server, in whatever form suits it.</summary>
    public static bool IsFree(string file) => char.IsLower(Path.GetFileName(file)[0]);

    /// <summary>
    /// "like: strike" takes every cell that the row does not write itself from the row or template of that name.
    /// A column with a "+" behind its name adds lines to the taken cell.
    /// </summary>
    private static List<SourceRow> Inherit(Workshop shop, List<SourceRow> rows)
    {
        var known = new Dictionary<string, SourceRow>();
        var result = new List<SourceRow>();
        foreach (var written in rows)
        {
            var row = written;
            if (written.Cell("like") is { } like)
            {
                if (known.TryGetValue(like.Text, out var model))
                    row = new(written.File, written.Line, written.Cells.Where(c => !c.Column.EndsWith('+'))
                        .Concat(model.Cells.Where(c => written.Cell(c.Column) is null && c.Column is not "template")
                            .Select(c => written.Cell(c.Column + "+") is { } more ? more with { Column = c.Column, Text = c.Text + " | " + more.Text } : c)));
                else
                    shop.Report(written.File, like.Line, like.Position, $"like: no row or template \"{like.Text}\" above this one");
            }
            known.TryAdd(row.Cell("template")?.Text ?? row["Id"], row);
            if (row.Cell("template") is null) result.Add(row);
        }
        return result;
    }

    private static List<SourceRow> BreakLines(List<SourceRow> rows) =>
        [.. rows.Select(row => new SourceRow(row.File, row.Line, row.Cells.Select(c => c with { Text = c.Text.Replace(" | ", "\n") })))];

    /// <summary>
    /// A row that speaks of $month stands for every month of twenty-one years, so a season is always running.
    /// $month is a number such as 202612; $monthStart and $monthEnd are the first moments of this month and the next.
    /// </summary>
    private static List<SourceRow> Months(List<SourceRow> rows) =>
        [.. rows.SelectMany(row => row.Cells.Any(c => c.Text.Contains("$month"))
            ? Enumerable.Range(0, (LastYear - FirstYear + 1) * 12).Select(i => InMonth(row, new DateTime(FirstYear, 1, 1).AddMonths(i)))
            : [row])];

    private static SourceRow InMonth(SourceRow row, DateTime month)
    {
        static string Time(DateTime t) => t.ToString("yyyy-MM-dd'T'HH:mm:ss", CultureInfo.InvariantCulture);
        return new(row.File, row.Line, row.Cells.Select(c => c with
        {
            Text = c.Text
                .Replace("$monthStart", Time(month))
                .Replace("$monthEnd", Time(month.AddMonths(1)))
                .Replace("$month", month.ToString("yyyyMM", CultureInfo.InvariantCulture))
        }));
    }
}
