using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Vantor.Desktop;

/// <summary>A picture that is drawn anew only where something changed, and put into the window whenever it did.</summary>
internal abstract unsafe class WindowCanvas(SDL_Window* window) : IDisposable
{
    protected readonly SDL_Window* Window = window;
    protected SKSurface? Surface;
    private Shown _shown = new();
    private int _width, _height;

    public Proof? Proof { private get; set; }

    /// <summary>Has all be drawn anew with the next frame.</summary>
    public void Forget() => _shown = new();

    /// <summary>False when the window shows it all already.</summary>
    public bool Draw(World world)
    {
        int width, height;
        SDL_GetWindowSizeInPixels(Window, &width, &height);
        if (width <= 0 || height <= 0) return false;
        if ((width, height) != (_width, _height) || Surface == null)
        {
            Surface?.Dispose();
            _width = width;
            _height = height;
            Surface = Make(width, height);
            Forget();
        }
        if (!world.Draw(Surface.Canvas, _shown)) return false;
        Proof?.Compare(world, Surface, _shown.Parts);
        Present(Surface);
        return true;
    }

    /// <summary>What the window shows now.</summary>
    public SKImage Look()
    {
        if (Surface == null) throw new InvalidOperationException("a minimised window shows nothing");
        using var pixels = new SKBitmap(new SKImageInfo(_width, _height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Surface.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        return SKImage.FromBitmap(pixels);
    }

    protected abstract SKSurface Make(int width, int height);
    protected abstract void Present(SKSurface picture);
    public virtual void Dispose() => Surface?.Dispose();
}

/// <summary>The graphics card draws, through OpenGL.</summary>
internal sealed unsafe class GraphicsCardCanvas : WindowCanvas
{
    private readonly SDL_GLContextState* _context;
    private readonly GRGlInterface _gl;
    private readonly GRContext _card;
    private GRBackendRenderTarget? _target;
    private SKSurface? _window;
    private int _frames;
    private static readonly SKPaint Copy = new() { BlendMode = SKBlendMode.Src };

    private GraphicsCardCanvas(SDL_Window* window, SDL_GLContextState* context, GRGlInterface gl, GRContext card) : base(window)
    {
        _context = context;
        _gl = gl;
        _card = card;
    }

    /// <summary>Without a card Linux still has an OpenGL, which compiles programs for the processor and keeps each picture
    /// a second time: 170 MB more, and no faster than Skia by itself. Who wants it all the same says so to it.</summary>
    public static bool MayDraw =>
        !OperatingSystem.IsLinux()
        || Environment.GetEnvironmentVariable("LIBGL_ALWAYS_SOFTWARE") != null
        || Directory.Exists("/dev/dri")
        || File.Exists("/dev/nvidiactl")
        || File.Exists("/dev/dxg");

    /// <summary>None when the machine has no OpenGL that is good enough.</summary>
    public static GraphicsCardCanvas? Create(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null) return null;
        SDL_GL_SetSwapInterval(1);

        // A null for the egl names: without it Skia calls a stub, and the process dies.
        var gl = GRGlInterface.CreateOpenGl(name =>
            name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        if (gl != null && GRContext.CreateGl(gl) is { } card) return new(window, context, gl, card);

        gl?.Dispose();
        SDL_GL_DestroyContext(context);
        return null;
    }

    protected override SKSurface Make(int width, int height)
    {
        _window?.Dispose();
        _target?.Dispose();
        _target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, 0x8058)); // GL_RGBA8
        _window = SKSurface.Create(_card, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        // The window's own picture is lost whenever it was shown.
        var form = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        return SKSurface.Create(_card, budgeted: true, form);
    }

    protected override void Present(SKSurface picture)
    {
        _window!.Canvas.DrawSurface(picture, 0, 0, Copy);
        _card.Flush();
        SDL_GL_SwapWindow(Window);
        // The card keeps a copy of each picture that was ever drawn, until it is full.
        const int unusedMilliseconds = 2_000;
        _frames++;
        if (_frames % 64 == 0) _card.PurgeUnusedResources(unusedMilliseconds);
    }

    public override void Dispose()
    {
        base.Dispose();
        _window?.Dispose();
        _target?.Dispose();
        _card.Dispose();
        _gl.Dispose();
        SDL_GL_DestroyContext(_context);
    }
}

/// <summary>For machines without a graphics card: the processor draws, and the picture is copied into the window.</summary>
internal sealed unsafe class PlainCanvas(SDL_Window* window) : WindowCanvas(window)
{
    private SDL_Surface* _picture;

    protected override SKSurface Make(int width, int height)
    {
        if (_picture != null) SDL_DestroySurface(_picture);
        _picture = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        var form = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);
        return SKSurface.Create(form, _picture->pixels, _picture->pitch);
    }

    protected override void Present(SKSurface picture)
    {
        SDL_BlitSurface(_picture, null, SDL_GetWindowSurface(Window), null);
        SDL_UpdateWindowSurface(Window);
    }

    public override void Dispose()
    {
        base.Dispose();
        if (_picture != null) SDL_DestroySurface(_picture);
    }
}
