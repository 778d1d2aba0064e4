/*
 * Finds rows that a player can never come to. Monsters, Stories and Cards gather a set of ids that
 * are met from the start; Monsters and Cards let Follow widen it by what those rows lead to, and
 * Report then names the rows left outside. Follow changes the set it is given, so it has to run
 * before Report. Items compares with what rewards and offers give, without following further.
 * Circles uses Follow the other way round, to see whether a row leads back to itself.
 */
using System.Text.RegularExpressions;
using Vantor.Model;
using static Vantor.Model.Define;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Can anybody ever meet this? What no road leads to was forgotten somewhere, or is work that no player sees.</summary>
public static partial class ReachRules
{
    public static void Monsters(Content content)
    {
        // The set also holds texts that are no monsters, such as numbers or stories. Follow passes
        // over what has no row in MonsterData, and Report only asks for the ids of that table.
        var met = NamedOnRoads(content);
        // Whoever is met may call, carry or turn into others.
        Follow(met, content.Rows<MonsterData>(), row => NamedIn(row["Prepare"], row["Behavior"], row["Special"]));
        Report<MonsterData>(content, met, "stands in no encounter");
    }

    public static void Stories(Content content) => Report<EventCommonSettingsData>(content, NamedOnRoads(content), "is told in no place of encounters.yaml");

    public static void Cards(Content content)
    {
        // These are the cards had at first hand: from decks, skins, equipment and monsters. An
        // abnormal or curse card counts by itself only if its EquipmentID is empty; one tied to
        // equipment must be named by something else. A new way to get cards has to be added here,
        // or its cards are reported.
        var found = content.Rows<CharacterDeckListData>().Select(r => r["CardId"])
            .Concat(content.Rows<CharacterData>().SelectMany(r => r["DeckList"].Split(';', ',')))
            .Concat(content.Rows<CharacterSkinData>().Select(r => r["UnlockCard"]))
            .Concat(content.Rows<EquipmentData>().SelectMany(r => Enumerable.Range(1, 5).SelectMany(step => CardLine().Matches(r[$"Transcendence_{step}"]).Select(m => m.Groups[1].Value)).Append(r["SkillCardId"])))
            .Concat(content.Rows<MonsterData>().SelectMany(r => NamedIn(r["Prepare"], r["Behavior"], r["Special"])))
            // Troubles and curses are drawn from all that there are.
            .Concat(content.Rows<SkillData>().Where(r => r["EquipmentID"].Length == 0 && TypesUtil.FromDescription<SkillType>(r["skillType"]) is SkillType.Abnormal or SkillType.Curse).Select(r => r["Id"]))
            .ToHashSet();
        // A card found brings its enhanced form and the cards named in its effects, and these
        // bring theirs in turn.
        Follow(found, content.Rows<SkillData>(), row => [row["EnchantID"], .. NamedIn(row["SkillExprGrade_1"], row["SkillExprGrade_2"], row["SkillExprGrade_3"])]);
        Report<SkillData>(content, found, "is in no deck list and comes with nothing");
    }

    public static void Items(Content content)
    {
        // Type and id are kept together, because the same id under another type is another thing.
        var given = ReferenceRules.Rewards(content).Select(item => (item.itemType, item.itemId)).ToHashSet();
        HashSet<string> Given(ITEM_TYPE type) => [.. given.Where(g => g.itemType == type).Select(g => g.itemId)];

        Report<EquipmentGemData>(content, Given(ITEM_TYPE.ITEM_TYPE_GEM), "is given by nothing");

        var offered = content.Rows<InstanceBuffProbData>().Select(r => r["Id"]).Concat(content.Rows<CommonMultiPlayInfoData>().Select(r => r["SeasonCook"])).ToHashSet();
        var unlocked = Given(ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK);
        // Rows of one InstanceBuffType are judged as one: a single offered row is enough for all,
        // and a finding goes to the first. Whether the kind is locked is read from that first row
        // alone, and what unlocks it is given under the type, not under a row's Id.
        foreach (var kind in content.Rows<InstanceBuffData>().GroupBy(r => r["InstanceBuffType"]))
            if (!kind.Any(r => offered.Contains(r["Id"]))) content.Report(kind.First(), $"{kind.First()["Id"]} is offered by no InstanceBuff_Prob and no season");
            else if (kind.First()["Unlock"] is not ("-1" or "") && !unlocked.Contains(kind.Key)) content.Report(kind.First(), $"{kind.First()["Id"]} is locked, and nothing gives what unlocks it");

        // Only tokens are looked for among the rewards; materials of other types are passed over.
        foreach (var cell in content.Rows<CraftItemData>().Select(r => r.Cell("Material")).OfType<SourceCell>())
            foreach (var item in DslUtil.ParseItemForm(cell.Text).Where(i => i.itemType is ITEM_TYPE.ITEM_TYPE_TOKEN && !given.Contains((i.itemType, i.itemId))))
                content.Report(cell, $"nobody can make this: nothing gives \"{item.itemId}\"");
    }

    /// <summary>What waits for itself never comes.</summary>
    public static void Circles(Content content)
    {
        Look<ChapterCommonInfoData>(nameof(ChapterCommonInfoData.Open_Condition), cell => CellRules.Try(content, cell, DslUtil.ReadOpenCondition)?.NeedClearChapters.Split('\n') ?? [], "opens only after itself");
        // A condition can name several chapters, one to a line, so "1\n2" makes both awaited.
        var awaited = content.Rows<ChapterCommonInfoData>().SelectMany(c => DslUtil.ReadOpenCondition(c["Open_Condition"]).NeedClearChapters.Split('\n')).ToHashSet();
        foreach (var hidden in content.Rows<ChapterCommonInfoData>().Where(c => c["isHide"] == "true" && awaited.Contains(c["Id"]))) content.Report(hidden, "isHide", "nobody sees this chapter, and another one opens after it");

        Look<SkillData>(nameof(SkillData.EnchantID), cell => [cell.Text], "is an enhanced form of itself");

        // Reports the rows of T that come back to themselves by way of the column. If 1 leads to 2
        // and 2 to 1, both are reported; a 3 that leads to 1 reaches both but not itself, and is
        // not.
        void Look<T>(string column, Func<SourceCell, IEnumerable<string>> next, string problem)
        {
            IEnumerable<string> LeadsTo(SourceRow row) => row.Cell(column) is { Text: not ("" or "-1") } cell ? next(cell) : [];
            foreach (var row in content.Rows<T>().Where(r => LeadsTo(r).Any()))
            {
                // The set begins with what the row leads to and not with the row's own Id.
                // Otherwise each row would seem to reach itself.
                var reached = LeadsTo(row).ToHashSet();
                Follow(reached, content.Rows<T>(), LeadsTo);
                if (reached.Contains(row["Id"])) content.Report(row.Cell(column)!, $"{row["Id"]} {problem}");
            }
        }
    }

    /// <summary>
    /// Takes the values of the encounter files whatever key they stand under, so an id counts as
    /// met wherever it is written as a value.
    /// </summary>
    private static HashSet<string> NamedOnRoads(Content content) =>
        [.. content.Files("tables", "encounters*.yaml").SelectMany(f => FreeYaml.Values(content.Shop, f)).Select(v => v.Value.Text)];

    private static void Report<T>(Content content, HashSet<string> reached, string problem)
    {
        foreach (var row in content.Rows<T>().Where(r => !reached.Contains(r["Id"]))) content.Report(row, $"nobody can ever meet {row["Id"]}: it {problem}");
    }

    /// <summary>
    /// Adds to reached, in place, whatever can be come to from it in any number of steps.
    /// </summary>
    private static void Follow(HashSet<string> reached, IEnumerable<SourceRow> rows, Func<SourceRow, IEnumerable<string>> leadsTo)
    {
        // Where several rows share an Id, only the first is followed.
        var byId = rows.GroupBy(r => r["Id"]).ToDictionary(g => g.Key, g => g.First());
        // The queue starts as a copy, so reached can grow during the loop. Add is true only for an
        // id that is new, which queues each id once and lets the loop end even where rows lead in
        // a circle.
        for (var open = new Queue<string>(reached); open.TryDequeue(out var id);)
            if (byId.TryGetValue(id, out var row))
                foreach (var next in leadsTo(row).Where(reached.Add)) open.Enqueue(next);
    }

    private static IEnumerable<string> NamedIn(params string[] cells) => cells.SelectMany(cell => Argument().Matches(cell).Select(m => m.Value));

    /// <summary>
    /// Takes what stands whole between a bracket or comma and the next: "Call(wolf, 2)" gives
    /// "wolf" and "2", but not "Call". An argument with a blank inside gives nothing.
    /// </summary>
    [GeneratedRegex(@"(?<=[(,]\s*)[^(),&\s]+(?=\s*[,)])")] private static partial Regex Argument();
    [GeneratedRegex(@"카드\s*:\s*(\S+)")] private static partial Regex CardLine();
}
