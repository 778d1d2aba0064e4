using System.Diagnostics;
using Vantor.Play.Tests;

namespace Vantor.Bench;

/// <summary>The way of a player who comes back: from a double click to the title, and with one tap into a lobby that answers.
/// In the real window, drawn without a graphics card.</summary>
public static class StartBench
{
    public static IEnumerable<Figure> Measure()
    {
        using var screen = new Screen();
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            // Somebody who comes back was there before.
            Play(screen, folder,
                "tap Guest", "tap Intro_Root.OnClick_Btn_GameStart", "tap AgreeAll",
                "tap MainOpeningMoviePage.OnClickScreen", "tap Skip", "wait Hud_Lobby");

            var runs = Enumerable.Range(0, 5).Select(_ => Play(screen, folder,
                "wait TouchText", "shot TITLE", "tap Intro_Root.OnClick_Btn_GameStart", "tap Menu", "shot LOBBY")).ToArray();
            yield return new("from process start to the title", runs.Select(run => run.Title).Median(), "s", 2);
            yield return new("from the tap to a lobby that answers", runs.Select(run => run.Lobby).Median(), "s", 2);
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    /// <summary>Seconds until the picture of the title was written, and from there to that of the lobby.</summary>
    private static (double Title, double Lobby) Play(Screen screen, string folder, params string[] steps)
    {
        string title = Path.Combine(folder, "title.png");
        string lobby = Path.Combine(folder, "lobby.png");
        var script = Path.Combine(folder, "start.script");
        File.WriteAllLines(script, steps.Select(step => step.Replace("TITLE", title).Replace("LOBBY", lobby)));
        File.Delete(title);
        File.Delete(lobby);

        var watch = Stopwatch.StartNew();
        using var process = GameOnScreen.Start(screen, ["--lang", "EN", "--data", folder, "--script", script]);
        double first = Until(title);
        double second = Until(lobby);
        process.WaitForExit();
        if (process.ExitCode != 0) throw new InvalidOperationException("the program failed");
        return (first, second - first);

        double Until(string picture)
        {
            while (!File.Exists(picture) && !process.HasExited) Thread.Sleep(2);
            return watch.Elapsed.TotalSeconds;
        }
    }
}
