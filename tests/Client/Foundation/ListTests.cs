/*
 * Tests a scrolling list that shows long data on a few reused rows. New builds a list whose fill
 * writes the index into NumberRow.Shown, and the helper Shown reads back the sorted indices in
 * sight, so an unbroken run of numbers means no gap and no double. InitData with true fills the
 * list over several steps and CheckInitComplete tells when that is done. The tests scroll, jump,
 * resize or replace the data in between and compare the rows with positions worked out by hand.
 */
using System.Numerics;
using Vantor.Engine;

namespace Vantor.Client.Tests;

/// <summary>
/// Stays at -1 until the row is filled for the first time, so an unfilled row stands out.
/// </summary>
public sealed class NumberRow : ScrollItem { public int Shown = -1; }

public class ListTests
{
    private readonly World _world = new();

    /// <summary>
    /// The set callback runs last, so a test can override what was set up here, before any data
    /// comes in.
    /// </summary>
    private InfiniteScroll New(Vector2 size, Vector2 row, Action<InfiniteScroll>? set = null)
    {
        var o = new SceneObject("List", _world.Scenes.New("Top"));
        o.Box.Place(new(.5f), Vector2.Zero, size);
        o.Add<TouchArea>().TakesTouches = true;
        var template = new SceneObject("Row", o);
        template.Box.SizeDelta = row;
        template.Add<NumberRow>();
        o.Add<ScrollArea>().Content = template;
        var list = o.Add<InfiniteScroll>();
        list.OnFill = (i, v) => ((NumberRow)v).Shown = i;
        set?.Invoke(list);
        return list;
    }

    /// <summary>
    /// Reused rows do not stand in the order of their data, hence the sorting.
    /// </summary>
    private static int[] Shown(InfiniteScroll list) => list.GetScrollItems()
        .Where(row => row.Object.IsActive && Seen(list, row))
        .Select(row => ((NumberRow)row).Shown)
        .Order()
        .ToArray();

    /// <summary>
    /// A row must reach more than half a unit into the list on both axes. One that only touches the
    /// edge does not count.
    /// </summary>
    private static bool Seen(InfiniteScroll list, ScrollItem row)
    {
        var (min, max) = row.Box.Bounds();
        var (low, high) = list.Box.Bounds();
        return max.Y > low.Y + .5f && min.Y < high.Y - .5f && max.X > low.X + .5f && min.X < high.X - .5f;
    }

    [Fact]
    public void A_long_list_lives_on_few_rows_through_flings_jumps_and_new_data()
    {
        var list = New(new(400, 500), new(400, 100));
        int made = 0;
        list.OnCreateItem += _ => made++;
        list.InitData(1000, firstSetting: true);
        Assert.True(_world.StepUntil(list.CheckInitComplete, 3));
        // Lines start at 10 and follow every 102, so the fifth runs from 418 to 518. It is cut off
        // at 500 but still in sight, while the sixth would start at 520.
        Assert.Equal([0, 1, 2, 3, 4], Shown(list));
        int rows = made;
        for (int fling = 0; fling < 5; fling++)
        {
            _world.Input.Push(PointerKind.Down, new(0, -200));
            _world.Step();
            for (int i = 1; i <= 5; i++)
            {
                // Five moves of 80 carry the finger from -200 to 200. The 30 steps after it lifts
                // check the rows while the list may still be coasting.
                _world.Input.Push(PointerKind.Move, new(0, -200 + i * 80));
                _world.Step();
            }
            _world.Input.Push(PointerKind.Up, new(0, 200));
            for (int i = 0; i < 30; i++)
            {
                _world.Step();
                var now = Shown(list);
                Assert.Equal(Enumerable.Range(now[0], now.Length), now);
                Assert.True(now.Length >= 5);
            }
        }
        Assert.True(list.ContentPosition > 1000);
        list.SetVerticalTargetPos(900);
        Assert.Equal([899, 900], Shown(list)[..2]); // in the frame of the jump, with the line before it
        // Taking out entry 899 leaves 999, and the next entry moves up into its index, so the
        // first row in sight still reads 899.
        list.Recycle(899);
        list.RefreshViews();
        Assert.Equal((999, 899), (list.ItemCount, Shown(list)[0]));
        // The count is set back to that of the first fill, so the check below sees only rows made
        // for the smaller data.
        made = rows;
        list.InitData(3, false);
        Assert.Equal([0, 1, 2], Shown(list));
        Assert.Equal(rows, made);
    }

    [Fact]
    public void Lines_stand_where_they_should_and_a_newer_fill_ends_the_older()
    {
        var list = New(new(400, 300), new(400, 100));
        list.InitData(50, true);
        _world.Step();
        // The fill of 50 has had just one step when this one replaces it. A row it left behind
        // with an index of 5 or more must not be active.
        list.InitData(5, true);
        Assert.True(_world.StepUntil(list.CheckInitComplete, 3));
        Assert.Equal(new[] { 10f, 112, 214, 316, 418 }, Enumerable.Range(0, 5).Select(list.LinePosition));
        // The last line starts at 418, is 100 long and has 10 after it, which makes 528.
        Assert.Equal(528, list.ContentLength);
        Assert.All(list.GetScrollItems(), v => Assert.True(((NumberRow)v).Shown < 5 || !v.Object.IsActive));
        int filled = 0;
        list.OnFill = (_, _) => filled++;
        list.UpdateVisible();
        // All five rows are filled once, though only the first three reach into the height of 300.
        Assert.Equal(5, filled);
    }

    [Fact]
    public void A_grid_centres_its_columns()
    {
        var grid = NewGrid();
        grid.InitData(100, false);
        _world.Step();
        Assert.Equal(3, grid.GridItemCount);
        var first = grid.GetScrollItems().First(v => ((NumberRow)v).Shown == 0);
        // Three columns and two gaps take 3 * 300 + 2 * 20 = 940 of 1000, and half of the
        // remaining 60 lies on the left.
        Assert.Equal(30, first.Box.X);
        Assert.Equal(Enumerable.Range(0, 9), Shown(grid));
    }

    private InfiniteScroll NewGrid() => New(new(1000, 500), new(300, 200), grid =>
    {
        grid.UseGridLayout = true;
        grid.GridItemSpacing = new(20, 10);
    });

    [Fact]
    public void A_list_follows_its_box_and_keeps_its_first_row_in_sight()
    {
        var grid = NewGrid();
        grid.InitData(200, false);
        // A line takes 200 + 10, so this scrolls 20 lines down and 5 into the next. With three
        // columns the first entry in sight is 60.
        grid.Object.Children[^1].Box.Y = 20 * 210 + 5;
        _world.Step();
        foreach (var (width, height, columns) in new[] { (1700f, 500f, 5), (640, 1100, 2), (300, 500, 1), (1000, 500, 3) })
        {
            grid.Box.SizeDelta = new(width, height);
            _world.Step();
            var now = Shown(grid);
            // Dividing and multiplying again finds the start of the line that holds entry 60. It
            // is 60 itself for 5, 2, 1 and 3 columns, so the first row must stay the same through
            // each change of size.
            Assert.Equal((columns, 60 / columns * columns), (grid.GridItemCount, now[0]));
            Assert.Equal(Enumerable.Range(now[0], now.Length), now);
            // Only whole lines are asked for: 500 / 210 gives two, so five columns need at least
            // ten rows.
            Assert.True(now.Length >= columns * (int)(height / 210), $"{now.Length} rows at {width} x {height}");
        }
    }

    [Fact]
    public void A_list_in_a_column_shows_all_that_has_room()
    {
        var column = new SceneObject("Column", _world.Scenes.New("Top"));
        column.Box.Place(new(.5f), Vector2.Zero, new(600, 900));
        column.Add<Row>().Vertical = true;
        var list = New(new(0, 0), new(100, 80), l => l.Type = 1);
        list.Object.SetParent(column);
        list.Object.Add<TakesRest>();
        list.InitData(5, false);
        // The list was made with no size and no step has run since, so it must take its room from
        // the column by itself before it fills.
        Assert.Equal([0, 1, 2, 3, 4], Shown(list));
    }

    [Fact]
    public void Rows_keep_the_scale_of_their_view()
    {
        var list = New(new(400, 500), new(400, 100), l => l.Row = null);
        list.Object.Children[0].Box.Scale = new(.5f);
        list.InitData(30, true);
        Assert.True(_world.StepUntil(list.CheckInitComplete, 3));
        for (int i = 0; i < 10; i++) _world.Step();
        Assert.All(list.GetScrollItems().Where(v => v.Object.IsActive), v => Assert.Equal(new(.5f), v.Box.Scale));
        // At half scale a row of 100 takes 50, and with the gap of 2 the lines follow every 52.
        // The tenth starts at 478, still inside 500, and an eleventh would start at 530.
        Assert.Equal(10 + 52, list.LinePosition(1));
        Assert.Equal(10, Shown(list).Length);
    }

    [Fact]
    public void New_data_end_a_jump_that_waited_for_old_ones()
    {
        var list = New(new(400, 500), new(400, 100));
        list.InitData(0, true);
        // With no data the jump to 50 has to wait. The next InitData ends it, and the last one
        // does the same to the jump to 70, although 90 entries would have room for it.
        list.SetVerticalTargetPos(50);
        list.InitData(100, true);
        list.SetVerticalTargetPos(70);
        list.InitData(90, true);
        Assert.True(_world.StepUntil(list.CheckInitComplete, 3));
        _world.Step();
        Assert.Equal(0, Shown(list)[0]);
    }

    /// <summary>
    /// The fill is broken off either by hiding the list for a step or by throwing it on at high
    /// speed. Afterwards each step must show at least 15 rows, five lines of three, in an unbroken
    /// run.
    /// </summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_first_fill_that_is_disturbed_leaves_no_gap(bool hidden)
    {
        var grid = New(new(300, 500), new(100, 100), l => l.UseGridLayout = true);
        grid.InitData(300, firstSetting: true);
        for (int i = 0; i < 4; i++) _world.Step(); // in the middle of the second line
        if (hidden)
        {
            grid.Object.SetActive(false);
            _world.Step();
            grid.Object.SetActive(true);
        }
        else
        {
            grid.Object.Get<ScrollArea>()!.Velocity = new(0, 20_000);
        }
        for (int i = 0; i < 20; i++)
        {
            _world.Step();
            var now = Shown(grid);
            Assert.True(now.Length >= 15 && now.SequenceEqual(Enumerable.Range(now[0], now.Length)), string.Join(' ', now));
        }
        Assert.True(grid.CheckInitComplete());
    }

    [Fact]
    public void A_sideways_list_gives_an_upward_drag_to_its_page()
    {
        var page = new SceneObject("Page", _world.Scenes.New("Top"));
        page.Box.Place(new(.5f), Vector2.Zero, new(600, 400));
        var content = new SceneObject("Content", page);
        content.Box.Place(new(.5f, 1), Vector2.Zero, new(600, 1500));
        page.Add<ScrollArea>();
        var list = New(new(600, 200), new(150, 200), l => l.Type = 1);
        list.Object.SetParent(content);
        list.Box.Place(new(.5f, 1), new(0, -20), new(600, 200));
        list.InitData(40, false);
        _world.Step();

        // The finger rests for ten steps before it lifts, so that what is measured comes from the
        // drag and not from a throw.
        void Drag(Vector2 by)
        {
            var from = list.Box.PointAt(new(.5f));
            _world.Input.Push(PointerKind.Down, from);
            for (int i = 1; i <= 5; i++)
            {
                _world.Input.Push(PointerKind.Move, from + by * i / 5);
                _world.Step();
            }
            for (int i = 0; i < 10; i++) _world.Step();
            _world.Input.Push(PointerKind.Up, from + by);
            _world.Step();
        }

        // Mostly sideways: the list must take the drag and the page stay where it is.
        Drag(new(-200, 5));
        Assert.True(list.ContentPosition > 150);
        Assert.Equal(0, content.Box.Y, .1);
        float before = list.ContentPosition;
        // Mostly upward, though it starts on the list: now the page must move and the list keep
        // its position.
        Drag(new(5, 120));
        Assert.True(content.Box.Y > 80);
        Assert.Equal(before, list.ContentPosition, 1);
    }
}
