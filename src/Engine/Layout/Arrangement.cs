using System.Numerics;

namespace Vantor.Engine;

/// <summary>A component that knows how large its object would like to be: a text, a picture, a group of children.</summary>
public interface IMeasured
{
    /// <summary>The wanted size when the width may not pass the limit.</summary>
    Vector2 Measure(float widthLimit);
}

/// <summary>A component that places its object's children.</summary>
public interface IArranger
{
    bool Enabled { get; }
    void Arrange();
}

/// <summary>Makes an object as wide or high as its content wants to be.</summary>
public sealed class FitContent : Component
{
    public bool Width { get; set; } = true;
    public bool Height { get; set; } = true;

    protected override void OnEnabled() => World.RequestArrange(Object);

    internal void Fit()
    {
        var wanted = Arrangement.Measure(Object, Width ? float.MaxValue : Box.Width);
        Box.Size = new(Width ? wanted.X : Box.Width, Height ? wanted.Y : Box.Height);
    }
}

/// <summary>Left out of its parent's arrangement.</summary>
public sealed class IgnoreArrangement : Component;

public static class Arrangement
{
    /// <summary>Fits and arranges a subtree now, so that sizes can be read right after.</summary>
    public static void Now(SceneObject at)
    {
        foreach (var c in at.Components)
            if (c is FitContent { Enabled: true } fit) fit.Fit();
        foreach (var c in at.Components)
            if (c is IArranger { Enabled: true } arranger) arranger.Arrange();
        foreach (var child in at.Children)
            if (child.ActiveSelf) Now(child);
    }

    /// <summary>A text or picture may want another size than before: whoever fits or arranges it does so again.</summary>
    public static void ContentChanged(SceneObject o)
    {
        if (o.World is not { } world) return;
        world.RequestArrange(o);
        if (o.Parent != null) world.RequestArrange(o.Parent);
    }

    /// <summary>The size that an object wants: what its text, rows or picture need, or else what stands in it.</summary>
    public static Vector2 Measure(SceneObject o, float widthLimit = float.MaxValue)
    {
        foreach (var c in o.Components)
        {
            // A picture behind other things, such as a panel, is as large as they need.
            bool isBehind = c is Image && o.Children.Count > 0;
            if (c is IMeasured measured && c.Enabled && !isBehind) return measured.Measure(widthLimit);
        }
        if (o.Get<FitContent>() is not { Enabled: true }) return o.Box.Size;

        var most = Vector2.Zero;
        foreach (var child in Placed(o))
        {
            var box = child.Box;
            var fit = child.Get<FitContent>();
            bool stretchesX = box.AnchorMax.X > box.AnchorMin.X;
            bool stretchesY = box.AnchorMax.Y > box.AnchorMin.Y;
            // Along a side that stretches with its parent, the size delta is the margin around the child.
            var margin = new Vector2(stretchesX ? -box.SizeDelta.X : 0, stretchesY ? -box.SizeDelta.Y : 0);

            var size = box.Size;
            if (stretchesX || stretchesY || fit != null)
            {
                var wanted = Measure(child, widthLimit - margin.X) + margin;
                if (stretchesX || fit?.Width == true) size.X = wanted.X;
                if (stretchesY || fit?.Height == true) size.Y = wanted.Y;
            }
            most = Vector2.Max(most, size);
        }
        return most;
    }

    /// <summary>The active children that an arranger places.</summary>
    public static IEnumerable<SceneObject> Placed(SceneObject parent)
    {
        foreach (var child in parent.Children)
            if (child.ActiveSelf && child.Get<IgnoreArrangement>() == null) yield return child;
    }
}

public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    public Padding(float all) : this(all, all, all, all) { }
    public float Across => Left + Right;
    public float Down => Top + Bottom;
}

/// <summary>In a row or column: takes what the others leave over along it, and the whole room across it.</summary>
public sealed class TakesRest : Component
{
    public bool Width { get; set; } = true;
    public bool Height { get; set; } = true;
}

/// <summary>Lines its children up in a row or a column.
/// A child keeps its size unless it fits its content or takes the rest.</summary>
public sealed class Row : Component, IArranger, IMeasured
{
    public bool Vertical { get; set; }
    public float Gap { get; set; }
    public Padding Padding { get; set; }
    /// <summary>Where the children stand in spare room.</summary>
    public Spot Align { get; set; } = Spot.Center;

    protected override void OnEnabled() => World.RequestArrange(Object);

    private float Along(Vector2 size) => Vertical ? size.Y : size.X;
    private float Across(Vector2 size) => Vertical ? size.X : size.Y;
    private bool TakesRestAlong(SceneObject child) =>
        child.Get<TakesRest>() is { } rest && (Vertical ? rest.Height : rest.Width);

    /// <summary>What a child takes up, and whether it is given that size or has it already.</summary>
    private (Vector2 Size, bool Given) SizeOf(SceneObject child, float room)
    {
        var scale = Vector2.Abs(child.Box.Scale);
        var size = child.Box.Size;
        var rest = child.Get<TakesRest>();
        var fit = child.Get<FitContent>();

        // Without a limit, as when the column itself fits its content, a child that would fill it asks for what it needs.
        bool wouldFill = Vertical && rest?.Width == true;
        bool fills = wouldFill && room < 1e6f;
        if (fills) size.X = room / MathF.Max(.001f, scale.X);

        if (fit is { Enabled: true })
        {
            bool fitsWidth = !fills && (fit.Width || wouldFill);
            var wanted = Arrangement.Measure(child, fitsWidth ? room : size.X);
            if (fitsWidth) size.X = wanted.X;
            if (fit.Height) size.Y = wanted.Y;
        }

        if (TakesRestAlong(child)) size = Vertical ? size with { Y = 0 } : size with { X = 0 };
        return (size * scale, fit != null || rest != null);
    }

    public Vector2 Measure(float widthLimit)
    {
        float room = MathF.Min(widthLimit, 1e7f) - Padding.Across;
        float along = 0, across = 0;
        int count = 0;
        foreach (var child in Arrangement.Placed(Object))
        {
            var size = SizeOf(child, room).Size;
            along += Along(size);
            across = MathF.Max(across, Across(size));
            count++;
        }
        along += Gap * Math.Max(0, count - 1);

        var content = Vertical ? new Vector2(across, along) : new(along, across);
        return content + new Vector2(Padding.Across, Padding.Down);
    }

    public void Arrange()
    {
        var room = Box.Size - new Vector2(Padding.Across, Padding.Down);
        int count = 0, takers = 0;
        float wanted = -Gap;
        foreach (var child in Arrangement.Placed(Object))
        {
            wanted += Along(SizeOf(child, room.X).Size) + Gap;
            count++;
            if (TakesRestAlong(child)) takers++;
        }
        if (count == 0) return;

        float spare = Along(room) - wanted;
        float toTakers = takers > 0 ? MathF.Max(0, spare) / takers : 0;
        float at = Vertical ? Padding.Top : Padding.Left;
        if (takers == 0) at += spare * (Vertical ? Align.Down() : Align.Across());

        foreach (var child in Arrangement.Placed(Object))
        {
            var (size, isGiven) = SizeOf(child, room.X);
            if (TakesRestAlong(child)) size = Vertical ? size with { Y = toTakers } : size with { X = toTakers };
            if (!Vertical && child.Get<TakesRest>()?.Height == true) size.Y = room.Y;

            float x = Vertical ? Padding.Left + (room.X - size.X) * Align.Across() : at;
            float y = Vertical ? at : Padding.Top + (room.Y - size.Y) * Align.Down();
            var scale = Vector2.Max(Vector2.Abs(child.Box.Scale), new(.001f));
            child.Box.PlaceCorner(x, y, size, isGiven ? size / scale : null);
            at += Along(size) + Gap;
        }
    }
}

/// <summary>Fills lines of equal cells, from the upper left.</summary>
public sealed class Grid : Component, IArranger, IMeasured
{
    public Vector2 Cell { get; set; } = new(100);
    public Vector2 Gap { get; set; }
    public Padding Padding { get; set; }
    /// <summary>Cells in a line; 0 takes as many as fit.</summary>
    public int Columns { get; set; }
    /// <summary>Where the cells stand: a line that is not full too.</summary>
    public Spot Align { get; set; } = Spot.TopLeft;

    protected override void OnEnabled() => World.RequestArrange(Object);

    private int ColumnsIn(float width)
    {
        if (Columns > 0) return Columns;
        if (width > 1e6f) return int.MaxValue;
        return Math.Max(1, (int)((width - Padding.Across + Gap.X + .01f) / (Cell.X + Gap.X)));
    }

    public Vector2 Measure(float widthLimit)
    {
        int count = Arrangement.Placed(Object).Count();
        if (count == 0) return new(Padding.Across, Padding.Down);
        int columns = Math.Min(count, ColumnsIn(widthLimit));
        int lines = (count + columns - 1) / columns;
        return new Vector2(columns, lines) * (Cell + Gap) - Gap + new Vector2(Padding.Across, Padding.Down);
    }

    public void Arrange()
    {
        int count = Arrangement.Placed(Object).Count();
        int columns = ColumnsIn(Box.Width);
        int index = 0;
        float room = Box.Width - Padding.Across;
        foreach (var child in Arrangement.Placed(Object))
        {
            int line = index / columns;
            int column = index % columns;
            int inLine = Math.Min(columns, count - line * columns);
            float spare = room - (inLine * (Cell.X + Gap.X) - Gap.X);
            float x = Padding.Left + spare * Align.Across() + column * (Cell.X + Gap.X);
            float y = Padding.Top + line * (Cell.Y + Gap.Y);
            child.Box.PlaceCorner(x, y, Cell, Cell);
            index++;
        }
    }
}
