/*
 * Puts a few hand-made rows into the static Table registry, so that a derived test reads known
 * values. The constructor sends a table with one list through Fill and a table of named lists
 * through Sheet; both end in Use, which notes the table's type and registers it. Dispose then
 * registers a new instance of each noted type, so tables a derived test fills through the same
 * helpers are reset too.
 */
namespace Vantor.Model.Tests.PlayerData;

/// <summary>A handful of rows on which the player's rules can be counted by hand. They are gone after the test.</summary>
public abstract class SmallTables : IDisposable
{
    protected static readonly DateTime Noon = new(2026, 5, 31, 12, 0, 0, DateTimeKind.Utc);   // a Sunday

    private readonly List<Type> _filled = [];

    protected SmallTables()
    {
        Fill(new TableUserLevel(),
        [
            new() { Level = 1, Exp = 100 },
            new() { Level = 2, Exp = 300 },
            new() { Level = 3, Exp = 600 },
        ]);
        Fill(new TableGlobalData(),
        [
            Global(Global_Data.MAX_STAMINA_VALUE, 100),
            Global(Global_Data.AUTO_FULL_STAMINA_VALUE, 30),
            Global(Global_Data.STAMINA_RECOVERY_TIME, 300),
            Global(Global_Data.STAMINA_RECOVERY_VALUE, 2),
        ]);

        Fill(new TableCharacterData(), [new() { Id = 1, Group = 7 }]);
        // The 7 in the name matches the character's Group, whereas the skin sheet below ends in
        // its Id, 1.
        Sheet(new TableCharacterLevelSetting(), "CharacterLevelSetting_7",
        [
            new() { Level = 10, Attack = 40, Defence = 30, Health = 20, Luck = 10, LevelUpMissionId = "up_10" },
        ]);
        // The first two rows add up to Attack 3; counting the third by mistake would give 103, too
        // far off to miss.
        Sheet(new TableCharacterSkinData(), "CharacterSkin_1",
        [
            new() { Id = "plain", Attack = 1 },
            new() { Id = "fine", Attack = 2, Luck = 3 },
            new() { Id = "not owned", Attack = 100 },
        ]);

        Fill(new TableEquipment(),
        [
            new()
            {
                Id = "sword",
                Type = EquipmentType.Weapon,
                StatType = EquipmentBasicStatusType.Attack,
                ReinforceSettingNumber = 1,
                SkillCardId = "slash",
                Transcendence_1 = "스탯:공격력(5)",
                Transcendence_2 = "카드:great_slash",
                Transcendence_3 = "-1",
                Transcendence_4 = "-1",
                Transcendence_5 = "-1",
            },
            new()
            {
                Id = "banner",
                Type = EquipmentType.Season,
                StatType = EquipmentBasicStatusType.ALL,
                ReinforceSettingNumber = 2,
                Season = 4,
                SkillCardId = "-1",
                Transcendence_1 = "-1",
                Transcendence_2 = "-1",
                Transcendence_3 = "-1",
                Transcendence_4 = "-1",
                Transcendence_5 = "-1",
            },
        ]);
        // One instance takes both sheets, so the second registration still carries
        // EquipmentSetting_1. The suffixes match ReinforceSettingNumber in the equipment rows
        // above.
        var levels = new TableEquipmentReinforceLvSet();
        Sheet(levels, "EquipmentSetting_1",
        [
            new() { EnchantLevel = 1, AtkStat = 7, NeedExp = 0 },
            new() { EnchantLevel = 2, AtkStat = 50, NeedExp = 100 },
            new() { EnchantLevel = 3, AtkStat = 90, NeedExp = 300 },
        ]);
        Sheet(levels, "EquipmentSetting_2", [new() { EnchantLevel = 1, AtkStat = 6, NeedExp = 0 }]);
        Fill(new TableEquipmentSetLimitLevelSetting(), [new() { Grade = 0, LimitCharacterLevel = 20, StatPenalty = 30 }]);
    }

    private static GlobalData Global(Global_Data id, int value) => new() { Id = (int)id, Value = value };

    protected void Fill<TRow>(BaseTable<TRow> table, List<TRow> rows) where TRow : class, new()
    {
        table.Add(rows);
        Use(table);
    }

    protected void Sheet<TRow>(BaseTableListDic<TRow> table, string name, List<TRow> rows) where TRow : class
    {
        table.Add(rows, name);
        Use(table);
    }

    private void Use(IBaseTable table)
    {
        // The run-time type is kept, since Dispose cannot create an instance from the interface.
        _filled.Add(table.GetType());
        Table.Register(table);
    }

    /// <summary>
    /// A type filled twice, as the reinforce levels are, is reset once thanks to Distinct.
    /// Activator needs a parameterless constructor on each table.
    /// </summary>
    public void Dispose() => Table.Register(_filled.Distinct().Select(type => (IBaseTable)Activator.CreateInstance(type)!));
}
