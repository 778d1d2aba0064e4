using Vantor.ContentBuilder.Build;
using YamlDotNet.RepresentationModel;

namespace Vantor.ContentBuilder.Tables;

/// <summary>The string table: a sheet for each file below content/texts, its rows in the columns Id, KR, EN, JP, CS, CT, DE and FR.</summary>
public static class Texts
{
    public static readonly string[] Languages = ["KR", "EN", "JP", "CS", "CT", "DE", "FR"];

    private const string Bar = " | ";

    public static List<Sheet> Read(Workshop shop)
    {
        var sheets = shop.Sources("texts", "*.yaml").Select(f => new Sheet(Path.GetFileNameWithoutExtension(f), ReadFile(shop, f))).ToList();
        var byKey = sheets.SelectMany(s => s.Rows).Where(r => r.Cell("like") is null).GroupBy(r => r["Id"]).ToDictionary(g => g.Key, g => g.First());
        return [.. sheets.Select(s => s with { Rows = [.. s.Rows.Select(r => Follow(shop, r, byKey))] })];
    }

    /// <summary>An enhanced card without texts of its own is called like its base with a "+" and says the same.</summary>
    public static Sheet OfEnhancedCards(List<Sheet> texts, List<Sheet> tables)
    {
        var byKey = texts.SelectMany(s => s.Rows).GroupBy(r => r["Id"]).ToDictionary(g => g.Key, g => g.First());
        return new("enhanced", [.. tables.Where(t => t.Name.StartsWith("Skill", StringComparison.Ordinal)).SelectMany(t => t.Rows)
            .Where(card => card["EnchantID"].Length > 0)
            .SelectMany(card => new[] { ("스킬이름_", "+"), ("스킬설명_", "") }.Select(t => (New: t.Item1 + card["EnchantID"], Old: t.Item1 + card["Id"], Mark: t.Item2)))
            .Where(t => !byKey.ContainsKey(t.New) && byKey.ContainsKey(t.Old))
            .Select(t => new SourceRow(byKey[t.Old].File, byKey[t.Old].Line, byKey[t.Old].Cells.Select(c => c with { Text = c.Column == "Id" ? t.New : c.Text + t.Mark })))]);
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
        if (SourceYaml.Read(shop, file) is not { } root) return rows;
        if (root is not YamlMappingNode entries)
        {
            shop.Report(file, 1, 1, "a text file is a map: a key, then a line for each language or the name of another key", isUnread: true);
            return rows;
        }
        foreach (var (key, value) in entries)
        {
            if (SourceYaml.Text(shop, file, "Id", key) is not { } id) continue;
            var texts = value is YamlMappingNode languages && languages.Children.Keys.Any(language => Languages.Contains($"{language}"))
                ? languages.Select(text => SourceYaml.Text(shop, file, $"{text.Key}", text.Value))
                : [SourceYaml.Text(shop, file, "like", value)];
            rows.AddRange(Halves(shop, file, id, [.. texts.OfType<SourceCell>()]));
        }
        return rows;
    }

    /// <summary>"NameKey | DescKey" writes two texts in one entry, so that a thing's name and description stand together.</summary>
    private static IEnumerable<SourceRow> Halves(Workshop shop, string file, SourceCell id, List<SourceCell> texts)
    {
        var keys = id.Text.Split(Bar);
        foreach (var text in texts.Where(t => t.Column != "like" && keys.Length > 1 && t.Text.Split(Bar).Length != keys.Length))
            shop.Report(file, text.Line, text.Position, $"{text.Column}: {keys.Length} keys need {keys.Length} texts with \"{Bar}\" between them");
        return keys.Select((key, i) => new SourceRow(file, id.Line,
            [id with { Text = key }, .. texts.Select(t => keys.Length == 1 || t.Column == "like" ? t : t with { Text = t.Text.Split(Bar).ElementAtOrDefault(i) ?? "" })]));
    }
}
