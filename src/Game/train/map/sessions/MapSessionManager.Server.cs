namespace R.MapEvent;

// Flags that the server keeps.
public partial class MapSessionManager
{
    /// <summary>What waits for the server's answer.</summary>
    private MapEventProtocol? waitingMapEvent;

    public void SetFlagToServer(MapEventProtocol mapEvent)
    {
        waitingMapEvent?.Recycle();
        waitingMapEvent = mapEvent;
        Lua.MapEventSetFlag?.Invoke(mapEvent.sid, mapEvent.ca.id);
    }

    public void GetGroup(MapEventProtocol mapEvent) => Lua.MapEventGetGroup?.Invoke(mapEvent.sid, mapEvent.group);

    /// <summary>Takes the server's answer; one that comes too late ends nothing.</summary>
    public void ProtocolCallback(int sid, string method, string json)
    {
        if (waitingMapEvent is not { } waiting)
            return;
        waitingMapEvent = null;
        if (waiting.sid == sid)
            waiting.onEnd?.Invoke(waiting, System.Text.Json.JsonSerializer.Deserialize<Dictionary<string, object?>>(json));
        waiting.Recycle();
    }
}
