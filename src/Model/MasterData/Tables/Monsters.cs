using System.ComponentModel;

namespace Vantor.Model;

public sealed class MonsterData
{
    public string Id { get; set; } = "";
    [Takes(1)] public int MinHp { get; set; }
    [Takes(1)] public int MaxHp { get; set; }
    public int Cognition { get; set; }
    [TextKey] public string Name { get; set; } = "";
    [TextKey] public string Desc { get; set; } = "";
    /// <summary>Names its view template, "Prefab/Monster/" and this.</summary>
    public string Sprite { get; set; } = "";
    /// <summary>Behaviours before the battle's first turn.</summary>
    [Written(nameof(DslUtil.ReadEnemyBehaviour), OrNone = true)] public string Prepare { get; set; } = "";
    [Written(nameof(DslUtil.ReadEnemyBehaviour))] public string Behavior { get; set; } = "";
    [Written(nameof(DslUtil.ReadEnemyBehaviour), OrNone = true)] public string Special { get; set; } = "";
    public string Group { get; set; } = "";
    [Names(typeof(SpeciesData), nameof(SpeciesData.Type))] public string Species { get; set; } = "";
    [Keyword] public MonsterType Type { get; set; }
}

public enum MonsterType
{
    [Description("일반")] Normal,
    [Description("보스")] Boss,
}

[Table("Monster[_0-9]*.json")]
public sealed class TableMonster : BaseTableDic<string, MonsterData>;

/// <summary>What a monster shows of its next turn.</summary>
public sealed class IntentionData
{
    public string Id { get; set; } = "";
    [Keyword] public IntentionType Type { get; set; }
    public string Sprite { get; set; } = "";

    /// <summary>The ids in a behaviour's "의도", which joins two of them by "&amp;".</summary>
    public static string[] Ids(string? intention) => (intention ?? "").Split('&', StringSplitOptions.TrimEntries);

    /// <summary>Whether it is an action of that kind. Several hits are an attack too.</summary>
    public bool Is(IntentionType kind) => Type == kind || kind == IntentionType.Attack && Type == IntentionType.AttackCount;
}

public enum IntentionType
{
    [Description("공격")] Attack,
    [Description("연속공격")] AttackCount,
    [Description("방어")] Defence,
    [Description("버프")] Buff,
    [Description("디버프")] DeBuff,
    [Description("기타")] ETC,
}

[Table("Intention.json")]
public sealed class TableIntention : BaseTableDic<string, IntentionData>;
