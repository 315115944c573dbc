/// <summary>The console commands that other parts of the game register, with their buttons.</summary>
public static class ExternTarnConsole
{
    /// <summary>The functions by command.</summary>
    public static Dictionary<string, Func<Queue<string>, object?>> externCommandDic { get; } = [];

    /// <summary>The label of each command's button, in the order of registration.</summary>
    public static OrderedDictionary<string, string> externCommandNameDic { get; } = [];

    /// <summary>Registers a command, also on the present console. Without a function, the console's own command of that name is used.</summary>
    public static void Add(string name, string command, Func<Queue<string>, object?>? handler = null)
    {
        externCommandNameDic[command] = name;
        if (handler is null)
            return;
        externCommandDic[command] = handler;
        World.FindFirst<TarnConsole>(includeInactive: true)?.RegCommand(command, handler);
    }

    public static void ClearCommandDic()
    {
        externCommandDic.Clear();
        externCommandNameDic.Clear();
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
        foreach (var (command, handler) in externCommandDic)
            console.RegCommand(command, handler);
        return console;
    }
}
