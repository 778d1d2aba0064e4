using System.Diagnostics;

namespace Vantor.Play.Tests;

/// <summary>Plays the scripts of the folder Scripts in the real window, on a screen of its own.
/// Those that begin with --headless are left out, as they take too long at a player's pace.</summary>
public sealed class WindowTests(Screen screen) : PlayTests, IClassFixture<Screen>
{
    public static TheoryData<string> WindowScripts => [.. Scripts.Select(script => script.Data).Where(script => !Arguments(script).Contains("--headless"))];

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
        File.WriteAllText(Path.Combine(Data, "bad.script"), "see Buffs\ntap Nobody\n");
        string[] bad = ["--gallery", "--headless", "--patience", "5", "--script", Path.Combine(Data, "bad.script")];
        Assert.Equal((1, $"{Path.Combine(Data, "bad.script")}(2): tap Nobody: nothing here is called 'Nobody'"), Play(null, bad));
        Assert.StartsWith("There is no display. Play without one: ./play --headless", Play(null, []).Said);
        Assert.StartsWith("unknown option '--colour'\nusage:", Play(null, ["--colour"]).Said);
        Assert.Equal((1, "there is no monster 'whisp' (did you mean 'wisp'?)"), Play(null, ["--headless", "--battle", "--against", "whisp,capling", "--script", Path.Combine(Data, "bad.script")]));
        Assert.Equal((1, "there is no view 'Prefab/None': content/views/Prefab/None.xml"), Play(null, ["--view", "Prefab/None", "--shot", Path.Combine(Data, "x.png")]));
    }
}

/// <summary>Starts the program as a player does. The first line of a script says how.</summary>
public abstract class PlayTests : IDisposable
{
    protected string Data { get; } = Directory.CreateTempSubdirectory("play").FullName;
    public void Dispose() => Directory.Delete(Data, true);

    public static TheoryData<string> Scripts => [.. Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, "Scripts"), "*.script").Select(f => Path.GetFileNameWithoutExtension(f)!).Order()];

    protected static void Passes((int Code, string Said) end) => Assert.True(end is (0, ""), $"ended with {end.Code}: {end.Said}");

    protected static string[] Arguments(string script)
    {
        var file = Path.Combine(AppContext.BaseDirectory, "Scripts", script + ".script");
        // What a script waits for comes at last, however slow the machine is; and it meets the same season and events on any day.
        return [.. File.ReadLines(file).First().Split(' ')[2..], "--patience", "120", "--date", "2026-12-15T12:00", "--script", file];
    }

    // The program lies in its own project's folder, built the same way.
    private static readonly string Program = Path.Combine(AppContext.BaseDirectory.Replace(Path.Combine("tests", "Play"), Path.Combine("src", "Desktop")), "Vantor.Desktop.dll");

    /// <summary>Runs the program as ./play does; gives its exit code and what it complained about.</summary>
    protected (int Code, string Said) Play(string? display, string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [Program, "--data", Data, .. arguments]) { RedirectStandardError = true };
        start.Environment["SDL_VIDEO_DRIVER"] = "x11"; // asked for another one first, the system may complain
        if (display == null) start.Environment.Remove("DISPLAY"); else start.Environment["DISPLAY"] = display;
        start.Environment["SDL_AUDIO_DRIVER"] = "dummy"; // it keeps time as a real one does
        start.Environment["LIBGL_ALWAYS_SOFTWARE"] = "1"; // drawn as on machines with a graphics card
        using var process = Process.Start(start)!;
        var said = process.StandardError.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode, said.Trim());
    }
}
