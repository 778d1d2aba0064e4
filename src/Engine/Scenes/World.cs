using System.Collections;
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Numerics;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>The running program: one tree, one clock, one pointer. The desktop window, a test and a picture maker
/// all drive it the same way: hand in input, <see cref="Step"/>, <see cref="Draw"/>.</summary>
public sealed class World : IDisposable
{
    public static readonly Vector2 DesignSize = new(1280, 720);
    /// <summary>As far as backgrounds are painted; a window that would show more gets dark bars.</summary>
    public static readonly Vector2 LargestSize = new(1680, 960);
    public const double FixedStepSeconds = 0.02;

    [ThreadStatic] private static World? _current;

    /// <summary>The world whose turn it is on this thread.</summary>
    public static World Current => _current ?? throw new InvalidOperationException("no world on this thread");
    public static World? CurrentOrNone => _current;

    private readonly ConcurrentQueue<Action> _posted = [];
    /// <summary>The components that want to be called, by the moment of the frame.</summary>
    private readonly List<Component> _frame = [], _late = [], _motion = [], _fixed = [], _first = [];
    private readonly HashSet<SceneObject> _toArrange = [];
    private readonly ConcurrentDictionary<Type, object> _services = [];
    private readonly DrawList _drawList = new();
    private readonly Painter _painter = new();
    private readonly SynchronizationContext _context;
    private bool _structureChanged = true, _arranging, _disposed;
    private double _fixedRest;

    public World(GameClock? clock = null)
    {
        SKGraphics.Init();   // looks once at what this processor can do; without it Skia draws with the oldest instructions
        Clock = clock ?? new GameClock();
        Routines = new Routines(Clock);
        Tweens = new Tweens(Clock);
        Root = new SceneObject("World");
        Root.Box.SizeDelta = DesignSize;
        _context = new MainThread(this);
        _current = this;
        Root.BecomeRootOf(this);
        Scenes = new Scenes(this);
        Input = new PointerInput(this);
        Resize((int)DesignSize.X, (int)DesignSize.Y);
    }

    public GameClock Clock { get; }
    public SceneObject Root { get; }
    public Scenes Scenes { get; }
    public PointerInput Input { get; }
    public Tweens Tweens { get; }

    /// <summary>What is loaded by address. Whoever makes the world hands it in.</summary>
    public AssetStore Assets
    {
        get => AssetsOrNone ?? throw new InvalidOperationException("this world was given no assets");
        set => AssetsOrNone = value;
    }

    public AssetStore? AssetsOrNone { get; private set; }

    /// <summary>The machine's side of things, handed in as well.</summary>
    public Device Device
    {
        get => field ?? throw new InvalidOperationException("this world was given no device");
        set;
    }

    internal Routines Routines { get; }

    /// <summary>Set when the program should end; whoever drives the world looks at it.</summary>
    public bool WantsToQuit { get; private set; }
    public void Quit() => WantsToQuit = true;

    // ---- services: one of each class for this world, made on first use ----

    public T Service<T>() where T : class, new()
    {
        if (ServiceOrNone<T>() is { } known) return known;
        var made = new T();
        Provide(made);
        return made;
    }

    public T? ServiceOrNone<T>() where T : class => _services.TryGetValue(typeof(T), out var s) ? (T)s : null;
    public void Provide<T>(T service) where T : class => _services[typeof(T)] = service;

    // ---- the screen ----

    /// <summary>Pictures a second that a window aims at.</summary>
    public int TargetFrameRate { get; set; } = 60;

    /// <summary>Off: the window shows exactly the design's 1280 by 720 units.
    /// On: a window of another shape shows more to the sides.</summary>
    public bool Expand
    {
        get;
        set
        {
            field = value;
            Resize(PixelWidth, PixelHeight);
        }
    }

    public int PixelWidth { get; private set; }
    public int PixelHeight { get; private set; }
    private float _scale = 1;

    public void Resize(int pixelWidth, int pixelHeight)
    {
        if (pixelWidth <= 0 || pixelHeight <= 0) return; // a minimised window has no size
        PixelWidth = pixelWidth;
        PixelHeight = pixelHeight;
        _scale = MathF.Min(pixelWidth / DesignSize.X, pixelHeight / DesignSize.Y);
        var size = DesignSize;
        if (Expand)
        {
            // A wide screen (21:9) is a little wider than what is painted. Enlarged, the picture fills it;
            // what that cuts off above and below is a thin rim that holds nothing.
            const float mostEnlarged = 1.03f;
            float fillingScale = pixelWidth / LargestSize.X;
            if (fillingScale > _scale && fillingScale <= _scale * mostEnlarged) _scale = fillingScale;
            size = Vector2.Min(new Vector2(pixelWidth, pixelHeight) / _scale, LargestSize);
        }
        Root.Box.SizeDelta = size;
    }

    /// <summary>How many pixels a canvas unit has.</summary>
    public float PixelsPerUnit => _scale;

    /// <summary>From a pixel of the window (y down) to canvas units around the screen's middle (y up).</summary>
    public Vector2 FromPixel(Vector2 pixel) => new((pixel.X - PixelWidth / 2f) / _scale, (PixelHeight / 2f - pixel.Y) / _scale);
    public Vector2 ToPixel(Vector2 point) => new(point.X * _scale + PixelWidth / 2f, PixelHeight / 2f - point.Y * _scale);

    public void Draw(SKCanvas canvas)
    {
        Sketch();
        _painter.Canvas.Paint(canvas);
    }

    /// <summary>Draws on a picture that was kept since the last time, but only what it does not show yet.
    /// False when there is nothing new.</summary>
    public bool Draw(SKCanvas canvas, Shown shown)
    {
        Sketch();
        var parts = shown.Take(_painter.Canvas, PixelWidth, PixelHeight);
        if (parts.Count == 0) return false;
        _painter.Canvas.Paint(canvas, parts, new(0, 0, PixelWidth, PixelHeight));
        return true;
    }

    /// <summary>Draws once more, and whole, what was drawn last.</summary>
    public void DrawAgain(SKCanvas canvas) => _painter.Canvas.Paint(canvas);

    /// <summary>Writes down all that is to be seen.</summary>
    private void Sketch()
    {
        _current = this;
        _drawnFrame = Clock.Frame;
        Arrange();
        bool isNew = RefreshDrawList();

        _painter.Begin(new(_scale, 0, 0, _scale, PixelWidth / 2f, PixelHeight / 2f));
        _painter.Canvas.DrawRect(Middle(new Vector2(PixelWidth, PixelHeight) / _scale), new(SKColors.Black));
        _painter.Canvas.ClipRect(Middle(Root.Box.Size));
        if (isNew) _drawList.Expect(_painter);
        _drawList.Draw(_painter);
    }

    private static SKRect Middle(Vector2 size) => SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y);

    /// <summary>The screen as it looks now, without any window.</summary>
    public SKImage Picture()
    {
        var form = new SKImageInfo(PixelWidth, PixelHeight, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(form);
        _painter.Waits = true;
        Draw(surface.Canvas);
        _painter.Waits = false;
        return surface.Snapshot();
    }

    /// <summary>Draws a word that nobody sees, so that the first picture need not wait for the compiler.</summary>
    public void Rehearse()
    {
        var word = new SceneObject("Word", Root);
        var label = word.Add<Label>();
        word.Box.Size = new(200, 50);
        label.Style = new() { Heavy = true, Outline = 2, Lower = SKColors.Gray };
        label.Text = "a <color=#ffffff>word</color>";
        label.Alpha = .5f;

        using var surface = SKSurface.Create(new SKImageInfo(PixelWidth, PixelHeight));
        var shown = new Shown();
        for (int i = 0; i < 3; i++)
        {
            Draw(surface.Canvas, shown);
            word.Box.X += 50;
        }
        word.Destroy();
    }

    internal Graphic? Hit(Vector2 point)
    {
        Arrange();
        RefreshDrawList();
        return _drawList.Hit(point);
    }

    /// <summary>Begins to read the pixels of a picture that will be drawn soon.
    /// Any thread may call it for a sprite that it just made.</summary>
    public void Expect(Sprite sprite) => sprite.Pixels.Expect(_painter);

    /// <summary>What comes into sight begins to come from disk while the rest of its frame is made.
    /// Where no frame is drawn, nobody needs it.</summary>
    internal void Expect(Graphic graphic)
    {
        if (Clock.Frame - _drawnFrame <= 1) graphic.Expect(_painter);
    }

    private long? _drawnFrame;

    /// <summary>The same for all that a view shows.</summary>
    public void Expect(SceneObject view)
    {
        foreach (var part in view.Parts) (part as Graphic)?.Expect(_painter);
        foreach (var child in view.Below)
        {
            if (child.ActiveSelf) Expect(child);
        }
    }

    /// <summary>What the pictures of this world take in memory.</summary>
    public long PixelBytes => _painter.Shelf.Bytes;

    private bool RefreshDrawList()
    {
        if (!_structureChanged) return false;
        _structureChanged = false;
        _drawList.Rebuild(Root);
        return true;
    }

    internal void StructureChanged() => _structureChanged = true;

    // ---- time ----

    /// <summary>One frame: input, handed-over work, fixed steps, components, routines, clips, layout.</summary>
    public void Step(double seconds = 1 / 60.0)
    {
        using (Enter())
        {
            Clock.Advance(seconds);
            ServiceOrNone<Mixer>()?.KeepTime(seconds);
            Input.Process();
            RunPosted();

            _fixedRest += Clock.Delta;
            while (_fixedRest >= FixedStepSeconds)
            {
                Each(_fixed, Component.FrameCalls.Fixed, static c => c.FixedStep());
                Routines.StepFixed();
                _fixedRest -= FixedStepSeconds;
            }

            BeginFirstFrames();
            Each(_frame, Component.FrameCalls.Frame, static c => c.Frame());
            Routines.StepFrame();
            Tweens.Step();
            Each(_motion, Component.FrameCalls.Motion, static c => c.Motion());
            Each(_late, Component.FrameCalls.Late, static c => c.LateFrame());
            Arrange();
            Routines.StepEndOfFrame();
            Input.EndFrame();
        }
    }

    private void BeginFirstFrames()
    {
        if (_first.Count == 0) return;
        var first = _first.ToArray();
        _first.Clear();
        foreach (var c in first)
        {
            if (c.IsRunning) c.FirstFrame();
            else c.Started = false; // switched off meanwhile: its first frame comes when it runs again
        }
    }

    /// <summary>Runs code from outside as the game's own would run: awaited work in it resumes in this world's frames.</summary>
    public T Do<T>(Func<T> work)
    {
        using (Enter()) return work();
    }

    private Entered Enter()
    {
        _current = this;
        var outer = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(_context);
        return new(outer);
    }

    private readonly struct Entered(SynchronizationContext? outer) : IDisposable
    {
        public void Dispose() => SynchronizationContext.SetSynchronizationContext(outer);
    }

    /// <summary>Steps until the condition holds or the game time is over; says whether it holds.</summary>
    public bool StepUntil(Func<bool> done, double patience = 10, double frame = 1 / 60.0)
    {
        for (double spent = 0; spent <= patience; spent += frame)
        {
            if (done()) return true;
            Step(frame);
        }
        return done();
    }

    /// <summary>One frame as fast as it goes. Game time runs ahead of real time, but keeps to it while something outside
    /// is awaited: a slow machine makes no request late.</summary>
    public void StepAhead()
    {
        if (AwaitsOutside) Thread.Sleep(1);
        double real = _sinceStepAhead.Elapsed.TotalSeconds;
        _sinceStepAhead.Restart();
        Step(AwaitsOutside ? Math.Min(real, .1) : 1 / 60.0);
    }

    private readonly Stopwatch _sinceStepAhead = new();

    /// <summary>True while an answer, a load or a worker is awaited.</summary>
    public bool AwaitsOutside => Volatile.Read(ref _outside) > 0;
    private int _outside;

    /// <summary>Counts as awaited until the frame after the work is done, so that quick work is seen like slow work.</summary>
    public T Outside<T>(T work) where T : Task
    {
        Interlocked.Increment(ref _outside);
        work.ContinueWith(_ => Post(() => Interlocked.Decrement(ref _outside)), TaskScheduler.Default);
        return work;
    }

    /// <summary>Runs work on the game thread with the next frame. Any thread may call it.</summary>
    public void Post(Action work) => _posted.Enqueue(work);

    private void RunPosted()
    {
        for (int n = _posted.Count; n > 0 && _posted.TryDequeue(out var work); n--)
        {
            try { work(); }
            catch (Exception e) { Log.Error("posted work", e); }
        }
    }

    /// <summary>Resumes after the next frame's components have run.</summary>
    public Task NextFrame()
    {
        var now = Clock.Frame;
        var done = new TaskCompletionSource();
        Heart.Run(Signal(), "await");
        return done.Task;

        IEnumerator Signal()
        {
            yield return Wait.Until(() => Clock.Frame > now);
            done.SetResult();
        }
    }

    /// <summary>The owner of routines that belong to nobody on the screen; it lives as long as the world.</summary>
    public Component Heart => _heart ??= Root.Add<WorldHeart>();
    private WorldHeart? _heart;
    private sealed class WorldHeart : Component;

    private static void Each(List<Component> all, Component.FrameCalls kind, Action<Component> call)
    {
        int count = all.Count; // what joins meanwhile waits for the next frame
        for (int i = 0; i < count && i < all.Count; i++)
        {
            var c = all[i];
            if (!c.IsRunning) continue;
            try { call(c); }
            catch (Exception e) { Log.Error($"{c.GetType().Name} on '{c.Object.Path}'", e); }
        }

        foreach (var c in all)
            if (!c.IsRunning) c.Listed &= ~kind;
        all.RemoveAll(static c => !c.IsRunning);
    }

    internal void Register(Component c, Component.FrameCalls calls)
    {
        if (c is Graphic graphic) Expect(graphic);
        if ((calls & Component.FrameCalls.First) != 0 && !c.Started)
        {
            c.Started = true;
            _first.Add(c);
        }
        Join(_frame, Component.FrameCalls.Frame);
        Join(_motion, Component.FrameCalls.Motion);
        Join(_late, Component.FrameCalls.Late);
        Join(_fixed, Component.FrameCalls.Fixed);

        // Lists drop what no longer runs at the end of their next pass; a component that is back by then simply stays.
        void Join(List<Component> list, Component.FrameCalls call)
        {
            if ((calls & call) == 0 || (c.Listed & call) != 0) return;
            c.Listed |= call;
            list.Add(c);
        }
    }

    // ---- layout ----

    /// <summary>Has the object's arrangers and fits work before the next picture.</summary>
    public void RequestArrange(SceneObject o)
    {
        if (!_arranging && IsArranged(o)) _toArrange.Add(o);
    }

    private static bool IsArranged(SceneObject o)
    {
        foreach (var c in o.Parts)
            if (c is IArranger or FitContent) return true;
        return false;
    }

    /// <summary>Does all that waits for the next picture's layout now, so that sizes can be read.</summary>
    public void Arrange()
    {
        if (_toArrange.Count == 0 || _arranging) return;
        _arranging = true;
        try
        {
            foreach (var o in _toArrange)
            {
                if (!o.IsActive) continue;
                var top = o;
                while (top.Parent is { } parent && IsArranged(parent)) top = parent;
                Arrangement.Now(top);
            }
        }
        finally
        {
            _toArrange.Clear();
            _arranging = false;
        }
    }

    // ---- the program's own life ----

    public void SetPaused(bool paused)
    {
        foreach (var c in Root.GetAll<Component>()) c.Paused(paused);
    }

    public void Dispose()
    {
        if (_disposed) return;
        _disposed = true;
        _current = this;
        foreach (var c in Root.GetAll<Component>()) c.Quit();
        Root.Destroy();
        foreach (var s in _services.Values) (s as IDisposable)?.Dispose();
        AssetsOrNone?.Dispose();
        _painter.Shelf.Dispose();
        WholeFile.Finish();
        _current = null;
    }

    private sealed class MainThread(World world) : SynchronizationContext
    {
        public override void Post(SendOrPostCallback d, object? state) => world.Post(() => d(state));
        public override void Send(SendOrPostCallback d, object? state)
        {
            if (CurrentOrNone == world) d(state);
            else throw new NotSupportedException("hand work to the game thread with Post");
        }
    }
}
