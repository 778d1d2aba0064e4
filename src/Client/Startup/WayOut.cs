using System.Collections;

namespace Vantor.Client;

/// <summary>
/// Nobody stays under a cover that nothing will lift. Whoever puts one up takes it down; where that fails, because an
/// answer was refused or a fault cut a screen short, nothing is under way any more after a while, and the player is let go.
/// </summary>
internal static class WayOut
{
    /// <param name="patience">seconds in which nothing happens</param>
    public static IEnumerator After(double patience, Action leave)
    {
        var world = World.Current;
        double idleSince = world.Clock.RealTime;
        while (world.Clock.RealTime - idleSince < patience)
        {
            yield return null;
            if (IsSomethingUnderWay(world)) idleSince = world.Clock.RealTime;
        }
        leave();
    }

    private static bool IsSomethingUnderWay(World world) =>
        world.AwaitsOutside
        || NetworkManager.Instance.IsBusy
        || UIManager.InstanceOrNone?.FindOverlay<MessageBoxConfirm>() != null;
}
