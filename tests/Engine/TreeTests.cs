/*
 * Checks the object tree: routines, the game thread, drawing and touch order, cloning, destroying,
 * pointer events, boxes and partial redraw. xUnit makes a new instance for each test, so each has
 * its own world and moves it by hand with Step, where pushed input, rows and grids and waiting
 * routines take effect. One helper component fills its box with a colour for pixel and touch
 * checks; another logs its callbacks, so that tests can compare their order. World zero is the
 * middle of the 1280 by 720 screen, with y upward.
 */
using System.Collections;
using System.Numerics;
using SkiaSharp;

namespace Vantor.Engine.Tests;

/// <summary>A rectangle in one colour: enough to see and to touch.</summary>
public sealed class Patch : Graphic
{
    protected internal override void Draw(Painter p) => p.Canvas.DrawRect(SKRect.Create(Box.Width, Box.Height), p.Paint(Color));
}

public sealed class Probe : Component,
    IPointerClick, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag, IPointerEnter, IPointerExit
{
    public readonly List<string> Heard = [];
    public SceneObject? Friend;
    public List<SceneObject> Friends = [];
    public Action? Listener;

    protected override void OnCreated() => Heard.Add("created");
    protected override void OnEnabled() => Heard.Add("enabled");
    protected override void OnDisabled() => Heard.Add("disabled");
    protected override void OnFirstFrame() => Heard.Add("first");
    protected override void OnDestroyed() => Heard.Add("destroyed");
    public void OnPointerClick(PointerEvent e) => Heard.Add("click");
    public void OnPointerDown(PointerEvent e) => Heard.Add("down");
    public void OnPointerUp(PointerEvent e) => Heard.Add("up");
    public void OnBeginDrag(PointerEvent e) => Heard.Add("begin");
    public void OnDrag(PointerEvent e) => Heard.Add("drag");
    public void OnEndDrag(PointerEvent e) => Heard.Add("end");
    public void OnPointerEnter(PointerEvent e) => Heard.Add("enter");
    public void OnPointerExit(PointerEvent e) => Heard.Add("exit");
}

public class TreeTests
{
    private readonly World _world = new();

    private SceneObject New(string name, SceneObject? parent = null, float x = 0, float y = 0, float size = 100)
    {
        var o = new SceneObject(name, parent ?? _world.Scenes.New(name + "Top"));
        // Pins by the middle, so x and y count from the parent's centre: x 300 in a scene of its
        // own lies at pixel 640 + 300 = 940.
        o.Box.Place(new(.5f), new(x, y), new(size));
        return o;
    }

    private static void Paint(SceneObject o, SKColor color)
    {
        var patch = o.Add<Patch>();
        patch.Color = color;
        patch.TakesTouches = true;
    }

    /// <summary>
    /// Run starts the routine at once, and Outer goes straight into Inner without waiting for a
    /// frame. Disabling the component lets it go on; deactivating the object ends it and runs the
    /// finally blocks from the inside out.
    /// </summary>
    [Fact]
    public void A_routine_ends_with_its_objects_deactivation_and_runs_its_finally()
    {
        var o = New("owner");
        var probe = o.Add<Probe>();
        var log = new List<string>();
        var routine = probe.Run(Outer());
        Assert.Equal(["inner"], log); // up to the first wait at once
        probe.Enabled = false;
        _world.Step();
        Assert.Equal(2, log.Count); // a disabled component's routines go on
        o.SetActive(false);
        Assert.True(routine.IsDone);
        Assert.Equal(["inner finally", "finally"], log[^2..]);

        IEnumerator Outer()
        {
            try { yield return Inner(); }
            finally { log.Add("finally"); }
        }

        IEnumerator Inner()
        {
            try
            {
                while (true)
                {
                    log.Add("inner");
                    yield return null;
                }
            }
            finally { log.Add("inner finally"); }
        }
    }

    [Fact]
    public void Routines_wait_in_game_time_in_real_time_and_for_each_other()
    {
        var owner = New("owner").Add<Probe>();
        var log = new List<string>();
        // At scale 2 a game second lasts half a real one, so "game" is heard at 0.5 and "real" at
        // 1.0.
        _world.Clock.Scale = 2;
        owner.Run(Told("game", Wait.Seconds(1)));
        owner.Run(Both());
        Assert.True(_world.StepUntil(() => log.Count == 3));
        Assert.Equal(["game 0.5", "real 1.0", "then"], log);

        IEnumerator Told(string name, Wait wait)
        {
            yield return wait;
            log.Add($"{name} {_world.Clock.RealTime:0.0}");
        }

        IEnumerator Both()
        {
            yield return owner.Run(Told("real", Wait.RealSeconds(1)));
            log.Add("then");
            // The error must stay inside this routine: if it came out of the step, StepUntil would
            // throw instead of returning true.
            throw new InvalidOperationException("only this routine ends");
        }
    }

    [Fact]
    public async Task Awaited_work_resumes_on_the_game_thread()
    {
        int thread = 0, game = 0;
        await Task.Run(() =>
        {
            var world = new World();
            game = Environment.CurrentManagedThreadId;
            // The loop below keeps the game thread busy, so a continuation on the thread pool
            // would show another id.
            world.Post(Work);
            while (thread == 0) world.Step();
        }, TestContext.Current.CancellationToken);
        Assert.Equal(game, thread);

        async void Work()
        {
            // The sleep keeps the task unfinished when it is awaited; a finished one would go on
            // without a switch and prove nothing.
            await Task.Run(() => Thread.Sleep(5));
            thread = Environment.CurrentManagedThreadId;
        }
    }

    [Fact]
    public void What_is_drawn_in_front_gets_the_touch_and_a_nested_canvas_lies_between_its_view_and_the_next()
    {
        SceneObject first = New("first"), lifted = New("lifted", first), second = New("second");
        Lift(first, 10, SKColors.Red);
        Lift(lifted, 11, SKColors.Lime);
        Lift(second, 20, SKColors.Blue);

        Assert.Equal((SKColors.Blue, "second"), Front());
        // Now below 10, so second falls behind both first and the canvas nested in it.
        second.Get<Canvas>()!.Order = 5;
        Assert.Equal((SKColors.Lime, "lifted"), Front());
        lifted.SetActive(false);
        Assert.Equal((SKColors.Red, "first"), Front());
        // A group at alpha 0 must hide first from the eye and from touch alike.
        first.Add<Group>().Alpha = 0;
        Assert.Equal((SKColors.Blue, "second"), Front());

        void Lift(SceneObject o, int order, SKColor color)
        {
            Paint(o, color);
            o.Add<Canvas>().Order = order;
        }

        (SKColor, string?) Front()
        {
            _world.Step();
            using var picture = _world.Picture();
            using var pixels = SKBitmap.FromImage(picture);
            return (pixels.GetPixel(640, 360), _world.Hit(Vector2.Zero)?.Object.Name);
        }
    }

    [Fact]
    public void A_clone_never_points_into_its_template()
    {
        var outside = New("outside");
        var template = new SceneObject("row");
        var child = new SceneObject("icon", template);
        var probe = template.Add<Probe>();
        probe.Friend = child;
        probe.Friends = [child, outside];
        // The delegate holds a reference to probe. In the copy it has to reach the twin instead,
        // which the renamed friend shows below.
        probe.Listener = () => probe.Friend!.Name = "heard";

        var copy = template.Clone(_world.Scenes.New("list"));
        var twin = copy.Get<Probe>()!;
        Assert.Same(copy.Children[0], twin.Friend);
        // The child is replaced by its copy, while outside, which is not part of the template,
        // stays the same object.
        Assert.Equal([copy.Children[0], outside], twin.Friends);
        twin.Listener!();
        Assert.Equal(("heard", "icon"), (twin.Friend!.Name, child.Name));
        Assert.Equal(["created", "enabled"], twin.Heard);
        Assert.Empty(probe.Heard);
    }

    [Fact]
    public void A_destroyed_object_reads_as_absent_and_its_parts_end_once()
    {
        var o = New("o");
        var probe = o.Add<Probe>();
        _world.Step();
        o.Destroy();
        o.Destroy();
        Assert.Null(o.Alive());
        Assert.Null(probe.Alive());
        Assert.Equal(["created", "enabled", "first", "disabled", "destroyed"], probe.Heard);
        Assert.Null(_world.Scenes.Find("o"));
    }

    [Fact]
    public void A_click_is_lost_once_a_drag_began_and_up_comes_before_the_end_of_the_drag()
    {
        var o = New("o");
        Paint(o, SKColors.Red);
        var probe = o.Add<Probe>();
        Heard();   // how it begins is told elsewhere
        // A move of 3 is still a click. The 30 below makes a drag and stays inside the box, whose
        // edge lies at 50; 300 is outside and brings the exit.
        Assert.Equal(["down", "up", "click"], Heard((PointerKind.Down, 0), (PointerKind.Up, 3)));
        Assert.Equal(["down", "begin", "drag", "up", "end"], Heard((PointerKind.Down, 0), (PointerKind.Move, 30), (PointerKind.Up, 30)));
        Assert.Equal(["exit"], Heard((PointerKind.Move, 300)));

        // Pushes the whole batch before one step, so the order within a frame is tested too. The
        // words are copied before the list is cleared, as the probe keeps writing to it.
        string[] Heard(params (PointerKind Kind, float X)[] events)
        {
            foreach (var (kind, x) in events) _world.Input.Push(kind, new(x, 0));
            _world.Step();
            string[] heard = [.. probe.Heard];
            probe.Heard.Clear();
            return heard;
        }
    }

    [Fact]
    public void Boxes_stretch_turn_and_keep_their_place_under_a_new_parent()
    {
        var panel = New("panel", x: 100, y: 50, size: 400);
        var bar = new SceneObject("bar", panel);
        // The margins are left, top, right, bottom: 400 - 10 - 30 = 360 wide and 400 - 20 - 40 =
        // 340 high.
        bar.Box.Fill(10, 20, 30, 40);
        Assert.Equal(new Vector2(360, 340), bar.Box.Size);
        // The panel spans -100 to 300 and -150 to 250, so the lower left corner moves in by (10,
        // 40) and the upper right by (30, 20).
        Assert.Equal((new Vector2(-90, -110), new Vector2(270, 230)), bar.Box.Bounds());
        panel.Box.Size = new(200);
        panel.Box.Angle = 90;
        panel.Box.Scale = new(2);
        // Size is counted before turn and scale: 200 - 40 and 200 - 60.
        Assert.Equal(new Vector2(160, 140), bar.Box.Size);

        var pin = New("pin", panel, 10, 10, 20);
        // A corner is compared, since the middle could stay put while the angle or scale got lost.
        var before = pin.Box.PointAt(Vector2.One);
        pin.SetParent(_world.Root, keepPlace: true);
        Assert.True(Vector2.Distance(before, pin.Box.PointAt(Vector2.One)) < .01f);
    }

    /// <summary>
    /// As width to height these are 1.33, 2.37, 2.4 and 3.56.
    /// </summary>
    [Theory]
    [InlineData(1280, 960, true)]
    [InlineData(2560, 1080, true)]
    [InlineData(3840, 1600, true)]
    [InlineData(5120, 1440, false)]   // nothing is painted that far out
    public void A_window_is_filled_from_4_3_to_21_9(int width, int height, bool isFilled)
    {
        _world.Expand = true;
        _world.Resize(width, height);
        var shown = _world.Root.Box.Size * _world.PixelsPerUnit;
        Assert.Equal(isFilled, Vector2.Distance(shown, new(width, height)) < 1);
    }

    [Fact]
    public void Rows_and_grids_place_active_children_and_fit_their_content()
    {
        var row = New("row", size: 300);
        row.Add<Row>().Gap = 10;
        row.Add<FitContent>();
        for (int i = 0; i < 3; i++) New("c" + i, row, size: 50);
        _world.Step();
        // Three times 50 plus two gaps of 10; the child switched off below takes a gap with it.
        Assert.Equal(new Vector2(170, 50), row.Box.Size);
        row.Children[0].SetActive(false);
        _world.Step();
        Assert.Equal(new Vector2(110, 50), row.Box.Size);
        // The row of 110 begins at -55, so the middle of its first active child is at -55 + 25.
        Assert.Equal(-30, row.Children[1].Box.WorldPoint.X, .01);

        var grid = New("grid", size: 230);
        var cells = grid.Add<Grid>();
        cells.Cell = new(100);
        cells.Gap = new(10);
        cells.Align = Spot.Top;
        for (int i = 0; i < 3; i++) New("g" + i, grid);
        _world.Step();
        // Two cells fit into 230, a third would need 320. It stands centred in the second row, at
        // 115 - 100 - 10 - 50 = -45.
        Assert.True(Vector2.Distance(new(0, -45), grid.Children[2].Box.WorldPoint) < .01f);
    }

    [Fact]
    public void Only_what_looks_different_is_drawn_anew()
    {
        var ball = New("ball", x: -500, size: 20);
        Paint(ball, SKColors.Red);
        Paint(New("wall", x: 300, size: 200), SKColors.Blue);
        using var surface = SKSurface.Create(new SKImageInfo(1280, 720));
        var shown = new Shown();
        Assert.True(Draws());
        Assert.False(Draws());

        ball.Box.X = -100;
        Assert.True(Draws());
        Assert.Equal((true, true, false), (DrawnAt(-500), DrawnAt(-100), DrawnAt(300)));
        ball.Get<Graphic>()!.Alpha = .5f;
        Assert.True(Draws());

        // Behind the wall, beyond the screen and faded to nothing it may move as it likes.
        foreach (var (x, alpha) in ((float, float)[])[(300, 1), (2000, 1), (0, 0)])
        {
            ball.Box.X = x;
            ball.Get<Graphic>()!.Alpha = alpha;
            // Takes in the jump itself, whose result is not checked; the turn after it is what
            // must not draw.
            Draws();
            ball.Box.Angle += 10;
            Assert.False(Draws());
        }
        using var pixels = new SKBitmap(1280, 720);
        surface.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        // Black at x -100 shows that the ball was wiped from its old place; blue shows the wall
        // whole after the ball went behind it.
        Assert.Equal((SKColors.Black, SKColors.Blue), (pixels.GetPixel(540, 360), pixels.GetPixel(940, 360)));

        bool Draws()
        {
            _world.Step();
            return _world.Draw(surface.Canvas, shown);
        }

        bool DrawnAt(float x) => shown.Parts.Any(part => part.Contains((int)x + 640, 360));
    }

    [Fact]
    public void A_quiet_frame_allocates_nothing()
    {
        for (int i = 0; i < 50; i++) Paint(New("p" + i, x: i * 10), SKColors.Red);
        using var surface = SKSurface.Create(new SKImageInfo(1280, 720));
        var shown = new Shown();
        // Lets caches fill and first-time work happen, so that the measured frames carry no
        // start-up cost.
        Play(frames: 20);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Play(frames: 10);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Play(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                _world.Step();
                _world.Draw(surface.Canvas);
                _world.Draw(surface.Canvas, shown);
            }
        }
    }
}
