using Engine;
using R;

namespace Fights;

/// <summary>The game with its real content, on the title screen and without a window.</summary>
internal static class StartedGame
{
    private static string? content;

    /// <param name="home">An empty folder for what the game writes.</param>
    public static void Start(string home)
    {
        Folders.Persistent = home;
        Directory.CreateSymbolicLink(Path.Combine(home, "Patch"), content ??= Install());
        Platform.SpeaksChinese = false;
        LanguageManager.ChooseFirstLanguage();
        Preferences.Set("UserAgreementConfirm", 1);
        ComponentTypes.Register(typeof(Entrance).Assembly);
        LuaEnvironment.Expose(typeof(Entrance).Assembly);
        GameScenes.Register();
        World.Load("Entrance");
        GameLoop.RunFor(3);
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
