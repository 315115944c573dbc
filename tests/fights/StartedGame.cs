using Engine;
using R;

namespace Fights;

/// <summary>The game with its real content, on the title screen and without a window.</summary>
internal static class StartedGame
{
    /// <param name="home">An empty folder for what the game writes.</param>
    public static void Start(string home)
    {
        Folders.Persistent = home;
        UseInstalledContent(home);
        Platform.SpeaksChinese = false;
        LanguageManager.ChooseFirstLanguage();
        Preferences.Set("UserAgreementConfirm", 1);
        ComponentTypes.Register(typeof(Entrance).Assembly);
        LuaEnvironment.Expose(typeof(Entrance).Assembly);
        GameScenes.Register();
        World.Load("Entrance");
        GameLoop.RunFor(3);
    }

    /// <summary>All who start it share one installation: copying tens of megabytes for each would fill the disk and take longer than a test.</summary>
    private static void UseInstalledContent(string home)
    {
        var shared = Path.Combine(Folders.Installed, "installed-for-tests");
        var install = new ContentInstall(Folders.Installed, shared, Path.Combine(home, "Version.cfg"));
        if (install.IsNeeded())
            install.Run();
        Directory.CreateSymbolicLink(Path.Combine(home, "Patch"), shared);
    }
}
