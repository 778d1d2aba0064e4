using static Vantor.Model.InstanceBuffType;

namespace Vantor.Model;

/// <summary>What a card brings into its own hit, beside the effect's base damage.</summary>
/// <param name="Attack">the card instance's own attack bonus</param>
/// <param name="Stack">its stack count; 0 unless the effect is a stack attack</param>
/// <param name="Kind">the card's family: 1 is a plain attack card</param>
public readonly record struct CardBonus(int Attack, int Stack, int Kind);

/// <summary>
/// How strong a hit is. The client shows these numbers before they happen and the server applies them,
/// so the order of the steps is part of the game: every division drops a fraction.
/// </summary>
public static class BattleHits
{
    /// <summary>No count and no hit grows beyond this, however long a clever deck goes on.</summary>
    public const int Most = 9999;

    private const int PlainAttackCardKind = 1;

    /// <summary>A card's hit, before any shield. May be below 0, which hits for nothing.</summary>
    public static int Card(
        int damage,
        in CardBonus card,
        in Combatant attacker,
        Combatant? target,
        BattleGround ground,
        BattleNumbers numbers)
    {
        var flat = damage + card.Attack + card.Stack;
        if (numbers.WaitsForFirstCard(attacker, INSTANCE_BUFF_FIRST_USE_CARD_INCREASE_ATTACK))
        {
            flat += numbers.SnackValue(attacker, INSTANCE_BUFF_FIRST_USE_CARD_INCREASE_ATTACK);
        }

        var percent = Strength(card, attacker, numbers);
        var factor = attacker.Has(BuffId.BlackWing) ? 2f : 1f;
        if (target is { } defender)
        {
            percent += Advantage(attacker, defender, numbers);
            percent += Vulnerability(defender, attacker, numbers);
            percent += EquipmentAttack(defender, ground, numbers);
            if (defender.IsActive(BuffId.Boxing)) factor *= 0.5f;
        }

        var result = (int)(factor * (flat + percent * flat / 100)) + attacker.Count(BuffId.Power);
        // Who crouches takes a fixed small hit in place of a great one.
        if (target?.Buffs.GetValueOrDefault(BuffId.Crouch) is { } crouch && result > crouch.TurnCount)
        {
            result = DslUtil.Number(crouch.AdditionalValue);
        }
        return result;
    }

    /// <summary>Percent that the player adds to the hit of such a card, whoever is hit.</summary>
    private static int Strength(in CardBonus card, in Combatant attacker, BattleNumbers numbers)
    {
        var percent = numbers.SnackValue(attacker, INSTANCE_BUFF_ATTACK_TWICE_ADD_ABNORMAL)
            + numbers.SnackValue(attacker, SEASON_INSTANCE_BUFF_ENEMY_HPCHANGE_ATTACKUP, position: 1)
            + numbers.SnackValue(attacker, SEASON_INSTANCE_BUFF_NO_POWER_INCREASE_ATTACK);

        percent += Vigour(attacker, numbers) + attacker.Active(BuffId.Ginseng);
        if (card.Kind == PlainAttackCardKind) percent += attacker.Count(BuffId.Gladius) + attacker.Count(BuffId.BasicFitness);

        var axe = attacker.Buffs.GetValueOrDefault(BuffId.ExecutionerAxe);
        if (axe is { AdditionalValue: "0" }) percent += axe.TurnCount;
        return percent;
    }

    /// <summary>Percent that an attacker adds or loses by what players and monsters alike can have.</summary>
    private static int Vigour(in Combatant attacker, BattleNumbers numbers)
    {
        var percent = attacker.Active(BuffId.CookEvenOdd)
            + attacker.Active(BuffId.BloodyBless)
            + attacker.Active(BuffId.AttackIncrease);
        if (attacker.IsActive(BuffId.Exhaust)) percent -= numbers.Exhaust;
        if (attacker.IsActive(BuffId.AddExhaust)) percent -= 20;
        return percent;
    }

    /// <summary>Percent that the player's own buffs and snacks add against a monster that ails or has a shield.</summary>
    private static int Advantage(in Combatant attacker, in Combatant defender, BattleNumbers numbers)
    {
        var percent = 0;
        bool isAiling = defender.Has(BuffId.Weak) || defender.Has(BuffId.Exhaust) || defender.Has(BuffId.Corrosion);
        if (isAiling) percent += attacker.Count(BuffId.ShortSword);
        if (defender.IsActive(BuffId.Defence)) percent += numbers.SnackValue(attacker, INSTANCE_BUFF_DEFENCE_TWICE_DAMAGE);
        return percent;
    }

    /// <summary>A monster's hit on the player, before the shield. Under Asceticism every hit does the same.</summary>
    public static int Monster(int damage, in Combatant attacker, in Combatant player, BattleGround ground, BattleNumbers numbers)
    {
        if (player.Has(BuffId.Asceticism)) return player.Count(BuffId.Asceticism);

        var flat = damage + damage * ground.MonsterAttackPercent / 100;
        var percent = FromSnacks(player, numbers, INSTANCE_BUFF_ENEMY_ATTACK_INCREASE, INSTANCE_BUFF_ENEMY_ATTACK_DECREASE);
        var (stageFlat, stagePercent) = StageSnacks(player, ground.Stage, numbers);
        flat += stageFlat;
        percent += stagePercent;

        percent -= EquipmentDefence(attacker, ground, numbers);
        percent += Vigour(attacker, numbers);
        if (attacker.IsActive(BuffId.Anger)) percent += 50;
        if (attacker.IsActive(BuffId.VeryAnger)) percent += 100;

        var hit = flat + percent * flat / 100 + attacker.Count(BuffId.Power);
        hit += Vulnerability(player, attacker, numbers) * hit / 100;
        var factor = player.IsActive(BuffId.Boxing) ? 0.5f : 1f;
        return Math.Max(0, (int)(factor * hit));
    }

    /// <summary>A monster as it will stand when it acts: its turn begins with what its buffs do at that moment.</summary>
    public static Combatant AtItsTurn(in Combatant monster)
    {
        bool changes = monster.Has(BuffId.Cruelty) || monster.Has(BuffId.Defence) || monster.Has(BuffId.NextTurnDefence);
        if (!changes) return monster;

        var keptShield = monster.Has(BuffId.Concrete) ? monster.Count(BuffId.Defence) : 0;
        var buffs = new Dictionary<BuffId, BuffInfo>(monster.Buffs);
        Set(BuffId.Power, monster.Count(BuffId.Power) + monster.Count(BuffId.Cruelty));
        Set(BuffId.Defence, keptShield + monster.Count(BuffId.NextTurnDefence));
        return monster with { Buffs = buffs };

        void Set(BuffId id, int count)
        {
            if (count == 0) buffs.Remove(id);
            else buffs[id] = new() { BuffId = id, TurnCount = count };
        }
    }

    /// <summary>What the player's snacks change of a monster's hit in such a stage.</summary>
    private static (int Flat, int Percent) StageSnacks(in Combatant player, StageType stage, BattleNumbers numbers) => stage switch
    {
        StageType.EnemyNormal => (
            FromSnacks(player, numbers, INSTANCE_BUFF_NORMAL_ATTACK_INCREASE, INSTANCE_BUFF_NORMAL_ATTACK_DECREASE),
            FromSnacks(player, numbers, INSTANCE_BUFF_NORMAL_ATTACK_INCREASE_RATE, INSTANCE_BUFF_NORMAL_ATTACK_DECREASE_RATE)),
        StageType.EnemyElite => (
            FromSnacks(player, numbers, INSTANCE_BUFF_ELITE_ATTACK_INCREASE, INSTANCE_BUFF_ELITE_ATTACK_DECREASE),
            FromSnacks(player, numbers, INSTANCE_BUFF_ELITE_ATTACK_INCREASE_RATE, INSTANCE_BUFF_ELITE_ATTACK_DECREASE_RATE)),
        StageType.EnemyBoss => (
            FromSnacks(player, numbers, INSTANCE_BUFF_BOSS_ATTACK_INCREASE, INSTANCE_BUFF_BOSS_ATTACK_DECREASE),
            FromSnacks(player, numbers, INSTANCE_BUFF_BOSS_ATTACK_INCREASE_RATE, INSTANCE_BUFF_BOSS_ATTACK_DECREASE_RATE)),
        _ => (0, 0),
    };

    /// <summary>What the player's snacks of one kind add, less what those of the other kind take off.</summary>
    private static int FromSnacks(in Combatant player, BattleNumbers numbers, InstanceBuffType more, InstanceBuffType less) =>
        numbers.SnackSum(player, more) - numbers.SnackSum(player, less);

    /// <summary>Percent that the defender's own buffs add to a hit or take off it.</summary>
    private static int Vulnerability(in Combatant defender, in Combatant attacker, BattleNumbers numbers)
    {
        var percent = 0;
        if (defender.IsActive(BuffId.Weak)) percent += numbers.Weak + attacker.Active(BuffId.Focus);
        if (defender.IsActive(BuffId.AddWeak1)) percent += 10;
        if (defender.IsActive(BuffId.AddWeak2)) percent += 20;
        if (defender.IsActive(BuffId.AddWeak3)) percent += 30;
        if (defender.IsActive(BuffId.Anger)) percent -= 20;
        if (defender.IsActive(BuffId.VeryAnger)) percent -= 50;
        return percent - defender.Active(BuffId.FlexibleGloves);
    }

    /// <summary>Percent that the player's equipment adds against such a monster, in such a stage.</summary>
    private static int EquipmentAttack(in Combatant monster, BattleGround ground, BattleNumbers numbers)
    {
        var percent = ForSpecies(monster, ground.Option(EquipmentOptionType.EOT_ATTACK_INCREASE_SPECIES), numbers)
            + ForStage(ground.Stage, ground.Option(EquipmentOptionType.EOT_ATTACK_INCREASE_STAGE_TYPE));
        foreach (var (buff, value) in ground.Option(EquipmentOptionType.EOT_ATTACK_INCREASE_ENEMY_BUFF_TYPE))
        {
            if (TypesUtil.FromDescription<BuffId>(buff) is { } id && monster.Has(id)) percent += value;
        }
        return percent;
    }

    /// <summary>Percent that the player's equipment takes off such a monster's hits, in such a stage.</summary>
    private static int EquipmentDefence(in Combatant monster, BattleGround ground, BattleNumbers numbers) =>
        ForSpecies(monster, ground.Option(EquipmentOptionType.EOT_ATTACK_DECREASE_SPECIES), numbers)
        + ForStage(ground.Stage, ground.Option(EquipmentOptionType.EOT_ATTACK_DECREASE_STAGE_TYPE));

    private static int ForSpecies(in Combatant monster, Dictionary<string, int> values, BattleNumbers numbers) =>
        numbers.Species.Contains(monster.Species) ? values.GetValueOrDefault(monster.Species) : 0;

    private static int ForStage(StageType stage, Dictionary<string, int> values) =>
        EnumUtil.GetDescription(stage) is { } keyword ? values.GetValueOrDefault(keyword) : 0;
}
