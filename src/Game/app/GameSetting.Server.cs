public partial class GameSetting
{
    /// <summary>Whether accounts and players are kept on a game server: only once an address was set, since the default one doesn't count.</summary>
    public bool hasServer;

    public string serverAdress = "http://127.0.0.1";
    public string serverPort = "8157";
    public string serverLoginPort = "8157";

    /// <param name="address">The server's address and port, joined by ":". An empty text changes nothing.</param>
    public void UseServer(string address)
    {
        if (address.LastIndexOf(':') is not (> 0 and var mark))
            return;
        hasServer = true;
        serverAdress = address[..mark];
        serverPort = serverLoginPort = address[(mark + 1)..].TrimEnd('/');
    }
}
