using System.Net;
using System.Net.Sockets;
using System.Text;

namespace R;

/// <summary>The connection to the relay for battles in lockstep. Messages are received on a separate thread.</summary>
public class Client
{
    public IPAddress ip = IPAddress.Loopback;
    public int bufferSize = 1024;
    internal int port = 8321;

    private Socket? _clientSocket;
    private Action<string>? _receiveCallBack;

    public void Connect()
    {
        Disconnnect();
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        try
        {
            socket.Connect(ip, port);
        }
        catch (SocketException)
        {
            socket.Dispose();
            throw;
        }
        _clientSocket = socket;
        new Thread(Receive) { IsBackground = true, Name = "Lockstep" }.Start(socket);
    }

    public void SetReceiveCallBack(Action<string>? callback) => _receiveCallBack = callback;

    public void Send(string message) => _clientSocket?.Send(Encoding.UTF8.GetBytes(message));

    /// <summary>Closes the connection, which ends its thread.</summary>
    public void Disconnnect()
    {
        var socket = _clientSocket;
        _clientSocket = null;
        if (socket is null)
            return;
        try
        {
            socket.Shutdown(SocketShutdown.Both);
        }
        catch (SocketException)
        {
            // The other end has already closed the connection.
        }
        socket.Dispose();
    }

    public void Destroy()
    {
        Disconnnect();
        _receiveCallBack = null;
    }

    // Each read is one whole message.
    private void Receive(object? line)
    {
        var socket = (Socket)line!;
        var buffer = new byte[bufferSize];
        try
        {
            while (socket.Receive(buffer) is > 0 and var length)
            {
                var text = Encoding.UTF8.GetString(buffer, 0, length);
                Log.Info("receive from server: " + text);
                _receiveCallBack?.Invoke(text);
            }
        }
        catch (Exception failure) when (failure is SocketException or ObjectDisposedException)
        {
            Log.Info("The lockstep line is closed: " + failure.Message);
        }
    }
}
