using System.Net;
using System.Net.Sockets;
using LiteNetLib.Utils;

// The remote console sends commands and receives errors.
public partial class ZNConsoleBase
{
    private const int Hello = 100;
    private const int Line = 101;

    public bool _is_start;

    /// <summary>The IP address of this machine, or null.</summary>
    public static string? GetIP()
    {
        // Resolving the own host name can take seconds. Connecting a UDP socket sends nothing, but selects the network interface.
        using var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        try
        {
            socket.Connect(IPAddress.Parse("192.0.2.1"), Line);
            return (socket.LocalEndPoint as IPEndPoint)?.Address.ToString();
        }
        catch (SocketException)
        {
            return null;
        }
    }

    public void StartSession(string address, int port)
    {
        var client = ClientNetwork.GetInstance();
        client.Startup();
        client.SetIPAndPort(address, port);
        client.Connect();
        client.Regist(Hello, OnPakHelloWorld);
        client.Regist(Line, OnPakMsg);
        TriggerManager.GetInstance().AddTrigger(E_TriggerType.on_net_connected, OnLinked);
        TriggerManager.GetInstance().AddTrigger(E_TriggerType.on_recive_msg, OnLinked);
        _is_start = true;
    }

    public void StopSession()
    {
        if (_is_start)
            ClientNetwork.GetInstance().Shutdown("OnApplicationQuit");
        _is_start = false;
    }

    public void SendToRemote(string text)
    {
        var message = ClientNetwork.GetInstance().CreateMsg(Line);
        message.Put(text);
        ClientNetwork.GetInstance().SendMessage(message);
    }

    public void SendHello()
    {
        var message = ClientNetwork.GetInstance().CreateMsg(Hello);
        message.Put($"这里是客户端:{GetIP()}{DateTime.Now}");
        message.Put(true);
        ClientNetwork.GetInstance().SendMessage(message);
    }

    public void OnPakHelloWorld(NetDataReader msg) => Log($"{msg.GetString()}{msg.GetBool()}", LogType.Log, true);

    public void OnPakMsg(NetDataReader msg)
    {
        var line = msg.GetString();
        Log("指挥中心" + line, LogType.Log, false);
        Execute(line);
    }

    private void OnLinked(object? obj) => Log("链接成功", LogType.Log, false);

    private void Link(Queue<string> words)
    {
        var address = words.Dequeue();
        if (address == "over")
            StopSession();
        else if (address.Split(':') is [var host, var port, ..])
        {
            if (int.TryParse(port, out var number))
                StartSession(host, number);
            else
                Log("error:ip格式不规范，不是数字，例如：127.0.0.1:6688", LogType.Error, false);
        }
    }
}
