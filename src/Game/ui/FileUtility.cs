namespace Plume;

/// <summary>File operations for scripts.</summary>
public static class FileUtility
{
    /// <summary>Creates the folder if it is missing. Returns whether it exists afterwards.</summary>
    public static bool CheckDirectory(string url)
    {
        try
        {
            Directory.CreateDirectory(url);
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException)
        {
            return false;
        }
    }

    public static string ReadAllText(string path) => File.ReadAllText(path);
}
