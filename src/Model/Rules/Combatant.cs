namespace Vantor.Model;

/// <summary>What the battle arithmetic looks at in the player or a monster, whichever object holds it.</summary>
public readonly record struct Combatant(
    IReadOnlyDictionary<BuffId, BuffInfo> Buffs,
    IReadOnlyList<UserInstanceBuffInfo> Snacks,
    string Species = "")
{
    public bool Has(BuffId id) => Buffs.ContainsKey(id);

    /// <summary>The buff's count, whatever its sign; 0 without it.</summary>
    public int Count(BuffId id) => Buffs.TryGetValue(id, out var buff) ? buff.TurnCount : 0;

    /// <summary>A buff acts while its count is at least 1.</summary>
    public int Active(BuffId id) => Math.Max(0, Count(id));

    public bool IsActive(BuffId id) => Count(id) >= 1;
}

/// <summary>
/// What the place of a battle adds to every hit: its kind of stage, the chapter's harder monsters, the player's equipment
/// options.
/// </summary>
public sealed record BattleGround(
    StageType Stage,
    int MonsterAttackPercent = 0,
    IReadOnlyDictionary<EquipmentOptionType, Dictionary<string, int>>? Options = null)
{
    /// <summary>The values of one option, each with the word to which it applies (a species, a stage kind, a buff).</summary>
    internal Dictionary<string, int> Option(EquipmentOptionType type) =>
        Options != null && Options.TryGetValue(type, out var values) ? values : None;

    private static readonly Dictionary<string, int> None = [];
}
