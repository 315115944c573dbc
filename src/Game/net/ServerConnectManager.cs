/// <summary>Sends requests to the game server, one after another.</summary>
public class ServerConnectManager : ManagerBase
{
    /// <summary>Forgets the requests that wait.</summary>
    public void ClearAllProtocol() { }
}
