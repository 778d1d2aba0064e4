namespace Vantor.Client;

/// <summary>Tells a tap, a long press and a drag of a slot apart, while it is on.
/// A long press fills a gauge; a drag moves the list that the slot lies in.</summary>
public sealed class SlotGestures : Component, IPointerDown, IPointerUp, IPotentialDrag, IBeginDrag, IDrag
{
    /// <summary>A press shows its gauge only from here on: most presses are taps.</summary>
    private const float Silent = .4f;

    /// <summary>How much of the gauge a second fills.</summary>
    public float _sliderSpeed { get; set; } = 1.8f;
    private ScrollBar _infoSlider = null!;

    [NotCloned] public Action? Tapped, Held;
    /// <summary>The finger left after a long press.</summary>
    [NotCloned] public Action? HoldEnded;
    /// <summary>How far the press has come: to <see cref="Silent"/>, then once more from 0 while the gauge fills.</summary>
    [NotCloned] private float _value;
    [NotCloned] private bool _isPressed, _isDrag;

    /// <summary>Off, and forgets whom it told.</summary>
    public void Stop()
    {
        Enabled = false;
        _isPressed = false;
        Tapped = Held = HoldEnded = null;
        _infoSlider.Object.SetActive(false);
    }

    public void OnPotentialDrag(PointerEvent e) => Object.Parent?.GetInParents<ScrollArea>()?.OnPotentialDrag(e);

    public void OnPointerDown(PointerEvent e)
    {
        _value = 0;
        _isPressed = true;
        _isDrag = false;
    }

    protected override void OnFrame()
    {
        if (!_isPressed) return;

        _value += World.Clock.Delta * _sliderSpeed;
        if (!_infoSlider.Object.ActiveSelf && _value >= Silent)
        {
            _infoSlider.Object.SetActive(true);
            _value = 0;
        }
        _infoSlider.Shown = Math.Min(1, _value);
        if (_value < 1) return;

        _isPressed = false;
        SoundManager.Instance.PlayEffect("tap");
        Held?.Invoke();
    }

    public void OnBeginDrag(PointerEvent e)
    {
        if (_infoSlider.Object.ActiveSelf) return;
        if (Object.Parent?.GetInParents<ScrollArea>() is not { } list) return;

        _isPressed = false;
        _isDrag = true;
        e.Dragged = list.Object; // the rest of the drag is the list's
        list.OnBeginDrag(e);
    }

    public void OnDrag(PointerEvent e) { }

    public void OnPointerUp(PointerEvent e)
    {
        if (_isDrag) return;
        _isPressed = false;
        _infoSlider.Object.SetActive(false);
        if (_value >= Silent) HoldEnded?.Invoke();
        else if (!e.IsGivenUp) Tapped?.Invoke();
    }
}
