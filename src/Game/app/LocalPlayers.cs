using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

/// <summary>What each player of this machine owns, as the scripts write it: a file for each.</summary>
public static class LocalPlayers
{
    /// <summary>What was written last, or none.</summary>
    public static string? Read(string name) => KeptFile.Read(PathOf(name), static text =>
    {
        using var _ = JsonDocument.Parse(text);
        return text;
    });

    public static void Write(string name, string text) => KeptFile.Write(PathOf(name), text);

    // A name may hold anything, a file's name may not.
    private static string PathOf(string name) =>
        Path.Combine(Folders.Persistent, "players", Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(name)).AsSpan(0, 12)) + ".json");
}
