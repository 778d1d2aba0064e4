/*
 * Gives screens the table rows behind cards, monsters, equipment and chapters, and builds the
 * records that a screen needs when no server answer supplied them. Lookups pass straight to the
 * tables, CharacterCards, Player or DslUtil, and nothing is kept here between calls. The record
 * builders differ in how they take an unknown id: GetUserSkill falls back to cost 0, while the
 * ones for equipment and buffs log an error and still return a record. A caller therefore cannot
 * take a returned record as proof that its id exists.
 */
using System.Globalization;

namespace Vantor.Client;

// Rows by id, and records made of rows for what is only shown.
public static partial class util
{
    public static SkillData? GetSkill(string Id) => Table.Get<TableSkill>().GetData(Id);
    public static MonsterData? GetMonster(string Id) => Table.Get<TableMonster>().GetData(Id);

    public static Skill_DetailInfo? GetDetailSkill(string skillId, int grade) =>
        Table.Get<TableSkill>().GetDetail(skillId, grade);

    public static SkillData? GetSkill_byType(int type) => Table.Get<TableSkill>().GetSkill_byType(type);
    /// <summary>
    /// Gives whole rows, not ids. The array is new, so sorting or filtering it leaves the table's
    /// own list as it was.
    /// </summary>
    public static SkillData[] GetSkillIds() => [.. Table.Get<TableSkill>().GetRows()];
    public static EquipmentProbData? GetEquipmentProbValue(int id) => Table.Get<TableEquipmentProb>().GetEquipmentPrb(id);

    /// <summary>
    /// An empty cell may arrive as null; it is read as empty text.
    /// </summary>
    public static int[] GetGradeChangeLevel(string? cell) => CharacterCards.GetGradeChangeLevel(cell ?? "");

    public static int GetSkillGrade(string skillId, UserCharacter character, int settingLevel = -1) =>
        character.GetSkillGrade(skillId, settingLevel);

    public static List<SkillData> GetCharacterSkillCard(int groupId, bool containHarmful, bool isDictionary) =>
        CharacterCards.GetCharacterSkillCard(groupId, containHarmful, isDictionary);

    public static List<SkillData> GetConditionCard(
        UserCharacter character, int groupId, List<SkillData> skillDatas, bool unlock) =>
        Player.GetConditionCard(character, groupId, skillDatas, unlock);

    public static List<string> GetUnLockSkills(int level, List<CharacterDeckListData> deck) =>
        CharacterCards.GetUnLockSkills(level, deck);

    public static List<string> GetUpgradeSkills(int level, List<CharacterDeckListData> deck) =>
        CharacterCards.GetUpgradeSkills(level, deck);

    public static List<int>? GetUserSlotUnlockLevels(string cell) => DslUtil.ParseUnlockLevels(cell);

    /// <summary>The names of the chapters that open a character; none when nothing has to be cleared.</summary>
    public static List<string>? GetUnlockChapterName(CharacterData character)
    {
        // Has to come before the split: "-1" would parse as a chapter id, and the caller would get
        // a list of one entry instead of null.
        if (character.UnlockCondition == "-1") return null;

        var chapters = Table.Get<TableChapterCommon>();
        // "3;7" gives two names in that order. An id without a row is itself used as the text key,
        // so the list keeps its length. A part that is no number, such as the empty one after a
        // trailing semicolon, throws in int.Parse.
        return character.UnlockCondition.Split(';')
            .Select(id => chapters.GetData(int.Parse(id, CultureInfo.InvariantCulture))?.Chapter_Name ?? id)
            .Select(name => StringHelper.GetString(name))
            .ToList();
    }

    /// <summary>
    /// A type without an icon gives an empty string, not null, unlike GetStageTypeErrorEffect
    /// below.
    /// </summary>
    public static string GetStageTypeImage(StageType type) => type switch
    {
        StageType.EnemyNormal => "Icon_Stage_GeneralBattle",
        StageType.EnemyElite => "Icon_Stage_EliteBattle",
        StageType.EnemyBoss => "Icon_Stage_Boss",
        StageType.Shelter => "Icon_Stage_Shelter",
        StageType.Event => "Icon_Stage_Event",
        StageType.StartPoint => "Icon_Stage_Start",
        StageType.Cook => "Icon_Stage_SnackTruck",
        _ => "",
    };

    /// <summary>
    /// Fewer types have an effect than have an icon: Event, StartPoint and Cook fall to null, so
    /// callers must check.
    /// </summary>
    public static string? GetStageTypeErrorEffect(StageType type) => type switch
    {
        StageType.EnemyNormal => "error_monster_nomal",
        StageType.EnemyElite => "error_monster_elite",
        StageType.EnemyBoss => "error_monster_boss",
        StageType.Shelter => "error_monster_rest",
        _ => null,
    };

    /// <summary>Reads lines of two numbers, such as 1:10.</summary>
    public static Dictionary<int, int> GetMultiChapterIDMap(string text)
    {
        static int Number(string digits) => int.Parse(digits, CultureInfo.InvariantCulture);

        // "1:10\n2:20" gives 1 to 10 and 2 to 20. An empty line, also one after a last line break,
        // throws in int.Parse, and a first number that occurs twice throws in ToDictionary.
        return text.Split('\n')
            .Select(line => line.Split(':'))
            .ToDictionary(pair => Number(pair[0]), pair => Number(pair[1]));
    }

    // ---- records that no server sent ----

    public static Skill_UserInfo GetUserSkill(string SkillId, int instanceId, int grade)
    {
        var card = new Skill_UserInfo
        {
            SkillId = SkillId,
            InstanceId = instanceId,
            Grade = grade,
            Cost = GetSkill(SkillId)?.Cost ?? 0,
        };
        // Only a card whose detail at this grade has the durability option gets the two values,
        // and it starts unworn, with both equal. Other cards keep the defaults of the record.
        if (GetDetailSkill(SkillId, grade) is { } detail && CardPaths.Has(detail, SkillOptionType.Durability))
        {
            card.MaxDurability = CardPaths.Number(detail, SkillOptionType.Durability);
            card.Durability = card.MaxDurability;
        }
        return card;
    }

    public static UserEquipment SetUserEquipmentInfo(
        int index, string equipmentId, int reinforceExp = 0, int transcendenceValue = 0, int socket = 0)
    {
        // The lookup is told not to log because the error below names the id. The record is built
        // all the same.
        if (Table.Get<TableEquipment>().GetData(equipmentId, isLog: false) == null)
            Log.Error("해당 EquipmentID가 존재하지 않음 : " + equipmentId);
        return new()
        {
            EquipmentId = equipmentId,
            Seq = index,
            ReinforceExp = reinforceExp,
            TranscendenceValue = transcendenceValue,
            Socket = socket,
        };
    }

    public static UserEquipment GetDicionaryCardUserEquipment(EquipmentData row) =>
        Table.Get<TableEquipment>().GetDicionaryCardUserEquipment(row);

    public static UserInstanceBuffInfo SetUserInstanceBuffInfo(int index, string instanceBuffId)
    {
        // The row serves only for the turn count; without one the count is 0.
        var row = Table.Get<TableInstanceBuff>().GetData(instanceBuffId, isLog: false);
        if (row == null) Log.Error("해당 instanceBuffId 존재하지 않음 : " + instanceBuffId);
        return new() { InstanceBuffId = instanceBuffId, index = index, RemainTurnCount = row?.Count ?? 0 };
    }

    public static UserItem SetUserItemInfo(int index, Define.ITEM_TYPE type, string itemId, long itemValue) =>
        new() { Seq = index, ItemType = type, ItemId = itemId, Count = itemValue, CreateTime = -1 };

    /// <summary>
    /// Seq and CreateTime stay at their defaults here, while SetUserItemInfo sets both.
    /// </summary>
    public static UserItem ToItemInfo(ItemForm item) =>
        new() { ItemType = item.itemType, ItemId = item.itemId, Count = item.itemValue };
}
