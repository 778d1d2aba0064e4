using System.Diagnostics;
using System.Runtime.InteropServices;
using Vantor.Play.Tests;

namespace Vantor.Bench;

/// <summary>The game in its real window, on a screen that nobody sees, drawn without a graphics card.</summary>
internal static class GameOnScreen
{
    private static readonly string Program = Path.Combine(
        AppContext.BaseDirectory.Replace(Path.Combine("src", "Bench"), Path.Combine("src", "Desktop")), "Vantor.Desktop.dll");

    private static (string Name, string Value)[] Settings(Screen screen) =>
        [("DISPLAY", screen.Display), ("SDL_AUDIO_DRIVER", "dummy")];

    /// <summary>Starts the game as players do.</summary>
    public static Process Start(Screen screen, string[] arguments, bool openGL = false)
    {
        var start = new ProcessStartInfo("dotnet", [Program, .. arguments]) { RedirectStandardOutput = true };
        foreach (var (name, value) in Settings(screen)) start.Environment[name] = value;
        if (openGL) start.Environment["LIBGL_ALWAYS_SOFTWARE"] = "1";
        return Process.Start(start)!;
    }

    /// <summary>Lets this program's own windows open there.</summary>
    public static void ShowHere(Screen screen)
    {
        foreach (var (name, value) in Settings(screen)) _ = setenv(name, value, overwrite: 1);   // .NET's own settings don't reach SDL
    }

    [DllImport("libc")]
    private static extern int setenv(
        [MarshalAs(UnmanagedType.LPUTF8Str)] string name, [MarshalAs(UnmanagedType.LPUTF8Str)] string value, int overwrite);

    /// <summary>The middle one of five.</summary>
    public static double Median(Func<double> measure) => Enumerable.Range(0, 5).Select(_ => measure()).Median();
}
