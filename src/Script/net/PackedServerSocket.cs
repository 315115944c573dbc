using as3.flash.events;
using as3.flash.net;

namespace as3.loomMVC.net;

/// <summary>Listens on an address and passes every connection to a callback.</summary>
public class PackedServerSocket : AirObject
{
    private ServerSocket? _serverSocket = new();
    private int _retry;
    private readonly MethodClosure? _echoCallback;
    private readonly string _localIp;
    private readonly int _localPort;
    private readonly MethodClosure _onConnectCallback;
    private readonly MethodClosure? _bindFailCallback;

    public PackedServerSocket(
        string localIp, int localPort, MethodClosure onConnect_oSocket, MethodClosure? echoCallback_s = null, int retry = 0,
        MethodClosure? bindFailCallback_oThis = null)
    {
        (_localIp, _localPort) = (localIp, localPort);
        (_onConnectCallback, _echoCallback, _bindFailCallback) = (onConnect_oSocket, echoCallback_s, bindFailCallback_oThis);
        _serverSocket.addEventListener(Event.CONNECT, new ActionClosure1<ServerSocketConnectEvent>(this, onConnect));
        relisten(null);
    }

    /// <summary>The local port, also if the system has chosen it.</summary>
    public int port => _serverSocket?.localPort ?? 0;

    public virtual void onConnect(ServerSocketConnectEvent e) => _onConnectCallback.call(null, [e.socket]);

    public virtual void echo(string data)
    {
        if (_echoCallback is null)
            FlashCore.trace("PackedServerSocket::" + data);
        else
            _echoCallback.call(null, [data]);
    }

    public virtual void relisten(object? e)
    {
        echo($"尝试监听{_localIp}:{_localPort}，重试={_retry}");
        try
        {
            _serverSocket!.bind(_localPort, _localIp);
            if (!_serverSocket.bound)
                throw new Error($"{_localIp}:{_localPort}");
            _serverSocket.listen();
            echo("监听成功");
        }
        catch (Error)
        {
            _retry++;
            echo("ip无效或端口被占用，可能原因：IP配置错误、上次应用异常关闭、多开或关闭后立刻重启应用。关闭窗口等待20秒通常可解决。如无法解决可重启电脑");
            if (_bindFailCallback is null)
                echo("放弃监听");
            else
                _bindFailCallback.call(null, _bindFailCallback.Length == 1 ? [this] : []);
        }
    }

    public virtual void destroy()
    {
        if (_serverSocket is not { listening: true })
            return;
        _serverSocket.close();
        _serverSocket = null;
    }
}
