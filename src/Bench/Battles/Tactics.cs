using Vantor.Model;
using Vantor.Server.Battles;

namespace Vantor.Bench.Battles;

/// <summary>The next card and its target.</summary>
public readonly record struct Move(int Card, int Target);

/// <summary>A way to play a battle without looking at a screen.</summary>
public abstract class Tactic
{
    /// <summary>The next cards, in their order; none ends the turn.</summary>
    protected abstract IReadOnlyList<Move> Choose(Battle battle, Dice dice);

    /// <param name="watch">looks at the battle after every step</param>
    /// <param name="ask">sends each request to a server that holds this battle; without it the battle takes them itself</param>
    public void Play(Battle battle, Dice dice, Action? watch = null, Action<RequestHeader>? ask = null)
    {
        ask ??= request => Take(battle, request);
        for (var state = battle.State; !state.IsOver;)
        {
            var played = state.CardsPlayed;
            if (state.Phase != BattlePhase.PlayerTurn) ask(new GiveTurn());
            else
            {
                foreach (var move in Choose(battle, dice))
                {
                    if (state.CardsPlayed > played && !IsOpen(battle, move)) break;   // it came otherwise than one thought
                    Carry(battle, move, dice, ask);
                    watch?.Invoke();
                }
                if (state.CardsPlayed > played || state.IsOver) continue;
                ask(new TurnEnd());
            }
            watch?.Invoke();
        }
    }

    private static void Take(Battle battle, RequestHeader request) => _ = request switch
    {
        GiveTurn => battle.GiveTurn(),
        TurnEnd => battle.TurnEnd(),
        DiscardSelectCard discard => battle.DiscardSelectCard(discard.SelectIndex, discard.UseSkillInstanceId),
        EnchantSelectCard enchant => battle.EnchantSelectCard(enchant.CardIds),
        UseSkillCard card => battle.UseSkillCard(card.skillCardIndex, card.targetPivot),
        _ => throw new ArgumentException($"no request of a battle: {request}"),
    };

    private static bool IsOpen(Battle battle, Move move) => battle.State.Hand.Find(card => card.InstanceId == move.Card) is { } card && battle.CanPlay(card)
        && (move.Target == 0 || battle.State.Monsters.Exists(monster => monster.Index == move.Target && !monster.Has(BuffId.DontTouch)));

    /// <summary>Plays the card, with the choices of other cards that it asks for made by lot.</summary>
    protected static void Carry(Battle battle, Move move, Dice dice, Action<RequestHeader>? ask = null)
    {
        ask ??= request => Take(battle, request);
        var card = battle.State.Hand.Find(card => card.InstanceId == move.Card)!;
        if (battle.Book.Card(card)?.Selection is { } selection)
        {
            var others = battle.State.Hand.FindAll(other => other != card);
            dice.Shuffle(others);
            // Harmful cards are the first to go, then the plain ones with which everybody starts; and no more than must be.
            var (least, most) = (CardAttacks.Argument(selection, 0), CardAttacks.Argument(selection, 1));
            var harmful = others.Count(other => battle.Book.Card(other)!.IsHarmful);
            var gone = others.OrderBy(other => battle.Book.Card(other) is { IsHarmful: true } ? 0 : battle.Book.Card(other)!.Row.Type is 1 or 26 ? 1 : 2).Take(Math.Clamp(harmful, least, Math.Max(least, most)));
            ask(new DiscardSelectCard { SelectIndex = [.. gone.Select(other => other.InstanceId)], UseSkillInstanceId = card.InstanceId });
        }
        ask(new UseSkillCard { skillCardIndex = move.Card, targetPivot = move.Target });
        if (battle.State is { Enchant.Min: > 0, IsOver: false })
            ask(new EnchantSelectCard { CardIds = [.. battle.State.Hand.Where(other => battle.Book.Card(other)!.Row.EnchantID.Length > 0).Take(battle.State.Enchant.Max).Select(other => other.InstanceId)] });
    }

    protected static List<Move> Moves(Battle battle)
    {
        var moves = new List<Move>();
        var seen = new HashSet<(string, int, int, int, int, int)>();
        foreach (var card in battle.State.Hand)
        {
            // Four equal cards in the hand are one thought, not four.
            if (!seen.Add((card.SkillId, card.Grade, card.Cost, card.C_AtkValue, card.Stack, card.Durability)) || !battle.CanPlay(card)) continue;
            if (battle.Book.Card(card)!.Row.Command == CommandType.Auto) moves.Add(new(card.InstanceId, 0));
            else
                foreach (var monster in battle.State.Monsters)
                    if (!monster.Has(BuffId.DontTouch)) moves.Add(new(card.InstanceId, monster.Index));
        }
        return moves;
    }

    /// <summary>The battle as it may go on: nobody knows the next card.</summary>
    protected static Battle Imagine(Battle battle, Dice dice)
    {
        var copy = After(battle);
        copy.State.Dice.Seed = dice.Seed ^ (ulong)dice.Next(int.MaxValue);
        copy.State.Dice.Shuffle(copy.State.Deck);
        return copy;
    }

    protected static Battle After(Battle battle) => new(battle.State.Copy(), battle.Book, isSilent: true);

    protected static Battle After(Battle battle, Move move, Dice dice)
    {
        var next = After(battle);
        Carry(next, move, dice);
        return next;
    }
}

public sealed class RandomTactic : Tactic
{
    protected override IReadOnlyList<Move> Choose(Battle battle, Dice dice) =>
        Moves(battle) is { Count: > 0 } moves && dice.Next(12) > 0 ? [dice.Pick(moves)] : [];
}

/// <summary>Plays what can be played, the dearest first, at the monster that is nearly beaten.
/// Signs over monsters are decoration.</summary>
public sealed class EagerTactic : Tactic
{
    protected override IReadOnlyList<Move> Choose(Battle battle, Dice dice)
    {
        var moves = Moves(battle);
        if (moves.Count == 0) return [];
        int Cost(Move move) => battle.State.Hand.Find(card => card.InstanceId == move.Card)!.Cost;
        var card = dice.Pick(moves.FindAll(move => Cost(move) == moves.Max(Cost))).Card;
        return [moves.Where(move => move.Card == card).MinBy(move => battle.State.Monsters.Find(monster => monster.Index == move.Target)?.Hp)];
    }
}

/// <summary>Plays the hand from left to right, as far as the mana goes, at the monster in front;
/// hides first when a big hit is announced.</summary>
public sealed class SimpleTactic : Tactic
{
    private const int BigHit = 10;

    protected override IReadOnlyList<Move> Choose(Battle battle, Dice dice)
    {
        var danger = battle.State.Monsters.Sum(monster => Worth.Announced(battle, monster)) - battle.State.Player.Shield;
        bool Hides(Move move) => battle.Book.Card(battle.State.Hand.Find(card => card.InstanceId == move.Card)!)!.Is(SkillType.Defense);
        var moves = Moves(battle);
        return danger >= BigHit && moves.FindIndex(Hides) is >= 0 and var shield ? [moves[shield]] : [.. moves.Take(1)];
    }
}

/// <summary>Takes whatever looks best at this moment, blow by blow, and stops when nothing helps.</summary>
public sealed class GreedyTactic : Tactic
{
    protected override IReadOnlyList<Move> Choose(Battle battle, Dice dice)
    {
        Move? best = null;
        var (value, start) = (Worth.Now(battle), Imagine(battle, dice));
        foreach (var move in Moves(battle))
        {
            var worth = Worth.Now(After(start, move, dice));
            if (worth > value) (best, value) = (move, worth);
        }
        return best is { } found ? [found] : [];
    }
}

/// <summary>Plays the whole turn through in its head, the monsters' answer included, before it touches a card.</summary>
public sealed class ThoughtfulTactic : Tactic
{
    /// <summary>How many ways are followed at the same time, and how many cards far.</summary>
    private const int Ways = 5, Cards = 12;

    /// <param name="Moves">up to the first card that draws others: then there is more to think about</param>
    private sealed record Way(Battle Battle, Move[] Moves, double Looks, bool HasDrawn);

    protected override IReadOnlyList<Move> Choose(Battle battle, Dice dice)
    {
        var start = Imagine(battle, dice);
        List<Way> ways = [new(start, [], 0, false)];
        Way best = ways[0];
        var value = EndTurn(start);
        for (var cards = 0; cards < Cards && ways.Count > 0; cards++)
        {
            // The same cards in another order mostly lead to the same place.
            var next = new Dictionary<(double, int), Way>();
            foreach (var way in ways)
                foreach (var move in Moves(way.Battle))
                {
                    var after = After(way.Battle, move, dice);
                    var looks = Worth.Now(after);
                    next.TryAdd((looks, after.State.Hand.Sum(card => card.InstanceId)),
                        new(after, way.HasDrawn ? way.Moves : [.. way.Moves, move], looks, way.HasDrawn || after.State.Hand.Count >= way.Battle.State.Hand.Count));
                }
            ways = [.. next.Values.OrderByDescending(way => way.Looks).Take(Ways)];
            foreach (var way in ways)
                if (EndTurn(way.Battle) is var worth && worth > value) (best, value) = (way, worth);
            ways.RemoveAll(way => way.Battle.State.IsOver);
        }
        return best.Moves;
    }

    private static double EndTurn(Battle battle)
    {
        if (battle.State.IsOver) return Worth.After(battle);
        var after = After(battle);
        after.TurnEnd();
        return Worth.After(after);
    }
}

/// <summary>How good a battle looks to somebody who hopes to win it with many HP left.</summary>
internal static class Worth
{
    /// <summary>In the middle of a turn: what the monsters announce is still to come.</summary>
    public static double Now(Battle battle)
    {
        var danger = battle.State.Monsters.Sum(monster => Announced(battle, monster));
        var felt = Math.Max(0, danger - battle.State.Player.Shield);
        return After(battle) + Chances(battle) - 1.6 * felt - (felt >= battle.State.Player.Hp ? 200 : 0) + 0.2 * Math.Min(danger, battle.State.Player.Shield);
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

    public static double After(Battle battle)
    {
        var (state, player) = (battle.State, battle.State.Player);
        if (state.Phase == BattlePhase.Ended) return -1000;
        var own = 1.6 * player.Hp + player.Buffs.Values.Sum(buff => buff.BuffId == BuffId.Defence ? 0 : Value(battle, buff));
        if (state.Phase == BattlePhase.Won) return 300 + own;
        return own - state.Monsters.Sum(monster => 8 + monster.Hp + 0.4 * monster.Shield + Surprises(battle, monster)
            + monster.Buffs.Values.Sum(buff => buff.BuffId switch
            {
                BuffId.Defence or BuffId.Endure or BuffId.RideOff or BuffId.Split1 => 0,
                BuffId.Poison => -0.8 * Math.Min(monster.Hp, Ache(buff)),
                _ => Value(battle, buff),
            }));
    }

    /// <summary>What a monster still holds back counts from the start; else nobody would dare to bring it out.</summary>
    private static double Surprises(Battle battle, Fighter monster)
    {
        var specials = battle.Book.Monster(monster.MonsterId)!.Specials.Count - monster.SpecialsDone.Count;
        var forms = monster.Buffs.Values.Sum(buff => buff.BuffId is BuffId.Endure or BuffId.RideOff && battle.Book.Monster(buff.AdditionalValue) is { } next ? next.Row.MaxHp + 8 : 0);
        return 60 * specials + forms;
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
    private static double TurnsLeft(Battle battle) => Math.Clamp(battle.State.Monsters.Sum(monster => monster.Hp) / 26.0, 1, 4);

    /// <summary>What poison takes in the next three turns; few battles are longer.</summary>
    private static int Ache(BuffInfo poison) => poison.TurnCount + Math.Max(0, poison.TurnCount - 1) + Math.Max(0, poison.TurnCount - 2);

    public static double Announced(Battle battle, Fighter monster)
    {
        if (monster.Has(BuffId.Stun) || battle.Announced(monster) is not { } behaviour) return 0;
        var hits = 0.0;
        foreach (var effect in behaviour.Effects)
            hits += effect.EffectType switch
            {
                EffectType.NormalAttack => CardAttacks.Argument(effect, 0) + monster.Count(BuffId.Power),
                EffectType.NormalAttackCount => (CardAttacks.Argument(effect, 0) + monster.Count(BuffId.Power)) * CardAttacks.Argument(effect, 1),
                EffectType.ShieldAttack => monster.Shield,
                _ => 0,
            };
        return hits * (monster.Has(BuffId.Exhaust) ? 0.75 : 1) * (battle.State.Player.Has(BuffId.Weak) ? 1.5 : 1) * (100 + battle.State.Setup.MonsterAttackPercent) / 100;
    }
}
