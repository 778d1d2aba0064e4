using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Does a player get what is shown to him?</summary>
public static class PromiseRules
{
    /// <summary>Rewards that are shown beforehand are those that are given.</summary>
    public static void Rewards(Content content)
    {
        foreach (var (_, row, cell, shown) in content.CellsThat<ItemsShownAttribute>())
        {
            if (shown.Reward.Length == 0) continue;
            var given = Content.Read(row.Cell(shown.Reward), DslUtil.ReadItemForm) ?? [];
            foreach (var view in Content.Read(cell, DslUtil.ReadViewForm) ?? [])
            {
                var same = given.Where(item => item.itemType == view.itemType && item.itemId == view.itemId);
                long count = same.Sum(item => item.itemValue);
                bool isWithin = count >= view.itemMin && count <= view.itemMax;
                bool isAsShown = count > 0 && (count == view.itemValue || isWithin);
                if (isAsShown) continue;

                string name = $"{EnumUtil.GetDescription(view.itemType)} {view.itemId}";
                content.Report(cell, $"{shown.Reward} gives {count} of {name}, and not what is shown");
            }
        }
    }

    public static void Offers(Content content)
    {
        foreach (var offer in content.Rows<ShopData>().Concat(content.Rows<GachaShopData>()).Concat(content.Rows<StaminaData>()))
        {
            if (offer["Currency"] == "-1" && offer["AdId"] is "" or "-1")
                content.Report(offer, "Currency", "nobody can get this: what has no price is had for a film, and AdId names none");
        }

        foreach (var package in content.Rows<ShopData>())
        {
            if (package["DailyReward"] is not ("" or "-1") && DslUtil.Number(package["Day"]) < 1)
                content.Report(package, "Day", "it brings something each day, and runs for none");
        }
    }

    /// <summary>A day's or week's missions bring enough points for the last of its presents.</summary>
    public static void Points(Content content)
    {
        var steps = content.Rows<MissionStepData>().ToList();
        foreach (var (missions, presents) in new[] { ("일일미션", "일일미션포인트"), ("주간미션", "주간미션포인트") })
        {
            int points = steps.Where(step => step["Category"] == missions).Sum(step => DslUtil.Number(step["CompletePoint"]));
            foreach (var present in steps.Where(step => step["Category"] == presents))
            {
                if (DslUtil.Number(present["GoalCount"]) > points)
                    content.Report(present, "GoalCount", $"nobody can reach this: all missions together bring {points} points");
            }
        }
    }

    /// <summary>The boss that a chapter shows waits at the end of its road.</summary>
    public static void Bosses(Content content, List<Encounter> roads)
    {
        foreach (var chapter in content.Rows<ChapterCommonInfoData>())
        {
            var there = roads.Where(road => $"{road.Group}" == chapter["ChapterGroup"]).SelectMany(road => road.Boss).ToList();
            if (there.Count > 0 && chapter["Boss"].Length > 0 && !there.Contains(chapter["Boss"]))
                content.Report(chapter, "Boss", $"{chapter["Boss"]} is shown, and one meets {string.Join(", ", there)} (encounters.yaml)");
        }
    }

    /// <summary>A chapter opens when those that it waits for have been won: chapters that wait for each other never do.</summary>
    public static void Chapters(Content content)
    {
        // In each round those open that wait for none of the others, until no more do.
        var closed = content.Rows<ChapterCommonInfoData>().ToList();
        while (true)
        {
            var ids = closed.Select(chapter => chapter["Id"]).ToHashSet();
            int opened = closed.RemoveAll(chapter => !ids.Overlaps(WaitsFor(chapter)));
            if (opened == 0) break;
        }

        if (closed.Count == 0) return;
        var names = string.Join(", ", closed.Select(chapter => chapter["Id"]));
        content.Report(closed[0], "Open_Condition", $"chapters that wait for each other never open, nor do those behind them: {names}");
    }

    private static string[] WaitsFor(SourceRow chapter) =>
        Content.Read(chapter.Cell("Open_Condition"), DslUtil.ReadOpenCondition)?.NeedClearChapters.Split('\n') ?? [];
}
