using System.Diagnostics;
using System.Globalization;

namespace Bench;

/// <summary>From the start of the process to the main screen, with the agreement accepted and the content installed.</summary>
public sealed class StartArea : Area
{
    private const int Runs = 3;

    public override void Measure()
    {
        var home = Directory.CreateTempSubdirectory("lanternline").FullName;
        try
        {
            File.WriteAllText(Path.Combine(home, "preferences.json"), """{ "UserAgreementConfirm": 1 }""");
            // The first run installs the content.
            Play(home, StartRun.Newcomer);
            var runs = Enumerable.Range(0, Runs).Select(_ => Play(home)).ToArray();
            AtMost("start.title_can_be_used", Middle(runs, "title"), "s", 1.2);
            AtMost("start.main_screen_can_be_used", Middle(runs, "main"), "s", 1.3);
            AtMost("start.memory_on_main_screen", Middle(runs, "memory"), "MB", 350);
            AtMost("start.processor_time_of_main_screen_frame", Middle(runs, "processor"), "ms", 4);
        }
        finally
        {
            Directory.Delete(home, recursive: true);
        }
    }

    private static double Middle(Dictionary<string, double>[] runs, string name) => runs.Select(run => run[name]).Order().ElementAt(runs.Length / 2);

    private static Dictionary<string, double> Play(string home, params string[] more)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(StartArea).Assembly.Location, StartRun.Name, Stopwatch.GetTimestamp().ToString(), .. more])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        start.Environment["LANTERNLINE_HOME"] = home;
        // The value that the player's own settings file has.
        start.Environment["DOTNET_TieredPGO"] = "0";
        using var process = Process.Start(start)!;
        var errors = process.StandardError.ReadToEndAsync();
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        if (process.ExitCode != 0)
            throw new InvalidOperationException("The game has ended early: " + errors.Result);
        return output.Split('\n').Select(line => line.Trim().Split('=')).Where(pair => pair.Length == 2)
            .ToDictionary(pair => pair[0], pair => double.Parse(pair[1], CultureInfo.InvariantCulture));
    }
}
