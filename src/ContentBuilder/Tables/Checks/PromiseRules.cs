using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>What is shown, sold or promised is what comes.</summary>
public static class PromiseRules
{
    /// <summary>Rewards that are shown beforehand are those that are given.</summary>
    public static void Rewards(Content content)
    {
        foreach (var (_, row, cell, shown) in content.Cells<ItemsShownAttribute>().Where(c => c.Holds.Reward.Length > 0))
        {
            var given = DslUtil.ParseItemForm(row[shown.Reward]).GroupBy(item => (item.itemType, item.itemId)).ToDictionary(same => same.Key, same => same.Sum(item => item.itemValue));
            foreach (var view in DslUtil.ParseViewForm(cell.Text))
                if (!given.Remove((view.itemType, view.itemId), out var count) || count != view.itemValue && (count < view.itemMin || count > view.itemMax))
                    content.Report(cell, $"{shown.Reward} gives {count} of {EnumUtil.GetDescription(view.itemType)} {view.itemId}, and not what is shown");
        }
    }

    /// <summary>What is on offer can be had, and several at once never cost more than one after the other.</summary>
    public static void Offers(Content content)
    {
        foreach (var row in content.Rows<ShopData>().Concat(content.Rows<GachaShopData>()).Concat(content.Rows<StaminaData>()))
            if (row["Currency"] == "-1" && row["AdId"] is "" or "-1") content.Report(row, "Currency", "nobody can get this: it has neither a price nor an ad");

        foreach (var draws in content.Rows<GachaShopData>().Where(draw => draw["Currency"] != "-1").GroupBy(draw => draw["RewardProb"]))
            foreach (var dear in draws.Where(draw => Each(draw) > Each(draws.First()))) content.Report(dear, $"{dear["Count"]} cost more than one by one");

        static double Each(SourceRow draw) => (DslUtil.FirstItem(draw["Currency"])?.itemValue ?? 0) / (double)Math.Max(1, DslUtil.Number(draw["Count"]));
    }

    /// <summary>A day's or week's missions bring enough points for the last of its presents.</summary>
    public static void Points(Content content)
    {
        foreach (var (missions, points) in new[] { ("일일미션", "일일미션포인트"), ("주간미션", "주간미션포인트") })
        {
            long sum = content.Rows<MissionStepData>().Where(step => step["Category"] == missions).Sum(step => DslUtil.Number(step["CompletePoint"]));
            foreach (var goal in content.Rows<MissionStepData>().Where(step => step["Category"] == points && DslUtil.Number(step["GoalCount"]) > sum)) content.Report(goal, $"all missions together bring {sum} points");
        }
    }
}
