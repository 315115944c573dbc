using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

/// <summary>The saves of the players on this machine, as the scripts write them.</summary>
public static class LocalPlayers
{
    /// <summary>The latest save, or none. If it is damaged or was deleted, the backup from the start of the last session.</summary>
    public static string? Read(string name)
    {
        var path = PathOf(name);
        return ReadFile(path) ?? ReadFile(BeforeVisit(path));
    }

    /// <summary>Reads a player's save for a new session, and keeps a backup of it until the next session starts.</summary>
    public static string? ReadForVisit(string name)
    {
        if (Read(name) is not { } text)
            return null;
        KeptFile.WriteSurely(BeforeVisit(PathOf(name)), () => text);
        return text;
    }

    /// <summary>Saves a player's data at the end of the frame; while the disk is full, writing is retried.</summary>
    public static void Write(string name, Func<string> text) => KeptFile.WriteSurely(PathOf(name), text);

    public static void Forget(string name) => KeptFile.Delete(PathOf(name));

    /// <summary>Backs up a player's damaged data before scripts replace the parts that they can't read.</summary>
    /// <param name="text">Data from a server, which has no file here.</param>
    public static void PutAside(string name, string text) => KeptFile.PutAside(PathOf(name), "parts of it make no sense.", text);

    // The name is hashed, since it may contain characters that file names can't.
    private static string PathOf(string name) =>
        Path.Combine(Folders.Persistent, "players", Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(name)).AsSpan(0, 12)) + ".json");

    private static string BeforeVisit(string path) => path + ".before";

    private static string? ReadFile(string path) => KeptFile.Read(path, static text =>
    {
        using var document = JsonDocument.Parse(text);
        Check(document.RootElement);
        // Half an emoji can't be read, and a number such as 1e999 would be infinite, which can't be written again.
        LuaJson.Encode(LuaJson.Decode(text));
        return text;
    });

    // Scripts would fail on anything else at every start.
    private static void Check(JsonElement player)
    {
        foreach (var thing in Part(player, "items").EnumerateObject())
            thing.Value.GetDouble();
        foreach (var person in Part(player, "roles").EnumerateObject())
            person.Value.GetProperty("lv").GetDouble();
        player.GetProperty("lv").GetDouble();
        // A later version may have more stations and errands than this one.
        player.GetProperty("station").GetDouble();
        Part(player, "errand").GetProperty("id").GetDouble();
    }

    private static JsonElement Part(JsonElement player, string name) => player.GetProperty(name) is { ValueKind: JsonValueKind.Object } part ? part
        : throw new InvalidDataException($"'{name}' is no list.");
}
