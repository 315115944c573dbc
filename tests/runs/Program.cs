using System.Diagnostics;
using System.Text.RegularExpressions;

// Runs every test, side by side in processes of their own, and ends with "N passed, N failed".
// The game's cases share statics and run one after the other, so these folders have a process each; all others go together.
string[] shares = ["battle hud hotupdate", "home", "train adventure app"];

var results = Directory.CreateTempSubdirectory("lanternline-tests").FullName;
try
{
    var counts = await Task.WhenAll(Directory.GetDirectories("tests", "*.Tests").Order().SelectMany(folder => Begin(Path.GetFileName(folder))));
    var (passed, failed) = (counts.Sum(count => count.Passed), counts.Sum(count => count.Failed));
    Console.WriteLine($"{passed} passed, {failed} failed");
    return failed == 0 && passed > 0 ? 0 : 1;
}
finally
{
    Directory.Delete(results, recursive: true);
}

IEnumerable<Task<(int Passed, int Failed)>> Begin(string project)
{
    if (project != "Game.Tests")
        return [Run(project, project)];
    string Filter(string folders, string comparison, char between) =>
        string.Join(between, folders.Split(' ').Select(folder => $"FullyQualifiedName{comparison}{project}.{folder}."));
    return shares.Select(share => Run(project, $"{project} {share}", "--filter", Filter(share, "~", '|')))
        .Append(Run(project, $"{project}, others", "--filter", Filter(string.Join(' ', shares), "!~", '&')));
}

async Task<(int Passed, int Failed)> Run(string project, string name, params string[] filter)
{
    var counted = Path.Combine(results, name + ".trx");
    var start = new ProcessStartInfo("dotnet", ["test", $"tests/{project}/bin/Release/net10.0/{project}.dll", "--nologo", "--logger", "trx;LogFileName=" + counted, .. filter])
    {
        RedirectStandardOutput = true,
        RedirectStandardError = true,
    };
    using var process = Process.Start(start)!;
    var told = await Task.WhenAll(process.StandardOutput.ReadToEndAsync(), process.StandardError.ReadToEndAsync());
    await process.WaitForExitAsync();
    var counters = Regex.Match(File.Exists(counted) ? File.ReadAllText(counted) : "", "<Counters total=\"(?<total>\\d+)\".* passed=\"(?<passed>\\d+)\"");
    _ = int.TryParse(counters.Groups["passed"].Value, out var passed);
    _ = int.TryParse(counters.Groups["total"].Value, out var total);
    // A run that crashed has counted only the tests before the crash, or none.
    var failed = Math.Max(total - passed, process.ExitCode == 0 ? 0 : 1);
    Console.WriteLine($"{(failed > 0 ? string.Concat(told) : "")}{name}: {passed} passed, {failed} failed");
    return (passed, failed);
}
