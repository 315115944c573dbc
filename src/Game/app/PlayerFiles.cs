using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

/// <summary>Players' saves in a folder: a JSON file for each name.</summary>
public sealed class PlayerFiles(string folder)
{
    /// <summary>The latest save, or none.</summary>
    public string? Read(string name) => KeptFile.Read(PathOf(name), static text =>
    {
        using var _ = JsonDocument.Parse(text);
        return text;
    });

    public bool Write(string name, string text) => KeptFile.Write(PathOf(name), text);

    /// <summary>Hashes the name, since it may contain characters that file names can't.</summary>
    public string PathOf(string name) => Path.Combine(folder, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(name)).AsSpan(0, 12)) + ".json");
}
