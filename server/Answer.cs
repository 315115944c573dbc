using System.Text.Json.Nodes;

namespace Lanternline.Server;

/// <summary>Answers to the game. They are never empty, since the game takes an empty text for no answer.</summary>
public static class Answer
{
    public static JsonObject Ok(params (string Name, JsonNode? Value)[] values)
    {
        var answer = new JsonObject { ["ok"] = true };
        foreach (var (name, value) in values)
            answer[name] = value;
        return answer;
    }

    /// <summary>Also tells the time, by which the game decides when players get the gift of the day.</summary>
    public static JsonObject OkWithTime(params (string Name, JsonNode? Value)[] values) => Ok([.. values, ("time", DateTimeOffset.UtcNow.ToUnixTimeSeconds())]);

    /// <param name="reason">A keyword that the game knows.</param>
    public static JsonObject No(string reason) => new() { ["ok"] = false, ["reason"] = reason };
}
