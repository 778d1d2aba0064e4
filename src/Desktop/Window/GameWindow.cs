using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Vantor.Desktop;

/// <summary>The window: hands real input to the world and shows its picture.
/// Together with its two neighbours it is all that knows SDL.</summary>
internal sealed unsafe class GameWindow : IDisposable
{
    private const int LeftButton = 1;

    private readonly SDL_Window* _window;
    private readonly WindowCanvas _canvas;
    private readonly SoundOut _sound;
    private readonly Stopwatch _clock = Stopwatch.StartNew();
    /// <summary>The letters that a script has typed: they stay in memory until their events were handed over.</summary>
    private readonly List<nint> _typed = [];
    /// <summary>The field for which the system's input method works.</summary>
    private ITextTarget? _typing;
    /// <summary>When the next frame shall begin.</summary>
    private double _due;
    // A virtual screen has no focus to lose, so a window is in front until it was told otherwise.
    private bool _isBehind;
    /// <summary>A script plays.</summary>
    private bool _isPlayed;
    /// <summary>The last frame showed nothing new.</summary>
    private bool _isStill;

    /// <exception cref="StartException">The machine has none.</exception>
    public static void FindDisplay()
    {
        // The game draws what an input method composes; the list of candidates stays the system's.
        SDL_SetHint("SDL_IME_IMPLEMENTED_UI", "composition");
        // The click that brings the window to the front means what it meets, like any other.
        SDL_SetHint("SDL_MOUSE_FOCUS_CLICKTHROUGH", "1");
        if (SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) return;
        var game = Content.Command;
        throw new StartException($"There is no display. Play without one: {game} --headless --script FILE, "
            + $"or on a virtual screen: xvfb-run -s '-screen 0 1600x1000x24' {game}");
    }

    /// <summary>Says something for which there is no window, and waits until it was read.</summary>
    public static void Tell(string sentence) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Vantor", sentence, null);

    public GameWindow(int width, int height)
    {
        // X ends a program at its first error, also at those of a missing OpenGL driver, which we can do without.
        if (SDL_GetCurrentVideoDriver() == "x11") XSetErrorHandler(&GoOn);

        const SDL_WindowFlags flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        bool hasCard = GraphicsCardCanvas.MayDraw;
        if (hasCard) _window = SDL_CreateWindow("Vantor", width, height, flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);

        if (_window != null && GraphicsCardCanvas.Create(_window) is { } fast) _canvas = fast;
        else
        {
            if (hasCard) Log.Warning($"no OpenGL, drawing goes on without it: {SDL_GetError()}");
            if (_window != null) SDL_DestroyWindow(_window);
            SDL_SetHint("SDL_FRAMEBUFFER_ACCELERATION", "0"); // else the plain window asks for OpenGL too
            _window = SDL_CreateWindow("Vantor", width, height, flags);
            if (_window == null) throw new StartException($"No window opens: {SDL_GetError()}");
            _canvas = new PlainCanvas(_window);
        }
        SDL_SetWindowMinimumSize(_window, 480, 270);
        _sound = new();
    }

    [DllImport("libX11.so.6")]
    private static extern nint XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int GoOn(nint display, nint error) => 0;

    /// <summary>Two thirds of the screen, so that it is as large on a fine screen as on a usual one;
    /// at least the design's size, if the screen has room for it and a frame.</summary>
    public static (int Width, int Height) FittingSize()
    {
        const float part = 2 / 3f, room = .94f;
        var size = World.DesignSize;
        SDL_Rect screen;
        if (SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &screen))
        {
            float fits = Math.Min(screen.w / size.X, screen.h / size.Y);
            float scale = Math.Max(fits * part, 1);
            size *= Math.Min(scale, fits * room);
        }
        return ((int)size.X, (int)size.Y);
    }

    public void Resize(int width, int height) => SDL_SetWindowSize(_window, width, height);

    /// <summary>Looks at each picture, when there is one.</summary>
    public Proof? Proof { set => _canvas.Proof = value; }

    /// <summary>The screen and how it is drawn on, for the log.</summary>
    public string About
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_window));
            int width, height;
            SDL_GetWindowSizeInPixels(_window, &width, &height);
            var screen = mode == null ? "unknown" : $"{mode->w}x{mode->h} at {mode->refresh_rate:0} Hz";
            var window = FormattableString.Invariant($"{width}x{height} pixels, density {Density:0.##}");
            var drawing = $"{SDL_GetCurrentVideoDriver()}, {_canvas.GetType().Name}";
            return $"Screen {screen}, window {window}, {drawing}, language {PreferredLanguage()}";
        }
    }

    private float Density => SDL_GetWindowPixelDensity(_window) is > 0 and var density ? density : 1;

    public void ShowIcon(Sprite? sprite)
    {
        if (sprite == null) return;
        using var icon = new SKBitmap(new SKImageInfo(64, 64, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(icon))
        using (var picture = sprite.Pixels.ReadSmallest())
        {
            var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
            canvas.DrawImage(picture, SKRect.Create(64, 64), smooth);
        }
        const SDL_PixelFormat format = SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888;
        var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, format, icon.GetPixels(), icon.RowBytes);
        SDL_SetWindowIcon(_window, surface);
        SDL_DestroySurface(surface);
    }

    public void Equip(Device device)
    {
        device.ReadClipboard = () => SDL_GetClipboardText() ?? "";
        device.WriteClipboard = text => SDL_SetClipboardText(text);
        device.Language = PreferredLanguage();
        device.Browser = Device.SystemBrowser;
        device.Notify = DesktopNotices.Show;
    }

    private static string PreferredLanguage()
    {
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales == null) return "";
        var first = count == 0 ? null : locales[0];
        var language = first == null ? null : Marshal.PtrToStringUTF8((nint)first->language);
        var country = first == null ? null : Marshal.PtrToStringUTF8((nint)first->country);
        SDL_free(locales);
        return country == null ? language ?? "" : $"{language}-{country}";
    }

    // ---- input ----

    /// <summary>Hands over all that happened since the last frame.</summary>
    public void HandOver(World world)
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        if ((width, height) != (world.PixelWidth, world.PixelHeight))
        {
            world.Input.GiveUp();
            world.Resize(width, height);
        }
        FollowFocus(world);

        SDL_Event e;
        while (SDL_PollEvent(&e)) HandOver(world, e);
        foreach (var text in _typed) Marshal.FreeCoTaskMem(text);
        _typed.Clear();
    }

    private void HandOver(World world, in SDL_Event e)
    {
        var input = world.Input;
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                world.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                _isBehind = true;
                input.GiveUp();
                world.SetPaused(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                _isBehind = false;
                world.SetPaused(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                _canvas.Forget();
                break;

            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE when !_isPlayed:
                input.Leave();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                input.PushPixel(PointerKind.Move, Pixel(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.button == LeftButton:
                input.PushPixel(PointerKind.Down, Pixel(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.button == LeftButton:
                input.PushPixel(PointerKind.Up, Pixel(e.button.x, e.button.y));
                break;
            // The other buttons let go of what the first one holds.
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
                input.GiveUp();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                input.PushPixel(PointerKind.Scroll, Pixel(e.wheel.mouse_x, e.wheel.mouse_y), new(e.wheel.x, e.wheel.y));
                break;

            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                input.PushText(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                input.PushTextEditing(e.edit.GetText() ?? "", e.edit.start);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when KeyOf(e.key.key) is not Key.None and var key:
                bool shift = (e.key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0;
                bool control = (e.key.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
                input.Push(new KeyPress(key, shift, control, e.key.repeat));
                break;
        }
    }

    private Vector2 Pixel(float x, float y) => new Vector2(x, y) * Density;

    /// <summary>Input methods work only while a text field is in use, and show their candidates beside its caret.</summary>
    private void FollowFocus(World world)
    {
        if (world.Input.Focus != _typing)
        {
            _typing = world.Input.Focus;
            if (_typing == null) SDL_StopTextInput(_window);
            else SDL_StartTextInput(_window);
        }
        if (_typing is not TextField field) return;
        var caret = world.ToPixel(field.CaretPoint) / Density;
        var area = new SDL_Rect { x = (int)caret.X, y = (int)caret.Y - 16, w = 2, h = 32 };
        SDL_SetTextInputArea(_window, &area, 0);
    }

    private static Key KeyOf(SDL_Keycode code) => Keys.FirstOrDefault(k => k.Code == code).Key;

    private static readonly (SDL_Keycode Code, Key Key)[] Keys =
    [
        (SDL_Keycode.SDLK_ESCAPE, Key.Escape), (SDL_Keycode.SDLK_AC_BACK, Key.Escape),
        (SDL_Keycode.SDLK_RETURN, Key.Enter), (SDL_Keycode.SDLK_KP_ENTER, Key.Enter),
        (SDL_Keycode.SDLK_TAB, Key.Tab), (SDL_Keycode.SDLK_BACKSPACE, Key.Backspace), (SDL_Keycode.SDLK_DELETE, Key.Delete),
        (SDL_Keycode.SDLK_LEFT, Key.Left), (SDL_Keycode.SDLK_RIGHT, Key.Right),
        (SDL_Keycode.SDLK_UP, Key.Up), (SDL_Keycode.SDLK_DOWN, Key.Down),
        (SDL_Keycode.SDLK_HOME, Key.Home), (SDL_Keycode.SDLK_END, Key.End),
        (SDL_Keycode.SDLK_PAGEUP, Key.PageUp), (SDL_Keycode.SDLK_PAGEDOWN, Key.PageDown),
        (SDL_Keycode.SDLK_A, Key.A), (SDL_Keycode.SDLK_C, Key.C), (SDL_Keycode.SDLK_V, Key.V),
        (SDL_Keycode.SDLK_X, Key.X), (SDL_Keycode.SDLK_Z, Key.Z), (SDL_Keycode.SDLK_GRAVE, Key.Backquote),
        .. Enumerable.Range(0, 12).Select(i => (SDL_Keycode.SDLK_F1 + (uint)i, Key.F1 + i)),
    ];

    // ---- picture and sound ----

    /// <summary>Draws, if anybody can see it, and says whether somebody can.</summary>
    public bool Show(World world)
    {
        _sound.Play(world.Service<Mixer>());
        if (IsOutOfSight) return false;
        _isStill = !_canvas.Draw(world);
        return true;
    }

    /// <summary>Minimised, hidden or covered: nobody would see the picture. A script sees it all the same.</summary>
    private bool IsOutOfSight => !_isPlayed && (SDL_GetWindowFlags(_window) & Unseen) != 0;

    private const SDL_WindowFlags Unseen =
        SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_OCCLUDED;

    /// <summary>Sleeps until the next frame is due.</summary>
    public void Rest(World world)
    {
        const int unattendedRate = 13;
        int rate = Math.Max(1, world.TargetFrameRate);
        bool isUnattended = !_isPlayed && (_isBehind || IsOutOfSight);
        if (isUnattended) rate = Math.Min(rate, unattendedRate);

        // A little more than 60, so that a screen of 60 Hz sets the beat where the driver waits for it.
        _due = Math.Max(_due + 1.0 / (rate + 1), _clock.Elapsed.TotalSeconds - .05);
        Memory.TidyUp(_due - _clock.Elapsed.TotalSeconds);
        double rest = _due - _clock.Elapsed.TotalSeconds;
        if (rest <= 0) return;

        // Being on time to the tenth of a millisecond takes more work than a frame in which nothing moves.
        ulong nanoseconds = (ulong)(rest * 1e9);
        if (_isStill) SDL_DelayNS(nanoseconds);
        else SDL_DelayPrecise(nanoseconds);
    }

    public void Dispose()
    {
        _sound.Dispose();
        _canvas.Dispose();
        SDL_DestroyWindow(_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    // ---- a script's hands ----

    /// <summary>Hands whose touches and letters go through the system's own queue of events.</summary>
    public Hands HandsFor(IPlayed played)
    {
        _isPlayed = true;
        return new EventHands(this, played);
    }

    private sealed class EventHands(GameWindow window, IPlayed played) : Hands(played)
    {
        public override void Point(PointerKind kind, Vector2 point)
        {
            var place = World.ToPixel(point) / window.Density;
            SDL_Event e = default;
            if (kind == PointerKind.Move)
            {
                e.motion.type = SDL_EventType.SDL_EVENT_MOUSE_MOTION;
                e.motion.x = place.X;
                e.motion.y = place.Y;
            }
            else
            {
                bool isDown = kind == PointerKind.Down;
                e.button.type = isDown ? SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN : SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP;
                e.button.x = place.X;
                e.button.y = place.Y;
                e.button.button = LeftButton;
            }
            SDL_PushEvent(&e);
        }

        public override void Press(KeyPress key)
        {
            SDL_Event e = default;
            e.key.type = SDL_EventType.SDL_EVENT_KEY_DOWN;
            e.key.key = Keys.First(k => k.Key == key.Key).Code;
            e.key.mod = (key.Shift ? SDL_Keymod.SDL_KMOD_LSHIFT : 0) | (key.Control ? SDL_Keymod.SDL_KMOD_LCTRL : 0);
            SDL_PushEvent(&e);
        }

        public override void Type(string text)
        {
            var letters = Marshal.StringToCoTaskMemUTF8(text);
            window._typed.Add(letters); // the event only points to them
            SDL_Event e = default;
            e.text.type = SDL_EventType.SDL_EVENT_TEXT_INPUT;
            e.text.text = (byte*)letters;
            SDL_PushEvent(&e);
        }

        public override void Resize(int width, int height) => window.Resize(width, height);

        public override SKImage Look()
        {
            window._canvas.Draw(World); // what is there now, not what the last frame showed
            return window._canvas.Look();
        }
    }
}
