using System.Diagnostics;
using Authoring.Build;
using Engine;

namespace Bench;

/// <summary>How fast templates are copied, bundles loaded and content built.</summary>
public sealed class ContentArea : Area
{
    private const int Objects = 200;
    private const int Bundles = 200;
    private const int AssetsEach = 5;

    public override void Measure()
    {
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            MeasureTemplates();
            MeasureLoading(folder);
            MeasureBuilding(folder);
        }
        finally
        {
            GameLoop.Reset();
            Directory.Delete(folder, recursive: true);
        }
    }

    private static void MeasureTemplates()
    {
        GameLoop.Reset();
        var row = """<Object name="Row" rect="left top 8 8 240 72" scale="1.1"><AudioSource volume="0.5" groupName="effects" /><Object rect="fill 4"><AudioSource pitch="0.9" /></Object></Object>""";
        var template = Template.Read($"<Object rect='fill'>{string.Concat(Enumerable.Repeat(row, Objects / 2))}</Object>", "rows.xml", (_, _) => null);
        template.Instantiate().DestroyNow();
        var milliseconds = Nanoseconds(20, count =>
        {
            for (var index = 0; index < count; index++)
                template.Instantiate();
            GameLoop.Reset();
        }) / 1e6;
        AtMost("content.instantiate_200_objects", milliseconds, "ms", 1);
    }

    private static void MeasureLoading(string folder)
    {
        var icon = Picture.Pack(96, 96, new byte[96 * 96 * 4]);
        for (var index = 0; index < Bundles; index++)
            BundleFile.Write(Path.Combine(folder, $"{index}.asset"), [.. Enumerable.Range(0, AssetsEach).Select(asset => ($"icon{asset}", "sprite", "1 0 0 0 0 0.5 0.5", icon))]);
        // The first round compiles.
        Load(folder);
        var worst = Load(folder);
        AtMost("content.worst_frame_while_loading_1000", worst, "ms", 4);
    }

    /// <summary>Loads everything in steps, six bundles at a time, and gives the longest frame in milliseconds.</summary>
    private static double Load(string folder)
    {
        var waiting = new Queue<string>(Enumerable.Range(0, Bundles).Select(index => $"{index}.asset"));
        var opening = new List<BundleOpening>();
        var loading = new List<AssetLoading>();
        var worst = 0.0;
        while (waiting.Count + opening.Count + loading.Count > 0)
        {
            var start = Stopwatch.GetTimestamp();
            while (opening.Count < 6 && waiting.TryDequeue(out var name))
                opening.Add(Bundle.OpenInSteps(Path.Combine(folder, name), name));
            GameLoop.Frame(Clock.Step);
            foreach (var done in opening.Where(open => open.IsDone))
                loading.AddRange(Enumerable.Range(0, AssetsEach).Select(asset => done.Bundle!.LoadInSteps($"icon{asset}", typeof(Sprite))));
            opening.RemoveAll(open => open.IsDone);
            loading.RemoveAll(load => load.IsDone);
            worst = Math.Max(worst, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            Thread.Sleep(1);
        }
        Bundle.UnloadAll();
        return worst;
    }

    private static void MeasureBuilding(string folder)
    {
        var content = Directory.GetCurrentDirectory();
        while (!Directory.Exists(Path.Combine(content, "content")))
            content = Path.GetDirectoryName(content) ?? throw new DirectoryNotFoundException("Start ./bench in the project's folder.");
        var times = new double[2];
        for (var run = 0; run < times.Length; run++)
        {
            var start = Stopwatch.GetTimestamp();
            new ContentBuild(Path.Combine(content, "content"), Path.Combine(folder, "out")).Run();
            times[run] = Stopwatch.GetElapsedTime(start).TotalSeconds;
        }
        AtMost("content.first_build", times[0], "s", 30);
        AtMost("content.unchanged_build", times[1], "s", 2);
    }
}
