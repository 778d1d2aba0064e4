using System.Numerics;

namespace Vantor.Engine;

/// <summary>What becomes of a press.</summary>
internal enum Verdict
{
    Counts,
    /// <summary>It is the second half of a double click, unless it becomes a drag.</summary>
    Repeats,
    /// <summary>It meets what nobody can have seen yet.</summary>
    Unseen,
}

/// <summary>Tells which presses count. Many people click twice on whatever they want to open, and windows open by themselves under a hand that is on its way already.
/// So a press counts only for what the hand can have meant: what came up a moment ago takes none, what came up under a clicking hand waits until the hand has paused, and a double click is one click.
/// Who clicks on through pages on which there is nothing to choose may be as quick as he likes.</summary>
internal sealed class Attention(World world)
{
    /// <summary>The least time to see something and to hold a finger back. The second half of the slowest double click comes within it, too.</summary>
    internal const double Glance = .45;
    /// <summary>Who clicks on without a pause has not read what came up under his clicks; in the end he means it.</summary>
    private const double Reading = 1.5;
    /// <summary>Who held back that long has looked, and then clicked.</summary>
    private const double Pause = .8;
    /// <summary>Between the clicks of a hand that means each of them; those of a nervous one come faster.</summary>
    private const double Calm = .2;
    private const float Reach = 20;

    // A row: clicks at one spot, each so soon after the one before that the two may be a double click.
    private Vector2 _spot;
    private double _pressed = double.NegativeInfinity, _released = double.NegativeInfinity;
    private int _count;
    private bool _wasLost;
    /// <summary>The last press that counted: what took it, where and when.</summary>
    private Aim _last;
    private Vector2 _lastSpot;
    private double _lastAt;

    /// <summary>What a press meets: a thing by its name, so that the next row of a list is as good as the one before, in a view since it came up.</summary>
    /// <param name="GoesOn">there is nothing to choose: a touch anywhere would do the same</param>
    /// <param name="Steps">each click counts</param>
    /// <param name="IsHarmless">it can be switched back</param>
    private readonly record struct Aim(string? Thing, Canvas? View, double CameUp, bool IsClickable, bool GoesOn, bool Steps, bool IsHarmless);

    public Verdict Judge(Vector2 point, SceneObject? over) => Judge(point, AimAt(over));

    private Verdict Judge(Vector2 point, Aim aim)
    {
        double now = world.Clock.RealTime, age = now - aim.CameUp;
        bool isRow = IsRow(point), isUnderHand = aim.CameUp > _lastAt && IsAt(_lastSpot, point) && !aim.Steps && !aim.GoesOn;
        bool isNew = !aim.IsHarmless && (age < Glance || isUnderHand && age < Reading && now - _pressed < Pause);
        if (!isRow) return isNew ? Verdict.Unseen : Verdict.Counts;
        // From the third click on, somebody clicks on and on.
        bool isCalm = _count > 1 && now - _pressed > Calm;
        if (aim.GoesOn && (isCalm || _last.GoesOn && (isNew || aim.View == _last.View))) return Verdict.Counts;
        if (isNew) return Verdict.Unseen;
        if (aim.GoesOn && _wasLost) return Verdict.Counts;   // the one before did nothing
        return isCalm || !aim.IsClickable || aim.Steps && aim.View == _last.View && aim.Thing == _last.Thing ? Verdict.Counts : Verdict.Repeats;
    }

    private static bool IsAt(Vector2 spot, Vector2 point) => Vector2.Distance(point, spot) <= Reach;
    private bool IsRow(Vector2 point) => world.Clock.RealTime - _released < Glance && IsAt(_spot, point);

    public Verdict Press(Vector2 point, SceneObject? over)
    {
        var aim = AimAt(over);
        var verdict = Judge(point, aim);
        double now = world.Clock.RealTime;
        if (!IsRow(point)) (_spot, _count) = (point, 0);
        (_pressed, _count, _wasLost) = (now, _count + 1, verdict == Verdict.Unseen);
        if (verdict == Verdict.Counts) (_last, _lastSpot, _lastAt) = (aim, point, now);
        return verdict;
    }

    /// <param name="isClick">a drag begins no row</param>
    public void Release(bool isClick) => _released = isClick ? world.Clock.RealTime : double.NegativeInfinity;

    private static Aim AimAt(SceneObject? over)
    {
        var view = over?.GetInParents<Canvas>();
        double cameUp = double.NegativeInfinity;
        for (var o = over; o != null; o = o.Parent) if (o.Get<Canvas>() is { } canvas) cameUp = Math.Max(cameUp, canvas.CameUp);
        var thing = PointerInput.Nearest<IPointerDown>(over) ?? PointerInput.Nearest<IPointerClick>(over);
        var button = thing?.Get<Button>();
        return new(thing?.Name, view, cameUp, thing?.Get<IPointerClick>() != null, view != null && button != null && HasNoChoice(view, button), button is { Steps: true }, button is Toggle);
    }

    /// <summary>Whether all that a view offers is what this button does, and a touch beside everything does it, too. A closer look at a part, such as a card, is no choice.</summary>
    private static bool HasNoChoice(Canvas view, Button button)
    {
        var offers = view.Object.GetAll<Button>().FindAll(other => other is { IsRunning: true, Interactable: true } && (other.Clicked != null || Call(other)?.Target.Object == view.Object));
        return offers.Contains(button) && offers.TrueForAll(other => Deed(other) == Deed(button)) && offers.Exists(other => CoversScreen(other.Box));
    }

    private static ViewCall? Call(Button button) => button.ClickedInView?.Target as ViewCall;
    private static (string?, Delegate?) Deed(Button button) => (Call(button)?.ToString(), button.Clicked);

    private static bool CoversScreen(Box box)
    {
        var (min, max) = box.Bounds();
        var half = box.Object.World!.Root.Box.Size / 2 - Vector2.One;
        return min.X <= -half.X && min.Y <= -half.Y && max.X >= half.X && max.Y >= half.Y;
    }
}
