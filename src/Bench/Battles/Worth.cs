using Vantor.Model;
using Vantor.Server.Battles;

namespace Vantor.Bench.Battles;

/// <summary>How good a battle looks to somebody who hopes to win it with many HP left.</summary>
internal static class Worth
{
    /// <summary>In the middle of a turn: what the monsters announce is still to come.</summary>
    public static double Now(Battle battle)
    {
        var danger = battle.State.Monsters.Sum(monster => Announced(battle, monster));
        var shield = battle.State.Player.Shield;
        var felt = Math.Max(0, danger - shield);
        var deadly = felt >= battle.State.Player.Hp ? 200 : 0;
        return After(battle) + Chances(battle) - 1.6 * felt - deadly + 0.2 * Math.Min(danger, shield);
    }

    /// <summary>Cards that can still be played this turn. Without it nobody would ever draw one.</summary>
    private static double Chances(Battle battle)
    {
        var energy = battle.State.Energy;
        var count = 0;
        foreach (var cost in battle.State.Hand.Where(battle.CanPlay).Select(card => card.Cost).Order())
        {
            if (cost > energy) break;
            energy -= cost;
            count++;
        }
        return 2.5 * count;
    }

    /// <summary>Between two turns.</summary>
    public static double After(Battle battle)
    {
        var state = battle.State;
        if (state.Phase == BattlePhase.Ended) return -1000;

        var buffs = state.Player.Buffs.Values.Where(buff => buff.BuffId != BuffId.Defence);
        var own = 1.6 * state.Player.Hp + buffs.Sum(buff => Value(battle, buff));
        if (state.Phase == BattlePhase.Won) return 300 + own;
        return own - state.Monsters.Sum(monster => Trouble(battle, monster));
    }

    /// <summary>How much is still to be done about a monster.</summary>
    private static double Trouble(Battle battle, Fighter monster)
    {
        return 8 + monster.Hp + 0.4 * monster.Shield + Surprises(battle, monster) + monster.Buffs.Values.Sum(Of);

        double Of(BuffInfo buff) => buff.BuffId switch
        {
            BuffId.Defence or BuffId.Endure or BuffId.RideOff or BuffId.Split1 => 0,
            BuffId.Poison => -0.8 * Math.Min(monster.Hp, Ache(buff)),
            _ => Value(battle, buff),
        };
    }

    /// <summary>What a monster still holds back counts from the start; else nobody would dare to bring it out.</summary>
    private static double Surprises(Battle battle, Fighter monster)
    {
        var specials = battle.Book.Monster(monster.MonsterId)!.Specials.Count - monster.SpecialsDone.Count;
        return 60 * specials + monster.Buffs.Values.Sum(NextForm);

        double NextForm(BuffInfo buff)
        {
            if (buff.BuffId is not (BuffId.Endure or BuffId.RideOff)) return 0;
            return battle.Book.Monster(buff.AdditionalValue) is { } next ? next.Row.MaxHp + 8 : 0;
        }
    }

    /// <summary>What a buff is worth to its holder.</summary>
    private static double Value(Battle battle, BuffInfo buff)
    {
        var isBad = battle.Book.Buff(buff.BuffId).BuffType == BuffType.DeBuff;
        var value = buff.BuffId switch
        {
            BuffId.Power => 1.5 * buff.TurnCount * TurnsLeft(battle),
            BuffId.Cruelty => 0.7 * buff.TurnCount * TurnsLeft(battle) * (TurnsLeft(battle) - 1),
            BuffId.Thorn => 2.5 * buff.TurnCount,
            BuffId.Recovery => 0.8 * buff.TurnCount * (buff.TurnCount + 1),
            BuffId.NextTurnDefence => 0.8 * buff.TurnCount,
            BuffId.Poison => 0.8 * Ache(buff),
            BuffId.Focus or BuffId.AttackIncrease or BuffId.BloodyBless => 0.25 * buff.TurnCount,
            BuffId.Concrete => 12,
            BuffId.GetEnergy => 5 * buff.TurnCount,
            _ => 3.0 * Math.Min(3, buff.TurnCount),
        };
        return isBad ? -value : value;
    }

    /// <summary>About how long it will still take to win: what grows with time is worth little at the end.</summary>
    private static double TurnsLeft(Battle battle) =>
        Math.Clamp(battle.State.Monsters.Sum(monster => monster.Hp) / 26.0, 1, 4);

    /// <summary>What poison takes in the next three turns; few battles are longer.</summary>
    private static int Ache(BuffInfo poison) =>
        poison.TurnCount + Math.Max(0, poison.TurnCount - 1) + Math.Max(0, poison.TurnCount - 2);

    /// <summary>About how hard a monster is going to hit.</summary>
    public static double Announced(Battle battle, Fighter monster)
    {
        if (monster.Has(BuffId.Stun) || battle.Announced(monster) is not { } behaviour) return 0;

        double hits = behaviour.Effects.Sum(effect => Hits(effect));
        if (monster.Has(BuffId.Exhaust)) hits *= 0.75;
        if (battle.State.Player.Has(BuffId.Weak)) hits *= 1.5;
        return hits * (100 + battle.State.Setup.MonsterAttackPercent) / 100;

        double Hits(SkillEffect effect) => effect.EffectType switch
        {
            EffectType.NormalAttack => CardAttacks.Argument(effect, 0) + monster.Count(BuffId.Power),
            EffectType.NormalAttackCount =>
                (CardAttacks.Argument(effect, 0) + monster.Count(BuffId.Power)) * CardAttacks.Argument(effect, 1),
            EffectType.ShieldAttack => monster.Shield,
            _ => 0,
        };
    }
}
