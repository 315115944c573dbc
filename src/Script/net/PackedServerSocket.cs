using as3.flash.events;
using as3.flash.net;

namespace as3.loomMVC.net;

/// <summary>Listens at an address and hands every connection to a callback.</summary>
public class PackedServerSocket : AirObject
{
    private ServerSocket? serverSocket = new();
    private int retry;
    private readonly MethodClosure? echoCallback;
    private readonly string localIp;
    private readonly int localPort;
    private readonly MethodClosure onConnectCallback;
    private readonly MethodClosure? bindFailCallback;

    public PackedServerSocket(
        string localIp, int localPort, MethodClosure onConnect_oSocket, MethodClosure? echoCallback_s = null, int retry = 0,
        MethodClosure? bindFailCallback_oThis = null)
    {
        (this.localIp, this.localPort) = (localIp, localPort);
        (onConnectCallback, echoCallback, bindFailCallback) = (onConnect_oSocket, echoCallback_s, bindFailCallback_oThis);
        serverSocket.addEventListener(Event.CONNECT, new ActionClosure1<ServerSocketConnectEvent>(this, onConnect));
        relisten(null);
    }

    /// <summary>The port that the system chose when none was asked for.</summary>
    public int port => serverSocket?.localPort ?? 0;

    public virtual void onConnect(ServerSocketConnectEvent e) => onConnectCallback.call(null, [e.socket]);

    public virtual void echo(string data)
    {
        if (echoCallback is null)
            FlashCore.trace("PackedServerSocket::" + data);
        else
            echoCallback.call(null, [data]);
    }

    public virtual void relisten(object? e)
    {
        echo($"尝试监听{localIp}:{localPort}，重试={retry}");
        try
        {
            serverSocket!.bind(localPort, localIp);
            if (!serverSocket.bound)
                throw new Error($"{localIp}:{localPort}");
            serverSocket.listen();
            echo("监听成功");
        }
        catch (Error)
        {
            retry++;
            echo("ip无效或端口被占用，可能原因：IP配置错误、上次应用异常关闭、多开或关闭后立刻重启应用。关闭窗口等待20秒通常可解决。如无法解决可重启电脑");
            if (bindFailCallback is null)
                echo("放弃监听");
            else
                bindFailCallback.call(null, bindFailCallback.Length == 1 ? [this] : []);
        }
    }

    public virtual void destroy()
    {
        if (serverSocket is not { listening: true })
            return;
        serverSocket.close();
        serverSocket = null;
    }
}
