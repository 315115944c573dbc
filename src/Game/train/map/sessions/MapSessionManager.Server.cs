using System.Text.Json;

namespace R.MapEvent;

// Flags that are stored on the server.
public partial class MapSessionManager
{
    /// <summary>The event that waits for the server's answer.</summary>
    private MapEventProtocol? _waitingMapEvent;

    public void SetFlagToServer(MapEventProtocol mapEvent)
    {
        _waitingMapEvent?.Recycle();
        _waitingMapEvent = mapEvent;
        Lua.MapEventSetFlag?.Invoke(mapEvent.sid, mapEvent.ca.id);
    }

    public void GetGroup(MapEventProtocol mapEvent) => Lua.MapEventGetGroup?.Invoke(mapEvent.sid, mapEvent.group);

    /// <summary>Handles the server's answer; only one with the id of the waiting event ends it.</summary>
    public void ProtocolCallback(int sid, string method, string json)
    {
        if (_waitingMapEvent is not { } waiting)
            return;
        // If the answer can't be read, the event goes on waiting.
        var answer = waiting.sid == sid ? Read(json) : null;
        _waitingMapEvent = null;
        if (waiting.sid == sid)
            waiting.onEnd?.Invoke(waiting, answer);
        waiting.Recycle();
    }

    private static object? Read(string json)
    {
        using var answer = JsonDocument.Parse(json);
        return Plain(answer.RootElement);
    }

    /// <summary>Converts JSON into what scripts can use: numbers, texts, booleans, lists and tables.</summary>
    private static object? Plain(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.Object => value.EnumerateObject().ToDictionary(entry => entry.Name, entry => Plain(entry.Value)),
        JsonValueKind.Array => value.EnumerateArray().Select(Plain).ToList(),
        JsonValueKind.String => value.GetString(),
        JsonValueKind.Number when value.TryGetInt32(out var whole) => whole,
        JsonValueKind.Number => value.GetDouble(),
        JsonValueKind.True or JsonValueKind.False => value.GetBoolean(),
        _ => null,
    };
}
