using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Does the game know what a snack does, and what a choice of a story brings and asks for?</summary>
public static class StoryRules
{
    public static readonly string[] Choices = ["DialogSettingButton1", "DialogSettingButton2", "DialogSettingButton3"];

    public static void Snacks(Content content)
    {
        foreach (var snack in content.Rows<InstanceBuffData>())
        {
            var type = (InstanceBuffType)DslUtil.Number(snack["InstanceBuffType"]);
            if (!Enum.IsDefined(type)) content.Report(snack, "InstanceBuffType", $"no snack does what {snack["InstanceBuffType"]} stands for");
            else if (BattleWords.Problem(new() { InstanceBuffType = (int)type, Value = snack["Value"] }) is { } problem) content.Report(snack, "Value", problem);
        }
    }

    public static void Words(Content content)
    {
        var ids = MonsterRules.IdsOf(content);
        foreach (var cell in content.Cells<EventCommonSettingsData>(Choices))
        {
            if (Content.Read(cell, DslUtil.ReadButtonEventSetting) is not { } choice) continue;
            var problems = choice.Actions.Select(action => BattleWords.Problem(action.Type, [.. action.Options], StoryWords.Actions, ids))
                .Concat(choice.EventConditions.Select(condition => BattleWords.Problem(condition.Type, [.. condition.Options], StoryWords.Conditions, ids)));
            foreach (var problem in problems)
                if (problem != null) content.Report(cell, problem);
        }
    }
}
