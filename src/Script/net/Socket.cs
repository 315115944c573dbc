using System.Net;
using System.Net.Sockets;
using as3.flash.events;
using as3.flash.utils;

namespace as3.flash.net;

/// <summary>A TCP connection. Listeners read the receive buffer on the thread that received the data.</summary>
public partial class Socket : EventDispatcher, IDataInput, IDataOutput
{
    private const int BufferSize = 1048576;
    private const int BufferHalf = 524288;

    private System.Net.Sockets.Socket? _socket;
    private byte[] _buffer = [];
    private int _writePosition;
    private int _readPosition;
    private EndianSocketReader? _endianReader;
    private string _endian = Endian.BIG_ENDIAN;
    private volatile bool _connected;
    private readonly ByteArray _sendBuffer = new();

    public uint objectEncoding;

    public Socket(string? host = null, int port = 0)
    {
        if (host is null || port == 0)
            return;
        var address = Dns.GetHostAddresses(host)[0];
        try
        {
            _socket = new(address.AddressFamily, SocketType.Stream, ProtocolType.Tcp);
        }
        catch (SocketException failure)
        {
            LMVCRLogDebugger.LogError(failure.ToString());
        }
    }

    /// <summary>Wraps a connection that was accepted from a client.</summary>
    internal Socket(System.Net.Sockets.Socket accepted)
    {
        accepted.ReceiveBufferSize = BufferSize;
        (_socket, _buffer, _connected) = (accepted, new byte[BufferSize], true);
    }

    public byte[] buffer => _buffer;
    public int WritePtr => _writePosition;
    public int ReadPtr => _readPosition;
    public bool connected => _connected;
    public uint bytesAvailable => (uint)System.Math.Max(_writePosition - _readPosition, 0);
    public int bytesPending => _socket is { } socket ? socket.ReceiveBufferSize - socket.Available : 0;
    public string? localAddress => (_socket?.LocalEndPoint as IPEndPoint)?.Address.ToString();
    public int localPort => (_socket?.LocalEndPoint as IPEndPoint)?.Port ?? 0;
    public string? remoteAddress => (_socket?.RemoteEndPoint as IPEndPoint)?.Address.ToString();
    public int remotePort => (_socket?.RemoteEndPoint as IPEndPoint)?.Port ?? 0;

    public void connect(string host, int port)
    {
        try
        {
            var address = Dns.GetHostAddresses(host)[0];
            var socket = new System.Net.Sockets.Socket(address.AddressFamily, SocketType.Stream, ProtocolType.Tcp) { ReceiveBufferSize = BufferSize };
            // What the last connection left unread goes with its buffer.
            _socket?.Close();
            (_socket, _buffer, _connected, _readPosition) = (socket, new byte[BufferSize], false, _writePosition);
            socket.BeginConnect(new IPEndPoint(address, port), Connected, socket);
        }
        catch (Exception failure)
        {
            LMVCRLogDebugger.LogError("连接失败:" + failure);
        }
    }

    public void close()
    {
        _connected = false;
        _socket?.Close();
    }

    /// <summary>Sends the written data; without a connection it stays in the send buffer.</summary>
    public void flush()
    {
        if (!_connected || _sendBuffer.length == 0)
            return;
        var bytes = _sendBuffer.ToArray();
        _sendBuffer.reset();
        // Not awaited: a lost connection is noticed when receiving.
        _ = Send(_socket!, bytes);
    }

    internal void Receive()
    {
        // A listener may have closed it.
        _connected = _socket!.Connected;
        try
        {
            if (_readPosition > _writePosition)
            {
                LMVCRLogDebugger.LogError($"socket Error::readPtr>writePtr, readPtr={_readPosition}, writePtr={_writePosition}");
                throw new InvalidOperationException("More was read than had come.");
            }
            if (_readPosition > BufferHalf || _writePosition == BufferSize && _readPosition > 0)
            {
                System.Array.Copy(_buffer, _readPosition, _buffer, 0, _writePosition - _readPosition);
                (_readPosition, _writePosition) = (0, _writePosition - _readPosition);
            }
            _socket!.BeginReceive(_buffer, _writePosition, BufferSize - _writePosition, SocketFlags.None, Received, _socket);
        }
        catch (ObjectDisposedException)
        {
            // A listener has refused the connection.
            LMVCRLogDebugger.Log("Socket已释放");
            close();
        }
        catch (Exception failure)
        {
            LMVCRLogDebugger.LogError("Receive Error: " + failure);
            close();
        }
    }

    private static async Task Send(System.Net.Sockets.Socket socket, byte[] bytes)
    {
        try
        {
            for (var sent = 0; sent < bytes.Length;)
                sent += await socket.SendAsync(bytes.AsMemory(sent)).ConfigureAwait(false);
        }
        catch (Exception failure) when (failure is SocketException or ObjectDisposedException)
        {
        }
    }

    private void Connected(IAsyncResult result)
    {
        var socket = (System.Net.Sockets.Socket)result.AsyncState!;
        try
        {
            socket.EndConnect(result);
            LMVCRLogDebugger.CLog($"Socket connected to {socket.RemoteEndPoint}, Success!");
            if (socket.Connected)
                // Not the shared event, which another thread may be using.
                dispatchEvent(new Event(Event.CONNECT));
            if (socket == _socket)
                Receive();
        }
        catch (Exception)
        {
            End(socket);
        }
    }

    private void Received(IAsyncResult result)
    {
        var socket = (System.Net.Sockets.Socket)result.AsyncState!;
        try
        {
            var count = socket.EndReceive(result);
            if (count < 1 || socket != _socket)
            {
                End(socket);
                return;
            }
            _writePosition += count;
            if (_writePosition > BufferSize)
                throw new Exception("接收的未处理数据已超过缓冲区上限");
            if (!socket.Connected)
                throw new Exception("socket已断开 已接收的数据未分发");
            dispatchEvent(new ProgressEvent(ProgressEvent.SOCKET_DATA));
            if (socket == _socket)
                Receive();
        }
        catch (Exception failure) when (failure is ObjectDisposedException or SocketException { SocketErrorCode: SocketError.OperationAborted })
        {
            LMVCRLogDebugger.Log("Socket已释放");
            End(socket);
        }
        catch (Exception failure)
        {
            LMVCRLogDebugger.fatalError("因如下原因关闭Socket: " + failure);
            End(socket);
        }
    }

    // An old connection often ends only after the next one has begun, which must stay open.
    private void End(System.Net.Sockets.Socket socket)
    {
        if (socket == _socket)
            _connected = false;
        socket.Close();
    }
}
