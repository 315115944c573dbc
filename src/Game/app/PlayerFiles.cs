using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

/// <summary>Players' belongings in a folder: a JSON file for each name.</summary>
public sealed class PlayerFiles(string folder)
{
    /// <summary>What was written last, or none.</summary>
    public string? Read(string name) => KeptFile.Read(PathOf(name), static text =>
    {
        using var _ = JsonDocument.Parse(text);
        return text;
    });

    public bool Write(string name, string text) => KeptFile.Write(PathOf(name), text);

    /// <summary>A name may hold anything, a file's name may not.</summary>
    public string PathOf(string name) => Path.Combine(folder, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(name)).AsSpan(0, 12)) + ".json");
}
