using System.Diagnostics;

namespace Bench;

/// <summary>From the start of the process to the main screen, with the agreement accepted and the content installed.</summary>
public sealed class StartArea : Area
{
    private const int Runs = 3;

    protected override void Measure()
    {
        using var home = new PlayersHome();
        // The first run installs the content.
        Play(home, StartRun.Newcomer);
        var runs = Enumerable.Range(0, Runs).Select(_ => Play(home)).ToArray();
        AtMost("start.title_can_be_used", Middle(runs, "title"), "s", 1.2);
        AtMost("start.main_screen_can_be_used", Middle(runs, "main"), "s", 1.3);
        AtMost("start.memory_on_main_screen", Middle(runs, "memory"), "MB", 350);
        AtMost("start.processor_time_of_main_screen_frame", Middle(runs, "processor"), "ms", 4);
    }

    private static Dictionary<string, double> Play(PlayersHome home, params string[] more) => home.Play(StartRun.Name, [Stopwatch.GetTimestamp().ToString(), .. more]);
}
