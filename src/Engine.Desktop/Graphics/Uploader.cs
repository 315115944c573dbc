using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using SDL;

namespace Engine.Desktop;

/// <summary>Uploads images to the graphics device on a separate thread: a single large one would block the frame for several milliseconds.</summary>
internal sealed unsafe class Uploader : IDisposable
{
    private readonly BlockingCollection<Action> _waiting = [];
    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private readonly Thread _thread;

    private Uploader(SDL_Window* window, SDL_GLContextState* context)
    {
        _window = window;
        _context = context;
        _thread = new(Work) { IsBackground = true, Name = "Uploads" };
        _thread.Start();
    }

    /// <summary>Starts the thread for a window whose context is current; none where contexts can't be shared between threads.</summary>
    public static Uploader? Begin(SystemWindow window)
    {
        // Mesa's software renderer reads all contexts' drawing lists when a texture gets its bytes, and crashes if another thread is drawing.
        if (OperatingSystem.IsMacOS() || Marshal.PtrToStringUTF8((nint)GL.GetString(GL.Renderer))?.Contains("llvmpipe") == true)
            return null;
        // A window's context can be current on one thread only, so the thread needs a hidden window.
        var hidden = SDL3.SDL_CreateWindow("", 1, 1, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        SDL3.SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 1);
        var context = hidden is null ? null : SDL3.SDL_GL_CreateContext(hidden);
        SDL3.SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 0);
        window.MakeCurrent();
        if (context is not null)
            return new(hidden, context);
        SDL3.SDL_DestroyWindow(hidden);
        return null;
    }

    /// <summary>Uploads an image and returns its texture; none when the window is closing or the upload isn't possible.</summary>
    public Task<GpuTexture?> Upload(Texture texture, UnpackedPicture picture)
    {
        var done = new TaskCompletionSource<GpuTexture?>();
        lock (_waiting)
        {
            if (_waiting.IsAddingCompleted)
                done.SetResult(null);
            else
                _waiting.Add(() => done.SetResult(SDL3.SDL_GL_GetCurrentContext() is null ? null : Make(texture, picture)));
        }
        return done.Task;
    }

    public void Dispose()
    {
        lock (_waiting)
            _waiting.CompleteAdding();
        _thread.Join();
        SDL3.SDL_GL_DestroyContext(_context);
        SDL3.SDL_DestroyWindow(_window);
    }

    private static GpuTexture Make(Texture texture, UnpackedPicture picture)
    {
        var made = new GpuTexture(texture, picture.Pixels.All, picture.MipLevels is { } levels ? levels.All : default);
        // The main thread's context must not use the texture before that.
        GL.Finish();
        return made;
    }

    private void Work()
    {
        SDL3.SDL_GL_MakeCurrent(_window, _context);
        foreach (var upload in _waiting.GetConsumingEnumerable())
            upload();
        SDL3.SDL_GL_MakeCurrent(_window, null);
    }
}
