using System.Text.Json.Serialization;
using Vantor.Model;

namespace Vantor.Server.Battles;

/// <summary>The player (index 0) or a monster (its place, 1 to 3).</summary>
public sealed class Fighter
{
    public int Index { get; set; }
    public string MonsterId { get; set; } = "";
    public int Hp { get; set; }
    public int MaxHp { get; set; }

    /// <summary>All HP that this one has lost in the battle.</summary>
    public int HpLost { get; set; }

    /// <summary>Sorted, so that buffs act in the same order after a battle was stored and read again.</summary>
    public SortedList<BuffId, BuffInfo> Buffs { get; set; } = [];

    /// <summary>What the monster has announced, as a position in its habits or in its special behaviours.</summary>
    public int? Plan { get; set; }
    public bool PlanIsSpecial { get; set; }
    public int? LastHabit { get; set; }

    /// <summary>Special behaviours that have happened; each happens once.</summary>
    public List<int> SpecialsDone { get; set; } = [];

    /// <summary>The buffs differ from what the client knows.</summary>
    [JsonIgnore] public bool IsChanged { get; set; }

    [JsonIgnore] public bool IsPlayer => Index == 0;
    [JsonIgnore] public bool IsAlive => Hp > 0;
    [JsonIgnore] public int Shield => Count(BuffId.Defence);
    [JsonIgnore] public int HpPercent => MaxHp == 0 ? 0 : Hp * 100 / MaxHp;

    public int Count(BuffId id) => Buffs.TryGetValue(id, out var buff) ? buff.TurnCount : 0;
    public bool Has(BuffId id) => Buffs.ContainsKey(id);

    public Fighter Copy()
    {
        var copy = (Fighter)MemberwiseClone();
        copy.Buffs = new(Buffs.Count);
        foreach (var (id, buff) in Buffs) copy.Buffs.Add(id, Records.Copy(buff));
        copy.SpecialsDone = [.. SpecialsDone];
        return copy;
    }
}
