using Answer = Vantor.LocalResponse;

namespace Vantor.Client;

/// <summary>How the hand and the piles changed with one event.</summary>
/// <param name="Gone">left the hand</param>
/// <param name="Drawn">came into it</param>
/// <param name="Returned">ids of cards that had vanished and are back</param>
public sealed record CardMoves(List<CardFacts> Gone, List<CardFacts> Drawn, HashSet<int> Returned);

/// <summary>A card that was played and whose event is still to be shown, with the mana paid for it.</summary>
public readonly record struct SentCard(CardFacts Card, int Paid);

/// <summary>A battle as far as the player has been shown it.
/// The server's events change it one after the other; it knows no view.</summary>
/// <param name="run">where the battle belongs: its deck and badges count in many places</param>
public sealed partial class BattleFacts(Answer.GetBattleData told, InGameInfo run, BattleNumbers numbers)
{
    private readonly Dictionary<int, CardFacts> _cards = [];
    private readonly Dictionary<int, SentCard> _sent = [];
    private int _mana;

    public UserStage Stage { get; } = told.Stage;
    /// <summary>What the place adds to every hit.</summary>
    public BattleGround Ground { get; } = new(
        told.Stage.Type,
        run.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterAttack),
        told.OptionInfo);

    public Battle2.BattleState Phase { get; private set; } = told is { isReconnect: true, isMyTurn: true }
        ? Battle2.BattleState.PLAYER_TURN
        : Battle2.BattleState.NONE;
    public int Turn { get; private set; }
    /// <summary>The stage is won; its last blows may still be shown.</summary>
    public bool IsWon { get; private set; }
    /// <summary>The victory ends the chapter: its boss falls in the finale.</summary>
    public bool EndsChapter { get; private set; }

    public FighterFacts Hero { get; } = new(told.MyPlayerInfo);
    /// <summary>Those that stand, in the order in which they came.</summary>
    public List<FighterFacts> Monsters { get; } = [];

    public List<CardFacts> Hand { get; } = [];
    /// <summary>In the order of the cards' ids, which tells nothing about what is drawn next.</summary>
    public List<Skill_UserInfo> Deck { get; private set; } = Sorted(told.DeckCardList);
    public List<Skill_UserInfo> Grave { get; private set; } = Sorted(told.GraveCardList);
    public List<Skill_UserInfo> Vanished { get; private set; } = [.. told.VanishCardList];

    /// <summary>What the server last said, less what was paid since.
    /// A card that takes all also takes what those before it are still to bring.</summary>
    public int Mana => _sent.Values.Any(sent => sent.Card.Info.Cost == SkillData.AllEnergy)
        ? 0
        : _mana - _sent.Values.Sum(sent => sent.Paid);
    /// <summary>The mana that a card of such a cost takes now.</summary>
    private int Price(int cost) => cost == SkillData.AllEnergy ? Mana : cost;

    public int CardsThisTurn { get; private set; }
    public int DefenceCardsPlayed { get; private set; } = told.DefenceCardUseCount;
    /// <summary>Nothing that was played is still to be shown.</summary>
    public bool IsSettled => _sent.Count == 0;

    public FighterFacts? Fighter(int index) => index == 0 ? Hero : Monsters.Find(monster => monster.Index == index);

    private static List<Skill_UserInfo> Sorted(List<Skill_UserInfo> cards) => [.. cards.OrderBy(card => card.InstanceId)];

    /// <summary>Each card has its facts once, wherever it lies.</summary>
    public CardFacts Card(Skill_UserInfo info)
    {
        if (!_cards.TryGetValue(info.InstanceId, out var card)) return _cards[info.InstanceId] = new(info);
        card.Info = info;
        return card;
    }

    // ---- turns ----

    public void Take(Answer.GiveTurn e)
    {
        Turn = e.turnCount;
        if (e._index != 0)
        {
            Fighter(e._index)?.HideIntentions();
            return;
        }
        Phase = Battle2.BattleState.PLAYER_TURN;
        _mana = e.mana;
        CardsThisTurn = 0;
        _sent.Clear();
    }

    public void Take(Answer.TurnEnd e)
    {
        if (e.triggerPlayerIndex != 0) return;
        Phase = Battle2.BattleState.ENEMY_TURN;
        bool keepsMana = numbers.Snack(Hero.AsCombatant, InstanceBuffType.INSTANCE_BUFF_NOT_VANISH_MANA) != null;
        if (!keepsMana) _mana = 0;
    }

    public void Take(Answer.ReconnectBattle e)
    {
        Turn = e.turnCount;
        _mana = e.mana;
        CardsThisTurn = e.cardUseCount;
    }

    public void Take(Answer.SetMana e) => _mana = e.Mana;

    /// <summary>Counts at once, since blows that were struck before it are still to be shown.</summary>
    public void Take(Answer.ClearStageIngame e)
    {
        IsWon = true;
        EndsChapter = e.isChapterClear;
    }

    // ---- fighters ----

    public FighterFacts Join(IngamePlayer told)
    {
        Monsters.RemoveAll(old => old.Pivot == told._Pivot);
        var monster = new FighterFacts(told);
        Monsters.Add(monster);
        return monster;
    }

    public void Leave(FighterFacts monster) => Monsters.Remove(monster);

    public void Take(Answer.ChangeHP e)
    {
        if (Fighter(e.targetIndex) is not { } who) return;
        who.Take(e);
        if (who is { IsDead: true, IsMonster: true }) Leave(who);
    }

    public void Take(Answer.NoticeInstanceBuffActive e)
    {
        int at = Hero.Snacks.FindIndex(held => held.index == e.InstanceBuffInfo.index);
        if (at >= 0) Hero.Snacks[at] = e.InstanceBuffInfo;
    }

    // ---- cards ----

    /// <summary>Makes hand and piles equal to the server's. Its hand may still name cards that were played since.</summary>
    public CardMoves Take(Answer.GetSkillCondition e)
    {
        var returned = Ids(Vanished);
        returned.ExceptWith(Ids(e.VanishCardList));
        Deck = Sorted(e.DeckCardList);
        Grave = Sorted(e.GraveCardList);
        Vanished = [.. e.VanishCardList];

        var stays = Ids(e.HandCardList);
        var gone = Hand.FindAll(card => !stays.Contains(card.Id));
        Hand.RemoveAll(gone.Contains);

        List<CardFacts> drawn = [];
        foreach (var info in e.HandCardList)
        {
            if (_sent.ContainsKey(info.InstanceId)) continue;
            if (e.skillCostMap.TryGetValue(info.InstanceId, out int cost)) info.Cost = cost;
            var card = Card(info);
            card.IsAllowed = e.skillConditionMap.GetValueOrDefault(info.InstanceId);
            if (!Hand.Contains(card)) drawn.Add(card);
        }
        Hand.AddRange(drawn);
        return new(gone, drawn, returned);

        static HashSet<int> Ids(List<Skill_UserInfo> cards) => [.. cards.Select(card => card.InstanceId)];
    }

    public void Take(Answer.AddCardDeck e) => Deck.AddRange(e.addCardList.Select(card => card.skillUserInfo));
    public void Take(Answer.AddCardGrave e) => Grave.AddRange(e.addGraveCardList.Select(card => card.skillUserInfo));

    /// <summary>The chosen cards leave the hand; says where they go.</summary>
    public CardPile Take(Answer.DiscardSelectCard e)
    {
        Hand.RemoveAll(card => e.SelectDiscardIndex.Contains(card.Id));
        var opener = e.UseSkillId.Length > 0 ? util.GetDetailSkill(e.UseSkillId, 1) : null;
        if (opener == null || CardPaths.Selection(opener) is not { } asks) return CardPile.Grave;
        return CardPaths.AfterChoice(asks.EffectType)!.Value;
    }

    /// <summary>Takes a card out of the hand that is played now, and says to which pile it will come.</summary>
    public CardPile Play(CardFacts card)
    {
        if (card.Target is { } target && target.Buffs.TryGetValue(BuffId.Suprise, out var surprise))
        {
            target.IsStartled |= Foretell(card, target).Total >= surprise.TurnCount;
        }

        _sent[card.Id] = new(card, Price(card.Info.Cost));
        CardsThisTurn++;
        Hand.Remove(card);

        var pile = CardPaths.AfterUse(card.Info, card.Detail!, card.Row, Hero.AsCombatant, numbers);
        if (pile == CardPile.Vanish) Vanished.Add(card.Info);
        if (pile == CardPile.Grave) Grave.Add(card.Info);
        return pile;
    }

    /// <summary>A played card is settled: which one.</summary>
    public CardFacts? Take(Answer.UseSkillCard e)
    {
        _sent.Remove(e.useSkillIndex);
        _mana = e.mana;
        DefenceCardsPlayed = e.DefenceCardUseCount;
        return _cards.GetValueOrDefault(e.useSkillIndex);
    }

    /// <summary>A refused card counts no longer, nor does its price. Says whether it is in the hand again:
    /// another one may have swept it off meanwhile.</summary>
    /// <param name="hand">the server's; it also names cards that are still on their way</param>
    public bool TakeBack(CardFacts card, List<Skill_UserInfo> hand)
    {
        if (_sent.Remove(card.Id)) CardsThisTurn--;
        if (Hand.Contains(card) || !hand.Exists(held => held.InstanceId == card.Id)) return false;

        Grave.RemoveAll(info => info.InstanceId == card.Id);
        Vanished.RemoveAll(info => info.InstanceId == card.Id);
        card.IsAllowed = true;
        Hand.Add(card);
        return true;
    }

    /// <summary>Why a card can't be played now: the last part of the refusal's text key; none when it can.
    /// The server decides in the end.</summary>
    /// <param name="target">over which monster it is held</param>
    /// <param name="isChosen">the choice that the card asks for has been made</param>
    public string? WhyNot(CardFacts card, FighterFacts? target = null, bool isChosen = false)
    {
        var turn = new TurnFacts
        {
            Hand = Hand,
            Hero = Hero.AsCombatant,
            Hp = Hero.Hp,
            MaxHp = Hero.MaxHp,
            Energy = Mana,
            Badges = run.IngameBadge,
            CardsPlayed = CardsThisTurn,
            Uncounted = _sent.Count,
        };
        var reason = CardPlay.WhyNot(card, card.Info.Cost, turn, target?.AsCombatant, isChosen, numbers);
        if (reason != null) return reason;
        if (target is { IsStartled: true }) return EnumUtil.GetDescription(BuffId.DontTouch);
        return card.IsAllowed ? null : "사용불가";
    }
}
