namespace Vantor.Engine;

/// <summary>How a button's face looks in each state.
/// What a state lacks is shown by the normal face, greyed when the button is off.</summary>
public sealed record ButtonFaces(Sprite? Normal = null, Sprite? Pressed = null, Sprite? Disabled = null);

/// <summary>Something to tap: it gives way under the finger and springs back.
/// Its face is the <see cref="Image"/> beside it, or another one.</summary>
public class Button : Surround, IPointerDown, IPointerUp, IPointerClick
{
    private const float PressSeconds = .06f, ReleaseSeconds = .12f, PressedScale = .95f;

    [NotCloned] private bool _down;
    [NotCloned] private float _scale = 1;
    [NotCloned] private Tween? _motion;

    /// <summary>The image whose sprite follows the state; the one on this object when none is named.</summary>
    public Image? Target
    {
        get => field ?? (HasObject ? Object.Get<Image>() : null);
        set;
    }

    public ButtonFaces Faces
    {
        get;
        set
        {
            field = value;
            ShowState();
        }
    } = new();

    /// <summary>Off: it keeps still under the finger, as a large area does.</summary>
    public bool Springs { get; set; } = true;

    /// <summary>Each click counts, also the second one of a double click: for arrows, plus and minus,
    /// and whatever leads on to the next.</summary>
    public bool Steps { get; set; }

    /// <summary>Off: grey, and no taps.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (!value) Release();
            ShowState();
        }
    } = true;

    /// <summary>Looks as if it were off, and still takes taps, to say why.</summary>
    public bool LooksOff
    {
        get;
        set
        {
            field = value;
            ShowState();
        }
    }

    /// <summary>What code does on a tap: it may set, add to and empty this list. The view's own handler stays.</summary>
    public Action? Clicked { get; set; }
    /// <summary>What the view says that a tap does.</summary>
    public Action? ClickedInView { get; set; }

    /// <summary>As a finger would, if the button can be tapped.</summary>
    public void Click()
    {
        if (!Interactable || !IsRunning) return;
        World.Service<Taps>().Raise(this);
        ClickedInView?.Invoke();
        Clicked?.Invoke();
        OnClicked();
    }

    protected virtual void OnClicked() { }

    public void OnPointerClick(PointerEvent e) => Click();

    public void OnPointerDown(PointerEvent e)
    {
        if (!Interactable) return;
        _down = true;
        ShowState();
        Spring(PressedScale, PressSeconds, Eases.OutQuad);
    }

    public void OnPointerUp(PointerEvent e) => Release();

    protected override void OnDisabled()
    {
        _motion?.Stop();
        _scale = 1;
        _down = false;
        ShowState();
    }

    private void Release()
    {
        if (!_down) return;
        _down = false;
        ShowState();
        if (IsRunning) Spring(1, ReleaseSeconds, Eases.OutBack);
    }

    private void Spring(float to, float seconds, Ease ease)
    {
        _motion?.Stop();
        if (!Springs) return;
        float from = _scale;
        _motion = Object.Tween(seconds, t => _scale = float.Lerp(from, to, t), ease, real: true);
    }

    private void ShowState()
    {
        var face = Faces.Normal;
        if (IsOff) face = Faces.Disabled ?? face;
        else if (_down) face = Faces.Pressed ?? face;
        if (face != null) Target?.Sprite = face;
    }

    private bool IsOff => !Interactable || LooksOff;

    protected internal override void Before(Painter p)
    {
        bool isGreyed = IsOff && Faces.Disabled == null;
        p.Push(look: isGreyed ? Looks.Grey : null);
        p.PushScale(Box.PointAt(new(.5f)), _scale);
    }

    protected internal override void After(Painter p)
    {
        p.Pop();
        p.Pop();
    }
}

/// <summary>Told of every tap on a button of this world: the place for the sound that all buttons share.</summary>
public sealed class Taps
{
    public event Action<Button>? Tapped;
    internal void Raise(Button button) => Tapped?.Invoke(button);
}
