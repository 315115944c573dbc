/// <summary>The start-up console: a developer can stop the game before it begins, and choose its patches.</summary>
public partial class RUZUManager
{
    private const string ConsoleId = "__StartUpConsole";

    /// <summary>Deletion was requested once; the next request confirms it.</summary>
    public bool confirm;

    public virtual void ShowStartUpConsole()
    {
        ExternTarnConsole.Add("关于此控制台", "huc_showHelp", ShowHUConsoleHelp);
        ExternTarnConsole.Add("临时禁用RUZU", "huc_banRUZU", BanRUZU);
        ExternTarnConsole.Add("删除全部RUZU", "huc_deleteRUZU", DeleteRUZU);
        ExternTarnConsole.Add("正常开始游戏", "huc_start", StartGame);
        ExternTarnConsole.Show();
    }

    public virtual object? ShowHUConsoleHelp(Queue<string>? words) =>
        Say($"如下文件描述了在游戏前打开此控制台：\n{PersistentFolder}/{ListName}\n删除此文件可不自动启动");

    /// <summary>Disables patches until the next start.</summary>
    public virtual object? BanRUZU(Queue<string>? words)
    {
        Clear();
        loadFromStreaming = false;
        return Say("已清空当前RUZU，并禁用自动从streaming加载RUZU\n不会阻止使用服务器传递的RUZU");
    }

    public virtual object? DeleteRUZU(Queue<string>? words)
    {
        if (!confirm)
        {
            confirm = true;
            return Say("再次点击生效");
        }
        Clear();
        loadFromStreaming = false;
        if (!Directory.Exists(PersistentFolder))
            return Say("待删除文件不存在");
        try
        {
            Directory.Delete(PersistentFolder, recursive: true);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return Say($"【X】删除persistentDataPath/RUZU下文件失败！\n文件可能被占用？\n{failure.Message}");
        }
        return Say("已删除persistentDataPath/RUZU下全部文件\n不会删除streamingAssets下的RUZU文件\n不会阻止使用服务器传递的RUZU");
    }

    private static object? Say(string text)
    {
        Log.Error(text);
        return ZNConsoleBase.Inst?.reg;
    }
}
