using ServerConnect.Protocol;

namespace ServerConnect;

/// <summary>
/// Sends requests to the game server, one after another. After three failures the player either retries or is signed out, so use it only for
/// what the game can't do without.
/// </summary>
public partial class ServerConnectManager : ManagerBase
{
    private static CoroutineManager? Routines => Partner.ManagerOrNone<CoroutineManager>();
    private static UIManager? UI => Partner.ManagerOrNone<UIManager>();
    private static LuaManager? Lua => Partner.ManagerOrNone<LuaManager>();
    private static ProtocolFactory? Protocols => Partner.FactoryOrNone<ProtocolFactory>();

    private const int MaxRetry = 3;
    private const int TimeoutSeconds = 3;
    private const float RetryPause = 0.5f;
    private const string WaitingPanel = "UI/Common/Waiting";
    private const string MaskPanel = "UI/Common/NetMask";

    private readonly Queue<ProtocolBase> _protocolWaitQueue = [];
    private readonly List<ProtocolBase> _unanswered = [];

    private ProtocolBase? _currentProtocol;
    private ProtocolBase? _repeatProtocol;
    private WebRequest? _currentRequest;
    private float _attemptStart;
    private bool _isOpenWaiting;
    private double _lastRequestTime;

    /// <summary>Seconds after which the player sees that the game is waiting for an answer.</summary>
    public float timeDelta = 0.5f;

    /// <summary>The number of the current attempt.</summary>
    public int currentRetry = 1;

    /// <summary>False while a failed request is retried.</summary>
    public bool isConnectSuccess = true;

    public override void Init()
    {
        base.Init();
        OEF.Instance.AddCantPauseLink(this, Update);
    }

    public override void Clear()
    {
        base.Clear();
        ClearAllProtocol();
        _repeatProtocol = null;
    }

    public override void Destroy()
    {
        base.Destroy();
        OEF.Instance.Remove(this);
        _protocolWaitQueue.Clear();
    }

    /// <param name="error">Sends the first request in the queue at once, even while another one is running.</param>
    public void Add(ProtocolBase protocol, bool error)
    {
        _protocolWaitQueue.Enqueue(protocol);
        if (error)
            SendNext();
    }

    /// <summary>Adds a request to the game's API, as scripts describe it.</summary>
    /// <param name="isFail">Keeps it for <see cref="RepeatSpecialProtocol"/> instead.</param>
    public void Add(ScriptTable protocol, bool isFail)
    {
        var before = _lastRequestTime;
        var api = Read(protocol);
        if (isFail)
            (api.rty, _repeatProtocol) = (before, api);
        else
        {
            api.IsHeldByConnection = true;
            Add(api, false);
        }
    }

    /// <summary>Makes one attempt, ignoring the answer: the program is closing. Its process waits for the end of the request.</summary>
    public void SendLast(ScriptTable protocol)
    {
        var api = Read(protocol);
        var request = WebRequest.Post(api.url, api.GetData());
        request.TimeoutSeconds = TimeoutSeconds;
        request.Send();
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            // The window is gone, and the player may already start the game again.
            FolderHold.Release();
            request.Await();
        };
    }

    /// <summary>Discards all waiting requests, also those for which the player is being asked.</summary>
    public void ClearAllProtocol()
    {
        foreach (var protocol in _protocolWaitQueue.Concat(_unanswered))
            Release(protocol);
        _protocolWaitQueue.Clear();
        _unanswered.Clear();
        if (_currentRequest is not null)
            return;
        // What isn't under way was one of these, and the mask waited for its answer.
        _currentProtocol = null;
        UI?.CloseTip(MaskPanel);
    }

    public void Reconnect()
    {
        if (_currentProtocol is { } protocol)
            Send(protocol);
    }

    public void RepeatSpecialProtocol()
    {
        if (_repeatProtocol is { } protocol)
            Send(protocol);
    }

    private static void Release(ProtocolBase protocol)
    {
        if (protocol is Api { IsHeldByConnection: true })
            protocol.Recycle();
    }

    private Api Read(ScriptTable protocol)
    {
        var api = (Api)Protocols!.CreateProtocol(ProtocolType.Api);
        api.pid = protocol.Get<string>("pid") ?? "";
        api.platform = protocol.Get<string>("platform") ?? "";
        api.method = protocol.Get<string>("methodName") ?? "";
        api.SetParams(ServerUtil.NewParams(protocol.Get<ScriptTable>("params")));
        api.SetCallback(protocol.Get<ScriptFunction>("cb"));
        api.url = $"{GameSetting.Instance.serverAdress}:{GameSetting.Instance.serverPort}/api/";
        api.rty = _lastRequestTime = TimeTool.UnixMillisecondsTimeStamp() - ServerUtil.TimeOffset * 1000.0;
        return api;
    }

    private void Update()
    {
        if (!isConnectSuccess)
            return;
        if (_currentRequest is null && _protocolWaitQueue.Count > 0)
            SendNext();
        AskToRetry();
        if (!_isOpenWaiting || (float)Clock.RealNow - _attemptStart < timeDelta)
            return;
        _isOpenWaiting = false;
        UI?.Open(WaitingPanel);
    }

    private void SendNext()
    {
        _currentProtocol = _protocolWaitQueue.Dequeue();
        Send(_currentProtocol);
    }

    private void Send(ProtocolBase protocol)
    {
        // A script may repeat it while the player is still being asked.
        _unanswered.Remove(protocol);
        Lua?.toLuaProtocolErrorLog?.Invoke(_cbus!.currentFrame, protocol.ToString());
        Routines?.Reg(this, Post(protocol));
    }
}
