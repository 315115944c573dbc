using as3.flash.events;
using as3.flash.net;
using as3.flash.utils;
using as3.loomMVC.dataStructs.lmf;

namespace as3.loomMVC.net;

/// <summary>One of two peers, which both listen and may both connect; the first connection is kept, the second refused.</summary>
public class PackedSocketPair : AirObject
{
    public string name = "PackedSocketPair";
    public bool debugEchoOn;
    public PackedServerSocket serverSocket;
    public PackedSocketReader? socket;

    private readonly MethodClosure? _echoCallback;
    private readonly MethodClosure _dealCallback;
    private readonly MethodClosure? _onConnected;
    private readonly MethodClosure _onPackage;
    private readonly string? _encoding;
    private readonly string _localIp;
    private readonly int _localPort;
    private readonly ByteArray _sendBuffer = new();
    private readonly ByteArray _receiveBuffer = new();
    private readonly Lock _choice = new();
    private string _endian = Endian.LITTLE_ENDIAN;

    public PackedSocketPair(
        string localIp, int localPort, string? remoteIp, int remotePort, MethodClosure? onConnected, MethodClosure dealCallback_o_iLen,
        string? encoding = "lmf", string endian = Endian.LITTLE_ENDIAN, MethodClosure? echoCallback_s = null, int retry = 0,
        MethodClosure? bindFailCallback = null)
    {
        (_localIp, _localPort, _encoding) = (localIp, localPort, encoding);
        (_onConnected, _dealCallback, _echoCallback) = (onConnected, dealCallback_o_iLen, echoCallback_s);
        _onPackage = new ActionClosure2<Socket, int>(this, onPackageData);
        this.endian = endian;
        serverSocket = new(
            localIp, localPort, new ActionClosure1<Socket>(this, onRemoteConnectedIn), _echoCallback, retry,
            bindFailCallback ?? new ActionClosure1<PackedServerSocket>(this, defaultBindFailCallback));
        if (string.IsNullOrEmpty(remoteIp))
            return;
        var caller = new PackedSocketReader(null, _onPackage, endian);
        socket ??= caller;
        caller.socket.addEventListener(Event.CONNECT, new ActionClosure1<Event>(this, onLocalConntedSuccess));
        caller.socket.addEventListener(IOErrorEvent.IO_ERROR, new ActionClosure1<Event>(this, onPositiveConnectError));
        caller.socket.addEventListener(Event.CLOSE, new ActionClosure1<Event>(this, onClose));
        caller.connect(remoteIp, remotePort);
        echo($"本地{localIp}:{localPort}尝试主动连接{remoteIp}:{remotePort}");
    }

    public virtual string endian
    {
        get => _endian;
        set
        {
            _endian = value;
            _sendBuffer.endian = value;
            _receiveBuffer.endian = value;
            if (socket is not null)
                socket.socket.endian = value;
        }
    }

    public virtual bool connected => socket is { connected: true };

    public virtual void sendObject(object? data, bool flushNow = true)
    {
        socket!.Write(data, _sendBuffer);
        if (flushNow)
            socket.flush();
    }

    public virtual void echo(string data)
    {
        var text = name + "::" + data;
        if (_echoCallback is null)
            FlashCore.trace(text);
        else
            _echoCallback.call(null, [text]);
    }

    public virtual void destroy()
    {
        serverSocket.destroy();
        socket?.destroy();
    }

    public virtual void onPackageData(Socket rawSocket, int length)
    {
        if (debugEchoOn)
            echo("PackedSocketPair::收到有效数据部分" + length);
        object? value = _encoding switch
        {
            "lmf" => Decode(rawSocket, length),
            "amf" => rawSocket.readObject(),
            "reader" => socket,
            "socket" => rawSocket,
            null => this,
            _ => FlashCore.undefined,
        };
        _dealCallback.call(null, [value, length]);
    }

    public virtual void onLocalConntedSuccess(Event e)
    {
        lock (_choice)
            if (!ReferenceEquals(e.target, socket?.socket))
            {
                echo("PackedSocketPair已建立连接，因此放弃了本地主动请求");
                ((Socket)e.target!).close();
                return;
            }
        echo("(本地主动)成功建立连接！");
        _onConnected?.call(null, []);
    }

    public virtual void onRemoteConnectedIn(Socket rawSocket)
    {
        echo($"远端{rawSocket.remoteAddress}:{rawSocket.remotePort}连接本地{_localIp}:{_localPort}");
        lock (_choice)
        {
            if (connected)
            {
                echo("PackedSocketPair已建立连接，因此拒绝了远端请求");
                rawSocket.close();
                return;
            }
            echo("(远端连入)成功建立连接！");
            socket = new(rawSocket, _onPackage, _endian);
        }
        _onConnected?.call(null, []);
    }

    public virtual void onPositiveConnectError(Event e) => echo("主动连接失败");

    public virtual void onClose(Event e) => echo("连接已断开！");

    public virtual void defaultBindFailCallback(PackedServerSocket serverSocket) => echo("中止连接");

    private object? Decode(Socket rawSocket, int length)
    {
        _receiveBuffer.length = 0;
        rawSocket.readBytes(_receiveBuffer, 0, (uint)length);
        _receiveBuffer.position = 0;
        return LMFEncoder.getInstance().decodeFromBa(_receiveBuffer);
    }
}
