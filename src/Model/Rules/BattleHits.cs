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
    public static int Card(int damage, in CardBonus card, in Combatant attacker, Combatant? target, BattleGround ground, BattleNumbers numbers)
    {
        var flat = damage + card.Attack + card.Stack;
        if (numbers.Snack(attacker, InstanceBuffType.INSTANCE_BUFF_FIRST_USE_CARD_INCREASE_ATTACK) is ({ Count: 0 }, var first))
            flat += DslUtil.Number(first.Value);

        var percent = numbers.SnackValue(attacker, InstanceBuffType.INSTANCE_BUFF_ATTACK_TWICE_ADD_ABNORMAL, 0)
            + numbers.SnackValue(attacker, InstanceBuffType.SEASON_INSTANCE_BUFF_ENEMY_HPCHANGE_ATTACKUP, 1)
            + numbers.SnackValue(attacker, InstanceBuffType.SEASON_INSTANCE_BUFF_NO_POWER_INCREASE_ATTACK, 0);
        if (attacker.IsActive(BuffId.Exhaust)) percent -= numbers.Exhaust;
        if (attacker.IsActive(BuffId.AddExhaust)) percent -= 20;
        percent += attacker.Active(BuffId.CookEvenOdd) + attacker.Active(BuffId.BloodyBless)
            + attacker.Active(BuffId.Ginseng) + attacker.Active(BuffId.AttackIncrease);
        if (card.Kind == PlainAttackCardKind)
            percent += attacker.Count(BuffId.Gladius) + attacker.Count(BuffId.BasicFitness);
        if (attacker.Buffs.TryGetValue(BuffId.ExecutionerAxe, out var axe) && axe.AdditionalValue == "0")
            percent += axe.TurnCount;

        var factor = attacker.Has(BuffId.BlackWing) ? 2f : 1f;
        if (target is { } hit)
        {
            if (hit.Has(BuffId.Weak) || hit.Has(BuffId.Exhaust) || hit.Has(BuffId.Corrosion))
                percent += attacker.Count(BuffId.ShortSword);
            if (hit.IsActive(BuffId.Defence)) percent += numbers.SnackValue(attacker, InstanceBuffType.INSTANCE_BUFF_DEFENCE_TWICE_DAMAGE, 0);
            if (hit.IsActive(BuffId.Boxing)) factor *= 0.5f;
            percent += Vulnerability(hit, attacker, numbers);
            percent += Against(hit, ground, numbers);
        }

        var result = (int)(factor * (flat + percent * flat / 100)) + attacker.Count(BuffId.Power);
        if (target is { } crouching && crouching.Buffs.TryGetValue(BuffId.Crouch, out var crouch) && result > crouch.TurnCount)
            result = DslUtil.Number(crouch.AdditionalValue);
        return result;
    }

    /// <summary>A monster's hit on the player, before the shield. With 고행 every hit feels alike.</summary>
    public static int Monster(int damage, in Combatant attacker, in Combatant player, BattleGround ground, BattleNumbers numbers)
    {
        if (player.Has(BuffId.Asceticism)) return player.Count(BuffId.Asceticism);
        var flat = damage + damage * ground.MonsterAttackPercent / 100;
        var percent = Change(player, numbers, InstanceBuffType.INSTANCE_BUFF_ENEMY_ATTACK_INCREASE, InstanceBuffType.INSTANCE_BUFF_ENEMY_ATTACK_DECREASE);
        switch (ground.Stage)
        {
            case StageType.EnemyNormal:
                percent += Change(player, numbers, InstanceBuffType.INSTANCE_BUFF_NORMAL_ATTACK_INCREASE_RATE, InstanceBuffType.INSTANCE_BUFF_NORMAL_ATTACK_DECREASE_RATE);
                flat += Change(player, numbers, InstanceBuffType.INSTANCE_BUFF_NORMAL_ATTACK_INCREASE, InstanceBuffType.INSTANCE_BUFF_NORMAL_ATTACK_DECREASE);
                break;
            case StageType.EnemyElite:
                percent += Change(player, numbers, InstanceBuffType.INSTANCE_BUFF_ELITE_ATTACK_INCREASE_RATE, InstanceBuffType.INSTANCE_BUFF_ELITE_ATTACK_DECREASE_RATE);
                flat += Change(player, numbers, InstanceBuffType.INSTANCE_BUFF_ELITE_ATTACK_INCREASE, InstanceBuffType.INSTANCE_BUFF_ELITE_ATTACK_DECREASE);
                break;
            case StageType.EnemyBoss:
                percent += Change(player, numbers, InstanceBuffType.INSTANCE_BUFF_BOSS_ATTACK_INCREASE_RATE, InstanceBuffType.INSTANCE_BUFF_BOSS_ATTACK_DECREASE_RATE);
                flat += Change(player, numbers, InstanceBuffType.INSTANCE_BUFF_BOSS_ATTACK_INCREASE, InstanceBuffType.INSTANCE_BUFF_BOSS_ATTACK_DECREASE);
                break;
        }

        foreach (var (species, value) in ground.Option(EquipmentOptionType.EOT_ATTACK_DECREASE_SPECIES))
            if (species == attacker.Species && numbers.Species.Contains(species)) percent -= value;
        foreach (var (stage, value) in ground.Option(EquipmentOptionType.EOT_ATTACK_DECREASE_STAGE_TYPE))
            if (IsStage(stage, ground.Stage)) percent -= value;

        percent += attacker.Active(BuffId.BloodyBless) + attacker.Active(BuffId.CookEvenOdd) + attacker.Active(BuffId.AttackIncrease);
        if (attacker.IsActive(BuffId.Exhaust)) percent -= numbers.Exhaust;
        if (attacker.IsActive(BuffId.AddExhaust)) percent -= 20;
        if (attacker.IsActive(BuffId.Anger)) percent += 50;
        if (attacker.IsActive(BuffId.VeryAnger)) percent += 100;

        var hit = flat + percent * flat / 100 + attacker.Count(BuffId.Power);
        hit += Vulnerability(player, attacker, numbers) * hit / 100;
        return Math.Max(0, (int)((player.IsActive(BuffId.Boxing) ? 0.5f : 1f) * hit));
    }

    /// <summary>A monster as it will stand when it acts: its turn begins with what its buffs do at that moment.</summary>
    public static Combatant AtItsTurn(in Combatant monster)
    {
        if (!monster.Has(BuffId.Cruelty) && !monster.Has(BuffId.Defence) && !monster.Has(BuffId.NextTurnDefence)) return monster;
        var then = new Dictionary<BuffId, BuffInfo>(monster.Buffs);
        void Set(BuffId id, int count) { if (count == 0) then.Remove(id); else then[id] = new() { BuffId = id, TurnCount = count }; }
        Set(BuffId.Power, monster.Count(BuffId.Power) + monster.Count(BuffId.Cruelty));
        Set(BuffId.Defence, (monster.Has(BuffId.Concrete) ? monster.Count(BuffId.Defence) : 0) + monster.Count(BuffId.NextTurnDefence));
        return monster with { Buffs = then };
    }

    private static int Change(in Combatant player, BattleNumbers numbers, InstanceBuffType more, InstanceBuffType less) =>
        numbers.SnackSum(player, more) - numbers.SnackSum(player, less);

    /// <summary>Percent that the hit one adds or takes off by its own buffs.</summary>
    private static int Vulnerability(in Combatant hit, in Combatant attacker, BattleNumbers numbers)
    {
        var percent = 0;
        if (hit.IsActive(BuffId.Weak)) percent += numbers.Weak + attacker.Active(BuffId.Focus);
        if (hit.IsActive(BuffId.AddWeak1)) percent += 10;
        if (hit.IsActive(BuffId.AddWeak2)) percent += 20;
        if (hit.IsActive(BuffId.AddWeak3)) percent += 30;
        if (hit.IsActive(BuffId.Anger)) percent -= 20;
        if (hit.IsActive(BuffId.VeryAnger)) percent -= 50;
        return percent - hit.Active(BuffId.FlexibleGloves);
    }

    /// <summary>Percent that the player's equipment adds against such a monster, in such a stage.</summary>
    private static int Against(in Combatant monster, BattleGround ground, BattleNumbers numbers)
    {
        var percent = 0;
        foreach (var (buff, value) in ground.Option(EquipmentOptionType.EOT_ATTACK_INCREASE_ENEMY_BUFF_TYPE))
            if (TypesUtil.FromDescription<BuffId>(buff) is { } id && monster.Has(id)) percent += value;
        foreach (var (species, value) in ground.Option(EquipmentOptionType.EOT_ATTACK_INCREASE_SPECIES))
            if (species == monster.Species && numbers.Species.Contains(species)) percent += value;
        foreach (var (stage, value) in ground.Option(EquipmentOptionType.EOT_ATTACK_INCREASE_STAGE_TYPE))
            if (IsStage(stage, ground.Stage)) percent += value;
        return percent;
    }

    private static bool IsStage(string keyword, StageType stage) => TypesUtil.FromDescription<StageType>(keyword) == stage;
}
