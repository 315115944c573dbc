using System.Globalization;
using Engine;
using Fights;
using Laps;

namespace Bench;

/// <summary>Visits all scenes a given number of times, and reports the lap in which objects were left behind or errors occurred.</summary>
internal static class LapsAroundScenes
{
    /// <summary>Whether the arguments ask for laps: "laps" or "laps 200".</summary>
    public static bool Handle(string[] args)
    {
        if (args is not ["laps", .. var rest])
            return false;
        Run(rest is [var count] ? int.Parse(count, CultureInfo.InvariantCulture) : 20);
        return true;
    }

    private static void Run(int count)
    {
        var home = Directory.CreateTempSubdirectory("lanternline").FullName;
        var failures = 0;
        Log.Received += (text, _, type) =>
        {
            if (type is LogType.Log or LogType.Warning)
                return;
            failures++;
            Console.WriteLine(text);
        };
        ShownScope.IsGuarded = true;
        Screen.WindowIs(Screen.DesignWidth, Screen.DesignHeight);
        StartedGame.Start(home);
        Census? before = null;
        for (var lap = 1; lap <= count; lap++)
        {
            var now = SceneLap.Run();
            // The first two laps create objects that stay for good.
            if (lap > 2 && now.Beyond(before!) is { Length: > 0 } left)
                Console.WriteLine($"lap {lap}: {left}");
            before = now;
        }
        Console.WriteLine($"{count} laps, {failures} errors, {GC.GetTotalMemory(true) >> 20} MB at the end");
        Directory.Delete(home, recursive: true);
    }
}
