using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Vantor.Engine;

/// <summary>A piece of behaviour on a scene object.
/// Override what you need: only overridden frame callbacks cost anything.</summary>
public abstract class Component
{
    private static readonly ConcurrentDictionary<Type, FrameCalls> Calls = [];

    private SceneObject? _object;
    private List<Routine>? _routines;
    private CancellationTokenSource? _lifetime;
    private bool _enabled = true, _created, _running;

    public bool HasObject => _object != null;
    public SceneObject Object => _object ?? throw new InvalidOperationException($"{GetType().Name} is not on an object yet");
    public Box Box => Object.Box;
    public World World => Object.World ?? World.Current;
    public bool IsDestroyed { get; private set; }

    /// <summary>A disabled component gets no frame callbacks; its operations and routines go on.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            RefreshRunning();
            _object?.World?.StructureChanged();
        }
    }

    /// <summary>Enabled, and its object is active in a world.</summary>
    public bool IsRunning => _running;

    /// <summary>Ends with the component: hand it to awaited work.</summary>
    public CancellationToken Lifetime => (_lifetime ??= new()).Token;

    // ---- what a component may answer to ----

    /// <summary>Once, just before the object is first active.
    /// Operations may be called earlier: look parts up when they are needed.</summary>
    protected virtual void OnCreated() { }
    protected virtual void OnEnabled() { }
    protected virtual void OnDisabled() { }
    /// <summary>Once, before the first <see cref="OnFrame"/>.</summary>
    protected virtual void OnFirstFrame() { }
    protected virtual void OnFrame() { }
    /// <summary>After the routines: the moment at which clips, tweens and puppets move.</summary>
    protected virtual void OnMotion() { }
    /// <summary>After everything of the frame has moved.</summary>
    protected virtual void OnLateFrame() { }
    protected virtual void OnFixedStep() { }
    protected virtual void OnDestroyed() { }
    /// <summary>The window lost (true) or regained (false) the focus.</summary>
    protected virtual void OnPaused(bool paused) { }
    protected virtual void OnQuit() { }

    // ---- routines ----

    /// <summary>Runs a routine up to its first wait at once, then on the frames that follow.
    /// It ends when the object is switched off or destroyed.</summary>
    public Routine Run(IEnumerator steps, string? name = null)
    {
        var routine = new Routine(this, steps, name ?? Routine.NameOf(steps));
        if (Object.IsActive)
        {
            (_routines ??= []).Add(routine);
            World.Routines.Begin(routine);
        }
        else
        {
            Log.Warning($"routine '{routine.Name}' not started: '{Object.Name}' is not active");
            routine.Stop();
        }
        return routine;
    }

    public void Stop(string name)
    {
        foreach (var r in _routines?.ToArray() ?? [])
            if (r.Name == name) r.Stop();
    }

    public void StopRoutines()
    {
        foreach (var r in _routines?.ToArray() ?? []) r.Stop();
    }

    internal void Forget(Routine routine) => _routines?.Remove(routine);

    /// <summary>Calls an action again and again while the object stays active.</summary>
    public Routine Repeat(float delay, float every, Action action)
    {
        return Run(Loop(), action.Method.Name);

        IEnumerator Loop()
        {
            yield return Wait.Seconds(delay);
            while (true)
            {
                action();
                yield return Wait.Seconds(every);
            }
        }
    }

    public void Destroy()
    {
        if (IsDestroyed) return;
        if (_enabled) Enabled = false;
        End();
        _object?.Remove(this);
    }

    // ---- called by the object and the world ----

    internal void Attach(SceneObject o)
    {
        if (_object != null) throw new InvalidOperationException($"{GetType().Name} is already on '{_object.Name}'");
        _object = o;
    }

    internal void Create()
    {
        if (_created || IsDestroyed) return;
        _created = true;
        Guarded(OnCreated);
    }

    internal void RefreshRunning()
    {
        bool on = _enabled && !IsDestroyed && _object is { IsActive: true };
        if (on == _running) return;
        _running = on;
        if (on) World.Register(this, CallsOf(GetType()));
        Guarded(on ? OnEnabled : OnDisabled);
    }

    internal void End()
    {
        if (IsDestroyed) return;
        StopRoutines();
        if (_running)
        {
            _running = false;
            Guarded(OnDisabled);
        }
        IsDestroyed = true;
        _lifetime?.Cancel();
        if (_created) Guarded(OnDestroyed);
    }

    /// <summary>Its first frame has been, or comes with the next step.</summary>
    internal bool Started;
    /// <summary>The callbacks for which the world has it in a list.</summary>
    internal FrameCalls Listed;

    internal void FirstFrame() => Guarded(OnFirstFrame);
    internal void Frame() => OnFrame();
    internal void Motion() => OnMotion();
    internal void LateFrame() => OnLateFrame();
    internal void FixedStep() => OnFixedStep();
    internal void Paused(bool paused) => Guarded(() => OnPaused(paused));
    internal void Quit() => Guarded(OnQuit);

    // A fault in one component must not keep its neighbours from being created, hidden or destroyed.
    private void Guarded(Action call)
    {
        try { call(); }
        catch (Exception e) { Log.Error($"{GetType().Name} on '{_object?.Path}'", e); }
    }

    [Flags]
    internal enum FrameCalls { None = 0, First = 1, Frame = 2, Late = 4, Fixed = 8, Motion = 16 }

    private static FrameCalls CallsOf(Type type)
    {
        if (Calls.TryGetValue(type, out var known)) return known;
        return Calls[type] =
            If(nameof(OnFirstFrame), FrameCalls.First)
            | If(nameof(OnFrame), FrameCalls.Frame)
            | If(nameof(OnMotion), FrameCalls.Motion)
            | If(nameof(OnLateFrame), FrameCalls.Late)
            | If(nameof(OnFixedStep), FrameCalls.Fixed);

        FrameCalls If(string name, FrameCalls call)
        {
            var method = type.GetMethod(name, BindingFlags.Instance | BindingFlags.NonPublic)!;
            return method.DeclaringType == typeof(Component) ? FrameCalls.None : call;
        }
    }
}
