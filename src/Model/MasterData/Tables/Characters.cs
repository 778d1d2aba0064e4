using System.ComponentModel;

namespace Vantor.Model;

public sealed class CharacterData
{
    [NamesSheet("CharacterSkin_")] public int Id { get; set; }
    /// <summary>Numbers the sheets of its deck list and its levels.</summary>
    [NamesSheet("CharacterDeckList_"), NamesSheet("CharacterLevelSetting_")] public int Group { get; set; }
    [TextKey] public string NameKey { get; set; } = "";
    [Names(typeof(SkillData))] public string DeckList { get; set; } = "";
    /// <summary>Chapters to clear first, separated by ";". "-1" for none; "-99" for a character that is not on offer.</summary>
    [Names(typeof(ChapterCommonInfoData), OrNone = true)] public string UnlockCondition { get; set; } = "-1";
    /// <summary>The price.</summary>
    [Price(OrNone = true)] public string Material { get; set; } = "-1";
}

[Table("CharacterData.json")]
public sealed class TableCharacterData : BaseTableDic<int, CharacterData>;

public sealed class CharacterDeckListData
{
    [Names(typeof(SkillData))] public string CardId { get; set; } = "";
    [Keyword] public UnlockCardCondition UnlockConditionType { get; set; }
    /// <summary>1 lists the card in the character's book.</summary>
    [Takes(0, 1)] public int Dictionary { get; set; }
    /// <summary>The skin to own, or the level to reach.</summary>
    public string UnlockConditionTarget { get; set; } = "";
    /// <summary>The levels at which the card's grade rises: 레벨(10):레벨(20)</summary>
    [Written(nameof(DslUtil.ReadGradeLevels), OrNone = true)] public string GradeChangeLevel { get; set; } = "";
}

public enum UnlockCardCondition
{
    None,
    [Description("스킨구매")] Skin,
    [Description("레벨달성")] Level,
}

[Table("CharacterDeckList_.*.json")]
public sealed class TableCharacterDeckList : BaseTableListDic<CharacterDeckListData>
{
    public List<CharacterDeckListData>? GetCharacterDeckList(int groupId) => GetRowByKey($"CharacterDeckList_{groupId}");
}

public sealed class CharacterLevelSettingData
{
    public int Level { get; set; }
    [Takes(1)] public int Hp { get; set; }
    public int Attack { get; set; }
    public int Defence { get; set; }
    public int Health { get; set; }
    public int Luck { get; set; }
    /// <summary>The mission that leads to the next level.</summary>
    [Names(typeof(MissionStepData), OrNone = true)] public string LevelUpMissionId { get; set; } = "";
    /// <summary>The price of skipping that mission.</summary>
    [Price(OrNone = true)] public string ClearPrice { get; set; } = "-1";
}

[Table("CharacterLevelSetting_.*.json")]
public sealed class TableCharacterLevelSetting : BaseTableListDic<CharacterLevelSettingData>
{
    public List<CharacterLevelSettingData>? GetCharacterLevelSetting(int groupId) =>
        GetRowByKey($"CharacterLevelSetting_{groupId}");
}

public sealed class CharacterSkinData
{
    public string Id { get; set; } = "";
    [Names(typeof(CharacterData))] public int CharacterId { get; set; }
    [TextKey] public string Name { get; set; } = "";
    /// <summary>Names the skin's puppet and pictures.</summary>
    public string Resources { get; set; } = "";
    public int Attack { get; set; }
    public int Defence { get; set; }
    public int Luck { get; set; }
    public int Health { get; set; }
    /// <summary>The character level needed to buy it.</summary>
    [Names(typeof(CharacterLevelSettingData), nameof(CharacterLevelSettingData.Level))] public int LimitLevel { get; set; }
    /// <summary>The card that comes with it; "-1" for none.</summary>
    [Names(typeof(SkillData), OrNone = true)] public string UnlockCard { get; set; } = "-1";
    [Price(OrNone = true)] public string Material { get; set; } = "-1";
}

[Table("CharacterSkin_.*.json")]
public sealed class TableCharacterSkinData : BaseTableListDic<CharacterSkinData>
{
    private readonly Dictionary<string, CharacterSkinData> _skins = [];

    public List<CharacterSkinData>? GetCharacterSkinDatas(int characterId) => GetRowByKey($"CharacterSkin_{characterId}");

    public CharacterSkinData? GetCharacterSkinData(string skinId) => Found(_skins.GetValueOrDefault(skinId), skinId);
    public CharacterSkinData? GetCharacterSkinData(int characterId, string skinId) =>
        GetCharacterSkinDatas(characterId)?.Find(row => row.Id == skinId);

    protected override void OnLoad(List<CharacterSkinData> rows, string fileKey)
    {
        foreach (var row in rows) _skins.TryAdd(row.Id, row);
    }
}

/// <summary>A species of monsters, named by its Type in monsters and effects.</summary>
public sealed class SpeciesData
{
    public string Id { get; set; } = "";
    public string Type { get; set; } = "";
    [TextKey] public string NameString { get; set; } = "";
}

[Table("Species.json")]
public sealed class TableSpecies : BaseTableDic<string, SpeciesData>
{
    public SpeciesData? GetSpeciesData(string type) => data.Find(row => row.Type == type);
    public bool IsContainSpecies(string type) => GetSpeciesData(type) != null;
}

/// <summary>How a stat becomes a bonus in battle: divided by these; 0 gives none, -1 the stat as a loss.</summary>
public sealed class StatBalanceData
{
    public int Id { get; set; }
    [Keyword] public EquipmentBasicStatusType StatType { get; set; }
    [Takes(0, OrNone = true)] public int Value1 { get; set; }
    [Takes(0, OrNone = true)] public int Value2 { get; set; }
}

[Table("Stat_Blance.json")]
public sealed class TableStatBalance : BaseTable<StatBalanceData>
{
    public StatBalanceData? GetStatBalanceData(EquipmentBasicStatusType type) => data.Find(row => row.StatType == type);
}

/// <summary>The strength of a buff where the effect names none. Its id is the buff's keyword.</summary>
public sealed class DefaultBuffData
{
    public string Id { get; set; } = "";
    [Takes(1)] public int Value { get; set; }
}

[Table("DefaultBuff.json")]
public sealed class TableDefaultBuff : BaseTableDic<string, DefaultBuffData>
{
    public int GetDefaultBuffValue(BuffId id) => GetData(EnumUtil.GetDescription(id) ?? "")?.Value ?? 0;
}

/// <summary>The text of a snack outside a run.</summary>
public sealed class DictionaryBuffStringData
{
    public string Id { get; set; } = "";
    public string OutgameStringKey { get; set; } = "";
}

[Table("InstanceBuffString.json")]
public sealed class TableDictionaryBuffString : BaseTableDic<string, DictionaryBuffStringData>
{
    public string GetDictionaryBuffString(string id) => GetData(id)?.OutgameStringKey ?? "";
}

/// <summary>The text of a card outside a run.</summary>
public sealed class DictionarySkillStringData
{
    public string Id { get; set; } = "";
    public string OutgameStringKey { get; set; } = "";
}

[Table("SkillCardString.json")]
public sealed class TableDictionarySkillString : BaseTableDic<string, DictionarySkillStringData>
{
    public string GetDictionarySkillString(string id) => GetData(id)?.OutgameStringKey ?? "";
}
