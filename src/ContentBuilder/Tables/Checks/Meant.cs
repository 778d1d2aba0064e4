using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Answers to doubts of the builder: "FILE ROW COLUMN: why it is so", a line each; what stands behind a "#" is for people alone.</summary>
public sealed partial class Meant
{
    public const string File = "meant.txt";

    private readonly Workshop _shop;
    private readonly string _file;
    private readonly Dictionary<string, int> _answers = [];
    private readonly ConcurrentDictionary<string, bool> _asked = [];
    private readonly Dictionary<(string File, int Line, int Position), string> _rows = [];

    public Meant(Workshop shop, IEnumerable<Sheet> sheets)
    {
        (_shop, _file) = (shop, Path.Combine(shop.Source, File));
        foreach (var row in sheets.SelectMany(sheet => sheet.Rows))
            foreach (var cell in row.Cells) _rows.TryAdd((cell.File, cell.Line, cell.Position), row["Id"].Length > 0 ? row["Id"] : row.Cells.First().Text);
        if (!System.IO.File.Exists(_file)) return;
        foreach (var (i, line) in System.IO.File.ReadLines(_file).Index().Where(l => l.Item.Trim() is not ("" or ['#', ..])))
            if (line.Split(':', 2, StringSplitOptions.TrimEntries) is [var doubt, { Length: > 0 }]) _answers[doubt] = i + 1;
            else shop.Report(_file, i + 1, 1, "say why, for whoever reads this next year");
    }

    public bool Answers(SourceCell cell) => _answers.ContainsKey(Name(cell)) && (_asked[Name(cell)] = true);

    public string Hint(SourceCell cell) => $" (if meant: \"{Name(cell)}: why\" in content/{File})";

    /// <summary>An answer that nobody asks for any more could hide the next slip.</summary>
    public void Report()
    {
        foreach (var (name, at) in _answers.Where(answer => !_asked.ContainsKey(answer.Key))) _shop.Report(_file, at, 1, $"nothing doubts \"{name}\" any more: take this line out");
    }

    private string Name(SourceCell cell) => $"{Path.GetFileNameWithoutExtension(cell.File)} {_rows.GetValueOrDefault((cell.File, cell.Line, cell.Position)) ?? cell.Text} {Step().Replace(cell.Column, "")}";

    /// <summary>The grades of a card, or the choices of a story, are meant together.</summary>
    [GeneratedRegex(@"_?\d$")] private static partial Regex Step();
}
