using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>A list or grid of any length with just enough rows to fill the screen. Rows that leave one end come back at the other, filled anew.
/// Set <see cref="OnFill"/>, then call <see cref="InitData"/> with the number of items; it is asked for each item that comes into sight.
/// In a view it stands on a Scroll element whose first child is the row.</summary>
public sealed class InfiniteScroll : Component, ISizeAware
{
    public enum Direction { Top = 0, Bottom = 1, Left = 2, Right = 3 }
    public enum ItemAnimation { None = 0, ScaleX = 1 }

    private const float ITEM_INIT_DATA_DELAY = .08f, ITEM_ANIMATION_DURATION = .1f, SCROLL_DURATION = .25f;
    private const double UPDATE_TIME_DIFF = .5;

    // ---- what a view or a screen sets ----

    public event Action<SceneObject>? OnCreateItem;
    [NotCloned] private Action<int, ScrollItem>? _onFill;
    [NotCloned] private Action<ScrollItem>? _onClick;
    [NotCloned] private Action? _onComplete;
    public Action<int, ScrollItem>? OnFill { get => _onFill; set => _onFill = value; }
    public Action<ScrollItem>? OnClick { get => _onClick; set => _onClick = value; }
    public Action? OnComplete { get => _onComplete; set => _onComplete = value; }

    /// <summary>The row that is copied; the first child unless another is named.</summary>
    public SceneObject? Row { get; set; }
    public ItemAnimation DefaultAnimation { get; set; } = ItemAnimation.ScaleX;
    /// <summary>The rows of a first fill appear one after the other.</summary>
    public bool AsyncInitialization { get; set; } = true;
    public int TopPadding { get; set; } = 10;
    public int BottomPadding { get; set; } = 10;
    public int LeftPadding { get; set; } = 10;
    public int RightPadding { get; set; } = 10;
    public int ItemSpacing { get; set; } = 2;
    /// <summary>Spare lines of rows beyond what the screen holds.</summary>
    public int AdditionalItemCount { get; set; } = 1;
    /// <summary>0 vertical, any other value horizontal.</summary>
    public int Type { get; set; }
    public Vector2 GridItemSpacing { get; set; }
    public bool UseGridLayout { get; set; }
    /// <summary>Items that do not fill one line of the grid stand in its middle.</summary>
    public bool CentersFew { get; set; }

    [NotCloned] private ScrollArea _scroll = null!;
    [NotCloned] private SceneObject? _content;
    [NotCloned] private readonly List<ScrollItem> _views = [];
    /// <summary>The data line that each line of rows shows now, or -1.</summary>
    [NotCloned] private int[] _lineOf = [];
    [NotCloned] private int _count, _gridItemCount;
    [NotCloned] private Vector2 _itemSize;
    [NotCloned] private float _itemStartPos;
    [NotCloned] private double _lastMoveTime = double.MinValue;
    [NotCloned] private Routine? _fill;
    [NotCloned] private bool _complete;

    public int ItemCount => _count;
    public bool IsVertical => Type == 0;
    public bool CheckInitComplete() => _complete;
    public int _viewCount => _views.Count;
    public List<ScrollItem> GetScrollItems() => [.. _views];

    /// <summary>How far the list is scrolled, from its start.</summary>
    public float ContentPosition
    {
        get => _content == null ? 0 : IsVertical ? _content.Box.Y : -_content.Box.X;
        private set { if (IsVertical) _content!.Box.Y = value; else _content!.Box.X = -value; }
    }

    // ---- measures: every line is as long as the row ----

    private float Along(Vector2 v) => IsVertical ? v.Y : v.X;
    private float Across(Vector2 v) => IsVertical ? v.X : v.Y;
    private float Viewport => Along(_scroll.Viewport.Size);
    private int LineSize => (int)Along(_itemSize);
    private float Spacing => UseGridLayout ? Along(GridItemSpacing) : ItemSpacing;
    private float Step => LineSize + Spacing;
    private int LineCount => (_count + GridItemCount - 1) / GridItemCount;
    private int ViewLines => _views.Count / GridItemCount;

    /// <summary>The distance of a line from the start of the content.</summary>
    internal float LinePosition(int line) => (IsVertical ? TopPadding : LeftPadding) + line * Step;
    internal float ContentLength => LineCount * Step - (LineCount > 0 ? Spacing : 0) + (IsVertical ? TopPadding + BottomPadding : LeftPadding + RightPadding);

    /// <summary>Items side by side in a line.</summary>
    public int GridItemCount
    {
        get
        {
            if (!UseGridLayout) return 1;
            if (_gridItemCount > 0 || _content == null) return Math.Max(1, _gridItemCount);
            float room = Across(_scroll.Viewport.Size), size = Across(_itemSize), gap = Across(GridItemSpacing);
            return _gridItemCount = Math.Clamp((int)((room + gap + .01f) / (size + gap)), 1, 100);
        }
    }

    private void Setup()
    {
        if (_content != null) return;
        _scroll = Object.GetOrAdd<ScrollArea>();
        (_scroll.Vertical, _scroll.Horizontal) = (IsVertical, !IsVertical);
        Row ??= Object.Children.Count > 0 ? Object.Children[0] : throw new InvalidOperationException($"the list '{Object.Path}' has no row");
        var content = _scroll.Content;
        if (content == null || content == Row)
        {
            content = new SceneObject("Content", Row.Parent ?? Object);
            _scroll.Content = content;
        }
        var box = content.Box;
        if (IsVertical) { box.AnchorMin = new(0, 1); box.AnchorMax = new(1, 1); box.Pivot = new(.5f, 1); }
        else { box.AnchorMin = new(0, 0); box.AnchorMax = new(0, 1); box.Pivot = new(0, .5f); }
        box.Position = box.SizeDelta = Vector2.Zero;
        _itemSize = Row.Box.Size;
        if (_itemSize.X <= 0 || _itemSize.Y <= 0)
        {
            var (min, max) = Row.Box.Bounds(true);
            _itemSize = max - min;
        }
        Row.SetActive(false);
        _content = content;
    }

    // ---- filling ----

    /// <summary>Shows this many items from the start of the list. A first setting lets the rows appear one after the other.</summary>
    public void InitData(int count, bool firstSetting)
    {
        Setup();
        _fill?.Stop(); // an older fill must not write old rows over the new ones
        RecycleAll();
        if (count == 0) return;
        _count = count;
        CreateViews();
        SetLength();
        if (firstSetting && AsyncInitialization && Object.IsActive) { _fill = Run(FillOneByOne(), "Fill"); return; }
        FillVisible(firstSetting);
        Completed();
    }

    private IEnumerator FillOneByOne()
    {
        for (int line = 0; line < ViewLines && line < LineCount; line++)
            for (int column = 0; column < GridItemCount; column++)
            {
                if (!Place(line, column, animate: true)) continue;
                _lineOf[line] = line;
                if (UseGridLayout) yield return null; else yield return Wait.Seconds(ITEM_INIT_DATA_DELAY);
            }
        Completed();
    }

    private void Completed()
    {
        foreach (var view in _views) if (view.Object.ActiveSelf) view.RefreshCanvasVX();
        _complete = true;
        OnComplete?.Invoke();
    }

    private void CreateViews()
    {
        if (_views.Count > 0 && _views[0].Alive() != null) return;
        _views.Clear();
        int lines = (int)MathF.Ceiling(MathF.Max(Along(Box.Size), Viewport) / Math.Max(1, Step)) + 1 + AdditionalItemCount;
        for (int i = 0; i < lines * GridItemCount; i++)
        {
            var o = Row!.Clone(_content);
            o.SetActive(false);
            if (UseGridLayout) { o.Box.Anchor(new(0, 1)); o.Box.Pivot = new(0, 1); o.Box.SizeDelta = _itemSize; }
            else if (IsVertical) { o.Box.AnchorMin = new(0, 1); o.Box.AnchorMax = new(1, 1); o.Box.Pivot = new(.5f, 1); o.Box.SizeDelta = new(0, LineSize); }
            else { o.Box.AnchorMin = new(0, 0); o.Box.AnchorMax = new(0, 1); o.Box.Pivot = new(0, .5f); o.Box.SizeDelta = new(LineSize, 0); }
            OnCreateItem?.Invoke(o);
            var view = o.Get<ScrollItem>() ?? throw new InvalidOperationException($"the row of '{Object.Path}' has no ScrollItem");
            view.OnClick += OnItemClick;
            view.OnClick += item => OnClick?.Invoke(item);
            _views.Add(view);
        }
        _lineOf = new int[lines];
        Array.Fill(_lineOf, -1);
    }

    private void SetLength()
    {
        _content!.Box.SizeDelta = IsVertical ? new(0, ContentLength) : new(ContentLength, 0);
        int columns = CentersFew ? Math.Min(GridItemCount, _count) : GridItemCount;
        float used = Across(_itemSize) * columns + Across(GridItemSpacing) * (columns - 1);
        _itemStartPos = UseGridLayout ? (Across(_scroll.Viewport.Size) - used) / 2 : 0;
    }

    /// <summary>Fills one row object with the item that belongs there; hides it and says false when the list ends before it.</summary>
    private bool Place(int line, int column, bool animate = false)
    {
        var view = _views[line % ViewLines * GridItemCount + column];
        int index = line * GridItemCount + column;
        if (index >= _count) { view.Object.SetActive(false); return false; }
        float along = LinePosition(line), across = _itemStartPos + column * (Across(_itemSize) + Across(GridItemSpacing));
        view.Box.Position = !UseGridLayout ? IsVertical ? new(0, -along) : new(along, 0) : IsVertical ? new(across, -along) : new(along, -across);
        view.Object.SetActive(true);
        try { OnFill?.Invoke(index, view); }
        catch (Exception e) { Log.Error($"item {index} of '{Object.Path}'", e); }
        view.Box.Scale = Row!.Box.Scale;
        if (animate && DefaultAnimation == ItemAnimation.ScaleX)
        {
            view.Box.Scale = new(0, Row!.Box.Scale.Y);
            view.Object.ScaleTo(Row!.Box.Scale, ITEM_ANIMATION_DURATION);
        }
        return true;
    }

    // Rows move only when lines came into sight; after a jump all of them at once, so that no frame shows a gap.
    private void FillVisible(bool animate = false)
    {
        int first = Math.Clamp((int)((ContentPosition - LinePosition(0)) / Step), 0, Math.Max(0, LineCount - ViewLines));
        for (int line = first; line < first + ViewLines; line++)
        {
            int at = line % ViewLines;
            if (_lineOf[at] == line) continue;
            _lineOf[at] = line;
            for (int column = 0; column < GridItemCount; column++) Place(line, column, animate);
        }
    }

    protected override void OnLateFrame()
    {
        if (_count == 0) return;
        if (_fill is null or { IsDone: true }) FillVisible();
        else if (ContentPosition > Step) FillRest(); // whoever scrolls already must not meet gaps
    }

    // Hidden in the middle of its first fill, the list completes it when it is shown again.
    protected override void OnEnabled() { if (_count > 0 && !_complete && _fill != null) FillRest(); }

    /// <summary>Ends a fill that was under way. Its last line may lack some columns, so all are filled.</summary>
    private void FillRest()
    {
        _fill?.Stop();
        Array.Fill(_lineOf, -1);
        FillVisible();
        Completed();
    }

    public void OnSizeChanged() { if (_content != null && _views.Count > 0) SetLength(); }

    // ---- what screens ask of a filled list ----

    /// <summary>Fills every row in sight again: the data behind it changed.</summary>
    public void UpdateVisible()
    {
        if (_count == 0) return;
        for (int at = 0; at < _lineOf.Length; at++)
            if (_lineOf[at] >= 0) for (int column = 0; column < GridItemCount; column++) Place(_lineOf[at], column);
    }

    /// <summary>Scrolls to a line as soon as the list is filled, with the one before it still in sight. A line that the first screen shows leaves the list where it is.</summary>
    public void SetVerticalTargetPos(int index)
    {
        Run(Move());
        IEnumerator Move()
        {
            while (!_complete) yield return null;
            if (LinePosition(index) + LineSize <= Viewport) yield break;
            ScrollTo(LinePosition(index - 1) + BottomPadding);
        }
    }

    private void ScrollTo(float position)
    {
        _scroll.Velocity = Vector2.Zero;
        ContentPosition = Math.Clamp(position, 0, Math.Max(0, ContentLength - Viewport));
        FillVisible();
    }

    /// <summary>Shows the items from this one on.</summary>
    public void MoveToData(int index)
    {
        if (UseGridLayout) Log.Error("Not Impl!");
        else if (_count > 0) ScrollTo(LinePosition(index) - LinePosition(0));
    }

    /// <summary>One item has left the data: those behind it move up.</summary>
    public void Recycle(int index)
    {
        if (UseGridLayout) { Log.Error("Not Impl!"); return; }
        if (index < 0 || index >= _count) return;
        _count--;
        FillAgain();
    }

    /// <summary>Makes all rows anew, for a changed row template.</summary>
    public void RefreshViews()
    {
        foreach (var view in _views) view.Object.Destroy();
        _views.Clear();
        if (_count == 0) return;
        CreateViews();
        FillAgain();
    }

    private void FillAgain()
    {
        SetLength();
        foreach (var view in _views) view.Object.SetActive(false);
        Array.Fill(_lineOf, -1);
        ScrollTo(ContentPosition);
    }

    /// <summary>Takes new items at one end; what is in sight stays in its place.</summary>
    public void ApplyDataTo(int count, int newCount, Direction direction)
    {
        if (UseGridLayout) { Log.Error("Not Impl!"); return; }
        if (_views.Count == 0 || _views.Count >= count) { InitData(count, true); return; }
        bool atEnd = ContentPosition + Viewport >= ContentLength - Step;
        _count = count;
        SetLength();
        Array.Fill(_lineOf, -1);
        if (direction is Direction.Top or Direction.Left) ContentPosition += newCount * Step;
        else if (atEnd) ContentPosition = Math.Max(0, ContentLength - Viewport);
        FillVisible();
    }

    /// <summary>Glides to one end; more often than twice a second is ignored.</summary>
    public void MoveToSide(Direction direction)
    {
        if (UseGridLayout) { Log.Error("Not Impl!"); return; }
        if (_content == null || World.Clock.RealTime - _lastMoveTime < UPDATE_TIME_DIFF) return;
        _lastMoveTime = World.Clock.RealTime;
        float from = ContentPosition, to = direction is Direction.Top or Direction.Left ? 0 : Math.Max(0, ContentLength - Viewport);
        Object.Tween(SCROLL_DURATION, t => ContentPosition = from + (to - from) * t);
    }

    /// <summary>Empties the list; its rows wait for the next data.</summary>
    public void RecycleAll()
    {
        _count = 0;
        _complete = false;
        Array.Fill(_lineOf, -1);
        foreach (var view in _views) view.Object.SetActive(false);
        if (_content == null) return;
        _scroll.Velocity = Vector2.Zero;
        ContentPosition = 0;
    }

    public void OnItemClick(ScrollItem clicked)
    {
        foreach (var view in _views) if (view.Object.ActiveSelf) view.OnItemSelect(view == clicked);
    }
}
