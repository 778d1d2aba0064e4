using System.Numerics;
using Vantor.Client;
using Vantor.Engine;

namespace Vantor.Bench.Robots;

// Many people click twice on whatever they want to open. The robot does so too, and tells what came of the second click.
internal sealed partial class Robot
{
    /// <summary>What a second click closed again, answered unread, or had refused after the first one was granted it.</summary>
    public List<string> Unmeant { get; } = [];
    public int DoubleClicks { get; private set; }

    private readonly List<Button> _tapped = [];

    private void ClickTwice(string name, Vector2 point)
    {
        DoubleClicks++;
        Wait(.5);   // else it would be somebody who clicks on and on
        var taps = World.Service<Taps>();
        taps.Tapped += _tapped.Add;
        try
        {
            var before = Views();
            _tapped.Clear();
            Tap(point);
            double clicked = World.Clock.RealTime;
            // From a nervous hand to the slowest one that a system takes for a double click.
            Wait(.05 + _chance.NextDouble() * .35);
            var between = Views();
            bool wasGranted = _tapped.Count > 0 && !IsRefused();
            var opened = between.Except(before).ToArray();
            // Whoever goes through pages on which there is nothing to choose may be quick.
            bool goesOn = before.Except(between).Any() && opened.All(view => Offers(view) < 2);

            _tapped.Clear();
            Tap(point);
            // On a busy machine the game's steps are long, and the hand comes later than it wanted: that is a click of its own.
            const double slowest = .5;
            bool isLate = World.Clock.RealTime - clicked > slowest;
            if (World.WantsToQuit || goesOn || isLate) return;
            if (_tapped is not [var answered, ..]) return;

            // The row of a list is a view, too. What a player sees come up is the page on which it stands.
            var asked = answered.Object?.GetInParents<UIViewController>();
            while (asked is { stack: null }) asked = asked.Object.Parent?.GetInParents<UIViewController>();
            if (asked != null && !before.Contains(asked)) Tell("answered unread");
            var closed = opened.FirstOrDefault(view => view.WillBeHide || !view.HasObject || view.stack == null);
            if (closed != null) Tell($"opened and closed again: {closed.GetType().Name}");

            Wait(.5);
            if (wasGranted && !answered.Steps && IsRefused()) Tell("refused after it was given");
        }
        finally { taps.Tapped -= _tapped.Add; }

        void Tell(string what)
        {
            if (_told.Add(what + name)) Unmeant.Add($"{name}: {what}");
        }
    }

    /// <summary>All that is open, but for what goes by itself.</summary>
    private HashSet<UIViewController> Views()
    {
        var open = World.Root.GetAll<UIViewController>().Where(view => view is { IsRunning: true, WillBeHide: false, stack: not null });
        return [.. open.Where(view => !GoesByItself(view))];
    }

    private static bool GoesByItself(UIViewController view) => view is MessageBoxToast or CommonLoadingPopup
        or CommonLockPopup or CommonPopupLockPacket or CommonPopupLockUI or Toast_Lock;

    /// <summary>How many different things can be touched on it.</summary>
    private int Offers(UIViewController view)
    {
        var names = Sight.Touchable(World).Select(thing => thing.Name).Distinct();
        return names.Count(name => name.StartsWith(view.GetType().Name + ".", StringComparison.Ordinal));
    }

    /// <summary>The player reads that something can't be done.</summary>
    private bool IsRefused() => UIManager.Instance.FindPopup<MessageBoxConfirm>() != null
        || World.Root.GetAll<MessageBoxToast>().Exists(toast => toast is { IsRunning: true, IsBadNews: true });
}
