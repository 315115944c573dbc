using System.Net;
using LiteNetLib;
using LiteNetLib.Utils;

/// <summary>The connection to a console on another machine. Messages arrive complete and in order, and each begins with its code.</summary>
public class ClientNetwork
{
    /// <summary>The connection key, which must be the same at both ends.</summary>
    private const string Application = "console";

    private static ClientNetwork? _instance;

    private readonly Dictionary<int, NetworkCallback> _callbacks = [];
    private readonly Queue<(NetDataReader Message, IPEndPoint From)> _arrived = new();
    private NetManager? _client;
    private NetPeer? _connection;
    private string _address = "";
    private int _port;

    public delegate void NetworkCallback(NetDataReader msg);

    public ClientNetwork() => _instance = this;

    public static ClientNetwork GetInstance() => _instance ?? new ClientNetwork();

    public void Regist(int code, NetworkCallback callback) => _callbacks[code] = callback;

    public void Startup()
    {
        if (_client is null)
            EstablishConnect();
        else
            Log.Info($"_Client already exist {_client.IsRunning}");
    }

    public void EstablishConnect()
    {
        Log.Info("EstablishConnect");
        var listener = new EventBasedNetListener();
        listener.NetworkReceiveEvent += (from, message, _, _) =>
        {
            _arrived.Enqueue((new NetDataReader(message.GetRemainingBytes()), from));
            message.Recycle();
        };
        listener.NetworkErrorEvent += (_, error) => Log.Error($"The console's link: {error}");
        _client = new NetManager(listener);
        Log.Info("NetClient");
    }

    public void Restart()
    {
        Shutdown("Restart");
        EstablishConnect();
    }

    public void Shutdown(string farewell)
    {
        _connection?.Disconnect(NetDataWriter.FromString(farewell));
        _client?.Stop();
    }

    public void SetIPAndPort(string address, int port) => (_address, _port) = (address, port);

    public void Connect()
    {
        if (!_client!.IsRunning)
            _client.Start();
        // Otherwise the last console could still send commands.
        _connection?.Disconnect();
        _connection = _client.Connect(_address, _port, Application);
        Log.Info("try Connect .  ");
    }

    public void ReConnect()
    {
        _connection = _client!.Connect(_address, _port, Application);
        Log.Info($"try ReConnect .  <{_connection}>");
    }

    /// <summary>Creates a message that begins with its code.</summary>
    public NetDataWriter CreateMsg(int code)
    {
        var message = new NetDataWriter();
        message.Put(code);
        return message;
    }

    public void SendMessage(NetDataWriter message)
    {
        if (GetNetState() == NetStatus.connected)
            _connection!.Send(message, DeliveryMethod.ReliableOrdered);
        else
            Log.Info("Trying to send message without connecting to server");
    }

    /// <summary>Handles at most one message.</summary>
    public void ProcessMessage()
    {
        _client?.PollEvents();
        if (_arrived.TryDequeue(out var next))
            DispatchMsg(next.Message, next.From);
    }

    public void DispatchMsg(NetDataReader message, IPEndPoint? from = null)
    {
        if (message.AvailableBytes < sizeof(int))
        {
            Log.Info("DispatchMsg error : " + message.AvailableBytes);
            Log.Warning($"Empty NetIncomingMessageType.Data message from {from}");
            return;
        }
        var code = message.GetInt();
        if (!_callbacks.TryGetValue(code, out var callback))
        {
            Log.Info("network callback not exists, code : " + code);
            return;
        }
        try
        {
            callback(message);
        }
        catch (Exception failure) when (failure is InvalidOperationException or ArgumentException)
        {
            Log.Warning($"A message from {from} can't be read: {failure.Message}");
        }
    }

    public NetStatus GetNetState() =>
        _client is { IsRunning: true } && _connection is { ConnectionState: ConnectionState.Connected } ? NetStatus.connected : NetStatus.disConnected;
}
