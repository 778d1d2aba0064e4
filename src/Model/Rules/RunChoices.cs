namespace Vantor.Model;

/// <summary>
/// Which cards and snacks of a run an event, a rest place or a truck may work on, which choices of a story are open to it,
/// and how a stage begins.
/// </summary>
public static class RunChoices
{
    /// <summary>Cards of equipment stay, and so do those that say it.</summary>
    public static bool CanBeRemoved(this Skill_UserInfo card)
    {
        if (!card.IsChangeable()) return false;
        var detail = Table.Get<TableSkill>().GetDetail(card.SkillId, card.Grade);
        return detail == null || !CardPaths.Has(detail, SkillOptionType.ImpossibleRemove);
    }

    /// <param name="type">None for any</param>
    public static List<Skill_UserInfo> GetRemovableCards(this InGameInfo run, SkillType type = SkillType.None)
    {
        return run.UserDeckList.FindAll(card => IsWanted(card) && card.CanBeRemoved());

        bool IsWanted(Skill_UserInfo card) =>
            type == SkillType.None || Table.Get<TableSkill>().GetData(card.SkillId)?.skillType == type;
    }

    /// <summary>The cards of worn equipment are nobody's to exchange.</summary>
    public static List<Skill_UserInfo> GetChangeableCards(this InGameInfo run) => run.UserDeckList.FindAll(IsChangeable);

    private static bool IsChangeable(this Skill_UserInfo card) =>
        Table.Get<TableSkill>().GetData(card.SkillId) is { EquipmentID.Length: 0 };

    /// <summary>The snacks of the race's season stay.</summary>
    public static bool CanBeRemoved(this UserInstanceBuffInfo snack) => snack.GetSnackData() is { BuffType: not BuffType.SeasonBuff };

    public static List<UserInstanceBuffInfo> GetRemovableSnacks(this InGameInfo run) => run.UserInstanceBuffList.FindAll(CanBeRemoved);

    /// <summary>The same snack at its next better grade; none for the best.</summary>
    public static InstanceBuffData? GetBetter(this InstanceBuffData snack) => Table.Get<TableInstanceBuff>().GetRows()
        .Where(other => other.InstanceBuffType == snack.InstanceBuffType && other.Grade > snack.Grade)
        .MinBy(other => other.Grade);

    public static InstanceBuffData? GetBetter(this UserInstanceBuffInfo snack) => snack.GetSnackData()?.GetBetter();

    /// <summary>Turns into another snack, with all the uses that it has.</summary>
    public static void Become(this UserInstanceBuffInfo snack, string snackId)
    {
        snack.InstanceBuffId = snackId;
        snack.Count = 0;
        bool isUsedUp = snack.GetSnackData() is { Reset: not (IBResetType.None or IBResetType.TurnStart) };
        snack.RemainTurnCount = isUsedUp ? snack.GetSnackData()!.Count : -1;   // -1 lasts for the run
    }

    public static List<UserInstanceBuffInfo> GetUpgradableSnacks(this InGameInfo run) =>
        run.UserInstanceBuffList.FindAll(CanBeUpgraded);

    /// <summary>Snacks that harm are not improved, nor are those that are used up.</summary>
    private static bool CanBeUpgraded(UserInstanceBuffInfo snack)
    {
        if (snack.GetSnackData() is not { BuffType: not (BuffType.DeBuff or BuffType.SeasonBuff) }) return false;
        return snack.RemainTurnCount != 0 && snack.GetBetter() != null;
    }

    /// <summary>The food truck cooks one snack, and one more at a stage where its special was bought.</summary>
    public static bool CanOrderSnack(this InGameInfo run) => run.FoodGachaCount < (run.ShowAd ? 2 : 1);

    /// <summary>Whether a run meets what a choice of a story asks for.</summary>
    public static bool Meets(this InGameInfo run, UserInfo player, EventCondition condition)
    {
        if (condition.Type == EventConditionType.CurrentHp) return MeetsHp(run, condition.Options.FirstOrDefault() ?? "");

        var wanted = condition.Options.ElementAtOrDefault(0) ?? "";
        var bound = condition.Options.ElementAtOrDefault(1) ?? "";
        switch (condition.Type)
        {
            case EventConditionType.Stat:
                var stat = TypesUtil.FromDescription<EquipmentBasicStatusType>(wanted);
                return stat != null && IsWithin(run.GetStatValue(player, stat.Value), bound);
            case EventConditionType.Card:
                return IsWithin(run.UserDeckList.Count(card => card.SkillId == wanted), bound);
            case EventConditionType.Snack:
                return IsWithin(run.UserInstanceBuffList.Count(snack => snack.InstanceBuffId == wanted), bound);
            default:
                return false;
        }
    }

    private static bool MeetsHp(InGameInfo run, string bound)
    {
        double hp = BattleAmounts.IsShare(bound) ? run.CurHP * 100.0 / run.MaxHP : run.CurHP;
        return IsWithin(hp, bound);
    }

    /// <summary>"-" before a bound means at most, "+" at least, a bare number exactly that.</summary>
    private static bool IsWithin(double value, string bound)
    {
        var number = GetNumber(bound);
        if (bound.Contains('-')) return value <= number;
        if (bound.Contains('+')) return value >= number;
        return value == number;
    }

    /// <summary>How much a choice gives or takes of something: a number, or a share of the whole such as 10%.</summary>
    public static long GetAmount(string option, long whole) =>
        BattleAmounts.IsShare(option) ? whole * GetNumber(option) / 100 : GetNumber(option);

    /// <summary>The bare number of such an option or bound.</summary>
    public static int GetNumber(string option) => DslUtil.Number(option.Trim('+', '-', '%'));

    /// <summary>What a stage begins with.</summary>
    public static void OpenStage(this InGameInfo run)
    {
        run.selectEventButtonIndex = -1;
        run.finishEvent = new bool[3];   // an empty list would tell the client that the event is over
        run.UseRestingPlace = false;
        run.ShowAd = false;
        run.FoodGachaCount = 0;
        run.FoodGachaId = null;
        run.isGetCookTruck = false;
        run.FoodRetryCount = run.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.VendingMachineGachaRetry);
        run.RestAreaRemoveCookCount = run.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.RestRemoveCookCount);
    }
}
