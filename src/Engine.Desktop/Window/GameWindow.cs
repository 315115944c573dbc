using System.Diagnostics;
using SDL;

namespace Engine.Desktop;

/// <summary>The window: shows what the engine holds, hands it the player's input, and runs its frames.</summary>
public sealed class GameWindow : IDisposable
{
    private const string FullScreen = "FullScreen";

    private readonly SystemWindow window;
    private readonly GraphicsDevice device;
    private readonly SoundDevice? sound;
    private readonly WindowInput input;
    private readonly LetterInput letters;
    private readonly FramePacer? pacer;
    private readonly Action draw;
    private readonly bool remembersFullScreen;
    private bool isFullScreen;
    private bool isPointerLocked;
    private bool isMinimized;

    /// <exception cref="InvalidOperationException">The game can't be shown here; the message says why.</exception>
    public GameWindow(WindowOptions options, bool hasSound = true)
    {
        var hasFonts = Task.Run(static () => Fonts.AreThere);
        SDL3.SDL_SetAppMetadata(options.Title, Platform.Version, options.Title.ToLowerInvariant());
        // The click that brings the window to the front reaches the game, and text fields show an input method's unfinished words.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        SDL3.SDL_SetHint(SDL3.SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        InputMethods.Prepare();
        // Never shut down: a virtual screen restarts when its last client disconnects, just when the next window would open.
        if (!SDL3.SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException("There is no screen to show the game on. Without one, start it under xvfb-run.");
        if (!hasFonts.Result)
            EndWithoutFonts(options);
        window = new(options);
        device = new();
        sound = hasSound ? new() : null;
        input = new(window);
        letters = new(window);
        draw = Draw;
        pacer = options.IsPaced ? new() : null;
        Platform.ReadClipboard = static () => SDL3.SDL_GetClipboardText() ?? "";
        Platform.WriteClipboard = static text => SDL3.SDL_SetClipboardText(text);
        remembersFullScreen = options.Width == 0;
        if (remembersFullScreen)
        {
            Screen.IsFullScreen = Preferences.GetInt(FullScreen) == 1;
            Screen.FullHeight = window.FullHeight;
        }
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
    /// <param name="takesInput">Off when a rehearsal drives the pointer and the keys.</param>
    /// <param name="isShown">Off for frames that needn't be drawn.</param>
    public void Frame(double elapsed, bool takesInput = true, bool isShown = true)
    {
        Hear(takesInput);
        Refresh();
        // After a failure the frame must still be drawn, with the page that reports it.
        Guard.Run(GameLoop.Frame, elapsed);
        letters.Refresh();
        if (isMinimized || !isShown)
            return;
        Guard.Run(draw);
        Show();
    }

    /// <summary>Draws without showing it: for pictures of the frame and for measurements.</summary>
    public void Draw() => device.DrawFrame();

    /// <summary>Brings what was drawn onto the screen.</summary>
    public void Show() => window.Show();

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
        window.Dispose();
    }

    private static void EndWithoutFonts(WindowOptions options)
    {
        const string message = "This computer has no fonts, so the game could not say a word.\nPlease install Noto Sans and Noto Sans CJK, and start again.";
        if (options.IsPaced)
            PlainMessage.Show(options.Title, message);
        throw new InvalidOperationException(message);
    }

    private unsafe void Hear(bool takesInput)
    {
        SDL_Event happened;
        while (SDL3.SDL_PollEvent(&happened))
        {
            if (takesInput)
                input.Hear(happened);
            switch (happened.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                    GameLoop.Quit();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    GameLoop.LoseFocus();
                    break;
                // The system has its own ways there, too.
                case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN or SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                    isFullScreen = Screen.IsFullScreen = happened.Type == SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN;
                    if (remembersFullScreen)
                        Preferences.Set(FullScreen, isFullScreen ? 1 : 0);
                    break;
            }
        }
    }

    private void Refresh()
    {
        if (isFullScreen != Screen.IsFullScreen)
            window.SetFullScreen(isFullScreen = Screen.IsFullScreen);
        if (isPointerLocked != Input.IsPointerLocked)
            window.LockPointer(isPointerLocked = Input.IsPointerLocked);
        var (width, height) = window.PixelSize;
        Screen.WindowIs(width, height);
        var minimized = window.IsMinimized;
        if (minimized == isMinimized)
            return;
        isMinimized = minimized;
        GameLoop.Pause(minimized);
    }
}
