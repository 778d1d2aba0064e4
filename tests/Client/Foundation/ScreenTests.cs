/*
 * Checks how UIManager stacks, covers, closes and reuses screens. The constructor registers a
 * template for each screen type with the pool, so a push gets its view from there without loading
 * an asset. LogView popups note their callbacks in a list held by the current World. The tests
 * push and close screens, let frames pass so that the short open and close clips can end, and then
 * read visibility, locks and use counts. A use count of 0 shows that a closed view has gone back
 * to the pool.
 */
using System.Numerics;
using System.Reflection;
using System.Xml.Linq;
using Vantor.Engine;

namespace Vantor.Client.Tests;

public class LogView : UIBasePopup
{
    /// <summary>
    /// A service of the current world, so a test reads only what was noted in its own world.
    /// </summary>
    public static List<string> Heard => World.Current.Service<List<string>>();
    /// <summary>
    /// Runs after "top" has been noted, so a test can let OnTop throw and still see that it was
    /// called.
    /// </summary>
    public Action? Fault;

    private void Say(string what) => Heard.Add($"{Object.Name} {what}");

    public override void OnPush()
    {
        base.OnPush();
        Say("push");
    }

    public override void OnTop()
    {
        Say("top");
        Fault?.Invoke();
    }

    public override void OnPop() => Say("pop");
    public override void OnStore(UIViewController next) => Say("store");
    public override void OnRestore(UIViewController next) => Say("restore");
}

/// <summary>
/// The tests ask the pool for use counts by the last part of such a key: "Prefab/Test/Beta" is
/// counted as "Beta".
/// </summary>
[UIResourceKey("Prefab/Test/Alpha")] public sealed class Alpha : LogView;
[UIResourceKey("Prefab/Test/Beta")] public sealed class Beta : LogView;
/// <summary>
/// The marker interface matters: the test of full popups expects this page's object to be inactive
/// while one of them is open.
/// </summary>
[UIResourceKey("Prefab/Test/Lobby")] public sealed class TestLobby : UIBasePage, IRestsWhenCovered;
[UIResourceKey("Prefab/Test/PageTwo")] public sealed class PageTwo : UIBasePage;
[UIResourceKey("Prefab/Test/Full")] public sealed class FullView : UIBaseFullPopup;

public class ScreenTests
{
    private readonly World _world = new();
    private readonly UIManager _ui;
    private readonly List<string> _errors = [];

    public ScreenTests()
    {
        _ui = UIManager.Create(_world);
        // The last four are never pushed by type here. Toasts and locks bring them up, so they
        // need templates as well.
        Type[] screens =
        [
            typeof(Alpha), typeof(Beta), typeof(TestLobby), typeof(PageTwo), typeof(FullView), typeof(MessageBoxToast),
            typeof(CommonLockPopup), typeof(CommonPopupLockPacket), typeof(CommonPopupLockUI),
        ];
        foreach (var screen in screens) Register(screen);
    }

    /// <summary>
    /// Builds in code what a prefab would hold: the view, a clip player and the private fields the
    /// view relies on. The finished object becomes the pool's template, with one instance asked for
    /// in advance.
    /// </summary>
    private static void Register(Type type)
    {
        var template = new SceneObject("template");
        var view = (UIViewController)template.Add((Component)Activator.CreateInstance(type)!);
        var player = template.Add<ClipPlayer>();
        if (view is LogView) _ = new SceneObject("Shade", template);
        if (view is LogView or MessageBoxToast)
        {
            player.Add(MotionClip.Read(XElement.Parse("<Clip name='in' role='open' length='0.1'/>")));
            // The clip ends at half size. A view that came back from the pool without a reset
            // would therefore show a scale of 0.5, which the test of reuse would notice.
            player.Add(MotionClip.Read(XElement.Parse("<Clip name='out' role='close' length='0.1'><Track scale='0:1 0.1:0.5'/></Clip>")));
        }
        if (view is CommonLockPopup) Bind("_bg", template.Add<Image>());
        if (view is CommonPopupLockPacket) Bind("_cover", template.Add<Image>());
        if (view is MessageBoxToast)
        {
            // Both arrays are built from the same two objects, so an index means the same line in
            // textObj and in textMessage.
            SceneObject[] lines = [new("good", template), new("bad", template)];
            Bind("textObj", lines);
            Bind("textMessage", lines.Select(line => line.Add<Label>()).ToArray());
        }
        GlobalPoolManager.Get.RegisterGameObjectPool(UIResourceKeyAttribute.Of(type)!, template, 1);

        // GetField does not find private fields of a base class, so the field must be declared in
        // the type itself or be protected. If it is renamed, null comes back and the constructor
        // of the tests fails here.
        void Bind(string field, object value) =>
            type.GetField(field, BindingFlags.Instance | BindingFlags.NonPublic)!.SetValue(view, value);
    }

    private void Steps(double seconds)
    {
        for (double t = 0; t < seconds; t += 1 / 60.0) _world.Step();
    }

    /// <summary>
    /// Push only queues the key; the step after it lets the world handle it. A press thus costs one
    /// frame.
    /// </summary>
    private void PressBack()
    {
        _world.Input.Push(new KeyPress(Key.Escape));
        _world.Step();
    }

    [Fact]
    public void A_popup_opens_is_covered_uncovered_and_used_again()
    {
        var a = _ui.PushPopup<Alpha>()!;
        var b = _ui.PushPopup<Beta>()!;
        var (lower, upper) = (a.Object.Get<Canvas>()!, b.Object.Get<Canvas>()!);
        // Popups lie 100 apart in drawing order: the first gets 100, the second 200.
        Assert.Equal((100, 200, "4"), (lower.Order, upper.Order, upper.LayerName));

        b.Close();
        Assert.Null(_ui.FindPopup<Beta>()); // from the first moment of closing
        Assert.True(ScreenLocks.Instance.IsHeld(ScreenLock.Touches));
        Assert.NotNull(_ui.FindOverlay<CommonLockPopup>());
        Steps(.3);
        // The covered popup is stored before the new one is pushed, and the closing one pops
        // before the lower one is restored. OnTop comes both to a new popup and to one that is
        // uncovered.
        string[] expected =
        [
            "Alpha push", "Alpha top", "Alpha store", "Beta push", "Beta top", "Beta pop", "Alpha restore", "Alpha top",
        ];
        Assert.Equal(expected, LogView.Heard);
        Assert.Null(_ui.FindOverlay<CommonLockPopup>());

        // By now b lies in the pool. The scroll area is added to that very object, so each round
        // meets it again: it is left at 0, and the next push must bring it back to 1.
        var longText = b.Object.Add<ScrollArea>();
        longText.Content = new SceneObject("text", b.Object);
        longText.Content.Box.SizeDelta = new(100, 5000);
        for (int i = 0; i < 50; i++)
        {
            Assert.Same(b, _ui.PushPopup<Beta>());
            Assert.Equal(Vector2.One, b.Box.Scale);   // what its last clip did is undone
            Assert.Equal(1, longText.NormalizedY, tolerance: .01);
            longText.NormalizedY = 0;
            b.Close();
            // Longer than the close clip of 0.1 s. Without this wait b would still be in use, and
            // the next push could not return the same object.
            Steps(.15);
        }
        Assert.Equal(0, GlobalPoolManager.Get.GetUseCount("Beta"));
    }

    [Fact]
    public void One_dialog_is_seen_at_a_time()
    {
        var a = _ui.PushPopup<Alpha>()!;
        var b = _ui.PushOverlay<Beta>()!;
        // A toast does not count as a dialog: though it comes last, Beta stays visible.
        _ui.SetToastMessage("over both");
        Steps(.2);
        Assert.Equal((0, 1), (a.RootCanvasGroup!.Alpha, b.RootCanvasGroup!.Alpha));

        // One makes room for the next: the lower one does not flash up.
        b.Close();
        var c = _ui.PushPopup<Beta>()!;
        // Twenty frames are a third of a second and outlast Beta's close clip, so the moment at
        // which the lower popup could flash up lies within the loop.
        for (int i = 0; i < 20; i++)
        {
            _world.Step();
            Assert.Equal(0, a.RootCanvasGroup.Alpha);
        }

        // From the pool, and now above.
        a.Close();
        Steps(.3);
        a = _ui.PushPopup<Alpha>()!;
        Steps(.2);
        Assert.Equal((1, 0), (a.RootCanvasGroup!.Alpha, c.RootCanvasGroup!.Alpha));

        // Beta stood at alpha 0 beneath Alpha when everything was cleared. Pushed again, it must
        // not bring that alpha along.
        _ui.PushPopup<FullView>();
        _ui.ClearPopup();
        Steps(.2);
        Assert.Equal(1, _ui.PushPopup<Beta>()!.RootCanvasGroup!.Alpha);
    }

    [Fact]
    public void Parts_of_a_root_of_ones_own()
    {
        var place = new SceneObject("Pages", _world.Scenes.New("Other"));
        var pages = place.Add<StackPage>();
        pages.root = place;
        var below = _ui.PushOnStack<PageTwo>(pages)!;
        var above = _ui.PushOnStack<TestLobby>(pages)!;
        // The covered page is switched off as an object and comes back once the one above has
        // closed.
        Assert.Equal((false, true), (below.Object.IsActive, above.Object.IsActive));
        above.Close();
        Steps(.1);
        Assert.True(below.Object.IsActive);

        // While a blocker stands, the back key reaches nobody.
        var popup = _ui.PushPopup<Alpha>()!;
        // A popup that has just opened does not react to the back key yet. Without this wait the
        // press under the blocker would prove nothing, and the one after it would fail.
        Steps(.5);
        var blocker = new SceneObject("Blocker", _world.Root);
        blocker.Add<UIManagerBlocker>();
        PressBack();
        Assert.False(popup.WillBeHide);
        blocker.Destroy();
        PressBack();
        Assert.True(popup.WillBeHide);
    }

    [Fact]
    public void A_lock_stays_while_one_of_its_holders_needs_it()
    {
        var a = _ui.PushPopup<Alpha>()!;
        var b = _ui.PushPopup<Beta>()!;
        // Three holders overlap: the closing of a, the closing of b and this one. After the .3 s
        // both closings are over, and the lock popup must still stand for the last holder.
        using (ScreenLocks.Instance.Hold(ScreenLock.Touches))
        {
            a.Close();
            Steps(.05);
            b.Close();
            Steps(.3);
            Assert.NotNull(_ui.FindOverlay<CommonLockPopup>());
        }
        _world.Step();
        Assert.Null(_ui.FindOverlay<CommonLockPopup>());

        // Two pushes are undone only by two hides; the calls must stay paired.
        util.PushLockPacketPopup();
        util.PushLockPacketPopup();
        util.HideLockPacketPopup();
        util.HideLockPacketPopup();
        _world.Step();
        Assert.Null(_ui.FindOverlay<CommonPopupLockPacket>());
    }

    [Fact]
    public void A_screen_that_fails_leaves_no_lock_and_the_others_go_on()
    {
        var a = _ui.PushPopup<Alpha>()!;
        var b = _ui.PushPopup<Beta>()!;
        // Set after the push, so it strikes when b closes and a becomes the top again, in the
        // middle of another screen's closing.
        a.Fault = () => throw new InvalidOperationException("broken screen");
        b.Close();
        Steps(.3);
        Assert.False(ScreenLocks.Instance.IsHeld(ScreenLock.Touches));
        // Fault stays set on the view in the pool, so the push below receives an Alpha that
        // throws.
        a.Close();
        Steps(.3);
        Assert.Null(_ui.PushPopup<Alpha>()); // fails at once in OnTop, so it is closed
        Assert.Equal(0, _ui.GetPopupCount());
        Assert.Equal(0, GlobalPoolManager.Get.GetUseCount("Alpha"));

        // Its caller's code fails: it closes all the same.
        b = _ui.PushPopup<Beta>()!;
        b.OnCloseEvent = () => throw new InvalidOperationException("broken caller");
        b.Close();
        Steps(.3);
        Assert.Equal(0, GlobalPoolManager.Get.GetUseCount("Beta"));

        // Closed twice, as by two quick touches: the caller hears of it once.
        int heard = 0;
        b = _ui.PushPopup<Beta>()!;
        b.OnCloseEvent = () => heard++;
        b.Close();
        b.Close();
        Steps(.3);
        Assert.Equal(1, heard);
    }

    [Fact]
    public void A_page_that_closes_while_its_stack_is_hidden_reaches_the_pool()
    {
        var page = _ui.Push<PageTwo>()!;
        _ui.SetStackVisible(false);
        // No frame passes in this test. PageTwo has no close clip, so it must be back in the pool
        // without one.
        page.Close();
        _ui.SetStackVisible(true);
        Assert.Equal(0, GlobalPoolManager.Get.GetUseCount("PageTwo"));
        Assert.Same(page, _ui.Push<PageTwo>());
    }

    [Fact]
    public void A_page_hides_what_is_below_and_gives_it_back_and_the_back_key_takes_the_uppermost()
    {
        var lobby = _ui.Push<TestLobby>()!;
        var note = _ui.PushOnStack<Beta>(lobby.stack!)!; // a popup that belongs to the page
        var page = _ui.Push<PageTwo>()!;
        Assert.Equal((0, 0, 1), (lobby.RootCanvasGroup!.Alpha, note.RootCanvasGroup!.Alpha, page.RootCanvasGroup!.Alpha));

        var popup = _ui.PushPopup<Alpha>()!;
        util.PushLockUI();
        // Under the UI lock Back reports the key as handled, yet closes nothing.
        Assert.True(_ui.Back());
        Assert.False(popup.WillBeHide);
        util.HideLockUI();
        _world.Step();
        PressBack();
        Assert.False(popup.WillBeHide); // nobody can have seen it yet
        Steps(.5);
        using (ScreenLocks.Instance.Hold(ScreenLock.Packet)) PressBack();
        Assert.False(popup.WillBeHide); // an answer is awaited
        PressBack();
        Assert.True(popup.WillBeHide);
        Assert.False(page.WillBeHide);

        Steps(.3);
        // With the popup gone, the next in line is the page. Its closing uncovers the lobby
        // together with the popup on the lobby's own stack.
        Assert.True(_ui.Back());
        Steps(.2);
        Assert.Equal((1, 1), (lobby.RootCanvasGroup.Alpha, note.RootCanvasGroup.Alpha));
    }

    [Fact]
    public void The_lobby_rests_exactly_while_full_popups_are_open()
    {
        var lobby = _ui.Push<TestLobby>()!;
        _ui.PushPopup<FullView>();
        var second = _ui.PushPopup<FullView>()!;
        Assert.False(lobby.Object.IsActive);
        // One of two full popups closes; the other must still keep the lobby at rest.
        second.Close();
        Steps(.1);
        Assert.False(lobby.Object.IsActive);
        // The lobby has to be active again at once: no frame runs before the check.
        _ui.ClearPopup();
        Assert.True(lobby.Object.IsActive);
    }

    [Fact]
    public void A_new_toast_replaces_the_old_one_and_goes_after_its_time()
    {
        _ui.SetToastMessage("first");
        _ui.SetToastMessage("second");
        Steps(.15);
        // The second message takes the place of the first, so one view is in use and not two.
        Assert.Equal(1, GlobalPoolManager.Get.GetUseCount("Common_System_Popup"));
        // About 1.45 s after the messages the toast can still be found, at 1.55 s no longer: its
        // time runs out in between.
        Steps(1.3);
        Assert.NotNull(_ui.FindOverlay<MessageBoxToast>());
        Steps(.1);
        Assert.Null(_ui.FindOverlay<MessageBoxToast>());

        // It still fades: a tap on something else must not be lost meanwhile.
        Assert.Equal(1, GlobalPoolManager.Get.GetUseCount("Common_System_Popup"));
        Assert.False(ScreenLocks.Instance.IsHeld(ScreenLock.Touches));
    }

    [Fact]
    public void A_screen_that_needs_a_load_comes_after_it_and_a_missing_one_costs_a_log_line()
    {
        _world.Assets = new AssetStore("none");
        // The store answers null for each address, so only a registered template can supply a
        // view. PageTwo has one; Beta loses its own below.
        _world.Assets.Serve<SceneObject>(address => null, onWorker: false);
        var push = _world.Do(() => _ui.PushAsync<PageTwo>());
        Assert.True(_world.StepUntil(() => push.IsCompleted, 1));
        Assert.Same(push.Result, _ui.Find<PageTwo>());
        GlobalPoolManager.Get.Destroy("Beta");
        var missing = _world.Do(() => _ui.PushPopupAsync<Beta>());
        Assert.True(_world.StepUntil(() => missing.IsCompleted, 1));
        Assert.Null(missing.Result);
        // The lock must also be released when the load brings nothing.
        Assert.False(ScreenLocks.Instance.IsHeld(ScreenLock.Packet));
    }
}
