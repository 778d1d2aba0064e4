using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Does the game know what a snack does, and what a choice of a story brings and asks for? Can everybody go on?</summary>
public static class StoryRules
{
    public static readonly string[] Choices = ["DialogSettingButton1", "DialogSettingButton2", "DialogSettingButton3"];

    public static void Snacks(Content content)
    {
        foreach (var row in content.Rows<InstanceBuffData>())
        {
            var snack = new InstanceBuffData { InstanceBuffType = DslUtil.Number(row["InstanceBuffType"]), Value = row["Value"] };
            if (!Enum.IsDefined((InstanceBuffType)snack.InstanceBuffType))
                content.Report(row, "InstanceBuffType", $"no snack does what {row["InstanceBuffType"]} stands for");
            else if (BattleWords.Problem(snack) is { } problem)
                content.Report(row, "Value", $"the Value of this snack {problem}");
        }

        // Of two that do the same only the first would act, and either could become the other when it is improved.
        var alike = content.Rows<InstanceBuffData>()
            .Where(row => row["BuffType"] != "시즌")
            .GroupBy(row => (row["InstanceBuffType"], row["Grade"]));
        foreach (var same in alike)
        {
            foreach (var row in same.Skip(1)) content.Report(row, $"{same.First()["Id"]} has the same InstanceBuffType already");
        }
    }

    public static void Words(Content content)
    {
        var ids = MonsterRules.IdsOf(content);
        foreach (var cell in content.Cells<EventCommonSettingsData>(Choices))
        {
            if (Content.Read(cell, DslUtil.ReadButtonEventSetting) is not { } choice) continue;
            foreach (var action in choice.Actions)
            {
                var problem = BattleWords.Problem(action.Type, [.. action.Options], StoryWords.Actions, ids);
                if (problem != null) content.Report(cell, problem);
            }
            foreach (var condition in choice.EventConditions)
            {
                var problem = BattleWords.Problem(condition.Type, [.. condition.Options], StoryWords.Conditions, ids);
                if (problem != null) content.Report(cell, problem);
            }
        }
    }

    /// <summary>Who has no badges needs a choice, too. The film that leads past a story is not always there.</summary>
    public static void WaysOn(Content content)
    {
        foreach (var story in content.Rows<EventCommonSettingsData>())
        {
            var choices = Choices
                .Select(choice => Content.Read(story.Cell(choice), DslUtil.ReadButtonEventSetting))
                .OfType<EventButtonSettingParseData>()
                .ToList();
            bool isForBadgesOnly = choices.Count > 0
                && choices.TrueForAll(choice => choice.Actions.Any(action => action.Type == StageEventType.DecreaseBadge));
            if (isForBadgesOnly) content.Report(story, "who has no badges could take no choice, and not go on");
        }
    }
}
