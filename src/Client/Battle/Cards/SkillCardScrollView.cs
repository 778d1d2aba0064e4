using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>The player's hand: a fan of cards around a point far below. It keeps no cards of its own; where each of the battle's hand cards rests is worked out anew each frame,
/// and the cards glide there by themselves.</summary>
public sealed partial class SkillCardScrollView : Component
{
    // ---- what the view sets; positions are canvas units ----

    public float CARD_HAND_SIZE = .92f, _hoverSize = 1.04f, _cardDetailViewScaleValue = 1.3f, cardUseSize = .86f;
    /// <summary>Between two cards while there is room, and how far a raised card pushes its neighbours aside.</summary>
    public float _spacing = 139, _aside = 24;
    public float _cardDetailViewYPos = 74, _hoverYPos = 26;
    public float CARD_ADD_FROM_MONSTER_DELAY = .45f;
    /// <summary>The outermost places, the point that the cards lean away from, the line above which a card is over the field, and where the lowered hand lies.</summary>
    private Box _p0 = null!, _p2 = null!, _center = null!, _useZone = null!, _cardDown = null!;
    private TargetArrow _targetArrow = null!;
    private CommonSkillCardSymbol _symbols = null!;
    private Particles _shuffleEffect = null!;

    /// <summary>The card that the player holds.</summary>
    public SkillCardDrag? SelectCard;
    /// <summary>The card under the pointer.</summary>
    public SkillCardDrag? Hovered;
    /// <summary>From the end of the player's turn until the next one no card can be touched.</summary>
    public bool _endTurnBlock;
    private bool _isDown, _cardDownBtnPressing;
    private float _keyDownSec;
    private SkillCardDrag? _explained;

    private static Battle2 Battle => Battle2._Instance!;
    private static List<SkillCardInfo> Cards => Battle2._Instance?._handCardList ?? [];

    protected override void OnEnabled()
    {
        (SelectCard, Hovered, _isDown, _cardDownBtnPressing, _endTurnBlock) = (null, null, false, false, false);
        InitUseSelectSkillCard();
    }

    // ---- the fan ----

    private static bool TakesPlace(SkillCardDrag card) => card._cardState is CardState.Hand or CardState.Move or CardState.None;

    protected override void OnFrame()
    {
        HoldDown();
        var cards = Cards;
        float delta = World.Clock.Delta;
        int count = 0, hovered = -1;
        foreach (var card in cards)
        {
            if (!TakesPlace(card.Drag) || _selectCards.Contains(card.Drag)) continue;
            if (card.Drag == Hovered) hovered = count;
            count++;
        }
        int place = 0;
        foreach (var card in cards)
        {
            var drag = card.Drag;
            var rest = drag.Place;
            if (_selectCards.IndexOf(drag) is >= 0 and var picked) rest = PlaceOfPicked(picked);
            else if (TakesPlace(drag)) rest = PlaceOf(place++, count, hovered);
            if (drag._cardState is not (CardState.Move or CardState.None)) drag.Glide(rest, delta);
        }
        _targetArrow.Follow(SelectCard is { _cardState: CardState.Drag, TargetCard: true } held ? held : null);
        ShowSymbols(SelectCard is { _cardState: CardState.Detail } read ? read : null);
    }

    /// <summary>Explains the words of the card that is looked at, on the side where there is room.</summary>
    private void ShowSymbols(SkillCardDrag? card)
    {
        if (_explained != card) _symbols.Setup((_explained = card)?._parent._skillData);
        if (card == null) return;
        var at = card.Place;
        _symbols.Box.LocalPosition = at.Position + new Vector2((at.Position.X > 0 ? -1 : 1) * (75 * at.Scale + 130), 106 * at.Scale);
    }

    /// <summary>The first card of the hand lies at the right end, over the others.</summary>
    private CardPlace PlaceOf(int i, int count, int hovered)
    {
        float gap = count > 1 ? Math.Min(_spacing, (_p2.LocalPosition.X - _p0.LocalPosition.X) / (count - 1)) : 0;
        float x = ((count - 1) / 2f - i) * gap;
        if (i == hovered && !_isDown) return new(new(x, OnFan(x).Y + _hoverYPos), 0, _hoverSize);
        if (hovered >= 0 && !_isDown) x += i < hovered ? _aside : -_aside;
        var place = OnFan(x);
        return new(_isDown ? place with { Y = _cardDown.LocalPosition.Y } : place, GetAngle(place, _center.LocalPosition), CARD_HAND_SIZE);
    }

    private Vector2 OnFan(float x)
    {
        var center = _center.LocalPosition;
        float radius = _p0.LocalPosition.Y - center.Y;
        return new(x, center.Y + MathF.Sqrt(radius * radius - x * x));
    }

    /// <summary>The turn that makes a card's top point away from the target.</summary>
    public static float GetAngle(Vector2 start, Vector2 target) => MathF.Atan2(start.X - target.X, start.Y - target.Y) * (-180 / MathF.PI);

    internal CardPlace RestOf(SkillCardInfo card)
    {
        var laid = Cards.Where(c => TakesPlace(c.Drag) && !_selectCards.Contains(c.Drag)).ToList();
        return PlaceOf(Math.Max(0, laid.IndexOf(card)), laid.Count, -1);
    }

    /// <summary>Where a pressed card shows itself: above its place, upright, wholly on the screen.</summary>
    public CardPlace DetailOf(SkillCardDrag card) => new(RestOf(card._parent).Position + new Vector2(0, _cardDetailViewYPos), 0, _cardDetailViewScaleValue);

    public bool IsOverField(Vector2 point) => Box.FromWorld(point).Y > _useZone.LocalPosition.Y;

    /// <summary>A card that looks for a target waits over the hand, where it hides no fighter, and sends out an arrow; any other follows the finger.</summary>
    public CardPlace Held(SkillCardDrag card, Vector2 point)
    {
        var at = Box.FromWorld(point);
        return card.TargetCard ? new(new(at.X * .3f, _p0.LocalPosition.Y + 14), 0, cardUseSize) : new(at, 0, CARD_HAND_SIZE);
    }

    /// <summary>Puts the cards over each other in the order of the hand.</summary>
    public void RefreshCard()
    {
        for (int i = Cards.Count - 1; i >= 0; i--) Cards[i].Object.MoveToLast();
    }

    // ---- cards come and go ----

    /// <summary>Flies drawn cards into the hand. An empty draw pile takes back the used cards first.</summary>
    public IEnumerator AddCard(List<SkillCardInfo> drawn)
    {
        RefreshCard();
        Routine? last = null;
        foreach (var card in drawn)
        {
            if (Battle._deckVisibleCount == 0 && Battle._graveVisibleCount > 0) { yield return last; yield return Shuffle(); }
            Battle.CountDeck(-1);
            last = card.Drag.MoveAddCard(Battle._goDeckp2);
            yield return Wait.Seconds(.06);
        }
        yield return last;
    }

    public IEnumerator Shuffle()
    {
        int count = Battle._graveVisibleCount;
        _shuffleEffect.Burst = count;
        _shuffleEffect.Play();
        SoundManager.Instance.PlayFx("FX_ingame_CardPileMove.wav");
        Battle.CountGrave(-count);
        Battle.Run(Battle.ShowShuffle());
        yield return Wait.Seconds(.7);
        Battle.CountDeck(count);
    }

    /// <summary>The turn is over: the whole hand is swept to the used cards.</summary>
    public IEnumerator CoMoveGraveCards()
    {
        SelectCard?.PointUpAction();
        Routine? last = null;
        foreach (var card in Cards.ToArray())
        {
            last = card.Drag.MoveGrave(null);
            yield return Wait.Seconds(.03);
        }
        Cards.Clear();
        yield return last;
    }

    // ---- a look at the field ----

    /// <summary>While its button is held, and not just touched, the hand lies low.</summary>
    public void BtnDown() { _keyDownSec = 0; _cardDownBtnPressing = true; }
    public void BtnUp() => _cardDownBtnPressing = _isDown = false;

    private void HoldDown()
    {
        if (_cardDownBtnPressing && SelectCard == null && _mode == CardDragMode.Normal) _isDown = (_keyDownSec += World.Clock.Delta) > .1f;
    }
}

/// <summary>Tells the hand when its button is pressed and let go.</summary>
public sealed class CardDownButton : Component, IPointerDown, IPointerUp
{
    public void OnPointerDown(PointerEvent e) => Battle2._Instance?._skillCardScrollView.BtnDown();
    public void OnPointerUp(PointerEvent e) => Battle2._Instance?._skillCardScrollView.BtnUp();
}

/// <summary>A bow of arrowheads from a held card to the pointer.</summary>
public sealed class TargetArrow : Component
{
    private Box[] _links = [];
    private Box _head = null!;

    public void Follow(SkillCardDrag? card)
    {
        Object.SetActive(card != null);
        if (card == null) return;
        var from = card.Place.Position + new Vector2(0, 106 * card.Place.Scale);
        var to = Object.Parent!.Box.FromWorld(World.Input.Point);
        var bend = new Vector2(from.X + (to.X - from.X) * .1f, to.Y + 40);
        for (int i = 0; i <= _links.Length; i++)
        {
            float t = (i + .6f) / (_links.Length + .6f);
            var box = i < _links.Length ? _links[i] : _head;
            var ahead = util.CalculateQuadraticBezierPoint(MathF.Min(1, t + .02f), from, bend, to);
            box.Position = util.CalculateQuadraticBezierPoint(t - .02f, from, bend, to);
            box.Angle = MathF.Atan2(ahead.Y - box.Position.Y, ahead.X - box.Position.X) * (180 / MathF.PI) - 90;
            if (i < _links.Length) box.Scale = new(.5f + .5f * t);
        }
        (_head.Position, _head.Angle) = (to, _head.Angle + 180);   // it is painted pointing down
    }
}
