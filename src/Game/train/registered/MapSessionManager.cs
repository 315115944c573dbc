/// <summary>What the player does at places on the map, one thing inside another.</summary>
public class MapSessionManager : ManagerBase
{
    /// <summary>Takes the server's answer to a session.</summary>
    public void ProtocolCallback(int sid, string method, string json) { }
}
