using System.Numerics;

namespace Vantor.Client;

// Where each card of the hand rests.
public sealed partial class SkillCardScrollView
{
    /// <summary>Half of a card, before it is scaled.</summary>
    private const float HalfWidth = 75, HalfHeight = 106;
    /// <summary>How large a card is in the hand, raised out of it, opened to be read, and held over the field.</summary>
    private const float InHand = .92f, Raised = 1.16f, Opened = 1.3f, OverField = .62f;
    /// <summary>Between two cards while there is room. They touch up to their upper corners,
    /// so that no finger reaches between them.</summary>
    private const float Spacing = 134;
    /// <summary>How low a card may reach: 8 above the screen's lower edge.</summary>
    private const float Foot = -352;

    /// <summary>The cards of the fan in this frame.</summary>
    private readonly List<SkillCardInfo> _laid = [];

    /// <summary>It has a place in the fan, which it keeps while it looks for its target.</summary>
    private bool IsLaid(SkillCardInfo card)
    {
        if (card == _opener || _selectCards.Contains(card.Drag)) return false;
        return card.Drag.IsAiming || card.Drag._cardState is not (CardState.Drag or CardState.Use);
    }

    /// <summary>Lets every card glide to its place: in the fan, before the player who chooses, or off the screen.</summary>
    private void LayOut()
    {
        _laid.Clear();
        int raised = -1;
        foreach (var card in Cards)
        {
            if (!IsLaid(card)) continue;
            bool isLookedAt = card.Drag == Hovered || card.Drag.IsAiming || card.Drag._cardState == CardState.Detail;
            if (isLookedAt) raised = _laid.Count;
            _laid.Add(card);
        }

        foreach (var card in Cards)
        {
            if (card.Drag._cardState is CardState.Move or CardState.None) continue;
            var rest = RestNow(card, raised);
            if (IsAway) rest = rest with { Position = rest.Position - new Vector2(0, 360) };
            card.Drag.Glide(rest, World.Clock.Delta);
        }
    }

    private CardPlace RestNow(SkillCardInfo card, int raised)
    {
        if (card == _opener) return new(new(OpenerX, SlotY), Angle: 0, Scale: 1);

        int picked = _selectCards.IndexOf(card.Drag);
        if (picked >= 0) return new(SlotOf(picked), Angle: 0, Scale: 1);

        int place = _laid.IndexOf(card);
        return place >= 0 ? PlaceOf(place, _laid.Count, raised) : card.Drag.Place;
    }

    /// <summary>The bow on which so many cards lie, between a left and a right end.
    /// Offsets count from its middle, to the right.</summary>
    private readonly record struct Fan(int Count, float Scale, float Gap, float Middle, float Left, float Right)
    {
        private const float Radius = 3400;

        private float Reach => (Count - 1) / 2f * Gap;
        /// <summary>The lowest corner of the outermost card stays above the screen's edge.</summary>
        private float Top => Foot + HalfHeight * Scale + HalfWidth * Scale * Reach / Radius + Drop(Reach);
        private static float Drop(float offset) => Radius - MathF.Sqrt(Radius * Radius - offset * offset);

        /// <summary>The first card of the hand lies at the right end, over the others.</summary>
        public float Offset(int i) => Reach - i * Gap;

        public CardPlace At(float offset)
        {
            float x = Math.Clamp(Middle + offset, Left - 10, Right + 10);
            float angle = -offset / Radius * (180 / MathF.PI);
            return new(new(x, Top - Drop(offset)), angle, Scale);
        }
    }

    /// <summary>The more cards, the smaller:
    /// from six on they shrink from 0.92 to 0.82 and use the whole room between the piles.</summary>
    private Fan Spread(int count)
    {
        float scale = InHand - .016f * Math.Clamp(count - 5, 0, 5);
        float left = _p0.LocalPosition.X + HalfWidth * scale;
        float right = _p2.LocalPosition.X - HalfWidth * scale;

        float gap = count > 1 ? Math.Min(Spacing, (right - left) / (count - 1)) : 0;
        float reach = (count - 1) / 2f * gap;

        // In the middle of the screen, or as near to it as the piles allow.
        float leftmost = left + reach;
        float rightmost = Math.Max(leftmost, right - reach);
        float middle = Math.Clamp(0, leftmost, rightmost);
        return new(count, scale, gap, middle, left, right);
    }

    /// <summary>Where the i-th card of so many rests.</summary>
    /// <param name="raised">the card that is looked at; -1 for none</param>
    private CardPlace PlaceOf(int i, int count, int raised)
    {
        var fan = Spread(count);
        if (_isDown)
        {
            var low = fan.At(fan.Offset(i));
            return low with { Position = low.Position with { Y = _cardDown.LocalPosition.Y } };
        }
        return raised < 0 ? fan.At(fan.Offset(i)) : PlaceAround(fan, i, raised);
    }

    /// <summary>The raised card stands upright and large; the others move away from it.</summary>
    private CardPlace PlaceAround(Fan fan, int i, int raised)
    {
        // While cards are chosen it must not cover the button that sends them.
        float scale = _mode == CardDragMode.Select ? InHand : Raised;
        float left = _p0.LocalPosition.X + HalfWidth * scale;
        float right = _p2.LocalPosition.X - HalfWidth * scale;
        float x = Math.Clamp(fan.Middle + fan.Offset(raised), left, right);
        if (i == raised) return new(new(x, Foot + HalfHeight * scale + 8), Angle: 0, scale);

        return fan.At(x - fan.Middle + Aside(fan, i, raised, scale, x));
    }

    /// <summary>How far a neighbour moves away from the raised card, which is so large and stands at x.</summary>
    private static float Aside(Fan fan, int i, int raised, float scale, float x)
    {
        // On the right each neighbour still shows its price and name, so it moves further than one on the left,
        // which shows them anyway.
        bool isRight = i < raised;
        float hidden = isRight ? -6 : 56;
        float first = Math.Max(fan.Gap, HalfWidth * (scale + fan.Scale) - hidden);

        float room = (isRight ? fan.Right - x : x - fan.Left) - first;
        int others = isRight ? raised - 1 : fan.Count - 2 - raised;
        float each = others > 0 ? Math.Min(fan.Gap, Math.Max(0, room) / others) : 0;

        float aside = first + (Math.Abs(i - raised) - 1) * each;
        return isRight ? aside : -aside;
    }

    /// <summary>Where a card rests while none is looked at.</summary>
    internal CardPlace RestOf(SkillCardInfo card)
    {
        var laid = Cards.FindAll(IsLaid);
        return PlaceOf(Math.Max(0, laid.IndexOf(card)), laid.Count, raised: -1);
    }

    /// <summary>Where a pressed card shows itself: above its place, upright, wholly on the screen.</summary>
    public CardPlace DetailOf(SkillCardDrag card) => new(RestOf(card._parent).Position + new Vector2(0, 82), Angle: 0, Opened);

    public bool IsOverField(Vector2 point) => Box.FromWorld(point).Y > _useZone.LocalPosition.Y;

    /// <summary>A card that looks for a target waits over the hand, where it hides no fighter, and sends out an arrow;
    /// any other follows the finger.</summary>
    public CardPlace Held(SkillCardDrag card, Vector2 point)
    {
        if (!card.TargetCard) return new(Box.FromWorld(point), Angle: 0, OverField);
        return new(RestOf(card._parent).Position + new Vector2(0, 30), Angle: 0, Scale: .98f);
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
