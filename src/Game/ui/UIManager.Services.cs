using System.Text;

// Small functions for scripts.
public partial class UIManager
{
    private static LoadingManager Loading => Partner.Manager<LoadingManager>();

    private string _luaErrorLog = "";

    public void Pause(bool isPause) => OEF.Instance.sysPause.Set(this, isPause);

    public void OpenURL(string? url)
    {
        if (url is not null)
            Platform.OpenPage(url);
    }

    public void SendLuaErrorLog(string errorLog) => _luaErrorLog = errorLog;

    public string GetLuaErrorLog() => _luaErrorLog;

    /// <summary>Opens the loading screen. The callback runs once the screen covers everything.</summary>
    public void OpenLoading(string? loadingPath = "", string? parameters = "", Action? onOpened = null, string? text = "") =>
        Loading.OpenLoading(loadingPath, parameters, onOpened, text);

    public void SetLoadingPercent(float targetPercent) => Loading.SetLoadingPercent(targetPercent);

    public void CloseLoading(Action? callback = null) => Loading.CloseLoading(callback);

    public SceneObject? debugGG() => World.Find("Canvas/UICanvas/MapSession/Group_CommonTopLeft");

    /// <summary>Writes the UTF-16 bytes of a text as binary digits.</summary>
    public static string ChineseToBinary(string text) =>
        string.Concat(Encoding.Unicode.GetBytes(text).Select(part => Convert.ToString(part, 2).PadLeft(8, '0')));

    public byte[] Getbyte(string text) =>
        [.. text.Chunk(8).Where(group => group.Length == 8).Select(group => Convert.ToByte(new string(group), 2))];
}
