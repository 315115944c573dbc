using System.Net;
using System.Net.Sockets;
using as3.flash.events;

namespace as3.flash.net;

/// <summary>Listens for connections and raises an event for each.</summary>
public class ServerSocket : EventDispatcher
{
    private System.Net.Sockets.Socket? _listener;

    public ServerSocket()
    {
        _listener = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        _listener.SetSocketOption(SocketOptionLevel.Socket, SocketOptionName.ReuseAddress, true);
    }

    public bool bound => _listener is { IsBound: true };
    public bool listening { get; private set; }
    public int localPort => (_listener?.LocalEndPoint as IPEndPoint)?.Port ?? 0;

    public void bind(int localPort, string localAddress = "0.0.0.0")
    {
        try
        {
            _listener!.Bind(new IPEndPoint(IPAddress.Parse(localAddress), localPort));
        }
        catch (Exception failure)
        {
            LMVCRLogDebugger.Log(failure.ToString());
        }
    }

    public void listen(int backlog = 0)
    {
        if (!bound)
            return;
        listening = true;
        _listener!.Listen(backlog);
        _listener.BeginAccept(Accepted, _listener);
    }

    public void close()
    {
        var socket = _listener;
        (listening, _listener) = (false, null);
        socket?.Dispose();
    }

    private void Accepted(IAsyncResult result)
    {
        if (_listener is null)
            return;
        try
        {
            var socket = new Socket(((System.Net.Sockets.Socket)result.AsyncState!).EndAccept(result));
            dispatchEvent(new ServerSocketConnectEvent(Event.CONNECT, false, false, socket));
            socket.Receive();
            if (listening)
                _listener.BeginAccept(Accepted, _listener);
        }
        catch (Exception)
        {
            close();
        }
    }
}
