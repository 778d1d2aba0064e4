using System.Collections.Concurrent;
using Vantor.ContentBuilder.Build;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>All tables and texts together, as the rules ask for them.</summary>
public sealed class Content
{
    private readonly ConcurrentDictionary<(SourceCell, string), bool> _reported = [];   // rules ask and report side by side
    private readonly ConcurrentDictionary<(Type, string), HashSet<string>> _ids = [];

    public Content(Workshop shop, List<Sheet> tables, List<Sheet> texts)
    {
        Shop = shop;
        Tables = tables;
        TextRows = [.. texts.SelectMany(sheet => sheet.Rows)];
        foreach (var text in TextRows) Texts.TryAdd(text["Id"], text);
    }

    public Workshop Shop { get; }

    // ---- texts ----

    public List<SourceRow> TextRows { get; }

    /// <summary>By their keys.</summary>
    public Dictionary<string, SourceRow> Texts { get; } = [];

    // ---- tables ----

    public List<Sheet> Tables { get; }
    public Sheet? Sheet(string name) => Tables.Find(sheet => sheet.Name == name);

    /// <summary>The sheets whose rows become objects of this class, and these rows.</summary>
    public IEnumerable<Sheet> SheetsOf(Type type) => Tables.Where(sheet => sheet.Class?.Type == type);
    public IEnumerable<SourceRow> Rows(Type type) => SheetsOf(type).SelectMany(sheet => sheet.Rows);
    public IEnumerable<SourceRow> Rows<T>() => Rows(typeof(T));

    /// <summary>What the rows of this class hold in a column, for ids that other tables name.</summary>
    public HashSet<string> Ids<T>(string column = "Id") => Ids(typeof(T), column);
    public HashSet<string> Ids(Type type, string column = "Id") =>
        _ids.GetOrAdd((type, column), _ => [.. Rows(type).Select(row => row[column])]);

    // ---- cells ----

    /// <summary>The filled cells of some columns, in the rows of this class.</summary>
    public IEnumerable<SourceCell> Cells<T>(params string[] columns) =>
        from row in Rows<T>()
        from column in columns
        let cell = row.Cell(column)
        where cell is { Text: not ("" or "-1") }
        select cell;

    /// <summary>The filled cells of all columns that say this of themselves.</summary>
    public IEnumerable<(Type Type, SourceRow Row, SourceCell Cell, T Holds)> CellsThat<T>() where T : HoldsAttribute =>
        from sheet in Tables
        where sheet.Class != null
        from column in sheet.Class!.Holding<T>()
        from row in sheet.Rows
        let cell = row.Cell(column.Column)
        where cell is { Text: not ("" or "-1") }
        select (sheet.Class!.Type, row, cell, column.Holds);

    /// <summary>What a cell says. None when it is empty, or can't be read: <see cref="CellRules"/> tells that.</summary>
    public static T? Read<T>(SourceCell? cell, Func<string, T?> reader) where T : class
    {
        if (cell is null or { Text: "" or "-1" }) return null;
        try { return reader(cell.Text); }
        catch (DslUtil.DslException) { return null; }
    }

    // ---- complaints ----

    /// <summary>A cell that many rows share, by "like" or by month, is reported once, whatever numbers stand in the complaints.</summary>
    public void Report(SourceCell cell, string problem)
    {
        string words = string.Concat(problem.Where(c => !char.IsDigit(c)));
        if (!_reported.TryAdd((cell with { Text = "" }, words), true)) return;
        Shop.Report(cell.File, cell.Line, cell.Position, $"{cell.Column}: {problem}");
    }

    /// <summary>At the row's cell of that column, or at the row when it was left out.</summary>
    public void Report(SourceRow row, string column, string problem) =>
        Report(row.Cell(column) ?? row.Cell("Id") ?? row.Cells.First(), problem);

    public void Report(SourceRow row, string problem) => Report(row, "Id", problem);

    /// <summary>The cell names something: it has to be among those that there are.</summary>
    /// <param name="kind">what it is, where the column doesn't tell</param>
    public void Expect(SourceCell cell, string? name, IReadOnlyCollection<string> known, string kind = "")
    {
        if (string.IsNullOrEmpty(name) || known.Contains(name)) return;
        Report(cell, $"there is no {kind}\"{name}\"{Spelling.Suggest(name, known)}");
    }
}
