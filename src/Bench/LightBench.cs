using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Vantor.Desktop;
using Vantor.Play.Tests;

namespace Vantor.Bench;

/// <summary>What a player's machine feels: memory, frames that halt, and the work before the title.
/// Times are told against work of a fixed size, done in the same run.</summary>
public static class LightBench
{
    /// <summary>A new player goes through all rooms and into a battle.</summary>
    private const string Tour = """
        wait FakeLogin
        type Id tourist
        tap FakeLogin.OnClickLocal
        tap FakeLogin.GameStart
        tap MainOpeningMoviePage.OnClickScreen
        tap Skip
        wait Lobby_Root
        server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 5000}}
        restart
        tap FakeLogin.GameStart
        wait MultiModeNewSeasonPopup
        tap OK
        gone MultiModeNewSeasonPopup
        tap Room_Inventory
        sleep 2
        key Escape
        tap Room_Character
        sleep 2
        key Escape
        tap Room_Shop
        sleep 2
        key Escape
        tap Room_WorkShop
        sleep 2
        key Escape
        tap Room_Dictionary
        sleep 2
        key Escape
        tap PLAY
        tap LobbySelectGameModepopup.OnClickSinglePlay
        tap SetOutPanel.OnClickStart
        tap ChapterStageStart.OnClickNext
        tap ChapterView.OnClickEnter
        wait Ingame_Root
        see "Turn 1"
        sleep 6
        """;

    public static IEnumerable<Figure> Measure()
    {
        using var screen = new Screen();
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            string tour = Path.Combine(folder, "tour.script");
            string title = Path.Combine(folder, "title.script");
            File.WriteAllText(tour, Tour);
            File.WriteAllText(title, "wait Guest");

            double memory = Memory("tour", []);
            yield return new("memory after all rooms and a battle", memory / (1 << 20), "MB", 400);
            double large = Memory("large", ["--size", "2560x1440"]);
            yield return new("the same in a window of 2560x1440, against that", large / memory, "x", 1.5);
            double openGL = Memory("card", [], openGL: true);
            yield return new("the same through OpenGL, with the driver's memory", openGL / (1 << 20), "MB");

            double hash = GameOnScreen.Median(Hash);
            double toTitle = GameOnScreen.Median(() => Run(screen, Arguments(title, "title")).Seconds);
            yield return new("processor time to the title, against hashing 16 MB", toTitle / hash, "x", 500);
            // The start is work of the same kind, mostly things that are done for the first time. Hashing is not:
            // some processors have instructions for it.
            double longest = Enumerable.Range(0, 3).Min(LongestFrame);
            yield return new("longest frame of that tour, against that time", longest / toTitle * 100, "%", 1.7);

            string[] Arguments(string script, string data) =>
                ["--lang", "EN", "--patience", "60", "--data", Path.Combine(folder, data), "--script", script];

            double Memory(string data, string[] more, bool openGL = false) =>
                Run(screen, ["--variant", "Local", .. Arguments(tour, data), .. more], openGL).Memory;

            // What other programs do meanwhile only ever adds to it.
            double LongestFrame(int run)
            {
                Run(screen, ["--variant", "Local", .. Arguments(tour, $"frames{run}")]);
                return Longest(Path.Combine(folder, $"frames{run}", "game.log"));
            }
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    private static double Hash()
    {
        var work = new byte[16 << 20];
        Array.Fill(work, (byte)1); // new memory is slow at its first touch
        using var waiting = new Waiting();
        var waited = waiting.Seconds;
        var watch = Stopwatch.StartNew();
        SHA256.HashData(work);
        return watch.Elapsed.TotalSeconds - (waiting.Seconds - waited);
    }

    /// <summary>Bytes that were resident shortly before the end, and seconds of all processors.</summary>
    private static (double Memory, double Seconds) Run(Screen screen, string[] arguments, bool openGL = false)
    {
        double used = OfEndedPrograms();
        double memory = 0;
        double before = 0;
        using var process = GameOnScreen.Start(screen, arguments, openGL);
        while (!process.WaitForExit(500))
        {
            // The last look may meet a program that is already leaving, so the one before it counts.
            process.Refresh();
            try
            {
                double now = process.WorkingSet64;
                before = memory;
                memory = now;
            }
            catch (InvalidOperationException) { }   // it has left at this very moment
        }
        if (process.ExitCode != 0) throw new InvalidOperationException("the program failed");
        return (before, OfEndedPrograms() - used);
    }

    /// <summary>Seconds of processor time of all programs that were started here and have ended.</summary>
    private static double OfEndedPrograms()
    {
        const int endedPrograms = -1;
        var usage = new long[32];
        _ = getrusage(endedPrograms, usage);

        // The programs' own time and the system's for them, each in seconds and microseconds.
        return usage[0] + usage[2] + (usage[1] + usage[3]) / 1e6;
    }

    [DllImport("libc")]
    private static extern int getrusage(int who, [Out] long[] usage);

    /// <summary>Seconds, as the program told them when it ended.</summary>
    private static double Longest(string log)
    {
        var frames = File.ReadLines(log).Where(line => line.Contains(FrameWatch.Told, StringComparison.Ordinal)).ToList();
        foreach (var halting in frames[..^1]) Console.Error.WriteLine(halting);
        return double.Parse(frames[^1].Split(' ')[^2], CultureInfo.InvariantCulture) / 1000;
    }
}
