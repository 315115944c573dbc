using System.Security.Cryptography;
using System.Text;

/// <summary>What each player of this machine owns, as the scripts write it: a file for each.</summary>
public static class LocalPlayers
{
    /// <summary>What was written last, or none.</summary>
    public static string? Read(string name) => File.Exists(PathOf(name)) ? File.ReadAllText(PathOf(name)) : null;

    public static void Write(string name, string text)
    {
        var path = PathOf(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path + ".new", text);
        File.Move(path + ".new", path, overwrite: true);
    }

    // A name may hold anything, a file's name may not.
    private static string PathOf(string name) =>
        Path.Combine(Folders.Persistent, "players", Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(name)).AsSpan(0, 12)) + ".json");
}
