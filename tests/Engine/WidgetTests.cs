/*
 * Checks the widgets as a user works them: buttons, toggles, sliders, scrolling lists, a text
 * field and a drop-down. The constructor builds one view with all of them anew for each test; the
 * tests find the parts by name, push pointer, key and text events, and step the world so that
 * these are handled. Listeners write to a common list, whose order shows who was called and when.
 * The expected numbers follow from the sizes in the view, so changing one there means working out
 * the assertions again.
 */
using System.Numerics;
using System.Text;
using Vantor.Tests;

namespace Vantor.Engine.Tests;

public sealed class WidgetTests : IDisposable
{
    /// <summary>
    /// The device gets a new folder for each test, so tests share no files through it; Dispose
    /// removes it with its contents.
    /// </summary>
    private readonly World _world = new()
    {
        Assets = new AssetStore(BuiltContent.Folder("")),
        Device = new Device(Directory.CreateTempSubdirectory("widgets").FullName),
    };
    private readonly List<string> _heard = [];
    private readonly SceneObject _view;

    public WidgetTests()
    {
        // The page holds 100 + 10 x 100 = 1100 in a height of 300 and so scrolls by up to 800; the
        // strip holds 1000 in a width of 300 and scrolls by up to 700.
        var xml = """
            <View>
              <Button name="Button" at="top-left" size="100,60"/>
              <Row at="top" size="400,60">
                <ToggleGroup/>
                <Toggle name="A" size="100,60" isOn="true"/>
                <Toggle name="B" size="100,60"/>
              </Row>
              <Slider name="Slider" at="top-right" size="232,32" max="10" whole="true"/>
              <Input name="Input" at="left" size="300,48" maxLength="8"/>
              <DropDown name="Choice" at="right" size="200,48" options="one, two, three"/>
              <Scroll name="Page" size="300,300">
                <Column at="top" size="fill,auto">
                  <Scroll name="Strip" size="300,100" horizontal="true" vertical="false">
                    <Row at="left" size="auto,100"><Object times="10" size="100,100"/></Row>
                  </Scroll>
                  <Button times="10" name="Row{n}" size="300,100"/>
                </Column>
              </Scroll>
            </View>
            """;
        _view = new Views(_world).Read(new MemoryStream(Encoding.UTF8.GetBytes(xml)), "Widgets").Clone(_world.Root);
        _world.Step();
    }

    public void Dispose() => Directory.Delete(_world.Device.DataFolder, recursive: true);

    private T Get<T>(string name) where T : class => _view.FindDeep(name)!.Get<T>()!;
    private Vector2 Middle(string name) => _view.FindDeep(name)!.Box.PointAt(new(.5f));
    private void Send(PointerKind kind, Vector2 at)
    {
        _world.Input.Push(kind, at);
        _world.Step();
    }

    /// <summary>
    /// Waits until the input would count a press at this place, then presses and releases in two
    /// frames. The outcome of the wait is not checked, so the tap is sent in either case.
    /// </summary>
    private void Tap(string name)
    {
        _world.StepUntil(() => _world.Input.WouldCount(Middle(name)));
        Send(PointerKind.Down, Middle(name));
        Send(PointerKind.Up, Middle(name));
    }

    private void Press(Key key, bool shift = false, bool control = false)
    {
        _world.Input.Push(new KeyPress(key, shift, control));
        _world.Step();
    }

    /// <summary>
    /// Moves in equal shares, one per frame. With rest the finger stays down and still for 40
    /// frames, so that the list has lost its speed before the release; without it the release is a
    /// throw.
    /// </summary>
    private void Drag(Vector2 from, Vector2 way, int frames = 5, bool rest = false)
    {
        Send(PointerKind.Down, from);
        for (int i = 1; i <= frames; i++) Send(PointerKind.Move, from + way * i / frames);
        if (rest) for (int i = 0; i < 40; i++) _world.Step();
        Send(PointerKind.Up, from + way);
    }

    [Fact]
    public void A_button_calls_the_views_listener_and_the_codes_unless_it_is_off()
    {
        var button = Get<Button>("Button");
        button.ClickedInView = () => _heard.Add("view");
        button.Clicked = () => _heard.Add("code");
        Tap("Button");
        button.Clicked = null;
        Tap("Button");
        button.Interactable = false;
        Tap("Button");
        Assert.Equal(["view", "code", "view"], _heard);
    }

    /// <summary>Another window came to the front, the end of the press got lost outside,
    /// or the finger let go elsewhere.</summary>
    [Theory, InlineData("given up"), InlineData("lost"), InlineData("elsewhere")]
    public void A_press_that_does_not_end_on_the_button_clicks_nothing(string end)
    {
        Get<Button>("Button").Clicked = () => _heard.Add("click");
        Send(PointerKind.Down, Middle("Button"));
        _world.StepUntil(() => false, 1);
        if (end == "given up") _world.Input.GiveUp();
        Send(end == "lost" ? PointerKind.Down : PointerKind.Up, end == "elsewhere" ? Middle("Input") : Middle("Button"));
        Assert.Empty(_heard);
        // Ends the press that the "lost" case leaves open; the tap after it proves that the button
        // still works.
        Send(PointerKind.Up, Middle("Input"));
        Tap("Button");
        Assert.Equal(["click"], _heard);
    }

    [Fact]
    public void In_a_group_the_toggle_that_goes_off_reports_first_and_one_stays_on()
    {
        foreach (var name in (string[])["A", "B"]) Get<Toggle>(name).Changed = on => _heard.Add(name + on);
        // A starts on, so this turns A off and then B on. The second tap hits the one that is on
        // and changes nothing.
        Tap("B");
        Tap("B");
        Assert.Equal(["AFalse", "BTrue"], _heard);
        Assert.True(_view.FindDeep("B")!.Find("On")!.ActiveSelf);
        Assert.False(_view.FindDeep("A")!.Find("On")!.ActiveSelf);
    }

    [Fact]
    public void A_slider_follows_the_finger_in_whole_steps_and_stops_at_its_ends()
    {
        var slider = Get<Slider>("Slider");
        slider.Changed = v => _heard.Add(v.ToString());
        // The usable path is 232 - 2 x 16 = 200 long, and the drag starts at its beginning. Moves
        // of 100, 200 and 300 give 5, 10 and 10 again, and the unchanged value is not reported.
        Drag(slider.Box.PointAt(new(0, .5f)) + new Vector2(16, 0), new(300, 0), frames: 3);
        Assert.Equal(["5", "10"], _heard);
    }

    [Fact]
    public void A_list_follows_is_thrown_and_springs_back_and_its_buttons_do_not_click()
    {
        var page = Get<ScrollArea>("Page");
        for (int i = 1; i <= 10; i++) Get<Button>("Row" + i).Clicked = () => _heard.Add("click");
        var content = page.Content!.Box;
        // Each frame moves 90 / 5 = 18; the first is used up, so 4 x 18 = 72 is left.
        Drag(Middle("Row1"), new(0, 90), rest: true);
        Assert.Equal(72, content.Position.Y, 1f); // all but the first move, which made it a drag
        Drag(Middle("Row2"), new(0, 100));
        for (int i = 0; i < 120; i++) _world.Step();
        Assert.True(content.Position.Y > 250); // went on after the finger left
        page.NormalizedY = 0;
        Assert.Equal(800, content.Position.Y, .1f);
        // At the bottom the view shows 800 to 1100 of the page, and Row9 lies at 900 to 1000,
        // under the finger.
        Drag(Middle("Row9"), new(0, 150), rest: true);
        Assert.InRange(content.Position.Y, 820, 940); // follows less and less
        for (int i = 0; i < 120; i++) _world.Step();
        Assert.Equal(800, content.Position.Y, .1f);
        Assert.Empty(_heard);
        Tap("Row9");
        Assert.Equal(["click"], _heard);
    }

    [Fact]
    public void A_thrown_list_that_is_brought_back_to_its_top_stays_there()
    {
        var page = Get<ScrollArea>("Page");
        Drag(Middle("Row2"), new(0, 100));
        // Setting the place has to end the throw too, or the frames after it would carry the list
        // away.
        page.NormalizedY = 1;
        for (int i = 0; i < 30; i++) _world.Step();
        Assert.Equal(0, page.Content!.Box.Position.Y, .1f);
    }

    [Fact]
    public void A_strip_inside_a_page_scrolls_sideways_and_hands_upward_drags_on()
    {
        var (page, strip) = (Get<ScrollArea>("Page").Content!.Box, Get<ScrollArea>("Strip").Content!.Box);
        // Mostly sideways, so the strip takes it: 4 x 16 = 64. The second drag is mostly upright
        // and goes to the page, 4 x 12 = 48, with the strip left where it was.
        Drag(Middle("Strip"), new(-80, 10), rest: true);
        Assert.Equal((-64, 0), ((int)strip.X, (int)page.Y));
        Drag(Middle("Strip"), new(10, 60), rest: true);
        Assert.Equal((-64, 48), ((int)strip.X, (int)page.Y));
    }

    [Fact]
    public void A_field_takes_typed_composed_and_pasted_text()
    {
        var field = Get<TextField>("Input");
        field.Changed = _heard.Add;
        Tap("Input");
        _world.Input.PushText("ab");
        _world.Input.PushTextEditing("하", 1);
        _world.Step();
        Assert.Equal("ab", field.Text); // still being composed
        _world.Input.PushTextEditing("", 0);
        _world.Input.PushText("한");
        Press(Key.Left, shift: true);
        Press(Key.C, control: true); // no clipboard yet: nothing breaks
        Press(Key.Backspace);
        // The line break is dropped, and maxLength 8 leaves room for six letters after "ab".
        _world.Device.ReadClipboard = () => "line\nbreak and more";
        Press(Key.V, control: true);
        Assert.Equal("ablinebr", field.Text);
        Assert.Equal(["ab", "ab한", "ab", "ablinebr"], _heard);
        // What is chosen makes room in a full field, and for no more than that.
        foreach (var (typed, text) in new[] { ("12", "ablineb1"), ("3", "ablineb3") })
        {
            // Chooses the last letter; with seven others kept, "12" loses its 2.
            Press(Key.Left, shift: true);
            _world.Input.PushText(typed);
            _world.Step();
            Assert.Equal(text, field.Text);
        }
        Press(Key.A, control: true);
        Press(Key.V, control: true);
        Assert.Equal("linebrea", field.Text);
        Press(Key.Escape);
        Assert.False(field.IsFocused);
        Press(Key.Backspace);
        Assert.Equal("linebrea", field.Text);
    }

    /// <summary>
    /// For "Left C+Left Backspace" the caret goes from 8 to 7, then to the word's start at 6, and
    /// the blank before it is erased. Left or Right with a choice goes to that end of it without a
    /// further step. The text already fills maxLength 8, so in the last two rows a paste that would
    /// make it longer changes nothing.
    /// </summary>
    [Theory]   // in "ab cd ef", with the caret at its end; a capital S or C holds Shift or Control
    [InlineData("Backspace", "ab cd e")]
    [InlineData("Left Left Backspace", "ab cdef")]
    [InlineData("C+Backspace", "ab cd ")]
    [InlineData("Left C+Left Backspace", "ab cdef")]
    [InlineData("Delete", "ab cd ef")]
    [InlineData("Home Delete", "b cd ef")]
    [InlineData("Home C+Delete", "cd ef")]
    [InlineData("Home Right Right Delete", "abcd ef")]
    [InlineData("S+Home Backspace", "")]
    [InlineData("Home S+End Delete", "")]
    [InlineData("Home S+Right S+Right Delete", " cd ef")]
    [InlineData("Home S+Right S+Right Right Delete", "abcd ef")]
    [InlineData("S+Left S+Left Left Backspace", "ab cdef")]
    [InlineData("C+A C+X", "", "ab cd ef")]
    [InlineData("S+Left C+X C+V C+V", "ab cd ef", "f")]
    [InlineData("S+Left C+C Home C+V", "ab cd ef", "f")]
    public void Keys_move_and_erase_as_everywhere(string keys, string text, string copied = "")
    {
        var field = Get<TextField>("Input");
        string clipboard = "";
        _world.Device.ReadClipboard = () => clipboard;
        _world.Device.WriteClipboard = words => clipboard = words;
        field.Text = "ab cd ef";
        field.Focus();
        Press(Key.End);
        foreach (var key in keys.Split(' '))
        {
            // Without a "+" IndexOf gives -1 and the slice starts at 0, so "Left" stays whole
            // while "C+Left" becomes "Left".
            var name = key[(key.IndexOf('+') + 1)..];
            Press(Enum.Parse<Key>(name), shift: key.StartsWith("S+"), control: key.StartsWith("C+"));
        }
        Assert.Equal((text, copied), (field.Text, clipboard));
    }

    [Fact]
    public void The_wheel_moves_a_page_to_its_ends_and_a_strip_before_the_page_around_it()
    {
        var (page, strip) = (Get<ScrollArea>("Page").Content!.Box, Get<ScrollArea>("Strip").Content!.Box);

        Turn("Row1", -1);
        Assert.InRange(page.Y, 1, 200);
        Turn("Row1", 1);
        Assert.Equal(0, page.Y, .1f);
        Turn("Row1", -100);
        Assert.Equal(800, page.Y, .1f);
        // Row1 is out of sight at the bottom, so the pointer has to be over Row9.
        Turn("Row9", 100);
        Turn("Strip", -1);
        Assert.Equal((true, 0), (strip.X < 0, (int)page.Y));
        // What is left of this turn after the strip's end at 300 - 1000 = -700 is not handed to
        // the page; the next turn is.
        Turn("Strip", -100);
        Assert.Equal((-700, 0), ((int)strip.X, (int)page.Y));
        Turn("Strip", -1);
        Assert.True(page.Y > 0);   // the strip can go no farther

        void Turn(string over, float by)
        {
            _world.Input.Push(PointerKind.Scroll, Middle(over), new(0, by));
            _world.Step();
        }
    }

    [Fact]
    public void Enter_presses_the_first_button_that_a_finger_could_press_once_for_two()
    {
        var field = Get<TextField>("Input");
        var (first, second) = (Get<Button>("Button"), Get<Button>("Choice"));
        field.Enters = [first, second];
        first.Clicked = () => _heard.Add("first");
        second.Clicked = () => _heard.Add("second");

        field.Focus();
        Enter();
        first.Interactable = false;
        Enter();
        first.Interactable = true;
        // Covers the whole root and takes touches, so a finger could reach neither button and
        // Enter adds nothing.
        var cover = new SceneObject("Cover", _world.Root);
        cover.Add<TouchArea>();
        cover.Box.Fill();
        Enter();
        Assert.Equal(["first", "second"], _heard);

        // Two presses in a row must count once; the half second after them lets the next pair
        // count again.
        void Enter()
        {
            Press(Key.Enter);
            Press(Key.Enter);
            _world.StepUntil(() => false, .5);
        }
    }

    [Fact]
    public void A_drop_down_chooses_and_closes_also_by_escape_and_beside_it()
    {
        var choice = Get<DropDown>("Choice");
        choice.Changed = i => _heard.Add("chose " + i);
        Tap("Choice");
        // Items count from 0, so this is "three".
        Tap("Item 2");
        Assert.Equal((false, 2, "three"), (choice.IsOpen, choice.Value, choice.Object.GetInChildren<Label>()!.Text));
        Tap("Choice");
        Assert.Equal([false, false, true], new[] { 0, 1, 2 }.Select(i => Get<Toggle>("Item " + i).IsOn));
        Press(Key.Escape);
        Assert.False(choice.IsOpen);
        Get<Button>("Button").Clicked = () => _heard.Add("button");
        Tap("Choice");
        Tap("Button");
        Assert.False(choice.IsOpen);
        Assert.Equal(["chose 2"], _heard); // the tap beside the list only closed it
    }
}
