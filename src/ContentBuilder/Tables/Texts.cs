using Vantor.ContentBuilder.Build;
using YamlDotNet.Core;
using YamlDotNet.RepresentationModel;

namespace Vantor.ContentBuilder.Tables;

/// <summary>One text key with its seven languages, as a row whose columns are Id, KR, EN, JP, CS, CT, DE and FR.</summary>
public static class Texts
{
    public static readonly string[] Languages = ["KR", "EN", "JP", "CS", "CT", "DE", "FR"];

    /// <summary>Every file below content/texts is a sheet of the string table: key, then a line for each language.</summary>
    public static List<Sheet> Read(Workshop shop) =>
        [.. shop.Sources("texts", "*.*").Where(f => Path.GetExtension(f) is ".yaml" or ".csv").Select(f => new Sheet(Path.GetFileNameWithoutExtension(f), ReadFile(shop, f)))];

    private static List<SourceRow> ReadFile(Workshop shop, string file)
    {
        if (file.EndsWith(".csv", StringComparison.Ordinal)) return SourceReader.Read(shop, file);
        var rows = new List<SourceRow>();
        try
        {
            var stream = new YamlStream();
            using (var reader = File.OpenText(file)) stream.Load(reader);
            if (stream.Documents.Count == 0) return rows;
            foreach (var (key, value) in (YamlMappingNode)stream.Documents[0].RootNode)
            {
                var id = (YamlScalarNode)key;
                rows.Add(new(file, (int)id.Start.Line,
                    [new("Id", id.Value ?? "", (int)id.Start.Line, (int)id.Start.Column, true),
                     .. ((YamlMappingNode)value).Select(t => new SourceCell(((YamlScalarNode)t.Key).Value ?? "", ((YamlScalarNode)t.Value).Value ?? "", (int)t.Value.Start.Line, (int)t.Value.Start.Column, true))]));
            }
        }
        catch (YamlException e) { shop.Report(file, (int)e.Start.Line, (int)e.Start.Column, e.Message); }
        catch (InvalidCastException) { shop.Report(file, 1, 1, "a text file is a map: key, then one line for each language"); }
        return rows;
    }
}
