using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>The player's hand: a fan of cards around a point far below. It keeps no cards of its own;
/// where each of the battle's hand cards rests is worked out anew each frame, and the cards glide there by themselves.</summary>
public sealed partial class SkillCardScrollView : Component
{
    /// <summary>The outermost places, the line above which a card is over the field,
    /// and where the lowered hand lies.</summary>
    private Box _p0 = null!, _p2 = null!, _useZone = null!, _cardDown = null!;
    private TargetArrow _targetArrow = null!;
    private CommonSkillCardSymbol _symbols = null!;
    private Particles _shuffleEffect = null!;

    /// <summary>The card that the player holds.</summary>
    public SkillCardDrag? SelectCard;
    /// <summary>The card under the pointer.</summary>
    public SkillCardDrag? Hovered;
    /// <summary>From the end of the player's turn until the next one no card can be touched.</summary>
    public bool _endTurnBlock;
    /// <summary>The battle is decided: the cards leave the screen.</summary>
    public bool IsAway;

    /// <summary>The hand lies low; its button is pressed, and for how long.</summary>
    private bool _isDown, _cardDownBtnPressing;
    private float _keyDownSec;

    /// <summary>The card whose words are explained.</summary>
    private SkillCardDrag? _explained;
    /// <summary>The card on which the pointer rests, and for how long.</summary>
    private SkillCardDrag? _restsOn;
    private float _restsFor;

    private static Battle2 Battle => Battle2._Instance!;
    private static List<SkillCardInfo> Cards => Battle2._Instance?._handCardList ?? [];

    protected override void OnEnabled()
    {
        SelectCard = Hovered = null;
        _isDown = _cardDownBtnPressing = _endTurnBlock = IsAway = false;
        InitUseSelectSkillCard();
    }

    protected override void OnFrame()
    {
        HoldDown();
        LayOut();
        _targetArrow.Follow(SelectCard is { IsAiming: true } ? SelectCard : null);

        if (SelectCard is { _cardState: CardState.Detail })
        {
            ShowSymbols(SelectCard);
            return;
        }
        CountRest();
        bool isAsked = SelectCard == null && _restsFor > .5f;
        ShowSymbols(isAsked ? Hovered : null);
    }

    /// <summary>A pointer that rests on a card asks what its words mean.</summary>
    private void CountRest()
    {
        _restsFor = Hovered == _restsOn ? _restsFor + World.Clock.Delta : 0;
        _restsOn = Hovered;
    }

    /// <summary>Explains the words of the card that is looked at, on the side where there is room.</summary>
    private void ShowSymbols(SkillCardDrag? card)
    {
        if (_explained != card)
        {
            _explained = card;
            _symbols.Setup(card?._parent._skillData);
        }
        if (card == null) return;

        var at = card.Place;
        // On the right of a card that asks for others lie the places for them.
        bool isLeft = at.Position.X > 0 || card._parent == _opener;
        float aside = HalfWidth * at.Scale + 130;
        _symbols.Box.LocalPosition = at.Position + new Vector2(isLeft ? -aside : aside, HalfHeight * at.Scale);
    }

    // ---- cards come and go ----

    /// <summary>Flies drawn cards into the hand. An empty draw pile takes back the used cards first.</summary>
    public IEnumerator AddCard(List<SkillCardInfo> drawn)
    {
        RefreshCard();
        Routine? last = null;
        foreach (var card in drawn)
        {
            while (card.Drag._cardState == CardState.Move) yield return null;   // it was just played
            if (Battle._deckVisibleCount == 0 && Battle._graveVisibleCount > 0) yield return Shuffle();
            Battle.CountDeck(-1);
            last = card.Drag.MoveAddCard(Battle._goDeckp2);
            yield return Wait.Seconds(.06);
        }
        yield return last;
    }

    public IEnumerator Shuffle()
    {
        while (Battle._cardPool.IsAnyOnItsWay) yield return null;   // what was just used comes along
        int count = Battle._graveVisibleCount;
        _shuffleEffect.Burst = count;
        _shuffleEffect.Play();
        SoundManager.Instance.PlayFx("FX_ingame_CardPileMove.wav");
        Battle.CountGrave(-count);
        Battle.Run(Battle.ShowShuffle());
        yield return Wait.Seconds(.35);
        Battle.CountDeck(count);
    }

    /// <summary>The turn is over: the whole hand is swept to the used cards.</summary>
    public IEnumerator CoMoveGraveCards()
    {
        Routine? last = null;
        foreach (var card in Cards.ToArray())
        {
            SelectCard?.PointUpAction();   // a card may have been pressed only now
            last = card.Drag.Leave(CardPile.Grave);
            yield return Wait.Seconds(.03);
        }
        yield return last;
    }

    // ---- a look at the field ----

    /// <summary>While its button is held, and not just touched, the hand lies low.</summary>
    public void BtnDown()
    {
        _keyDownSec = 0;
        _cardDownBtnPressing = true;
    }

    public void BtnUp() => _cardDownBtnPressing = _isDown = false;

    private void HoldDown()
    {
        if (!_cardDownBtnPressing || SelectCard != null || _mode != CardDragMode.Normal) return;
        _keyDownSec += World.Clock.Delta;
        _isDown = _keyDownSec > .1f;
    }
}

/// <summary>Tells the hand when its button is pressed and let go.</summary>
public sealed class CardDownButton : Component, IPointerDown, IPointerUp
{
    public void OnPointerDown(PointerEvent e) => Battle2._Instance?._skillCardScrollView.BtnDown();
    public void OnPointerUp(PointerEvent e) => Battle2._Instance?._skillCardScrollView.BtnUp();
}
