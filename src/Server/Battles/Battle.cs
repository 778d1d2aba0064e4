using Vantor.Model;
using Answer = Vantor.LocalResponse;

namespace Vantor.Server.Battles;

/// <summary>
/// One battle: every call carries out one request of the client, changes <see cref="State"/> and returns the answers in
/// the order in which the client shall show them. A request that does not fit changes nothing.
/// </summary>
/// <remarks>
/// Store the state after each call; a battle made from the stored state goes on as if nothing had happened. After a call,
/// look at the phase: <see cref="BattlePhase.Won"/> and <see cref="BattlePhase.Ended"/> close the list of answers, and the
/// run adds its ClearStageIngame or GameOver as the last one. HP, badges and snacks of the run are then those of the state.
/// </remarks>
/// <param name="isSilent">writes no answers; for simulated players</param>
public sealed class Battle(BattleState state, BattleBook book, bool isSilent = false)
{
    /// <summary>Answers <see cref="CanPlay"/>; nothing happens in it.</summary>
    private Fight? _asked;

    public BattleState State { get; } = state;
    public BattleBook Book { get; } = book;

    /// <summary>What a monster is going to do in its next turn.</summary>
    public Enemy_Behaviour? Announced(Fighter monster) => Monsters.Planned(monster, Book);

    /// <summary>Whether the card can be played now, if it finds its target.</summary>
    public bool CanPlay(Skill_UserInfo card) => (_asked ??= NewFight()).Cards.CanPlay(card);

    /// <summary>Builds the battle for a stage: monsters in their places, the deck shuffled.</summary>
    public static Battle Start(BattleSetup setup, BattleBook book, bool isSilent = false)
    {
        var state = new BattleState
        {
            Setup = setup,
            Dice = new() { Seed = setup.Seed },
            Player = new() { Hp = setup.Hp, MaxHp = setup.MaxHp },
            Snacks = setup.Snacks.ConvertAll(Records.Copy),
            Badges = setup.Badges,
        };
        var fight = new Fight(state, book, isSilent: true);
        foreach (var (place, id) in setup.Stage.Monsters.OrderBy(monster => monster.Key))
        {
            bool isPlace = place is >= 1 and <= 3;
            if (isPlace && book.Monster(id) is { } rule) state.Monsters.Add(Monsters.Create(fight, rule, place));
        }
        fight.Cards.Prepare();

        foreach (var fighter in state.Everyone) fighter.IsChanged = false;
        return new(state, book, isSilent);
    }

    /// <summary>Everything that the client needs to set the scene. A new battle goes on with <see cref="GiveTurn"/>.</summary>
    public Answer.GetBattleData GetBattleData()
    {
        var show = new Replay(State, Book, isSilent: false);
        var isFresh = State.Phase == BattlePhase.Fresh;
        return new()
        {
            Stage = State.Setup.Stage,
            ChapterId = State.Setup.ChapterId,
            MyPlayerInfo = show.Player(State.Player),
            EnemyPlayerInfo = State.Monsters.ConvertAll(show.Player),
            isReconnect = !isFresh,
            isMyTurn = State.Phase != BattlePhase.WaitGiveTurn,
            // The client makes its cards from this list, so that a new battle needs them all.
            DeckCardList = State.Deck.ConvertAll(Records.Copy),
            GraveCardList = State.Grave.ConvertAll(Records.Copy),
            VanishCardList = State.Vanished.ConvertAll(Records.Copy),
            OptionInfo = State.Setup.EquipmentOptions,
            IngameBadge = State.Badges,
            DefenceCardUseCount = State.DefenceCardsPlayed,
        };
    }

    /// <summary>The player's turn begins. Asked again within the turn, it only tells how things stand.</summary>
    public List<ResponseHeader> GiveTurn()
    {
        var fight = NewFight();
        if (State.Phase == BattlePhase.PlayerTurn)
        {
            fight.Show.Add(new Answer.GiveTurn { mana = State.Energy, turnCount = State.Turn });
            return ShowAll(fight);
        }
        if (State.Phase is not (BattlePhase.Fresh or BattlePhase.WaitGiveTurn)) return [];

        var settings = Book.Settings;
        var player = State.Player;

        if (State.Turn > 0 && player.HpLost == State.HpLostBeforeTurn) State.UnhurtTurns++;
        State.HpLostBeforeTurn = player.HpLost;
        State.Phase = BattlePhase.PlayerTurn;
        State.Turn++;
        State.CardsThisTurn = 0;
        State.AttacksThisTurn = 0;

        State.Energy += settings.Energy
            + player.Count(BuffId.GetEnergy)
            - player.Count(BuffId.EnergyDown)
            + Snacks.Value(fight, InstanceBuffType.INSTANCE_BUFF_INCREASE_ENERGY);
        State.Energy = Math.Max(0, State.Energy);

        var draws = settings.CardsDrawn
            - player.Count(BuffId.DrawDown)
            + Snacks.Value(fight, InstanceBuffType.INSTANCE_BUFF_INCREASE_GIVETURN_DRAW_COUNT);

        fight.Show.Add(new Answer.GiveTurn { mana = State.Energy, turnCount = State.Turn });
        Buffs.Tick(fight, player, isStart: true);
        if (State.IsOver) return fight.Show.Events;

        if (State.Turn == 1) Snacks.AtBattleStart(fight);
        Snacks.AtTurnStart(fight);
        Buffs.FallDusk(fight);
        fight.React();
        if (State.IsOver) return fight.Show.Events;

        foreach (var monster in State.Monsters) Monsters.MakePlan(fight, monster);
        fight.Cards.Draw(draws);
        fight.React();
        fight.Show.Hand(fight.Cards);
        return fight.Show.Events;
    }

    /// <summary>Plays a card. A refused one comes back with the hand as it is.</summary>
    /// <param name="target">the place of the chosen monster, 0 for a card without one</param>
    public List<ResponseHeader> UseSkillCard(int cardId, int target)
    {
        var fight = NewFight();
        var card = State.Hand.Find(card => card.InstanceId == cardId);
        if (card == null || !fight.Cards.CanPlay(card)) return Refuse();
        if (!FindTarget(card, target, out var chosen)) return Refuse();
        if (!TakeChoice(card)) return Refuse();

        var rule = Book.Card(card)!;
        fight.CardInPlay = rule;
        // Both are asked now: a snack that waits for the first card is used up by this one.
        var pile = CardPaths.AfterUse(card, rule.Detail, rule.Row, fight.View(State.Player), Book.Numbers);
        bool worksTwice = CardPaths.WorksTwice(fight.View(State.Player), Book.Numbers);

        var energy = Pay(fight, card, rule);
        var shown = new Answer.UseSkillCard
        {
            useSkillIndex = cardId,
            mana = State.Energy,
            IngameBadge = State.Badges,
            isVanish = pile == CardPile.Vanish,
            DefenceCardUseCount = State.DefenceCardsPlayed,
            fxType = rule.Fx,
            typography = rule.Typography,
        };
        fight.Show.Add(shown);

        if (!rule.IsTriggered)
        {
            Effects.RunCard(fight, card, rule, chosen, energy);
            if (worksTwice) Effects.RunCard(fight, card, rule, chosen, energy);
        }

        if (rule.Is(SkillType.Attack) && State.Monsters.Count > 0) fight.Show.EndAttack(chosen ?? State.Monsters[0]);
        fight.Show.EndAction();
        if (!fight.WinIfAlone()) AfterCard(fight, rule);
        shown.isClear = State.Phase == BattlePhase.Won;

        card.C_AtkValue = Math.Min(card.C_AtkValue + rule.Number(SkillOptionType.Top), BattleHits.Most);
        if (card.Durability > 0) card.Durability--;
        fight.Cards.Put(card, pile);
        fight.Show.Hand(fight.Cards);
        return fight.Show.Events;

        List<ResponseHeader> Refuse() =>
            [new Answer.CancelUseSkillCard { HandCardList = State.Hand.ConvertAll(Records.Copy) }];
    }

    /// <summary>Takes the card out of the hand, and its price from the player. Gives the energy that was spent.</summary>
    private int Pay(Fight fight, Skill_UserInfo card, CardRule rule)
    {
        var energy = card.Cost == SkillData.AllEnergy ? State.Energy : card.Cost;
        State.Energy -= energy;
        if (rule.IsHarmful) State.Badges -= Snacks.Value(fight, InstanceBuffType.INSTANCE_BUFF_USE_ABNORMAL_CARD_5GOLD);
        State.Hand.Remove(card);

        State.CardsThisTurn++;
        State.CardsPlayed++;
        if (rule.Is(SkillType.Attack)) State.AttacksThisTurn++;
        if (rule.Is(SkillType.Defense)) State.DefenceCardsPlayed++;
        Buffs.CountCard(fight);
        return energy;
    }

    /// <summary>What follows a played card: monsters answer, and snacks and other cards of the hand may act.</summary>
    private void AfterCard(Fight fight, CardRule rule)
    {
        fight.React();
        if (!State.IsOver) Buffs.WhenPlayed(fight, rule);
        if (!State.IsOver) Snacks.AfterCard(fight);
        if (!State.IsOver) fight.Cards.TriggerHand(SkillOptionType.CardUse);
        fight.React();
    }

    /// <summary>The player's turn ends; the hand is laid down and all monsters act.</summary>
    public List<ResponseHeader> TurnEnd()
    {
        var fight = NewFight();
        if (State.Phase == BattlePhase.WaitGiveTurn) fight.Show.Add(new Answer.EndEnemyTurn());
        if (State.Phase != BattlePhase.PlayerTurn) return fight.Show.Events;

        fight.Cards.TriggerHand(SkillOptionType.TurnEnd);
        if (!State.IsOver) Snacks.AtTurnEnd(fight);
        if (!State.IsOver) Buffs.Tick(fight, State.Player, isStart: false);
        fight.React();
        if (State.IsOver) return fight.Show.Events;

        fight.Cards.DiscardHand();
        State.Chosen.Clear();
        State.Enchant = default;
        State.Discard = default;
        if (Snacks.Find(fight, InstanceBuffType.INSTANCE_BUFF_NOT_VANISH_MANA) == null) State.Energy = 0;
        fight.Show.Hand(fight.Cards);
        fight.Show.Add(new Answer.TurnEnd { triggerPlayerIndex = 0 });

        fight.IsMonstersTurn = true;
        foreach (var monster in State.Monsters.ToArray())
        {
            if (!State.Monsters.Contains(monster)) continue;
            Monsters.TakeTurn(fight, monster);
            if (State.IsOver) return fight.Show.Events;
            fight.Show.Add(new Answer.TurnEnd { triggerPlayerIndex = monster.Index });
        }

        State.Phase = BattlePhase.WaitGiveTurn;
        fight.Show.Add(new Answer.EndEnemyTurn());
        return fight.Show.Events;
    }

    /// <summary>The player has chosen cards to throw away: for a card that is played next, or because a monster demanded it (-1).</summary>
    public List<ResponseHeader> DiscardSelectCard(IReadOnlyList<int> cardIds, int forCardId)
    {
        var fight = NewFight();
        var card = State.Hand.Find(card => card.InstanceId == forCardId);
        var effect = card == null ? null : Book.Card(card)!.Selection;
        var choice = effect == null
            ? State.Discard
            : new Choice(CardAttacks.Argument(effect, 0), CardAttacks.Argument(effect, 1));
        bool isDemanded = forCardId == -1 && choice.Max > 0;
        bool isAskedByCard = effect != null && fight.Cards.CanPlay(card!) && !State.Chosen.Contains(forCardId);

        var chosen = State.Hand.FindAll(card => card.InstanceId != forCardId && cardIds.Contains(card.InstanceId));
        bool isGood = chosen.Count == cardIds.Count && choice.Allows(chosen.Count);
        bool mayChoose = State.Phase == BattlePhase.PlayerTurn && (isDemanded || isAskedByCard);
        if (!mayChoose || !isGood)
        {
            // An empty choice leads the client out of its selection; what it sends next is refused by itself.
            fight.Show.Add(new Answer.DiscardSelectCard());
            fight.Show.Hand(fight.Cards);
            return fight.Show.Events;
        }

        var pile = effect == null ? CardPile.Grave : CardPaths.AfterChoice(effect.EffectType)!.Value;
        foreach (var gone in chosen)
        {
            State.Hand.Remove(gone);
            fight.Cards.Put(gone, pile);
        }
        fight.Show.Add(new Answer.DiscardSelectCard { SelectDiscardIndex = [.. cardIds], UseSkillId = card?.SkillId ?? "" });
        if (card != null)
        {
            State.Chosen.Add(forCardId);
        }
        else
        {
            State.Discard = default;
            fight.Show.Hand(fight.Cards);
        }
        return fight.Show.Events;
    }

    /// <summary>The player has chosen cards of the hand that become their enchanted form.</summary>
    public List<ResponseHeader> EnchantSelectCard(IReadOnlyList<int> cardIds)
    {
        var fight = NewFight();
        var chosen = State.Hand.FindAll(card => cardIds.Contains(card.InstanceId) && fight.Cards.CanEnchant(card));
        bool isGood = chosen.Count == cardIds.Count && State.Enchant.Allows(chosen.Count);
        if (State.Phase == BattlePhase.PlayerTurn && isGood)
        {
            State.Enchant = default;
            var better = chosen.Select(fight.Cards.Enchant).Select(Records.Copy);
            fight.Show.Add(new Answer.EnchantSelectCard { EnchantResultCardIds = [.. better] });
        }
        fight.Show.Hand(fight.Cards);
        return fight.Show.Events;
    }

    /// <summary>A restarted client takes its place in the battle again.</summary>
    public List<ResponseHeader> ReconnectBattle()
    {
        var fight = NewFight();
        fight.Show.Add(new Answer.ReconnectBattle
        {
            mana = State.Energy,
            turnCount = State.Turn,
            deckCount = State.Deck.Count,
            graveCount = State.Grave.Count,
            vanishCount = State.Vanished.Count,
            cardUseCount = State.CardsThisTurn,
            isClear = State.Phase == BattlePhase.Won,
        });
        return State.IsOver ? fight.Show.Events : ShowAll(fight);
    }

    /// <summary>For developers: changes something in the player's turn, and shows what became of it.</summary>
    internal List<ResponseHeader> Tamper(Action<Fight> change)
    {
        if (State.Phase != BattlePhase.PlayerTurn) return [];

        var fight = NewFight();
        change(fight);
        fight.React();
        if (!State.IsOver)
        {
            fight.ShowChanges(by: 0);
            fight.Show.Hand(fight.Cards);
        }
        return fight.Show.Events;
    }

    private static List<ResponseHeader> ShowAll(Fight fight)
    {
        foreach (var monster in fight.State.Monsters) fight.Show.Plan(monster);
        fight.Show.Hand(fight.Cards);
        return fight.Show.Events;
    }

    /// <summary>Finds the chosen monster. False when the card needs one that can be touched, and there is none.</summary>
    private bool FindTarget(Skill_UserInfo card, int place, out Fighter? target)
    {
        target = State.Monsters.Find(monster => monster.Index == place);
        bool needsNone = Book.Card(card)!.Row.Command == CommandType.Auto;
        return needsNone || (target != null && !target.Has(BuffId.DontTouch));
    }

    /// <summary>Uses up the choice of cards that this one asks for. False when none was made.</summary>
    private bool TakeChoice(Skill_UserInfo card) =>
        Book.Card(card)!.Selection == null || State.Chosen.Remove(card.InstanceId);

    private Fight NewFight() => new(State, Book, isSilent);
}
