using System.Numerics;

namespace Vantor.Engine;

/// <summary>Shows a part of something larger, which is dragged, thrown and springs back at its ends.
/// A drag that goes where this area can't scroll moves the area around it.</summary>
public class ScrollArea : Component, IPotentialDrag, IBeginDrag, IDrag, IEndDrag, IScroll
{
    private const float SpringSharpness = 14, KeptSpeedPerSecond = .135f, WheelStep = 60;

    private SceneObject? _content;
    /// <summary>Where the finger took hold, and where the content stood then.</summary>
    [NotCloned] private Vector2 _grip, _start;
    /// <summary>Where the content stood in the last frame.</summary>
    [NotCloned] private Vector2 _last;
    /// <summary>The bar's value as this area set it last.</summary>
    [NotCloned] private float? _barValue;
    [NotCloned] private bool _dragging;
    [NotCloned] private ScrollArea? _handedTo;

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>The first child unless another one is named.</summary>
    public SceneObject? Content
    {
        get => _content.Alive() ?? Object.Below.FirstOrDefault();
        set => _content = value;
    }

    public Box Viewport => Content?.Parent?.Box ?? Box;

    public ScrollBar? VerticalBar { get; set; }

    /// <summary>Canvas units a second.</summary>
    public Vector2 Velocity { get; set; }
    public Action<Vector2>? Changed { get; set; }
    /// <summary>The same, for the operation that a view names.</summary>
    public Action<Vector2>? ChangedInView { get; set; }

    /// <summary>(0, 0) shows the left and lower end, (1, 1) the right and upper one.</summary>
    public Vector2 NormalizedPosition
    {
        get => new(Normalized(0), Normalized(1));
        set
        {
            NormalizedX = value.X;
            NormalizedY = value.Y;
        }
    }

    public float NormalizedX { get => Normalized(0); set => SetNormalized(0, value); }
    public float NormalizedY { get => Normalized(1); set => SetNormalized(1, value); }

    public void ScrollToStart()
    {
        if (Horizontal) NormalizedX = 0;
        if (Vertical) NormalizedY = 1;
    }

    /// <summary>The area that takes the drags across this one.</summary>
    protected virtual ScrollArea? Outer => Object.Parent?.GetInParents<ScrollArea>();

    private bool Scrolls(int axis) => axis == 0 ? Horizontal : Vertical;

    // The content's lower and upper end and the viewport's length, along one axis, from the viewport's lower left corner.
    private (float Min, float Max, float Room) Ends(int axis)
    {
        if (Content?.Box is not { } c) return default;
        float room = Viewport.Size[axis];
        float length = c.Size[axis] * c.Scale[axis];
        float min = c.LocalPosition[axis] + room * Viewport.Pivot[axis] - length * c.Pivot[axis];
        return (min, min + length, room);
    }

    private float Normalized(int axis)
    {
        var (min, max, room) = Ends(axis);
        float hidden = max - min - room;
        if (hidden > .01f) return -min / hidden;

        // All is seen: that counts as the left end, and as the upper one.
        return axis == 0 ? 0 : 1;
    }

    private void SetNormalized(int axis, float value)
    {
        Velocity = Vector2.Zero;   // what was thrown before would glide on from here
        var (min, max, room) = Ends(axis);
        float hidden = max - min - room;
        bool isAllSeen = hidden <= .01f;
        Move(axis, isAllSeen ? Gap(axis) : -value * hidden - min);
    }

    /// <summary>How far the content must go to leave no gap at its ends.
    /// One that is smaller than the area rests at the left and at the top.</summary>
    private float Gap(int axis, float moved = 0)
    {
        var (min, max, room) = Ends(axis);
        float toStart = -(min + moved);
        float toEnd = room - (max + moved);
        if (max - min <= room) return axis == 0 ? toStart : toEnd;
        if (toStart < 0) return toStart;
        return MathF.Max(0, toEnd);
    }

    private void Move(int axis, float by)
    {
        if (by == 0 || Content?.Box is not { } c) return;
        c.Position += axis == 0 ? new Vector2(by, 0) : new(0, by);
    }

    public virtual void OnPotentialDrag(PointerEvent e)
    {
        Velocity = Vector2.Zero;
        Outer?.OnPotentialDrag(e);
    }

    public virtual void OnBeginDrag(PointerEvent e)
    {
        var way = Vector2.Abs(e.Point - e.PressPoint);
        bool across = !Horizontal && way.X > way.Y || !Vertical && way.Y > way.X;
        _handedTo = across ? Outer : null;
        if (_handedTo != null)
        {
            _handedTo.OnBeginDrag(e);
            return;
        }
        _dragging = true;
        _grip = Viewport.FromWorld(e.Point);
        _start = _last = Content?.Box.Position ?? default;
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (_handedTo.Alive() is { } outer)
        {
            outer.OnDrag(e);
            return;
        }
        if (!_dragging || Content?.Box is not { } c) return;

        var way = Viewport.FromWorld(e.Point) - _grip;
        for (int axis = 0; axis < 2; axis++)
        {
            if (!Scrolls(axis)) continue;
            float moved = _start[axis] + way[axis] - c.Position[axis];
            float gap = Gap(axis, moved);
            // Over the end the content follows less and less.
            if (gap != 0) moved += gap - MathF.Sign(gap) * Rubber(MathF.Abs(gap), Viewport.Size[axis]);
            Move(axis, moved);
        }
    }

    private static float Rubber(float over, float room) => (1 - 1 / (over * .55f / room + 1)) * room;

    public virtual void OnEndDrag(PointerEvent e)
    {
        _handedTo.Alive()?.OnEndDrag(e);
        _handedTo = null;
        _dragging = false;
    }

    public void OnScroll(PointerEvent e)
    {
        int axis = Vertical ? 1 : 0;
        float across = e.Scroll.X != 0 ? e.Scroll.X : e.Scroll.Y;
        float way = (Vertical ? -e.Scroll.Y : across) * WheelStep;
        way += Gap(axis, way);
        if (MathF.Abs(way) < .5f && Outer is { } outer)
        {
            outer.OnScroll(e);
            return;
        }
        Velocity = Vector2.Zero;
        Move(axis, way);
    }

    protected override void OnDisabled()
    {
        _dragging = false;
        Velocity = Vector2.Zero;
    }

    protected override void OnLateFrame()
    {
        if (Content?.Box is not { } c) return;
        float delta = World.Clock.RealDelta;
        if (delta <= 0) return;

        if (!_dragging) Glide(delta);
        // Averaged, so that a finger that rests before it leaves throws nothing.
        else Velocity = Vector2.Lerp(Velocity, (c.Position - _last) / delta, MathF.Min(1, delta * 10));
        if (VerticalBar.Alive() is { } bar) Follow(bar);

        if (c.Position == _last) return;
        _last = c.Position;
        if (Changed == null && ChangedInView == null) return;
        var now = NormalizedPosition;
        ChangedInView?.Invoke(now);
        Changed?.Invoke(now);
    }

    private void Glide(float delta)
    {
        var speed = Velocity;
        for (int axis = 0; axis < 2; axis++)
        {
            if (!Scrolls(axis)) continue;
            float gap = Gap(axis);
            if (gap != 0)
            {
                bool isThere = MathF.Abs(gap) < .5f;
                Move(axis, isThere ? gap : gap * (1 - MathF.Exp(-SpringSharpness * delta)));
                speed[axis] *= MathF.Exp(-SpringSharpness * 2 * delta);
            }
            else speed[axis] *= MathF.Pow(KeptSpeedPerSecond, delta);
            if (MathF.Abs(speed[axis]) < 4) speed[axis] = 0;
            Move(axis, speed[axis] * delta);
        }
        Velocity = speed;
    }

    // A bar that was moved by hand leads; otherwise it follows.
    private void Follow(ScrollBar bar)
    {
        const int axis = 1;
        bool wasMoved = _barValue != null && bar.Value != _barValue;
        if (wasMoved) SetNormalized(axis, bar.Value);

        var (min, max, room) = Ends(axis);
        float length = max - min;
        bar.Shown = length > 0 ? Math.Clamp(room / length, .08f, 1) : 1;
        bar.Value = Math.Clamp(Normalized(axis), 0, 1);
        _barValue = bar.Value;
    }
}
