using System.Collections.Concurrent;
using Vantor.ContentBuilder.Build;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>All tables and texts together, as the rules ask for them.</summary>
public sealed class Content(Workshop shop, List<Sheet> tables, List<Sheet> texts)
{
    private readonly ConcurrentDictionary<(SourceCell, string), bool> _reported = [];   // rules ask and report side by side
    private readonly ConcurrentDictionary<(Type, string), HashSet<string>> _ids = [];

    public List<Sheet> Tables => tables;
    public Workshop Shop => shop;
    public IEnumerable<string> Files(string folder, string pattern) => shop.Sources(folder, pattern);
    public IEnumerable<SourceRow> TextRows { get; } = [.. texts.SelectMany(s => s.Rows)];
    public Dictionary<string, SourceRow> Texts { get; } = texts.SelectMany(s => s.Rows).GroupBy(r => r["Id"]).ToDictionary(g => g.Key, g => g.First());

    /// <summary>The rows that become objects of this class.</summary>
    public IEnumerable<SourceRow> Rows<T>() => Rows(typeof(T));
    public IEnumerable<SourceRow> Rows(Type type) => tables.Where(s => s.Class?.Type == type).SelectMany(s => s.Rows);

    /// <summary>What the rows of this class hold in a column, for ids that other tables name.</summary>
    public HashSet<string> Ids<T>(string column = "Id") => Ids(typeof(T), column);
    public HashSet<string> Ids(Type type, string column = "Id") =>
        _ids.GetOrAdd((type, column), _ => type.IsEnum ? [.. Enum.GetValues(type).Cast<int>().Select(value => $"{value}")] : [.. Rows(type).Select(r => r[column])]);

    /// <summary>All cells of the columns that say this of themselves, but for those that say none.</summary>
    public IEnumerable<(Type Type, SourceRow Row, SourceCell Cell, T Holds)> Cells<T>() where T : HoldsAttribute =>
        from sheet in tables
        where sheet.Class is not null
        from column in sheet.Class!.Holding<T>()
        from row in sheet.Rows
        where row[column.Column] is not ("" or "-1")
        select (sheet.Class!.Type, row, row.Cell(column.Column)!, column.Holds);

    /// <summary>A cell that many rows share, by "like" or by month, is reported once.</summary>
    public void Report(SourceCell cell, string problem)
    {
        if (_reported.TryAdd((cell with { Text = "" }, problem), true)) shop.Report(cell.File, cell.Line, cell.Position, $"{cell.Column}: {problem}");
    }

    /// <summary>Whether something in the sheet's files was reported.</summary>
    public bool HasProblem(Sheet sheet) => shop.Problems.Select(p => Path.GetFileName(p.File)).Intersect(sheet.Rows.Select(r => Path.GetFileName(r.File))).Any();

    /// <summary>For what stands nowhere, and so has no place.</summary>
    public void Missing(string problem) => shop.Report("content/tables", 0, 0, problem);

    /// <summary>At the row's cell of that column, or at the row when it was left out.</summary>
    public void Report(SourceRow row, string column, string problem) => Report(row.Cell(column) ?? row.Cell("Id") ?? row.Cells.First(), problem);

    public void Report(SourceRow row, string problem) => Report(row.Cell("Id") ?? row.Cells.First(), problem);
}
