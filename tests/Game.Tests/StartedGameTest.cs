using Fights;

namespace Game.Tests;

/// <summary>A test of the game with its real content, on the title screen and without a window.</summary>
public abstract class StartedGameTest : GameTest
{
    protected StartedGameTest()
    {
        StartedGame.Start(Home);
        AssertNothingFailed();
        // Scripts draw the seed of each fight.
        Lua("math.randomseed(1)");
    }

    protected static UIManager Panels => Partner.Manager<UIManager>();

    protected static object? Lua(string text) => CBus.Instance.luaEnv!.Run(text) is [var first, ..] ? first : null;

    /// <summary>The player has won the line's first fight, and knows what each foe does.</summary>
    protected const string Experienced =
        "PlayerData.ServerData.won = { ['20100001'] = 'won' } for _, page in ipairs(Records('LogFactory')) do PlayerData.See(page.onceLessonId) end ";

    /// <summary>Begins the line's first fight. Only new players get lessons there.</summary>
    protected static void BeginFight(bool isNewcomer = false) => Lua($"PlayerData.Enter('') {(isNewcomer ? "" : Experienced)}Battles.Start(20100001)");

    /// <summary>Whether a sound is playing. Its variants have a number behind the name.</summary>
    protected static bool IsHeard(string name) =>
        CBus.Instance.mainGO!.Children.Any(child => child.Name.TrimEnd([.. "_0123456789"]) == name && child.Get<AudioSource>() is { IsPlaying: true });

    protected void AssertNothingFailed()
    {
        var failures = Logged.Where(static line => line.StartsWith("Exception") || line.StartsWith("Error")).Select(line => $"{line}\n{Stacks[line]}").ToArray();
        Assert.True(failures.Length == 0, string.Join('\n', failures));
    }
}
