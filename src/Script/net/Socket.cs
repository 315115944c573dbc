using System.Net;
using System.Net.Sockets;
using as3.flash.events;
using as3.flash.utils;

namespace as3.flash.net;

/// <summary>A connection. What arrives waits in one buffer; listeners read it on the thread that received it.</summary>
public partial class Socket : EventDispatcher, IDataInput, IDataOutput
{
    private const int _bufferSize = 1048576;
    private const int _bufferHalf = 524288;

    private System.Net.Sockets.Socket? c_socket;
    private byte[] _buffer = [];
    private int writePtr;
    private int readPtr;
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
            c_socket = new(address.AddressFamily, SocketType.Stream, ProtocolType.Tcp);
        }
        catch (SocketException failure)
        {
            LMVCRLogDebugger.LogError(failure.ToString());
        }
    }

    /// <summary>This side of a connection that a client has opened.</summary>
    internal Socket(System.Net.Sockets.Socket accepted)
    {
        accepted.ReceiveBufferSize = _bufferSize;
        (c_socket, _buffer, _connected) = (accepted, new byte[_bufferSize], true);
    }

    public byte[] buffer => _buffer;
    public int WritePtr => writePtr;
    public int ReadPtr => readPtr;
    public bool connected => _connected;
    public uint bytesAvailable => (uint)System.Math.Max(writePtr - readPtr, 0);
    public int bytesPending => c_socket is { } socket ? socket.ReceiveBufferSize - socket.Available : 0;
    public string? localAddress => (c_socket?.LocalEndPoint as IPEndPoint)?.Address.ToString();
    public int localPort => (c_socket?.LocalEndPoint as IPEndPoint)?.Port ?? 0;
    public string? remoteAddress => (c_socket?.RemoteEndPoint as IPEndPoint)?.Address.ToString();
    public int remotePort => (c_socket?.RemoteEndPoint as IPEndPoint)?.Port ?? 0;

    public void connect(string host, int port)
    {
        try
        {
            var address = Dns.GetHostAddresses(host)[0];
            var socket = new System.Net.Sockets.Socket(address.AddressFamily, SocketType.Stream, ProtocolType.Tcp) { ReceiveBufferSize = _bufferSize };
            (c_socket, _buffer) = (socket, new byte[_bufferSize]);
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
        c_socket?.Close();
    }

    /// <summary>Sends what was written; before there is a connection it waits.</summary>
    public void flush()
    {
        if (!_connected || _sendBuffer.length == 0)
            return;
        var bytes = _sendBuffer.ToArray();
        _sendBuffer.reset();
        // Not awaited: a lost connection is noticed when receiving.
        _ = Send(c_socket!, bytes);
    }

    internal void Receive()
    {
        _connected = true;
        try
        {
            if (readPtr > writePtr)
            {
                LMVCRLogDebugger.LogError($"socket Error::readPtr>writePtr, readPtr={readPtr}, writePtr={writePtr}");
                throw new InvalidOperationException("More was read than had come.");
            }
            if (readPtr > _bufferHalf || writePtr == _bufferSize && readPtr > 0)
            {
                System.Array.Copy(_buffer, readPtr, _buffer, 0, writePtr - readPtr);
                (readPtr, writePtr) = (0, writePtr - readPtr);
            }
            c_socket!.BeginReceive(_buffer, writePtr, _bufferSize - writePtr, SocketFlags.None, Received, c_socket);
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
                dispatchEvent(Event.CONNECT);
            Receive();
        }
        catch (Exception)
        {
            close();
        }
    }

    private void Received(IAsyncResult result)
    {
        var socket = (System.Net.Sockets.Socket)result.AsyncState!;
        try
        {
            var count = socket.EndReceive(result);
            if (count < 1)
            {
                close();
                return;
            }
            writePtr += count;
            if (writePtr > _bufferSize)
                throw new Exception("接收的未处理数据已超过缓冲区上限");
            if (!socket.Connected)
                throw new Exception("socket已断开 已接收的数据未分发");
            dispatchEvent(new ProgressEvent(ProgressEvent.SOCKET_DATA));
            Receive();
        }
        catch (ObjectDisposedException)
        {
            LMVCRLogDebugger.Log("Socket已释放");
            close();
        }
        catch (Exception failure)
        {
            LMVCRLogDebugger.fatalError("因如下原因关闭Socket: " + failure);
            close();
        }
    }
}
