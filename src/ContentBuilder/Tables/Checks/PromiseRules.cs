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

    /// <summary>Who shows a sword hits, and who hits shows one.</summary>
    public static void Intentions(Content content)
    {
        var nobody = new Combatant(new Dictionary<BuffId, BuffInfo>(), []);
        var attacks = content.Rows<IntentionData>().Where(intention => intention["Type"] is "공격" or "연속공격").Select(intention => intention["Id"]).ToHashSet();
        var (harms, curses) = (content.Rows<BuffData>().Where(buff => buff["BuffType"] == "디버프").Select(buff => buff["Id"]).ToHashSet(), content.Rows<IntentionData>().Where(intention => intention["Type"] == "디버프").Select(intention => intention["Id"]).ToHashSet());
        foreach (var (cell, habit) in BattleRules.Habits(content))
            if (IntentionData.Ids(habit.Intention).Any(curses.Contains) && !habit.Effects.Exists(effect => effect.Effects.Exists(harms.Contains))
                || IntentionData.Ids(habit.Intention) is [var only] && content.Rows<IntentionData>().Any(i => i["Id"] == only && i["Type"] == "버프") && habit.Effects.Exists(effect => effect.Effects.Exists(harms.Contains)))
                content.Report(cell, $"\"{habit.Intention}\" is announced, and something else comes");
        foreach (var (cell, habit) in BattleRules.Habits(content))
            if (habit.Effects.Exists(effect => CardAttacks.OfMonster(effect, nobody) != null) != IntentionData.Ids(habit.Intention).Any(attacks.Contains))
                content.Report(cell, $"\"{habit.Intention}\" is announced {(IntentionData.Ids(habit.Intention).Any(attacks.Contains) ? "and nobody is hit" : "by somebody who hits")}");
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
            long sum = content.Rows<MissionStepData>().Where(step => step["Category"] == missions).Sum(step => DslUtil.Number(step["CompletePoint"]));
            foreach (var goal in content.Rows<MissionStepData>().Where(step => step["Category"] == points && DslUtil.Number(step["GoalCount"]) > sum)) content.Report(goal, $"all missions together bring {sum} points");
        }
        var categories = content.Rows<MissionData>().GroupBy(mission => mission["Id"]).ToDictionary(same => same.Key, same => same.First()["Category"]);
        foreach (var step in content.Rows<MissionStepData>())
            if (categories.TryGetValue(step["Id"], out var category) && category != step["Category"]) content.Report(step, $"{step["Id"]} is a {category}, not a {step["Category"]}");
    }
}
