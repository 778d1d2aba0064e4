using System.Collections;

namespace Vantor.Engine;

/// <summary>What a routine may yield, beside nothing (the next frame), another routine, an iterator, or a task.</summary>
public abstract class Wait
{
    /// <summary>After this frame's movement and layout.</summary>
    public static readonly Wait EndOfFrame = new Marker();
    /// <summary>Until the next step of fixed length.</summary>
    public static readonly Wait FixedStep = new Marker();

    public static Wait Seconds(double game) => new Timed(game, real: false);
    public static Wait RealSeconds(double real) => new Timed(real, real: true);
    public static Wait Until(Func<bool> done) => new Condition(done);

    internal virtual void Begin(GameClock clock) { }
    internal abstract bool IsOver(GameClock clock);

    private sealed class Marker : Wait
    {
        internal override bool IsOver(GameClock clock) => true;
    }

    private sealed class Timed(double seconds, bool real) : Wait
    {
        private double _end;
        internal override void Begin(GameClock clock) => _end = (real ? clock.RealTime : clock.Time) + seconds;
        // The small slack keeps a wait of 0.5 s at 30 frames when the frames' lengths do not add up exactly.
        internal override bool IsOver(GameClock clock) => (real ? clock.RealTime : clock.Time) >= _end - 1e-6;
    }

    private sealed class Condition(Func<bool> done) : Wait
    {
        internal override bool IsOver(GameClock clock) => done();
    }
}

/// <summary>A C# iterator that is stepped once a frame.
/// It belongs to a component and ends with it; stopping runs its finally blocks.</summary>
public sealed class Routine
{
    private readonly Component _owner;
    private readonly Stack<IEnumerator> _steps = [];
    private bool _stepping;

    internal Routine(Component owner, IEnumerator steps, string name)
    {
        _owner = owner;
        Name = name;
        _steps.Push(steps);
    }

    public string Name { get; }
    public bool IsDone { get; private set; }
    internal object? Waiting { get; private set; }

    internal static string NameOf(IEnumerator steps)
    {
        // The compiler calls the iterator class of Fade() "<Fade>d__3", of a local one "<<Run>g__Fade|2_0>d".
        var name = steps.GetType().Name;
        int local = name.IndexOf("g__", StringComparison.Ordinal);
        if (local >= 0) return name[(local + 3)..name.IndexOf('|')];
        int end = name.IndexOf('>');
        return name.StartsWith('<') && end > 1 ? name[1..end] : name;
    }

    public void Stop()
    {
        if (IsDone) return;
        IsDone = true;
        _owner.Forget(this);
        // A routine that stops itself is still running its iterator: the finally blocks run when that step returns.
        if (!_stepping) Unwind();
    }

    internal void Step(GameClock clock)
    {
        if (IsDone || MustWait(clock)) return;
        if (Waiting is Task { IsFaulted: true } failed)
        {
            Fail(failed.Exception!.GetBaseException());
            return;
        }

        Waiting = null;
        _stepping = true;
        try
        {
            while (!IsDone)
            {
                var top = _steps.Peek();
                if (!top.MoveNext())
                {
                    (_steps.Pop() as IDisposable)?.Dispose();
                    if (_steps.Count > 0) continue;
                    IsDone = true;
                    _owner.Forget(this);
                }
                else if (top.Current is IEnumerator deeper) _steps.Push(deeper);
                else
                {
                    Waiting = top.Current;
                    (Waiting as Wait)?.Begin(clock);
                    return;
                }
            }
        }
        catch (Exception e) { Fail(e); }
        finally
        {
            _stepping = false;
            if (IsDone) Unwind();
        }
    }

    private bool MustWait(GameClock clock) => Waiting switch
    {
        Wait wait => !wait.IsOver(clock),
        Routine other => !other.IsDone,
        Task task => !task.IsCompleted,
        _ => false,
    };

    private void Fail(Exception e)
    {
        Log.Error($"routine '{Name}' of {_owner.GetType().Name}", e);
        IsDone = true;
        _owner.Forget(this);
        if (!_stepping) Unwind();
    }

    private void Unwind()
    {
        while (_steps.TryPop(out var steps))
        {
            try { (steps as IDisposable)?.Dispose(); }
            catch (Exception e) { Log.Error($"routine '{Name}' while ending", e); }
        }
    }
}

/// <summary>All running routines of a world, stepped at the moment of the frame that each one waits for.</summary>
internal sealed class Routines(GameClock clock)
{
    private readonly List<Routine> _all = [];

    public void Begin(Routine routine)
    {
        routine.Step(clock);
        if (!routine.IsDone) _all.Add(routine);
    }

    public void StepFrame() => Step(static r => r.Waiting != Wait.EndOfFrame && r.Waiting != Wait.FixedStep);
    public void StepEndOfFrame() => Step(static r => r.Waiting == Wait.EndOfFrame);
    public void StepFixed() => Step(static r => r.Waiting == Wait.FixedStep);

    private void Step(Func<Routine, bool> due)
    {
        int count = _all.Count; // routines begun in this pass have had their first step already
        for (int i = 0; i < count; i++)
            if (due(_all[i])) _all[i].Step(clock);
        _all.RemoveAll(static r => r.IsDone);
    }
}
