using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Engine.Desktop.Tests;

/// <summary>Starts the player as a person would, under a virtual screen where the system has one.</summary>
public static class PlayerRun
{
    private const string Plainly = "\"$@\"";

    /// <param name="home">Where the run keeps its data.</param>
    public static (int Code, string Output) StartAt(string home, params string[] arguments) => StartBy(Plainly, home, arguments);

    /// <param name="shell">On Linux, a shell command that starts "$@", the player.</param>
    public static (int Code, string Output) StartBy(string shell, string home, params string[] arguments)
    {
        using var process = BeginBy(shell, home, arguments);
        var errors = process.StandardError.ReadToEndAsync();
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        var answer = Regex.Match(output, @"exit code (\d+)\n\z");
        return (answer.Success ? int.Parse(answer.Groups[1].Value) : process.ExitCode, output + errors.Result);
    }

    public static Process Begin(string home, params string[] arguments) => BeginBy(Plainly, home, arguments);

    private static Process BeginBy(string shell, string home, string[] arguments)
    {
        var player = Path.Combine(AppContext.BaseDirectory, "Lanternline.dll");
        // The player's exit code is in the output, since xvfb-run has another one when it can't clean up after itself.
        string[] command = OperatingSystem.IsLinux()
            ? ["xvfb-run", "-a", "-s", "-screen 0 1920x1080x24", "sh", "-c", shell + "; echo exit code $?", "sh", "dotnet", player, .. arguments]
            : ["dotnet", player, .. arguments];
        var start = new ProcessStartInfo(command[0], command[1..]) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment[Folders.Variable] = home;
        return Process.Start(start)!;
    }

    /// <summary>Runs a stage by a rehearsal's lines in a small window.</summary>
    public static (int Code, string Output) Rehearse(string folder, string stage, params string[] lines)
    {
        var file = Path.Combine(folder, "rehearsal.txt");
        File.WriteAllLines(file, lines);
        return StartAt(folder, "--stage", stage, "--size", "640x360", "--rehearse", file);
    }
}
