using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>One piece of a cut-out figure: it turns on its joint (X, Y) and goes along with its parent.
/// It is painted where it belongs on the whole figure: feet at (0, 0), y downwards.</summary>
public sealed record Piece(string Name, string? Parent, float X, float Y, Action<SKCanvas> Paint);

/// <summary>A hero or monster, its pieces from back to front. Heroes look right, monsters look left.</summary>
/// <param name="Shadow">Half the width of the shadow under it.</param>
/// <param name="Face">Middle and half size of the square that portraits show.</param>
/// <param name="Moves">The files of content/puppets that say how it moves; what a later one says holds.</param>
public sealed record Figure(string Name, float Height, float Shadow, (float X, float Y, float Half) Face, string[] Moves, params Piece[] Pieces)
{
    /// <summary>The whole figure at rest.</summary>
    public void Draw(SKCanvas c) { foreach (var piece in Pieces) { c.Save(); piece.Paint(c); c.Restore(); } }

    /// <summary>The shadow is a piece of its own, which stays on the ground.</summary>
    public Piece Ground => new("ground", null, 0, 0, c => c.Put(Oval(0, 3, Shadow, Shadow * .16f), Blur(Night.Fade(.75f), 5)));
}
