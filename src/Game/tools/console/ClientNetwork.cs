using System.Net;
using LiteNetLib;
using LiteNetLib.Utils;

/// <summary>The link to a console on another machine: messages arrive whole and in order, each with its number in front.</summary>
public class ClientNetwork
{
    /// <summary>Both ends must name it.</summary>
    private const string Application = "console";

    private static ClientNetwork? m_instance;

    private readonly Dictionary<int, NetworkCallback> m_callbacks = [];
    private readonly Queue<(NetDataReader Message, IPEndPoint From)> arrived = new();
    private NetManager? m_netClient;
    private NetPeer? m_netConnection;
    private string m_ip = "";
    private int m_port;

    public delegate void NetworkCallback(NetDataReader msg);

    public ClientNetwork() => m_instance = this;

    public static ClientNetwork GetInstance() => m_instance ?? new ClientNetwork();

    public void Regist(int code, NetworkCallback callback) => m_callbacks[code] = callback;

    public void Startup()
    {
        if (m_netClient is null)
            EstablishConnect();
        else
            Log.Info($"_Client already exist {m_netClient.IsRunning}");
    }

    public void EstablishConnect()
    {
        Log.Info("EstablishConnect");
        var listener = new EventBasedNetListener();
        listener.NetworkReceiveEvent += (from, message, _, _) =>
        {
            arrived.Enqueue((new NetDataReader(message.GetRemainingBytes()), from));
            message.Recycle();
        };
        listener.NetworkErrorEvent += (_, error) => Log.Error($"The console's link: {error}");
        m_netClient = new NetManager(listener);
        Log.Info("NetClient");
    }

    public void Restart()
    {
        Shutdown("Restart");
        EstablishConnect();
    }

    public void Shutdown(string farewell)
    {
        m_netConnection?.Disconnect(NetDataWriter.FromString(farewell));
        m_netClient?.Stop();
    }

    public void SetIPAndPort(string ip, int port) => (m_ip, m_port) = (ip, port);

    public void Connect()
    {
        if (!m_netClient!.IsRunning)
            m_netClient.Start();
        m_netConnection = m_netClient.Connect(m_ip, m_port, Application);
        Log.Info("try Connect .  ");
    }

    public void ReConnect()
    {
        m_netConnection = m_netClient!.Connect(m_ip, m_port, Application);
        Log.Info($"try ReConnect .  <{m_netConnection}>");
    }

    /// <summary>A message that begins with its number.</summary>
    public NetDataWriter CreateMsg(int code)
    {
        var message = new NetDataWriter();
        message.Put(code);
        return message;
    }

    public void SendMessage(NetDataWriter msg)
    {
        if (GetNetState() == NetStatus.connected)
            m_netConnection!.Send(msg, DeliveryMethod.ReliableOrdered);
        else
            Log.Info("Trying to send message without connecting to server");
    }

    /// <summary>Takes at most one message.</summary>
    public void ProcessMessage()
    {
        m_netClient?.PollEvents();
        if (arrived.TryDequeue(out var next))
            DispatchMsg(next.Message, next.From);
    }

    public void DispatchMsg(NetDataReader msg, IPEndPoint? from = null)
    {
        if (msg.AvailableBytes < sizeof(int))
        {
            Log.Info("DispatchMsg error : " + msg.AvailableBytes);
            Log.Warning($"Empty NetIncomingMessageType.Data message from {from}");
            return;
        }
        var code = msg.GetInt();
        if (m_callbacks.TryGetValue(code, out var callback))
            callback(msg);
        else
            Log.Info("network callback not exists, code : " + code);
    }

    public NetStatus GetNetState() =>
        m_netClient is { IsRunning: true } && m_netConnection is { ConnectionState: ConnectionState.Connected } ? NetStatus.connected : NetStatus.disConnected;
}
