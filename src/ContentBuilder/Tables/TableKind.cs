using System.IO.Compression;
using System.Text.Encodings.Web;
using System.Text.Json;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables.Checks;

namespace Vantor.ContentBuilder.Tables;

/// <summary>Master data: one JSON file for each sheet below content/tables, packed into the two archives that the client fetches.</summary>
public sealed class TableKind : IContentKind
{
    /// <summary>The words that no player's name may contain. The client reads them just as they stand.</summary>
    public const string NickNameFilter = "NickNameFilter.txt";

    private static readonly JsonWriterOptions Json = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public string Name => "tables";

    /// <summary>Any source may bring a complaint or end one: rows and texts name, or are named by, all the others.</summary>
    public void Build(Workshop shop) => shop.MakeFolder("tables", shop.All, folder =>
    {
        var tables = Sheets.Read(shop);
        var texts = Texts.Read(shop);
        texts.Add(Texts.OfEnhancedCards(texts, tables));
        Checker.Check(shop, tables, texts);

        var files = tables.ToDictionary(sheet => sheet.Name + ".json", sheet => Write(sheet.Write));
        foreach (var file in shop.Sources("tables", "*.yaml").Where(Sheets.IsFree))
            files[Sheets.SheetName(file) + ".json"] = Write(json => FreeYaml.Write(shop, json, file));
        files["String_All.json"] = Write(json => WriteTexts(json, texts));

        foreach (var (name, bytes) in files) File.WriteAllBytes(Path.Combine(folder, name), bytes);
        foreach (var list in shop.Sources("tables", NickNameFilter)) File.Copy(list, Path.Combine(folder, NickNameFilter));

        // The first archive holds everything, since a client that plays against its own machine fetches no other.
        var missions = files.Where(file => file.Key.Contains("Mission", StringComparison.Ordinal));
        Pack(Path.Combine(folder, "table_data.zip"), files);
        Pack(Path.Combine(folder, "table_mission_data.zip"), missions);
    });

    private static void WriteTexts(Utf8JsonWriter json, List<Sheet> texts)
    {
        json.WriteStartObject();
        foreach (var sheet in texts)
        {
            json.WritePropertyName(sheet.Name);
            sheet.Write(json);
        }
        json.WriteEndObject();
    }

    private static void Pack(string path, IEnumerable<KeyValuePair<string, byte[]>> files)
    {
        using var zip = ZipFile.Open(path, ZipArchiveMode.Create);
        foreach (var (name, bytes) in files.OrderBy(file => file.Key, StringComparer.Ordinal))
        {
            var entry = zip.CreateEntry(name);
            entry.LastWriteTime = new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero);   // equal sources give equal archives
            using var target = entry.Open();
            target.Write(bytes);
        }
    }

    internal static byte[] Write(Action<Utf8JsonWriter> write)
    {
        using var stream = new MemoryStream();
        using (var json = new Utf8JsonWriter(stream, Json)) write(json);
        return stream.ToArray();
    }
}
