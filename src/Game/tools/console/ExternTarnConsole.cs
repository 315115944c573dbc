/// <summary>The commands that other parts of the game give to the console, and the buttons that run them.</summary>
public static class ExternTarnConsole
{
    private static Dictionary<string, Func<Queue<string>, object?>> externCommandDic = [];

    /// <summary>What stands on each command's button, in the order of the first adding.</summary>
    internal static OrderedDictionary<string, string> externCommandNameDic { get; private set; } = [];

    /// <summary>Adds a command, also to a console that is open. Without a function the console's own command of that name runs.</summary>
    public static void Add(string name, string cmd, Func<Queue<string>, object?>? func = null)
    {
        externCommandNameDic[cmd] = name;
        if (func is null)
            return;
        externCommandDic[cmd] = func;
        World.FindFirst<TarnConsole>(includeInactive: true)?.RegCommand(cmd, func);
    }

    public static void ClearCommandDic()
    {
        externCommandDic = [];
        externCommandNameDic = [];
    }

    internal static bool IsOpen => ZNConsoleBase.curStatus is ConsoleStatus.Command or ConsoleStatus.Lite or ConsoleStatus.Pro;

    public static void Show()
    {
        Make();
        ZNConsoleBase.curStatus = ConsoleStatus.Lite;
    }

    internal static void Close() => Make().ChangeStatus(ConsoleStatus.Close);

    /// <summary>The game's console, which is made when there is none.</summary>
    public static TarnConsole Make()
    {
        if (World.FindFirst<TarnConsole>(includeInactive: true) is { } known)
            return known;
        var console = new SceneObject("tarn_console").Add<TarnConsole>();
        console.Owner.KeepOverScenes();
        foreach (var (command, handler) in externCommandDic)
            console.RegCommand(command, handler);
        return console;
    }
}
