using Vantor.Bench.Battles;
using Vantor.Model;
using Vantor.Server.Battles;

namespace Vantor.Bench.Road;

/// <summary>How somebody plays: the way of fighting, and how well the worth of a card is known.</summary>
/// <param name="Eye">0 takes any card, 1 always the best one; none takes no card at all</param>
public sealed record Manner(string Name, Tactic Tactic, double? Eye)
{
    public static readonly Manner
        Newcomer = new("newcomer", new SimpleTactic(), 0),
        Beginner = new("beginner", new EagerTactic(), 0),
        Casual = new("casual", new GreedyTactic(), .5),
        Planner = new("planner", new ThoughtfulTactic(), 1),
        Purist = new("no new cards", new ThoughtfulTactic(), Eye: null);

    public static readonly Manner[] All = [Beginner, Casual, Planner, Purist];

    /// <summary>The place of the card that this player would take from an offer; -1 for none of them.</summary>
    public int Choose(IReadOnlyList<string> offer, IReadOnlyList<Skill_UserInfo> deck, CardWorth worth, Dice dice, bool isForced = false)
    {
        if (Eye is not { } eye) return -1;

        // A place is empty when its card was taken before.
        var places = Enumerable.Range(0, offer.Count).Where(i => offer[i].Length > 0).ToList();
        if (places.Count == 0) return -1;

        int best = places.MaxBy(i => Value(offer[i]));
        bool mayPass = eye == 1 && !isForced;
        if (mayPass && Value(offer[best]) < 0) return -1;
        return best;

        double Value(string card)
        {
            // A second one of a kind is worth less than the first.
            var held = deck.Count(own => own.SkillId == card || own.SkillId == card + "_plus");
            return eye * (worth.Of(card) - 1.5 * held) + (1 - eye) * 8 * (dice.Next(1000) / 1000.0);
        }
    }
}
