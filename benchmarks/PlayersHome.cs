using System.Diagnostics;
using System.Globalization;

namespace Bench;

/// <summary>The folder of a player who has accepted the agreement. Each run of the game in it is a process of its own.</summary>
internal sealed class PlayersHome : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("lanternline").FullName;

    public PlayersHome() => File.WriteAllText(Path.Combine(_folder, "preferences.json"), """{ "UserAgreementConfirm": 1 }""");

    /// <summary>Plays a run and returns its figures, printed there as "name=value". Lines that begin with "#" are passed on.</summary>
    public Dictionary<string, double> Play(string run, params string[] more)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(PlayersHome).Assembly.Location, run, .. more])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        start.Environment["LANTERNLINE_HOME"] = _folder;
        // The values that the player's own settings file has.
        start.Environment["DOTNET_TieredPGO"] = "0";
        start.Environment["DOTNET_gcServer"] = "1";
        // Without any device the game unpacks music on the main thread.
        start.Environment["SDL_AUDIODRIVER"] = "dummy";
        // With Mesa's software renderer, which this hides from it, the game would upload pictures on the main thread.
        start.Environment["force_gl_renderer"] = "A graphics card";
        using var process = Process.Start(start)!;
        var errors = process.StandardError.ReadToEndAsync();
        var figures = new Dictionary<string, double>();
        while (process.StandardOutput.ReadLine() is { } line)
            if (line.StartsWith('#'))
                Console.WriteLine(line);
            else if (line.Split('=') is [var name, var value])
                figures[name] = double.Parse(value, CultureInfo.InvariantCulture);
        process.WaitForExit();
        return process.ExitCode == 0 ? figures : throw new InvalidOperationException("The game has ended early: " + errors.Result);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
