using System.Numerics;

namespace Vantor.Engine;

/// <summary>Tells which presses count. Many people click twice on whatever they want to open, and windows open by themselves under a hand that is on its way already.
/// So a press counts only for what the hand can have meant: what came up a moment ago takes none, what came up under a clicking hand waits until the hand has paused, and a double click is one click.
/// Who clicks on through pages on which there is nothing to choose may be as quick as he likes.</summary>
internal sealed class Attention(World world)
{
    /// <summary>The least time to see something and to hold a finger back. The second half of the slowest double click comes within it, too.</summary>
    internal const double Glance = .45;
    /// <summary>Who held back that long has looked, and then clicked.</summary>
    private const double Pause = .7;
    /// <summary>Who clicks on without a pause has not read what came up under his clicks; in the end he means it.</summary>
    private const double Reading = 1.5;
    /// <summary>Between the clicks of a hand that means each of them; those of a nervous one come faster.</summary>
    private const double Calm = .2;
    private const float Reach = 20;

    // A row: clicks at one spot without a pause.
    private Vector2 _spot;
    private double _began, _pressed, _released = double.NegativeInfinity;
    /// <summary>How many of its last clicks came so fast that two of them may be a double click.</summary>
    private int _quick;
    /// <summary>What took the last press, if that counted.</summary>
    private Aim _last;

    /// <summary>What a press meets: a thing by its name, so that the next row of a list is as good as the one before, in a view since it came up.</summary>
    /// <param name="GoesOn">there is nothing to choose: a touch anywhere would do the same</param>
    /// <param name="Steps">each click counts</param>
    private readonly record struct Aim(string? Thing, Canvas? View, double CameUp, bool IsClickable, bool GoesOn, bool Steps)
    {
        public bool MayBeQuick => GoesOn || Steps;
    }

    private double Now => world.Clock.RealTime;

    public bool WouldCount(Vector2 point, SceneObject? over)
    {
        var aim = AimAt(over);
        return IsSeen(point, aim) && !IsSecondHalf(point, aim);
    }

    /// <summary>Tells whether the press counts.</summary>
    public bool Press(Vector2 point, SceneObject? over)
    {
        var aim = AimAt(over);
        bool isSeen = IsSeen(point, aim), counts = isSeen && !IsSecondHalf(point, aim);
        if (!IsRow(point, Pause)) _began = Now;
        // Where one may be quick, a click that came too early has no second half.
        _quick = !isSeen && aim.MayBeQuick ? 0 : IsRow(point, Glance) ? _quick + 1 : 1;
        (_spot, _pressed) = (point, Now);
        _last = counts ? aim : default;
        if (!counts) _released = Now;
        return counts;
    }

    /// <summary>Ends a press that counted.</summary>
    /// <param name="isClick">a drag begins no row</param>
    public void Release(bool isClick) => _released = isClick ? Now : double.NegativeInfinity;

    private bool IsRow(Vector2 point, double pause) => Now - _released < pause && Vector2.Distance(point, _spot) <= Reach;

    /// <summary>The hand can have seen what it meets.</summary>
    private bool IsSeen(Vector2 point, Aim aim)
    {
        bool isRow = IsRow(point, Pause);
        if (isRow && aim.GoesOn && _last.GoesOn) return true;
        bool isUnderHand = isRow && aim.CameUp > _began && !aim.MayBeQuick;
        return Now - aim.CameUp >= (isUnderHand ? Reading : Glance);
    }

    private bool IsSecondHalf(Vector2 point, Aim aim)
    {
        if (!aim.IsClickable || _quick == 0 || !IsRow(point, Glance)) return false;
        // From the third click on, somebody clicks on and on.
        if (_quick > 1 && Now - _pressed > Calm) return false;
        if (aim.Steps && aim.View == _last.View && aim.Thing == _last.Thing) return false;
        // The next page, and not one that lay under the last.
        return !(aim.GoesOn && _last.GoesOn && (aim.View == _last.View || aim.CameUp > _pressed));
    }

    private static Aim AimAt(SceneObject? over)
    {
        var view = over?.GetInParents<Canvas>();
        var thing = PointerInput.Nearest<IPointerDown>(over) ?? PointerInput.Nearest<IPointerClick>(over);
        var button = thing?.Get<Button>();
        double cameUp = double.NegativeInfinity;
        // What can be switched back asks for no care.
        for (var o = button is Toggle ? null : over; o != null; o = o.Parent) if (o.Get<Canvas>() is { } canvas) cameUp = Math.Max(cameUp, canvas.CameUp);
        return new(thing?.Name, view, cameUp, thing?.Get<IPointerClick>() != null, view != null && button != null && HasNoChoice(view, button), button is { Steps: true });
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
