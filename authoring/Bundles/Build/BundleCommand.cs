using System.Diagnostics;

namespace Authoring.Build;

/// <summary>Builds the bundles that have changed, and reports faults in the content.</summary>
public static class BundleCommand
{
    /// <param name="more">Further build steps for the same files.</param>
    public static int Run(string[] args, Action<ContentBuild>? more = null)
    {
        var start = Stopwatch.GetTimestamp();
        var build = FromArguments(args);
        build.Run();
        more?.Invoke(build);
        if (build.Made > 0)
            Console.WriteLine(FormattableString.Invariant($"Built {build.Made} of {build.Bundles.Count} bundles in {Stopwatch.GetElapsedTime(start).TotalSeconds:0.0} s"));
        return Report(build.Faults);
    }

    /// <summary>Reads "--content FOLDER" and "--out FOLDER"; by default the "content" and "out" folders of the project.</summary>
    public static ContentBuild FromArguments(string[] args) =>
        new(FolderOf(args, "content"), FolderOf(args, "out")) { BundleKey = Environment.GetEnvironmentVariable("LANTERNLINE_BUNDLE_KEY") };

    /// <summary>A folder that an option names, or the project's own one.</summary>
    public static string FolderOf(string[] args, string name)
    {
        if (OptionOf(args, name) is { } named)
            return named;
        var root = Directory.GetCurrentDirectory();
        while (!Directory.Exists(Path.Combine(root, "content")) && Path.GetDirectoryName(root) is { } above)
            root = above;
        return Path.Combine(root, name);
    }

    /// <summary>The argument after "--name", or none.</summary>
    public static string? OptionOf(string[] args, string name) => Array.IndexOf(args, "--" + name) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;

    public static int Report(Faults faults)
    {
        foreach (var fault in faults.All)
            Console.Error.WriteLine(fault);
        return faults.All.Count == 0 ? 0 : 1;
    }
}
