namespace Vantor.Model;

/// <summary>The stats that a player brings into a run.</summary>
public static class RunStats
{
    /// <summary>All HP of a hero: those of the level, and what the health stat adds.</summary>
    public static int GetFullHp(this CharacterLevelSettingData level, int health) =>
        level.Hp + GetBonus(EquipmentBasicStatusType.Health, health);

    private static int GetBonus(EquipmentBasicStatusType stat, int value)
    {
        var row = Table.Get<TableStatBalance>().GetStatBalanceData(stat);
        return BattleAmounts.StatBonus(value, row?.Value1 ?? 0);
    }

    /// <summary>The character's own stat, what is worn and the skins that are owned, as the run changes them.</summary>
    public static int GetStatValue(this InGameInfo run, UserInfo player, EquipmentBasicStatusType stat)
    {
        if (!PlayerStats.Four.Contains(stat)) return -1;
        if (player.GetCurrentCharacter() is not { } character) return 0;

        var worn = player.GetUserSlotEquipments(stat).Concat(player.GetUserSlotEquipments(EquipmentBasicStatusType.ALL));
        var value = player.GetCharacterBasicStatusStat(stat)
            + worn.Sum(piece => piece.GetBasicStatusValue(character))
            + player.GetSkinBasicStatusStat(stat);
        var (taken, season, cut) = run.GetStatChanges(stat, value);
        return value + taken + season + cut;
    }

    /// <summary>
    /// How a run changes a stat: by what the chapter takes away, by the level of the race's season and by the chapter's
    /// limit, in this order.
    /// </summary>
    public static (int Taken, int Season, int Cut) GetStatChanges(this InGameInfo run, EquipmentBasicStatusType stat, int value)
    {
        var taken = run.ChapterOptionInfo.GetValueOrDefault(PlayerStats.Decreased(stat));
        int weakened = (100 - taken) * value / 100;

        bool isRace = run.GameType == Define.GameType.Multi;
        var season = isRace ? Table.Get<TableMultiPlaySeasonLevel>().GetFromExp(run.SeasonExp) : null;
        int raced = season == null ? weakened : season.GetStat(stat) * weakened / 100;

        int limited = raced;
        if (run.ChapterOptionInfo.TryGetValue(Limit(stat), out var most)) limited = Math.Min(raced, most);

        return (weakened - value, raced - weakened, limited - raced);
    }

    private static ChapterOptionInfoType Limit(EquipmentBasicStatusType stat) => stat switch
    {
        EquipmentBasicStatusType.Attack => ChapterOptionInfoType.LimitAttack,
        EquipmentBasicStatusType.Defence => ChapterOptionInfoType.LimitDefence,
        EquipmentBasicStatusType.Health => ChapterOptionInfoType.LimitHP,
        _ => ChapterOptionInfoType.LimitLuck,
    };

    /// <summary>The worn piece that brings an equipment card; none for other cards, and for a piece that was taken off.</summary>
    public static UserEquipment? GetSlotEquipment(this UserInfo player, string skillId)
    {
        if (Table.Get<TableSkill>().GetData(skillId) is not { EquipmentID.Length: > 0 }) return null;

        var bringers = player.UserEquipmentList.FindAll(piece => piece.GetSkillCardId() == skillId);
        if (bringers.Count == 0)
        {
            Log.Error("check logic - not exist equipment " + skillId);
            return null;
        }
        return player.GetSlotUserEquipments(bringers[0].GetEquipmentType()).Find(bringers.Contains);
    }

    /// <summary>The first snack of that kind in the run.</summary>
    public static UserInstanceBuffInfo? GetUserInstanceBuff(this InGameInfo run, InstanceBuffType type) =>
        run.UserInstanceBuffList.Find(snack => snack.Is(type));

    /// <summary>The values of all snacks of that kind together.</summary>
    public static int GetInstanceBuffValue(this InGameInfo run, InstanceBuffType type) => run.UserInstanceBuffList.SumOf(type);

    public static InstanceBuffData? GetSnackData(this UserInstanceBuffInfo snack) =>
        Table.Get<TableInstanceBuff>().GetData(snack.InstanceBuffId);

    internal static bool Is(this UserInstanceBuffInfo snack, InstanceBuffType type) =>
        snack.GetSnackData()?.InstanceBuffType == (int)type;

    internal static int SumOf(this List<UserInstanceBuffInfo> snacks, InstanceBuffType type) =>
        snacks.Where(snack => snack.Is(type)).Sum(snack => DslUtil.Number(snack.GetSnackData()!.Value));

    /// <summary>What luck and some snacks add to the badges of every victory.</summary>
    public static int GetMoreBadges(this InGameInfo run, UserInfo player) =>
        GetBonus(EquipmentBasicStatusType.Luck, run.GetStatValue(player, EquipmentBasicStatusType.Luck))
        + run.GetInstanceBuffValue(InstanceBuffType.INSTANCE_BUFF_ADD_BADGE);

    /// <summary>A price in badges, with the discount of the food truck's card when the run holds one.</summary>
    public static int GetBadgePrice(this InGameInfo run, ChapterOptionInfoType option)
    {
        var price = run.ChapterOptionInfo.GetValueOrDefault(option);
        if (run.GetUserInstanceBuff(InstanceBuffType.INSTANCE_BUFF_SALE_FOOD_TRUCK) is not { } sale) return price;

        var percent = DslUtil.Number(sale.GetSnackData()!.Value);
        return (int)((1 - percent / 100f) * price);
    }

    /// <summary>
    /// What the rest place heals: a share of the highest HP and some luck, up to the chapter's limit; snacks come on top.
    /// Shares are cut to whole numbers after single-precision arithmetic, so 30 % of 100 are 29, as the rest place says.
    /// </summary>
    public static int GetRestHeal(this InGameInfo run, UserInfo player)
    {
        var luck = run.GetStatValue(player, EquipmentBasicStatusType.Luck);
        var heal = Share(run.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.RestAreaHeal))
            + (int)MathF.Floor(luck * 0.3f);
        if (run.ChapterOptionInfo.TryGetValue(ChapterOptionInfoType.LimitRecoveryHpValue, out var limit))
        {
            heal = Math.Min(heal, (int)MathF.Floor(run.MaxHP * limit * 0.01f));
        }

        return heal
            + Share(SnackValue(InstanceBuffType.SEASON_INSTANCE_BUFF_SHELTER_HEAL_DECREASE_MAXHP))
            + SnackValue(InstanceBuffType.INSTANCE_BUFF_SHELTER_HEAL_INCREASE);

        int Share(int percent) => (int)(percent * 0.01f * run.MaxHP);

        int SnackValue(InstanceBuffType type)
        {
            var snack = run.GetUserInstanceBuff(type);
            return snack == null ? 0 : DslUtil.Number(snack.GetSnackData()!.Value, 0);
        }
    }
}
