/*
 * Checks the sources that the server reads itself, in three passes. Names looks at the names of
 * files, Records turns each file into the type that Files gives for it and checks the roads, and
 * Ids looks up single values in the tables or elsewhere in these files. Each pass finds the files
 * anew. A name that Files doesn't know is reported by Names and skipped by Records.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Vantor.Model;
using YamlDotNet.RepresentationModel;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Can the server read the two files that are its own, and does it find whom and what they name?</summary>
public static class ServerFileRules
{
    /// <summary>
    /// An entry here does three things: its name is allowed, the file becomes required, and Records
    /// reads it as this type. What its values name is checked only by the cases in Ids.
    /// </summary>
    private static readonly Dictionary<string, Type> Files = new()
    {
        ["encounters"] = typeof(List<Encounter>),
        ["new-player"] = typeof(PlayerStart),
    };

    /// <summary>A source that nobody reads was named wrongly.</summary>
    public static void Names(Content content)
    {
        foreach (var file in Written("texts"))
        {
            bool isRead = Path.GetExtension(file) == ".yaml" || Path.GetFileName(file) == "names.csv";
            if (!isRead) Report(file, "nobody reads this file: texts end with .yaml");
        }

        var own = new HashSet<string>();
        foreach (var file in Written("tables"))
        {
            if (Path.GetFileName(file) == TableKind.NickNameFilter) continue;

            string name = Sheets.SheetName(file);
            // The order matters: a file enters own only when its ending and its name are right, so
            // encounters.txt doesn't count as the file that is needed below.
            if (Path.GetExtension(file) is not (".yaml" or ".csv"))
                Report(file, "nobody reads this file: a table ends with .yaml or .csv");
            else if (Sheets.IsFree(file) && !Files.ContainsKey(name))
                Report(file, $"the server reads {string.Join(" and ", Files.Keys)}; the name of a table begins with a capital");
            else if (Sheets.IsFree(file) && !own.Add(name))
                Report(file, $"there is another {name}, and the server reads one");
        }
        foreach (var name in Files.Keys.Except(own)) Report($"content/tables/{name}.yaml", "the server needs this file");

        // What editors and systems leave beside the others is no source.
        IEnumerable<string> Written(string folder) => content.Shop.Sources(folder, "*.*")
            .Where(file => Path.GetFileName(file)[0] != '.' && !file.EndsWith('~'));
        void Report(string file, string problem) => content.Shop.Report(file, 1, 1, problem);
    }

    /// <summary>The server passes over words that it doesn't know. A build does not.</summary>
    private static readonly JsonSerializerOptions Strict = new(MessageJson.Options)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        RespectRequiredConstructorParameters = true,
    };

    public static void Records(Content content)
    {
        foreach (var file in content.Shop.Sources("tables", "*.yaml").Where(Sheets.IsFree))
        {
            if (!Files.TryGetValue(Sheets.SheetName(file), out var type)) continue;
            if (SourceYaml.Read(content.Shop, file) is not { } root) continue;
            try
            {
                // YAML goes through JSON here so that Strict can refuse unknown words and missing
                // constructor parameters. The first thing refused throws, hence one such report
                // per file.
                var read = JsonSerializer.Deserialize(TableKind.Write(json => FreeYaml.Write(json, root)), type, Strict);
                if (read is not List<Encounter> roads) continue;
                foreach (var (i, road) in roads.Index())
                {
                    // The list was read from this same sequence in order, so i finds the node
                    // whose place the report needs.
                    if (Problem(road) is { } problem) Report(root[i], problem);
                }
                PromiseRules.Bosses(content, roads);
            }
            catch (JsonException e)
            {
                // A plain value is quoted as it stands; for a list or a mapping the message of the
                // exception has to say what is wrong.
                var (name, node) = Find(root, e.Path ?? "");
                string problem = node is YamlScalarNode ? $"{node}" : e.Message;
                Report(node, $"the server can't read this {name}: {problem}");
            }

            void Report(YamlNode at, string problem) => content.Shop.Report(file, (int)at.Start.Line, (int)at.Start.Column, problem);
        }
    }

    private static string? Problem(Encounter road)
    {
        const int MostMonsters = 3;
        if (road.Stages < 1) return "a road has at least one stage";

        // Comes before the count of monsters: All is true for an empty list, so a side with nobody
        // would pass there.
        bool isEmpty = road.Early.Count == 0 || road.Late.Count == 0 || road.Elite.Count == 0;
        if (isEmpty) return "early, late and elite need somebody to meet";

        var companies = road.Early.Concat(road.Late).Concat(road.Elite).Append(road.Boss);
        // The boss counts as one more company. An empty company is refused just like one of four.
        bool fits = companies.All(company => company.Count is >= 1 and <= MostMonsters);
        return fits ? null : $"a battle has room for 1 to {MostMonsters}";
    }

    /// <summary>What stands at a place such as $[2].early[0], and its name.</summary>
    private static (string Name, YamlNode Node) Find(YamlNode root, string path)
    {
        var (name, node) = ("", root);
        // For $[2].early[0] the steps are 2, early and 0: the third entry, its early, the first in
        // that. Only words change the name, so it stays early. A step that leads nowhere leaves
        // the node as it is, and an empty path gives the root with an empty name.
        foreach (var step in path.Split(['$', '.', '[', ']'], StringSplitOptions.RemoveEmptyEntries))
        {
            if (node is YamlSequenceNode list && int.TryParse(step, out int i)) node = list[i];
            if (node is YamlMappingNode map && map.Children.TryGetValue(step, out var value)) (name, node) = (step, value);
        }
        return (name, node);
    }

    public static void Ids(Content content)
    {
        var values = content.Shop.Sources("tables", "*.yaml")
            .Where(Sheets.IsFree)
            .SelectMany(file => FreeYaml.Values(content.Shop, file))
            .ToList();

        foreach (var (path, cell) in values)
        {
            // The cases with In must name what these files give elsewhere; the others look in
            // tables or enums. A path without a case gives null and isn't looked up, so a new word
            // that names something needs a case here.
            HashSet<string>? known = (Sheets.SheetName(cell.File), path) switch
            {
                ("encounters", "early" or "late" or "elite" or "boss") => content.Ids<MonsterData>(),
                ("encounters", "stories") => content.Ids<EventCommonSettingsData>(),
                ("new-player", "characters/id") => content.Ids<CharacterData>(),
                ("new-player", "character") => In("characters/id"),
                ("new-player", "skins") => content.Ids<CharacterSkinData>(),
                ("new-player", "characters/skin") => In("skins"),
                ("new-player", "equipment/id") => content.Ids<EquipmentData>(),
                ("new-player", "equipment/slot") => RowClass.Keywords(typeof(EquipmentType)),
                ("new-player", "items/id") => [.. content.Ids<CommonItemData>("ID"), .. content.Ids<EquipmentGemData>()],
                ("new-player", "items/type") => RowClass.Keywords(typeof(Define.ITEM_TYPE)),
                _ => null,
            };
            if (known != null) content.Expect(cell, cell.Text, known);
            if (path is "mail/title" or "mail/text") TextRules.Expect(content, cell, cell.Text);
            if (path == "mail/items") ReferenceRules.Items(content, cell);
        }

        // The other direction: each chapter needs its group among these values, and is reported at
        // its own cell.
        var groups = In("group");
        foreach (var chapter in content.Rows<ChapterCommonInfoData>())
        {
            if (!groups.Contains(chapter["ChapterGroup"]))
                content.Report(chapter, "ChapterGroup", $"encounters.yaml has no group {chapter["ChapterGroup"]}");
        }

        HashSet<string> In(string path) => [.. values.Where(value => value.Path == path).Select(value => value.Value.Text)];
    }
}
