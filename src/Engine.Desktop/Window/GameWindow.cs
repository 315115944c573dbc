using System.Diagnostics;
using System.Text.RegularExpressions;
using SDL;

namespace Engine.Desktop;

/// <summary>The game's window: runs and draws frames, and passes on the player's input.</summary>
public sealed partial class GameWindow : IDisposable
{
    private const string FullScreen = "FullScreen";

    /// <summary>The most seconds that a frame simulates: the timer may run on while the computer sleeps.</summary>
    private const double LongestFrame = 1;

    /// <summary>
    /// The most seconds that events wait for the system's sound. A sound server that hangs would keep them waiting for half a minute, again and
    /// again. One that only starts slowly is waited for, since SDL may crash when events are read at that moment.
    /// </summary>
    private const double LongestWait = 1;

    private readonly SystemWindow _window;
    private readonly GraphicsDevice _device;
    private readonly WindowInput _input;
    private readonly LetterInput _letters;
    private readonly FramePacer? _pacer;
    private readonly Action _draw;
    private readonly bool _remembersFullScreen;
    private bool _isFullScreen;
    private bool _isPointerLocked;
    private bool _isMinimized;
    private double _lastPoll;

    /// <exception cref="InvalidOperationException">The game can't be shown here; the message says why.</exception>
    public GameWindow(WindowOptions options, bool hasSound = true)
    {
        var fonts = Task.Run(Fonts.Prepare);
        SDL3.SDL_SetAppMetadata(options.Title, Platform.Version, options.Title.ToLowerInvariant());
        // The click that brings the window to the front reaches the game, and text fields show an input method's unfinished words.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        SDL3.SDL_SetHint(SDL3.SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        InputMethods.Prepare();
        // The video system is never shut down: a virtual display restarts when its last client disconnects, and the next window would fail to open.
        if (!SDL3.SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            // The program ends after this, which can crash while another thread still reads fonts.
            Task.WaitAny(fonts);
            throw new InvalidOperationException("There is no screen to show the game on. Without one, start it under xvfb-run.");
        }
        try
        {
            fonts.GetAwaiter().GetResult();
            _window = new(options);
        }
        catch (Exception failure)
        {
            throw new InvalidOperationException(ReportFailure(options, failure.GetBaseException()), failure);
        }
        _device = new(_window);
        if (hasSound)
            SoundDevice.Start();
        _input = new(_window);
        _letters = new(_window);
        _draw = Draw;
        _pacer = options.IsPaced ? new() : null;
        Platform.ReadClipboard = static () => SDL3.SDL_GetClipboardText() ?? "";
        Platform.WriteClipboard = static text => SDL3.SDL_SetClipboardText(text);
        _remembersFullScreen = options.Width == 0;
        if (_remembersFullScreen)
        {
            Screen.IsFullScreen = Preferences.GetInt(FullScreen) == 1;
            Screen.FullHeight = _window.FullHeight;
        }
        Refresh();
    }

    /// <summary>The number of draw calls of the last frame.</summary>
    public int DrawCalls => _device.Calls;

    /// <summary>Runs frames until the game quits or the window is closed.</summary>
    public void Run()
    {
        SystemEnd.Watch(_window);
        var last = Stopwatch.GetTimestamp();
        while (!GameLoop.IsQuitting)
        {
            var now = Stopwatch.GetTimestamp();
            Frame(Math.Min(Stopwatch.GetElapsedTime(last, now).TotalSeconds, LongestFrame));
            last = now;
            _pacer?.Wait();
        }
    }

    /// <summary>Runs one frame: input, game logic, drawing.</summary>
    /// <param name="takesInput">False when a rehearsal simulates the pointer and the keyboard.</param>
    /// <param name="isShown">False for frames that needn't be drawn.</param>
    public void Frame(double elapsed, bool takesInput = true, bool isShown = true)
    {
        // Events may come a few frames late, but no frame may wait for the system's sound.
        var isFree = SoundDevice.Gate.TryEnter();
        if (isFree || Clock.RealNow > _lastPoll + LongestWait)
            PollEvents(takesInput);
        if (isFree)
        {
            _lastPoll = Clock.RealNow;
            SoundDevice.Gate.Exit();
        }
        Refresh(takesInput);
        // After an error, the frame must still be drawn, since it shows the error page.
        Guard.Run(GameLoop.Frame, elapsed);
        _letters.Refresh();
        GraphicsDevice.FreeUnloaded();
        if (!Screen.IsSeen || !isShown)
            return;
        Guard.Run(_draw);
        Show();
    }

    /// <summary>Draws the frame without presenting it, for screenshots and measurements.</summary>
    public void Draw() => _device.DrawFrame();

    /// <summary>Presents the frame that was drawn.</summary>
    public void Show() => _window.Show();

    /// <summary>Saves a screenshot as a PNG file.</summary>
    public void SaveShot(string path)
    {
        Draw();
        Screenshot.Save(path, Screen.Width, Screen.Height, _device.ReadWindow());
    }

    public void Dispose()
    {
        _device.Dispose();
        _window.Dispose();
    }

    /// <summary>Reports why the game can't start, in a message box as well, since players may have no terminal.</summary>
    private static string ReportFailure(WindowOptions options, Exception failure)
    {
        // The rest of the system's message only lists the places where it has searched.
        var library = failure is DllNotFoundException ? MissingLibrary().Match(failure.Message) : Match.Empty;
        var message = library.Success ? $"This computer lacks the library {library.Value}, which the game needs." : failure.Message;
        if (options.IsPaced)
            PlainMessage.Show(options.Title, message);
        return message;
    }

    private unsafe void PollEvents(bool takesInput)
    {
        SDL_Event happened;
        while (SDL3.SDL_PollEvent(&happened))
        {
            if (takesInput)
                _input.Handle(happened);
            switch (happened.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                    GameLoop.Quit();
                    break;
                // The screen stays on for a player who only watches, but not for one who has left the game.
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                    SDL3.SDL_DisableScreenSaver();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    SDL3.SDL_EnableScreenSaver();
                    GameLoop.LoseFocus();
                    break;
                // The player can also change to full screen with the system's own controls.
                case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN or SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                    _isFullScreen = Screen.IsFullScreen = happened.Type == SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN;
                    if (_remembersFullScreen)
                        Preferences.Set(FullScreen, _isFullScreen ? 1 : 0);
                    break;
            }
        }
    }

    private void Refresh(bool isWatched = true)
    {
        if (_isFullScreen != Screen.IsFullScreen)
            _window.SetFullScreen(_isFullScreen = Screen.IsFullScreen);
        if (_isPointerLocked != Input.IsPointerLocked)
            _window.LockPointer(_isPointerLocked = Input.IsPointerLocked);
        var (width, height) = _window.PixelSize;
        // A rehearsal also goes on in a hidden window.
        var minimized = isWatched && _window.IsMinimized;
        Screen.WindowIs(width, height, isSeen: !isWatched || !minimized && !_window.IsCovered);
        if (minimized == _isMinimized)
            return;
        _isMinimized = minimized;
        AudioOutput.MasterGain = minimized ? 0 : 1;
        GameLoop.Pause(minimized);
    }

    [GeneratedRegex(@"[^\s/]+(?=: cannot open shared object file)")]
    private static partial Regex MissingLibrary();
}
