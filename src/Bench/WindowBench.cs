/*
 * Measures the start time, frame rate and memory of the desktop program and hands the results out
 * one by one as figures. Start times come from separate processes that are run with a script or a
 * view until their picture file appears. Frame and memory figures come from a window and a session
 * inside this process, driven frame by frame. The order matters: warm-up comes before timing, and
 * the window is back in view with its focus before memory is measured.
 */
using System.Diagnostics;
using SDL;
using Vantor.Client;
using Vantor.Desktop;
using Vantor.Engine;
using Vantor.Play.Tests;

namespace Vantor.Bench;

/// <summary>How soon one sees something, how smooth it is, and whether memory stays level.
/// On a screen of its own, drawn without a graphics card.</summary>
public static class WindowBench
{
    /// <summary>
    /// Runs lazily: each figure is measured when the caller asks for the next one, so time spent
    /// between two requests falls outside the stopwatches. The session and the window are disposed
    /// before the finally block deletes the folder that the session was given.
    /// </summary>
    public static IEnumerable<Figure> Measure()
    {
        using var screen = new Screen();
        GameOnScreen.ShowHere(screen);
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            string picture = Path.Combine(folder, "first.png");
            string script = Path.Combine(folder, "first.script");
            File.WriteAllText(script, $"see Buffs\nshot {picture}\n");
            string[] gallery = ["--gallery", "--data", folder, "--script", script];
            string[] view = ["--view", "Prefab/Gallery/Gallery_Widgets", "--shot", picture];
            Start(screen, picture, gallery);   // the first start takes in changed content

            double untilWindow = GameOnScreen.Median(() => Start(screen, picture, gallery));
            yield return new("from process start to the first picture in the window", untilWindow, "s", 1.5);
            double untilView = GameOnScreen.Median(() => Start(screen, picture, view));
            yield return new("a picture of one view, from process start", untilView, "s", .7);

            var options = StartOptions.Read(["--gallery", "--data", folder]);
            GameWindow.FindDisplay();
            using var window = new GameWindow(1280, 720);
            using var session = new Session(options, Content.Prepare(), window.Equip);
            // Sixty frames go by untimed, so that the cost of the first ones stays out of the
            // figure.
            Frames(60, rests: true);
            var watch = Stopwatch.StartNew();
            Frames(300, rests: true);
            // 300 frames are timed and divided by 5, which gives the seconds for 60: 5.05 s in all
            // become 1.01 s.
            yield return new("time for 60 frames of the gallery", watch.Elapsed.TotalSeconds / 5, "s", 1.02);

            UIManager.Instance.PushPopup<MessageBoxConfirm>()!.Setup(MessageBoxType.OkCancel, "공용스트링_확인");
            watch.Restart();
            // Five rounds of 60 frames make 300 again, so the division below matches the one
            // above. Each round sets the toast anew, so that one toast's end does not leave the
            // rest of the measurement without any.
            for (int i = 0; i < 5; i++)
            {
                UIManager.Instance.SetToastMessage("공용스트링_확인");
                Frames(60, rests: true);
            }
            yield return new("the same with a popup and a toast over it", watch.Elapsed.TotalSeconds / 5, "s", 1.02);
            UIManager.Instance.ClearPopup();

            foreach (var figure in Unattended(window, session.World)) yield return figure;

            // Letters are kept in each size that they were shown in, so the first round only fills what is kept.
            for (int i = 0; i < 5; i++) Resize(i);
            // The baseline is taken after all five sizes were shown once. The 50 rounds that
            // follow, with 200 frames each, only repeat those sizes, so a ratio near 1 means level
            // memory.
            double before = Memory();
            for (int i = 0; i < 50; i++) Resize(i);
            yield return new("memory after 10,000 frames and 50 sizes of the window", Memory() / before, "x", 1.1);

            void Resize(int i)
            {
                // Cycles through five sizes, from 800 x 500 for i = 0 to 1200 x 700 for i = 4; i =
                // 5 starts over.
                window.Resize(800 + i % 5 * 100, 500 + i % 5 * 50);
                Frames(200, rests: false);
            }

            void Frames(int count, bool rests)
            {
                for (int i = 0; i < count; i++)
                {
                    window.HandOver(session.World);
                    session.World.Step();
                    window.Show(session.World);
                    if (rests) window.Rest(session.World);
                }
            }
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    /// <summary>What a window costs that stands behind another one, and one that is minimised or hidden.</summary>
    private static IEnumerable<Figure> Unattended(GameWindow window, World world)
    {
        // The event is pushed into SDL's queue, so no second window is needed. Focus stays lost
        // while the hidden window is measured, and both states are undone afterwards.
        Send(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
        yield return new("frames a second behind another window", Drawn(), "", 15);
        Show(isShown: false);
        yield return new("frames a second of a window out of sight", Drawn(), "", 0);
        Show(isShown: true);
        Send(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED);

        double Drawn()
        {
            var watch = Stopwatch.StartNew();
            int drawn = 0;
            while (watch.Elapsed.TotalSeconds < 2)
            {
                window.HandOver(world);
                world.Step();
                // Only passes in which Show returns true count. With 30 of them in 2 s the result
                // is 15, however often the loop itself went round.
                if (window.Show(world)) drawn++;
                window.Rest(world);
            }
            return drawn / watch.Elapsed.TotalSeconds;
        }
    }

    private static unsafe void Send(SDL_EventType type)
    {
        SDL_Event e = default;
        e.type = (uint)type;
        SDL3.SDL_PushEvent(&e);
    }

    private static unsafe void Show(bool isShown)
    {
        // Takes the first window that SDL lists, which relies on the measured one being the only
        // window of this process. Disposing the list frees SDL's array, not the windows.
        using var windows = SDL3.SDL_GetWindows();
        if (isShown) SDL3.SDL_ShowWindow(windows![0]);
        else SDL3.SDL_HideWindow(windows![0]);
    }

    /// <summary>Bytes of this program that are resident when nothing waits to be collected, nor to be given back.</summary>
    internal static double Memory()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        // The second collection takes what the finalizers have just let go, and the aggressive
        // mode gives free memory back to the system, where the working set can show it.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        using var self = Process.GetCurrentProcess();
        return self.WorkingSet64;
    }

    /// <summary>Seconds until the program has written its picture.</summary>
    private static double Start(Screen screen, string picture, string[] arguments)
    {
        // A picture left by the run before would end the wait below at once.
        File.Delete(picture);
        var watch = Stopwatch.StartNew();
        using var process = GameOnScreen.Start(screen, arguments);
        while (!File.Exists(picture) && !process.HasExited) Thread.Sleep(2);
        // Read before waiting for the exit, so that shutting down does not count. The file is
        // looked for every 2 ms, which limits the precision.
        double seconds = watch.Elapsed.TotalSeconds;
        process.WaitForExit();
        if (process.ExitCode != 0) throw new InvalidOperationException("the program failed");
        return seconds;
    }
}
