/// <summary>What the player does at places on the map, one thing inside another.</summary>
public class MapSessionManager : ManagerBase
{
    /// <summary>What has happened in the session so far.</summary>
    public as3.AS3DynamicObject sessionFlagObj = new();

    /// <summary>Takes the server's answer to a session.</summary>
    public void ProtocolCallback(int sid, string method, string json) { }
}
