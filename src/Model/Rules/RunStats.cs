namespace Vantor.Model;

/// <summary>The stats that a player brings into a run.</summary>
public static class RunStats
{
    /// <summary>
    /// The character's own stat, what is worn and the skins that are owned; then what the chapter takes away, the level of
    /// the race's season and the chapter's limit, in this order.
    /// </summary>
    public static int GetStatValue(this InGameInfo run, UserInfo player, EquipmentBasicStatusType stat)
    {
        if (stat is not (EquipmentBasicStatusType.Attack or EquipmentBasicStatusType.Defence or EquipmentBasicStatusType.Health or EquipmentBasicStatusType.Luck)) return -1;
        if (player.CharacterList.Find(character => character.Id == player.CurrentCharacterId) is not { } character) return 0;

        var value = character.GetLevelSetting() is { } level ? Of(stat, level.Attack, level.Defence, level.Health, level.Luck) : 0;
        foreach (var slot in player.EquipmentSlotList)
            if (player.UserEquipmentList.Find(piece => piece.Seq == slot.EquipmentSeqId) is { } piece && piece.GetEquipmentData() is { } row && (row.StatType == stat || row.StatType == EquipmentBasicStatusType.ALL))
                value += WithoutPenalty(piece.GetBasicStatusValue(), row, character);
        foreach (var skin in Table.Get<TableCharacterSkinData>().GetCharacterSkinDatas(character.Id) ?? [])
            if (player.CharacterSkinList.Exists(owned => owned.SkinId == skin.Id))
                value += Of(stat, skin.Attack, skin.Defence, skin.Health, skin.Luck);

        var (decrease, limit) = stat switch
        {
            EquipmentBasicStatusType.Attack => (ChapterOptionInfoType.DecreasePlayerAttack, ChapterOptionInfoType.LimitAttack),
            EquipmentBasicStatusType.Defence => (ChapterOptionInfoType.DecreasePlayerDefence, ChapterOptionInfoType.LimitDefence),
            EquipmentBasicStatusType.Health => (ChapterOptionInfoType.DecreasePlayerHP, ChapterOptionInfoType.LimitHP),
            _ => (ChapterOptionInfoType.DecreasePlayerLuck, ChapterOptionInfoType.LimitLuck),
        };
        if (run.ChapterOptionInfo.TryGetValue(decrease, out var percent)) value = (100 - percent) * value / 100;
        if (run.GameType == Define.GameType.Multi && Table.Get<TableMultiPlaySeasonLevel>().GetFromExp(run.SeasonExp) is { } season)
            value = Of(stat, season.Attack, season.Defence, season.Health, season.Luck) * value / 100;
        return run.ChapterOptionInfo.TryGetValue(limit, out var most) ? Math.Min(value, most) : value;
    }

    /// <summary>The first snack of that kind in the run, with its row.</summary>
    public static UserInstanceBuffInfo? GetUserInstanceBuff(this InGameInfo run, InstanceBuffType type) =>
        run.UserInstanceBuffList.Find(snack => Table.Get<TableInstanceBuff>().GetData(snack.InstanceBuffId)?.InstanceBuffType == (int)type);

    /// <summary>The values of all snacks of that kind together.</summary>
    public static int GetInstanceBuffValue(this InGameInfo run, InstanceBuffType type) => run.UserInstanceBuffList
        .Select(snack => Table.Get<TableInstanceBuff>().GetData(snack.InstanceBuffId))
        .Sum(row => row?.InstanceBuffType == (int)type ? BattleAmounts.Number(row.Value) : 0);

    /// <summary>A price in badges, with the discount of the food truck's card when the run holds one.</summary>
    public static int GetBadgePrice(this InGameInfo run, ChapterOptionInfoType option)
    {
        var price = run.ChapterOptionInfo.GetValueOrDefault(option);
        return run.GetUserInstanceBuff(InstanceBuffType.INSTANCE_BUFF_SALE_FOOD_TRUCK) is { } sale
            ? (int)((1 - BattleAmounts.Number(Table.Get<TableInstanceBuff>().GetData(sale.InstanceBuffId)!.Value) / 100f) * price)
            : price;
    }

    /// <summary>
    /// What the rest place heals: a share of the highest HP and some luck, up to the chapter's limit; snacks come on top.
    /// Shares are cut to whole numbers after single-precision arithmetic, so 30 % of 100 are 29, as the rest place says.
    /// </summary>
    public static int GetRestHeal(this InGameInfo run, UserInfo player)
    {
        var heal = Share(run.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.RestAreaHeal)) + (int)MathF.Floor(run.GetStatValue(player, EquipmentBasicStatusType.Luck) * 0.3f);
        if (run.ChapterOptionInfo.TryGetValue(ChapterOptionInfoType.LimitRecoveryHpValue, out var limit)) heal = Math.Min(heal, (int)MathF.Floor(run.MaxHP * limit * 0.01f));
        return heal + Share(SnackValue(InstanceBuffType.SEASON_INSTANCE_BUFF_SHELTER_HEAL_DECREASE_MAXHP)) + SnackValue(InstanceBuffType.INSTANCE_BUFF_SHELTER_HEAL_INCREASE);

        int Share(int percent) => (int)(percent * 0.01f * run.MaxHP);
        int SnackValue(InstanceBuffType type) => run.GetUserInstanceBuff(type) is { } snack ? BattleAmounts.Number(Table.Get<TableInstanceBuff>().GetData(snack.InstanceBuffId)!.Value, 0) : 0;
    }

    public static CharacterLevelSettingData? GetLevelSetting(this UserCharacter character) =>
        Table.Get<TableCharacterData>().GetData(character.Id) is { } row
            ? Table.Get<TableCharacterLevelSetting>().GetCharacterLevelSetting(row.Group)?.Find(level => level.Level == character.Level)
            : null;

    /// <summary>A piece that is too good for a young character gives only a part of its stat.</summary>
    private static int WithoutPenalty(int value, EquipmentData row, UserCharacter character) =>
        Table.Get<TableEquipmentSetLimitLevelSetting>().GetSetLimitData((int)row.Grade) is { } limit && character.Level < limit.LimitCharacterLevel
            ? (100 - limit.StatPenalty) * value / 100
            : value;

    private static int Of(EquipmentBasicStatusType stat, int attack, int defence, int health, int luck) => stat switch
    {
        EquipmentBasicStatusType.Attack => attack,
        EquipmentBasicStatusType.Defence => defence,
        EquipmentBasicStatusType.Health => health,
        _ => luck,
    };
}
