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
    internal static ContentBuild FromArguments(string[] args) => new(FolderOf(args, "content"), FolderOf(args, "out"))
    {
        BundleKey = GameSetting.Instance.bundleKey,
    };

    /// <summary>A folder that an option names, or the project's own one.</summary>
    internal static string FolderOf(string[] args, string name)
    {
        if (Array.IndexOf(args, "--" + name) is >= 0 and var at && at + 1 < args.Length)
            return args[at + 1];
        var root = Directory.GetCurrentDirectory();
        while (!Directory.Exists(Path.Combine(root, "content")) && Path.GetDirectoryName(root) is { } above)
            root = above;
        return Path.Combine(root, name);
    }

    internal static int Report(Faults faults)
    {
        foreach (var fault in faults.All)
            Console.Error.WriteLine(fault);
        return faults.All.Count == 0 ? 0 : 1;
    }
}
