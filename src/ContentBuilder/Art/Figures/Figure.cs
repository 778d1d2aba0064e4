using System.Xml.Linq;
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>One piece of a cut-out figure: it turns on its joint (X, Y) and goes along with its parent.
/// It is painted where it belongs on the whole figure: feet at (0, 0), y downwards.</summary>
public sealed record Piece(string Name, string? Parent, float X, float Y, Action<SKCanvas> Paint);

/// <summary>A hero or monster, its pieces from back to front. Heroes look right, monsters look left.</summary>
/// <param name="File">The drawing that shows it.</param>
/// <param name="Size">What the game takes for the figure; it is as wide as the shadow under it.</param>
/// <param name="Face">The square that portraits show.</param>
/// <param name="Moves">The files of content/puppets that say how it moves; what a later one says holds.</param>
public sealed record Figure(string Name, string File, SKRect Size, SKRect Face, string[] Moves, Piece[] Pieces)
{
    public float Height => Size.Height;

    /// <summary>The whole figure at rest.</summary>
    public void Draw(SKCanvas c)
    {
        foreach (var piece in Pieces)
        {
            c.Save();
            piece.Paint(c);
            c.Restore();
        }
    }

    /// <summary>The shadow is a piece of its own, which stays on the ground.</summary>
    public Piece Ground => new("ground", Parent: null, X: 0, Y: 0, c =>
    {
        var shadow = Oval(0, 3, Size.Width / 2, Size.Width * .08f);
        c.Put(shadow, Blur(Night.Fade(.75f), 5));
    });

    /// <summary>Each layer of the drawing is a piece.
    /// "data-on" names its parent, the hidden circle "joint" in it is where it turns.</summary>
    public static Figure Read(string name, Drawing d)
    {
        float scale = d.Number(d.Root, "scale", 1);
        var grow = SKMatrix.CreateScale(scale, scale);

        d.Named("body");   // a drawing without one is no figure
        var size = Guide("size");
        var face = Guide("face");
        var moves = d.Own(d.Root, "data-moves") ?? throw d.Fault(d.Root, "data-moves is missing: how does the figure move?");
        var layers = d.Root.Elements().Where(e => e.Name.LocalName == "g" && d.IsShown(e));
        return new(name, d.File, size, face, moves.Split(' '), [.. layers.Select(ReadPiece)]);

        SKRect Guide(string name)
        {
            var guide = d.Root.Elements().FirstOrDefault(e => d.Is(e, name) && d.IsShown(e));
            if (guide == null) throw d.Fault(d.Root, $"the guide '{name}' is missing");

            using var outline = d.Outline(guide);
            return grow.MapRect(outline.Bounds);
        }

        Piece ReadPiece(XElement layer)
        {
            var id = layer.Attribute("id")?.Value ?? throw d.Fault(layer, "a layer needs an id");
            var joint = layer.Elements().FirstOrDefault(e => d.Is(e, "joint") && d.IsShown(e));
            if (joint == null) throw d.Fault(layer, $"the layer '{id}' has no joint");

            var parent = layer.Attribute("data-on")?.Value;
            if (parent != null && !d.IsShown(d.Named(parent, layer)))
                throw d.Fault(layer, $"'{parent}' is hidden, but this layer moves with it");

            var place = grow.PreConcat(d.Place(layer)).PreConcat(d.Place(joint));
            var turnsAt = place.MapPoint(d.Number(joint, "cx"), d.Number(joint, "cy"));
            return new(Spoken(id), parent == null ? null : Spoken(parent), turnsAt.X, turnsAt.Y, c =>
            {
                c.Scale(scale);
                c.Paint(d, layer);
            });
        }
    }

    // An id has no blanks, but content/puppets speaks of the "near arm".
    private static string Spoken(string id) => id.Replace('-', ' ');
}
