namespace Vantor.Model;

/// <summary>The values of the tables that the battle arithmetic needs, looked up once.</summary>
public sealed record BattleNumbers
{
    /// <summary>Percent by which these buffs change a hit or a shield.</summary>
    public int Weak { get; init; }
    public int Exhaust { get; init; }
    public int Corrosion { get; init; }

    /// <summary>What a stat is divided by to become a bonus, see <see cref="BattleAmounts.StatBonus"/>.</summary>
    public int AttackDivisor { get; init; } = 1;
    public int SmallAttackDivisor { get; init; } = 1;
    public int DefenceDivisor { get; init; } = 1;

    public IReadOnlyDictionary<string, InstanceBuffData> Snacks { get; init; } = new Dictionary<string, InstanceBuffData>();
    public IReadOnlySet<string> Species { get; init; } = new HashSet<string>();

    /// <summary>The buffs that harm their holder.</summary>
    public IReadOnlySet<BuffId> Debuffs { get; init; } = new HashSet<BuffId>();

    /// <summary>Whether a buff can be kept off or washed away: it harms its holder, and it is not the dusk.</summary>
    public bool IsBad(BuffId id, int count)
    {
        bool isLostPower = id == BuffId.Power && count < 0;
        bool isDebuff = Debuffs.Contains(id) && id != BuffId.Dusk;
        return isLostPower || isDebuff;
    }

    public static BattleNumbers FromTables()
    {
        var buffs = Table.Get<TableDefaultBuff>();
        var harmful = Table.Get<TableBuff>().GetRows().Where(row => row.BuffType == BuffType.DeBuff);
        var attack = Table.Get<TableStatBalance>().GetStatBalanceData(EquipmentBasicStatusType.Attack);
        var defence = Table.Get<TableStatBalance>().GetStatBalanceData(EquipmentBasicStatusType.Defence);
        return new()
        {
            Weak = buffs.GetDefaultBuffValue(BuffId.Weak),
            Exhaust = buffs.GetDefaultBuffValue(BuffId.Exhaust),
            Corrosion = buffs.GetDefaultBuffValue(BuffId.Corrosion),
            AttackDivisor = attack?.Value1 ?? 0,
            SmallAttackDivisor = attack?.Value2 ?? 0,
            DefenceDivisor = defence?.Value1 ?? 0,
            Snacks = Table.Get<TableInstanceBuff>().GetDic(),
            Debuffs = harmful.Select(row => row.Id).ToHashSet(),
            Species = Table.Get<TableSpecies>().GetRows().Select(row => row.Type).ToHashSet(),
        };
    }

    /// <summary>The first snack of a kind that somebody holds, with its row.</summary>
    public (UserInstanceBuffInfo Held, InstanceBuffData Row)? Snack(in Combatant who, InstanceBuffType type)
    {
        foreach (var held in who.Snacks)
        {
            if (RowOf(held, type) is { } row) return (held, row);
        }
        return null;
    }

    /// <summary>A number of the first snack of a kind, which may hold several; 0 without such a snack.</summary>
    public int SnackValue(in Combatant who, InstanceBuffType type, int position = 0) =>
        DslUtil.Number(Snack(who, type)?.Row.Value, position);

    /// <summary>Whether somebody holds such a snack for the first card of a battle, and no card was played yet.</summary>
    public bool WaitsForFirstCard(in Combatant who, InstanceBuffType type) => Snack(who, type)?.Held.Count == 0;

    /// <summary>The values of all snacks of a kind together.</summary>
    public int SnackSum(in Combatant who, InstanceBuffType type)
    {
        var sum = 0;
        foreach (var held in who.Snacks)
        {
            if (RowOf(held, type) is { } row) sum += DslUtil.Number(row.Value);
        }
        return sum;
    }

    /// <summary>None for a snack of another kind.</summary>
    private InstanceBuffData? RowOf(UserInstanceBuffInfo held, InstanceBuffType type)
    {
        var row = Snacks.GetValueOrDefault(held.InstanceBuffId);
        return row?.InstanceBuffType == (int)type ? row : null;
    }
}
