using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Makes sure that Linux's input methods can hand over what they write.</summary>
internal static partial class InputMethods
{
    private const int OfLetters = 0;
    private const int LetterSet = 14;

    /// <summary>Must come before the first window. Where the system's language is not installed, its letters would be plain ASCII, and the first Chinese one would end the program.</summary>
    public static void Prepare()
    {
        if (!OperatingSystem.IsLinux())
            return;
        if (SetLocale(OfLetters, "") == 0 || Marshal.PtrToStringUTF8(Tell(LetterSet)) != "UTF-8")
            SetVariable("LC_ALL", "C.UTF-8", 1);
    }

    [LibraryImport("libc", EntryPoint = "setlocale", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint SetLocale(int category, string name);

    [LibraryImport("libc", EntryPoint = "nl_langinfo")]
    private static partial nint Tell(int what);

    // The runtime's own variables never reach native code.
    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int replaces);
}
