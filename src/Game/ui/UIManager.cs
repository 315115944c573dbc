/// <summary>Opens and closes the panels.</summary>
public partial class UIManager : ManagerBase
{
    /// <summary>The panel that going back ends at.</summary>
    public string _homePage = "";

    private string luaErrorLog = "";

    public void Open(string path, string? param = null, Action? comfirm = null, Action? cancel = null, bool isLoadingCanvas = false, bool isCloseOther = false) { }

    public void GoBack(bool isInvokeInit = true, int num = 1) { }

    public void FlushDispose() { }

    public void SendLuaErrorLog(string errorlog) => luaErrorLog = errorlog;

    public string GetLuaErrorLog() => luaErrorLog;
}
