using System.Text.RegularExpressions;
using Authoring.Build;
using Authoring.Config;
using Engine;

namespace Authoring.Check;

/// <summary>"authoring check": builds, then loads everything as the game would and lists all that is wrong.</summary>
public static partial class CheckCommand
{
    /// <param name="older">A program that players may have: the content must fit that as well. By default the first one that was published with the present version.</param>
    public static int Run(string[] args, ProgramNames? older = null)
    {
        var build = BundleCommand.FromArguments(args);
        build.Run();
        ConfigBuild.Run(build);
        older ??= ProgramNames.ReadPresent(Lists);
        CheckAll(build, older);
        var result = BundleCommand.Report(build.Faults);
        Console.WriteLine($"{build.Bundles.Count} bundles, {build.Faults.All.Count} faults");
        if (older?.IsTooOld == true)
            Console.WriteLine("What players' programs lack needs a newer program: raise the second number of the version in Directory.Build.props.");
        return result;
    }

    /// <summary>The folder in the project that keeps the list of what players' programs offer.</summary>
    public static string Lists => Path.Combine(BundleCommand.FolderOf([], "authoring"), "Check");

    public static void CheckAll(ContentBuild build, ProgramNames? older = null)
    {
        LoadAll(build);
        // All that follows needs the kinds and properties that scripts add, and those scripts may fail.
        if (!build.Faults.TryLua("lua", () => new GameFactories(build.Content).Dispose()))
            return;
        if (ConfigBuild.IsCurrent(build))
            RecordCheck.Run(build.Content, build.OutputFolder, build.Faults);
        ScriptCalls.Run(build.Content, build.Faults, older);
        NameCheck.Run(build.Faults);
        ScriptCheck.Run(build);
        CheckRecords(build, older);
        BehaviourCheck.Run(build);
        TextCheck.Run(build.Content, build.Faults);
    }

    // References are looked up in the records as they are written.
    private static void CheckRecords(ContentBuild build, ProgramNames? older)
    {
        using var factories = new GameFactories(build.Content);
        var records = RecordReader.ReadAll(factories, build.Content, build.Faults);
        PathCheck.Run(build, records);
        new FigureCheck(build, records).Run();
        new NumberCheck(records, build.Faults).Run();
        NeedCheck.Run(records, build.Faults);
        RowCheck.Run(records, build.Faults);
        new StepCheck(build, records).Run();
        MapCheck.Run(build.Content, records, build.Faults);
        ClearingCheck.Run(build, records);
        LoopCheck.Run(records, build.Faults);
        CardCheck.Run(records, older, build.Faults);
        ScriptNames.Run(build.Content, factories, records, build.Faults);
        if (older is not null)
            new FitCheck(build, older).Run(records);
        foreach (var hint in ObsoleteCheck.Run(records))
            Console.WriteLine(hint);
        Bundle.UnloadAll();
    }

    /// <summary>Loads every asset of every bundle; each line that this writes to the log is a fault.</summary>
    public static void LoadAll(ContentBuild build)
    {
        var source = "content";
        // A file that can't be built is loaded as it last was, with faults that may be gone.
        var unbuilt = build.Faults.All.Select(static fault => fault.Split(',', ':')[0]).ToHashSet();
        void Hear(string text, string stack, LogType type)
        {
            var what = Unread().Replace(text, "");
            // Messages about templates already start with their file.
            if (build.Content.Find(what.Split(',')[0]) is null)
                build.Faults.Add(source, what);
            else
                foreach (var fault in what.Split('\n').Where(fault => !IsOfOther(fault) && !unbuilt.Contains(fault.Split(',')[0])))
                    build.Faults.Add(fault);
        }
        // A template that exists but can't be read is reported for itself, not at each place that uses it.
        var templates = build.Content.In("templates", ".xml").Select(static file => file.PathBelow("templates")).ToHashSet(StringComparer.OrdinalIgnoreCase);
        bool IsOfOther(string fault) => MissingTemplate().Match(fault) is { Success: true } missing && templates.Contains(missing.Groups["path"].Value);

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

    [GeneratedRegex("there is no template '(?<path>[^']*)'$")]
    private static partial Regex MissingTemplate();
}
