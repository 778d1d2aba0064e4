using System.Numerics;

namespace Vantor.Engine;

/// <summary>Tells which presses count. Many people click twice on whatever they want to open, and windows open by
/// themselves under a hand that is on its way already. So a press counts only for what the hand can have meant:
/// a double click is one click, what came up a moment ago takes none, and what came up under a clicking hand waits
/// until the hand has paused. Pages on which there is nothing to choose, and buttons that step on, may be clicked
/// as fast as one likes.</summary>
internal sealed class Attention(World world)
{
    /// <summary>The least time to see something and to hold a finger back.
    /// The second half of the slowest double click comes within it, too.</summary>
    internal const double Glance = .5;
    /// <summary>Who held back that long has looked, and then clicked.</summary>
    private const double Pause = .7;
    /// <summary>Who clicks on without a pause has not read what came up under his clicks; in the end he means it.</summary>
    private const double Reading = 1.5;
    private const float Reach = 20;

    // A row: presses at one spot without a pause.
    private Vector2 _spot;
    private double _rowBegan, _pressed = double.NegativeInfinity;

    // The last press that counted, and what it met.
    private double _counted = double.NegativeInfinity;
    private Aim _last;

    /// <summary>What a press meets, in a view since it came up.</summary>
    /// <param name="GoesOn">there is nothing to choose: a touch anywhere would do the same</param>
    /// <param name="Steps">each click counts</param>
    private readonly record struct Aim(Canvas? View, double CameUp, bool IsClickable, bool GoesOn, bool Steps);

    private double Now => world.Clock.RealTime;

    public bool WouldCount(Vector2 point, SceneObject? over) => Counts(point, AimAt(over));

    /// <summary>Tells whether the press counts.</summary>
    public bool Press(Vector2 point, SceneObject? over)
    {
        var aim = AimAt(over);
        bool counts = Counts(point, aim);

        if (!IsInRow(point)) _rowBegan = Now;
        _spot = point;
        _pressed = Now;

        if (counts)
        {
            _counted = Now;
            _last = aim;
        }
        return counts;
    }

    /// <summary>The last press was no click: the next one has nothing to do with it.</summary>
    public void Forget() => _pressed = _counted = double.NegativeInfinity;

    private bool IsInRow(Vector2 point) => Now - _pressed < Pause && Vector2.Distance(point, _spot) <= Reach;

    private bool Counts(Vector2 point, Aim aim)
    {
        bool isInRow = IsInRow(point);

        // Through pages one goes as fast as one likes, but what lay under the last one is no next page.
        bool isNextPage = aim.GoesOn && _last.GoesOn && (aim.View == _last.View || aim.CameUp > _counted);
        if (isInRow && isNextPage) return true;

        // Nobody can have seen it yet, or the hand clicked on without a look.
        bool isUnderHand = isInRow && aim.CameUp > _rowBegan && !aim.GoesOn && !aim.Steps;
        if (Now - aim.CameUp < (isUnderHand ? Reading : Glance)) return false;

        // A double click is one click, but each step counts.
        bool isNextStep = aim.Steps && _last.Steps && aim.View == _last.View;
        bool isSecondHalf = isInRow && aim.IsClickable && Now - _counted < Glance;
        return isNextStep || !isSecondHalf;
    }

    private static Aim AimAt(SceneObject? over)
    {
        var view = over?.GetInParents<Canvas>();
        var thing = PointerInput.Nearest<IPointerDown>(over) ?? PointerInput.Nearest<IPointerClick>(over);
        var button = thing?.Get<Button>();
        return new(
            view,
            // What can be switched back asks for no care.
            CameUp: button is Toggle ? double.NegativeInfinity : CameUp(over),
            IsClickable: thing?.Get<IPointerClick>() != null,
            GoesOn: view != null && button != null && HasNoChoice(view, button),
            Steps: button is { Steps: true });
    }

    /// <summary>When the latest of the views came up in which an object lies.</summary>
    private static double CameUp(SceneObject? over)
    {
        double latest = double.NegativeInfinity;
        for (var o = over; o != null; o = o.Parent)
            if (o.Get<Canvas>() is { } canvas) latest = Math.Max(latest, canvas.CameUp);
        return latest;
    }

    /// <summary>Whether all that a view offers is what this button does, and a touch beside everything does it, too.
    /// A closer look at a part, such as a card, is no choice.</summary>
    private static bool HasNoChoice(Canvas view, Button button)
    {
        var offers = view.Object.GetAll<Button>().FindAll(IsOffer);
        return offers.Contains(button)
            && offers.TrueForAll(other => Deed(other) == Deed(button))
            && offers.Exists(other => CoversScreen(other.Box));

        bool IsOffer(Button other)
        {
            bool isOfView = other.Clicked != null || Call(other)?.Target.Object == view.Object;
            return isOfView && other is { IsRunning: true, Interactable: true };
        }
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
