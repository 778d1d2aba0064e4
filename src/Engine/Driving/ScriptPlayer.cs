using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>The program that a script plays.</summary>
public interface IPlayed
{
    /// <summary>Another one after a restart.</summary>
    World World { get; }
    /// <summary>Ends the program and starts it again with all that it has kept.</summary>
    void Restart();
    /// <summary>Sends a request to the server that runs beside the game; anything but success throws.</summary>
    Task<string> Ask(string method, string path, string? json);
}

/// <summary>Touches, types and looks. The window has hands of its own, which take the way of a real finger's events.</summary>
public class Hands(IPlayed played)
{
    protected World World => played.World;

    public virtual void Point(PointerKind kind, Vector2 point) => World.Input.Push(kind, point);
    public virtual void Press(KeyPress key) => World.Input.Push(key);
    public virtual void Type(string text) => World.Input.PushText(text);
    public virtual void Resize(int width, int height) => World.Resize(width, height);
    public virtual SKImage Look() => World.Picture();

    public void Shoot(string file)
    {
        using var picture = Look();
        Pictures.Save(picture, file);
    }
}

/// <summary>Plays a script, a little with each frame. Call <see cref="Next"/> before each step of the world.</summary>
public sealed class ScriptPlayer(Script script, IPlayed played, Hands hands, double patience = 10)
{
    private int _step = -1;
    private IEnumerator<string?>? _running;
    // Game time can run much faster than a notice from the server travels, or stand still:
    // a step is given up when it took too long in both.
    private double _since;
    private long _sinceReal;

    private World World => played.World;

    /// <summary>False when the script is at its end.</summary>
    /// <exception cref="ScriptException">A step could not be done.</exception>
    public bool Next()
    {
        while (true)
        {
            if (_running == null)
            {
                _step++;
                if (_step == script.Steps.Count) return false;
                _running = Begin(script.Steps[_step]);
            }

            bool isUnderWay;
            try { isUnderWay = _running.MoveNext(); }
            catch (Exception e) when (e is not ScriptException) { throw Failed(e.Message); }
            if (isUnderWay)
            {
                if (_running.Current is { } reason) GoOnWaiting(reason);
                return true;
            }
            _running = null;
        }
    }

    private IEnumerator<string?> Begin(ScriptStep step)
    {
        if (World.WantsToQuit && step.Verb != "restart") throw Failed("the game has ended");
        _since = World.Clock.RealTime;
        _sinceReal = Stopwatch.GetTimestamp();
        return Do(step).GetEnumerator();
    }

    private void GoOnWaiting(string reason)
    {
        if (World.WantsToQuit) throw Failed("the game has ended");
        bool isLate = World.Clock.RealTime - _since > patience && Stopwatch.GetElapsedTime(_sinceReal).TotalSeconds > patience;
        if (!isLate) return;

        var step = script.Steps[_step];
        var suggestion = step.Verb == "wait" ? Spelling.Suggest(step.First, Sight.Names(World)) : "";
        throw Failed(reason + suggestion);
    }

    /// <summary>The step that is under way, and its line.</summary>
    public string Current => $"{script.Name}({script.Steps[_step].Line}): {script.Steps[_step].Text}";

    private ScriptException Failed(string reason) => new($"{Current}: {reason}");

    /// <summary>Gives once a frame what the step still waits for, or none while it is simply busy.</summary>
    private IEnumerable<string?> Do(ScriptStep step) => step.Verb switch
    {
        "wait" => Until(() => Sight.HasView(World, step.First), "it does not appear"),
        "gone" => Until(() => !Sight.HasView(World, step.First), "it is still there"),
        "see" => Until(() => Sight.HasText(World, step.First), "no such text appears"),
        "unseen" => Until(() => !Sight.HasText(World, step.First), "the text is still there"),
        "tap" => Tap(step.First),
        "hold" => Tap(step.First, seconds: 1.5),
        "twice" => Twice(step.First),
        "drag" => Drag(step.First, step.Second),
        "type" => Type(step.First, step.Second),
        "key" => Key(Script.ReadKey(step.First)!.Value),
        "size" => Now(() => Resize(Script.ReadSize(step.First)!.Value)),
        "shot" => Now(() => hands.Shoot(step.First)),
        "sleep" => Sleep(double.Parse(step.First, CultureInfo.InvariantCulture)),
        "restart" => Restart(),
        _ => Ask(step.First, step.Second),
    };

    private static IEnumerable<string?> Until(Func<bool> done, string reason)
    {
        while (!done()) yield return reason;
    }

    private static IEnumerable<string?> Now(Action action)
    {
        action();
        yield return null;
    }

    private void Resize((int Width, int Height) size) => hands.Resize(size.Width, size.Height);

    private IEnumerable<string?> Sleep(double seconds)
    {
        double end = World.Clock.RealTime + seconds;
        while (World.Clock.RealTime < end) yield return null;
    }

    private IEnumerable<string?> Restart()
    {
        yield return null; // so that the last step still reaches the old world
        played.Restart();
        yield return null;
    }

    /// <summary>Waits for a thing until a finger reaches it and it keeps still, or floats for good.</summary>
    private IEnumerable<string?> Find(string target, Action<Vector2> found, bool covered = false)
    {
        const int forGood = 60;
        int framesSeen = 0;
        Vector2? last = null;
        while (framesSeen < forGood)
        {
            var point = Sight.Find(World, target, out var reason, covered);
            bool keepsStill = point is { } here && last is { } before && Vector2.Distance(here, before) < 1;
            if (keepsStill) break;
            if (point != null) framesSeen++;
            last = point;
            yield return reason;
        }
        found(last!.Value);
    }

    private IEnumerable<string?> Tap(string target, double seconds = 0)
    {
        Vector2 point = default;
        bool hasMissed;
        do
        {
            foreach (var wait in Aim(target, p => point = p)) yield return wait;

            var pressed = Taker();
            hands.Point(PointerKind.Down, point);
            yield return null;
            foreach (var wait in Sleep(seconds)) yield return wait;

            var released = Taker();
            hands.Point(PointerKind.Up, point);
            yield return null;

            // Something came up under the finger: a person would tap again.
            hasMissed = seconds == 0 && pressed.Alive() != null && released != pressed;
        }
        while (hasMissed);

        SceneObject? Taker() => PointerInput.Nearest<IPointerClick>(World.Hit(point)?.Object);
    }

    /// <summary>Points at a thing until a touch there counts and meets it, as somebody does who looks first.</summary>
    private IEnumerable<string?> Aim(string target, Action<Vector2> found)
    {
        while (true)
        {
            Vector2 point = default;
            foreach (var wait in Find(target, p => point = p)) yield return wait;
            hands.Point(PointerKind.Move, point);
            yield return null;

            // What has just come up may still grow, and lies elsewhere by the time that a touch counts.
            bool countsAtOnce = World.Input.WouldCount(point);
            while (!World.Input.WouldCount(point)) yield return null;
            if (!countsAtOnce) continue;

            // A popup that fades in covers its own shade a moment later.
            bool isStillThere = Sight.Find(World, target, out _) is { } now && Vector2.Distance(now, point) <= 40;
            if (!isStillThere) continue;

            found(point);
            yield break;
        }
    }

    private IEnumerable<string?> Key(KeyPress key)
    {
        // Like a tap, by somebody who looks first.
        while (World.Root.GetAll<Canvas>().Exists(view => view is { IsRunning: true, IsNew: true })) yield return null;
        hands.Press(key);
        yield return null;
    }

    /// <summary>A double click, as fast as most people's:
    /// whatever the first one does, the second comes at the same spot.</summary>
    private IEnumerable<string?> Twice(string target)
    {
        foreach (var wait in Tap(target)) yield return wait;
        foreach (var wait in Sleep(.12)) yield return wait;
        hands.Point(PointerKind.Down, World.Input.Point);
        yield return null;
        hands.Point(PointerKind.Up, World.Input.Point);
        yield return null;
    }

    private IEnumerable<string?> Drag(string target, string to)
    {
        Vector2 from = default, end = default;
        foreach (var wait in Find(target, p => from = p)) yield return wait;
        hands.Point(PointerKind.Move, from);
        yield return null;
        hands.Point(PointerKind.Down, from);
        yield return null;

        // What one drops on may move or appear only now.
        foreach (var wait in Find(to, p => end = p, covered: true)) yield return wait;
        const int frames = 15;
        for (int i = 1; i <= frames; i++)
        {
            hands.Point(PointerKind.Move, Vector2.Lerp(from, end, (float)i / frames));
            yield return null;
        }
        hands.Point(PointerKind.Up, end);
        yield return null;
    }

    private IEnumerable<string?> Type(string target, string text)
    {
        foreach (var wait in Tap(target)) yield return wait;
        while (World.Input.Focus == null) yield return "it takes no text";
        hands.Type(text);
        yield return null;
    }

    private IEnumerable<string?> Ask(string method, string rest)
    {
        int blank = rest.IndexOf(' ');
        var path = blank < 0 ? rest : rest[..blank];
        var json = blank < 0 ? null : rest[blank..].Trim();
        var answer = World.Outside(played.Ask(method, path, json));
        while (!answer.IsCompleted) yield return "no answer yet";
        answer.GetAwaiter().GetResult();
    }
}
