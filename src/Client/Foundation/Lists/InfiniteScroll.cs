using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>A list or grid of any length with just enough rows to fill the screen.
/// Rows that leave one end come back at the other, filled anew.
/// Set <see cref="OnFill"/>, then call <see cref="InitData"/> with the number of items; it is asked for each item that
/// comes into sight. In a view it stands on a Scroll element whose first child is the row.</summary>
public sealed class InfiniteScroll : Component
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
    /// <summary>Items that do not fill one line of the grid, or a list of single ones, stand in its middle.</summary>
    public bool CentersFew { get; set; }

    [NotCloned] private ScrollArea _scroll = null!;
    [NotCloned] private SceneObject? _content;
    /// <summary>Row objects; the item i stands in the row i modulo <see cref="_used"/>.
    /// A list that was larger once has some to spare at the end.</summary>
    [NotCloned] private readonly List<ScrollItem> _views = [];
    /// <summary>The item that each row object shows, or -1.</summary>
    [NotCloned] private int[] _itemOf = [];
    [NotCloned] private int _count, _used, _columns = 1;
    /// <summary>Items that may be seen already: during a first fill they appear one after the other.</summary>
    [NotCloned] private int _appeared;
    /// <summary>Where to scroll as soon as the list is filled; -1 for nowhere.</summary>
    [NotCloned] private int _jump = -1;
    /// <summary>What an item takes up, as scaled, and the room that the rows were laid out for.</summary>
    [NotCloned] private Vector2 _itemSize, _room;
    /// <summary>Where the first item of a grid's line begins.</summary>
    [NotCloned] private float _itemStartPos;
    [NotCloned] private double _lastMoveTime = double.MinValue;
    [NotCloned] private Routine? _fill;
    /// <summary>The first fill is done.</summary>
    [NotCloned] private bool _complete;

    public int ItemCount => _count;
    public bool IsVertical => Type == 0;
    public bool CheckInitComplete() => _complete;
    public int _viewCount => _views.Count;
    public List<ScrollItem> GetScrollItems() => [.. _views];

    /// <summary>How far the list is scrolled, from its start.</summary>
    public float ContentPosition
    {
        get
        {
            if (_content == null) return 0;
            return IsVertical ? _content.Box.Y : -_content.Box.X;
        }
        private set
        {
            if (IsVertical) _content!.Box.Y = value;
            else _content!.Box.X = -value;
        }
    }

    // ---- measures: every line is as long as the row ----

    private float Along(Vector2 v) => IsVertical ? v.Y : v.X;
    private float Across(Vector2 v) => IsVertical ? v.X : v.Y;
    private Vector2 Room => _scroll.Viewport.Size;
    private int LineSize => (int)Along(_itemSize);
    private float Spacing => UseGridLayout ? Along(GridItemSpacing) : ItemSpacing;
    private float Step => Math.Max(1, LineSize + Spacing);
    private int LineCount => (_count + _columns - 1) / _columns;
    private float PaddingBefore => IsVertical ? TopPadding : LeftPadding;
    private float PaddingAfter => IsVertical ? BottomPadding : RightPadding;

    /// <summary>The distance of a line from the start of the content.</summary>
    internal float LinePosition(int line) => PaddingBefore + Indent + line * Step;
    internal float ContentLength => LineCount * Step - (LineCount > 0 ? Spacing : 0) + PaddingBefore + PaddingAfter;

    /// <summary>What brings a list that is shorter than its room into the middle.</summary>
    private float Indent => CentersFew && !UseGridLayout ? Math.Max(0, Along(_room) - ContentLength) / 2 : 0;

    /// <summary>As far as the list scrolls.</summary>
    private float End => Math.Max(0, ContentLength - Along(_room));

    /// <summary>Items side by side in a line: as many as the list is wide enough for.</summary>
    public int GridItemCount => _content == null ? 1 : ColumnsIn(Room);

    private int ColumnsIn(Vector2 room)
    {
        if (!UseGridLayout) return 1;
        float gap = Across(GridItemSpacing);
        float pitch = Math.Max(1, Across(_itemSize) + gap);
        return Math.Clamp((int)((Across(room) + gap + .01f) / pitch), 1, 100);
    }

    private void Setup()
    {
        if (_content != null) return;
        _scroll = Object.GetOrAdd<ScrollArea>();
        _scroll.Vertical = IsVertical;
        _scroll.Horizontal = !IsVertical;
        if (Row == null && Object.Children.Count > 0) Row = Object.Children[0];
        if (Row == null) throw new InvalidOperationException($"the list '{Object.Path}' has no row");

        var content = _scroll.Content;
        if (content == null || content == Row)
        {
            content = new SceneObject("Content", Row.Parent ?? Object);
            _scroll.Content = content;
        }
        PinToStart(content.Box);
        content.Box.Position = content.Box.SizeDelta = Vector2.Zero;
        Row.SetActive(false);
        _content = content;
    }

    /// <summary>From the list's start, and from side to side.</summary>
    private void PinToStart(Box box)
    {
        box.AnchorMin = IsVertical ? new(0, 1) : new(0, 0);
        box.AnchorMax = IsVertical ? new(1, 1) : new(0, 1);
        box.Pivot = IsVertical ? new(.5f, 1) : new(0, .5f);
    }

    // ---- filling ----

    /// <summary>Shows this many items from the start of the list.
    /// A first setting lets the rows appear one after the other.</summary>
    public void InitData(int count, bool firstSetting)
    {
        Setup();
        _fill?.Stop(); // an older fill must not write old rows over the new ones
        RecycleAll();

        if (count == 0) return;
        _count = count;
        if (Object.IsActive) World.Arrange(); // a row or column around the list may not have given it its size yet
        LayOut();
        if (firstSetting && AsyncInitialization && Object.IsActive) _fill = Run(Appear(), "Fill");
        else Complete(firstSetting);
    }

    private IEnumerator Appear()
    {
        while (_appeared < Math.Min(_count, _used))
        {
            _appeared++;
            FillVisible(animate: true);
            if (UseGridLayout) yield return null;
            else yield return Wait.Seconds(ITEM_INIT_DATA_DELAY);
        }
        Complete();
    }

    private void Complete(bool animate = false)
    {
        _appeared = int.MaxValue;
        FillVisible(animate);
        foreach (var view in _views)
        {
            if (view.Object.ActiveSelf) view.RefreshCanvasVX();
        }
        _complete = true;
        if (_jump >= 0) SetVerticalTargetPos(_jump);
        OnComplete?.Invoke();
    }

    /// <summary>As many columns and rows as the list has room for now. What was first in sight stays first.</summary>
    private void LayOut()
    {
        int firstLine = (int)(ContentPosition / Step);
        int firstItem = firstLine * _columns;
        float scrolledInto = ContentPosition - firstLine * Step;

        _room = Room;
        var size = RowSize();
        _itemSize = size * Row!.Box.Scale;
        _columns = ColumnsIn(_room);

        // One line more than fit, since the first and the last may be half in sight.
        int lines = (int)MathF.Ceiling(Along(_room) / Step) + 1 + AdditionalItemCount;
        _used = lines * _columns;

        while (_views.Count < _used) _views.Add(NewRow(size));
        foreach (var spare in _views.Skip(_used)) spare.Object.SetActive(false);
        _itemOf = new int[_used];
        MeasureContent();
        ScrollTo(firstItem / _columns * Step + scrolledInto);
    }

    /// <summary>A row without a size of its own is as large as what it holds.</summary>
    private Vector2 RowSize()
    {
        var size = Row!.Box.Size;
        if (size.X > 0 && size.Y > 0) return size;

        var (min, max) = Row.Box.Bounds(withChildren: true);
        return max - min;
    }

    private ScrollItem NewRow(Vector2 size)
    {
        var o = Row!.Clone(_content);
        o.SetActive(false);
        if (UseGridLayout)
        {
            o.Box.Anchor(new(0, 1));
            o.Box.Pivot = new(0, 1);
            o.Box.SizeDelta = size;
        }
        else
        {
            PinToStart(o.Box);
            o.Box.SizeDelta = IsVertical ? new(0, size.Y) : new(size.X, 0);
        }
        OnCreateItem?.Invoke(o);

        if (o.Get<ScrollItem>() is not { } view)
            throw new InvalidOperationException($"the row of '{Object.Path}' has no ScrollItem");
        view.OnClick += OnItemClick;
        view.OnClick += item => OnClick?.Invoke(item);
        return view;
    }

    /// <summary>After a change of the number of items: the list's length, and where its lines begin.
    /// All rows are placed anew.</summary>
    private void MeasureContent()
    {
        _content!.Box.SizeDelta = IsVertical ? new(0, ContentLength) : new(ContentLength, 0);

        int columns = CentersFew ? Math.Min(_columns, _count) : _columns;
        float used = Across(_itemSize) * columns + Across(GridItemSpacing) * (columns - 1);
        _itemStartPos = UseGridLayout ? (Across(_room) - used) / 2 : 0;

        Array.Fill(_itemOf, -1);
    }

    /// <summary>Fills the row object of an item, or hides it when there is no such item yet.</summary>
    private void Place(int item, bool animate = false)
    {
        int at = item % _used;
        var view = _views[at];
        bool there = item < Math.Min(_count, _appeared);
        _itemOf[at] = there ? item : -1;
        view.Object.SetActive(there);
        if (!there) return;

        float along = LinePosition(item / _columns);
        float across = _itemStartPos + item % _columns * (Across(_itemSize) + Across(GridItemSpacing));
        view.Box.Position = IsVertical ? new(across, -along) : new(along, -across);

        try { OnFill?.Invoke(item, view); }
        catch (Exception e) { Log.Error($"item {item} of '{Object.Path}'", e); }

        view.Box.Scale = Row!.Box.Scale;
        if (animate && DefaultAnimation == ItemAnimation.ScaleX)
        {
            view.Box.Scale = view.Box.Scale with { X = 0 };
            view.Object.ScaleTo(Row.Box.Scale, ITEM_ANIMATION_DURATION);
        }
    }

    // Rows move only when lines came into sight; after a jump all of them at once, so that no frame shows a gap.
    private void FillVisible(bool animate = false)
    {
        int firstLine = (int)((ContentPosition - LinePosition(0)) / Step);
        int linesWithRows = _used / _columns;
        firstLine = Math.Clamp(firstLine, 0, Math.Max(0, LineCount - linesWithRows));

        int first = firstLine * _columns;
        for (int item = first; item < first + _used; item++)
        {
            if (_itemOf[item % _used] != item) Place(item, animate);
        }
    }

    protected override void OnLateFrame()
    {
        if (_count == 0) return;
        if (Room != _room) LayOut();
        if (!_complete && ContentPosition > Step) FillRest(); // whoever scrolls already must not meet gaps
        FillVisible();
    }

    // Hidden in the middle of its first fill, the list completes it when it is shown again.
    protected override void OnEnabled()
    {
        if (_count > 0 && !_complete) FillRest();
    }

    private void FillRest()
    {
        _fill?.Stop();
        Complete();
    }

    // ---- what screens ask of a filled list ----

    /// <summary>Fills every row in sight again: the data behind it changed.</summary>
    public void UpdateVisible()
    {
        foreach (int item in _itemOf)
        {
            if (item >= 0) Place(item);
        }
    }

    /// <summary>Scrolls to a line as soon as the list is filled, with the one before it still in sight.
    /// A line that the first screen shows leaves the list where it is.</summary>
    public void SetVerticalTargetPos(int index)
    {
        if (_count == 0) return;
        _jump = _complete ? -1 : index;
        bool isFurther = LinePosition(index) + LineSize > Along(_room);
        if (_complete && isFurther) ScrollTo(LinePosition(index - 1) + BottomPadding);
    }

    private void ScrollTo(float position)
    {
        _scroll.Velocity = Vector2.Zero;
        ContentPosition = Math.Clamp(position, 0, End);
        FillVisible();
    }

    /// <summary>Shows the items from this one on.</summary>
    public void MoveToData(int index)
    {
        if (RefuseGrid()) return;
        if (_count > 0) ScrollTo(LinePosition(index) - LinePosition(0));
    }

    /// <summary>For what only a list of single rows can do; says whether this is a grid.</summary>
    private bool RefuseGrid()
    {
        if (UseGridLayout) Log.Error("Not Impl!");
        return UseGridLayout;
    }

    /// <summary>One item has left the data: those behind it move up.</summary>
    public void Recycle(int index)
    {
        if (RefuseGrid()) return;
        if (index < 0 || index >= _count) return;
        _count--;
        MeasureContent();
        ScrollTo(ContentPosition);
    }

    /// <summary>Makes all rows anew, for a changed row template.</summary>
    public void RefreshViews()
    {
        foreach (var view in _views) view.Object.Destroy();
        _views.Clear();
        if (_count > 0) LayOut();
    }

    /// <summary>Takes new items at one end; what is in sight stays in its place,
    /// and who was at the end sees what comes there.</summary>
    public void ApplyDataTo(int count, int newCount, Direction direction)
    {
        if (RefuseGrid()) return;
        if (_count == 0)
        {
            InitData(count, firstSetting: true);
            return;
        }

        bool wasAtEnd = ContentPosition >= End - Step;
        _count = count;
        MeasureContent();
        if (direction is Direction.Top or Direction.Left) ScrollTo(ContentPosition + newCount * Step);
        else ScrollTo(wasAtEnd ? End : ContentPosition);
    }

    /// <summary>Glides to one end; more often than twice a second is ignored.</summary>
    public void MoveToSide(Direction direction)
    {
        if (RefuseGrid()) return;
        if (_content == null || World.Clock.RealTime - _lastMoveTime < UPDATE_TIME_DIFF) return;

        _lastMoveTime = World.Clock.RealTime;
        float from = ContentPosition;
        float to = direction is Direction.Top or Direction.Left ? 0 : End;
        Object.Tween(SCROLL_DURATION, t => ContentPosition = from + (to - from) * t);
    }

    /// <summary>Empties the list; its rows wait for the next data.</summary>
    public void RecycleAll()
    {
        _count = _appeared = 0;
        _jump = -1;
        _complete = false;
        Array.Fill(_itemOf, -1);
        foreach (var view in _views) view.Object.SetActive(false);
        if (_content == null) return;
        _scroll.Velocity = Vector2.Zero;
        ContentPosition = 0;
    }

    public void OnItemClick(ScrollItem clicked)
    {
        foreach (var view in _views)
        {
            if (view.Object.ActiveSelf) view.OnItemSelect(view == clicked);
        }
    }
}
