using System.Text.Json;

namespace Vantor.ContentBuilder.Tables;

/// <summary>One value of a source row and the place where it stands.</summary>
public sealed record SourceCell(string Column, string Text, string File, int Line, int Position);

/// <summary>One row of a sheet as a person wrote it. A cell that is left out is not there.</summary>
public sealed class SourceRow(string file, int line, IEnumerable<SourceCell> cells)
{
    private readonly Dictionary<string, SourceCell> _cells = cells.ToDictionary(cell => cell.Column);

    public string File => file;
    public int Line => line;

    /// <summary>For complaints that name a second row.</summary>
    public string Place => $"{Path.GetFileName(file)}({line})";

    public IEnumerable<SourceCell> Cells => _cells.Values;
    public SourceCell? Cell(string column) => _cells.GetValueOrDefault(column);

    /// <summary>The text of a cell; empty when it is left out.</summary>
    public string this[string column] => Cell(column)?.Text ?? "";

    /// <summary>The same row with other texts in its cells.</summary>
    public SourceRow WithTexts(Func<string, string> change) =>
        new(file, line, Cells.Select(cell => cell with { Text = change(cell.Text) }));
}

/// <summary>The rows that become one JSON file of the table archive, gathered from all source files of that name.</summary>
public sealed record Sheet(string Name, List<SourceRow> Rows)
{
    /// <summary>What the rows become in the game; none when no table reads the sheet.</summary>
    public RowClass? Class { get; } = RowClass.Of(Name);

    public void Write(Utf8JsonWriter json)
    {
        json.WriteStartArray();
        foreach (var row in Rows)
        {
            json.WriteStartObject();
            foreach (var cell in row.Cells)
            {
                if (Sheets.OwnColumns.Contains(cell.Column)) continue;
                if (Class == null) json.WriteString(cell.Column, cell.Text);
                else Class.Write(json, cell);
            }
            json.WriteEndObject();
        }
        json.WriteEndArray();
    }
}
