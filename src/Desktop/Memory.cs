using System.Runtime.InteropServices;

namespace Vantor.Desktop;

/// <summary>What the C library is told about the memory of pictures and sounds.</summary>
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
}
