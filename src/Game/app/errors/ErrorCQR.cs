using System.Collections;

/// <summary>Posts an error report in the background, while a prompt or the updater is still on the screen.</summary>
public class ErrorCQR
{
    private static CoroutineManager? Routines => Partner.ManagerOrNone<CoroutineManager>();
    private static UIManager? UI => Partner.ManagerOrNone<UIManager>();

    public string url = "";

    /// <summary>The player's id, or "-1".</summary>
    public string _pid = "-1";

    /// <summary>Sent in place of the log that Lua has collected.</summary>
    public string errorMsg = "";

    /// <summary>Any manager may be missing, since the updater runs before they are registered.</summary>
    public void Init(string errorMsg)
    {
        url = ErrorReport.Endpoint;
        var lua = Partner.ManagerOrNone<LuaManager>();
        _pid = lua?.GetPid?.Invoke() ?? "-1";
        if (UI?.GetLuaErrorLog() == "" && lua?.toLuaSendErrorLog is { } collect)
            ErrorDisplay.Try(collect.Invoke);
        this.errorMsg = errorMsg;
    }

    public void SendConnect()
    {
        if (Routines?.Reg(this, Post(url)) is not null)
            return;
        var request = Send(url);
        request.Completed += request.Dispose;
    }

    public IEnumerator Post(string url)
    {
        using var request = Send(url);
        yield return request;
        if (!request.IsNetworkError && !request.IsHttpError)
            Log.Error("记录报错成功 ！！！");
    }

    public string Transcoding(string text) => ErrorReport.Transcode(text);

    public void OnClickQuit() => GameLoop.Quit();

    private WebRequest Send(string url) => ErrorReport.Post(url, UI?.GetLuaErrorLog() ?? "", 50, errorMsg).Send();
}
