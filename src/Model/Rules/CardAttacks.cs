namespace Vantor.Model;

/// <summary>
/// All of a battle that a card's effect may count. What is required, client and server must both fill in: one that is
/// forgotten does not compile.
/// </summary>
public readonly record struct AttackFacts
{
    public required int Attack { get; init; }
    public required int Defence { get; init; }
    public required int DeckSize { get; init; }
    public required int AttackCardsInDeck { get; init; }
    public required int HandSize { get; init; }
    public required int DefenceCardsPlayed { get; init; }
    public required int EnergySpent { get; init; }
    public required long Badges { get; init; }
    public required int HpLostInBattle { get; init; }

    // A rehearsal knows these by itself.
    public int OwnHp { get; init; }
    public int OwnShield { get; init; }
}

/// <summary>The base damage and the number of hits of a card's attacking effects, before <see cref="BattleHits.Card"/>.</summary>
public static class CardAttacks
{
    /// <summary>The damage and hits of an effect; none for one that is no attack.</summary>
    /// <param name="targetHp">the target's HP in percent of its greatest</param>
    public static (int Damage, int Hits)? Of(
        SkillEffect effect,
        in AttackFacts facts,
        BattleNumbers numbers,
        int targetHp = 100,
        int targetShield = 0)
    {
        var first = Argument(effect, 0);
        var bonus = BattleAmounts.StatBonus(facts.Attack, numbers.AttackDivisor);
        var smallBonus = BattleAmounts.StatBonus(facts.Attack, numbers.SmallAttackDivisor);

        return effect.EffectType switch
        {
            EffectType.NormalAttack or EffectType.StackAttack => (first + bonus, 1),
            EffectType.EnergyAttack => (first + bonus, facts.EnergySpent),
            EffectType.NormalAttackCount => (first + smallBonus, Argument(effect, 1)),
            EffectType.TenCountAttack => (first + smallBonus, 10),
            EffectType.WholeBodyStrike => (first + smallBonus, facts.AttackCardsInDeck),
            EffectType.AttackBomb => (first + smallBonus, facts.HandSize),
            EffectType.ContemptWeak when targetHp > Argument(effect, 1) => (first + bonus, 1),
            EffectType.ContemptWeak => (Raised(first + bonus, Argument(effect, 2)), 1),
            EffectType.MoreMoreGood => (facts.DeckSize + bonus, 1),
            EffectType.Propulsion => (facts.HpLostInBattle + bonus, 1),
            EffectType.SelfDestroy => (SelfDestroyPrice(effect, facts.OwnHp) + bonus, 1),
            EffectType.DoublePistol when facts.Badges > Argument(effect, 1) => (ShotDamage(effect, 2, facts), 1),
            EffectType.DoublePistol => (ShotDamage(effect, 0, facts), 1),
            EffectType.ShieldBreaker => (targetShield, 1),
            EffectType.test3 when facts.OwnShield == 0 => (0, 1),
            EffectType.test3 => (facts.OwnShield * first / 100 + bonus, 1),
            EffectType.test5 => (facts.DefenceCardsPlayed * first + bonus, 1),
            _ => null,
        };
    }

    private static int Raised(int damage, int percent) => damage + damage * percent / 100;

    /// <summary>A gun adds a third of the player's attack to one of its effect's numbers.</summary>
    public static int ShotDamage(SkillEffect effect, int position, in AttackFacts facts) =>
        Argument(effect, position) + facts.Attack / 3;

    /// <summary>
    /// The next hit of a card's effect on a target as it stands, and how many there are; none for an effect that is no attack.
    /// </summary>
    /// <param name="target">none before the card has one</param>
    public static (int Damage, int Hits)? Hit(
        SkillEffect effect,
        in AttackFacts facts,
        CardBonus card,
        in Combatant attacker,
        Combatant? target,
        int targetHp,
        BattleGround ground,
        BattleNumbers numbers)
    {
        var targetShield = target?.Count(BuffId.Defence) ?? 0;
        if (Of(effect, facts, numbers, targetHp, targetShield) is not { } attack) return null;

        var damage = attack.Damage;
        if (effect.EffectType != EffectType.StackAttack) card = card with { Stack = 0 };

        // What breaks shields is exactly as strong as the shield.
        if (effect.EffectType != EffectType.ShieldBreaker)
        {
            damage = BattleHits.Card(damage, card, attacker, target, ground, numbers);
        }
        return (damage, Math.Min(attack.Hits, MostHits));
    }

    /// <summary>The base damage and the number of hits of a monster's effect; none for one that is no attack.</summary>
    public static (int Damage, int Hits)? OfMonster(SkillEffect effect, in Combatant monster) => effect.EffectType switch
    {
        EffectType.NormalAttack or EffectType.SelfDestruction => (Argument(effect, 0), 1),
        EffectType.NormalAttackCount => (Argument(effect, 0), Math.Min(Argument(effect, 1), MostHits)),
        EffectType.ShieldAttack => (monster.Count(BuffId.Defence), 1),
        EffectType.SpecialStrikeAttack when monster.Buffs.TryGetValue(BuffId.SpecialStrike, out var load) =>
            (load.TurnCount * DslUtil.Number(load.AdditionalValue), 1),
        EffectType.SpecialStrikeAttack => (0, 1),
        _ => null,
    };

    private const int MostHits = 99;

    /// <summary>The first effect has the first target, the second the second; the last one serves all the rest.</summary>
    public static SkillTarget? Aim(List<SkillTarget> targets, int effect) =>
        targets.ElementAtOrDefault(effect) ?? targets.LastOrDefault();

    /// <summary>The HP that a SelfDestroy card takes from its player, and hits with.</summary>
    public static int SelfDestroyPrice(SkillEffect effect, int ownHp) => ownHp * Argument(effect, 0) / 100;

    /// <summary>A number of the effect's arguments, a percent sign left out; 0 when it is missing.</summary>
    public static int Argument(SkillEffect effect, int position) =>
        position < effect.Effects.Count ? DslUtil.Number(effect.Effects[position].Replace("%", "")) : 0;

    /// <summary>The effects that TargetIntention turns into.</summary>
    /// <param name="announced">the target is about to do such a thing</param>
    public static IReadOnlyList<SkillEffect> Alternative(SkillEffect effect, bool announced) =>
        effect.Alternatives.ElementAtOrDefault(announced ? 0 : 1) ?? [];
}
