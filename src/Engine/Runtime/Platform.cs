using System.Diagnostics;
using System.Globalization;
using System.Net.NetworkInformation;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What the machine and its system offer besides a window.</summary>
public static partial class Platform
{
    private static string _clipboard = "";

    /// <summary>The window sets these two to use the system's clipboard.</summary>
    public static Func<string> ReadClipboard { get; set; } = () => _clipboard;

    public static Action<string> WriteClipboard { get; set; } = text => _clipboard = text;

    public static string Clipboard { get => ReadClipboard(); set => WriteClipboard(value); }

    /// <summary>The program's version, such as "0.1.0".</summary>
    public static string Version { get; } =
        typeof(Platform).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion.Split('+')[0] ?? "0";

    /// <summary>The game's name, which is also that of its window and of the folder with the players' saves: Product in Directory.Build.props.</summary>
    public static string Product { get; } = typeof(Platform).Assembly.GetCustomAttribute<AssemblyProductAttribute>()!.Product;

    /// <summary>All memory of the machine.</summary>
    public static int MemoryMegabytes { get; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>Whether the player's system language is Chinese.</summary>
    public static bool SpeaksChinese { get; set; } = SystemLanguage().StartsWith("zh", StringComparison.OrdinalIgnoreCase);

    /// <summary>Off in unattended runs, so that no other program is opened.</summary>
    public static bool OpensPrograms { get; set; } = true;

    /// <summary>Whether the developers' tools are enabled; they aren't in the players' build.</summary>
    public static bool HasTools { get; set; } = Environment.GetEnvironmentVariable("LANTERNLINE_TOOLS") == "1";

    public static bool HasNetwork => NetworkInterface.GetIsNetworkAvailable();

    /// <summary>Opens a web page in the browser; anything but an absolute http or https address is refused.</summary>
    public static bool OpenPage(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https")
            return Start(uri.AbsoluteUri);
        Log.Warning($"Only web pages can be opened, not '{address}'.");
        return false;
    }

    /// <summary>Opens one of the game's own files with the program that the system has for it.</summary>
    public static bool OpenFile(string path) => File.Exists(path) && Start(Path.GetFullPath(path));

    // The program runs in the invariant culture; the player's is still in the environment.
    private static string SystemLanguage()
    {
        foreach (var name in new[] { "LANGUAGE", "LC_ALL", "LC_MESSAGES", "LANG" })
            if (Environment.GetEnvironmentVariable(name) is { Length: > 0 } language)
                return language;
        return OperatingSystem.IsWindows() ? WindowsLanguage() : CultureInfo.InstalledUICulture.Name;
    }

    // On Windows, the culture follows the format of dates, not the language of the display. The lower ten bits of that are 4 for all kinds of Chinese.
    private static string WindowsLanguage() => (GetUserDefaultUILanguage() & 0x3ff) == 4 ? "zh" : "";

    [LibraryImport("kernel32")]
    private static partial ushort GetUserDefaultUILanguage();

    private static bool Start(string target)
    {
        if (!OpensPrograms)
            return false;
        try
        {
            using var process = Process.Start(new ProcessStartInfo(target) { UseShellExecute = true });
            return true;
        }
        catch (Exception failure) when (failure is InvalidOperationException or System.ComponentModel.Win32Exception)
        {
            Log.Warning($"'{target}' can't be opened: {failure.Message}");
            return false;
        }
    }
}
