using System.Numerics;

namespace Vantor.Engine;

/// <summary>A value that is dragged along a line. Parts by name: "Fill" (an image that grows) and "Handle".</summary>
public class Slider : Component, IPointerDown, IBeginDrag, IDrag, ISizeAware
{
    private float _value;

    public float Min { get; set; }
    public float Max { get; set; } = 1;
    /// <summary>Only whole numbers.</summary>
    public bool Whole { get; set; }
    public bool Interactable { get; set; } = true;
    public Action<float>? Changed { get; set; }
    public Action<float>? ChangedInView { get; set; }

    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(Whole ? MathF.Round(value) : value, Min, MathF.Max(Min, Max));
            if (value == _value) return;
            _value = value;
            Show();
            ChangedInView?.Invoke(value);
            Changed?.Invoke(value);
        }
    }

    public float Share => Max > Min ? (_value - Min) / (Max - Min) : 0;

    protected override void OnCreated()
    {
        _value = Math.Clamp(_value, Min, MathF.Max(Min, Max));
        Show();
    }

    public void OnSizeChanged() => Show();

    private void Show()
    {
        if (!HasObject) return;
        if (Object.FindDeep("Fill")?.Get<Image>() is { } fill) fill.Fill = Share;
        if (Object.FindDeep("Handle")?.Box is not { } handle) return;
        // The handle stays inside the line with its whole width.
        handle.Anchor(new(.5f));
        handle.Pivot = new(.5f);
        handle.Position = new((Share - .5f) * (Box.Width - handle.Width), 0);
    }

    public void OnPointerDown(PointerEvent e) => Follow(e);
    public void OnBeginDrag(PointerEvent e) { }
    public void OnDrag(PointerEvent e) => Follow(e);

    private void Follow(PointerEvent e)
    {
        if (!Interactable) return;
        float handle = Object.FindDeep("Handle")?.Box.Width ?? 0;
        float at = Box.FromWorld(e.Point).X + Box.Width * Box.Pivot.X;
        float share = (at - handle / 2) / (Box.Width - handle);
        if (float.IsFinite(share)) Value = Min + Math.Clamp(share, 0, 1) * (Max - Min);
    }
}

/// <summary>Shows which part of something long is seen, and moves it.
/// With its <see cref="Value"/> at 0, its <see cref="Shown"/> is a progress bar. The part "Handle" shows both.</summary>
public class ScrollBar : Component, IPointerDown, IBeginDrag, IDrag
{
    private float _value, _shown = .2f, _grip;

    public bool Vertical { get; set; }
    public bool Interactable { get; set; } = true;
    public Action<float>? Changed { get; set; }
    public Action<float>? ChangedInView { get; set; }

    /// <summary>Where the seen part begins: 0 is the left or lower end.</summary>
    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (_value == value) return;
            _value = value;
            Show();
            ChangedInView?.Invoke(value);
            Changed?.Invoke(value);
        }
    }

    /// <summary>How much of the whole is seen.</summary>
    public float Shown
    {
        get => _shown;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (_shown == value) return;
            _shown = value;
            Show();
        }
    }

    protected override void OnCreated() => Show();

    private void Show()
    {
        if (!HasObject || Object.Find("Handle")?.Box is not { } handle) return;
        handle.Object.SetActive(_shown > 0);   // a bar's round ends would still be seen
        float start = _value * (1 - _shown);
        float end = start + _shown;
        handle.AnchorMin = Vertical ? new(0, start) : new(start, 0);
        handle.AnchorMax = Vertical ? new(1, end) : new(end, 1);
        handle.SizeDelta = handle.Position = Vector2.Zero;
    }

    private float Along(PointerEvent e)
    {
        var at = Box.FromWorld(e.Point) / Box.Size + Box.Pivot;
        return Vertical ? at.Y : at.X;
    }

    public void OnPointerDown(PointerEvent e)
    {
        float start = _value * (1 - _shown);
        float at = Along(e);
        bool isOnHandle = at >= start && at <= start + _shown;
        _grip = isOnHandle ? at - start : _shown / 2;   // beside it: it jumps to the finger
        OnDrag(e);
    }

    public void OnBeginDrag(PointerEvent e) { }

    public void OnDrag(PointerEvent e)
    {
        if (Interactable && _shown < 1) Value = (Along(e) - _grip) / (1 - _shown);
    }
}
