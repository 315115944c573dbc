namespace Lanternline;

/// <summary>Hands the window over to the game.</summary>
public sealed class GameProgram : IProgram
{
    private readonly string? _scripts;
    private readonly Task _types;

    /// <param name="scripts">A folder whose scripts are used in place of the installed ones, or none.</param>
    public GameProgram(string? scripts)
    {
        _scripts = scripts;
        // The window opens meanwhile.
        _types = Task.Run(static () =>
        {
            ComponentTypes.Register(typeof(Entrance).Assembly);
            LuaEnvironment.Expose(typeof(Entrance).Assembly);
        });
        if (!FolderHold.Take())
            return;
        LogFile.Begin();
        StartNotes.Begin();
    }

    public bool HasFailed => FolderHold.IsElsewhere || World.Get("Error") is not null || ErrorPage.IsShown;

    public void Start()
    {
        _types.Wait();
        ChooseDensity();
        Screen.Resized += ChooseDensity;
        if (FolderHold.IsElsewhere)
            SecondStart.Show(BeginLate);
        else
            Begin();
    }

    public string? Run(string command)
    {
        var console = ExternTarnConsole.Make();
        console.Execute(command);
        return console.znCommandDic!.ContainsKey(command.Split(' ')[0]) ? console.Failure?.Message : $"there is no developer command '{command}'";
    }

    /// <summary>Open bundles keep their pictures' density, so it must suit full screen from the start.</summary>
    private static void ChooseDensity() => Picture.Density = Math.Max(Screen.Height, Screen.FullHeight) > Screen.DesignHeight ? 2 : 1;

    private void BeginLate()
    {
        LogFile.Begin();
        Begin();
    }

    private void Begin()
    {
        LanguageManager.ChooseFirstLanguage();
        ErrorWatch.Begin();
        GameScenes.Register();
        if (_scripts is not null)
            ScriptWatch.Begin(_scripts);
        World.Load("Entrance");
    }
}
