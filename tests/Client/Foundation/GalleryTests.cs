/*
 * Plays the Gallery as a user would, through pushed touches. The constructor begins the game and
 * steps once so that there are buttons to find. Named looks a button up by its label, Tap presses
 * its middle, and the tests then look at the screens that are open or the parts that are active.
 * One test taps faster than screens can appear, the other goes through a page of parts that work
 * from their view alone.
 */
using Vantor.Engine;
using Vantor.Tests;

namespace Vantor.Client.Tests;

/// <summary>What no script can do: touch faster than things appear.</summary>
[Collection("Tables")]
public sealed class GalleryTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("gallery").FullName;
    private readonly World _world;

    public GalleryTests()
    {
        _world = new World { Assets = new AssetStore(BuiltContent.Folder("")), Device = new Device(_folder) };
        Game.Begin(_world, "Gallery");
        _world.Step();
    }

    public void Dispose()
    {
        _world.Dispose();
        Directory.Delete(_folder, true);
    }

    /// <summary>
    /// By default this steps until a touch at that point would count. With looksFirst false it
    /// presses at once, whatever lies over the button. Down and up go into the same step, so a tap
    /// costs one step after any waiting.
    /// </summary>
    private void Tap(Button button, bool looksFirst = true)
    {
        var point = button.Box.PointAt(new(.5f));
        if (looksFirst) _world.StepUntil(() => _world.Input.WouldCount(point));
        _world.Input.Push(PointerKind.Down, point);
        _world.Input.Push(PointerKind.Up, point);
        _world.Step();
    }

    /// <summary>
    /// The label must match in full and the button must be running. Without such a button First
    /// throws, which ends the test here.
    /// </summary>
    private Button Named(string text) => _world.Root.GetAll<Button>()
        .First(button => button.IsRunning && button.Object.GetAll<Label>().Exists(label => label.Text == text));

    [Theory, InlineData("Question", "MessageBoxConfirm"), InlineData("Other page", "GalleryCover")]
    public void However_fast_one_taps_one_screen_opens(string button, string screen)
    {
        Tap(Named("Dialogs"));
        // Found before the first tap and kept, because the later taps must hit the same spot even
        // when a new screen covers it.
        var wanted = Named(button);
        Tap(wanted);
        for (int i = 0; i < 20; i++) Tap(wanted, looksFirst: false);
        // A controller counts as open when it sits on a stack and runs. Exactly one may be left
        // after 21 taps.
        var open = _world.Root.GetAll<UIViewController>().Where(view => view.stack != null && view.IsRunning);
        Assert.Equal([screen], open.Select(view => view.GetType().Name));
    }

    /// <summary>What a view binds without code: each part of the page does what its name says.</summary>
    [Fact]
    public void The_small_parts_of_views_work_by_themselves()
    {
        Tap(Named("Parts"));
        var page = _world.Root.GetInChildren<GalleryParts>()!.Object;
        SceneObject The(string name) => page.FindDeep(name)!;
        bool[] Seen(params string[] names) => [.. names.Select(name => The(name).IsActive)];
        void Steps(double seconds)
        {
            for (double t = 0; t < seconds; t += 1 / 60.0) _world.Step();
        }

        Steps(.1);
        Assert.Equal([true, false], Seen("Day", "Night"));
        Assert.Equal([false, true], Seen("Inside", "Outside"));
        // The colour is read before the toggles are tapped, since the test only asks that it
        // changes.
        var faint = The("Gilded").Get<Label>()!.Color;
        foreach (var name in (string[])["Lights", "Opens", "Gilds"]) Tap(The(name).Get<Toggle>()!);
        Tap(The("Switch").GetInChildren<Button>()!);
        Assert.Equal([false, true], Seen("Day", "Night"));
        Assert.Equal([true, false], Seen("Inside", "Outside"));
        Assert.NotEqual(faint, The("Gilded").Get<Label>()!.Color);
        Assert.False(The("Switch").Get<ToggleButton>()!.GetCheckOn());
        Assert.Equal("From a field", The("Words").Get<Label>()!.Text);
        // The expected text comes from the string table, so the check holds in whichever language
        // is set.
        Assert.Equal(Model.StringHelper.GetString("공용스트링_확인"), The("Key").Get<Label>()!.Text);
        Assert.NotNull(The("Picture").Get<Image>()!.Sprite);
        // The taps above took steps too, so Flash has now been up for over .6 seconds. One second
        // later it must be gone.
        Steps(.6);
        Assert.Equal([true], Seen("Flash"));
        Steps(1);
        Assert.Equal([false], Seen("Flash"));

        Tap(Named("Burst"));
        Assert.Equal([true], Seen("Burst"));
        Steps(1);
        Assert.Equal([false], Seen("Burst"));

        Tap(Named("Once"));
        // The effect is counted in its pool: one in use right after the tap, none once it has
        // played.
        Assert.Equal(1, GlobalPoolManager.Get.GetUseCount("parts_once"));
        Steps(1);
        Assert.Equal(0, GlobalPoolManager.Get.GetUseCount("parts_once"));
    }
}
