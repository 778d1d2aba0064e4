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

        foreach (var file in In("texts").Where(f => Path.GetExtension(f) != ".yaml" && Path.GetFileName(f) is not ("names.csv" or "opposites.csv"))) Report(file, "nobody reads this file: texts end with .yaml");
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

    /// <summary>Nobody meets on the way who is stronger than what waits at its hard places, and no road is shorter on a later night.</summary>
    public static void Roads(Content content)
    {
        var monsters = content.Rows<MonsterData>().GroupBy(m => m["Id"]).ToDictionary(same => same.Key, same => same.First());
        // Whoever is called to help is met as well.
        var hp = monsters.ToDictionary(m => m.Key, m => DslUtil.Number(m.Value["MinHp"]) + BattleRules.Called(m.Value).Select(c => c.Id).Distinct().Where(monsters.ContainsKey).Sum(id => DslUtil.Number(monsters[id]["MinHp"])));
        var bosses = content.Rows<MonsterData>().Where(m => m["Type"] == "보스").Select(m => m["Id"]).ToHashSet();
        foreach (var file in content.Files("tables", "encounters.yaml"))
            foreach (var road in (SourceYaml.Read(content.Shop, file) as YamlSequenceNode)?.OfType<YamlMappingNode>() ?? [])
            {
                YamlNode? Cell(string word) => road.Children.TryGetValue(word, out var node) ? node : null;
                IEnumerable<YamlNode> Under(string word) => (Cell(word) as YamlSequenceNode)?.Children ?? [];
                void Report(YamlNode at, string word, string problem) => content.Report(new SourceCell(word, $"{at}", file, (int)at.Start.Line, (int)at.Start.Column), problem);
                int Strength(YamlNode company) => company is YamlSequenceNode all ? all.Sum(m => hp.GetValueOrDefault($"{m}")) : 0;

                int hard = Under("elite").Select(Strength).DefaultIfEmpty().Min();
                foreach (var (word, most) in new[] { ("early", 1), ("late", 1.25) })
                    foreach (var company in Under(word).Where(c => Strength(c) > most * hard))
                    {
                        string problem = $"{company} has {Strength(company)} HP, and an elite company of this road {hard}";
                        Report(company, word, problem);
                        if (monsters.GetValueOrDefault($"{((YamlSequenceNode)company).MaxBy(m => hp.GetValueOrDefault($"{m}"))}") is { } strongest) content.Report(strongest, "MinHp", problem);
                    }
                foreach (var (word, company) in new[] { "early", "late", "elite", "boss", "stories" }.SelectMany(word => Under(word).GroupBy(c => $"{c}").SelectMany(same => same.Skip(1)).Select(c => (word, c)))) Report(company, word, $"{company} stands there twice");

                foreach (var (word, monster) in new[] { "early", "late", "elite" }.SelectMany(word => Under(word).OfType<YamlSequenceNode>().SelectMany(c => c.Children).Select(m => (word, m))).Where(m => bosses.Contains($"{m.m}")))
                {
                    Report(monster, word, $"{monster} is a boss, who waits at the end");
                    content.Report(monsters[$"{monster}"], "Type", $"a boss waits at the end, and {monster} is met before");
                }

                // Each place has its own people: one of another place among them was taken from the wrong list.
                var people = new[] { "early", "late", "elite" }.SelectMany(word => Under(word).OfType<YamlSequenceNode>().SelectMany(c => c.Children).Select(m => (Word: word, Monster: m, Home: monsters.GetValueOrDefault($"{m}")?["Sprite"].Split('/')[0] ?? ""))).ToList();
                // A boss from elsewhere waits only where all come from everywhere.
                if (people.DistinctBy(p => p.Home).ToList() is [var native] && people.Count > 8)
                    foreach (var boss in Under("boss").Where(b => monsters.GetValueOrDefault($"{b}")?["Sprite"].Split('/')[0] is { } lives && lives != native.Home)) Report(boss, "boss", $"{boss} lives in {monsters[$"{boss}"]["Sprite"].Split('/')[0]}, all others here in {native.Home}");
                if (people.CountBy(p => p.Home).MaxBy(home => home.Value) is { Value: > 8 } home && people.Where(p => p.Home != home.Key).ToList() is [var stranger]) Report(stranger.Monster, stranger.Word, $"{stranger.Monster} lives in {stranger.Home}, all others here in {home.Key}");

                int[] nights = [.. Under("nights").Append(Cell("stages") ?? new YamlScalarNode("1")).Select(n => (int)DslUtil.Number($"{n}"))];
                if (nights.Zip(nights.Skip(1)).Any(n => n.First >= n.Second || n.First * 2 < n.Second)) Report(Under("nights").First(), "nights", "each night is a little longer than the one before, and the last as long as stages says");

                // Whoever waits alone at a hard place is enough for one battle.
                var strong = Under("elite").OfType<YamlSequenceNode>().Where(c => c.Children.Count == 1).Select(c => $"{c.Children[0]}").ToHashSet();
                foreach (var (word, monster, _) in people.Where(p => p.Word != "elite" && strong.Contains($"{p.Monster}"))) Report(monster, word, $"{monster} waits alone at the hard places of this road, and here it would be met for a common battle's pay");
                foreach (var monster in people.Select(p => $"{p.Monster}").Concat(Under("boss").Select(b => $"{b}")).Distinct().Where(monsters.ContainsKey).Select(id => monsters[id]))
                    foreach (var (cell, called) in BattleRules.Called(monster).Where(c => strong.Contains(c.Id))) content.Report(cell, $"{monster["Id"]} calls {called}, who waits alone at the hard places of this road");
            }
    }

    /// <summary>Who begins wears one piece of each kind and a skin of his own, and has a letter with a title and a text.</summary>
    public static void Start(Content content)
    {
        foreach (var file in content.Files("tables", "new-player*.yaml"))
        {
            var values = FreeYaml.Values(content.Shop, file).ToLookup(v => v.Path, v => v.Value);
            foreach (var kind in values["equipment/slot"].Zip(values["equipment/worn"]).GroupBy(piece => piece.First.Text))
                if (kind.Count(piece => piece.Second.Text == "true") != 1) content.Report(kind.Last().Second, $"one {kind.Key} is worn, no more and no less");
            foreach (var slot in values["equipment/slot"])
                if (content.Rows<EquipmentSlotUnlockLvSettingData>().FirstOrDefault(s => s["Id"] == $"{(int?)TypesUtil.FromDescription<EquipmentType>(slot.Text)}") is { } opens && opens["UnlockLevels"].Split(',')[0] != "1") content.Report(opens, "UnlockLevels", $"who begins wears something for {slot.Text}: its first place is open from level 1");
            foreach (var hero in values["character"].Where(hero => values["characters/id"].All(c => c.Text != hero.Text))) content.Report(hero, $"hero {hero.Text} would stand in the lobby, and is none of the \"characters\" that one begins with");
            foreach (var skin in values["characters/skin"].Where(skin => values["skins"].All(s => s.Text != skin.Text))) content.Report(values["skins"].FirstOrDefault() ?? skin, $"{skin.Text} is worn and not owned");
            foreach (var (title, text) in values["mail/title"].Zip(values["mail/text"]))
                if (title.Text != text.Text + "_제목") content.Report(title, $"the title of {text.Text} is {text.Text}_제목");
            foreach (var gift in values["mail/items"].Where(g => DslUtil.ParseItemForm(g.Text).Count > 0 && new Worths(content).Of(g.Text) > 300)) content.Report(gift, "a letter of welcome is worth 300 diamonds at most");
            foreach (var stamina in values["stamina"])
                if (content.Rows<GlobalData>().FirstOrDefault(g => g["Id"] == $"{(int)Global_Data.AUTO_FULL_STAMINA_VALUE}")?["Value"] is { } full && full != stamina.Text) content.Report(stamina, $"a day begins with {full}, to which it comes back by itself");
        }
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
