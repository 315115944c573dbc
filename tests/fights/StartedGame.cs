using Engine;
using R;

namespace Fights;

/// <summary>The game with its real content, on the title screen and without a window.</summary>
internal static class StartedGame
{
    private static string? _content;

    /// <param name="home">An empty folder for what the game writes.</param>
    public static void Start(string home)
    {
        Directory.CreateSymbolicLink(Path.Combine(home, "Patch"), _content ??= Install());
        Open(home);
    }

    /// <summary>Lets the game install its content by itself, as a player's does.</summary>
    public static void Open(string home)
    {
        Folders.Persistent = home;
        Platform.SpeaksChinese = false;
        LanguageManager.ChooseFirstLanguage();
        Preferences.Set("UserAgreementConfirm", 1);
        ComponentTypes.Register(typeof(Entrance).Assembly);
        LuaEnvironment.Expose(typeof(Entrance).Assembly);
        GameScenes.Register();
        World.Load("Entrance");
        GameLoop.RunFor(3);
    }

    /// <summary>Ends the game at once, whatever it does, so that another one can start.</summary>
    public static void Reset()
    {
        if (CBus.Exists)
        {
            // During a scene change the bus would refuse to be destroyed.
            CBus.Instance.InitParams();
            CBus.Instance.Destroy();
        }
        OEF.Instance.Destory();
        RUZUManager.Instance?.Clear();
        GameSetting.Reset();
        Plume.WayOut.Reset();
        HotfixSetting.Destroy();
        GameLoop.Reset();
        // What ends with its scene may have asked for a bus.
        if (CBus.Exists)
            CBus.Instance.Destroy();
        RUZUManager.InitInstance();
        KX.Basic.Random.Repeat(1);
        Screen.WindowIs(Screen.DesignWidth, Screen.DesignHeight);
    }

    /// <summary>All test processes share one installation: a copy of tens of megabytes for each would fill the disk and take longer than a test.</summary>
    private static string Install()
    {
        var shared = Path.Combine(Folders.Installed, "installed-for-tests");
        var install = new ContentInstall(Folders.Installed, shared, Path.Combine(shared, "none"));
        // Tests run in several processes at once, and the first one installs for all.
        using var turn = new Mutex(false, "Lanternline-installed-for-tests");
        turn.WaitOne();
        try
        {
            if (install.IsNeeded())
                install.Run();
            return shared;
        }
        finally
        {
            turn.ReleaseMutex();
        }
    }
}
