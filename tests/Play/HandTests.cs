/*
 * Pushes made-up SDL events into the queue and checks what the game makes of them. Each event goes
 * through Send, which runs one frame: the window hands its events to the world, then the world
 * takes a step. The constructor builds a small view with a field, a button and a scrolled page,
 * and the helpers find its parts by name and turn their places into pixels. SDL and the window
 * belong to the whole process, so the drivers must be chosen before the window is made.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using SDL;
using Vantor.Desktop;
using Vantor.Engine;
using Vantor.Tests;
using static SDL.SDL3;

namespace Vantor.Play.Tests;

/// <summary>What a hand does to the system's window comes to the game as what it is.
/// The window is one that nobody sees.</summary>
public sealed unsafe class HandTests : IDisposable
{
    private readonly World _world = new()
    {
        Assets = new AssetStore(BuiltContent.Folder("")),
        Device = new Device(Directory.CreateTempSubdirectory("window").FullName),
    };
    private readonly GameWindow _window;
    private readonly SceneObject _view;

    public HandTests()
    {
        // SDL reads these hints when it starts video and sound, so they come before the first use
        // of the window. The dummy drivers need neither a display nor a sound card.
        SDL_SetHint("SDL_VIDEO_DRIVER", "dummy");
        SDL_SetHint("SDL_AUDIO_DRIVER", "dummy");
        GameWindow.FindDisplay();
        _window = new GameWindow(1280, 720);

        // The page shows 300 of its ten rows of 100, so there is something left to scroll to.
        var xml = """
            <View>
              <Input name="Field" at="top-left" size="300,48" maxLength="40"/>
              <Button name="Button" at="bottom-right" size="200,100"/>
              <Scroll name="Page" size="300,300"><Column at="top" size="fill,auto"><Object times="10" size="300,100"/></Column></Scroll>
            </View>
            """;
        _view = new Views(_world).Read(new MemoryStream(Encoding.UTF8.GetBytes(xml)), "Window").Clone(_world.Root);
        _window.Equip(_world.Device);
        Frame();
    }

    /// <summary>
    /// The window goes first, then the temporary folder that the device kept its data in.
    /// </summary>
    public void Dispose()
    {
        _window.Dispose();
        Directory.Delete(_world.Device.DataFolder, recursive: true);
    }

    private T Get<T>(string name) where T : class => _view.FindDeep(name)!.Get<T>()!;
    private void Frame()
    {
        // In this order an event that was just pushed is dealt with in the very same step.
        _window.HandOver(_world);
        _world.Step();
    }

    private void Send(SDL_Event e)
    {
        // SDL copies the event into its queue, so the address of a parameter is good enough.
        SDL_PushEvent(&e);
        Frame();
    }

    /// <summary>
    /// SDL_Event is a union: the type set inside the key part is also the type of the whole event.
    /// </summary>
    private void Press(SDL_Keycode key, SDL_Keymod with = 0) =>
        Send(new() { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = key, mod = with, down = true } });

    /// <summary>
    /// SDL counts the left button as 1 and the right one as 3.
    /// </summary>
    private void Mouse(SDL_EventType what, Vector2 at, byte button = 1) =>
        Send(new() { button = new() { type = what, button = button, x = at.X, y = at.Y } });

    /// <summary>
    /// Events carry window pixels, while a box answers in the world's own units, so the middle has
    /// to be converted.
    /// </summary>
    private Vector2 Middle(string name) => _world.ToPixel(_view.FindDeep(name)!.Box.PointAt(new(.5f)));

    /// <summary>
    /// Steps the world until a press on that spot would be accepted; one sent earlier could be
    /// lost.
    /// </summary>
    private void UntilPressCounts(string name) =>
        _world.StepUntil(() => _world.Input.WouldCount(_view.FindDeep(name)!.Box.PointAt(new(.5f))));

    /// <summary>
    /// Press and release go out as two events with a frame each, so the world sees the button held
    /// in between.
    /// </summary>
    private void Click(string name)
    {
        UntilPressCounts(name);
        Mouse(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, Middle(name));
        Mouse(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, Middle(name));
    }

    private void Type(string text)
    {
        // The event holds only a pointer. Send has run the frame that reads the text by the time
        // it returns, so the memory may be freed then and not before.
        var letters = Marshal.StringToCoTaskMemUTF8(text);
        Send(new() { text = new() { type = SDL_EventType.SDL_EVENT_TEXT_INPUT, text = (byte*)letters } });
        Marshal.FreeCoTaskMem(letters);
    }

    [Fact]
    public void Each_key_does_what_is_written_on_it()
    {
        var field = Get<TextField>("Field");
        Click("Field");
        Assert.True(field.IsFocused);
        Type("lamp");
        (SDL_Keycode, string)[] keys =
        [
            (SDL_Keycode.SDLK_LEFT, "lamp"),
            (SDL_Keycode.SDLK_DELETE, "lam"),
            (SDL_Keycode.SDLK_BACKSPACE, "la"),
            (SDL_Keycode.SDLK_HOME, "la"),
            (SDL_Keycode.SDLK_DELETE, "a"),
            (SDL_Keycode.SDLK_RIGHT, "a"),
            (SDL_Keycode.SDLK_BACKSPACE, ""),
        ];
        // Each row starts where the last one left the caret. After "lamp", Left puts it before the
        // p, Delete takes the p, and Backspace the m. Home and Delete remove the l, then Right and
        // Backspace the a.
        foreach (var (key, text) in keys)
        {
            Press(key);
            Assert.Equal(text, field.Text);
        }

        const SDL_Keymod shift = SDL_Keymod.SDL_KMOD_LSHIFT, control = SDL_Keymod.SDL_KMOD_LCTRL;
        Type("light");
        // Left with Shift selects the t, which the cut then moves to the clipboard.
        Press(SDL_Keycode.SDLK_LEFT, shift);
        Press(SDL_Keycode.SDLK_X, control);
        Assert.Equal(("ligh", "t"), (field.Text, _world.Device.ReadClipboard!()));

        Press(SDL_Keycode.SDLK_A, control);
        Press(SDL_Keycode.SDLK_C, control);
        // End drops the selection. Without it the paste would replace the selected "ligh" and
        // leave a single one.
        Press(SDL_Keycode.SDLK_END);
        // The GUI key, Command on a Mac, must work like Control.
        Press(SDL_Keycode.SDLK_V, SDL_Keymod.SDL_KMOD_LGUI);
        Assert.Equal("lighligh", field.Text);

        Press(SDL_Keycode.SDLK_ESCAPE);
        Assert.False(field.IsFocused);
    }

    [Fact]
    public void The_first_button_clicks_the_others_let_go_and_the_wheel_turns_the_page()
    {
        int clicks = 0;
        Get<Button>("Button").Clicked = () => clicks++;
        Click("Button");
        Assert.Equal(1, clicks);

        UntilPressCounts("Button");
        Mouse(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, Middle("Button"));
        // The right button goes down while the left is held. That ends the press, so the release
        // after it is no click and the count stays at 1.
        Mouse(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, Middle("Button"), button: 3);
        Mouse(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, Middle("Button"));
        Assert.Equal(1, clicks);

        var at = Middle("Page");
        var page = Get<ScrollArea>("Page").Content!.Box;
        float top = page.Position.Y;
        // In SDL a negative y means that the wheel is turned towards the user.
        Send(new() { wheel = new() { type = SDL_EventType.SDL_EVENT_MOUSE_WHEEL, y = -1, mouse_x = at.X, mouse_y = at.Y } });
        // The condition is never met, so this just lets the world run to the limit and gives the
        // page time to move.
        _world.StepUntil(() => false, 1);
        Assert.True(page.Position.Y > top, "turned towards oneself, the wheel shows what is further down");

        Assert.False(_world.WantsToQuit);
        // The quit event only raises a flag on the world; the window stays open until Dispose.
        Send(new() { type = (uint)SDL_EventType.SDL_EVENT_QUIT });
        Assert.True(_world.WantsToQuit);
    }
}
