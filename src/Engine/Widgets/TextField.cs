/*
 * Edits a single line of text with caret, selection, clipboard and input method support, and draws
 * it. Typed, pasted and deleted text goes through Insert, while code sets Text; both filter with
 * Allowed and report through Tell. Signs still being composed stay outside the stored text and are
 * only spliced in at the caret by Shown, from which every layout is made. Draw also settles the
 * sideways shift, which CaretPoint and IndexAt then use to turn between text and screen positions.
 */
using System.Globalization;
using System.Numerics;
using System.Text;
using SkiaSharp;

namespace Vantor.Engine;

public enum TextKind { Any, Digits, Address, Password }

/// <summary>One line that the player types. Korean, Japanese and Chinese signs show underlined while they are composed.
/// A child text is the hint that an empty field shows.</summary>
public class TextField : Graphic, ITextTarget, IPointerDown, IBeginDrag, IDrag, IPointerClick
{
    /// <summary>
    /// The first byte is alpha: 0x80 lets about half of what lies behind shine through.
    /// </summary>
    private static readonly SKColor SelectionColor = new(0x80b7a6ff);

    private string _text = "";
    /// <summary>
    /// Listeners don't hear of these signs: they join _text when OnText brings the finished ones,
    /// and are dropped when the focus changes.
    /// </summary>
    [NotCloned] private string _composed = "";
    /// <summary>
    /// _caret and _anchor count chars in _text and are equal when nothing is selected; _anchor is
    /// the end that stays put while a selection grows. _composedCaret counts from _caret into
    /// _composed.
    /// </summary>
    [NotCloned] private int _caret, _anchor, _composedCaret;
    /// <summary>How far the text is moved to the left to keep the caret in sight.</summary>
    [NotCloned] private float _shift;
    /// <summary>
    /// Negative infinity makes the time since the last Enter infinite, so the first press is not
    /// taken for a repeated one.
    /// </summary>
    [NotCloned] private double _shownSince, _enteredAt = double.NegativeInfinity;

    public TextStyle Letters { get; set; } = new();
    public TextKind Kind { get; set; }
    /// <summary>The most signs it takes; 0 for any number.</summary>
    public int MaxLength { get; set; }
    public bool Interactable { get; set; } = true;
    public Padding Padding { get; set; } = new(14, 0, 14, 0);

    public Action<string>? Changed { get; set; }
    public Action<string>? ChangedInView { get; set; }
    /// <summary>The window is there to be written in: it has the cursor as soon as it is seen,
    /// and Escape means the window.</summary>
    public bool IsAwaited { get; set; }
    /// <summary>What Enter presses: the first of these that a finger could press now.</summary>
    public List<Button> Enters { get; set; } = [];
    /// <summary>Enter was pressed.</summary>
    public Action<string>? Submitted { get; set; }
    public Action<string>? SubmittedInView { get; set; }

    public string Text
    {
        get => _text;
        set
        {
            // The whole text is replaced, so nothing counts as already there. Null becomes empty.
            value = Allowed(value ?? "", already: 0);
            // Compared after filtering, so a listener that writes the same text back starts no
            // endless round of calls.
            if (value == _text) return;
            _text = value;
            // The caret keeps its place or falls back to the new end, and the selection goes: with
            // the caret at 5, setting "abc" puts both at 3. This comes before Tell, so listeners
            // find indexes that fit the text.
            _caret = _anchor = Math.Min(_caret, value.Length);
            Tell();
        }
    }

    public bool IsFocused => HasObject && World.Input.Focus == this;
    public int Caret { get => _caret; set => _caret = _anchor = Math.Clamp(value, 0, _text.Length); }
    public (int Start, int End) Selection => (Math.Min(_caret, _anchor), Math.Max(_caret, _anchor));

    public void Focus() => World.Input.Focus = this;
    public void SelectAll()
    {
        _anchor = 0;
        _caret = _text.Length;
    }

    /// <summary>Where the caret stands on the screen: input methods open their list of signs there.</summary>
    public Vector2 CaretPoint
    {
        get
        {
            // Uses the shift that the last Draw left. PointAt wants a share of the width, hence
            // the division, and the Max keeps a box without width from dividing by zero.
            float x = Padding.Left - _shift + Layout().CaretAt(_caret + _composedCaret).X;
            return Box.PointAt(new(x / MathF.Max(1, Box.Width), 0));
        }
    }

    // ---- typing ----

    public void OnText(string text)
    {
        // The finished text takes the place of the composed signs; if they stayed, both would be
        // drawn.
        DropComposed();
        Insert(text);
    }

    private void DropComposed()
    {
        _composed = "";
        _composedCaret = 0;
    }

    public void OnTextEditing(string composed, int caret)
    {
        if (!Interactable) return;
        // Composing replaces the selection as typing does, and inserting nothing deletes it. Caret
        // and anchor are then equal, so Shown can splice the signs in at one point.
        if (composed.Length > 0) Insert("");
        _composed = composed;
        _composedCaret = Math.Clamp(caret, 0, composed.Length);
        Wake();
    }

    public virtual void OnKey(KeyPress key)
    {
        // While signs are composed, the keys belong to the input method.
        if (_composed.Length > 0) return;

        var (start, end) = Selection;
        bool isSelected = start != end;
        // Without Shift an arrow leaves the selection by its own side: with 2 to 5 selected, Left
        // goes to 2 and Right to 5, wherever the caret stood.
        bool leavesSelection = isSelected && !key.Shift;
        switch (key.Key)
        {
            case Key.Left:
                MoveTo(leavesSelection ? start : Previous(_caret, wholeWord: key.Control), select: key.Shift);
                break;
            case Key.Right:
                MoveTo(leavesSelection ? end : Next(_caret, wholeWord: key.Control), select: key.Shift);
                break;
            case Key.Home:
                MoveTo(0, select: key.Shift);
                break;
            case Key.End:
                MoveTo(_text.Length, select: key.Shift);
                break;

            case Key.Backspace:
                // With nothing selected, the sign or word before the caret is selected first, and
                // Insert then deletes it. At the beginning Previous gives 0, the selection stays
                // empty and Insert changes nothing.
                if (!isSelected) _anchor = Previous(_caret, wholeWord: key.Control);
                Insert("");
                break;
            case Key.Delete:
                if (!isSelected) _anchor = Next(_caret, wholeWord: key.Control);
                Insert("");
                break;

            case Key.A when key.Control:
                SelectAll();
                break;
            // The condition holds for both keys: a password is neither copied nor cut.
            case Key.C or Key.X when key.Control && isSelected && Kind != TextKind.Password:
                World.Device.WriteClipboard(_text[start..end]);
                if (key.Key == Key.X) Insert("");
                break;
            case Key.V when key.Control:
                // Pasted text passes the same filter as typed text, so line breaks are dropped and
                // what exceeds MaxLength is cut off.
                Insert(World.Device.ReadClipboard());
                break;

            // A held key matches no case here, so it submits once.
            case Key.Enter when !key.Repeated:
                Enter();
                break;
            case Key.Escape:
                World.Input.Focus = null;
                if (IsAwaited) World.Input.GoBack();
                break;
        }
    }

    private void Enter()
    {
        // Pressed twice it counts once, like a double click: nobody has read yet what the first time brought.
        if (World.Clock.RealTime - _enteredAt <= Attention.Glance) return;
        // Set by an accepted press alone: a press that came too soon does not lengthen the wait.
        _enteredAt = World.Clock.RealTime;
        SubmittedInView?.Invoke(_text);
        Submitted?.Invoke(_text);
        // The buttons are checked after the listeners ran, so what those changed on the screen
        // already counts.
        Enters.Find(CanBePressed)?.Click();
    }

    /// <summary>
    /// A button must be running, enabled and not look off, and a touch on its middle must reach it.
    /// One that is covered by something else there is passed over.
    /// </summary>
    private bool CanBePressed(Button button)
    {
        if (button is not { IsRunning: true, Interactable: true, LooksOff: false }) return false;
        var hit = World.Hit(button.Box.PointAt(new(.5f)))?.Object;
        return PointerInput.Nearest<IPointerClick>(hit) == button.Object;
    }

    private void MoveTo(int index, bool select)
    {
        // When selecting, the anchor stays behind, and the selection spans from it to the new
        // caret.
        _caret = index;
        if (!select) _anchor = index;
        Wake();
    }

    // A sign can be several chars: a flag, or a letter with its accent.
    private int Next(int from, bool wholeWord)
    {
        // GetNextTextElementLength needs an index inside the text, so the end is handled first.
        if (from >= _text.Length) return _text.Length;
        if (!wholeWord) return from + StringInfo.GetNextTextElementLength(_text, from);
        while (from < _text.Length && _text[from] != ' ') from++;
        while (from < _text.Length && _text[from] == ' ') from++;
        // A word step passes the rest of the word and the spaces after it: in "ab  cd" it goes
        // from 0 to 4.
        return from;
    }

    /// <summary>
    /// Signs are measured forwards, so this walks from the beginning and keeps the last start
    /// before the given index. In "ab cd" by words from 5, the starts are 0 and 3, and the result
    /// is 3. From 0 it stays 0.
    /// </summary>
    private int Previous(int from, bool wholeWord)
    {
        int before = 0;
        for (int i = 0; i < from; i = Next(i, wholeWord)) before = i;
        return before;
    }

    /// <summary>
    /// Replaces the selection, or inserts at the caret when there is none; empty text deletes. If
    /// the filter leaves nothing of the text, a selection is still deleted.
    /// </summary>
    private void Insert(string text)
    {
        if (!Interactable) return;
        var (start, end) = Selection;
        // What is about to be replaced makes room: with MaxLength 10, a full field and 3 chars
        // selected, 7 count as present and 3 may come in.
        text = Allowed(text, _text.Length - (end - start));
        Wake();
        if (text.Length == 0 && start == end) return;
        _text = string.Concat(_text.AsSpan(0, start), text, _text.AsSpan(end));
        _caret = _anchor = start + text.Length;
        Tell();
    }

    private string Allowed(string text, int already)
    {
        // Goes by runes rather than chars, so that both halves of a surrogate pair are judged as
        // one.
        var allowed = string.Concat(text.EnumerateRunes().Where(IsAllowed).Select(rune => rune.ToString()));
        if (MaxLength <= 0) return allowed;

        int room = MaxLength - already;
        int fits = 0;
        // Room is counted in chars, but the cut falls between whole signs: two emoji of 2 chars
        // each in a room of 3 leave one. With no room, the first sign already ends the loop.
        while (fits < allowed.Length)
        {
            int next = fits + StringInfo.GetNextTextElementLength(allowed, fits);
            if (next > room) break;
            fits = next;
        }
        return allowed[..fits];
    }

    /// <summary>
    /// Control characters are refused for every kind. Digits are the ASCII ones alone, and an
    /// address takes visible ASCII without spaces.
    /// </summary>
    private bool IsAllowed(Rune rune) => !Rune.IsControl(rune) && Kind switch
    {
        TextKind.Digits => rune.Value is >= '0' and <= '9',
        TextKind.Address => rune.Value is > ' ' and < 127,
        _ => true,
    };

    private void Tell()
    {
        ShowHint();
        ChangedInView?.Invoke(_text);
        Changed?.Invoke(_text);
    }

    // ---- focus and pointer ----

    public virtual void OnFocus(bool focused)
    {
        // Signs not yet finished are discarded, not inserted, whether the focus comes or goes.
        DropComposed();
        if (!focused) _anchor = _caret;
        Wake();
    }

    protected override void OnEnabled()
    {
        ShowHint();
        if (IsAwaited) Focus();
    }

    protected override void OnDisabled()
    {
        // Another field may hold the focus by now, and must keep it.
        if (IsFocused) World.Input.Focus = null;
    }

    private void ShowHint()
    {
        if (!HasObject) return;
        var hint = Object.Children.FirstOrDefault(child => child.Get<Label>() != null);
        // Composed signs count as well, or the hint would lie beneath them.
        hint?.SetActive(_text.Length + _composed.Length == 0);
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (!Interactable) return;
        Focus();
        MoveTo(IndexAt(e.Point), select: false);
    }

    public void OnBeginDrag(PointerEvent e) { }
    public void OnDrag(PointerEvent e)
    {
        // The anchor stays where the press put it, so dragging selects from there.
        if (IsFocused) MoveTo(IndexAt(e.Point), select: true);
    }

    public void OnPointerClick(PointerEvent e) { }

    private int IndexAt(Vector2 point)
    {
        // Undoes the translation in Draw. FromWorld counts from the pivot: in a box 200 wide with
        // its pivot at .5, a point at -86 gives -86 + 100 - 14 = 0 with no shift, the beginning of
        // the text.
        float x = Box.FromWorld(point).X + Box.Width * Box.Pivot.X - Padding.Left + _shift;
        // The layout also holds composed signs, so its index can lie beyond the stored text.
        return Math.Clamp(Layout().IndexAt(x, 0), 0, _text.Length);
    }

    // ---- drawing ----

    /// <summary>The caret is seen at once, and blinks from now on.</summary>
    private void Wake()
    {
        if (HasObject) _shownSince = World.Clock.RealTime;
        ShowHint();
    }

    private string Shown()
    {
        // One dot for each char keeps the indexes of the layout equal to those of the text.
        if (Kind == TextKind.Password) return new string('●', _text.Length + _composed.Length);
        return _composed.Length == 0 ? _text : _text.Insert(_caret, _composed);
    }

    /// <summary>What is shown as one line: in the middle of the height, where one is given.</summary>
    private TextLayout Layout(float height = float.PositiveInfinity) =>
        Fonts.Of(World).Layout(Shown(), Letters, new(Height: height, Align: Spot.Left, Wraps: false, Plain: true));

    protected internal override void Draw(Painter p)
    {
        var size = Box.Size;
        var layout = size.Y > 0 ? Layout(size.Y) : Layout();
        bool focused = IsFocused;
        float room = size.X - Padding.Across;
        // The shift below moves no further than the caret needs: with a room of 100 and the caret
        // at 150, it rises from 0 to 52 and the caret stands at 98.
        float caret = layout.CaretAt(_caret + _composedCaret).X;
        // The caret stays in sight; without focus the text shows its beginning.
        _shift = focused ? Math.Clamp(_shift, MathF.Max(0, caret - room + 2), caret) : 0;

        var canvas = p.Canvas;
        canvas.Save();
        // The clip is set before the translation, so it stays with the box while the text slides.
        // The 2 extra on each side spare the caret, which reaches 1 beyond its position.
        canvas.ClipRect(new(Padding.Left - 2, 0, size.X - Padding.Right + 2, size.Y));
        canvas.Translate(Padding.Left - _shift, 0);

        float height = Letters.Size * 1.25f;
        // The strip for caret and selection is centred: letters of 20 in a height of 60 give a
        // strip of 25, from 17.5 to 42.5.
        float top = (size.Y - height) / 2;
        float bottom = top + height;
        var ink = p.Paint(Letters.Color);
        var (start, end) = Selection;
        // Drawn before the letters, so that it lies behind them.
        if (start != end) canvas.DrawRect(new(X(start), top, X(end), bottom), p.Paint(SelectionColor));
        layout.Draw(canvas, 0, 0, Letters, color: null, p.Alpha, (Look ?? p.Look)?.Filter);
        if (_composed.Length > 0) canvas.DrawRect(new(X(_caret), bottom, X(_caret + _composed.Length), bottom + 1.5f), ink);

        // It blinks once a second.
        bool showsCaret = focused && (World.Clock.RealTime - _shownSince) % 1 < .55;
        if (showsCaret) canvas.DrawRect(new(caret - 1, top, caret + 1, bottom), ink);
        canvas.Restore();

        float X(int index) => layout.CaretAt(index).X;
    }
}
