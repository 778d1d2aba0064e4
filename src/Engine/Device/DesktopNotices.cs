using System.ComponentModel;
using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Vantor.Engine;

/// <summary>Short news in the desktop's own corner, by the service that all desktops of Linux share.
/// Its two usual clients are tried; where neither runs, nothing is shown.</summary>
public static partial class DesktopNotices
{
    private static readonly string[] Service =
    [
        "call", "--session",
        "--dest", "org.freedesktop.Notifications",
        "--object-path", "/org/freedesktop/Notifications",
        "--method",
    ];

    /// <summary>Shows a notice and gives the way to take it back.</summary>
    public static Action Show(string title, string text)
    {
        var notice = Task.Run(() => Send(title, text));
        return () => Task.Run(() => TakeBack(notice));
    }

    /// <summary>Gives the notice's number, by which it can be taken back; none where nobody gives one.</summary>
    private static async Task<string> Send(string title, string text)
    {
        // Application, the notice it replaces, icon, title, text, buttons, hints, and for how long: as the desktop likes.
        string[] notice = [Quote("Vantor"), "uint32 0", Quote(""), Quote(title), Quote(text), "@as []", "@a{sv} {}", "int32 -1"];
        var answer = await Run("gdbus", [.. Service, "org.freedesktop.Notifications.Notify", .. notice]);
        if (answer != null) return Number().Match(answer).Value;

        await Run("notify-send", ["--app-name=Vantor", "--", title, text]);
        return "";
    }

    private static async Task TakeBack(Task<string> notice)
    {
        var number = await notice;
        if (number.Length == 0) return;
        await Run("gdbus", [.. Service, "org.freedesktop.Notifications.CloseNotification", $"uint32 {number}"]);
    }

    /// <summary>As the client reads a text: it would take a bare one for a number or a list if it looks like one.</summary>
    private static string Quote(string text) => $"'{text.Replace("\\", @"\\").Replace("'", @"\'").Replace("\n", @"\n")}'";

    /// <summary>What a program had to say; none when it is missing or failed.
    /// The words go to it one by one and never through a shell.</summary>
    private static async Task<string?> Run(string program, IEnumerable<string> words)
    {
        try
        {
            var start = new ProcessStartInfo(program, words) { RedirectStandardOutput = true, RedirectStandardError = true };
            using var process = Process.Start(start)!;
            var said = process.StandardOutput.ReadToEndAsync();
            _ = process.StandardError.ReadToEndAsync();
            await process.WaitForExitAsync();
            return process.ExitCode == 0 ? await said : null;
        }
        catch (Exception e) when (e is Win32Exception or IOException or InvalidOperationException)
        {
            return null;
        }
    }

    [GeneratedRegex(@"(?<=uint32 )\d+")]
    private static partial Regex Number();
}
