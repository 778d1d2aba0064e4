/*
 * Follows links that run through several tables, such as chapters to snacks, rewards to prices,
 * equipment to cards, shop sheets to tabs and chapters to chapters, and reports where they don't
 * meet. Each check gathers one side into a lookup, set or dictionary, then walks the other side
 * and compares. When either end may be the wrong one, both are often reported. A link to a row
 * that doesn't exist is mostly passed over here. The checks hand nothing to each other and need no
 * order.
 */
using System.Text.RegularExpressions;
using Vantor.Model;
using static Vantor.Model.Define;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>What one table gives another one takes, names back or sells. Where a link of such a chain is doubled, another one is gone.</summary>
public static partial class ChainRules
{
    /// <summary>Each snack is unlocked by one chapter, and the book names that one.</summary>
    public static void Snacks(Content content)
    {
        // From each snack to the chapters whose first clear unlocks it; other rewards in the cell
        // are ignored.
        var unlocks = content.Rows<ChapterRewardData>().SelectMany(row => DslUtil.ParseItemForm(row["firstclear_reward"]).Where(item => item.itemType == ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK).Select(item => (Row: row, Snack: item.itemId))).ToLookup(u => u.Snack, u => u.Row);
        foreach (var same in unlocks.Where(same => same.Count() > 1))
            foreach (var row in same) content.Report(row, "firstclear_reward", $"the snack {same.Key} is unlocked by the chapters {string.Join(" and ", same.Select(r => r["ChapterID"]))}");
        // The underscore belongs to the comparison: without it chapter 3 would also fit a name
        // that ends in "_13". A snack that no chapter unlocks gives null and is skipped.
        foreach (var snack in content.Rows<InstanceBuffData>().Where(s => s["Dictionary_Unlock"].Length > 0))
            if (unlocks[snack["InstanceBuffType"]].FirstOrDefault()?["ChapterID"] is { } chapter && !snack["Dictionary_Unlock"].EndsWith("_" + chapter, StringComparison.Ordinal)) content.Report(snack, "Dictionary_Unlock", $"chapter {chapter} unlocks this snack, and the book names another one");
    }

    /// <summary>What players win they can spend.</summary>
    public static void Tokens(Content content)
    {
        var won = ReferenceRules.Rewards(content).Where(item => item.itemType == ITEM_TYPE.ITEM_TYPE_TOKEN).Select(item => item.itemId).ToHashSet();
        // One place in the source can turn up in several rows, as with rows made for each month,
        // so cells are first made distinct by file, line and position. Otherwise the counts by
        // Type below would be too high.
        var taken = content.Cells<PriceAttribute>().DistinctBy(c => (c.Cell.File, c.Cell.Line, c.Cell.Position)).SelectMany(c => DslUtil.ParseItemForm(c.Cell.Text).Where(item => item.itemType == ITEM_TYPE.ITEM_TYPE_TOKEN).Select(item => (c.Type, c.Cell, Token: item.itemId))).ToList();
        foreach (var token in won.Except(taken.Select(t => t.Token)))
        {
            if (content.Rows<CommonItemData>().FirstOrDefault(i => i["ID"] == token) is { } item) content.Report(item, "ID", $"players win {token}, and can spend it nowhere");
            // Whoever asked for it asks for something else now, which is taken elsewhere, too.
            var instead = taken.GroupBy(t => t.Token).Where(same => same.DistinctBy(t => t.Type).Count() > 1).SelectMany(same => same.GroupBy(t => t.Type).MinBy(column => column.Count())!);
            // Looks for the cell that probably names the wrong token. Of each token asked for
            // under more than one Type, the Type with the fewest cells is reported: with six cells
            // under one and a single cell under another, it is the single one.
            foreach (var (_, cell, other) in instead) content.Report(cell, $"{other} is asked for here, and nobody asks for {token}");
        }
    }

    /// <summary>A piece of equipment and its card name each other, and its growth brings the enhanced form of that card.</summary>
    public static void Pieces(Content content)
    {
        // ToDictionary throws on a repeated key, so the first card of each id stands for all;
        // CellRules.RepeatedIds reports the others.
        var cards = content.Rows<SkillData>().GroupBy(c => c["Id"]).ToDictionary(same => same.Key, same => same.First());
        foreach (var piece in content.Rows<EquipmentData>().Where(p => cards.ContainsKey(p["SkillCardId"])))
        {
            var card = cards[piece["SkillCardId"]];
            // The piece and the card are both reported, since nothing here tells which of the two
            // is mistaken.
            if (card["EquipmentID"] != piece["Id"])
                foreach (var (row, column) in new[] { (piece, "SkillCardId"), (card, "EquipmentID") }) content.Report(row, column, $"{piece["Id"]} brings {card["Id"]}, which says that it comes with {card["EquipmentID"]}");
            // Of the five steps only those that begin with 카드 bring a card, and it must be the
            // EnchantID of the card that the piece starts with.
            foreach (var step in Enumerable.Range(1, 5).Select(i => piece.Cell($"Transcendence_{i}")).OfType<SourceCell>().Where(s => s.Text.StartsWith("카드", StringComparison.Ordinal)))
                if (DslUtil.ReadTranscendenceValue(step.Text).SkillCard is { } brought && brought != card["EnchantID"]) content.Report(step, $"{brought} comes here; the enhanced form of {card["Id"]}, which the piece has from the start, is {card["EnchantID"]}");
        }
    }

    /// <summary>Each box has its own content, the sure reward is part of it, and each shelf has a tab.</summary>
    public static void Shelves(Content content)
    {
        // The first row speaks for its sheet, so this takes all rows of a sheet to draw from one
        // box.
        foreach (var sheets in content.Tables.Where(t => t.Class?.Type == typeof(GachaShopData)).GroupBy(t => t.Rows[0]["RewardProb"]).Where(same => same.Count() > 1))
            foreach (var row in sheets.SelectMany(s => s.Rows)) content.Report(row, "RewardProb", $"{string.Join(" and ", sheets.Select(s => s.Name))} sell the same box");
        // A RewardProb of 7 means the sheet Reward_Prob_7. The draw is judged only if both its
        // ceiling and that sheet exist. The last row of the box is reported beside the ceiling, as
        // the box has no row of its own for the missing reward.
        foreach (var draw in content.Rows<GachaShopData>())
            if (content.Rows<RewardCeilingData>().FirstOrDefault(c => c["Id"] == draw["CeilingId"]) is { } sure && content.Tables.Find(t => t.Name == "Reward_Prob_" + draw["RewardProb"]) is { } box && box.Rows.All(r => r["Reward"] != sure["Reward"]))
                content.Report([sure, box.Rows[^1]], "Reward", $"{sure["Reward"]} comes for sure after {sure["RewardNeedCount"]} draws, and {box.Name} doesn't hold it");

        foreach (var wheel in content.Rows<RouletteData>())
            if (content.Rows<CommonRandomboxSettingData>().FirstOrDefault(b => b["RewardProb"] == wheel["RewardProb"]) is { } basket)
                content.Report([wheel, basket], "RewardProb", $"the wheel and {basket["ID"]} hold the same");

        var tabs = content.Rows<ShopSettingData>().GroupBy(tab => tab["Group"]).ToDictionary(same => same.Key, same => same.First());
        // Without any tabs there is nothing to compare with, and each shelf would be reported as
        // lacking one.
        if (tabs.Count == 0) return;
        foreach (var shelf in content.Rows<ShopData>().Where(p => p["Group"].Length > 0).GroupBy(p => p["Group"]).Where(shelf => !tabs.ContainsKey(shelf.Key))) content.Report(shelf.First(), "Group", $"the shop has no tab for {shelf.Key}");
        // What follows "Shop_Gacha_" in the sheet's name is the Group of its tab, so every sheet
        // of this class has to begin with that prefix. The tab must also bear the name that the
        // sheet's first row shows.
        foreach (var sheet in content.Tables.Where(t => t.Class?.Type == typeof(GachaShopData)))
            if (!tabs.TryGetValue(sheet.Name["Shop_Gacha_".Length..], out var tab)) content.Report(sheet.Rows[0], $"the shop has no tab for {sheet.Name}");
            else if (tab["TabName"] != sheet.Rows[0]["NameString"]) content.Report(tab, "TabName", $"what is sold here is called {sheet.Rows[0]["NameString"]}");
        // Rows of this table are found by the number of the enum member written as text, not by
        // its name.
        int opens = DslUtil.Number(content.Rows<ContentsUnlockData>().FirstOrDefault(c => c["Id"] == $"{(int)ContentsUnlockType.PackageShop}")?["UnlockLevel"] ?? "");
        // A package needs a user level as its condition, and one not below the level at which
        // packages open: if that is 8, then 유저레벨:5 is reported and 유저레벨:8 passes. A condition of
        // another kind, or none, fails the pattern and is reported, too.
        foreach (var tab in tabs.Values.Where(t => t["Category"].EndsWith("패키지", StringComparison.Ordinal)))
            if (DslUtil.ReadSaleCondition(tab["Condition"]) is not { Condition: ShopCondition.UserLv, Value: var level } || level < opens) content.Report(tab, "Condition", $"packages open at level {opens}");
    }

    /// <summary>The chapters after which others open.</summary>
    internal static HashSet<string> Awaited(Content content) => [.. content.Rows<ChapterCommonInfoData>().SelectMany(c => DslUtil.ReadOpenCondition(c["Open_Condition"]).NeedClearChapters.Split('\n'))];

    /// <summary>The first night of each place opens with that of the place before it.</summary>
    public static void Places(Content content)
    {
        var awaited = Awaited(content);
        // One chapter for each ChapterGroup, the first in the order of the rows that some other
        // chapter waits for. That order is taken for the order of the places, so moving rows
        // changes what is compared below.
        var first = content.Rows<ChapterCommonInfoData>().Where(c => c["ChapterState"] is "튜토리얼" or "싱글" && awaited.Contains(c["Id"])).DistinctBy(c => c["ChapterGroup"]).ToList();
        // Pairs each place with the next: A, B, C become (A, B) and (B, C). A single place gives
        // no pair.
        foreach (var (before, place) in first.Zip(first.Skip(1)))
            if (!DslUtil.ReadOpenCondition(place["Open_Condition"]).NeedClearChapters.Split('\n').Contains(before["Id"])) content.Report(place, "Open_Condition", $"the first night of a place opens with that of the place before it: 챕터클리어:{before["Id"]}");

        // What opens later than the night behind it holds that one up, too.
        var nights = content.Rows<ChapterCommonInfoData>().Select(c => (Row: c, Open: DslUtil.ReadOpenCondition(c["Open_Condition"]))).ToList();
        // If a night opens at level 10 and the one waiting for it at level 8, the 8 promises too
        // much. Chapters without a level of their own promise nothing and are left out by "> 0".
        // Find returns an empty tuple, not null, when it finds nothing, so Row has to be tested.
        foreach (var (night, open) in nights)
            if (nights.Find(n => n.Open.UserLevel > 0 && n.Open.UserLevel < open.UserLevel && n.Open.NeedClearChapters.Split('\n').Contains(night["Id"])) is { Row: { } next } later) content.Report(night, "Open_Condition", $"chapter {night["Id"]} opens at level {open.UserLevel}, and {next["Id"]}, which waits for it, at {later.Open.UserLevel}");

        int festivals = DslUtil.Number(content.Rows<ContentsUnlockData>().FirstOrDefault(c => c["Id"] == $"{(int)ContentsUnlockType.EventMode}")?["UnlockLevel"] ?? "");
        foreach (var festival in content.Rows<ChapterCommonInfoData>().Where(c => c["ChapterState"] == "이벤트" && DslUtil.ReadOpenCondition(c["Open_Condition"]).UserLevel < festivals)) content.Report(festival, "Open_Condition", $"festivals open at level {festivals}");
        // Invited are the festivals that wait for no chapter and open by the level at which
        // festivals begin. It is enough if one of them has an end that Lasts accepts; if none has,
        // all are reported. The count is tested because TrueForAll is true for an empty list.
        if (content.Rows<ChapterCommonInfoData>().Where(c => c["ChapterState"] == "이벤트" && DslUtil.ReadOpenCondition(c["Open_Condition"]) is { NeedClearChapters: "" } open && open.UserLevel <= festivals).ToList() is { Count: > 0 } invited && invited.TrueForAll(c => !Lasts().IsMatch(c["Open_Condition"])))
            foreach (var festival in invited) content.Report(festival, "Open_Condition", "after its end no festival is open for those who are invited to the first");
        // A hidden chapter is fine as long as no other one waits for it; the first that does is
        // named.
        foreach (var hidden in content.Rows<ChapterCommonInfoData>().Where(c => c["isHide"] == "true"))
            if (content.Rows<ChapterCommonInfoData>().FirstOrDefault(c => DslUtil.ReadOpenCondition(c["Open_Condition"]).NeedClearChapters.Split('\n').Contains(hidden["Id"])) is { } next) content.Report(hidden, "isHide", $"nobody sees this chapter, and {next["Id"]} opens after it");

        // Each place teaches more than the one before it.
        var taught = content.Rows<ChapterRewardData>().GroupBy(r => r["ChapterID"]).ToDictionary(same => same.Key, same => same.First());
        // Reads the first line of Exp only: "클리어:30" gives 30, and further lines don't count.
        static int Taught(SourceRow reward) => DslUtil.Number(reward["Exp"].Split('\n')[0].Replace("클리어:", ""));
        // Pairs in which a chapter has no reward row are dropped before the dictionary is asked,
        // as it would throw. Equal amounts are reported, too, since each place must give more than
        // the last.
        foreach (var (before, place) in first.Zip(first.Skip(1)).Where(pair => taught.ContainsKey(pair.First["Id"]) && taught.ContainsKey(pair.Second["Id"])).Select(pair => (taught[pair.First["Id"]], taught[pair.Second["Id"]])).Where(pair => Taught(pair.Item1) >= Taught(pair.Item2)))
            content.Report([before, place], "Exp", $"chapter {before["ChapterID"]} gives {Taught(before)}, and {place["ChapterID"]}, a later place, {Taught(place)}");
    }

    /// <summary>What is drawn from for the first lesson is too little for any other road, and the sheets of a hero hold the same cards.</summary>
    public static void Draws(Content content)
    {
        // A sheet is short when it has less than a third of the rows of the longest sheet with the
        // same start: 10 rows are short beside 31, but not beside 30. Multiplying by 3 avoids the
        // rounding of a division. "is var" always matches and only names the maximum, which is 0
        // if there are no such sheets.
        bool IsShort(string start, int? number) => content.Tables.Where(t => t.Name.StartsWith(start, StringComparison.Ordinal)).Select(t => t.Rows.Count).DefaultIfEmpty().Max() is var most
            && content.Tables.Find(t => t.Name == $"{start}{number}") is { } sheet && sheet.Rows.Count * 3 < most;
        // The tutorial itself is left out, as the short sheets are meant for it.
        foreach (var chapter in content.Rows<ChapterCommonInfoData>().Where(c => c["ChapterState"] != "튜토리얼"))
            if (chapter.Cell("RewardInfo") is { } cell && CellRules.Try(content, cell, DslUtil.ReadStageRewardInfo) is { } info)
                foreach (var (start, number) in new[] { ("CardProb_1_", info.Normal?.Card), ("CardProb_1_", info.Elite?.Card), ("CardProb_1_", info.Card), ("InstanceBuff_Prob_", info.Normal?.InstanceBuffProb), ("InstanceBuff_Prob_", info.Elite?.InstanceBuffProb), ("InstanceBuff_Prob_", info.StartPointBuff) })
                    if (IsShort(start, number)) content.Report(cell, $"{start}{number} has only the few things of the first lesson; the number names a sheet, and not how many one gets");

        // Sheets belong together when their names agree up to the last underscore, as CardProb_1_1
        // and CardProb_1_2 do. Only those whose row counts differ by less than 5 are compared; a
        // greater difference is taken as intended. Each pair comes up in both orders, so things
        // missing on either side are found. In the sheet that lacks one, the row at the same
        // position is reported, or its last row if it is shorter.
        foreach (var sheets in content.Tables.Where(t => t.Class?.Type == typeof(CardProbData) || t.Class?.Type == typeof(InstanceBuffProbData)).GroupBy(t => t.Name[..t.Name.LastIndexOf('_')]).Select(g => g.ToList()))
            foreach (var one in sheets)
                foreach (var other in sheets.Where(s => s != one && Math.Abs(s.Rows.Count - one.Rows.Count) < 5))
                    foreach (var (i, row) in one.Rows.Index().Where(r => other.Rows.All(o => Thing(o) != Thing(r.Item))))
                        foreach (var at in new[] { row, other.Rows[Math.Min(i, other.Rows.Count - 1)] }) content.Report(at, $"{Thing(row)} stands in {one.Name}, and is missing in {other.Name}");

        // Lets one comparison serve both kinds of sheet: the CardId where it is filled, otherwise
        // the Id.
        static string Thing(SourceRow row) => row["CardId"].Length > 0 ? row["CardId"] : row["Id"];
    }

    /// <summary>As long as there is content that is written once for every month.</summary>
    [GeneratedRegex(@"종료:\s*(204[6-9]|20[5-9]|2[1-9])")] private static partial Regex Lasts();
}
