using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>The player's hand: a fan of cards around a point far below. It keeps no cards of its own; where each of the battle's hand cards rests is worked out anew each frame,
/// and the cards glide there by themselves.</summary>
public sealed partial class SkillCardScrollView : Component
{
    // ---- what the view sets; positions are canvas units ----

    public float CARD_HAND_SIZE = .92f, _hoverSize = 1.16f, _cardDetailViewScaleValue = 1.3f, cardUseSize = .62f;
    /// <summary>Between two cards while there is room, and how far a raised card pushes its neighbours aside.</summary>
    public float _spacing = 139, _aside = 24;
    public float _cardDetailViewYPos = 82, _hoverYPos = 26;
    public float CARD_ADD_FROM_MONSTER_DELAY = .45f;
    /// <summary>The outermost places, the line above which a card is over the field, and where the lowered hand lies.</summary>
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
    private bool _isDown, _cardDownBtnPressing;
    private float _keyDownSec;
    private SkillCardDrag? _explained;

    private static Battle2 Battle => Battle2._Instance!;
    private static List<SkillCardInfo> Cards => Battle2._Instance?._handCardList ?? [];

    protected override void OnEnabled()
    {
        (SelectCard, Hovered, _isDown, _cardDownBtnPressing, _endTurnBlock, IsAway) = (null, null, false, false, false, false);
        InitUseSelectSkillCard();
    }

    // ---- the fan ----

    /// <summary>It has a place in the fan, which it keeps while it looks for its target.</summary>
    private bool IsLaid(SkillCardInfo card) => card != _opener && !_selectCards.Contains(card.Drag)
        && (card.Drag._cardState is CardState.Hand or CardState.Move or CardState.None or CardState.Detail || card.Drag is { _cardState: CardState.Drag, TargetCard: true });

    protected override void OnFrame()
    {
        HoldDown();
        var cards = Cards;
        float delta = World.Clock.Delta;
        int count = 0, hovered = -1;
        foreach (var card in cards)
        {
            if (!IsLaid(card)) continue;
            if (card.Drag == Hovered || card.Drag._cardState == CardState.Detail || card.Drag is { _cardState: CardState.Drag, TargetCard: true }) hovered = count;
            count++;
        }
        int place = 0;
        foreach (var card in cards)
        {
            var drag = card.Drag;
            var rest = drag.Place;
            if (card == _opener) rest = new(new(OpenerX, SlotY), 0, 1);
            else if (_selectCards.IndexOf(drag) is >= 0 and var picked) rest = new(SlotOf(picked), 0, 1);
            else if (IsLaid(card)) rest = PlaceOf(place++, count, hovered);
            if (IsAway) rest = rest with { Position = rest.Position - new Vector2(0, 360) };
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
        // The more cards, the smaller: from six on they shrink from 0.92 to 0.82 and use the whole room between the piles.
        float scale = CARD_HAND_SIZE - .016f * Math.Clamp(count - 5, 0, 5), half = 75 * scale;
        // A raised card must not cover the button that sends a choice.
        float raised = _mode == CardDragMode.Select ? CARD_HAND_SIZE : _hoverSize;
        float left = _p0.LocalPosition.X + half, right = _p2.LocalPosition.X - half;
        float gap = count > 1 ? Math.Min(_spacing, (right - left) / (count - 1)) : 0, reach = (count - 1) / 2f * gap;
        float middle = Math.Clamp(0, left + reach, Math.Max(left + reach, right - reach));
        const float radius = 3400;
        float Drop(float x) => radius - MathF.Sqrt(radius * radius - x * x);
        // The lowest corner of the outermost card stays above the screen's edge.
        float lean = reach / radius, top = Foot + 106 * scale + 75 * scale * lean + Drop(reach);
        float x = ((count - 1) / 2f - i) * gap;
        float looked = hovered < 0 ? 0 : Math.Clamp(middle + ((count - 1) / 2f - hovered) * gap, _p0.LocalPosition.X + 75 * raised, _p2.LocalPosition.X - 75 * raised);
        if (i == hovered && !_isDown) return new(new(looked, Foot + 106 * raised + 8), 0, raised);
        if (hovered >= 0 && !_isDown)
        {
            // Right of the raised card each neighbour still shows its price and name, so they move further than those on the left, which show them anyway.
            int steps = Math.Abs(i - hovered);
            bool isRight = i < hovered;
            float first = Math.Max(gap, 75 * raised + half - (isRight ? -6 : 56)), room = (isRight ? right - looked : looked - left) - first, others = isRight ? hovered - 1 : count - 2 - hovered;
            float each = others > 0 ? Math.Min(gap, Math.Max(0, room) / others) : 0;
            x = looked - middle + (isRight ? 1 : -1) * (first + (steps - 1) * each);
        }
        var place = new Vector2(Math.Clamp(middle + x, left - 10, right + 10), top - Drop(x));
        return new(_isDown ? place with { Y = _cardDown.LocalPosition.Y } : place, -x / radius * (180 / MathF.PI), scale);
    }

    /// <summary>How low a card may reach: 8 above the screen's lower edge.</summary>
    private const float Foot = -352;

    internal CardPlace RestOf(SkillCardInfo card)
    {
        var laid = Cards.FindAll(IsLaid);
        return PlaceOf(Math.Max(0, laid.IndexOf(card)), laid.Count, -1);
    }

    /// <summary>Where a pressed card shows itself: above its place, upright, wholly on the screen.</summary>
    public CardPlace DetailOf(SkillCardDrag card) => new(RestOf(card._parent).Position + new Vector2(0, _cardDetailViewYPos), 0, _cardDetailViewScaleValue);

    public bool IsOverField(Vector2 point) => Box.FromWorld(point).Y > _useZone.LocalPosition.Y;

    /// <summary>A card that looks for a target waits over the hand, where it hides no fighter, and sends out an arrow; any other follows the finger.</summary>
    public CardPlace Held(SkillCardDrag card, Vector2 point)
    {
        var at = Box.FromWorld(point);
        return card.TargetCard ? new(RestOf(card._parent).Position + new Vector2(0, 30), 0, .98f) : new(at, 0, cardUseSize);
    }

    /// <summary>Puts the cards over each other in the order of the hand.</summary>
    public void RefreshCard()
    {
        for (int i = Cards.Count - 1; i >= 0; i--) Cards[i].Object.MoveToLast();
        // Whatever the player looks at lies over its neighbours.
        if (Hovered is { HasObject: true } looked) looked.Object.MoveToLast();
        if (SelectCard is { HasObject: true } held) held.Object.MoveToLast();
    }

    // ---- cards come and go ----

    /// <summary>Flies drawn cards into the hand. An empty draw pile takes back the used cards first.</summary>
    public IEnumerator AddCard(List<SkillCardInfo> drawn)
    {
        RefreshCard();
        Routine? last = null;
        foreach (var card in drawn)
        {
            if (Battle._deckVisibleCount == 0 && Battle._graveVisibleCount > 0) yield return Shuffle();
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
        yield return Wait.Seconds(.35);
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
        // Over a monster the arrow rests at its body's lower left, clear of its face.
        var to = Object.Parent!.Box.FromWorld(Battle2._Instance?._SelectPlayerInfo is { } aimed ? aimed.Box.WorldPoint + new Vector2(aimed.ArrowSide * 72, 38) : World.Input.Point);
        var bend = new Vector2(from.X + (to.X - from.X) * .12f, to.Y + 18);
        // From right below, it goes around the bar that the card would empty.
        if (Battle2._Instance?._SelectPlayerInfo is { } near) bend.X += near.ArrowSide * Math.Max(0, 160 - MathF.Abs(to.X - from.X));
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
