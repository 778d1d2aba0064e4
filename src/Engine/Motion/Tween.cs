/*
 * Changes values gradually over time, in two ways. The extension methods wrap a setter in a Tween
 * and hand it to the Tweens of the object's world, whose Step moves the tweens on and drops those
 * that are done. Tweener is a component instead: it keeps its own elapsed time and writes to its
 * object's box or group from OnMotion. Both turn the elapsed time, less the delay, into a share of
 * the duration and ease that share before they apply it.
 */
using System.Numerics;

namespace Vantor.Engine;

/// <summary>A value on its way over some time. It ends with its object.</summary>
public sealed class Tween
{
    private readonly SceneObject _owner;
    private readonly Action<float> _set;
    private readonly float _seconds, _delay;
    private readonly Ease _ease;
    private readonly bool _real;
    /// <summary>
    /// Counts the delay too, so it runs from 0 to _delay + _seconds.
    /// </summary>
    private float _spent;
    private Action? _done;

    internal Tween(SceneObject owner, float seconds, Action<float> set, Ease ease, float delay, bool real)
    {
        _owner = owner;
        _seconds = seconds;
        _set = set;
        _ease = ease;
        _delay = delay;
        _real = real;
    }

    public bool IsDone { get; private set; }

    /// <summary>Called once when the way is over; not after <see cref="Stop"/>.</summary>
    public Tween Then(Action done)
    {
        // End invokes _done a single time, so an action that comes after it would be lost if it
        // were only stored.
        if (IsDone) done();
        else _done += done;
        return this;
    }

    public void Stop() => IsDone = true;

    /// <summary>
    /// Jumps to the end value and runs the Then actions at once, even while the delay is still
    /// running.
    /// </summary>
    public void Finish()
    {
        if (!IsDone) End();
    }

    internal void Step(GameClock clock)
    {
        if (_owner.IsDestroyed) Stop();
        if (IsDone) return;

        // RealDelta leaves out the clock's Scale, so a real-time tween goes on while a Scale of 0
        // holds the others still.
        _spent += _real ? clock.RealDelta : clock.Delta;
        if (_spent < _delay) return;
        // The tolerance absorbs the rounding of the summed deltas. A duration of 0 also ends here,
        // before the division below. With a delay of .2 and .5 seconds, a _spent of .45 gives a
        // share of .5.
        if (_spent - _delay >= _seconds - 1e-5f) End();
        else _set(_ease((_spent - _delay) / _seconds));
    }

    private void End()
    {
        // Set before the calls below, so a setter or action that calls Finish does not end the
        // tween a second time.
        IsDone = true;
        _set(_ease(1));
        _done?.Invoke();
    }
}

/// <summary>Moves all tweens of a world once a frame.</summary>
public sealed class Tweens(GameClock clock)
{
    private readonly List<Tween> _all = [];

    internal Tween Add(Tween tween)
    {
        _all.Add(tween);
        return tween;
    }

    internal void Step()
    {
        if (_all.Count == 0) return;
        // An action may add tweens while this loop runs. The fixed count leaves them for the next
        // step, and indexing allows the list to grow where a foreach would throw.
        int count = _all.Count;
        for (int i = 0; i < count; i++)
        {
            try { _all[i].Step(clock); }
            catch (Exception e)
            {
                // Stopped so that it is removed below and does not throw again each frame; the
                // tweens after it still get their step.
                _all[i].Stop();
                Log.Error("tween", e);
            }
        }
        _all.RemoveAll(static t => t.IsDone);
    }
}

public static class TweenExtensions
{
    /// <summary>Runs a share from 0 to 1 over some seconds of game time (or real time), eased.</summary>
    public static Tween Tween(
        this SceneObject o, float seconds, Action<float> set, Ease? ease = null, float delay = 0, bool real = false) =>
        (o.World ?? World.Current).Tweens.Add(new(o, seconds, set, ease ?? Eases.OutQuad, delay, real));

    /// <summary>
    /// Lerp does not clamp, so an ease that leaves the range 0 to 1 carries the value past its
    /// ends.
    /// </summary>
    public static Tween TweenValue(
        this SceneObject o, float from, float to, float seconds, Action<float> set, Ease? ease = null, float delay = 0) =>
        o.Tween(seconds, t => set(float.Lerp(from, to, t)), ease, delay);

    public static Tween MoveTo(this SceneObject o, Vector2 position, float seconds, Ease? ease = null, float delay = 0)
    {
        // Read at the first set, which comes after the delay, and then kept. A tween that waits
        // for another one thus starts from wherever that one left the object.
        Vector2? from = null;
        return o.Tween(seconds, t => o.Box.Position = Vector2.Lerp(from ??= o.Box.Position, position, t), ease, delay);
    }

    public static Tween MoveToWorld(this SceneObject o, Vector2 point, float seconds, Ease? ease = null, float delay = 0)
    {
        Vector2? from = null;
        return o.Tween(seconds, t => o.Box.WorldPoint = Vector2.Lerp(from ??= o.Box.WorldPoint, point, t), ease, delay);
    }

    public static Tween ScaleTo(this SceneObject o, Vector2 scale, float seconds, Ease? ease = null, float delay = 0)
    {
        Vector2? from = null;
        return o.Tween(seconds, t => o.Box.Scale = Vector2.Lerp(from ??= o.Box.Scale, scale, t), ease, delay);
    }

    /// <summary>
    /// The angle is a plain number here, with no search for the shorter way: from 350 to 10, a
    /// share of .5 gives 180.
    /// </summary>
    public static Tween TurnTo(this SceneObject o, float angle, float seconds, Ease? ease = null, float delay = 0)
    {
        float? from = null;
        return o.Tween(seconds, t => o.Box.Angle = float.Lerp(from ??= o.Box.Angle, angle, t), ease, delay);
    }

    /// <summary>Fades the whole subtree.</summary>
    public static Tween FadeTo(this SceneObject o, float alpha, float seconds, Ease? ease = null, float delay = 0)
    {
        var group = o.GetOrAdd<Group>();
        float? from = null;
        return o.Tween(seconds, t => group.Alpha = float.Lerp(from ??= group.Alpha, alpha, t), ease ?? Eases.Linear, delay);
    }

    /// <summary>Trembles around the present scale, fading out.</summary>
    public static Tween ShakeScale(this SceneObject o, float seconds, float strength = 1, int vibrations = 10)
    {
        // Taken at the call, not at the first set: this is the scale to which the tween returns,
        // so call it while the object has its resting scale.
        var rest = o.Box.Scale;
        return o.Tween(seconds, t => o.Box.Scale = rest + Tremble(t), Eases.Linear);

        Vector2 Tremble(float t)
        {
            float turn = t * vibrations * MathF.PI;
            float left = 1 - t;
            // Subtracting left cancels the cosine at t = 0, and the last factor is 0 at t = 1, so
            // the shake both starts and ends exactly at rest.
            return new Vector2(MathF.Sin(turn), MathF.Cos(turn * 1.13f) - left) * (strength * .25f * left);
        }
    }

    /// <summary>Trembles around the present place, fading out.</summary>
    public static Tween Shake(this SceneObject o, float seconds, float strength = 12, int vibrations = 12)
    {
        var rest = o.Box.Position;
        return o.Tween(seconds, t => o.Box.Position = rest + Tremble(t), Eases.Linear);

        Vector2 Tremble(float t) =>
            new Vector2(MathF.Sin(t * vibrations * MathF.PI), MathF.Cos(t * vibrations * 2.3f)) * (strength * (1 - t));
    }

    /// <summary>A step towards a target that may itself be moving; the same at any frame rate.</summary>
    public static Vector2 Towards(this Vector2 from, Vector2 target, float sharpness, float delta) =>
        Vector2.Lerp(target, from, MathF.Exp(-sharpness * delta));

    /// <summary>
    /// The exponential is the part of the distance that remains. Such parts multiply, so two half
    /// steps leave as much as one whole step towards a still target. Sharpness 10 and delta .1
    /// leave about 37 percent.
    /// </summary>
    public static float Towards(this float from, float target, float sharpness, float delta) =>
        float.Lerp(target, from, MathF.Exp(-sharpness * delta));
}

public enum TweenKind { Move, Scale, Turn, Fade }
public enum Repeating { Once, Loop, PingPong }

/// <summary>A tween that is written in a view: it plays by itself whenever its object is shown, and code may rewind it.</summary>
public sealed class Tweener : Component
{
    public TweenKind Kind { get; set; }
    /// <summary>Added to the place or turn that the view gives; for scale and fade the value itself.</summary>
    public Vector2 From { get; set; }
    /// <summary>
    /// Turn and Fade use only the X of From and To.
    /// </summary>
    public Vector2 To { get; set; }
    public float Seconds { get; set; } = 1;
    public float Delay { get; set; }
    public Repeating Repeating { get; set; }
    public Ease Ease { get; set; } = Eases.InOutSine;

    /// <summary>
    /// Null until the first Apply, which also tells whether _restAngle has been taken.
    /// </summary>
    [NotCloned] private Vector2? _restPosition;
    [NotCloned] private float _restAngle, _spent;
    [NotCloned] private bool _over;

    protected override void OnEnabled() => Rewind();

    public void Rewind()
    {
        _spent = 0;
        _over = false;
        // Shows From at once, so the object already stands at its start while the delay runs.
        Apply(0);
    }

    public void PlayForward()
    {
        Rewind();
        // Switching on a disabled component may rewind again through OnEnabled; on an enabled one
        // the setter does nothing, hence the explicit Rewind.
        Enabled = true;
    }

    protected override void OnMotion()
    {
        // A repeating tweener pauses, its time included, while the object is at rest; one that
        // plays once still runs to its end.
        if (_over || Repeating != Repeating.Once && Object.IsAtRest) return;
        _spent += World.Clock.Delta;
        float t = (_spent - Delay) / Seconds;
        if (t < 0) return;

        _over = Repeating == Repeating.Once && t >= 1;
        // At t = 1.25 Loop gives .25, PingPong .75 on its way back, and Once stays at 1. The delay
        // was subtracted before, so it counts only ahead of the first pass.
        float share = Repeating switch
        {
            Repeating.Loop => t % 1,
            Repeating.PingPong => 1 - MathF.Abs(t % 2 - 1),
            _ => MathF.Min(t, 1),
        };
        Apply(Ease(share));
    }

    private void Apply(float share)
    {
        // Taken once, before the first write, so that repeated rewinds do not add offset upon
        // offset.
        if (_restPosition == null)
        {
            _restPosition = Box.Position;
            _restAngle = Box.Angle;
        }
        var value = Vector2.Lerp(From, To, share);
        switch (Kind)
        {
            case TweenKind.Move: Box.Position = _restPosition.Value + value; break;
            case TweenKind.Scale: Box.Scale = value; break;
            case TweenKind.Turn: Box.Angle = _restAngle + value.X; break;
            case TweenKind.Fade: Object.GetOrAdd<Group>().Alpha = value.X; break;
        }
    }
}
