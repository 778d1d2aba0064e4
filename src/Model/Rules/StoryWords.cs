namespace Vantor.Model;

/// <summary>What a choice on the way can do and ask for, with the arguments that each word takes.</summary>
/// <remarks>
/// They are written as in <see cref="BattleWords"/>. Besides there are stat, snack, and bound: a number such as 3, +3 (at
/// least) or -3 (at most).
/// </remarks>
public static class StoryWords
{
    public static readonly IReadOnlyDictionary<StageEventType, string> Actions = new Dictionary<StageEventType, string>
    {
        [StageEventType.ReinforceCard] = "? n",
        [StageEventType.ReinforceCard_Random] = "? n",
        [StageEventType.ChangeCard_Random] = "? n",
        [StageEventType.RemoveCard] = "? n",
        [StageEventType.RemoveCard_Random] = "? n",
        [StageEventType.RemoveCard_SelectType] = "n kind",
        [StageEventType.RemoveCard_SelectType_Random] = "n kind",
        [StageEventType.GainCard] = "? n",
        [StageEventType.GainCardRandom] = "? n",
        [StageEventType.GainAbnormalCardRandom] = "? n",
        [StageEventType.GainCurseCardRandom] = "? n",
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
        [StageEventType.GainCook_Select] = "? n",
        [StageEventType.GainCook_Random] = "? n",
        [StageEventType.ChangeCook_Random] = "? n",
        [StageEventType.RemoveCook_Select] = "? n",
        [StageEventType.RemoveCook_Random] = "? n",
        [StageEventType.UpgradeCook_Select] = "? n",
    };

    public static readonly IReadOnlyDictionary<EventConditionType, string> Conditions = new Dictionary<EventConditionType, string>
    {
        [EventConditionType.Stat] = "stat bound",
        [EventConditionType.Card] = "card bound",
        [EventConditionType.Snack] = "snack bound",
        [EventConditionType.CurrentHp] = "bound",
    };
}
