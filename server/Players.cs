using System.Text.Json.Nodes;

namespace Lanternline.Server;

/// <summary>What each player owns, as the game writes it: a file for each.</summary>
public sealed class Players(string folder)
{
    private readonly PlayerFiles files = new(Path.Combine(folder, "players"));

    /// <summary>None for a player who has never played.</summary>
    public JsonObject? Read(string name) => files.Read(name) is { } text ? JsonNode.Parse(text) as JsonObject : null;

    public bool Write(string name, JsonObject owned) => files.Write(name, owned.ToJsonString());
}
