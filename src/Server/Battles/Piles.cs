/*
 * Moves the player's cards between the Deck, Hand, Grave and Vanished lists of the battle state;
 * the class keeps no cards itself. Prepare has to come first, as it fills the draw pile and sets
 * LastCardId, from which Create numbers later cards. The end of the Deck list is its top: Draw
 * takes from there and, when the pile is empty, turns the used cards into a new one. New and
 * enchanted cards are built by Fresh, which sets cost and durability.
 */
using Vantor.LocalResponse;
using Vantor.Model;

namespace Vantor.Server.Battles;

/// <summary>The player's cards: where they lie, what they cost, which can be played.</summary>
internal sealed class Piles(Fight fight)
{
    private BattleState State => fight.State;
    private BattleBook Book => fight.Book;

    /// <summary>Shuffles the run's deck into the draw pile, cards for the first hand on top.</summary>
    public void Prepare()
    {
        // Cards unknown to the book are left out here, and later code relies on that when it looks
        // up a card without a null check.
        foreach (var card in State.Setup.Deck)
        {
            if (Book.Card(card) is { } rule) State.Deck.Add(Fresh(rule, card.Grade, card.InstanceId, card));
            else Log.Warning($"데이터 없음: {card.SkillId}");
        }
        // New cards count on from the highest id: after 3 and 7 comes 8. An empty deck starts from
        // 0.
        State.LastCardId = State.Deck.Select(card => card.InstanceId).DefaultIfEmpty().Max();
        fight.Dice.Shuffle(State.Deck);

        // Picked after the shuffle, so chance decides which copy of a card represents it. The sort
        // below is stable and keeps the shuffled order within both groups.
        var oneOfEach = State.Setup.ShowsEachCard ? State.Deck.DistinctBy(card => card.SkillId).ToHashSet() : [];
        // The last card is on top.
        State.Deck = [.. State.Deck.OrderBy(card => IsForFirstHand(card) ? 1 : 0)];

        bool IsForFirstHand(Skill_UserInfo card) =>
            oneOfEach.Contains(card) || Book.Card(card)!.Has(SkillOptionType.Congenitality);
    }

    /// <summary>A card as it begins the battle.</summary>
    /// <param name="known">brings what it has gathered so far</param>
    private Skill_UserInfo Fresh(CardRule rule, int grade, int id, Skill_UserInfo? known = null)
    {
        // -1 stands for a card without limited uses.
        var uses = rule.Has(SkillOptionType.Durability) ? rule.Number(SkillOptionType.Durability) : -1;
        return new()
        {
            InstanceId = id,
            SkillId = rule.Row.Id,
            Grade = grade,
            Cost = CostOf(rule),
            C_AtkValue = known?.C_AtkValue ?? 0,
            Stack = known?.Stack ?? 0,
            Durability = uses,
            MaxDurability = uses,
        };
    }

    /// <summary>
    /// The harmful case comes first, so that it also lifts NoUse. The cost is worked out when the
    /// card is built and stored in it, not looked up again on play.
    /// </summary>
    private int CostOf(CardRule rule)
    {
        // A snack makes harmful cards playable, for badges instead of energy.
        if (rule.IsHarmful && Snacks.Find(fight, InstanceBuffType.INSTANCE_BUFF_USE_ABNORMAL_CARD_5GOLD) != null) return 0;
        return rule.Has(SkillOptionType.NoUse) ? -1 : rule.Row.Cost;
    }

    /// <summary>
    /// Stops early when the hand is full, when both piles are empty or when a drawn card ends the
    /// battle.
    /// </summary>
    public void Draw(int count)
    {
        while (count > 0 && State.Hand.Count < Book.Settings.HandSize)
        {
            // Counted down before the shuffle, so the snack's extra cards come on top. Draw(3)
            // with one card in the pile and a bonus of 1 draws four, if hand and piles allow.
            count--;
            if (State.Deck.Count == 0)
            {
                if (State.Grave.Count == 0) return;
                (State.Deck, State.Grave) = (State.Grave, State.Deck);
                fight.Dice.Shuffle(State.Deck);
                count += Snacks.AfterShuffle(fight);
            }

            var card = Records.Copy(State.Deck[^1]);
            State.Deck.RemoveAt(State.Deck.Count - 1);
            State.Hand.Add(card);
            // The card is already in the hand when it acts, and its effect may change hand and
            // piles, so the loop reads their sizes anew each time.
            Trigger(card, SkillOptionType.DrawUse);
            if (State.IsOver) return;
        }
    }

    /// <summary>Lets a card act by itself, if this is its moment.</summary>
    private void Trigger(Skill_UserInfo card, SkillOptionType moment)
    {
        if (Book.Card(card) is { } rule && rule.Has(moment)) Effects.RunCard(fight, card, rule, chosen: null, energy: 0);
    }

    public void TriggerHand(SkillOptionType moment)
    {
        // A copy of the list, because a card's effect may add to the hand or take from it.
        foreach (var card in State.Hand.ToArray())
        {
            if (!State.IsOver) Trigger(card, moment);
        }
    }

    /// <summary>The hand at the end of a turn.</summary>
    public void DiscardHand()
    {
        foreach (var card in State.Hand)
        {
            bool isLost = Book.Card(card)!.Has(SkillOptionType.Ethereal);
            Put(card, isLost ? CardPile.Vanish : CardPile.Grave);
        }
        State.Hand.Clear();
    }

    /// <summary>
    /// Only files the card: the caller takes it out of the hand, and any other pile value stores it
    /// nowhere.
    /// </summary>
    public void Put(Skill_UserInfo card, CardPile pile)
    {
        if (pile == CardPile.Grave) State.Grave.Add(card);
        if (pile == CardPile.Vanish) State.Vanished.Add(card);
    }

    /// <summary>
    /// The cards belong to no pile yet. An unknown id gives an empty list, and one call makes at
    /// most 20.
    /// </summary>
    public List<Skill_UserInfo> Create(string id, int count)
    {
        List<Skill_UserInfo> cards = [];
        if (Book.Card(id, grade: 1) is not { } rule) return cards;

        for (var i = 0; i < Math.Min(count, 20); i++)
        {
            State.LastCardId++;
            cards.Add(Fresh(rule, grade: 1, State.LastCardId));
        }
        return cards;
    }

    public void AddToDeck(string id, int count, int by)
    {
        var cards = Create(id, count);
        // Count + 1 makes the top of the pile a possible place too.
        foreach (var card in cards) State.Deck.Insert(fight.Dice.Next(State.Deck.Count + 1), card);
        if (cards.Count > 0) fight.Show.Add(new AddCardDeck { addCardList = Replay.Cards(cards), triggerPlayerIndex = by });
    }

    public void AddToGrave(string id, int count, int by)
    {
        var cards = Create(id, count);
        State.Grave.AddRange(cards);
        if (cards.Count > 0)
            fight.Show.Add(new AddCardGrave { addGraveCardList = Replay.Cards(cards), triggerPlayerIndex = by });
    }

    /// <summary>What the hand cannot hold goes to the used cards.</summary>
    public void AddToHand(string id, int count)
    {
        // Adds no answer of its own; the client learns of these cards from Replay.Hand.
        foreach (var card in Create(id, count))
        {
            if (State.Hand.Count < Book.Settings.HandSize) State.Hand.Add(card);
            else State.Grave.Add(card);
        }
    }

    /// <summary>
    /// To be asked before Enchant, which takes for granted that the better form exists.
    /// </summary>
    public bool CanEnchant(Skill_UserInfo card) =>
        Book.Card(card)?.Row.EnchantID is { Length: > 0 } better && Book.Card(better, card.Grade) != null;

    /// <summary>Turns a card of the hand into its enchanted form for the rest of the battle.</summary>
    public Skill_UserInfo Enchant(Skill_UserInfo card)
    {
        // The id, attack value and stack carry over, while cost and durability start afresh from
        // the new form. The card must be in the hand, or the replacement below fails.
        var form = Book.Card(Book.Card(card)!.Row.EnchantID, card.Grade)!;
        var better = Fresh(form, card.Grade, card.InstanceId, card);
        State.Hand[State.Hand.IndexOf(card)] = better;
        return better;
    }

    /// <summary>Whether the card can be played now, on a suitable target.</summary>
    public bool CanPlay(Skill_UserInfo card)
    {
        if (State.Phase != BattlePhase.PlayerTurn || Book.Card(card) is not { } rule) return false;

        var player = State.Player;
        var turn = new TurnFacts
        {
            Hand = State.Hand.Select(held => Book.Card(held)!),
            Hero = fight.View(player),
            Hp = player.Hp,
            MaxHp = player.MaxHp,
            Energy = State.Energy,
            Badges = State.Badges,
            CardsPlayed = State.CardsThisTurn,
        };
        // Null means that no reason speaks against playing it. No target is passed, so the answer
        // does not vouch for a particular one.
        return CardPlay.WhyNot(rule, card.Cost, turn, target: null, State.Chosen.Contains(card.InstanceId), Book.Numbers) == null;
    }
}
