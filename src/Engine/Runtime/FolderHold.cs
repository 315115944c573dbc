namespace Engine;

/// <summary>Locks the folder that the game writes to, since two instances would overwrite each other's files.</summary>
public static class FolderHold
{
    // The error codes of Windows, Linux and macOS for a file that another program has locked.
    private static readonly int[] Busy = [32, 33, 11, 35];

    private static FileStream? _hold;

    /// <summary>Whether another instance had the lock at the last attempt.</summary>
    public static bool IsElsewhere { get; private set; }

    /// <summary>Takes the lock until the program ends, even if it crashes.</summary>
    /// <returns>False while another program has it.</returns>
    public static bool Take()
    {
        var file = Path.Combine(Folders.Persistent, "in-use");
        try
        {
            // The data is private, and a computer may have several users.
            if (OperatingSystem.IsWindows())
                Directory.CreateDirectory(Folders.Persistent);
            else
                Directory.CreateDirectory(Folders.Persistent, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
            // Every user who can read the file can lock it.
            _hold ??= KeptFile.OpenForOwner(file, FileMode.OpenOrCreate, FileShare.None);
            IsElsewhere = false;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // A folder that can't be written to is reported at the first write.
            IsElsewhere = failure is IOException && Busy.Contains(failure.HResult & 0xffff);
        }
        return !IsElsewhere;
    }

    /// <summary>Lets another instance start. This one must have written everything.</summary>
    public static void Release()
    {
        _hold?.Dispose();
        _hold = null;
    }

    internal static void Reset()
    {
        Release();
        IsElsewhere = false;
    }
}
