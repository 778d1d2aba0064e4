using System.Collections.Concurrent;
using Vantor.ContentBuilder.Build;
using YamlDotNet.RepresentationModel;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Answers to doubts of the builder: "FILE ROW COLUMN: why it is so", a line each.</summary>
public sealed class Meant
{
    public const string File = "meant.yaml";

    private readonly Workshop _shop;
    private readonly string _file;
    private readonly Dictionary<string, YamlNode> _answers = [];
    private readonly ConcurrentDictionary<string, bool> _asked = [];
    private readonly Dictionary<(string File, int Line, int Position), string> _rows = [];

    public Meant(Workshop shop, IEnumerable<Sheet> sheets)
    {
        (_shop, _file) = (shop, Path.Combine(shop.Source, File));
        foreach (var row in sheets.SelectMany(sheet => sheet.Rows))
            foreach (var cell in row.Cells) _rows.TryAdd((cell.File, cell.Line, cell.Position), row["Id"].Length > 0 ? row["Id"] : row.Cells.First().Text);
        if (!System.IO.File.Exists(_file) || SourceYaml.Read(shop, _file) is not YamlMappingNode answers) return;
        foreach (var (doubt, why) in answers)
            if ($"{why}".Length == 0) shop.Report(_file, (int)doubt.Start.Line, 1, "say why, for whoever reads this next year");
            else _answers[$"{doubt}"] = doubt;
    }

    public bool Answers(SourceCell cell) => _answers.ContainsKey(Name(cell)) && (_asked[Name(cell)] = true);

    public string Hint(SourceCell cell) => $" (if meant: \"{Name(cell)}: why\" in content/{File})";

    /// <summary>An answer that nobody asks for any more could hide the next slip.</summary>
    public void Report()
    {
        foreach (var (name, at) in _answers.Where(answer => !_asked.ContainsKey(answer.Key))) _shop.Report(_file, (int)at.Start.Line, 1, $"nothing doubts \"{name}\" any more: take this line out");
    }

    private string Name(SourceCell cell) => $"{Path.GetFileNameWithoutExtension(cell.File)} {_rows.GetValueOrDefault((cell.File, cell.Line, cell.Position)) ?? cell.Text} {cell.Column}";
}
