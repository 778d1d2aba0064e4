using System.Runtime.InteropServices;

namespace Vantor.Desktop;

/// <summary>Has memory that is no longer needed return to the system, and no frame halt for it.</summary>
internal static class Memory
{
    /// <summary>glibc takes the size of each freed block as a sign to keep blocks of that size from then on, so that after
    /// a few pictures their places would never return to the system. A limit that is set by hand stays as it is.</summary>
    public static void GiveBackWhatIsFreed()
    {
        if (!OperatingSystem.IsLinux()) return;
        const int largestKeptBlock = -3; // M_MMAP_THRESHOLD
        const int mostHeaps = -8; // M_ARENA_MAX: each thread would have one of its own
        try
        {
            _ = mallopt(largestKeptBlock, 64 * 1024);
            _ = mallopt(mostHeaps, 2);
        }
        catch (EntryPointNotFoundException) { } // other C libraries have no such habit
    }

    [DllImport("libc")]
    private static extern int mallopt(int parameter, int value);

    // How many collections there have been, and what had been allocated up to the last one.
    private static int _collections;
    private static long _allocatedBefore;

    /// <summary>Collects what is new while the game waits for its next frame.</summary>
    /// <param name="seconds">How long it still waits.</param>
    public static void TidyUp(double seconds)
    {
        const long worthCollecting = 512 * 1024;
        const double secondsToCollect = .004;
        long allocated = GC.GetTotalAllocatedBytes();
        int collections = GC.CollectionCount(0);
        if (collections != _collections)
        {
            _collections = collections;
            _allocatedBefore = allocated;
        }

        bool isWorthIt = allocated - _allocatedBefore > worthCollecting;
        if (isWorthIt && seconds > secondsToCollect) GC.Collect(0, GCCollectionMode.Forced);
    }
}
