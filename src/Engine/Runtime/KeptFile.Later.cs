using System.Collections.Concurrent;

namespace Engine;

// Texts that couldn't be written: they count as written, and are tried again until they are.
public static partial class KeptFile
{
    /// <summary>Seconds between two tries.</summary>
    private const double Pause = 10;

    private static readonly ConcurrentDictionary<string, string> Waiting = new();
    private static double nextTry;

    /// <summary>Whether a text still has to be written.</summary>
    public static bool IsWaiting => !Waiting.IsEmpty;

    /// <summary>Writes a text now, or else as soon as the disk takes it; reading gives it in any case.</summary>
    public static void WriteSurely(string path, string text)
    {
        Waiting[path] = text;
        TryToWrite(path, text);
    }

    public static void Delete(string path)
    {
        Waiting.TryRemove(path, out _);
        File.Delete(path);
    }

    /// <summary>Tries again to write the waiting texts, after a pause.</summary>
    /// <param name="isLast">Tries at once, since the program ends.</param>
    internal static void WriteWaiting(bool isLast = false)
    {
        if (Waiting.IsEmpty || Clock.RealNow < nextTry && !isLast)
            return;
        foreach (var (path, text) in Waiting)
            TryToWrite(path, text);
    }

    private static void TryToWrite(string path, string text)
    {
        if (Write(path, text))
            Waiting.TryRemove(path, out _);
        else
            nextTry = Clock.RealNow + Pause;
    }
}
