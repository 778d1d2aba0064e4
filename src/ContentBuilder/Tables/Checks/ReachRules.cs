using System.Text.RegularExpressions;
using Vantor.Model;
using static Vantor.Model.Define;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Can anybody ever meet this? What no road leads to was forgotten somewhere, or is work that no player sees.</summary>
public static partial class ReachRules
{
    public static void Monsters(Content content)
    {
        var met = NamedOnRoads(content);
        // Whoever is met may call, carry or turn into others.
        Follow(met, content.Rows<MonsterData>(), row => NamedIn(row["Prepare"], row["Behavior"], row["Special"]));
        Report<MonsterData>(content, met, "stands in no encounter");

        foreach (var cell in content.Rows<MonsterData>().Select(m => m.Cell("Prepare")).OfType<SourceCell>())
            if (content.Rows<MonsterData>().First(m => m.Cell("Prepare") == cell)["Id"] is var self && NamedIn(cell.Text).Contains(self)) content.Report(cell, $"{self} would be followed by itself, again and again");
    }

    public static void Stories(Content content) => Report<EventCommonSettingsData>(content, NamedOnRoads(content), "is told in no place of encounters.yaml");

    public static void Cards(Content content)
    {
        var found = content.Rows<CharacterDeckListData>().Select(r => r["CardId"])
            .Concat(content.Rows<CharacterData>().SelectMany(r => r["DeckList"].Split(';', ',')))
            .Concat(content.Rows<CharacterSkinData>().Select(r => r["UnlockCard"]))
            .Concat(content.Rows<EquipmentData>().SelectMany(r => Enumerable.Range(1, 5).SelectMany(step => CardLine().Matches(r[$"Transcendence_{step}"]).Select(m => m.Groups[1].Value)).Append(r["SkillCardId"])))
            .Concat(content.Rows<MonsterData>().SelectMany(r => NamedIn(r["Prepare"], r["Behavior"], r["Special"])))
            // Troubles and curses are drawn from all that there are.
            .Concat(content.Rows<SkillData>().Where(r => r["EquipmentID"].Length == 0 && TypesUtil.FromDescription<SkillType>(r["skillType"]) is SkillType.Abnormal or SkillType.Curse).Select(r => r["Id"]))
            .ToHashSet();
        Follow(found, content.Rows<SkillData>(), row => [row["EnchantID"], .. NamedIn(row["SkillExprGrade_1"], row["SkillExprGrade_2"], row["SkillExprGrade_3"])]);
        Report<SkillData>(content, found, "is in no deck list and comes with nothing");
    }

    public static void Items(Content content)
    {
        var given = ReferenceRules.Rewards(content).Select(item => (item.itemType, item.itemId)).ToHashSet();
        HashSet<string> Given(ITEM_TYPE type) => [.. given.Where(g => g.itemType == type).Select(g => g.itemId)];

        Report<EquipmentGemData>(content, Given(ITEM_TYPE.ITEM_TYPE_GEM), "is given by nothing");

        var offered = content.Rows<InstanceBuffProbData>().Select(r => r["Id"]).Concat(content.Rows<CommonMultiPlayInfoData>().Select(r => r["SeasonCook"])).ToHashSet();
        var unlocked = Given(ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK);
        foreach (var kind in content.Rows<InstanceBuffData>().GroupBy(r => r["InstanceBuffType"]))
            if (!kind.Any(r => offered.Contains(r["Id"]))) content.Report(kind.First(), $"{kind.First()["Id"]} is offered by no InstanceBuff_Prob and no season");
            else if (kind.First()["Unlock"] is not ("-1" or "") && !unlocked.Contains(kind.Key)) content.Report(kind.First(), $"{kind.First()["Id"]} is locked, and nothing gives what unlocks it");

        foreach (var cell in content.Rows<CraftItemData>().Select(r => r.Cell("Material")).OfType<SourceCell>())
            foreach (var item in DslUtil.ParseItemForm(cell.Text).Where(i => i.itemType is ITEM_TYPE.ITEM_TYPE_TOKEN && !given.Contains((i.itemType, i.itemId))))
                content.Report(cell, $"nobody can make this: nothing gives \"{item.itemId}\"");
    }

    /// <summary>No mission asks for more than its days allow: one signs in once a day, and a run takes stamina.</summary>
    public static void Goals(Content content)
    {
        int Global(Global_Data which) => DslUtil.Number(content.Rows<GlobalData>().FirstOrDefault(g => g["Id"] == $"{(int)which}")?["Value"] ?? "");
        int price = content.Rows<ChapterCommonInfoData>().Select(c => DslUtil.Number(c["Stamina"])).Where(s => s > 0).DefaultIfEmpty(1).Min();
        int runs = 24 * 3600 / Math.Max(1, Global(Global_Data.STAMINA_RECOVERY_TIME)) * Global(Global_Data.STAMINA_RECOVERY_VALUE) / price;
        var missions = content.Rows<MissionData>().ToLookup(m => m["Id"]);
        foreach (var step in content.Rows<MissionStepData>())
            if (missions[step["Id"]].FirstOrDefault() is { } mission && DslUtil.Number(step["GoalCount"]) is var goal
                && (mission["Reset"] switch { "매일" => 1, "" or "없음" => DateTime.TryParse(mission["StartTime"], out var start) && DateTime.TryParse(mission["EndTime"], out var end) ? (int)Math.Ceiling((end - start).TotalDays) : int.MaxValue, _ => 7 }) is var days
                && (step["Goal"] switch { "로그인" => 1L, "플레이" or "챕터클리어" => runs, "스테이지클리어" => runs * 15L, _ => int.MaxValue }) * days is var most && goal > most)
                content.Report(step, "GoalCount", $"nobody can do this {goal} times in {days} days");

        // What is done in a day or a week is less than what is achieved once.
        foreach (var same in content.Rows<MissionStepData>().GroupBy(s => s["Goal"]))
        {
            long first = same.Where(s => s["Category"] == "업적").Select(s => (long)DslUtil.Number(s["GoalCount"])).DefaultIfEmpty(long.MaxValue).Min();
            foreach (var step in same.Where(s => s["Category"] is "일일미션" or "주간미션" && DslUtil.Number(s["GoalCount"]) >= first)) content.Report(step, "GoalCount", $"an achievement asks for {first}, and this comes again and again");
        }
    }

    /// <summary>A piece that is given or asked for has a level that such pieces can have.</summary>
    public static void Pieces(Content content)
    {
        var pieces = content.Rows<EquipmentData>().GroupBy(p => p["Id"]).ToDictionary(g => g.Key, g => g.First());
        foreach (var (_, _, cell, _) in content.Cells<ItemsAttribute>())
            foreach (var item in DslUtil.ParseItemForm(cell.Text).Where(i => i.itemType == ITEM_TYPE.ITEM_TYPE_EQUIPMENT && pieces.ContainsKey(i.itemId)))
            {
                var piece = pieces[item.itemId];
                int levels = content.Tables.Find(t => t.Name == $"EquipmentSetting_{piece["ReinforceSettingNumber"]}")?.Rows.Count ?? 0;
                int steps = Enumerable.Range(1, 5).Count(i => piece[$"Transcendence_{i}"] is not ("" or "-1"));
                if (item.ReinforceValue > levels || item.TranscendenceValue > steps) content.Report(cell, $"{item.itemId} ends at level {levels} and step {steps}");
            }
    }

    /// <summary>What waits for itself never comes.</summary>
    public static void Circles(Content content)
    {
        Look<ChapterCommonInfoData>(nameof(ChapterCommonInfoData.Open_Condition), cell => CellRules.Try(content, cell, DslUtil.ReadOpenCondition)?.NeedClearChapters.Split('\n') ?? [], "opens only after itself");
        // A later night of a place opens after the one before it.
        var opens = content.Rows<ChapterCommonInfoData>().GroupBy(c => c["Id"]).ToDictionary(g => g.Key, g => g.First().Cell(nameof(ChapterCommonInfoData.Open_Condition)) is { } cell ? CellRules.Try(content, cell, DslUtil.ReadOpenCondition)?.NeedClearChapters.Split('\n') ?? [] : []);
        foreach (var place in content.Rows<ChapterCommonInfoData>().Where(c => c["ChapterState"] == "싱글").GroupBy(c => c["ChapterGroup"]))
            foreach (var (before, night) in place.Zip(place.Skip(1)))
            {
                var cleared = opens[night["Id"]].ToHashSet();
                Follow(cleared, content.Rows<ChapterCommonInfoData>(), row => opens[row["Id"]]);
                if (!cleared.Contains(before["Id"])) content.Report(night, nameof(ChapterCommonInfoData.Open_Condition), $"this night opens before {before["Id"]}, the one before it, is done");
            }

        Look<SkillData>(nameof(SkillData.EnchantID), cell => [cell.Text], "is an enhanced form of itself");

        void Look<T>(string column, Func<SourceCell, IEnumerable<string>> next, string problem)
        {
            IEnumerable<string> LeadsTo(SourceRow row) => row.Cell(column) is { Text: not ("" or "-1") } cell ? next(cell) : [];
            foreach (var row in content.Rows<T>().Where(r => LeadsTo(r).Any()))
            {
                var reached = LeadsTo(row).ToHashSet();
                Follow(reached, content.Rows<T>(), LeadsTo);
                if (reached.Contains(row["Id"])) content.Report(row.Cell(column)!, $"{row["Id"]} {problem}");
            }
        }
    }

    private static HashSet<string> NamedOnRoads(Content content) =>
        [.. content.Files("tables", "encounters*.yaml").SelectMany(f => FreeYaml.Values(content.Shop, f)).Select(v => v.Value.Text)];

    private static void Report<T>(Content content, HashSet<string> reached, string problem)
    {
        foreach (var row in content.Rows<T>().Where(r => !reached.Contains(r["Id"]))) content.Report(row, $"nobody can ever meet {row["Id"]}: it {problem}");
    }

    private static void Follow(HashSet<string> reached, IEnumerable<SourceRow> rows, Func<SourceRow, IEnumerable<string>> leadsTo)
    {
        var byId = rows.GroupBy(r => r["Id"]).ToDictionary(g => g.Key, g => g.First());
        for (var open = new Queue<string>(reached); open.TryDequeue(out var id);)
            if (byId.TryGetValue(id, out var row))
                foreach (var next in leadsTo(row).Where(reached.Add)) open.Enqueue(next);
    }

    private static IEnumerable<string> NamedIn(params string[] cells) => cells.SelectMany(cell => Argument().Matches(cell).Select(m => m.Value));

    [GeneratedRegex(@"(?<=[(,]\s*)[^(),&\s]+(?=\s*[,)])")] private static partial Regex Argument();
    [GeneratedRegex(@"카드\s*:\s*(\S+)")] private static partial Regex CardLine();
}
