using System.Diagnostics;

namespace Vantor.Play.Tests;

/// <summary>Plays the scripts of the folder Scripts in the real window, on a screen of its own.
/// Those that begin with --headless are left out, as they take too long at a player's pace.</summary>
public sealed class WindowTests(Screen screen) : PlayTests, IClassFixture<Screen>
{
    public static TheoryData<string> WindowScripts =>
        [.. Scripts.Select(script => script.Data).Where(script => !Arguments(script).Contains("--headless"))];

    [Theory, MemberData(nameof(WindowScripts))]
    public void In_the_window(string script) => Passes(Play(screen.Display, Arguments(script)));
}

/// <summary>Plays all scripts without a window, beside those in the window.</summary>
public sealed class HeadlessTests : PlayTests
{
    [Theory, MemberData(nameof(Scripts))]
    public void Without_a_window(string script) => Passes(Play(null, [.. Arguments(script), "--headless"]));

    [Fact]
    public void What_is_asked_wrongly_is_answered_in_a_line()
    {
        var script = Path.Combine(Data, "bad.script");
        File.WriteAllText(script, "see Buffs\ntap Nobody\n");
        string[] bad = ["--gallery", "--headless", "--patience", "5", "--script", script];
        Assert.Equal((1, $"{script}(2): tap Nobody: nothing here is called 'Nobody'"), Play(null, bad));

        Assert.StartsWith("There is no display. Play without one: ./play --headless", Play(null, []).Said);
        Assert.StartsWith("unknown option '--colour'\nusage:", Play(null, ["--colour"]).Said);
        string[] battle = ["--headless", "--battle", "--against", "whisp,capling", "--script", script];
        Assert.Equal((1, "there is no monster 'whisp' (did you mean 'wisp'?)"), Play(null, battle));
        string[] view = ["--view", "Prefab/None", "--shot", Path.Combine(Data, "x.png")];
        Assert.Equal((1, "there is no view 'Prefab/None': content/views/Prefab/None.xml"), Play(null, view));
    }
}

/// <summary>Starts the program as a player does. The first line of a script says how.</summary>
public abstract class PlayTests : IDisposable
{
    private static readonly string ScriptFolder = Path.Combine(AppContext.BaseDirectory, "Scripts");
    private static readonly string Program = BuiltProgram("Desktop");

    protected string Data { get; } = Directory.CreateTempSubdirectory("play").FullName;
    public void Dispose() => Directory.Delete(Data, true);

    public static TheoryData<string> Scripts =>
        [.. Directory.EnumerateFiles(ScriptFolder, "*.script").Select(file => Path.GetFileNameWithoutExtension(file)).Order()];

    /// <summary>A program lies in its own project's folder, built the same way as these tests.</summary>
    internal static string BuiltProgram(string project)
    {
        var folder = AppContext.BaseDirectory.Replace(Path.Combine("tests", "Play"), Path.Combine("src", project));
        return Path.Combine(folder, $"Vantor.{project}.dll");
    }

    protected static void Passes((int Code, string Said) end) =>
        Assert.True(end is (0, ""), $"ended with {end.Code}: {end.Said}");

    protected static string[] Arguments(string script)
    {
        var file = Path.Combine(ScriptFolder, script + ".script");
        var own = File.ReadLines(file).First().Split(' ')[2..];
        // What a script waits for comes at last, however slow the machine is;
        // and it meets the same season and events on any day.
        return [.. own, "--patience", "120", "--date", "2026-12-15T12:00", "--script", file];
    }

    /// <summary>Runs the program as ./play does; gives its exit code and what it complained about.</summary>
    protected (int Code, string Said) Play(string? display, string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [Program, "--data", Data, .. arguments]) { RedirectStandardError = true };
        start.Environment["SDL_VIDEO_DRIVER"] = "x11";   // asked for another one first, the system may complain
        start.Environment["SDL_AUDIO_DRIVER"] = "dummy";   // it keeps time as a real one does
        start.Environment["LIBGL_ALWAYS_SOFTWARE"] = "1";   // drawn as on machines with a graphics card
        if (display == null) start.Environment.Remove("DISPLAY");
        else start.Environment["DISPLAY"] = display;

        using var process = Process.Start(start)!;
        var said = process.StandardError.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode, said.Trim());
    }
}
