using System.Numerics;

namespace Vantor.Engine;

/// <summary>The nine places that something can have in a box:
/// where a text stands in its frame, or an object in its parent.</summary>
public enum Spot
{
    // Three rows of three: Across and Down count on this order.
    TopLeft, Top, TopRight,
    Left, Center, Right,
    BottomLeft, Bottom, BottomRight,
}

public static class Spots
{
    /// <summary>As anchors count: (0, 0) is the lower left corner.</summary>
    public static Vector2 Anchor(this Spot spot) => new(spot.Across(), 1 - spot.Down());

    /// <summary>0 left, 0.5 middle, 1 right.</summary>
    public static float Across(this Spot spot) => (int)spot % 3 * .5f;
    /// <summary>0 top, 0.5 middle, 1 bottom.</summary>
    public static float Down(this Spot spot) => (int)spot / 3 * .5f;
}
