using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Asks whether there is a screen to draw on: the drawing library would end the whole program without one.</summary>
internal static partial class DisplayCheck
{
    // Never closed: a virtual screen starts anew when its last user leaves, and the window would come just then.
    private static nint display;

    public static bool IsThere()
    {
        if (OperatingSystem.IsLinux() && display == 0)
            display = XOpenDisplay(0);
        return !OperatingSystem.IsLinux() || display != 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);
}
