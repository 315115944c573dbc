using System.Diagnostics;

namespace Authoring.Build;

/// <summary>"authoring build": makes the bundles that have changed.</summary>
public static class BuildCommand
{
    public static int Run(string[] args)
    {
        var start = Stopwatch.GetTimestamp();
        var build = FromArguments(args);
        build.Run();
        if (build.Made > 0)
            Console.WriteLine(FormattableString.Invariant($"Built {build.Made} of {build.Bundles.Count} bundles in {Stopwatch.GetElapsedTime(start).TotalSeconds:0.0} s"));
        return Report(build.Faults);
    }

    /// <summary>Reads "--content FOLDER" and "--out FOLDER"; by default the "content" and "out" folders of the project.</summary>
    internal static ContentBuild FromArguments(string[] args)
    {
        var root = Directory.GetCurrentDirectory();
        while (!Directory.Exists(Path.Combine(root, "content")) && Path.GetDirectoryName(root) is { } above)
            root = above;
        return new(Option(args, "--content") ?? Path.Combine(root, "content"), Option(args, "--out") ?? Path.Combine(root, "out"));
    }

    internal static int Report(Faults faults)
    {
        foreach (var fault in faults.All)
            Console.Error.WriteLine(fault);
        return faults.All.Count == 0 ? 0 : 1;
    }

    private static string? Option(string[] args, string name) => Array.IndexOf(args, name) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;
}
