public partial class Entrance
{
    private const string Overlay = "PerformanceOverlay";

    /// <summary>Gives the developer console its buttons. Those without a function run the console's own command.</summary>
    private static void AddCommands()
    {
        ExternTarnConsole.ClearCommandDic();
        ExternTarnConsole.Add("Dump", "dp");
        ExternTarnConsole.Add("进入指令模式", "commandMode", Do(static () => ZNConsoleBase.curStatus = ConsoleStatus.Command));
        ExternTarnConsole.Add("连接8180服务器", $"link {ZNConsoleBase.GetIP()}:8180");
        // The console would only say what fails in it: this has to fail outside.
        ExternTarnConsole.Add("故意报错", "logError", Do(static () => MainThread.Post(static () => throw new InvalidOperationException("测试报错"))));
        ExternTarnConsole.Add("报错日志", "openLogFile", Do(static () => Platform.OpenFile(LogFile.Path)));
        ExternTarnConsole.Add("打印Hierarchy", "cgo");
        ExternTarnConsole.Add("显示性能", "showPerf", Do(ShowPerformance));
        ExternTarnConsole.Add("隐藏", "hide");
        ExternTarnConsole.Add("关闭", "quit");
    }

    private static Func<Queue<string>, object?> Do(Action command) => _ =>
    {
        command();
        return null;
    };

    private static void ShowPerformance()
    {
        if (World.Find(Overlay) is { } shown)
            shown.Destroy();
        else if (OriginPack.Load("OriginPack/UI/Console/" + Overlay) is { } template)
        {
            var made = template.Instantiate();
            made.Name = Overlay;
            made.KeepOverScenes();
        }
    }
}
