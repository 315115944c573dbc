using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;

namespace Engine.Desktop;

/// <summary>The system's window, with an OpenGL context that is current on this thread.</summary>
internal sealed unsafe partial class SystemWindow : IDisposable
{
    private const int SmallestWidth = 640;
    private const int SmallestHeight = 360;

    // The window attributes of X11 as integers: their number, the place of the map state, and its value for a window that can be seen.
    private const int Attributes = 34;
    private const int MapState = 23;
    private const int Viewable = 2;

    private readonly SDL_GLContextState* _context;

    /// <exception cref="InvalidOperationException">The window or the OpenGL context can't be created.</exception>
    public SystemWindow(WindowOptions options)
    {
        SDL3.SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL3.SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL3.SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL3.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL3.SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, SDL3.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        SDL3.SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        var (width, height, flags) = (options.Width, options.Height, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE);
        // On a scaled display, the game renders at the screen's full resolution, unless the options specify a size.
        if (width == 0)
        {
            (width, height) = SizeForScreen();
            flags |= SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        }
        Handle = SDL3.SDL_CreateWindow(options.Title, width, height, flags);
        _context = Handle is null ? null : SDL3.SDL_GL_CreateContext(Handle);
        if (_context is null)
        {
            var reason = SDL3.SDL_GetError();
            SDL3.SDL_DestroyWindow(Handle);
            throw new InvalidOperationException($"The game needs OpenGL 3.3, which this computer doesn't offer.\nA newer driver for its graphics may help.\n({reason})");
        }
        SDL3.SDL_GL_SetSwapInterval(options.IsPaced ? 1 : 0);
        SDL3.SDL_SetWindowMinimumSize(Handle, SmallestWidth, SmallestHeight);
        if (options.Icon is not null)
            SetIcon(options.Icon);
    }

    public SDL_Window* Handle { get; }

    public bool IsMinimized => (SDL3.SDL_GetWindowFlags(Handle) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0;

    /// <summary>Whether nothing of the window can be seen, such as on another workspace. Systems may err about that, but not while it has the focus.</summary>
    public bool IsCovered => SDL3.SDL_GetWindowFlags(Handle) is var flags && !flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS)
        && (flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_OCCLUDED) || IsUnmapped);

    // Xfce and IceWM unmap the windows of other workspaces, and SDL takes them for restored ones.
    private bool IsUnmapped
    {
        get
        {
            var system = SDL3.SDL_GetWindowProperties(Handle);
            var display = SDL3.SDL_GetPointerProperty(system, SDL3.SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0);
            var attributes = stackalloc int[Attributes];
            return display != 0 && ReadAttributes(display, (nint)SDL3.SDL_GetNumberProperty(system, SDL3.SDL_PROP_WINDOW_X11_WINDOW_NUMBER, 0), attributes) != 0
                && attributes[MapState] != Viewable;
        }
    }

    /// <summary>The size in pixels; on a scaled display, this is more than the window's size in units.</summary>
    public (int Width, int Height) PixelSize
    {
        get
        {
            int width, height;
            SDL3.SDL_GetWindowSizeInPixels(Handle, &width, &height);
            return (width, height);
        }
    }

    /// <summary>The size in the units that the system uses for the pointer's position.</summary>
    public (int Width, int Height) Size
    {
        get
        {
            int width, height;
            SDL3.SDL_GetWindowSize(Handle, &width, &height);
            return (width, height);
        }
    }

    /// <summary>The height in pixels in full screen, or 0.</summary>
    public int FullHeight
    {
        get
        {
            var mode = SDL3.SDL_GetDesktopDisplayMode(SDL3.SDL_GetDisplayForWindow(Handle));
            return mode is null ? 0 : (int)(mode->h * mode->pixel_density);
        }
    }

    public void SetFullScreen(bool isFull)
    {
        SDL3.SDL_SetWindowFullscreen(Handle, isFull);
        SDL3.SDL_SyncWindow(Handle);
    }

    public void LockPointer(bool isLocked) => SDL3.SDL_SetWindowRelativeMouseMode(Handle, isLocked);

    /// <summary>Makes the window's context current on this thread.</summary>
    public void MakeCurrent() => SDL3.SDL_GL_MakeCurrent(Handle, _context);

    /// <summary>Presents the frame that was drawn.</summary>
    public void Show() => SDL3.SDL_GL_SwapWindow(Handle);

    public void Dispose()
    {
        SDL3.SDL_GL_DestroyContext(_context);
        SDL3.SDL_DestroyWindow(Handle);
    }

    private static (int Width, int Height) SizeForScreen()
    {
        SDL_Rect room;
        // If the screen's size is unknown, the design's is used.
        if (!SDL3.SDL_GetDisplayUsableBounds(SDL3.SDL_GetPrimaryDisplay(), &room) || room.w <= 0)
            return (Screen.DesignWidth, Screen.DesignHeight);
        var scale = room.w >= Screen.DesignWidth * 1.6f ? room.w * 0.7f / Screen.DesignWidth
            : MathF.Min(1, MathF.Min(room.w * 0.9f / Screen.DesignWidth, room.h * 0.9f / Screen.DesignHeight));
        return ((int)(Screen.DesignWidth * scale), (int)(Screen.DesignHeight * scale));
    }

    private void SetIcon(byte[] file)
    {
        using var picture = SKBitmap.Decode(file, new SKImageInfo(SKBitmap.DecodeBounds(file).Width, SKBitmap.DecodeBounds(file).Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        if (picture is null)
            return;
        var surface = SDL3.SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL3.SDL_PIXELFORMAT_RGBA32, picture.GetPixels(), picture.RowBytes);
        SDL3.SDL_SetWindowIcon(Handle, surface);
        SDL3.SDL_DestroySurface(surface);
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XGetWindowAttributes")]
    private static partial int ReadAttributes(nint display, nint window, int* attributes);
}
