/*
 * Plays clicks into a World without a window and notes which buttons answer. Tests build views
 * with View, push pointer events with Click and let time pass with Wait, which steps the world's
 * clock, so nothing depends on the speed of the machine. The buttons' deeds add words to _heard,
 * and Heard hands these over and empties the list, so each assertion sees just what came since the
 * last one. Most of the pauses are chosen close to a limit of the engine's attention rules, so
 * changing one may change what a test proves.
 */
using System.Numerics;

namespace Vantor.Engine.Tests;

/// <summary>Which clicks count: those of hands that click twice, that go on and on,
/// or that are on their way when something opens.</summary>
public sealed class AttentionTests
{
    private readonly World _world = new();
    private readonly List<string> _heard = [];

    /// <summary>
    /// Builds a view that fills the root. Its order is the number of children the root has by then,
    /// which puts a later view above those still open. The tests place buttons of size 100 at 0 and
    /// 200, so a click at one of these spots cannot hit the other button.
    /// </summary>
    private SceneObject View(string name, params (string Name, float X, Action Do)[] buttons)
    {
        var view = new SceneObject(name, _world.Root);
        view.Box.Fill();
        view.Add<Canvas>().Order = _world.Root.Children.Count;
        view.Add<TouchArea>();
        foreach (var (button, x, deed) in buttons) Button(view, button, x, deed);
        view.Get<Canvas>()!.ComeUp();
        return view;
    }

    private static Button Button(SceneObject view, string name, float x, Action deed, float size = 100)
    {
        var o = new SceneObject(name, view);
        o.Box.Place(new(.5f), new(x, 0), new(size));
        o.Add<TouchArea>();
        var button = o.Add<Button>();
        button.Clicked = deed;
        return button;
    }

    /// <summary>
    /// Goes on in whole steps until the time is reached, so it may overshoot by part of a step;
    /// zero seconds take no step.
    /// </summary>
    private void Wait(double seconds)
    {
        double end = _world.Clock.RealTime + seconds;
        while (_world.Clock.RealTime < end) _world.Step();
    }

    /// <summary>So many clicks at one spot, each so long after the one before.</summary>
    private void Click(int times, double pause, float x = 0)
    {
        for (int i = 0; i < times; i++)
        {
            // The pause runs from press to press, and .05 of it has gone by while the button was
            // held: a pause of .12 leaves about .07 between release and next press. A single click
            // never uses it, which is why callers pass 0.
            if (i > 0) Wait(pause - .05);
            _world.Input.Push(PointerKind.Down, new(x, 0));
            Wait(.05);
            _world.Input.Push(PointerKind.Up, new(x, 0));
            _world.Step();
        }
    }

    private string Heard()
    {
        var heard = string.Join(' ', _heard);
        _heard.Clear();
        return heard;
    }

    /// <summary>
    /// OK opens at the very spot of Ask, so each further click of the series lands on it and must
    /// be swallowed, even the last one of five at .3, about 1.2 seconds after the first. Once .9
    /// seconds have passed without a click, the next one counts.
    /// </summary>
    [Theory, InlineData(2, .12), InlineData(3, .12), InlineData(2, .48), InlineData(5, .3), InlineData(3, .6)]
    public void A_click_too_many_answers_nothing_that_the_first_one_opened(int times, double pause)
    {
        View("Room", ("Ask", 0, Ask));
        Wait(1);
        Click(times, pause);
        Assert.Equal("asked", Heard());
        Wait(.9);
        Click(1, 0);
        Assert.Equal("answered", Heard());

        void Ask()
        {
            _heard.Add("asked");
            View("Question", ("OK", 0, () => _heard.Add("answered")), ("Cancel", 200, () => { }));
        }
    }

    /// <summary>
    /// More opens under the finger that clicked Open. As an ordinary button it hears none of the
    /// first four clicks; as one with Steps it hears three of them. Clicking on at the same pace
    /// has to get through in the end, even though no long rest is ever made.
    /// </summary>
    [Theory, InlineData(false, ""), InlineData(true, "more more more")]
    public void Who_never_pauses_steps_on_and_answers_in_the_end(bool steps, string soon)
    {
        SceneObject? page = null;
        View("Room", ("Open", 0, () => page = View("Page", ("More", 0, () => _heard.Add("more")), ("Back", 200, () => { }))));
        Wait(1);
        Click(1, 0);
        // The page exists only after the click on Open, so Steps can be set no earlier than here.
        page!.Find("More")!.Get<Button>()!.Steps = steps;
        Wait(.2);
        Click(4, .3);
        Assert.Equal(soon, Heard());
        Wait(.25);
        Click(4, .3);
        Assert.Contains("more", Heard());
    }

    /// <summary>
    /// No click opens this question, so there is no double click to guard against, only a hand
    /// already on its way. At .2 seconds Cancel is deaf to a click and to a press that slides from
    /// 190 to 210, while the toggle answers at once. Half a second later Cancel answers.
    /// </summary>
    [Fact]
    public void What_opens_by_itself_takes_no_click_before_one_can_have_seen_it()
    {
        View("Room", ("Play", 0, () => _heard.Add("played")));
        Wait(1);
        var question = View("Question",
            ("OK", 0, () => _heard.Add("answered")),
            ("Cancel", 200, () => _heard.Add("cancelled")));
        var tab = new SceneObject("Tab", question);
        tab.Box.Place(new(.5f), new(400, 0), new(100));
        tab.Add<TouchArea>();
        tab.Add<Toggle>().Changed = _ => _heard.Add("turned");
        Wait(.2);
        Click(1, 0, x: 200);
        // Nor one that slips.
        _world.Input.Push(PointerKind.Down, new(190, 0));
        _world.Input.Push(PointerKind.Move, new(210, 0));
        _world.Input.Push(PointerKind.Up, new(210, 0));
        _world.Step();
        Assert.Equal("", Heard());
        // What can be switched back asks for no care.
        Click(1, 0, x: 400);
        Assert.Equal("turned", Heard());
        Wait(.5);
        Click(1, 0, x: 200);
        Assert.Equal("cancelled", Heard());
    }

    /// <summary>
    /// Both views add the same word from the same spot. The first "ended" is from Turn; had the
    /// click .3 seconds after NextTurn opened counted too, the word would be there twice. The click
    /// .45 seconds later is heard, so an ignored click does not put off the next one for long.
    /// </summary>
    [Fact]
    public void Who_clicked_too_early_is_heard_with_the_next_click()
    {
        View("Turn", ("End", 0, () => _heard.Add("ended")));
        Wait(1);
        Click(1, 0);
        Wait(2);
        View("NextTurn", ("End", 0, () => _heard.Add("ended")), ("Cards", 200, () => { }));
        Wait(.3);
        Click(1, 0);
        Assert.Equal("ended", Heard());
        Wait(.45);
        Click(1, 0);
        Assert.Equal("ended", Heard());
    }

    /// <summary>
    /// Two clicks .15 apart buy once, three on a button with Steps count three times, and three
    /// clicks .5 apart buy three times.
    /// </summary>
    [Fact]
    public void A_double_click_does_a_thing_once_and_uncovers_one_thing_but_every_step_counts()
    {
        var room = View("Room",
            ("Buy", 0, () => _heard.Add("bought")),
            ("More", 200, () => _heard.Add("more")));
        room.Find("More")!.Get<Button>()!.Steps = true;
        Wait(1);
        Click(2, .15);
        Click(3, .15, x: 200);
        Assert.Equal("bought more more more", Heard());
        // Whoever takes his time means each click.
        Wait(1);
        Click(3, .5);
        Assert.Equal("bought bought bought", Heard());

        SceneObject? note = null;
        // The note covers Buy. Its first click destroys it, so the second would land on Buy below;
        // "bought" must not follow "closed".
        note = View("Note", ("Close", 0, Close));
        Wait(1);
        Click(2, .15);
        Assert.Equal("closed", Heard());

        void Close()
        {
            _heard.Add("closed");
            note!.Destroy();
        }
    }

    /// <summary>
    /// Each page has one button that covers everything, so clicks .15 apart may run through all
    /// four. The fourth click opens a question with a choice, and the four clicks left over fall on
    /// its OK without an answer.
    /// </summary>
    [Fact]
    public void Through_pages_on_which_there_is_nothing_to_choose_one_goes_as_fast_as_one_likes()
    {
        int left = 4;
        SceneObject? page = null;
        Show();
        Wait(1);
        Click(8, .15);
        Assert.Equal("next next next next", Heard());

        void Show()
        {
            page = View("Page");
            Button(page, "Anywhere", 0, Next, size: 3000);
        }

        void Next()
        {
            _heard.Add("next");
            page!.Destroy();
            if (--left > 0) Show();
            else View("Question", ("OK", 0, () => _heard.Add("answered")), ("Cancel", 200, () => { }));
        }
    }

    /// <summary>
    /// The press comes either .1 seconds after the view opened or shortly after a full click.
    /// Neither would count as a click, but the card must still hear a drag begin.
    /// </summary>
    [Theory, InlineData(true), InlineData(false)]
    public void The_second_half_of_a_double_click_and_a_touch_that_came_too_early_may_become_a_drag(bool isEarly)
    {
        var card = View("Hand", ("Card", 0, () => { })).Find("Card")!;
        var probe = card.Add<Probe>();
        if (!isEarly)
        {
            Wait(1);
            Click(1, 0);
        }
        Wait(.1);
        _world.Input.Push(PointerKind.Down, Vector2.Zero);
        // All moves are queued before the one step that follows, so the drag has to be recognised
        // from events that arrive together.
        for (int x = 0; x < 100; x += 10) _world.Input.Push(PointerKind.Move, new(x, 0));
        _world.Step();
        Assert.Contains("begin", probe.Heard);
        // The window is left, and nobody lets go: a click elsewhere is a click of its own.
        _world.Input.GiveUp();
        _world.Step();
        Assert.Contains("end", probe.Heard);
        Assert.False(_world.Input.IsDown);
    }
}
