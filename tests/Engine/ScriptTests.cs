/*
 * Plays scripts of taps, keys and checks against a small scene, as a tester would write them. The
 * test class is itself the game being played: through IPlayed it offers its World, a restart and
 * answers in place of a server. Play parses the lines and lets ScriptPlayer take them one by one
 * with a step of the world after each, while _heard collects button clicks and server requests.
 * Failures come out as ScriptException.
 */
using System.Collections;
using System.Numerics;
using SkiaSharp;
using Vantor.Tests;

namespace Vantor.Engine.Tests;

public sealed class ScriptTests : IPlayed
{
    public World World { get; private set; } = null!;
    private readonly List<string> _heard = [];
    private SceneObject _panel = null!;
    /// <summary>
    /// Handed to ScriptPlayer as the limit for waiting; the test of failures lowers it so that a
    /// hopeless wait ends soon.
    /// </summary>
    private double _patience = 120;

    public ScriptTests() => Begin();
    void IPlayed.Restart() => Begin();

    /// <summary>
    /// Serves the constructor and a restart alike. It replaces World and _panel, so objects taken
    /// from them before belong to the old game, while _heard is kept.
    /// </summary>
    private void Begin()
    {
        World = new World { Assets = new AssetStore(BuiltContent.Folder("")) };
        _panel = Put("Panel", World.Root, 0, 0, 600);
        _panel.Add<Patch>().TakesTouches = true;
        var go = Put("Go", _panel, -100, 0, 80);
        go.Add<Patch>().TakesTouches = true;
        go.Add<Button>().Clicked = OnGo;
        Put("Text", go, 0, 0, 60).Add<Label>().Text = "<color=#ff0000>Start</color> now";
        Put("Slot", _panel, 150, 100, 80);
        Put("Name", _panel, 0, -200, 200).Add<TextField>().TakesTouches = true;
    }

    private void OnGo()
    {
        _heard.Add("go");
        // The popup comes three seconds after the tap, so a script has to wait for it before it
        // can see its text.
        World.Heart.Run(Later());

        IEnumerator Later()
        {
            yield return Wait.Seconds(3);
            Put("Popup", _panel, 0, 0, 100).Add<Label>().Text = "Welcome";
        }
    }

    /// <summary>
    /// A refusal comes as a failed task, not as an exception thrown by the call.
    /// </summary>
    public Task<string> Ask(string method, string path, string? json)
    {
        _heard.Add($"{method} {path} {json}");
        return path == "/bad" ? Task.FromException<string>(new InvalidDataException("404")) : Task.FromResult("");
    }

    private static SceneObject Put(string name, SceneObject parent, float x, float y, float size)
    {
        var o = new SceneObject(name, parent);
        o.Box.Place(new(.5f), new(x, y), new(size));
        return o;
    }

    /// <summary>
    /// World is read anew for each step, so after a restart the new one goes on.
    /// </summary>
    private void Play(params string[] lines)
    {
        var player = new ScriptPlayer(Script.Parse("test", lines), this, new Hands(this), _patience);
        while (player.Next()) World.Step();
    }

    [Fact]
    public void A_script_plays_as_a_person_would()
    {
        // The three taps name the same button by its text without the colour tags, by its path and
        // by the method it calls, hence three times "go". Backspace takes the last letter of
        // "lamp".
        var shot = Path.Combine(Path.GetTempPath(), Guid.NewGuid() + ".png");
        Play(
            "# comment",
            "tap Start now",
            "wait Popup",
            "see Welc",
            "tap \"Panel/Go\"",
            "tap ScriptTests.OnGo",
            "type Name 등불 lamp",
            "key Backspace",
            $"shot {shot}",
            "server POST /server/clock {\"add\": 1}");
        Assert.Equal(["go", "go", "go", "POST /server/clock {\"add\": 1}"], _heard);
        Assert.Equal("등불 lam", World.Scenes.Find<TextField>()!.Text);
        using (var picture = SKImage.FromEncodedData(shot)) Assert.Equal(1280, picture.Width);
        File.Delete(shot);

        var probe = _panel.Find("Slot")!.Add<Probe>();
        _panel.Find("Slot")!.Add<Patch>().TakesTouches = true;
        Play("drag Slot Go");
        Assert.Contains("end", probe.Heard);
        // The pointer stays where the drag let go, at the centre of Go.
        Assert.Equal(new Vector2(-100, 0), World.Input.Point);

        // After the end of the game a step fails at once, but restart still works, and the popup
        // of the old game is gone.
        World.Quit();
        Assert.EndsWith("the game has ended", Assert.Throws<ScriptException>(() => Play("see Start")).Message);
        Play("restart", "see Start", "gone Popup", "unseen Welcome");
    }

    [Theory]
    [InlineData("wait Nothing", "test(1): wait Nothing: it does not appear")]
    [InlineData("tap Nothing", "test(1): tap Nothing: nothing here is called 'Nothing'")]
    [InlineData("tap Hidden", "test(1): tap Hidden: 'Hidden' lies under 'Panel/Go'")]
    [InlineData("server GET /bad", "test(1): server GET /bad: 404")]
    [InlineData("tab Go", "test(1): unknown step 'tab'")]
    [InlineData("key Any", "test(1): unknown key 'Any'")]
    [InlineData("drag Go", "test(1): 'drag' takes two things")]
    public void What_cannot_be_done_is_one_line_with_its_place(string line, string expected)
    {
        // Hidden lies at the centre of Go and is smaller; as the first child it is covered by it,
        // so a tap would hit Go instead.
        var hidden = Put("Hidden", _panel, -100, 0, 20);
        hidden.Add<Patch>().TakesTouches = true;
        hidden.MoveToFirst();
        _patience = .1;
        Assert.StartsWith(expected, Assert.Throws<ScriptException>(() => Play(line)).Message);
    }
}
