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
        foreach (var c in at.Components) if (c is FitContent { Enabled: true } fit) fit.Fit();
        foreach (var c in at.Components) if (c is IArranger { Enabled: true } arranger) arranger.Arrange();
        foreach (var child in at.Children) if (child.ActiveSelf) Now(child);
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
        // A picture behind other things, such as a panel, is as large as they need.
        foreach (var c in o.Components) if (c is IMeasured m and Component { Enabled: true } && (c is not Image || o.Children.Count == 0)) return m.Measure(widthLimit);
        if (o.Get<FitContent>() is not { Enabled: true }) return o.Box.Size;
        var most = Vector2.Zero;
        foreach (var child in Placed(o))
        {
            var box = child.Box;
            // Along a side that stretches with its parent, the size delta is the margin around the child.
            var stretches = box.AnchorMax - box.AnchorMin;
            var margin = new Vector2(stretches.X > 0 ? -box.SizeDelta.X : 0, stretches.Y > 0 ? -box.SizeDelta.Y : 0);
            var fit = child.Get<FitContent>();
            var wanted = stretches != Vector2.Zero || fit != null ? Measure(child, widthLimit - margin.X) : box.Size;
            most = Vector2.Max(most, new(stretches.X > 0 || fit?.Width == true ? wanted.X + margin.X : box.Width, stretches.Y > 0 || fit?.Height == true ? wanted.Y + margin.Y : box.Height));
        }
        return most;
    }

    /// <summary>The active children that an arranger places.</summary>
    public static IEnumerable<SceneObject> Placed(SceneObject parent)
    {
        foreach (var child in parent.Children) if (child.ActiveSelf && child.Get<IgnoreArrangement>() == null) yield return child;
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

/// <summary>Lines its children up in a row or a column. A child keeps its size unless it fits its content or takes the rest.</summary>
public sealed class Row : Component, IArranger, IMeasured
{
    public bool Vertical { get; set; }
    public float Gap { get; set; }
    public Padding Padding { get; set; }
    /// <summary>Where the children stand in spare room.</summary>
    public Spot Align { get; set; } = Spot.Center;
    /// <summary>Gives each child the size it wants.</summary>
    public bool SizeChildren { get; set; }
    /// <summary>Shares the spare length among the children.</summary>
    public bool Stretch { get; set; }
    /// <summary>Makes each child as high as the row, or as wide as the column.</summary>
    public bool FillAcross { get; set; }
    public bool Reverse { get; set; }

    protected override void OnEnabled() => World.RequestArrange(Object);

    /// <summary>What a child takes up, and whether it is given that size or has it already.</summary>
    private (Vector2 Size, bool Given) SizeOf(SceneObject child, float room)
    {
        var scale = Vector2.Abs(child.Box.Scale);
        var size = child.Box.Size;
        var rest = child.Get<TakesRest>();
        var fit = child.Get<FitContent>();
        // Without a limit, as when the column itself fits its content, a child that would fill it asks for what it needs.
        bool fills = Vertical && (FillAcross || rest?.Width == true), across = fills && room < 1e6f;
        if (across) size.X = room / MathF.Max(.001f, scale.X);
        if (SizeChildren || fit is { Enabled: true })
        {
            bool width = !across && (SizeChildren || fit!.Width || fills), height = SizeChildren || fit!.Height;
            var wanted = Arrangement.Measure(child, width ? room : size.X);
            if (width) size.X = wanted.X;
            if (height) size.Y = wanted.Y;
        }
        if (rest != null && (Vertical ? rest.Height : rest.Width)) { if (Vertical) size.Y = 0; else size.X = 0; }
        return (size * scale, SizeChildren || fit != null || rest != null || FillAcross || Stretch);
    }

    public Vector2 Measure(float widthLimit)
    {
        float along = 0, across = 0; int count = 0;
        float room = MathF.Min(widthLimit, 1e7f) - Padding.Across;
        foreach (var child in Arrangement.Placed(Object))
        {
            var s = SizeOf(child, room).Size;
            along += Vertical ? s.Y : s.X;
            across = MathF.Max(across, Vertical ? s.X : s.Y);
            count++;
        }
        along += Gap * Math.Max(0, count - 1);
        return Vertical ? new(across + Padding.Across, along + Padding.Down) : new(along + Padding.Across, across + Padding.Down);
    }

    public void Arrange()
    {
        var room = Box.Size - new Vector2(Padding.Across, Padding.Down);
        int count = 0, takers = 0; float wanted = -Gap;
        foreach (var child in Arrangement.Placed(Object))
        {
            var s = SizeOf(child, room.X).Size;
            wanted += (Vertical ? s.Y : s.X) + Gap;
            count++;
            if (child.Get<TakesRest>() is { } rest && (Vertical ? rest.Height : rest.Width)) takers++;
        }
        if (count == 0) return;
        float spare = (Vertical ? room.Y : room.X) - wanted;
        float more = Stretch ? spare / count : 0, toTakers = takers > 0 ? MathF.Max(0, spare) / takers : 0;
        float at = (Vertical ? Padding.Top : Padding.Left) + (Stretch || takers > 0 ? 0 : spare * (Vertical ? Align.Down() : Align.Across()));
        foreach (var child in Reverse ? Arrangement.Placed(Object).Reverse() : Arrangement.Placed(Object))
        {
            var (s, given) = SizeOf(child, room.X);
            var rest = child.Get<TakesRest>();
            float longer = more + ((Vertical ? rest?.Height : rest?.Width) == true ? toTakers : 0);
            if (Vertical) s.Y += longer; else s.X += longer;
            if (!Vertical && (FillAcross || rest?.Height == true)) s.Y = room.Y;
            float x = Vertical ? Padding.Left + (room.X - s.X) * Align.Across() : at, y = Vertical ? at : Padding.Top + (room.Y - s.Y) * Align.Down();
            child.Box.PlaceCorner(x, y, s, given ? s / Vector2.Max(Vector2.Abs(child.Box.Scale), new(.001f)) : null);
            at += (Vertical ? s.Y : s.X) + Gap;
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

    private int ColumnsIn(float width) =>
        Columns > 0 ? Columns : width > 1e6f ? int.MaxValue : Math.Max(1, (int)((width - Padding.Across + Gap.X + .01f) / (Cell.X + Gap.X)));

    public Vector2 Measure(float widthLimit)
    {
        int count = Arrangement.Placed(Object).Count();
        if (count == 0) return new(Padding.Across, Padding.Down);
        int columns = Math.Min(count, ColumnsIn(widthLimit)), lines = (count + columns - 1) / columns;
        return new(columns * (Cell.X + Gap.X) - Gap.X + Padding.Across, lines * (Cell.Y + Gap.Y) - Gap.Y + Padding.Down);
    }

    public void Arrange()
    {
        int count = Arrangement.Placed(Object).Count(), columns = ColumnsIn(Box.Width), i = 0;
        float room = Box.Width - Padding.Across;
        foreach (var child in Arrangement.Placed(Object))
        {
            int line = i / columns, inLine = Math.Min(columns, count - line * columns);
            float spare = room - (inLine * (Cell.X + Gap.X) - Gap.X);
            child.Box.PlaceCorner(Padding.Left + spare * Align.Across() + i % columns * (Cell.X + Gap.X), Padding.Top + line * (Cell.Y + Gap.Y), Cell, Cell);
            i++;
        }
    }
}
