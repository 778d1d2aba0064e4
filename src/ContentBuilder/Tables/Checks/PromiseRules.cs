using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>What is shown, announced or sold is what comes.</summary>
public static class PromiseRules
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
}
