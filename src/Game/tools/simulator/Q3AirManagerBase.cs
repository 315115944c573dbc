using as3;
using as3.loomMVC.net;
using Array = as3.Array;

/// <summary>A connection to a desktop program. Commands arrive on the connection's thread and are executed on the main thread.</summary>
public class Q3AirManagerBase : ManagerBase
{
    protected readonly Lock asynLocker = new();

    public PackedSocketPair? pair;
    public A2UCommandProxyBase? a2uCommandProxy;
    public Dictionary<string, Action<string, object?, int>> callbackDic = [];

    /// <summary>Whether events on the connection are logged.</summary>
    public bool echoOn;

    public bool IsConnected => pair is { connected: true };

    public override void Destroy()
    {
        base.Destroy();
        pair?.destroy();
        (pair, a2uCommandProxy) = (null, null);
    }

    public virtual void OnData(AS3DynamicObject message, int length)
    {
        var command = (string?)message["cmd"] ?? throw new InvalidDataException("A message has no command.");
        var session = (int)message["session"]!;
        // A command without arguments may come without data.
        var data = message["data"] is var sent and not Undefined ? sent : null;
        lock (asynLocker)
            a2uCommandProxy?.PushCommand(command, data, session);
    }

    public virtual void OnConnected() => Echo("Default已成功建立连接");

    public virtual void Echo(string text)
    {
        if (echoOn)
            Log.Info(text);
    }

    public virtual bool FlushA2UBuffers()
    {
        if (!IsConnected)
            return false;
        lock (asynLocker)
            return a2uCommandProxy!.Flush(callbackDic);
    }

    /// <summary>Sends immediately, if there is a connection.</summary>
    public void SendArrayForced(string name, IEnumerable<object?> list, int session)
    {
        if (!IsConnected)
            return;
        var data = new Array();
        foreach (var item in list)
            data.push(item);
        pair!.sendObject(new AS3DynamicObject { ["cmd"] = name, ["data"] = data, ["session"] = session });
    }

    /// <summary>Sends, unless a command is being executed.</summary>
    public void SendArraySafe(string name, IEnumerable<object?> list)
    {
        lock (asynLocker)
            if (a2uCommandProxy is not { flushing: true })
                SendArrayForced(name, list, -1);
    }

    public void SendDictionary(string command, object? data)
    {
        if (IsConnected)
            pair!.sendObject(new AS3DynamicObject { ["cmd"] = command, ["data"] = data });
    }

    /// <summary>Registers a callback that handles a command instead of the proxy; null removes it.</summary>
    public void RegCallback(string command, Action<string, object?, int>? callback)
    {
        if (callback is null)
            callbackDic.Remove(command);
        else
            callbackDic[command] = callback;
    }
}
