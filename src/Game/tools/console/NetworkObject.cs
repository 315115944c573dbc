/// <summary>Connects the game to a console, whose address is set in the scene. The game doesn't use this.</summary>
public class NetworkObject : Component
{
    public int port = 8180;
    public string ip = "";

    protected override void OnStarted()
    {
        var client = ClientNetwork.GetInstance();
        client.Startup();
        client.SetIPAndPort(ip, port);
        client.Connect();
    }

    protected override void OnFrame() => ClientNetwork.GetInstance().ProcessMessage();

    protected override void OnQuit()
    {
        Log.Info("OnApplicationQuit.............");
        ClientNetwork.GetInstance().Shutdown("OnApplicationQuit");
    }
}
