using System.Collections;
using System.Numerics;

namespace Vantor.Client;

// The piles beside the hand, and how the hand follows the server's.
public sealed partial class Battle2
{
    private Label _textDeckCard = null!, _textGraveCard = null!, _textVanish = null!;

    /// <summary>The numbers on the piles. They follow the cards' flights, not the lists.</summary>
    public int _deckVisibleCount { get; private set; }
    public int _graveVisibleCount { get; private set; }
    public int _vanishVisibleCount { get; private set; }

    /// <summary>Cards came to the draw pile, or left it (below 0).</summary>
    public void CountDeck(int more)
    {
        _deckVisibleCount = ShowCount(_goDeckp2, _textDeckCard, _deckVisibleCount + more);
        if (more == 1) SoundManager.Instance.PlayFx("FX_ingame_CardAdded_Battle.wav");
    }

    public void CountGrave(int more)
    {
        _graveVisibleCount = ShowCount(_goGravep2, _textGraveCard, _graveVisibleCount + more);
        if (more == 1) SoundManager.Instance.PlayFx("card_grave.wav");
    }

    public void CountVanish(int more) => _vanishVisibleCount = ShowCount(_goVanishp2, _textVanish, _vanishVisibleCount + more);

    private void ShowPileCounts(int deck, int grave, int vanished)
    {
        _deckVisibleCount = ShowCount(_goDeckp2, _textDeckCard, deck);
        _graveVisibleCount = ShowCount(_goGravep2, _textGraveCard, grave);
        _vanishVisibleCount = ShowCount(_goVanishp2, _textVanish, vanished);
    }

    /// <summary>When nothing flies any more, the numbers must agree with what lies there:
    /// a shuffle may have taken a card along that was still being played.</summary>
    private void SettlePileCounts()
    {
        bool agrees = _deckVisibleCount == Facts.Deck.Count
            && _graveVisibleCount == Facts.Grave.Count
            && _vanishVisibleCount == Facts.Vanished.Count;
        if (agrees || !Facts.IsSettled || _cardPool.IsAnyOnItsWay) return;
        ShowPileCounts(Facts.Deck.Count, Facts.Grave.Count, Facts.Vanished.Count);
    }

    /// <summary>Writes the number on its pile, which moves when it has changed.</summary>
    /// <returns>what stands there: never less than 0</returns>
    private static int ShowCount(SceneObject pile, Label label, int count)
    {
        count = Math.Max(0, count);
        if (label.Text == $"{count}") return count;

        label.Text = $"{count}";
        if (pile.IsActive) pile.Get<ClipPlayer>()?.Play("Battle_Root_Pressed");
        return count;
    }

    public Task ViewDeckCardList() => ViewPile(Facts.Deck, "인게임팝업_뽑을카드더미_타이틀", DeckListPopup.DeckListType.Normal);
    public Task ViewUsedCardList() => ViewPile(Facts.Grave, "인게임팝업_버린카드더미_타이틀", DeckListPopup.DeckListType.UsedCard);
    public Task ViewVanishCardList() => ViewPile(Facts.Vanished, "인게임팝업_소멸카드더미_타이틀", DeckListPopup.DeckListType.Vanish);

    private static async Task ViewPile(List<Skill_UserInfo> cards, string title, DeckListPopup.DeckListType type)
    {
        var popup = await UIManager.Instance.FindOrPushPopupAsync<DeckListPopup>();
        popup?.Setup(cards, StringHelper.GetString(title), type, isCloseButton: true, isToolTipBtn: true);
    }

    /// <summary>A pile that the player is just looking through shows what lies there now.</summary>
    private void RefreshOpenPile()
    {
        _ = UIManager.Instance.FindPopup<DeckListPopup>()?.Shown switch
        {
            DeckListPopup.DeckListType.Normal => ViewDeckCardList(),
            DeckListPopup.DeckListType.UsedCard => ViewUsedCardList(),
            DeckListPopup.DeckListType.Vanish => ViewVanishCardList(),
            _ => null,
        };
    }

    // ---- the hand follows the server's ----

    /// <summary>The first hand of a resumed battle lies there at once.</summary>
    private bool _isResumed;

    /// <summary>Makes hand and piles equal to the server's, lets cards fly where they went,
    /// and shows costs and what can be played.</summary>
    private IEnumerator SetSkillcardCondition(LocalResponse.GetSkillCondition e)
    {
        bool isTurnOver = e.HandCardList.Count == 0;
        if (Facts.IsWon && !isTurnOver) yield break;   // the monsters' turn, too, may bring the victory
        var moves = Facts.Take(e);
        RefreshOpenPile();
        yield return LetGo(moves.Gone, isTurnOver);
        if (!_isResumed)
        {
            ReturnFromVanish(Facts.Grave, moves.Returned, _goGravep2, CountGrave);
            ReturnFromVanish(Facts.Deck, moves.Returned, _goDeckp2, CountDeck);
        }

        var drawn = TakeIn(moves);
        RefreshCardTexts();
        if (drawn.Count > 0) yield return _skillCardScrollView.AddCard(drawn);
        _isResumed = false;
        _skillCardScrollView.RefreshCard();
        RefreshGlows();
        AskForDiscard(e);
    }

    /// <summary>Cards leave the hand. At the end of a turn, too, some vanish while the rest is swept up.</summary>
    private IEnumerator LetGo(List<CardFacts> gone, bool isTurnOver)
    {
        // With the card its question goes, too.
        if (gone.Exists(card => card == _skillCardScrollView.AskedBy)) _skillCardScrollView.InitUseSelectSkillCard();
        foreach (var card in _handCardList.FindAll(card => gone.Contains(card.Facts)))
        {
            if (IsIn(Facts.Vanished, card)) Discard(card, CardPile.Vanish);
            else if (!isTurnOver) Discard(card, CardPile.Grave);
        }
        if (!isTurnOver) yield break;

        yield return _skillCardScrollView.CoMoveGraveCards();
        _handCardList.Clear();
    }

    /// <summary>New cards belong to the hand. Those that had vanished fly there at once.</summary>
    /// <returns>those that are still to be drawn from their pile</returns>
    private List<SkillCardInfo> TakeIn(CardMoves moves)
    {
        List<SkillCardInfo> drawn = [];
        foreach (var card in moves.Drawn.Select(_cardPool.GetCard))
        {
            IntoHand(card);
            if (_isResumed) ShowInHand(card);
            else if (moves.Returned.Contains(card._instanceId))
            {
                CountVanish(-1);
                card.Drag.MoveAddCard(_goVanishp2);
            }
            else drawn.Add(card);
        }
        if (_isResumed) _handCardList.ForEach(card => card.Drag.Place = _skillCardScrollView.RestOf(card));
        return drawn;
    }

    /// <summary>Vanished cards that came back to another pile rise out of theirs and cross over.</summary>
    private void ReturnFromVanish(List<Skill_UserInfo> pile, HashSet<int> returned, SceneObject to, Action<int> count)
    {
        var from = _skillCardScrollView.Box.FromWorld(_goVanishp2.Box.WorldPoint);
        var cards = pile.FindAll(card => returned.Contains(card.InstanceId));
        foreach (var (i, info) in cards.Index())
        {
            CountVanish(-1);
            var show = from + new Vector2(-60 - 70 * i, 190);
            ShowOnWay(info).MoveFrom(from, show, to, holds: .2f, landed: () => count(1));
        }
    }

    /// <summary>A handful of the used cards flies back to the draw pile and stands for all.</summary>
    public IEnumerator ShowShuffle()
    {
        foreach (var info in Facts.Deck.Take(9).ToArray())
        {
            ShowOnWay(info).MoveGraveToDeck();
            yield return Wait.Seconds(.03);
        }
    }

    /// <summary>The view of a card that is about to fly from pile to pile.</summary>
    private SkillCardDrag ShowOnWay(Skill_UserInfo info)
    {
        var card = _cardPool.GetCard(Facts.Card(info));
        card.Object.SetParent(_skillCardScrollView.Object);
        return card.Drag;
    }

    private static bool IsIn(List<Skill_UserInfo> pile, SkillCardInfo card) =>
        pile.Exists(info => info.InstanceId == card._instanceId);

    private void Discard(SkillCardInfo card, CardPile pile)
    {
        TakeFromFinger(card);
        _handCardList.Remove(card);
        card.Drag.Leave(pile);
    }

    /// <summary>The player may hold the card that leaves or changes now, and aim with it.</summary>
    private void TakeFromFinger(SkillCardInfo card)
    {
        if (_skillCardScrollView.SelectCard == card.Drag) card.Drag.PointUpAction();
    }

    private void ChangeCards(IEnumerable<Skill_UserInfo> changed)
    {
        foreach (var info in changed)
        {
            if (_handCardList.Find(held => held._instanceId == info.InstanceId) is not { } card) continue;
            TakeFromFinger(card);
            card.SetInfo(Facts.Card(info));
            card.Drag.Rest();
        }
        RefreshGlows();
    }

    // ---- new cards ----

    /// <summary>Cards that an effect made: they jump out of whoever made them, and fly to their pile.</summary>
    private IEnumerator ShowNewCards(int maker, List<InGame_SkillcardInfo> cards, bool toDeck)
    {
        if (maker != 0) yield return ShowAttack(maker);
        var pile = toDeck ? _goDeckp2 : _goGravep2;
        Action<int> count = toDeck ? CountDeck : CountGrave;

        var who = (Fighter(maker) ?? _myInfo)!;
        var from = _skillCardScrollView.Box.FromWorld(who._prefabPivot.Box.WorldPoint) + new Vector2(0, 100);
        float middle = (cards.Count - 1) / 2f;
        foreach (var (i, card) in cards.Index())
        {
            var show = from + new Vector2((i - middle) * 120, 40);
            ShowOnWay(card.skillUserInfo).MoveFrom(from, show, pile, holds: .45f, landed: () => count(1));
        }
    }

    // ---- choices ----

    /// <summary>A card that makes the player choose others is played only after the choice.</summary>
    public void SelectDiscardCard(SkillCardInfo card, CardChoice choice)
    {
        if (!AvaliableUseSkill(card, isToast: true))
        {
            card.Drag.PointUpAction();
            return;
        }

        int others = _handCardList.Count - 1;
        _skillCardScrollView.StartSelectSkillCardProcess(choice with { Max = Math.Min(choice.Max, others) }, card);
    }

    /// <summary>The server wants cards of the hand thrown away that no played card asks for.</summary>
    private void AskForDiscard(LocalResponse.GetSkillCondition e)
    {
        if (e.DiscardMinCount <= 0 || _handCardList.Count < e.DiscardMinCount) return;

        UIManager.Instance.FindPopup<DeckListPopup>()?.Close();
        var choice = new CardChoice(CardPile.Grave, e.DiscardMinCount, e.DiscardMaxCount);
        _skillCardScrollView.StartSelectSkillCardProcess(choice, opener: null);
    }

    private void ProcessDiscardCard(LocalResponse.DiscardSelectCard e)
    {
        var pile = Facts.Take(e);
        _skillCardScrollView.InitUseSelectSkillCard();
        foreach (int id in e.SelectDiscardIndex)
        {
            if (_handCardList.Find(held => held._instanceId == id) is { } card) Discard(card, pile);
        }
    }

    private void AskForEnchant(LocalResponse.EnchantSelectCardCount e)
    {
        int possible = _handCardList.Count(card => card._skillData.EnchantID.Length > 0);
        if (e.SelectCardMinCount < 1 || possible < e.SelectCardMinCount) return;
        if (_skillCardScrollView._endTurnBlock) return;   // who has ended his turn has given it up
        if (_skillCardScrollView.AskedBy != null) return;   // the server asks again when that card has been played

        var choice = new CardChoice(Pile: null, e.SelectCardMinCount, Math.Min(possible, e.SelectCardMaxCount));
        _skillCardScrollView.StartSelectSkillCardProcess(choice, opener: null);
        foreach (var card in _handCardList) card._goGray.SetActive(card._skillData.EnchantID.Length == 0);
    }
}
