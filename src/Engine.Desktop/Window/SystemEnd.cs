using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;

namespace Engine.Desktop;

/// <summary>Closes the game as the window's button does when the computer shuts down, the player logs out, or the terminal is closed or gets a Ctrl+C.</summary>
internal static unsafe partial class SystemEnd
{
    private const int WindowProcedure = -4;
    private const uint SessionEnds = 0x16;

    /// <summary>Milliseconds that the closing work may take before another signal ends it.</summary>
    private const int Patience = 2000;

    // A registration that nothing refers to would end.
    private static readonly List<PosixSignalRegistration> Signals = [];

    private static nint _usualProcedure;
    private static long? _firstSignal;

    public static void Watch(SystemWindow window)
    {
        Signals.Add(PosixSignalRegistration.Create(PosixSignal.SIGINT, Close));
        if (OperatingSystem.IsWindows())
        {
            var handle = SDL3.SDL_GetPointerProperty(SDL3.SDL_GetWindowProperties(window.Handle), SDL3.SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0);
            _usualProcedure = SetWindowLong(handle, WindowProcedure, (nint)(delegate* unmanaged<nint, uint, nint, nint, nint>)&Receive);
            return;
        }
        Signals.Add(PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close));
        Signals.Add(PosixSignalRegistration.Create(PosixSignal.SIGHUP, Close));
        if (SDL3.SDL_GetPointerProperty(SDL3.SDL_GetWindowProperties(window.Handle), SDL3.SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0) != 0)
            SetDisplayLost(&LoseDisplay);
    }

    // A logout sends two signals, and people press Ctrl+C twice, which mustn't interrupt the closing work. A later one ends a game that hangs.
    private static void Close(PosixSignalContext signal)
    {
        _firstSignal ??= Environment.TickCount64;
        signal.Cancel = Environment.TickCount64 - _firstSignal < Patience;
        // Writing to a terminal that is gone would throw at the next line of the log.
        if (signal.Signal == PosixSignal.SIGHUP)
        {
            Console.SetOut(TextWriter.Null);
            Console.SetError(TextWriter.Null);
        }
        MainThread.Post(GameLoop.Quit);
    }

    [UnmanagedCallersOnly]
    private static nint Receive(nint window, uint message, nint first, nint second)
    {
        if (message == SessionEnds && first != 0)
        {
            // Windows kills the program as soon as this message is answered.
            GameLoop.ShutDown();
            Environment.Exit(0);
        }
        return CallWindowProcedure(_usualProcedure, window, message, first, second);
    }

    // Desktops on X11 log out by ending the display, and its library ends the program as soon as this returns.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int LoseDisplay(nint display)
    {
        // Other threads can't do the closing work, and hardly ever use the display.
        if (MainThread.IsHere)
        {
            GameLoop.ShutDown();
            Environment.Exit(0);
        }
        return 0;
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XSetIOErrorHandler")]
    private static partial nint SetDisplayLost(delegate* unmanaged[Cdecl]<nint, int> handler);

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLong(nint window, int place, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProcedure(nint procedure, nint window, uint message, nint first, nint second);
}
