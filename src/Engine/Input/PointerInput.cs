using System.Numerics;

namespace Vantor.Engine;

public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }
public interface IPointerExit { void OnPointerExit(PointerEvent e); }
public interface IPointerDown { void OnPointerDown(PointerEvent e); }
public interface IPointerUp { void OnPointerUp(PointerEvent e); }
public interface IPointerClick { void OnPointerClick(PointerEvent e); }
/// <summary>Told at the press already, before anyone knows whether it becomes a drag:
/// the moment to stop a list that still rolls.</summary>
public interface IPotentialDrag { void OnPotentialDrag(PointerEvent e); }
public interface IBeginDrag { void OnBeginDrag(PointerEvent e); }
public interface IDrag { void OnDrag(PointerEvent e); }
public interface IEndDrag { void OnEndDrag(PointerEvent e); }
public interface IScroll { void OnScroll(PointerEvent e); }

/// <summary>What happened to the pointer. Points are canvas units around the middle of the screen, y up.</summary>
public sealed class PointerEvent
{
    public Vector2 Point { get; internal set; }
    public Vector2 Delta { get; internal set; }
    public Vector2 PressPoint { get; internal set; }
    public Vector2 Scroll { get; internal set; }
    public bool IsDragging { get; internal set; }
    /// <summary>The press ends, and nobody let go: what is held goes back, and nothing was tapped.</summary>
    public bool IsGivenUp { get; internal set; }
    /// <summary>The front-most object under the pointer.</summary>
    public SceneObject? Over { get; internal set; }
    /// <summary>The object that took the press, and the one that is dragged.</summary>
    public SceneObject? Pressed { get; internal set; }
    public SceneObject? Dragged { get; set; }
}

public enum PointerKind { Down, Move, Up, Scroll }

public enum Key
{
    None, Escape, Enter, Tab, Backspace, Delete,
    Left, Right, Up, Down, Home, End, PageUp, PageDown,
    A, C, V, X, Z, Backquote,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}

public readonly record struct KeyPress(Key Key, bool Shift = false, bool Control = false, bool Repeated = false);

/// <summary>Whoever takes typed text. <see cref="OnTextEditing"/> shows signs that are still being composed.</summary>
public interface ITextTarget
{
    void OnText(string text);
    void OnTextEditing(string composed, int caret);
    void OnKey(KeyPress key);
    void OnFocus(bool focused);
}

/// <summary>One pointer and one keyboard. Events are handed in from the window or a script,
/// and take effect with the next frame, in order.</summary>
public sealed class PointerInput
{
    /// <summary>How far a press may wander before it is a drag.</summary>
    public const float DragThreshold = 10;

    private readonly World _world;
    private readonly Queue<Action> _events = [];
    private readonly PointerEvent _pointer = new();
    private readonly List<SceneObject> _hovered = [], _now = [];
    private readonly Attention _attention;

    /// <summary>What the press may click, and whether it still is a click: a drag is none.</summary>
    private SceneObject? _clickTarget;
    private bool _clickable;
    /// <summary>Where a press began that <see cref="Attention"/> refused: it may still become a drag.</summary>
    private Vector2? _heldBack;

    internal PointerInput(World world) => (_world, _attention) = (world, new(world));

    public Vector2 Point => _pointer.Point;
    public bool IsDown { get; private set; }
    /// <summary>True in the frame in which the pointer was let go, whoever took it.
    /// The second half of a double click is no touch of its own.</summary>
    public bool WasReleased { get; private set; }
    /// <summary>True in the frame in which the back key went down and no text field used it.</summary>
    public bool BackPressed { get; private set; }

    /// <summary>True in the frame in which Enter went down and no text field used it.</summary>
    public bool EnterPressed { get; private set; }

    public event Action<KeyPress>? KeyPressed;

    /// <summary>Who receives typed text now.</summary>
    public ITextTarget? Focus
    {
        get => _focus;
        set
        {
            if (_focus == value) return;
            var old = _focus;
            _focus = value;
            old?.OnFocus(false);
            value?.OnFocus(true);
        }
    }

    private ITextTarget? _focus;

    /// <summary>Hands in a pointer event at a place on the screen, in canvas units.</summary>
    public void Push(PointerKind kind, Vector2 point, Vector2 scroll = default) =>
        _events.Enqueue(() => Handle(kind, point, scroll));

    public void PushPixel(PointerKind kind, Vector2 pixel, Vector2 scroll = default) =>
        _events.Enqueue(() => Handle(kind, _world.FromPixel(pixel), scroll));

    public void Push(KeyPress key) => _events.Enqueue(() => Handle(key));
    public void PushText(string text) => _events.Enqueue(() => _focus?.OnText(text));
    public void PushTextEditing(string composed, int caret) => _events.Enqueue(() => _focus?.OnTextEditing(composed, caret));

    internal void Process()
    {
        if (_events.Count == 0)
        {
            // What lies under a resting pointer changes too: a closing popup uncovers buttons.
            Hover();
            return;
        }
        while (_events.TryDequeue(out var handle)) handle();
    }

    /// <summary>Does what the back key does.</summary>
    internal void GoBack() => BackPressed = true;

    internal void EndFrame() => WasReleased = BackPressed = EnterPressed = false;

    private void Handle(KeyPress key)
    {
        KeyPressed?.Invoke(key);
        if (_focus != null)
        {
            _focus.OnKey(key);
            return;
        }
        if (key.Repeated) return;
        if (key.Key == Key.Enter) EnterPressed = true;
        else if (key.Key == Key.Escape && _pointer.IsDragging) LetGo();
        else if (key.Key == Key.Escape) BackPressed = true;
    }

    private void Handle(PointerKind kind, Vector2 point, Vector2 scroll)
    {
        var e = _pointer;
        e.Delta = point - e.Point;
        e.Point = point;
        e.Scroll = scroll;
        if (kind != PointerKind.Up) Hover();
        switch (kind)
        {
            case PointerKind.Down: Press(e); break;
            case PointerKind.Move: Move(e); break;
            case PointerKind.Up: Release(e); break;
            case PointerKind.Scroll: Tell<IScroll>(Nearest<IScroll>(e.Over), h => h.OnScroll(e)); break;
        }
    }

    /// <summary>Whether a press at a point would count now: it would be no second half of a double click,
    /// and meets nothing that has just come up.</summary>
    public bool WouldCount(Vector2 point) => _attention.WouldCount(point, _world.Hit(point)?.Object);

    private void Press(PointerEvent e)
    {
        LetGo(); // a press while another one lasts: its end got lost outside of the window
        if (_attention.Press(e.Point, e.Over)) Take(e);
        else _heldBack = e.Point;
    }

    private void Take(PointerEvent e)
    {
        IsDown = true;
        e.PressPoint = e.Point;
        e.IsDragging = e.IsGivenUp = false;
        bool isBesideField = _focus is Component field && e.Over?.IsWithin(field.Object) != true;
        if (isBesideField) Focus = null;
        e.Pressed = Nearest<IPointerDown>(e.Over) ?? Nearest<IPointerClick>(e.Over);
        _clickTarget = Nearest<IPointerClick>(e.Over);
        _clickable = true;
        e.Dragged = Nearest<IDrag>(e.Over);
        Tell<IPointerDown>(Nearest<IPointerDown>(e.Over), h => h.OnPointerDown(e));
        Tell<IPotentialDrag>(e.Dragged, h => h.OnPotentialDrag(e));
    }

    private void Move(PointerEvent e)
    {
        if (_heldBack is { } start && Vector2.Distance(e.Point, start) >= DragThreshold) TakeLate(e, start);
        if (!IsDown || e.Dragged.Alive() == null) return;
        if (!e.IsDragging)
        {
            if (Vector2.Distance(e.Point, e.PressPoint) < DragThreshold) return;
            e.IsDragging = true;
            Tell<IBeginDrag>(e.Dragged, h => h.OnBeginDrag(e));
            if (_clickTarget != e.Dragged)
            {
                // The press became a drag of something around the button: the button springs back and will not click.
                Tell<IPointerUp>(e.Pressed, h => h.OnPointerUp(e));
                e.Pressed = null;
            }
            _clickable = false;
        }
        Tell<IDrag>(e.Dragged, h => h.OnDrag(e));
    }

    /// <summary>A press that did not count becomes a drag, where there is something to drag.</summary>
    private void TakeLate(PointerEvent e, Vector2 start)
    {
        _heldBack = null;
        var over = _world.Hit(start)?.Object;
        if (Nearest<IDrag>(over) == null) return;

        var now = e.Point;
        e.Point = start;
        e.Over = over;
        Take(e);
        e.Point = now;
    }

    private void Release(PointerEvent e)
    {
        _heldBack = null;
        if (!IsDown) return;
        if (!_clickable) _attention.Forget();   // after a drag the next press is no second half of a double click
        IsDown = false;
        WasReleased = !e.IsGivenUp;
        var under = _world.Hit(e.Point)?.Object;
        Tell<IPointerUp>(e.Pressed, h => h.OnPointerUp(e));
        bool isClick = _clickable && _clickTarget.Alive() != null && Nearest<IPointerClick>(under) == _clickTarget;
        if (isClick) Tell<IPointerClick>(_clickTarget, h => h.OnPointerClick(e));
        if (e.IsDragging) Tell<IEndDrag>(e.Dragged, h => h.OnEndDrag(e));
        e.Pressed = e.Dragged = _clickTarget = null;
        e.IsDragging = false;
        Hover();
    }

    /// <summary>Ends a press that nobody will let go any more: the window is no longer in front,
    /// or another one took the mouse.</summary>
    public void GiveUp() => _events.Enqueue(LetGo);

    private void LetGo()
    {
        _heldBack = null;
        if (!IsDown) return;
        _pointer.IsGivenUp = true;
        _clickable = false;
        Release(_pointer);
    }

    /// <summary>The pointer has left the window: nothing lies under it any more.</summary>
    public void Leave() => _events.Enqueue(() =>
    {
        var farAway = new Vector2(-1e5f);
        if (!IsDown) Handle(PointerKind.Move, farAway, scroll: default);
    });

    private void Hover()
    {
        _pointer.Over = _world.Hit(_pointer.Point)?.Object;
        _now.Clear();
        for (var o = _pointer.Over; o != null; o = o.Parent) _now.Add(o);
        if (_now.Count == _hovered.Count && (_now.Count == 0 || _now[0] == _hovered[0])) return;
        foreach (var o in _hovered.Except(_now).ToArray()) Tell<IPointerExit>(o, h => h.OnPointerExit(_pointer));
        foreach (var o in _now.Except(_hovered).ToArray()) Tell<IPointerEnter>(o, h => h.OnPointerEnter(_pointer));
        _hovered.Clear();
        _hovered.AddRange(_now);
    }

    /// <summary>The nearest object upwards that answers to this kind of event.</summary>
    public static SceneObject? Nearest<T>(SceneObject? from) where T : class
    {
        for (var o = from; o != null; o = o.Parent)
        {
            foreach (var c in o.Parts)
            {
                if (c is T and Component { Enabled: true }) return o;
            }
        }
        return null;
    }

    private static void Tell<T>(SceneObject? o, Action<T> call) where T : class
    {
        if (o.Alive() == null) return;
        foreach (var c in o!.Parts.ToArray())
        {
            if (c is not T handler || !c.Enabled || c.IsDestroyed) continue;
            try { call(handler); }
            catch (Exception e) { Log.Error($"{c.GetType().Name} on '{o.Path}'", e); }
        }
    }
}
