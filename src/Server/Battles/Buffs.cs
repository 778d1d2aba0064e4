using Vantor.Model;

namespace Vantor.Server.Battles;

/// <summary>
/// What buffs do by themselves, each a small function at its moment. Buffs that only change numbers are part of the
/// arithmetic in <see cref="BattleHits"/> and need nothing here.
/// </summary>
internal static class Buffs
{
    private delegate void Moment(Fight fight, Fighter holder, BuffInfo buff);

    private static readonly Dictionary<BuffId, Moment> AtTurnStart = new()
    {
        [BuffId.Poison] = (fight, holder, buff) => fight.Hurt(holder, buff.TurnCount, holder.Index, Replay.PoisonFx),
        [BuffId.BloodyBless] = (fight, holder, buff) =>
            fight.Pay(holder, BattleAmounts.Hp(buff.AdditionalValue + "%", holder.MaxHp)),
        [BuffId.NextTurnDefence] = (fight, holder, buff) => fight.Change(holder, BuffId.Defence, buff.TurnCount),
        [BuffId.Cruelty] = (fight, holder, buff) => fight.Change(holder, BuffId.Power, buff.TurnCount),
        [BuffId.EnhanceThorn] = (fight, holder, buff) => fight.Change(holder, BuffId.Thorn, buff.TurnCount),
        [BuffId.Dusk] = (fight, holder, buff) => fight.Pay(holder, buff.TurnCount, Replay.DuskFx),
    };

    /// <summary>These take mana and cards from the turn that begins, see <see cref="Battle.GiveTurn"/>.</summary>
    private static readonly BuffId[] CountedAtTurnStart = [BuffId.EnergyDown, BuffId.DrawDown];

    private static readonly Dictionary<BuffId, Moment> AtTurnEnd = new()
    {
        [BuffId.Poisoning] = (fight, holder, buff) => fight.Hurt(holder, buff.TurnCount, holder.Index, Replay.PoisonFx),
        [BuffId.DecreaseHP] = (fight, holder, buff) => fight.Hurt(holder, buff.TurnCount, holder.Index, Replay.PoisonFx),
        [BuffId.Recovery] = (fight, holder, buff) => fight.Heal(holder, buff.TurnCount),
        [BuffId.PowerRecovery] = (fight, holder, buff) => fight.Heal(holder, buff.TurnCount),
        [BuffId.Metallization] = (fight, holder, buff) => fight.Change(holder, BuffId.Defence, buff.TurnCount),
        [BuffId.LoseStrength] = (fight, holder, buff) => fight.Change(holder, BuffId.Power, -buff.TurnCount),
        [BuffId.RestorePower] = (fight, holder, buff) => fight.Change(holder, BuffId.Power, buff.TurnCount),
    };

    /// <summary>
    /// The holder's turn begins or ends: one buff after the other acts and then counts down. The shield is among the
    /// first, so the old one is gone before another buff builds a new one.
    /// </summary>
    public static void Tick(Fight fight, Fighter holder, bool isStart)
    {
        var acts = isStart ? AtTurnStart : AtTurnEnd;
        foreach (var buff in holder.Buffs.Values.ToArray())
        {
            if (acts.TryGetValue(buff.BuffId, out var act))
            {
                fight.ShowChanges(holder.Index);   // what the buffs before it did
                fight.Show.Notice(holder, buff);
                act(fight, holder, buff);
                fight.Show.EndAction();
                if (!holder.IsAlive) return;
            }
            CountDown(fight, holder, buff, isStart);
        }
        fight.ShowChanges(holder.Index);
    }

    private static void CountDown(Fight fight, Fighter holder, BuffInfo buff, bool isStart)
    {
        if (buff.BuffId == BuffId.Defence && holder.Has(BuffId.Concrete)) return;

        var type = fight.Book.Buff(buff.BuffId).TurnType;
        bool countsDown = type == (isStart ? BuffTurnType.TurnStartDecrease : BuffTurnType.TurnEndDecrease);
        bool ends = type == (isStart ? BuffTurnType.TurnStartRemove : BuffTurnType.TurnEndRemove);
        if (!countsDown && !ends) return;

        if (buff.isFirstTurn) buff.isFirstTurn = false;
        else if (ends) fight.Remove(holder, buff.BuffId);
        else fight.Change(holder, buff.BuffId, -1);
    }

    /// <summary>
    /// A debuff that counts down when the player's turn starts would be over before it mattered if the monsters, whose
    /// turn comes just before, had put it there. One that acts at that very moment, as poison does, needs no such help.
    /// </summary>
    public static bool NeedsFirstTurn(BuffData row) =>
        row.BuffType == BuffType.DeBuff
        && row.TurnType is BuffTurnType.TurnStartDecrease or BuffTurnType.TurnStartRemove
        && !AtTurnStart.ContainsKey(row.Id)
        && !CountedAtTurnStart.Contains(row.Id);

    /// <summary>No battle lasts for ever: from some turn on the player reads what the next one will cost.</summary>
    public static void FallDusk(Fight fight)
    {
        var settings = fight.Book.Settings;
        if (fight.State.Turn < settings.DuskAfter) return;

        var player = fight.Player;
        var costlyTurns = fight.State.Turn + 1 - settings.DuskAfter;
        var cost = BattleAmounts.Hp($"{costlyTurns * settings.DuskPercent}%", player.MaxHp);
        fight.Change(player, BuffId.Dusk, cost - player.Count(BuffId.Dusk));
    }

    /// <summary>One card less may be played. The count stays at 0, so that the player can read why.</summary>
    public static void CountCard(Fight fight)
    {
        if (fight.Player.Count(BuffId.FocusTarget) > 0) fight.Change(fight.Player, BuffId.FocusTarget, -1);
    }

    /// <summary>After an attack: the one hit strikes back, hardens or grows angry; a vampire is healed by what it took.</summary>
    public static void WhenStruck(Fight fight, Struck hit)
    {
        var (by, who, hits, lost) = hit;
        if (by.IsAlive && lost > 0 && by.Buffs.TryGetValue(BuffId.Vampire, out var vampire))
            LetAct(fight, by, vampire, () => fight.Heal(by, Math.Max(1, lost * vampire.TurnCount / 100)));
        if (!who.IsAlive) return;

        if (who.Buffs.TryGetValue(BuffId.Thorn, out var thorn) && by.IsAlive && by != who)
            LetAct(fight, who, thorn, () => fight.Hurt(by, thorn.TurnCount * hits, who.Index, Replay.ThornFx));
        if (lost == 0) return;

        if (who.Buffs.TryGetValue(BuffId.Callus, out var callus))
            LetAct(fight, who, callus, () => fight.Change(who, BuffId.Defence, callus.TurnCount));
        if (who.Buffs.TryGetValue(BuffId.Rage, out var rage))
            LetAct(fight, who, rage, () => fight.Change(who, BuffId.Power, rage.TurnCount));
    }

    public static void WhenFallen(Fight fight, Fighter fallen)
    {
        if (fallen.Buffs.TryGetValue(BuffId.Spore, out var spore))
            fight.Give(fight.Player, BuffId.Weak, spore.TurnCount);

        if (fallen.Buffs.TryGetValue(BuffId.BodyExplosion, out var explosion))
        {
            foreach (var other in fight.State.Monsters.ToArray())
                fight.Hurt(other, explosion.TurnCount, fallen.Index, Replay.HitFx);
        }

        foreach (var other in fight.State.Monsters)
        {
            if (other.Buffs.TryGetValue(BuffId.Revenge, out var revenge))
                LetAct(fight, other, revenge, () => fight.Change(other, BuffId.Power, revenge.TurnCount));
        }
    }

    /// <summary>The player has played a card: monsters that mind its kind do something about it.</summary>
    public static void WhenPlayed(Fight fight, CardRule card)
    {
        var kind = EnumUtil.GetDescription(card.Row.skillType);
        foreach (var monster in fight.State.Monsters.ToArray())
        {
            if (monster.Buffs.TryGetValue(BuffId.Frenzy, out var frenzy) && frenzy.AdditionalValue == kind)
                LetAct(fight, monster, frenzy, () => fight.Change(monster, BuffId.Power, frenzy.TurnCount));

            if (fight.State.IsOver) continue;
            if (monster.Buffs.TryGetValue(BuffId.CrossCounter, out var counter) && counter.AdditionalValue == kind)
                LetAct(fight, monster, counter, () => fight.Hurt(fight.Player, counter.TurnCount, monster.Index, Replay.ThornFx));
        }
    }

    /// <summary>Lets the client see which buff it is that does something, and does it.</summary>
    private static void LetAct(Fight fight, Fighter holder, BuffInfo buff, Action act)
    {
        fight.Show.Notice(holder, buff);
        act();
        fight.ShowChanges(by: 0);
    }
}
