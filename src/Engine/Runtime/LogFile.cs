namespace Engine;

/// <summary>Writes the log to a file; the log of the previous run is kept beside it.</summary>
public static class LogFile
{
    private static readonly Lock Gate = new();
    private static StreamWriter? _writer;

    public static string Path => Folders.Persistent + "/log.txt";

    /// <summary>Starts to write. If the folder isn't writable, the log only goes to the terminal.</summary>
    public static void Begin()
    {
        try
        {
            Directory.CreateDirectory(Folders.Persistent);
            if (File.Exists(Path))
                File.Move(Path, Folders.Persistent + "/log-before.txt", overwrite: true);
            // The next start may rename it while this process still waits for its last request.
            _writer = new StreamWriter(File.Open(Path, FileMode.Create, FileAccess.Write, FileShare.Read | FileShare.Delete)) { AutoFlush = true };
            Log.Written += Write;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"There is no log file: {failure.Message}");
        }
    }

    private static void Write(string text, string stack, LogType type)
    {
        lock (Gate)
        {
            try
            {
                _writer?.WriteLine($"{DateTime.Now:HH:mm:ss.fff} {type}: {(type == LogType.Exception ? stack : text)}");
            }
            catch (IOException)
            {
                // A full disk must not stop the game.
                _writer = null;
            }
        }
    }
}
