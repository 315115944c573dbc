namespace Engine;

/// <summary>Keeps the folder that the game writes to for one program: two would overwrite each other's files.</summary>
public static class FolderHold
{
    // The numbers that Windows, Linux and macOS have for a file that another program holds.
    private static readonly int[] Busy = [32, 33, 11, 35];

    private static FileStream? _hold;

    /// <summary>Whether another program held the folder when this one last tried to take it.</summary>
    public static bool IsElsewhere { get; private set; }

    /// <summary>Takes the folder until the program ends, however it ends.</summary>
    /// <returns>False while another program has it.</returns>
    public static bool Take()
    {
        try
        {
            // What lies in there is the player's own, and a computer may have several users.
            if (OperatingSystem.IsWindows())
                Directory.CreateDirectory(Folders.Persistent);
            else
                Directory.CreateDirectory(Folders.Persistent, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
            _hold ??= new(Path.Combine(Folders.Persistent, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            IsElsewhere = false;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // A folder that can't be written to is reported at the first write.
            IsElsewhere = failure is IOException && Busy.Contains(failure.HResult & 0xffff);
        }
        return !IsElsewhere;
    }

    internal static void Reset()
    {
        _hold?.Dispose();
        _hold = null;
        IsElsewhere = false;
    }
}
