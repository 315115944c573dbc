using Fights;

namespace Game.Tests;

/// <summary>A test of the game with its real content, on the title screen and without a window.</summary>
public abstract class StartedGameTest : GameTest
{
    protected StartedGameTest() => StartedGame.Start(Home);

    protected static UIManager Panels => Manager<UIManager>();

    protected static T Manager<T>() where T : ManagerBase => (T)CBus.Instance.GetManager(typeof(T).Name)!;

    protected static object? Lua(string text) => CBus.Instance.luaEnv!.Run(text) is [var first, ..] ? first : null;

    /// <summary>Begins the line's first fight. Only newcomers are taught there.</summary>
    protected static void BeginFight(bool isNewcomer = false) =>
        Lua($"PlayerData.Enter('') {(isNewcomer ? "" : "PlayerData.ServerData.won = { ['20100001'] = 'won' } ")}Battles.Start(20100001)");

    protected void AssertNothingFailed() => Assert.DoesNotContain(Logged, line => line.StartsWith("Exception") || line.StartsWith("Error"));
}
