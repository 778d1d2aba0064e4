using System.Reflection;
using System.Text.Json;
using Vantor.Model;
using YamlDotNet.RepresentationModel;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>The server reads its own files by records, and passes over words that these don't know. A build does not.</summary>
public static class ServerFileRules
{
    private static readonly Dictionary<string, Type> Files = new() { ["encounters"] = typeof(List<Encounter>), ["new-player"] = typeof(PlayerStart) };

    /// <summary>A source that nobody reads was named wrongly. What editors and systems leave beside the others is none.</summary>
    public static void Names(Content content)
    {
        void Report(string file, string problem) => content.Shop.Report(file, 1, 1, problem);
        List<string> In(string folder) => [.. content.Files(folder, "*.*").Where(f => Path.GetFileName(f)[0] != '.' && !f.EndsWith('~'))];

        foreach (var file in In("texts").Where(f => Path.GetExtension(f) != ".yaml" && Path.GetFileName(f) != "names.csv")) Report(file, "nobody reads this file: texts end with .yaml");
        foreach (var file in In("tables"))
            if (Path.GetExtension(file) is not (".yaml" or ".csv")) Report(file, "nobody reads this file: a table ends with .yaml or .csv");
            else if (Sheets.IsFree(file) && !Files.ContainsKey(Sheets.SheetName(file))) Report(file, $"the server reads {string.Join(" and ", Files.Keys)}; the name of a table begins with a capital");
        foreach (var file in In("tables").Where(Sheets.IsFree).GroupBy(Sheets.SheetName).SelectMany(same => same.Skip(1))) Report(file, $"there is another {Sheets.SheetName(file)}, and the server reads one");
    }

    public static void Records(Content content)
    {
        foreach (var file in content.Files("tables", "*.yaml").Where(Sheets.IsFree))
            if (Files.TryGetValue(Sheets.SheetName(file), out var type) && SourceYaml.Read(content.Shop, file) is { } root) Fit(content, file, root, type, Path.GetFileName(file), null);
    }

    /// <summary>Whom and what they name, the tables have.</summary>
    public static void Ids(Content content)
    {
        var values = content.Files("tables", "*.yaml").Where(Sheets.IsFree).SelectMany(file => FreeYaml.Values(content.Shop, file).Select(value => (File: Sheets.SheetName(file), value.Path, Cell: value.Value))).ToList();
        foreach (var (file, path, cell) in values)
        {
            var ids = (file, path) switch
            {
                ("encounters", "early" or "late" or "elite" or "boss") => content.Ids<MonsterData>(),
                ("encounters", "stories") => content.Ids<EventCommonSettingsData>(),
                ("new-player", "character" or "characters/id") => content.Ids<CharacterData>(),
                ("new-player", "equipment/id") => content.Ids<EquipmentData>(),
                ("new-player", "items/id") => [.. content.Ids<CommonItemData>("ID"), .. content.Ids<EquipmentGemData>()],
                ("new-player", "skins" or "characters/skin") => content.Ids<CharacterSkinData>(),
                ("new-player", "mail/title" or "mail/text") => [.. content.Texts.Keys],
                _ => null,
            };
            if (ids?.Contains(cell.Text) == false) content.Report(cell, $"there is no \"{cell.Text}\"{Spelling.Suggest(cell.Text, ids)}");
            if (path == "mail/items") ReferenceRules.Items(content, cell);
        }

        HashSet<string> In(string path) => [.. values.Where(v => v.Path == path).Select(v => v.Cell.Text)];
        var (groups, heroes, skins) = (In("group"), In("characters/id"), In("skins"));
        foreach (var chapter in content.Rows<ChapterCommonInfoData>().Where(c => !groups.Contains(c["ChapterGroup"]))) content.Report(chapter, "ChapterGroup", $"encounters.yaml has no group {chapter["ChapterGroup"]}");
        foreach (var (_, path, cell) in values)
            if (path == "character" && !heroes.Contains(cell.Text)) content.Report(cell, $"hero {cell.Text} would stand in the lobby, and is none of the \"characters\" that one begins with");
            else if (path == "characters/skin" && !skins.Contains(cell.Text)) content.Report(cell, $"{cell.Text} is worn, and is none of the \"skins\" that one begins with");
    }

    /// <param name="member">whose value this is, or is a part of</param>
    private static void Fit(Content content, string file, YamlNode node, Type type, string name, PropertyInfo? member)
    {
        void Report(YamlNode at, string problem) => content.Report(new SourceCell(name, "", file, (int)at.Start.Line, (int)at.Start.Column), problem);
        if (type.IsGenericType)
        {
            if (node is not YamlSequenceNode list) { Report(node, "a list stands here, such as [a, b]"); return; }
            if (member is not null && type != member.PropertyType && list.Children.Count is 0 or > MostMonsters) Report(node, $"a battle has room for 1 to {MostMonsters}");
            foreach (var item in list) Fit(content, file, item, type.GetGenericArguments()[0], name, member);
        }
        else if (type.IsPrimitive || type.IsEnum || type == typeof(string))
        {
            if (node is not YamlScalarNode { Value: var text }) Report(node, "a single value stands here");
            else if (member?.GetCustomAttribute<KeywordAttribute>() is not null) { if (!RowClass.Keywords(type).Contains(text ?? "")) Report(node, $"\"{text}\" is none of {string.Join(", ", RowClass.Keywords(type))}"); }
            else if (!CanRead(node, type)) Report(node, $"\"{text}\" can't be read here: it takes {(type == typeof(bool) ? "true or false" : type == typeof(string) ? "a text, a number in quotes" : "a whole number")}");
            else if (decimal.TryParse(text, out var number) && type.IsPrimitive && (member?.GetCustomAttribute<TakesAttribute>() ?? RowClass.FromZero) is var takes && !takes.Fits(number)) Report(node, $"{text} is not {takes}");
        }
        else if (node is YamlMappingNode map)
        {
            var words = type.GetConstructors()[0].GetParameters().ToDictionary(p => p.Name!, StringComparer.OrdinalIgnoreCase);
            foreach (var (key, value) in map)
                if (words.Remove($"{key}", out var word)) Fit(content, file, value, word.ParameterType, $"{key}", type.GetProperty(word.Name!));
                else Report(key, $"the server knows no \"{key}\" here{Spelling.Suggest($"{key}", words.Keys.Select(w => w.ToLowerInvariant()))}");
            foreach (var word in words.Values.Where(w => !w.HasDefaultValue)) Report(map, $"{word.Name!.ToLowerInvariant()} is missing");
        }
        else Report(node, "lines of \"word: value\" stand here");
    }

    private const int MostMonsters = 3;

    private static bool CanRead(YamlNode node, Type type)
    {
        try { return JsonSerializer.Deserialize(TableKind.Write(json => FreeYaml.Write(json, node)), type, MessageJson.Options) is not null; }
        catch (JsonException) { return false; }
    }
}
