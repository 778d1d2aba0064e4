using Vantor.ContentBuilder.Build;
using YamlDotNet.Core;
using YamlDotNet.RepresentationModel;

namespace Vantor.ContentBuilder.Tables;

/// <summary>The string table: a sheet for each file below content/texts, its rows in the columns Id, KR, EN, JP, CS, CT, DE and FR.</summary>
public static class Texts
{
    public static readonly string[] Languages = ["KR", "EN", "JP", "CS", "CT", "DE", "FR"];

    public static List<Sheet> Read(Workshop shop)
    {
        var sheets = shop.Sources("texts", "*.yaml").Select(f => new Sheet(Path.GetFileNameWithoutExtension(f), ReadFile(shop, f))).ToList();
        var byKey = sheets.SelectMany(s => s.Rows).Where(r => r.Cell("like") is null).GroupBy(r => r["Id"]!).ToDictionary(g => g.Key, g => g.First());
        return [.. sheets.Select(s => s with { Rows = [.. s.Rows.Select(r => Follow(shop, r, byKey))] })];
    }

    // "KeyA: KeyB" gives KeyA the texts of KeyB.
    private static SourceRow Follow(Workshop shop, SourceRow row, Dictionary<string, SourceRow> byKey)
    {
        if (row.Cell("like") is not { } like) return row;
        if (byKey.TryGetValue(like.Text, out var other))
            return new(row.File, row.Line, [row.Cell("Id")!, .. other.Cells.Where(c => c.Column != "Id")]);
        shop.Report(row.File, like.Line, like.Position, $"{row["Id"]}: there is no text \"{like.Text}\"");
        return row;
    }

    private static List<SourceRow> ReadFile(Workshop shop, string file)
    {
        var rows = new List<SourceRow>();
        try
        {
            var stream = new YamlStream();
            using (var reader = File.OpenText(file)) stream.Load(reader);
            if (stream.Documents.Count == 0) return rows;
            foreach (var (key, value) in (YamlMappingNode)stream.Documents[0].RootNode)
                rows.Add(new(file, (int)key.Start.Line,
                    [Cell("Id", key), .. value is YamlScalarNode ? [Cell("like", value)] : ((YamlMappingNode)value).Select(t => Cell(((YamlScalarNode)t.Key).Value!, t.Value))]));
        }
        catch (YamlException e) { shop.Report(file, (int)e.Start.Line, (int)e.Start.Column, e.Message); }
        catch (InvalidCastException) { shop.Report(file, 1, 1, "a text file is a map: a key, then a line for each language or the name of another key"); }
        return rows;
    }

    private static SourceCell Cell(string column, YamlNode node) =>
        new(column, ((YamlScalarNode)node).Value ?? "", (int)node.Start.Line, (int)node.Start.Column, Quoted: true);
}
