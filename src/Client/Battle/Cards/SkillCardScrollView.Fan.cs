using System.Numerics;

namespace Vantor.Client;

// Where each card of the hand rests.
public sealed partial class SkillCardScrollView
{
    /// <summary>Half of a card, before it is scaled.</summary>
    private const float HalfWidth = 75, HalfHeight = 106;
    /// <summary>How large a card is in the hand, raised out of it, opened to be read, and held over the field.</summary>
    private const float InHand = .92f, Raised = 1.16f, Opened = 1.3f, OverField = .62f;
    /// <summary>Between two cards while there is room.</summary>
    private const float Spacing = 139;
    /// <summary>How low a card may reach: 8 above the screen's lower edge.</summary>
    private const float Foot = -352;

    /// <summary>It has a place in the fan, which it keeps while it looks for its target.</summary>
    private bool IsLaid(SkillCardInfo card) => card != _opener && !_selectCards.Contains(card.Drag)
        && (card.Drag._cardState is CardState.Hand or CardState.Move or CardState.None or CardState.Detail || card.Drag is { _cardState: CardState.Drag, TargetCard: true });

    /// <summary>Lets every card glide to its place: in the fan, before the player who chooses, or off the screen.</summary>
    private void LayOut()
    {
        var cards = Cards;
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
            if (drag._cardState is not (CardState.Move or CardState.None)) drag.Glide(rest, World.Clock.Delta);
        }
    }

    /// <summary>The bow on which so many cards lie. Offsets count from its middle, to the right.</summary>
    private readonly record struct Fan(int Count, float Scale, float Gap, float Middle, float Left, float Right)
    {
        private const float Radius = 3400;

        private float Reach => (Count - 1) / 2f * Gap;
        /// <summary>The lowest corner of the outermost card stays above the screen's edge.</summary>
        private float Top => Foot + HalfHeight * Scale + HalfWidth * Scale * Reach / Radius + Drop(Reach);
        private static float Drop(float offset) => Radius - MathF.Sqrt(Radius * Radius - offset * offset);

        /// <summary>The first card of the hand lies at the right end, over the others.</summary>
        public float Offset(int i) => Reach - i * Gap;
        public CardPlace At(float offset) => new(new(Math.Clamp(Middle + offset, Left - 10, Right + 10), Top - Drop(offset)), -offset / Radius * (180 / MathF.PI), Scale);
    }

    /// <summary>The more cards, the smaller: from six on they shrink from 0.92 to 0.82 and use the whole room between the piles.</summary>
    private Fan Spread(int count)
    {
        float scale = InHand - .016f * Math.Clamp(count - 5, 0, 5), left = _p0.LocalPosition.X + HalfWidth * scale, right = _p2.LocalPosition.X - HalfWidth * scale;
        float gap = count > 1 ? Math.Min(Spacing, (right - left) / (count - 1)) : 0, reach = (count - 1) / 2f * gap;
        return new(count, scale, gap, Math.Clamp(0, left + reach, Math.Max(left + reach, right - reach)), left, right);
    }

    /// <param name="hovered">the card that is raised; -1 for none</param>
    private CardPlace PlaceOf(int i, int count, int hovered)
    {
        var fan = Spread(count);
        if (_isDown)
        {
            var low = fan.At(fan.Offset(i));
            return low with { Position = low.Position with { Y = _cardDown.LocalPosition.Y } };
        }
        if (hovered < 0) return fan.At(fan.Offset(i));

        // A raised card must not cover the button that sends a choice.
        float raised = _mode == CardDragMode.Select ? InHand : Raised;
        float looked = Math.Clamp(fan.Middle + fan.Offset(hovered), _p0.LocalPosition.X + HalfWidth * raised, _p2.LocalPosition.X - HalfWidth * raised);
        return i == hovered ? new(new(looked, Foot + HalfHeight * raised + 8), 0, raised) : fan.At(looked - fan.Middle + Aside(fan, i, hovered, raised, looked));
    }

    /// <summary>How far a neighbour moves away from the raised card.</summary>
    private static float Aside(Fan fan, int i, int hovered, float raised, float looked)
    {
        // On the right each neighbour still shows its price and name, so it moves further than one on the left, which shows them anyway.
        bool isRight = i < hovered;
        float first = Math.Max(fan.Gap, HalfWidth * (raised + fan.Scale) - (isRight ? -6 : 56)), room = (isRight ? fan.Right - looked : looked - fan.Left) - first;
        int others = isRight ? hovered - 1 : fan.Count - 2 - hovered;
        float each = others > 0 ? Math.Min(fan.Gap, Math.Max(0, room) / others) : 0;
        return (isRight ? 1 : -1) * (first + (Math.Abs(i - hovered) - 1) * each);
    }

    internal CardPlace RestOf(SkillCardInfo card)
    {
        var laid = Cards.FindAll(IsLaid);
        return PlaceOf(Math.Max(0, laid.IndexOf(card)), laid.Count, -1);
    }

    /// <summary>Where a pressed card shows itself: above its place, upright, wholly on the screen.</summary>
    public CardPlace DetailOf(SkillCardDrag card) => new(RestOf(card._parent).Position + new Vector2(0, 82), 0, Opened);

    public bool IsOverField(Vector2 point) => Box.FromWorld(point).Y > _useZone.LocalPosition.Y;

    /// <summary>A card that looks for a target waits over the hand, where it hides no fighter, and sends out an arrow; any other follows the finger.</summary>
    public CardPlace Held(SkillCardDrag card, Vector2 point)
    {
        var at = Box.FromWorld(point);
        return card.TargetCard ? new(RestOf(card._parent).Position + new Vector2(0, 30), 0, .98f) : new(at, 0, OverField);
    }

    /// <summary>Puts the cards over each other in the order of the hand.</summary>
    public void RefreshCard()
    {
        for (int i = Cards.Count - 1; i >= 0; i--) Cards[i].Object.MoveToLast();
        // Whatever the player looks at lies over its neighbours.
        if (Hovered is { HasObject: true } looked) looked.Object.MoveToLast();
        if (SelectCard is { HasObject: true } held) held.Object.MoveToLast();
    }
}
