using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>What is shown, announced or sold is what comes.</summary>
public static partial class PromiseRules
{
    public static void Rewards(Content content)
    {
        foreach (var (_, row, cell, shown) in content.Cells<ItemsShownAttribute>())
        {
            var views = DslUtil.ParseViewForm(cell.Text);
            if (views.Exists(view => view.itemMax < view.itemMin)) content.Report(cell, "the least is more than the most");
            if (shown.Reward.Length == 0) continue;
            var given = DslUtil.ParseItemForm(row[shown.Reward]).GroupBy(item => (item.itemType, item.itemId)).ToDictionary(same => same.Key, same => same.Sum(item => item.itemValue));
            foreach (var view in views)
                if (!given.Remove((view.itemType, view.itemId), out var count) || count != view.itemValue && (count < view.itemMin || count > view.itemMax))
                    content.Report(cell, $"{shown.Reward} gives {count} of {EnumUtil.GetDescription(view.itemType)} {view.itemId}, and not what is shown");
        }
    }

    private static readonly string[][] Counts = [["once", "one"], ["twice", "two"], ["three"], ["four"], ["five"], ["six"], ["seven"], ["eight"], ["nine"], ["ten"]];

    /// <summary>"Three times a day", "nothing below Rare": what a text tells in words about a row. Whoever changes the one has to change the other.</summary>
    public static void Words(Content content)
    {
        var ads = content.Rows<AdData>().GroupBy(ad => ad["Id"]).ToDictionary(same => same.Key, same => same.First());
        foreach (var chapter in content.Rows<ChapterCommonInfoData>().Where(c => DslUtil.Number(c["PlayCount"]) > 0)) Tell(chapter, "PlayCount", chapter["NightmareInfoString"], DslUtil.Number(chapter["PlayCount"]), ADay());
        foreach (var gift in ads.Values.Where(ad => ad["RewardType"] == "스페셜깜짝선물"))
            if (content.Rows<LobbyInfoData>().FirstOrDefault(r => r["Id"] == $"{(int)Define.LobbyState.DailyAd}") is { } room) Tell(gift, "AdvertisePickCount", room["NameString"], DslUtil.Number(gift["AdvertisePickCount"]), ADay());
        foreach (var gifts in content.Rows<PurchaseEventRewardData>()) Tell(gifts, "Reward_1", "구매이벤트_안내", Enumerable.Range(1, 7).Count(day => gifts[$"Reward_{day}"].Length > 0), Days());

        foreach (var tab in content.Rows<ShopSettingData>())
            if (content.Tables.Find(t => t.Name == "Shop_Gacha_" + tab["Group"]) is { } draws)
            {
                foreach (var draw in draws.Rows.Where(d => ads.ContainsKey(d["AdId"]))) Tell(ads[draw["AdId"]], "AdvertisePickCount", tab["ToolTipStr"], DslUtil.Number(ads[draw["AdId"]]["AdvertisePickCount"]), ADay());
                var grades = content.Rows<EquipmentData>().GroupBy(p => p["Id"]).ToDictionary(same => same.Key, same => same.First()["Grade"]);
                var least = content.Tables.Find(t => t.Name == "Reward_Prob_" + draws.Rows[0]["RewardProb"])?.Rows.MinBy(r => grades.GetValueOrDefault(DslUtil.FirstItem(r["Reward"])?.itemId ?? "", "9"), StringComparer.Ordinal);
                if (least is not null && Below().Match(Told(tab["ToolTipStr"])) is { Success: true } below && Told($"공용스트링_장비등급_{grades.GetValueOrDefault(DslUtil.FirstItem(least["Reward"])?.itemId ?? "")}") is var grade && grade != below.Groups["grade"].Value)
                    Report(least, "Reward", tab["ToolTipStr"], $"it says \"{below.Value}\", and this is {grade}");
            }

        string Told(string key) => content.Texts.GetValueOrDefault(key)?["EN"] ?? "";

        void Tell(SourceRow row, string column, string key, int count, Regex pattern)
        {
            if (pattern.Match(Told(key)) is { Success: true } told && Array.FindIndex(Counts, words => words.Contains(told.Groups["n"].Value.ToLowerInvariant())) is >= 0 and var index && index + 1 != count) Report(row, column, key, $"{count} here, and \"{told.Value}\" in {key}");
        }

        void Report(SourceRow row, string column, string key, string problem)
        {
            content.Report(row, column, problem);
            content.Report(content.Texts[key], problem);
        }
    }

    /// <summary>Whoever gives all that one may give is sure of what he does it for, and the end of a road brings more than a part of it.</summary>
    public static void Ends(Content content)
    {
        foreach (var step in content.Rows<TranscendenceLevelSettingData>())
            if (DslUtil.Number(step["BasicPercent"]) + DslUtil.Number(step["MaxCount"]) * DslUtil.Number(step["MaterialPerPercent"]) is < 100 and var most) content.Report(step, "MaterialPerPercent", $"{step["BasicPercent"]}% and {step["MaxCount"]} times {step["MaterialPerPercent"]}% are {most}%: with all that one may add it succeeds for sure");
        foreach (var chances in content.Rows<SocketPercentSettingData>().Where(c => c["Equipment10"] != "100")) content.Report(chances, "Equipment10", "with all that one may add it succeeds for sure");

        var scores = content.Rows<BattlePassScoreData>().GroupBy(s => s["Id"]).ToDictionary(same => same.Key, same => same.First());
        foreach (var (id, score) in scores)
            foreach (var (part, whole) in new[] { ("스테이지", "챕터"), ("싱글", "멀티") })
                if (id.Contains(part) && scores.TryGetValue(id.Replace(part, whole), out var more) && DslUtil.Number(score["exp"]) >= DslUtil.Number(more["exp"]))
                    content.Report([score, more], "exp", $"{id} brings {score["exp"]}, and {more["Id"]} only {more["exp"]}");
    }

    /// <summary>Several at once never cost more than one after the other.</summary>
    public static void Sets(Content content)
    {
        foreach (var draws in content.Rows<GachaShopData>().Where(draw => draw["Currency"] != "-1").GroupBy(draw => draw["RewardProb"]))
        {
            double Each(SourceRow draw) => (DslUtil.FirstItem(draw["Currency"])?.itemValue ?? 0) / (double)Math.Max(1, DslUtil.Number(draw["Count"]));
            foreach (var dear in draws.Where(draw => Each(draw) > Each(draws.First()))) content.Report(dear, $"{dear["Count"]} cost more than one by one");
        }
    }

    /// <summary>A day's or week's missions bring enough points for the last of its presents.</summary>
    public static void Points(Content content)
    {
        foreach (var (missions, points) in new[] { ("일일미션", "일일미션포인트"), ("주간미션", "주간미션포인트") })
        {
            foreach (var (few, problem) in MeasureRules.Far(content.Rows<MissionStepData>().Where(step => step["Category"] == missions), step => DslUtil.Number(step["CompletePoint"]), 4)) content.Report(few, "CompletePoint", problem);
            long sum = content.Rows<MissionStepData>().Where(step => step["Category"] == missions).Sum(step => DslUtil.Number(step["CompletePoint"]));
            foreach (var goal in content.Rows<MissionStepData>().Where(step => step["Category"] == points && DslUtil.Number(step["GoalCount"]) > sum)) content.Report(goal, $"all missions together bring {sum} points");
        }
        var categories = content.Rows<MissionData>().GroupBy(mission => mission["Id"]).ToDictionary(same => same.Key, same => same.First()["Category"]);
        foreach (var step in content.Rows<MissionStepData>())
            if (categories.TryGetValue(step["Id"], out var category) && category != step["Category"]) content.Report(step, $"{step["Id"]} is a {category}, not a {step["Category"]}");
    }

    [GeneratedRegex(@"(?<n>\w+)(?: \w+)? a (?:day|night)\b")] private static partial Regex ADay();
    [GeneratedRegex(@"for (?<n>\w+) days\b")] private static partial Regex Days();
    [GeneratedRegex(@"below (?<grade>\w+)")] private static partial Regex Below();
}
