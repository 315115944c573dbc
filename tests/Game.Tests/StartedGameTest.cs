namespace Game.Tests;

/// <summary>A test of the game with its real content, on the title screen and without a window.</summary>
public abstract class StartedGameTest : GameTest
{
    protected StartedGameTest()
    {
        UseInstalledContent();
        Platform.SpeaksChinese = false;
        LanguageManager.ChooseFirstLanguage();
        Preferences.Set("UserAgreementConfirm", 1);
        ComponentTypes.Register(typeof(Entrance).Assembly);
        LuaEnvironment.Expose(typeof(Entrance).Assembly);
        GameScenes.Register();
        World.Load("Entrance");
        GameLoop.RunFor(3);
    }

    /// <summary>All tests share one installation: copying tens of megabytes for each would fill the disk and take longer than the test.</summary>
    private void UseInstalledContent()
    {
        var shared = Path.Combine(Folders.Installed, "installed-for-tests");
        var install = new ContentInstall(Folders.Installed, shared, Path.Combine(Home, "Version.cfg"));
        if (install.IsNeeded())
            install.Run();
        Directory.CreateSymbolicLink(Path.Combine(Home, "Patch"), shared);
    }

    protected static UIManager Panels => Manager<UIManager>();

    protected static T Manager<T>() where T : ManagerBase => (T)CBus.Instance.GetManager(typeof(T).Name)!;

    protected static object? Lua(string text) => CBus.Instance.luaEnv!.Run(text) is [var first, ..] ? first : null;

    /// <summary>Begins the line's first fight. Only newcomers are taught there.</summary>
    protected static void BeginFight(bool isNewcomer = false) =>
        Lua($"PlayerData.Enter('') {(isNewcomer ? "" : "PlayerData.ServerData.won = { ['20100001'] = 'won' } ")}Battles.Start(20100001)");

    protected void AssertNothingFailed() => Assert.DoesNotContain(Logged, line => line.StartsWith("Exception") || line.StartsWith("Error"));
}
