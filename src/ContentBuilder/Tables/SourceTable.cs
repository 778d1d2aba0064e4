namespace Vantor.ContentBuilder.Tables;

/// <summary>One value of a source row and the place where it stands. <see cref="Quoted"/> tells the text "5" from the number 5.</summary>
public sealed record SourceCell(string Column, string Text, int Line, int Position, bool Quoted = false);

/// <summary>One row of a sheet as a person wrote it.</summary>
public sealed class SourceRow(string file, int line, IEnumerable<SourceCell> cells)
{
    private readonly Dictionary<string, SourceCell> _cells = cells.ToDictionary(c => c.Column);

    public string File { get; } = file;
    public int Line { get; } = line;
    public IEnumerable<SourceCell> Cells => _cells.Values;
    public SourceCell? Cell(string column) => _cells.GetValueOrDefault(column);
    public string? this[string column] => Cell(column)?.Text;

    public override string ToString() => $"{Path.GetFileName(File)}({Line})";
}

/// <summary>The rows that become one JSON file of the table archive, gathered from all source files of that name.</summary>
public sealed record Sheet(string Name, List<SourceRow> Rows);
