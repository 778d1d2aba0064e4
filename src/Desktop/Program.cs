using System.Runtime.InteropServices;

namespace Vantor.Desktop;

/// <summary>Starts the game in its window, plays a script, or draws a picture. See <see cref="StartOptions.Usage"/>.</summary>
public static class Program
{
    public static int Main(string[] args)
    {
        // On Windows a program with a window has to ask for the terminal that started it, or can't write there.
        const int starter = -1;
        if (OperatingSystem.IsWindows()) _ = AttachConsole(starter);

        if (args is ["--help"] or ["-h"])
        {
            Console.WriteLine(StartOptions.Usage);
            return 0;
        }

        StartOptions options;
        try { options = StartOptions.Read(args); }
        catch (FormatException e)
        {
            Console.Error.WriteLine(e.Message);
            Console.Error.WriteLine(StartOptions.Usage);
            return 2;
        }

        Memory.GiveBackWhatIsFreed();
        TellOfFaults();

        DataFolder? data = null;
        bool isWatched = false; // a player sits in front of a window
        try
        {
            bool needsWindow = options is { View: null, Headless: false };
            if (needsWindow) GameWindow.FindDisplay();
            isWatched = needsWindow && options.Script == null;
            if (isWatched && !args.Contains("--size")) options = options with { Size = GameWindow.FittingSize() };

            var script = options.Script == null ? null : Script.Read(options.Script);
            var content = Content.Prepare();
            if (options.View != null)
            {
                ViewPicture.Draw(options, content);
                return 0;
            }

            data = OpenData(options);
            if (options.Headless) PlayHeadless(options, content, script!);
            else Play(options, content, script);
            return 0;
        }
        catch (Exception e) when (e is StartException or ScriptException or IOException or UnauthorizedAccessException)
        {
            return Stop(e.Message);
        }
        catch (Exception e)
        {
            // A player gets a sentence, whoever looks for the fault gets the rest.
            Log.Info(e.ToString());
            var more = data == null ? "" : $" (more in {data.LogFile})";
            return Stop($"The game had to stop: {e.Message}{more}");
        }
        finally { data?.Dispose(); }

        int Stop(string reason)
        {
            Console.Error.WriteLine(reason);
            // Who started the game with a double click sees no terminal.
            if (isWatched) GameWindow.Tell(reason);
            return 1;
        }
    }

    [DllImport("kernel32")]
    private static extern int AttachConsole(int process);

    private static void TellOfFaults()
    {
        Log.Written += (level, text) =>
        {
            if (level != LogLevel.Info) Console.Error.WriteLine(text);
        };
        // Work that nobody waits for, such as a popup that opens by itself, must not fail in silence.
        TaskScheduler.UnobservedTaskException += (_, e) =>
            Log.Error("Work in the background failed", e.Exception.GetBaseException());
    }

    private static DataFolder OpenData(StartOptions options)
    {
        try { return new(options.DataFolder); }
        catch (FolderInUseException)
        {
            var preferences = new Device(options.DataFolder).Preferences;
            StringHelper.Language = (Define.LangType)preferences.Number("LOCAL_LANGUAGE", (int)Define.LangType.EN);
            throw new StartException(Languages.AlreadyRunning);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new StartException($"The data folder can't be written: {e.Message} (--data names another)");
        }
    }

    private static void Play(StartOptions options, string content, Script? script)
    {
        using var window = new GameWindow(options.Size.Width, options.Size.Height);
        if (options.Proof) window.Proof = new(options.DataFolder);
        Log.Info(window.About);
        using var session = new Session(options, content, window.Equip);
        var icons = session.World.Assets.Get<Atlas>(Atlas.Address("Atlas_Common"));
        window.ShowIcon(icons?["prop_lantern"]);
        var player = script == null ? null : new ScriptPlayer(script, session, window.HandsFor(session), options.Patience);

        window.Show(session.World); // still black: only the memory of a whole picture takes its time
        using var frames = new FrameWatch();
        var last = DateTime.UtcNow; // a stopwatch stands still while the machine sleeps
        while (player != null ? player.Next() : !session.World.WantsToQuit)
        {
            frames.Begin();
            window.HandOver(session.World);
            var now = DateTime.UtcNow;
            double passed = Math.Max(0, (now - last).TotalSeconds); // the clock can be set back
            last = now;
            // A script's hands move once a frame: on a slow machine time waits for them, or a double click would be two.
            if (player != null) passed = Math.Min(passed, .1);
            Advance(session.World, passed);

            frames.Draw();
            window.Show(session.World);
            frames.End();
            window.Rest(session.World);
        }
    }

    /// <summary>After a long gap, such as a window that was dragged or a machine that slept, no animation should jump.</summary>
    private static void Advance(World world, double seconds)
    {
        const double longest = .1, caughtUp = 5;
        if (seconds > caughtUp)
        {
            world.Step(seconds - caughtUp);
            seconds = caughtUp;
        }
        while (seconds > longest)
        {
            world.Step(longest);
            seconds -= longest;
        }
        world.Step(seconds);
    }

    private static void PlayHeadless(StartOptions options, string content, Script script)
    {
        using var session = new Session(options, content, _ => { });
        var player = new ScriptPlayer(script, session, new Hands(session), options.Patience);
        using var frames = new FrameWatch();
        while (player.Next())
        {
            frames.Begin();
            session.World.StepAhead();
            frames.End();
        }
    }
}
