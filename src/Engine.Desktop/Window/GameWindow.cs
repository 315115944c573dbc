using System.Diagnostics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The window: shows what the engine holds, hands it the player's input, and runs its frames.</summary>
public sealed class GameWindow : IDisposable
{
    private readonly GraphicsDevice device;
    private readonly SoundDevice? sound;
    private readonly WindowInput input = new();
    private readonly FramePacer? pacer;
    private readonly Action draw;
    private bool isFullScreen;
    private bool isMinimized;
    private bool hasFocus;

    /// <exception cref="InvalidOperationException">The game can't be shown here; the message says why.</exception>
    public GameWindow(WindowOptions options, bool hasSound = true)
    {
        if (!DisplayCheck.IsThere())
            throw new InvalidOperationException("There is no screen to show the game on. Without one, start it under xvfb-run.");
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        // Without the flag for high density, window, pointer and picture are all measured in real pixels.
        var flags = ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow;
        Raylib.SetConfigFlags(options.IsPaced ? flags | ConfigFlags.VSyncHint : flags);
        Raylib.InitWindow(Math.Max(options.Width, 1), Math.Max(options.Height, 1), options.Title);
        if (!Raylib.IsWindowReady())
            throw new InvalidOperationException("No window can be opened: is there a screen, and OpenGL 3.3?");
        Raylib.SetExitKey(KeyboardKey.Null);
        if (options.Width == 0)
            FitToMonitor();
        Raylib.SetWindowMinSize(640, 360);
        if (options.Icon is not null)
            SetIcon(options.Icon);
        if (!Fonts.AreThere)
            EndWithoutFonts(options.IsPaced);
        device = new();
        sound = hasSound ? new() : null;
        draw = Draw;
        pacer = options.IsPaced ? new(ReadInput) : null;
        Platform.ReadClipboard = Raylib.GetClipboardText_;
        Platform.WriteClipboard = Raylib.SetClipboardText;
        Refresh();
    }

    /// <summary>How many draw calls the last frame took.</summary>
    public int DrawCalls => device.Calls;

    /// <summary>Runs frames until the game quits or the window is closed.</summary>
    public void Run()
    {
        var last = Stopwatch.GetTimestamp();
        while (!GameLoop.IsQuitting)
        {
            var now = Stopwatch.GetTimestamp();
            Frame(Stopwatch.GetElapsedTime(last, now).TotalSeconds);
            last = now;
            pacer?.Wait();
        }
    }

    /// <summary>One frame: input, the game, the picture.</summary>
    /// <param name="takesInput">Off when somebody else drives the pointer and the keys.</param>
    /// <param name="isShown">Off for frames that nobody will look at.</param>
    public void Frame(double elapsed, bool takesInput = true, bool isShown = true)
    {
        if (takesInput)
            ReadInput();
        else
            Raylib.PollInputEvents();
        if (Raylib.WindowShouldClose())
            GameLoop.Quit();
        Refresh();
        // A failure must still reach the page that tells of it.
        Guard.Run(GameLoop.Frame, elapsed);
        if (isMinimized || !isShown)
            return;
        Guard.Run(draw);
        Raylib.SwapScreenBuffer();
    }

    /// <summary>Draws without showing it: for pictures of the frame and for measurements.</summary>
    public void Draw() => device.DrawFrame();

    /// <summary>Writes what the window shows into a PNG file.</summary>
    public void SaveShot(string path)
    {
        Draw();
        Screenshot.Save(path, Screen.Width, Screen.Height, device.ReadWindow());
    }

    /// <summary>What the window shows: RGBA, the lowest row first.</summary>
    public byte[] ReadPixels()
    {
        Draw();
        return device.ReadWindow();
    }

    public void Dispose()
    {
        sound?.Dispose();
        device.Dispose();
        Raylib.CloseWindow();
    }

    private static void EndWithoutFonts(bool isWatched)
    {
        const string message = "This computer has no fonts, so the game could not say a word.\nPlease install Noto Sans and Noto Sans CJK, and start again.";
        if (isWatched)
            PlainMessage.Show(message);
        Raylib.CloseWindow();
        throw new InvalidOperationException(message);
    }

    private static void FitToMonitor()
    {
        var monitor = Raylib.GetCurrentMonitor();
        var (width, height) = (Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        // Room for the system's bars; a screen without a known size gets the design's.
        var scale = width > 0 ? MathF.Min(1, MathF.Min(width * 0.9f / Screen.DesignWidth, height * 0.86f / Screen.DesignHeight)) : 1;
        if (width >= Screen.DesignWidth * 1.6f)
            scale = width * 0.7f / Screen.DesignWidth;
        var (wide, high) = ((int)(Screen.DesignWidth * scale), (int)(Screen.DesignHeight * scale));
        Raylib.SetWindowSize(wide, high);
        if (width > 0)
            Raylib.SetWindowPosition((width - wide) / 2, (height - high) / 2);
    }

    private static unsafe void SetIcon(byte[] file)
    {
        var image = Raylib.LoadImageFromMemory(".png", file);
        if (image.Width == 0)
            return;
        Raylib.SetWindowIcon(image);
        Raylib.UnloadImage(image);
    }

    // Also between frames: the library forgets a click that begins and ends between two looks.
    private void ReadInput()
    {
        Raylib.PollInputEvents();
        input.Read(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    private void Refresh()
    {
        if (isFullScreen != Screen.IsFullScreen)
        {
            isFullScreen = Screen.IsFullScreen;
            Raylib.ToggleBorderlessWindowed();
        }
        Screen.WindowIs(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        var hadFocus = hasFocus;
        hasFocus = Raylib.IsWindowFocused();
        if (hadFocus && !hasFocus)
            GameLoop.LoseFocus();
        var minimized = Raylib.IsWindowMinimized();
        if (minimized == isMinimized)
            return;
        isMinimized = minimized;
        GameLoop.Pause(minimized);
    }
}
