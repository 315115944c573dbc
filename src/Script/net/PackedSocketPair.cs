using as3.flash.events;
using as3.flash.net;
using as3.flash.utils;
using as3.loomMVC.dataStructs.lmf;

namespace as3.loomMVC.net;

/// <summary>Two equal partners: each listens and may call the other; the first connection counts, the second is refused.</summary>
public class PackedSocketPair : AirObject
{
    public string name = "PackedSocketPair";
    public bool debugEchoOn;
    public PackedServerSocket serverSocket;
    public PackedSocketReader? socket;

    private readonly MethodClosure? echoCallback;
    private readonly MethodClosure dealCallback;
    private readonly MethodClosure? onConnected;
    private readonly MethodClosure onPackage;
    private readonly string? encoding;
    private readonly string localIp;
    private readonly int localPort;
    private readonly ByteArray buffer = new();
    private readonly ByteArray baBuffer = new();
    private readonly Lock choice = new();
    private string _endian = Endian.LITTLE_ENDIAN;

    public PackedSocketPair(
        string localIp, int localPort, string? remoteIp, int remotePort, MethodClosure? onConnected, MethodClosure dealCallback_o_iLen,
        string? encoding = "lmf", string endian = Endian.LITTLE_ENDIAN, MethodClosure? echoCallback_s = null, int retry = 0,
        MethodClosure? bindFailCallback = null)
    {
        (this.localIp, this.localPort, this.encoding) = (localIp, localPort, encoding);
        (this.onConnected, dealCallback, echoCallback) = (onConnected, dealCallback_o_iLen, echoCallback_s);
        onPackage = new ActionClosure2<Socket, int>(this, onPackageData);
        this.endian = endian;
        serverSocket = new(
            localIp, localPort, new ActionClosure1<Socket>(this, onRemoteConnectedIn), echoCallback, retry,
            bindFailCallback ?? new ActionClosure1<PackedServerSocket>(this, defaultBindFailCallback));
        if (string.IsNullOrEmpty(remoteIp))
            return;
        var caller = new PackedSocketReader(null, onPackage, endian);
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
            buffer.endian = value;
            baBuffer.endian = value;
            if (socket is not null)
                socket.socket.endian = value;
        }
    }

    public virtual bool connected => socket is { connected: true };

    public virtual void sendObject(object? data, bool flushNow = true)
    {
        socket!.Write(data, buffer);
        if (flushNow)
            socket.flush();
    }

    public virtual void echo(string data)
    {
        var text = name + "::" + data;
        if (echoCallback is null)
            FlashCore.trace(text);
        else
            echoCallback.call(null, [text]);
    }

    public virtual void destroy()
    {
        serverSocket.destroy();
        socket?.destroy();
    }

    public virtual void onPackageData(Socket rawSocket, int len)
    {
        if (debugEchoOn)
            echo("PackedSocketPair::收到有效数据部分" + len);
        object? value = encoding switch
        {
            "lmf" => Decode(rawSocket, len),
            "amf" => rawSocket.readObject(),
            "reader" => socket,
            "socket" => rawSocket,
            null => this,
            _ => FlashCore.undefined,
        };
        dealCallback.call(null, [value, len]);
    }

    public virtual void onLocalConntedSuccess(Event e)
    {
        lock (choice)
            if (!ReferenceEquals(e.target, socket?.socket))
            {
                echo("PackedSocketPair已建立连接，因此放弃了本地主动请求");
                ((Socket)e.target!).close();
                return;
            }
        echo("(本地主动)成功建立连接！");
        onConnected?.call(null, []);
    }

    public virtual void onRemoteConnectedIn(Socket rawSocket)
    {
        echo($"远端{rawSocket.remoteAddress}:{rawSocket.remotePort}连接本地{localIp}:{localPort}");
        lock (choice)
        {
            if (connected)
            {
                echo("PackedSocketPair已建立连接，因此拒绝了远端请求");
                rawSocket.close();
                return;
            }
            echo("(远端连入)成功建立连接！");
            socket = new(rawSocket, onPackage, _endian);
        }
        onConnected?.call(null, []);
    }

    public virtual void onPositiveConnectError(Event e) => echo("主动连接失败");

    public virtual void onClose(Event e) => echo("连接已断开！");

    public virtual void defaultBindFailCallback(PackedServerSocket serverSocket) => echo("中止连接");

    private object? Decode(Socket rawSocket, int len)
    {
        baBuffer.length = 0;
        rawSocket.readBytes(baBuffer, 0, (uint)len);
        baBuffer.position = 0;
        return LMFEncoder.getInstance().decodeFromBa(baBuffer);
    }
}
