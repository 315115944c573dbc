namespace Lanternline;

/// <summary>Runs the game in the window.</summary>
public sealed class GameProgram : IProgram
{
    private readonly string? _scripts;
    private readonly Task _types;

    /// <param name="scripts">A folder whose scripts replace the installed ones, or none.</param>
    public GameProgram(string? scripts)
    {
        _scripts = scripts;
        // Runs while the window is being opened.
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

    /// <summary>Open bundles keep their images' density, so it must be sufficient for full screen from the start.</summary>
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
