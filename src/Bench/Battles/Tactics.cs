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
        while (!battle.State.IsOver)
        {
            if (battle.State.Phase != BattlePhase.PlayerTurn) ask(new GiveTurn());
            else if (!PlayCards(battle, dice, watch, ask)) ask(new TurnEnd());
            watch?.Invoke();
        }
    }

    /// <summary>Plays the next cards. False when there are none.</summary>
    private bool PlayCards(Battle battle, Dice dice, Action? watch, Action<RequestHeader> ask)
    {
        var state = battle.State;
        var before = state.CardsPlayed;
        foreach (var move in Choose(battle, dice))
        {
            // The cards before it may have done something else than was thought.
            if (state.CardsPlayed > before && !IsOpen(battle, move)) break;

            CarryOut(battle, move, dice, ask);
            watch?.Invoke();
        }
        return state.CardsPlayed > before || state.IsOver;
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

    private static bool IsOpen(Battle battle, Move move)
    {
        var card = battle.State.Hand.Find(card => card.InstanceId == move.Card);
        if (card == null || !battle.CanPlay(card)) return false;
        return move.Target == 0
            || battle.State.Monsters.Exists(monster => monster.Index == move.Target && !monster.Has(BuffId.DontTouch));
    }

    /// <summary>Plays the card, with the choices of other cards that it asks for made by lot.</summary>
    protected static void CarryOut(Battle battle, Move move, Dice dice, Action<RequestHeader>? ask = null)
    {
        ask ??= request => Take(battle, request);
        var card = battle.State.Hand.Find(card => card.InstanceId == move.Card)!;
        if (battle.Book.Card(card)?.Selection is { } selection)
        {
            var others = battle.State.Hand.FindAll(other => other != card);
            dice.Shuffle(others);

            // No more than must be, but for the harmful ones.
            int least = CardAttacks.Argument(selection, 0);
            int most = CardAttacks.Argument(selection, 1);
            int harmful = others.Count(other => battle.Book.Card(other)!.IsHarmful);
            int count = Math.Clamp(harmful, least, Math.Max(least, most));
            var gone = others.OrderBy(other => Regret(battle, other)).Take(count).Select(other => other.InstanceId);
            ask(new DiscardSelectCard { SelectIndex = [.. gone], UseSkillInstanceId = card.InstanceId });
        }
        ask(new UseSkillCard { skillCardIndex = move.Card, targetPivot = move.Target });

        if (battle.State is not { Enchant.Min: > 0, IsOver: false }) return;
        var better = battle.State.Hand
            .Where(other => battle.Book.Card(other)!.Row.EnchantID.Length > 0)
            .Take(battle.State.Enchant.Max)
            .Select(other => other.InstanceId);
        ask(new EnchantSelectCard { CardIds = [.. better] });
    }

    /// <summary>Harmful cards are the first to go, then the plain ones with which everybody starts.</summary>
    private static int Regret(Battle battle, Skill_UserInfo card)
    {
        var known = battle.Book.Card(card)!;
        if (known.IsHarmful) return 0;
        return known.Row.Type is 1 or 26 ? 1 : 2;
    }

    /// <summary>All that can be done now.</summary>
    protected static List<Move> Moves(Battle battle)
    {
        var moves = new List<Move>();
        var seen = new HashSet<(string, int, int, int, int, int)>();
        foreach (var card in battle.State.Hand)
        {
            // Four equal cards in the hand are one thought, not four.
            bool isNew = seen.Add((card.SkillId, card.Grade, card.Cost, card.C_AtkValue, card.Stack, card.Durability));
            if (!isNew || !battle.CanPlay(card)) continue;

            if (battle.Book.Card(card)!.Row.Command == CommandType.Auto)
            {
                moves.Add(new(card.InstanceId, Target: 0));
                continue;
            }
            foreach (var monster in battle.State.Monsters)
            {
                if (!monster.Has(BuffId.DontTouch)) moves.Add(new(card.InstanceId, monster.Index));
            }
        }
        return moves;
    }

    /// <summary>The battle as it may go on: nobody knows the next card.</summary>
    protected static Battle Imagine(Battle battle, Dice dice)
    {
        var copy = Copy(battle);
        copy.State.Dice.Seed = dice.Seed ^ (ulong)dice.Next(int.MaxValue);
        copy.State.Dice.Shuffle(copy.State.Deck);
        return copy;
    }

    protected static Battle Copy(Battle battle) => new(battle.State.Copy(), battle.Book, isSilent: true);

    protected static Battle After(Battle battle, Move move, Dice dice)
    {
        var next = Copy(battle);
        CarryOut(next, move, dice);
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

        int dearest = moves.Max(Cost);
        int card = dice.Pick(moves.FindAll(move => Cost(move) == dearest)).Card;
        return [moves.Where(move => move.Card == card).MinBy(TargetHp)];

        int Cost(Move move) => battle.State.Hand.Find(card => card.InstanceId == move.Card)!.Cost;
        int? TargetHp(Move move) => battle.State.Monsters.Find(monster => monster.Index == move.Target)?.Hp;
    }
}

/// <summary>Plays the hand from left to right, as far as the mana goes, at the monster in front;
/// hides first when a big hit is announced.</summary>
public sealed class SimpleTactic : Tactic
{
    private const int BigHit = 10;

    protected override IReadOnlyList<Move> Choose(Battle battle, Dice dice)
    {
        var moves = Moves(battle);
        var danger = battle.State.Monsters.Sum(monster => Worth.Announced(battle, monster)) - battle.State.Player.Shield;
        int shield = danger >= BigHit ? moves.FindIndex(Hides) : -1;
        return shield >= 0 ? [moves[shield]] : [.. moves.Take(1)];

        bool Hides(Move move)
        {
            var card = battle.State.Hand.Find(card => card.InstanceId == move.Card)!;
            return battle.Book.Card(card)!.Is(SkillType.Defense);
        }
    }
}

/// <summary>Takes whatever looks best at this moment, blow by blow, and stops when nothing helps.</summary>
public sealed class GreedyTactic : Tactic
{
    protected override IReadOnlyList<Move> Choose(Battle battle, Dice dice)
    {
        Move? best = null;
        var value = Worth.Now(battle);
        var start = Imagine(battle, dice);
        foreach (var move in Moves(battle))
        {
            var worth = Worth.Now(After(start, move, dice));
            if (worth <= value) continue;

            best = move;
            value = worth;
        }
        return best is { } found ? [found] : [];
    }
}

/// <summary>Plays the whole turn through in its head, the monsters' answer included, before it touches a card.</summary>
public sealed class ThoughtfulTactic : Tactic
{
    /// <summary>How many ways are followed at the same time.</summary>
    private const int Ways = 5;

    /// <summary>How many cards far.</summary>
    private const int Cards = 12;

    /// <summary>Some cards played in the head, and what comes of them.</summary>
    /// <param name="Moves">up to the first card that draws others: then there is more to think about</param>
    private sealed record Way(Battle Battle, Move[] Moves, double Looks, bool HasDrawn);

    protected override IReadOnlyList<Move> Choose(Battle battle, Dice dice)
    {
        var start = Imagine(battle, dice);
        List<Way> ways = [new(start, Moves: [], Looks: 0, HasDrawn: false)];
        Way best = ways[0];
        var value = EndTurn(start);
        for (var cards = 0; cards < Cards && ways.Count > 0; cards++)
        {
            ways = GoOn(ways, dice);
            foreach (var way in ways)
            {
                var worth = EndTurn(way.Battle);
                if (worth <= value) continue;

                best = way;
                value = worth;
            }
            ways.RemoveAll(way => way.Battle.State.IsOver);
        }
        return best.Moves;
    }

    /// <summary>Plays one more card on each way, and keeps those that look best.</summary>
    private static List<Way> GoOn(List<Way> ways, Dice dice)
    {
        // The same cards in another order mostly lead to the same place: such ways look alike, with the same hand.
        var next = new Dictionary<(double Looks, int Hand), Way>();
        foreach (var way in ways)
        {
            foreach (var move in Moves(way.Battle))
            {
                var after = After(way.Battle, move, dice);
                var looks = Worth.Now(after);
                var hand = after.State.Hand;
                bool draws = hand.Count >= way.Battle.State.Hand.Count;
                Move[] soFar = way.HasDrawn ? way.Moves : [.. way.Moves, move];
                next.TryAdd((looks, hand.Sum(card => card.InstanceId)), new(after, soFar, looks, way.HasDrawn || draws));
            }
        }
        return [.. next.Values.OrderByDescending(way => way.Looks).Take(Ways)];
    }

    /// <summary>What the battle is worth when the monsters have answered.</summary>
    private static double EndTurn(Battle battle)
    {
        if (battle.State.IsOver) return Worth.After(battle);

        var after = Copy(battle);
        after.TurnEnd();
        return Worth.After(after);
    }
}
