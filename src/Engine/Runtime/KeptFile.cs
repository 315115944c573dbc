using System.Collections.Concurrent;
using System.Text;

namespace Engine;

/// <summary>Files that must not be lost: a new version replaces the old one only when it is complete, and damaged files are kept.</summary>
public static partial class KeptFile
{
    private const int PatientTries = 100;
    private const int PatientPause = 20;

    // The files whose failure was reported, and whether they contain something that couldn't be copied.
    private static readonly ConcurrentDictionary<string, bool> Reported = new();

    // Whether a file was missing when it was read. If it exists when it is written, its disk has been connected in the meantime.
    private static readonly ConcurrentDictionary<string, bool> Missing = new();

    /// <summary>Failures to show to the player: the path of a damaged file's copy, or that of a file that can't be written.</summary>
    public static ConcurrentQueue<(string Path, bool IsDamaged)> Troubles { get; } = new();

    /// <returns>Whether the text is on the disk; if not, the old file still is.</returns>
    public static bool Write(string path, string text)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using (var stream = OpenForOwner(path + ".new", FileMode.Create))
            {
                stream.Write(Encoding.UTF8.GetBytes(text));
                stream.Flush(flushToDisk: true);
            }
            if (Missing.TryRemove(path, out var wasMissing) && wasMissing && File.Exists(path))
            {
                Reported.TryRemove(path, out _);
                PutAside(path, "it was missing when it was read.");
            }
            if (Reported.GetValueOrDefault(path) && File.Exists(path))
                Replace(PlaceForCopy(path), path);
            Replace(path, path + ".new");
            Reported.TryRemove(path, out _);
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Report(path, null, $"{path} can't be written: {failure.Message}");
            return false;
        }
    }

    /// <summary>Opens a file for writing. A new one can be read by its owner only, since a computer may have several users.</summary>
    public static FileStream OpenForOwner(string path, FileMode mode, FileShare share = FileShare.Read)
    {
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write, Share = share };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new(path, options);
    }

    /// <summary>Replaces a file by another one on the same disk.</summary>
    public static void Replace(string path, string by) => Patiently(path, () =>
    {
        File.Move(by, path, overwrite: true);
        return true;
    });

    /// <summary>Parses a file; none when it is missing or damaged. A damaged one is copied to a name that ends in ".damaged".</summary>
    /// <param name="read">Throws when the text is invalid.</param>
    public static T? Read<T>(string path, Func<string, T> read) where T : class
    {
        if (!Waiting.ContainsKey(path) && (Missing[path] = !File.Exists(path)))
            return null;
        try
        {
            return read(Waiting.GetValueOrDefault(path)?.Text ?? Patiently(path, () => File.ReadAllText(path)));
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            PutAside(path, failure.Message);
            return null;
        }
    }

    /// <summary>Keeps a copy of a damaged file, and tells the player where it is. The file itself may then be overwritten.</summary>
    /// <param name="text">The damaged text, if there is no file.</param>
    public static void PutAside(string path, string reason, string text = "")
    {
        var copy = PlaceForCopy(path);
        Report(path, copy, $"{path} is damaged: {reason}");
        if (!File.Exists(path))
            Write(copy, text);
        else if (!File.Exists(copy))
            Copy(path, copy);
    }

    internal static void Reset()
    {
        Task.WaitAny(_writing);
        Reported.Clear();
        Missing.Clear();
        Troubles.Clear();
        Waiting.Clear();
        IsStuck = false;
        _nextTry = 0;
    }

    // Virus scanners and backups hold files for a moment. The main thread may be waiting, so a file that stays held delays it only once.
    private static T Patiently<T>(string path, Func<T> act)
    {
        for (var tries = 0; ; tries++)
            try
            {
                return act();
            }
            catch (Exception failure) when (tries < PatientTries && failure is IOException or UnauthorizedAccessException && !Reported.ContainsKey(path))
            {
                Thread.Sleep(PatientPause);
            }
    }

    private static void Report(string path, string? copy, string message)
    {
        // Files are written on another thread.
        if (!Reported.TryAdd(path, false))
            return;
        Troubles.Enqueue((copy ?? path, copy is not null));
        Log.Error(message);
    }

    // The next write would overwrite the file, and with it what could still be recovered.
    private static void Copy(string path, string place)
    {
        try
        {
            File.Copy(path, place);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"No copy of {path} could be made: {failure.Message}");
            Reported[path] = true;
            // Half a copy would take the file's place, and the rest of a full disk.
            Discard(place);
        }
    }

    // The first copy stays: it may be all that is left of a save, and a disk that was connected too late once will be so again.
    private static string PlaceForCopy(string path)
    {
        var (first, time) = (path + ".damaged", File.Exists(path) ? File.GetLastWriteTimeUtc(path) : DateTime.UtcNow);
        return !File.Exists(first) || File.GetLastWriteTimeUtc(first) == time ? first : $"{path}.{time:yyyyMMddHHmmss}.damaged";
    }
}
