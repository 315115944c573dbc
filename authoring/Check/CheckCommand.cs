using Authoring.Build;
using Engine;

namespace Authoring.Check;

/// <summary>"authoring check": builds, then loads everything as the game would and lists all that is wrong.</summary>
public static class CheckCommand
{
    public static int Run(string[] args)
    {
        var build = BuildCommand.FromArguments(args);
        build.Run();
        CheckAll(build);
        var result = BuildCommand.Report(build.Faults);
        Console.WriteLine($"{build.Bundles.Count} bundles, {build.Faults.All.Count} faults");
        return result;
    }

    public static void CheckAll(ContentBuild build)
    {
        LoadAll(build);
        RecordCheck.Run(build.Content, build.OutputFolder, build.Faults);
        ScriptCheck.Run(build.Content, build.Faults);
        PathCheck.Run(build);
        BehaviourCheck.Run(build);
        TextCheck.Run(build.Content, build.Faults);
    }

    /// <summary>Loads every asset of every bundle; each line that this writes to the log is a fault.</summary>
    public static void LoadAll(ContentBuild build)
    {
        void Hear(string text, string stack, LogType type) => build.Faults.Add("content", text);
        ComponentTypes.Register(typeof(SafeMath).Assembly);
        Log.Written += Hear;
        foreach (var name in build.Bundles)
            if (Bundle.Open(build.PathOf(name), name) is { } bundle)
                foreach (var (asset, type) in bundle.Assets)
                    bundle.Load(asset, type);
        Bundle.UnloadAll();
        Log.Written -= Hear;
    }
}
