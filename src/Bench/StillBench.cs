using SDL;
using Vantor.Desktop;
using Vantor.Engine;
using Vantor.Play.Tests;

namespace Vantor.Bench;

/// <summary>Compares drawing only what has changed on a resting page with drawing all of it in each frame.</summary>
public static class StillBench
{
    public static IEnumerable<Figure> Measure()
    {
        using var screen = new Screen();
        GameOnScreen.ShowHere(screen);
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        GameWindow.FindDisplay();
        try
        {
            string[] battle = ["--battle"];
            string[] road = ["--stage", "well"];
            const string begin = """
                wait Ingame_Root
                see "Turn 1"
                sleep 3

                """;
            const string map = """
                tap FakeLogin.GameStart
                tap MainOpeningMoviePage.OnClickScreen
                tap Skip
                wait ChapterView
                sleep 3

                """;
            yield return new("a battle that waits, against the same drawn whole", Share(folder, "battle", battle, begin), "x", .5);
            yield return new("the road of a run, likewise", Share(folder, "road", road, map), "x", .5);
            yield return new("options over the road, likewise", Share(folder, "options", road, map + "tap OnClickOption\nsleep 3\n"), "x", .05);
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    /// <summary>Processor time of frames that are drawn where they changed, against that of whole ones;
    /// without the game's own steps.</summary>
    /// <param name="name">of the player's own folder</param>
    private static double Share(string folder, string name, string[] start, string steps)
    {
        folder = Path.Combine(folder, name);
        Directory.CreateDirectory(folder);
        var script = Path.Combine(folder, "still.script");
        File.WriteAllText(script, steps);

        using var window = new GameWindow(1280, 720);
        var options = StartOptions.Read([.. start, "--lang", "EN", "--data", folder, "--script", script]);
        using var session = new Session(options, Content.Prepare(), window.Equip);
        var player = new ScriptPlayer(Script.Read(script), session, window.HandsFor(session), patience: 60);
        while (player.Next()) Frame(isDrawn: true);

        double parts = 0;
        double whole = 0;
        double undrawn = 0;
        // By turns, so that all three meet the same moods of the machine.
        for (int i = 0; i < 30; i++)
        {
            parts += Frames(() => Frame(isDrawn: true));
            whole += Frames(() =>
            {
                Expose();
                Frame(isDrawn: true);
            });
            undrawn += Frames(() => Frame(isDrawn: false));
        }
        return (parts - undrawn) / (whole - undrawn);

        void Frame(bool isDrawn)
        {
            window.HandOver(session.World);
            session.World.Step();
            if (isDrawn) window.Show(session.World);
        }
    }

    /// <summary>Seconds of processor time that ten frames take, the drawing threads included.</summary>
    private static double Frames(Action frame)
    {
        var before = Environment.CpuUsage.TotalTime;
        for (int i = 0; i < 10; i++) frame();
        return (Environment.CpuUsage.TotalTime - before).TotalSeconds;
    }

    /// <summary>Tells the window that it lost its picture, so that all is drawn.</summary>
    private static unsafe void Expose()
    {
        SDL_Event e = default;
        e.type = (uint)SDL_EventType.SDL_EVENT_WINDOW_EXPOSED;
        SDL3.SDL_PushEvent(&e);
    }
}
