using System.ComponentModel;

namespace Vantor.Model;

public sealed class EquipmentData
{
    public string Id { get; set; } = "";
    [Keyword, Names(typeof(EquipmentSetLimitLevelSettingData), nameof(EquipmentSetLimitLevelSettingData.Grade))]
    public EquipmentGrade Grade { get; set; }
    public string Group { get; set; } = "";
    [NamesSheet("EquipmentSetting_")] public int ReinforceSettingNumber { get; set; }
    [Takes(0, OrNone = true), NamesSheet("TranscendenceLevelSetting_", OrNone = true)]
    public int TranscendenceSettingNumber { get; set; }
    [Keyword] public EquipmentType Type { get; set; }
    /// <summary>The stat that it raises.</summary>
    [Keyword] public EquipmentBasicStatusType StatType { get; set; }
    public string Sprite { get; set; } = "";
    /// <summary>The card that comes with it; "-1" for none.</summary>
    [Names(typeof(SkillData), OrNone = true)] public string SkillCardId { get; set; } = "-1";
    /// <summary>What each step adds, read by <see cref="DslUtil.ParseTranscendenceValue"/>; "-1" for nothing.</summary>
    [Written(nameof(DslUtil.ReadTranscendenceValue), OrNone = true)] public string Transcendence_1 { get; set; } = "-1";
    [Written(nameof(DslUtil.ReadTranscendenceValue), OrNone = true)] public string Transcendence_2 { get; set; } = "-1";
    [Written(nameof(DslUtil.ReadTranscendenceValue), OrNone = true)] public string Transcendence_3 { get; set; } = "-1";
    [Written(nameof(DslUtil.ReadTranscendenceValue), OrNone = true)] public string Transcendence_4 { get; set; } = "-1";
    [Written(nameof(DslUtil.ReadTranscendenceValue), OrNone = true)] public string Transcendence_5 { get; set; } = "-1";
    /// <summary>The most gem sockets that it can have.</summary>
    [Takes(0, 3)] public int Socket { get; set; }
    [NamesSheet("EquipmentDisassembleProb_")] public int DisassembleProb { get; set; }
    /// <summary>1 lists it in the book.</summary>
    [Takes(0, 1)] public int Dictionary { get; set; }
    /// <summary>The only season of the race in which it can be worn; below 0 for always.</summary>
    [Takes(0, OrNone = true)] public int Season { get; set; } = -1;
    [TextKey] public string Name { get; set; } = "";
    [TextKey] public string Desc { get; set; } = "";
    /// <summary>A material only.</summary>
    public bool UnableEquip { get; set; }
}

public enum EquipmentGrade
{
    [Description("0")] Normal,
    [Description("1")] Advanced,
    [Description("2")] Rare,
    [Description("3")] Hero,
    [Description("4")] Legend,
    [Description("5")] Ultimate,
    [Description("1000")] Season = 1000,
}

/// <summary>Where equipment is worn.</summary>
public enum EquipmentType
{
    [Description("없음")] None = -1,
    [Description("무기")] Weapon,
    [Description("방어구")] Armor,
    [Description("보조장비")] BookMark,
    [Description("액세서리")] Accessory,
    [Description("시즌")] Season,
    Max,
}

public enum EquipmentBasicStatusType
{
    None = -1,
    [Description("공격력")] Attack,
    [Description("방어력")] Defence,
    [Description("체력")] Health,
    [Description("운")] Luck,
    Count,
    [Description("올스탯")] ALL,
}

[Table("Equipment.json")]
public sealed class TableEquipment : BaseTableDic<string, EquipmentData>
{
    public EquipmentData? GetSeasonEquipment(int seasonId) => data.Find(row => row.Season == seasonId);

    /// <summary>A piece as the book shows it: fully grown.</summary>
    public UserEquipment GetDicionaryCardUserEquipment(EquipmentData row)
    {
        var levels = Table.Get<TableEquipmentReinforceLvSet>().GetReinforceLvSetting(row.ReinforceSettingNumber);
        var steps = Table.Get<TableTranscendenceLevelSetting>().GetTranscendenceLevelSetting(row.TranscendenceSettingNumber);
        return new()
        {
            EquipmentId = row.Id,
            ReinforceExp = levels?.Max(level => level.NeedExp) ?? 0,
            TranscendenceValue = steps?.Max(step => step.TranscendenceLevel) ?? 0,
        };
    }
}

/// <summary>A level of a reinforcement curve; the rows ascend, and the first needs no experience.</summary>
public sealed class EquipmentReinforceLvSetData
{
    public int EnchantLevel { get; set; }
    public int AtkStat { get; set; }
    public int DefStat { get; set; }
    public int HpStat { get; set; }
    public int LckStat { get; set; }
    /// <summary>The total experience at which the level is reached.</summary>
    public int NeedExp { get; set; }
    /// <summary>What a piece of this level gives as material.</summary>
    public int AddExp { get; set; }
    /// <summary>The price of using it so.</summary>
    [Price] public string Materials { get; set; } = "";
}

[Table("EquipmentSetting[_0-9]*.json")]
public sealed class TableEquipmentReinforceLvSet : BaseTableListDic<EquipmentReinforceLvSetData>
{
    public List<EquipmentReinforceLvSetData>? GetReinforceLvSetting(int setting) => GetRowByKey($"EquipmentSetting_{setting}");
}

/// <summary>A step of transcendence.</summary>
public sealed class TranscendenceLevelSettingData
{
    public int TranscendenceLevel { get; set; }
    /// <summary>The chance without extra material, in percent.</summary>
    [Takes(0, 100)] public int BasicPercent { get; set; }
    /// <summary>One unit of the extra material.</summary>
    [Price] public string Material { get; set; } = "";
    [Takes(1)] public int MaxCount { get; set; }
    [Takes(0, 100)] public int MaterialPerPercent { get; set; }
    /// <summary>What a piece of this step gives as material, and its price, both on top of its level's.</summary>
    public int AddExp { get; set; }
    [Price(OrNone = true)] public string AddMaterials { get; set; } = "-1";
}

[Table("TranscendenceLevelSetting[_0-9]*.json")]
public sealed class TableTranscendenceLevelSetting : BaseTableListDic<TranscendenceLevelSettingData>
{
    public List<TranscendenceLevelSettingData>? GetTranscendenceLevelSetting(int settingNumber) =>
        GetRowByKey($"TranscendenceLevelSetting_{settingNumber}");
}

/// <summary>The character level from which equipment of a grade gives its full stat.</summary>
public sealed class EquipmentSetLimitLevelSettingData
{
    public int Id { get; set; }
    /// <summary>The number of an <see cref="EquipmentGrade"/>.</summary>
    public int Grade { get; set; }
    [Names(typeof(CharacterLevelSettingData), nameof(CharacterLevelSettingData.Level))] public int LimitCharacterLevel { get; set; }
    /// <summary>Percent taken off below that level.</summary>
    [Takes(0, 100)] public int StatPenalty { get; set; }
}

[Table("EquipmentSetLimitLevelSetting.json")]
public sealed class TableEquipmentSetLimitLevelSetting : BaseTable<EquipmentSetLimitLevelSettingData>
{
    public EquipmentSetLimitLevelSettingData? GetSetLimitData(int grade) => data.Find(row => row.Grade == grade);
}

public sealed class EquipmentSlotUnlockLvSettingData
{
    /// <summary>The number of an <see cref="EquipmentType"/>.</summary>
    public int Id { get; set; }
    /// <summary>The player levels at which its card positions open: 1,10,20</summary>
    [Written(nameof(DslUtil.ReadUnlockLevels))] public string UnlockLevels { get; set; } = "";
}

[Table("EquipmentSlotUnlockLevelSetting.json")]
public sealed class TableEquipmentSlotUnlockLvsSetting : BaseTableDic<int, EquipmentSlotUnlockLvSettingData>
{
    /// <summary>The place of the first kind of which a position opens at that level; 0 when none does.</summary>
    public int GetUnlockType(int level) =>
        Math.Max(0, data.FindIndex(row => DslUtil.ParseUnlockLevels(row.UnlockLevels)?.Contains(level) ?? false));
}

public sealed class EquipmentGemData
{
    public string Id { get; set; } = "";
    [Keyword] public EquipmentGrade Grade { get; set; }
    [TextKey] public string NameString { get; set; } = "";
    [TextKey] public string DescString { get; set; } = "";
    public string Resource { get; set; } = "";
    [Names(typeof(GemDisassembleData))] public int CommonDisassembleId { get; set; }
    /// <summary>The option that it gives while mounted.</summary>
    [Names(typeof(EquipmentOptionData))] public int OriginAbility { get; set; }
    /// <summary>The option that it gives instead while it is new; 0 or less for none.</summary>
    [Takes(0, OrNone = true)] public int SpecialAbility { get; set; }
    /// <summary>For how many seconds it counts as new.</summary>
    public float ActiveTime { get; set; }
}

[Table("EquipmentGem.json")]
public sealed class TableEquipmentGem : BaseTableDic<string, EquipmentGemData>;

public sealed class EquipmentOptionData
{
    public int Id { get; set; }
    /// <summary>A value of <see cref="EquipmentOptionType"/>.</summary>
    [Takes(1, 7)] public int OptionType { get; set; }
    /// <summary>What it acts on; its text has the key "STRING_KEY_" and this.</summary>
    public string Target { get; set; } = "";
    [Takes(1)] public int DefaultValue { get; set; }
    public int IncreaseValue { get; set; }
    [TextKey] public string NameString { get; set; } = "";
    /// <summary>Its text has the key of this and "_Basic".</summary>
    public string DescString { get; set; } = "";
}

[Table("EquipmentOption.json")]
public sealed class TableEquipmentOption : BaseTableDic<int, EquipmentOptionData>;

public sealed class EquipmentOptionProbData
{
    public int Id { get; set; }
    public int Prob { get; set; }
}

[Table("EquipmentOptionProb[_0-9]*.json")]
public sealed class TableEquipmentOptionProb : BaseTableListDic<EquipmentOptionProbData>
{
    public List<EquipmentOptionProbData>? GetEquipmentOptionProb(int id) => GetRowByKey($"EquipmentOptionProb_{id}");
}

public sealed class EquipmentProbData
{
    public int Id { get; set; }
    [Names(typeof(EquipmentData))] public string EquipmentID { get; set; } = "";
    public int Price { get; set; }
    public int Prob { get; set; }
}

[Table("Equipment_Prob[_0-9]*.json")]
public sealed class TableEquipmentProb : BaseTableListDic<EquipmentProbData>
{
    public List<EquipmentProbData>? GetEquipmentProbList(int id) => GetRowByKey($"Equipment_Prob_{id}");

    /// <summary>Draws a row by weight.</summary>
    public EquipmentProbData? GetEquipmentPrb(int id)
    {
        var rows = GetEquipmentProbList(id) ?? [];
        var left = Random.Shared.Next(rows.Sum(row => row.Prob));
        foreach (var row in rows)
        {
            left -= row.Prob;
            if (left < 0) return row;
        }
        return Found(null, id);
    }
}

public sealed class EquipmentCardProbData
{
    public int Id { get; set; }
    public string SkillCardID { get; set; } = "";
    public int Prob { get; set; }
    public int ActiveCondition { get; set; }
}

[Table("EquipmentCard_PROB[_0-9]*.json")]
public sealed class TableEquipmentCardProb : BaseTableListDic<EquipmentCardProbData>
{
    public List<EquipmentCardProbData>? GetEquipmentCardProb(int index) => GetRowByKey($"EquipmentCard_PROB_{index}");
}
