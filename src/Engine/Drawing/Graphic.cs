using System.Numerics;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>A component that can be seen.
/// It draws itself in its box and, when <see cref="TakesTouches"/>, stops the finger.</summary>
public abstract class Graphic : Component
{
    public SKColor Color { get; set; } = SKColors.White;
    public bool TakesTouches { get; set; }
    public Look? Look { get; set; }

    public float Alpha
    {
        get => Color.Alpha / 255f;
        set => Color = Color.WithAlpha((byte)(Math.Clamp(value, 0, 1) * 255 + .5f));
    }

    /// <summary>Draws from (0, 0) to the box's size, y downwards.</summary>
    protected internal abstract void Draw(Painter p);

    /// <summary>Lets pictures begin to come from disk that will be drawn soon.</summary>
    internal virtual void Expect(Painter p) { }

    /// <summary>Whether a point of the screen (canvas units) is on the graphic.</summary>
    public virtual bool Hit(Vector2 worldPoint) => Box.Contains(worldPoint);
}

/// <summary>A component that changes how everything below its object is drawn.</summary>
public abstract class Surround : Component
{
    protected internal abstract void Before(Painter p);
    protected internal abstract void After(Painter p);
    /// <summary>Whether what lies below may be touched at this point.</summary>
    protected internal virtual bool Passes(Vector2 worldPoint) => true;
}

/// <summary>Fades, greys and blocks a whole subtree at once.</summary>
public sealed class Group : Surround
{
    public float Alpha { get; set; } = 1;
    public Look? Look { get; set; }
    /// <summary>Off: touches go through to what lies behind.</summary>
    public bool TakesTouches { get; set; } = true;

    protected internal override void Before(Painter p)
    {
        float alpha = IsLeftToNextFrame(p) ? 0 : Alpha;
        var look = Look?.Filter == null ? null : Look;
        p.Push(alpha, look);
        if (Look?.Layer is not { } filter) return;

        var (min, max) = Box.Bounds(withChildren: true);
        var rim = new Vector2(24);
        p.PushLayer(min - rim, max + rim, filter);
    }

    /// <summary>Making a view fills the frame in which it comes up. Where it fades in, nobody misses that first glimpse,
    /// and its pictures have time to come.</summary>
    private bool IsLeftToNextFrame(Painter p)
    {
        const float glimpse = .35f;
        bool isFaint = Alpha is > 0 and < glimpse;
        return isFaint && !p.Waits && Object.Get<Canvas>()?.CameUp == World.Clock.RealTime;
    }

    protected internal override void After(Painter p)
    {
        if (Look?.Layer != null) p.PopLayer();
        p.Pop();
    }

    protected internal override bool Passes(Vector2 worldPoint) => TakesTouches && Alpha > 0;
}

/// <summary>Shows only what lies inside the box.</summary>
public sealed class Clip : Surround
{
    public float Radius { get; set; }
    /// <summary>How far what is shown may reach over the box's edges.</summary>
    public float Margin { get; set; }

    protected internal override void Before(Painter p)
    {
        p.Canvas.Save();
        p.Enter(Box);
        var area = SKRect.Create(-Margin, -Margin, Box.Width + 2 * Margin, Box.Height + 2 * Margin);
        if (Radius > 0) p.Canvas.ClipRound(area, Radius);
        else p.Canvas.ClipRect(area);
    }

    protected internal override void After(Painter p) => p.Canvas.Restore();
    protected internal override bool Passes(Vector2 worldPoint) => Box.Contains(worldPoint);
}

/// <summary>Lifts its object and all below it into a layer and order of their own, whatever their place in the tree.</summary>
public sealed class Canvas : Component
{
    /// <summary>From back to front.</summary>
    public static readonly string[] LayerNames = ["default", "2", "3", "4", "5", "6", "7"];

    /// <summary>Off: the object belongs to the nearest canvas above, as if this component were not there.</summary>
    public bool Override { get; set => Set(ref field, value); } = true;
    public int Layer { get; set => Set(ref field, value); }
    public int Order { get; set => Set(ref field, value); }

    public string LayerName
    {
        get => LayerNames[Layer];
        set => Layer = Math.Max(0, Array.IndexOf(LayerNames, value));
    }

    /// <summary>The real time at which it last came up as a view of its own.</summary>
    internal double CameUp { get; private set; } = double.NegativeInfinity;
    /// <summary>Has just come up: nobody can have seen it yet, so that it takes no touch.</summary>
    public bool IsNew => World.Clock.RealTime - CameUp < Attention.Glance;
    /// <summary>Says that a view comes up, by itself or because somebody wanted it.</summary>
    public void ComeUp() => CameUp = World.Clock.RealTime;

    private void Set<T>(ref T place, T value)
    {
        place = value;
        if (HasObject) Object.World?.StructureChanged();
    }
}
