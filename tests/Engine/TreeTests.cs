using System.Collections;
using System.Numerics;
using SkiaSharp;

namespace Vantor.Engine.Tests;

/// <summary>A rectangle in one colour: enough to see and to touch.</summary>
public sealed class Patch : Graphic
{
    protected internal override void Draw(Painter p) => p.Canvas.DrawRect(SKRect.Create(Box.Width, Box.Height), p.Paint(Color));
}

public sealed class Probe : Component, IPointerClick, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag, IPointerEnter, IPointerExit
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
        o.Box.Place(new(.5f), new(x, y), new(size));
        return o;
    }

    private Patch Paint(SceneObject o, SKColor color) { var p = o.Add<Patch>(); p.Color = color; p.TakesTouches = true; return p; }

    [Fact]
    public void A_routine_ends_with_its_objects_deactivation_and_runs_its_finally()
    {
        var o = New("owner"); var probe = o.Add<Probe>(); var log = new List<string>();
        IEnumerator Inner() { try { while (true) { log.Add("inner"); yield return null; } } finally { log.Add("inner finally"); } }
        IEnumerator Outer() { try { yield return Inner(); } finally { log.Add("finally"); } }
        var routine = probe.Run(Outer());
        Assert.Equal(["inner"], log); // up to the first wait at once
        probe.Enabled = false;
        _world.Step();
        Assert.Equal(2, log.Count); // a disabled component's routines go on
        o.SetActive(false);
        Assert.True(routine.IsDone);
        Assert.Equal(["inner finally", "finally"], log[^2..]);
    }

    [Fact]
    public void Routines_wait_in_game_time_in_real_time_and_for_each_other()
    {
        var c = New("owner").Add<Probe>(); var log = new List<string>();
        _world.Clock.Scale = 2;
        IEnumerator Game() { yield return Wait.Seconds(1); log.Add($"game {_world.Clock.RealTime:0.0}"); }
        IEnumerator Real() { yield return Wait.RealSeconds(1); log.Add($"real {_world.Clock.RealTime:0.0}"); }
        IEnumerator Both() { yield return c.Run(Real()); log.Add("then"); throw new InvalidOperationException("only this routine ends"); }
        c.Run(Game()); c.Run(Both());
        Assert.True(_world.StepUntil(() => log.Count == 3));
        Assert.Equal(["game 0.5", "real 1.0", "then"], log);
    }

    [Fact]
    public async Task Awaited_work_resumes_on_the_game_thread()
    {
        int thread = 0, game = 0;
        await Task.Run(() =>
        {
            var world = new World();
            game = Environment.CurrentManagedThreadId;
            async void Work() { await Task.Run(() => Thread.Sleep(5)); thread = Environment.CurrentManagedThreadId; }
            world.Post(Work);
            while (thread == 0) world.Step();
        }, TestContext.Current.CancellationToken);
        Assert.Equal(game, thread);
    }

    [Fact]
    public void What_is_drawn_in_front_gets_the_touch_and_a_nested_canvas_lies_between_its_view_and_the_next()
    {
        var first = New("first"); Paint(first, SKColors.Red);
        var lifted = New("lifted", first); Paint(lifted, SKColors.Lime);
        var second = New("second"); Paint(second, SKColors.Blue);
        first.Add<Canvas>().Order = 10; lifted.Add<Canvas>().Order = 11; second.Add<Canvas>().Order = 20;

        (SKColor, string?) Front()
        {
            _world.Step();
            using var picture = _world.Picture();
            using var pixels = SKBitmap.FromImage(picture);
            return (pixels.GetPixel(640, 360), _world.Hit(Vector2.Zero)?.Object.Name);
        }
        Assert.Equal((SKColors.Blue, "second"), Front());
        second.Get<Canvas>()!.Order = 5;
        Assert.Equal((SKColors.Lime, "lifted"), Front());
        lifted.SetActive(false);
        Assert.Equal((SKColors.Red, "first"), Front());
        first.Add<Group>().Alpha = 0;
        Assert.Equal((SKColors.Blue, "second"), Front());
    }

    [Fact]
    public void A_clone_never_points_into_its_template()
    {
        var outside = New("outside");
        var template = new SceneObject("row");
        var child = new SceneObject("icon", template);
        var probe = template.Add<Probe>();
        probe.Friend = child; probe.Friends = [child, outside]; probe.Listener = () => probe.Friend!.Name = "heard";

        var copy = template.Clone(_world.Scenes.New("list"));
        var twin = copy.Get<Probe>()!;
        Assert.Same(copy.Children[0], twin.Friend);
        Assert.Equal([copy.Children[0], outside], twin.Friends);
        twin.Listener!();
        Assert.Equal(("heard", "icon"), (twin.Friend!.Name, child.Name));
        Assert.Equal(["created", "enabled"], twin.Heard);
        Assert.Empty(probe.Heard);
    }

    [Fact]
    public void A_destroyed_object_reads_as_absent_and_its_parts_end_once()
    {
        var o = New("o"); var probe = o.Add<Probe>();
        _world.Step();
        o.Destroy(); o.Destroy();
        Assert.Null(o.Alive()); Assert.Null(probe.Alive());
        Assert.Equal(["created", "enabled", "first", "disabled", "destroyed"], probe.Heard);
        Assert.Null(_world.Scenes.Find("o"));
    }

    [Fact]
    public void A_click_is_lost_once_a_drag_began_and_up_comes_before_the_end_of_the_drag()
    {
        var o = New("o"); Paint(o, SKColors.Red); var probe = o.Add<Probe>();
        _world.Step(); probe.Heard.Clear();
        void At(PointerKind kind, float x) => _world.Input.Push(kind, new(x, 0));
        At(PointerKind.Down, 0); At(PointerKind.Up, 3); _world.Step();
        Assert.Equal(["down", "up", "click"], probe.Heard.Where(h => h is not "enter"));
        probe.Heard.Clear();
        At(PointerKind.Down, 0); At(PointerKind.Move, 30); At(PointerKind.Up, 30); _world.Step();
        Assert.Equal(["down", "begin", "drag", "up", "end"], probe.Heard);
        probe.Heard.Clear();
        At(PointerKind.Move, 300); _world.Step();
        Assert.Equal(["exit"], probe.Heard);
    }

    [Fact]
    public void Boxes_stretch_turn_and_keep_their_place_under_a_new_parent()
    {
        var panel = New("panel", size: 400); panel.Box.Position = new(100, 50);
        var bar = new SceneObject("bar", panel);
        bar.Box.Fill(10, 20, 30, 40);
        Assert.Equal(new Vector2(360, 340), bar.Box.Size);
        Assert.Equal((new Vector2(-90, -110), new Vector2(270, 230)), bar.Box.Bounds());
        panel.Box.Size = new(200); panel.Box.Angle = 90; panel.Box.Scale = new(2);
        Assert.Equal(new Vector2(160, 140), bar.Box.Size);
        var pin = New("pin", panel, 10, 10, 20); var before = pin.Box.PointAt(Vector2.One);
        pin.SetParent(_world.Root, keepPlace: true);
        Assert.True(Vector2.Distance(before, pin.Box.PointAt(Vector2.One)) < .01f);
    }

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
        var row = New("row", size: 300); row.Add<Row>().Gap = 10; row.Add<FitContent>();
        for (int i = 0; i < 3; i++) New("c" + i, row, size: 50);
        _world.Step();
        Assert.Equal(new Vector2(170, 50), row.Box.Size);
        row.Children[0].SetActive(false);
        _world.Step();
        Assert.Equal(new Vector2(110, 50), row.Box.Size);
        Assert.Equal(-30, row.Children[1].Box.WorldPoint.X, .01);

        var grid = New("grid", size: 230); var g = grid.Add<Grid>(); g.Cell = new(100); g.Gap = new(10); g.Align = Spot.Top;
        for (int i = 0; i < 3; i++) New("g" + i, grid);
        _world.Step();
        Assert.True(Vector2.Distance(new(0, -45), grid.Children[2].Box.WorldPoint) < .01f);
    }

    [Fact]
    public void Only_what_looks_different_is_drawn_anew()
    {
        var ball = New("ball", x: -500, size: 20); Paint(ball, SKColors.Red);
        var wall = New("wall", x: 300, size: 200); Paint(wall, SKColors.Blue);
        using var surface = SKSurface.Create(new SKImageInfo(1280, 720));
        var shown = new Shown();
        bool Draws() { _world.Step(); return _world.Draw(surface.Canvas, shown); }
        bool DrawnAt(float x) => shown.Parts.Any(part => part.Contains((int)x + 640, 360));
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
            (ball.Box.X, ball.Get<Graphic>()!.Alpha) = (x, alpha);
            Draws();
            ball.Box.Angle += 10;
            Assert.False(Draws());
        }
        using var pixels = new SKBitmap(1280, 720);
        surface.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        Assert.Equal((SKColors.Black, SKColors.Blue), (pixels.GetPixel(540, 360), pixels.GetPixel(940, 360)));
    }

    [Fact]
    public void A_quiet_frame_allocates_nothing()
    {
        for (int i = 0; i < 50; i++) Paint(New("p" + i, x: i * 10), SKColors.Red);
        using var surface = SKSurface.Create(new SKImageInfo(1280, 720));
        var shown = new Shown();
        for (int i = 0; i < 20; i++) { _world.Step(); _world.Draw(surface.Canvas); _world.Draw(surface.Canvas, shown); }
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 10; i++) { _world.Step(); _world.Draw(surface.Canvas); _world.Draw(surface.Canvas, shown); }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
