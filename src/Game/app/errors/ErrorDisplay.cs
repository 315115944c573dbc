/// <summary>Listens for the first unhandled exception, records what was running, and ends the game with a report.</summary>
public class ErrorDisplay
{
    /// <summary>Whether unhandled exceptions lead to the error scene.</summary>
    internal static bool IsListening { get; private set; }

    private readonly CBus _cBus = CBus.Instance;
    private readonly Dictionary<string, string> _details;
    private bool _isStarted;
    private bool _isCaught;
    private bool _isReporting;

    /// <summary>The report: the records that were running, the message, and where it happened.</summary>
    public string m_logs = "";

    public ErrorDisplay() => _details = _cBus._errorHandle;

    public void Start()
    {
        _isCaught = false;
        if (_isStarted)
            return;
        _isStarted = IsListening = true;
        Log.Received += HandleLog;
    }

    public void Stop()
    {
        Log.Received -= HandleLog;
        _isStarted = IsListening = false;
    }

    public void HandleLog(string logString, string stackTrace, LogType type)
    {
        // An exception in this method is logged too, and would call it recursively.
        if (_cBus.errored || _isReporting || type is not (LogType.Exception or LogType.Assert))
            return;
        _isReporting = true;
        // An exception's stack trace begins with the text, too.
        if (!_isCaught)
            m_logs = logString + "\n" + stackTrace.Split(logString, 2)[^1].TrimStart('\r', '\n');
        _isCaught = true;
        Try(() => NoteContext(logString, stackTrace, type));
        Try(Init);
        _cBus.ShowError(m_logs);
        _isReporting = false;
    }

    /// <summary>Hands the report to Lua. A callback that fails must not keep the error scene from opening.</summary>
    public void Init()
    {
        var lua = Partner.ManagerOrNone<LuaManager>();
        var settings = new ErrorDisplayJsonData { serverPort = GameSetting.Instance.serverPort, versions = GameSetting.Instance.version };
        var replay = "";
        Try(() => replay = _cBus.scenePool?.GetSceneInfo("Battle") is null ? "" : Partner.ManagerOrNone<ReplayManager>()?.replay.Serialize() ?? "");
        Try(() => lua?.toLuaBattleErrorLog?.Invoke(replay, _cBus.currentFrame));
        Try(() => lua?.toLuaGameSettingErrorLog?.Invoke(JsonMapper.ToJson(settings)));
        Try(() => lua?.toLuaHandleErrorLog?.Invoke(_details["logString"], _details["stackTrace"], _details["type"], _details["extension"]));
    }

    /// <summary>Runs a step of the error handling; an exception in it is only logged.</summary>
    internal static void Try(Action step)
    {
        try
        {
            step();
        }
        catch (Exception failure)
        {
            Log.Error($"The error report is not complete: {failure}");
        }
    }

    private void NoteContext(string logString, string stackTrace, LogType type)
    {
        var (extension, ids) = ("[无OEF上下文]  ", "");
        _details["logString"] = logString;
        _details["stackTrace"] = stackTrace;
        _details["type"] = type.ToString();
        _details["extension"] = _cBus.errorExtension = extension;
        if (OEF.Instance.GetCurrentTarget() is Product running)
            (extension, ids) = ($"OEF产品对象：{running.GetDebugInfo()}  ", $"{running.ca.id} ");
        if (OEF.Instance.debuggingObject is { } product)
            (extension, ids) = ($"{extension}调试产品：{product.GetDebugInfo()}  ", $"{ids}{product.ca.id} ");
        if (ids != "")
            m_logs = ids + "\n" + m_logs;
        _details["extension"] = _cBus.errorExtension = extension;
        _cBus.errorMsg = m_logs;
    }
}
