/*
 * Builds the rows of the string table in two steps. Read first turns each file into rows through
 * ReadFile and Halves, where an entry that only names another key gets a "like" cell; then Follow
 * replaces those cells with the texts of the named key. All files must be read before the second
 * step, because a key may stand in any of them. OfEnhancedCards works on the finished result of
 * Read and on the table sheets, and gives one more sheet.
 */
using Vantor.ContentBuilder.Build;
using YamlDotNet.RepresentationModel;

namespace Vantor.ContentBuilder.Tables;

/// <summary>The string table: a sheet for each file below content/texts, with an Id and a column for each language.</summary>
public static class Texts
{
    public static readonly string[] Languages = ["KR", "EN", "JP", "CS", "CT", "DE", "FR"];

    private const string Bar = " | ";

    public static List<Sheet> Read(Workshop shop)
    {
        var files = shop.Sources("texts", "*.yaml")
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file), file => ReadFile(shop, file));
        // Rows that are themselves "like" are left out, so a name is followed for one step only:
        // with A: B and B: C, A is reported as finding no text B.
        var byKey = ByKey(files.Values.SelectMany(rows => rows).Where(row => row.Cell("like") == null));
        return [.. files.Select(file => new Sheet(file.Key, file.Value.ConvertAll(row => Follow(shop, row, byKey))))];
    }

    /// <summary>An enhanced card without texts of its own is called like its base with a "+" and says the same.</summary>
    public static Sheet OfEnhancedCards(List<Sheet> texts, List<Sheet> tables)
    {
        var byKey = ByKey(texts.SelectMany(sheet => sheet.Rows));
        var added = new List<SourceRow>();
        var cards = tables.Where(sheet => sheet.Name.StartsWith("Skill", StringComparison.Ordinal)).SelectMany(sheet => sheet.Rows);
        foreach (var card in cards)
        {
            // Only a card that names an enhanced form in EnchantID has texts to pass on.
            if (card["EnchantID"].Length == 0) continue;
            Add("스킬이름_", card, ending: "+");
            Add("스킬설명_", card, ending: "");
        }
        return new("enhanced", added);

        void Add(string start, SourceRow card, string ending)
        {
            string key = start + card["EnchantID"];
            // Texts written for the enhanced card win, and a base without texts gives nothing.
            if (byKey.ContainsKey(key) || !byKey.TryGetValue(start + card["Id"], out var plain)) return;

            // The ending goes behind the text of each language, while Id gets the new key: for Id
            // 101 and EnchantID 102, "Strike" under 스킬이름_101 becomes "Strike+" under 스킬이름_102.
            // File and line stay those of the base, so complaints point to a text that exists.
            var cells = plain.Cells.Select(cell => cell with { Text = cell.Column == "Id" ? key : cell.Text + ending });
            added.Add(new(plain.File, plain.Line, cells));
        }
    }

    /// <summary>
    /// When a key stands twice the first row counts; ToDictionary alone would throw.
    /// </summary>
    private static Dictionary<string, SourceRow> ByKey(IEnumerable<SourceRow> rows) =>
        rows.GroupBy(row => row["Id"]).ToDictionary(same => same.Key, same => same.First());

    // "KeyA: KeyB" gives KeyA the texts of KeyB.
    private static SourceRow Follow(Workshop shop, SourceRow row, Dictionary<string, SourceRow> byKey)
    {
        if (row.Cell("like") is not { } like) return row;
        // The row keeps its own Id, file and line and takes the other cells, which still name the
        // place where they were written.
        if (byKey.TryGetValue(like.Text, out var other))
            return new(row.File, row.Line, [row.Cell("Id")!, .. other.Cells.Where(cell => cell.Column != "Id")]);

        shop.Report(row.File, like.Line, like.Position, $"{row["Id"]}: there is no text \"{like.Text}\"");
        // The row stays with its "like" cell, which Sheet.Write leaves out, so only the Id would
        // reach the JSON.
        return row;
    }

    private static List<SourceRow> ReadFile(Workshop shop, string file)
    {
        var rows = new List<SourceRow>();
        if (SourceYaml.Read(shop, file) is not { } root) return rows;
        if (root is not YamlMappingNode entries)
        {
            const string form = "a text file is a map: a key, then a line for each language or the name of another key";
            shop.Report(file, 1, 1, form, isUnread: true);
            return rows;
        }

        foreach (var (key, value) in entries)
        {
            if (SourceYaml.Text(shop, file, "Id", key) is not { } id) continue;

            // Without a language it is the name of another key, or a text that lacks its quotes.
            var lines = value as YamlMappingNode;
            // One known language is enough to read the map as texts. A map without any, such as an
            // unquoted {name}, goes to Text as "like", is reported there and leaves a row with
            // only its Id.
            bool hasLanguages = lines?.Children.Keys.Any(language => Languages.Contains($"{language}")) == true;
            var texts = hasLanguages
                ? lines!.Select(text => SourceYaml.Text(shop, file, $"{text.Key}", text.Value))
                : [SourceYaml.Text(shop, file, "like", value)];
            rows.AddRange(Halves(shop, file, id, [.. texts.OfType<SourceCell>()]));
        }
        return rows;
    }

    /// <summary>"NameKey | DescKey" writes two texts in one entry, so that a thing's name and description stand together.</summary>
    private static IEnumerable<SourceRow> Halves(Workshop shop, string file, SourceCell id, List<SourceCell> texts)
    {
        var keys = id.Text.Split(Bar);
        if (keys.Length == 1) return [new(file, id.Line, [id, .. texts])];

        foreach (var text in texts)
        {
            // A "like" cell needs no halves, since each key takes the whole name.
            if (text.Column == "like" || text.Text.Split(Bar).Length == keys.Length) continue;
            shop.Report(file, text.Line, text.Position,
                $"{text.Column}: {keys.Length} keys need {keys.Length} texts with \"{Bar}\" between them");
        }
        // "N | D" with EN "Strike | Deals 6" gives a row N with "Strike" and a row D with "Deals
        // 6".
        return keys.Select((key, i) => new SourceRow(file, id.Line, [id with { Text = key }, .. texts.Select(text => Half(text, i))]));
    }

    /// <summary>
    /// A half that is missing, already reported in Halves, becomes empty text, so that each key
    /// still gets its row.
    /// </summary>
    private static SourceCell Half(SourceCell text, int i) =>
        text.Column == "like" ? text : text with { Text = text.Text.Split(Bar).ElementAtOrDefault(i) ?? "" };
}
