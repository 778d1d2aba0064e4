namespace Vantor.Model;

/// <summary>
/// What a choice on the way can do and ask for, with the arguments that each word takes, written as in <see cref="BattleWords"/>.
/// </summary>
public static class StoryWords
{
    public static readonly IReadOnlyDictionary<StageEventType, string> Actions = new Dictionary<StageEventType, string>
    {
        [StageEventType.ReinforceCard] = "? +",
        [StageEventType.ReinforceCard_Random] = "? +",
        [StageEventType.ChangeCard_Random] = "? +",
        [StageEventType.RemoveCard] = "? +",
        [StageEventType.RemoveCard_Random] = "? +",
        [StageEventType.RemoveCard_SelectType] = "+ kind",
        [StageEventType.RemoveCard_SelectType_Random] = "+ kind",
        [StageEventType.GainCard] = "? +",
        [StageEventType.GainCardRandom] = "? +",
        [StageEventType.GainAbnormalCardRandom] = "? +",
        [StageEventType.GainCurseCardRandom] = "? +",
        [StageEventType.BattleNormal] = "",
        [StageEventType.BattleElite] = "",
        [StageEventType.BattleBoss] = "",
        [StageEventType.RestPlace] = "",
        [StageEventType.FoodTruck] = "",
        [StageEventType.Next] = "",
        [StageEventType.RecoveryHp] = "%",
        [StageEventType.DecreaseHp] = "%",
        [StageEventType.GainBadge] = "%",
        [StageEventType.DecreaseBadge] = "%",
        [StageEventType.GainCook_Select] = "? +",
        [StageEventType.GainCook_Random] = "? +",
        [StageEventType.ChangeCook_Random] = "? +",
        [StageEventType.RemoveCook_Select] = "? +",
        [StageEventType.RemoveCook_Random] = "? +",
        [StageEventType.UpgradeCook_Select] = "? +",
    };

    public static readonly IReadOnlyDictionary<EventConditionType, string> Conditions = new Dictionary<EventConditionType, string>
    {
        [EventConditionType.Stat] = "stat bound",
        [EventConditionType.Card] = "card bound",
        [EventConditionType.Snack] = "snack bound",
        [EventConditionType.CurrentHp] = "bound",
    };
}
