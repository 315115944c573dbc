using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Asks whether there is a screen to draw on: the drawing library would end the whole program without one.</summary>
internal static partial class DisplayCheck
{
    public static bool IsThere()
    {
        if (!OperatingSystem.IsLinux())
            return true;
        var display = XOpenDisplay(0);
        if (display != 0)
            XCloseDisplay(display);
        return display != 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
