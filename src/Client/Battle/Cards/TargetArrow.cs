using System.Numerics;

namespace Vantor.Client;

/// <summary>A bow of arrowheads from a held card to the pointer.</summary>
public sealed class TargetArrow : Component
{
    private Box[] _links = [];
    private Box _head = null!;

    public void Follow(SkillCardDrag? card)
    {
        Object.SetActive(card != null);
        if (card == null) return;

        var aimed = Battle2._Instance?._SelectPlayerInfo;
        var point = World.Input.Point;
        // Over a monster the arrow rests at its body's lower left, clear of its face.
        if (aimed != null) point = aimed.Box.WorldPoint + new Vector2(aimed.ArrowSide * 72, 38);

        var from = card.Place.Position + new Vector2(0, 106 * card.Place.Scale);
        var to = Object.Parent!.Box.FromWorld(point);
        var bend = new Vector2(from.X + (to.X - from.X) * .12f, to.Y + 18);
        // From right below, it goes around the bar that the card would empty.
        if (aimed != null) bend.X += aimed.ArrowSide * Math.Max(0, 160 - MathF.Abs(to.X - from.X));

        foreach (var (i, link) in _links.Index())
        {
            float t = (i + .6f) / (_links.Length + .6f);
            LayOnBow(link, t);
            link.Scale = new(.5f + .5f * t);
        }

        LayOnBow(_head, 1);
        _head.Position = to;
        _head.Angle += 180;   // it is painted pointing down

        // From 0 at the card to 1 at the tip, turned along the bow.
        void LayOnBow(Box box, float t)
        {
            box.Position = util.CalculateQuadraticBezierPoint(t - .02f, from, bend, to);
            var ahead = util.CalculateQuadraticBezierPoint(MathF.Min(1, t + .02f), from, bend, to) - box.Position;
            box.Angle = MathF.Atan2(ahead.Y, ahead.X) * (180 / MathF.PI) - 90;
        }
    }
}
