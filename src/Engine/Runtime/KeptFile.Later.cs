using System.Collections.Concurrent;

namespace Engine;

// What the disk has refused: it counts as written, and is tried again until it is.
public static partial class KeptFile
{
    /// <summary>Seconds between two tries.</summary>
    private const double Pause = 10;

    private static readonly ConcurrentDictionary<string, string> Waiting = new();
    private static double nextTry;

    /// <summary>Whether something isn't on the disk yet that should be.</summary>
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

    /// <summary>Tries again what has waited for a while.</summary>
    /// <param name="isLast">There is no later.</param>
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
