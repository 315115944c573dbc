namespace Lanternline;

/// <summary>Hands the window over to the game.</summary>
/// <param name="scripts">A folder whose scripts count in place of the installed ones, or none.</param>
public sealed class GameProgram(string? scripts) : IProgram
{
    public bool HasFailed => World.Get("Error") is not null || ErrorPage.IsShown;

    public void Start()
    {
        ComponentTypes.Register(typeof(Entrance).Assembly);
        LuaEnvironment.Expose(typeof(Entrance).Assembly);
        Picture.Density = Screen.Height > Screen.DesignHeight ? 2 : 1;
        LanguageManager.ChooseFirstLanguage();
        ErrorWatch.Begin();
        GameScenes.Register();
        if (scripts is not null)
            ScriptWatch.Begin(scripts);
        World.Load("Entrance");
    }

    public bool Run(string command)
    {
        switch (command)
        {
            case "logError":
                throw new InvalidOperationException("测试报错");
            case "cgo":
                foreach (var scene in World.All.Append(World.Persistent))
                    foreach (var root in scene.Roots)
                        Print(root, scene.Name + ": ");
                return true;
            default:
                return false;
        }
    }

    private static void Print(SceneObject thing, string before)
    {
        Console.WriteLine($"{before}{thing.Name} {(thing.ActiveSelf ? "" : "(off) ")}{thing.Rect?.Size}");
        foreach (var child in thing.Children)
            Print(child, before + "  ");
    }
}
