using as3;
using as3.flash.net;
using as3.loomMVC.net;

/// <summary>A connection with one known partner. The partner can run scripts, so connections from other addresses are refused.</summary>
public class EditorSocketPair(string localIp, int localPort, string remoteIp, int remotePort, MethodClosure onConnected, MethodClosure onData, MethodClosure echo)
    : PackedSocketPair(localIp, localPort, remoteIp, remotePort, onConnected, onData, "lmf", "littleEndian", echo, 1)
{
    private readonly string _partner = remoteIp;

    public override void onRemoteConnectedIn(Socket rawSocket)
    {
        if (rawSocket.remoteAddress == _partner)
            base.onRemoteConnectedIn(rawSocket);
        else
            rawSocket.close();
    }
}
