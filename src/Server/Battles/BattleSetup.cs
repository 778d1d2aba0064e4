using Vantor.Model;

namespace Vantor.Server.Battles;

/// <summary>What a run brings into a battle. It stays with the battle, so that a lost one can be fought again from here.</summary>
public sealed record BattleSetup
{
    public int ChapterId { get; init; }
    public UserStage Stage { get; init; } = new();

    /// <summary>The same seed and the same actions give the same battle.</summary>
    public ulong Seed { get; init; }

    public int Hp { get; init; }
    public int MaxHp { get; init; }
    public int Attack { get; init; }
    public int Defence { get; init; }
    public int Luck { get; init; }
    public long Badges { get; init; }
    public List<Skill_UserInfo> Deck { get; init; } = [];

    /// <summary>The first hand shows one card of each sort: a newcomer learns them from it.</summary>
    public bool ShowsEachCard { get; init; }
    public List<UserInstanceBuffInfo> Snacks { get; init; } = [];
    public UserEquipment?[] Equipment { get; init; } = new UserEquipment?[5];

    /// <summary>The abilities of the worn equipment.</summary>
    public Dictionary<EquipmentOptionType, Dictionary<string, int>> EquipmentOptions { get; init; } = [];

    /// <summary>Percent by which the chapter makes its monsters tougher and stronger.</summary>
    public int MonsterHpPercent { get; init; }
    public int MonsterAttackPercent { get; init; }

    /// <summary>The race's grade; 0 in a single run.</summary>
    public int RaceGrade { get; init; }
}
