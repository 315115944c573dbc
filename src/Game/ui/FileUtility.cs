namespace Plume;

/// <summary>Two things that scripts do with files.</summary>
public static class FileUtility
{
    /// <summary>Makes the folder when it is missing and tells whether it is there now.</summary>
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
