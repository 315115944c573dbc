using Engine;
using Fights;

namespace Bench;

/// <summary>The game with its real content and a new player in it.</summary>
internal static class PlayedGame
{
    /// <summary>Starts the game, runs an action in it, and prints exceptions.</summary>
    public static void Run(Action action)
    {
        var home = Directory.CreateTempSubdirectory("lanternline").FullName;
        Screen.WindowIs(Screen.DesignWidth, Screen.DesignHeight);
        StartedGame.Start(home);
        Log.Received += static (message, trace, type) =>
        {
            if (type is LogType.Exception)
                Console.WriteLine($"{message}\n{trace}");
        };
        CBus.Instance.luaEnv!.Run("PlayerData.Enter('')");
        action();
        Directory.Delete(home, recursive: true);
    }
}
