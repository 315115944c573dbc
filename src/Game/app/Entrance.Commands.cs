using System.Globalization;

public partial class Entrance
{
    /// <summary>Adds the developer console's buttons. Those without a callback run one of the console's built-in commands.</summary>
    private static void AddCommands()
    {
        ExternTarnConsole.ClearCommandDic();
        ExternTarnConsole.Add("Dump", "dp");
        ExternTarnConsole.Add("进入指令模式", "commandMode", Do(static () => ZNConsoleBase.curStatus = ConsoleStatus.Command));
        ExternTarnConsole.Add("连接8180服务器", $"link {ZNConsoleBase.GetIP()}:8180");
        // The console catches exceptions of its commands, so this one throws outside of it.
        ExternTarnConsole.Add("故意报错", "logError", Do(static () => MainThread.Post(static () => throw new InvalidOperationException("测试报错"))));
        ExternTarnConsole.Add("报错日志", "openLogFile", Do(static () => Platform.OpenFile(LogFile.Path)));
        ExternTarnConsole.Add("打印Hierarchy", "cgo");
        ExternTarnConsole.Add("显示性能", "showPerf", Do(static () => Switch("PerformanceOverlay")));
        ExternTarnConsole.Add("测试战斗", "lua Battles.Start(20100001, nil, true)");
        ExternTarnConsole.Add("剧情预览", "showPlot", static words =>
        {
            PlotScene.Show(int.Parse(words.Dequeue(), CultureInfo.InvariantCulture));
            return null;
        });
        ExternTarnConsole.Add("动作查看", "showUnits", Do(static () => CBus.Instance.ChangeScene(nameof(UnitStateEditor))));
        ExternTarnConsole.Add("对象统计", "showProfiler", Do(static () => Switch(nameof(LocalProfilerGUI))));
        ExternTarnConsole.Add("渠道测试", "showChannel", Do(static () => Switch(nameof(DemoChannelA))));
        ExternTarnConsole.Add("隐藏", "hide");
        ExternTarnConsole.Add("关闭", "quit");
    }

    private static Func<Queue<string>, object?> Do(Action command) => _ =>
    {
        command();
        return null;
    };

    /// <summary>Opens one of the small panels for developers, or closes it.</summary>
    private static void Switch(string panel)
    {
        if (World.Find(panel) is { } shown)
            shown.Destroy();
        else if (OriginPack.Load("OriginPack/UI/Console/" + panel) is { } template)
        {
            var made = template.Instantiate();
            made.Name = panel;
            made.KeepOverScenes();
        }
    }
}
