using System.Text.RegularExpressions;
using Authoring.Build;
using Authoring.Config;
using Engine;

namespace Authoring.Check;

/// <summary>"authoring check": builds, then loads everything as the game would and lists all that is wrong.</summary>
public static partial class CheckCommand
{
    public static int Run(string[] args)
    {
        var build = BundleCommand.FromArguments(args);
        build.Run();
        ConfigBuild.Run(build);
        CheckAll(build);
        var result = BundleCommand.Report(build.Faults);
        Console.WriteLine($"{build.Bundles.Count} bundles, {build.Faults.All.Count} faults");
        return result;
    }

    public static void CheckAll(ContentBuild build)
    {
        LoadAll(build);
        RecordCheck.Run(build.Content, build.OutputFolder, build.Faults);
        ScriptCalls.Run(build.Content, build.Faults);
        NameCheck.Run(build.Faults);
        ScriptCheck.Run(build);
        PathCheck.Run(build);
        BehaviourCheck.Run(build);
        TextCheck.Run(build.Content, build.Faults);
    }

    /// <summary>Loads every asset of every bundle; each line that this writes to the log is a fault.</summary>
    public static void LoadAll(ContentBuild build)
    {
        var source = "content";
        void Hear(string text, string stack, LogType type)
        {
            var what = Unread().Replace(text, "");
            // Templates know where they stand themselves.
            if (build.Content.Find(what.Split(',')[0]) is null)
                build.Faults.Add(source, what);
            else
                build.Faults.Add(what);
        }
        ComponentTypes.Register(typeof(SafeMath).Assembly);
        Log.Written += Hear;
        foreach (var name in build.Bundles)
            if (Bundle.Open(build.PathOf(name), name, build.BundleKey) is { } bundle)
                foreach (var (asset, type) in bundle.Assets)
                {
                    source = build.SourcesOf(name, asset).FirstOrDefault(name);
                    if (bundle.Load(asset, type) is AudioClip clip)
                        build.Faults.Try(source, clip.Check);
                }
        Bundle.UnloadAll();
        Log.Written -= Hear;
    }

    [GeneratedRegex("^'[^']*' in bundle '[^']*' can't be read: ")]
    private static partial Regex Unread();
}
