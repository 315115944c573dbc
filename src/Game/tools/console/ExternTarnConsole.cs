/// <summary>The console commands that other parts of the game register, with their buttons.</summary>
public static class ExternTarnConsole
{
    private static Dictionary<string, Func<Queue<string>, object?>> _externCommandDic = [];

    /// <summary>The label of each command's button, in the order of registration.</summary>
    internal static OrderedDictionary<string, string> externCommandNameDic { get; private set; } = [];

    /// <summary>Registers a command, also on the present console. Without a function, the console's own command of that name is used.</summary>
    public static void Add(string name, string cmd, Func<Queue<string>, object?>? func = null)
    {
        externCommandNameDic[cmd] = name;
        if (func is null)
            return;
        _externCommandDic[cmd] = func;
        World.FindFirst<TarnConsole>(includeInactive: true)?.RegCommand(cmd, func);
    }

    public static void ClearCommandDic()
    {
        _externCommandDic = [];
        externCommandNameDic = [];
    }

    internal static bool IsOpen => ZNConsoleBase.curStatus is ConsoleStatus.Command or ConsoleStatus.Lite or ConsoleStatus.Pro;

    public static void Show()
    {
        Make();
        ZNConsoleBase.curStatus = ConsoleStatus.Lite;
    }

    internal static void Close() => Make().ChangeStatus(ConsoleStatus.Close);

    /// <summary>Returns the game's console, and creates it if there is none.</summary>
    public static TarnConsole Make()
    {
        if (World.FindFirst<TarnConsole>(includeInactive: true) is { } known)
            return known;
        var console = new SceneObject("tarn_console").Add<TarnConsole>();
        console.Owner.KeepOverScenes();
        foreach (var (command, handler) in _externCommandDic)
            console.RegCommand(command, handler);
        return console;
    }
}
