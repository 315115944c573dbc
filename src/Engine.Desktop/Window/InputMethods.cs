using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Makes sure that Linux's input methods can send text.</summary>
internal static partial class InputMethods
{
    private const int CharacterCategory = 0;
    private const int CharacterSet = 14;

    /// <summary>Must be called before the first window is created. If the system's locale isn't installed, texts would be ASCII, and the first Chinese character would crash the program.</summary>
    public static void Prepare()
    {
        if (!OperatingSystem.IsLinux())
            return;
        if (SetLocale(CharacterCategory, "") == 0 || Marshal.PtrToStringUTF8(GetLocaleInfo(CharacterSet)) != "UTF-8")
            SetVariable("LC_ALL", "C.UTF-8", 1);
    }

    [LibraryImport("libc", EntryPoint = "setlocale", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint SetLocale(int category, string name);

    [LibraryImport("libc", EntryPoint = "nl_langinfo")]
    private static partial nint GetLocaleInfo(int what);

    // The runtime keeps its own copy of the environment, which native code doesn't see.
    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int replaces);
}
