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
        const int largestKept = -3, parts = -8; // M_MMAP_THRESHOLD, M_ARENA_MAX
        try
        {
            _ = mallopt(largestKept, 64 * 1024);
            _ = mallopt(parts, 2);
        }
        catch (EntryPointNotFoundException) { } // other C libraries have no such habit
    }

    [DllImport("libc")]
    private static extern int mallopt(int parameter, int value);

    private static int _collections;
    private static long _collected;

    /// <summary>Collects what is new while the game waits for its next frame.</summary>
    /// <param name="seconds">How long it still waits.</param>
    public static void TidyUp(double seconds)
    {
        const long worthIt = 512 * 1024;
        const double takes = .004;
        long allocated = GC.GetTotalAllocatedBytes();
        int collections = GC.CollectionCount(0);
        if (collections != _collections)
        {
            _collections = collections;
            _collected = allocated;
        }
        if (seconds > takes && allocated - _collected > worthIt) GC.Collect(0, GCCollectionMode.Forced);
    }
}
