using SkiaSharp;

namespace Vantor.Engine;

/// <summary>How letters look. The theme holds the named ones; screens change single values with <c>with</c>.</summary>
public sealed record TextStyle
{
    public float Size { get; init; } = 18;
    /// <summary>The black face in place of the bold one.</summary>
    public bool Heavy { get; init; }
    public SKColor Color { get; init; } = SKColors.White;
    /// <summary>The colour at the foot of each line, when the letters change colour from top to bottom.</summary>
    public SKColor? Lower { get; init; }
    /// <summary>The width of the line around the letters. It is drawn twice, the second time lower,
    /// which gives the letters weight.</summary>
    public float Outline { get; init; }
    public SKColor OutlineColor { get; init; } = new(0xff1b1030);
    /// <summary>Stands on a light ground: bright colours of single words are darkened until they can be read.</summary>
    public bool OnLight { get; init; }
    /// <summary>Added between letters, in hundredths of the size.</summary>
    public float Spacing { get; init; }
    /// <summary>From line to line, in sizes.</summary>
    public float LineHeight { get; init; } = 1.3f;
}

/// <summary>The room that a text is laid out in. What is not given is as large as the text needs.</summary>
/// <param name="Shrinks">Becomes smaller, down to 80%, when it does not fit; only then is it cut, with an ellipsis.</param>
/// <param name="Plain">Shows tags as they stand: for what a player types.</param>
public readonly record struct TextFrame(
    float Width = float.PositiveInfinity,
    float Height = float.PositiveInfinity,
    Spot Align = Spot.TopLeft,
    bool Wraps = true,
    bool Shrinks = false,
    bool Plain = false)
{
    // Without this one, new() would give a frame without any room.
    public TextFrame() : this(float.PositiveInfinity) { }
}
