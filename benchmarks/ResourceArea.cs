using System.Diagnostics;
using Engine;

namespace Bench;

/// <summary>How the game loads resources by path, and what stays of them.</summary>
public sealed class ResourceArea : Area
{
    private const int Bundles = 200;
    private const int PicturesEach = 5;

    private static readonly string[] Paths = PathsOf("set");

    private static string[] PathsOf(string folder) =>
        [.. Enumerable.Range(0, Bundles * PicturesEach).Select(index => $"ui/{folder}{index / PicturesEach}/icon{index % PicturesEach}")];

    protected override void Measure()
    {
        WriteBundles(Folder + "/Asset/");
        GameSetting.Instance.virtualStreamingAddress = Folder;
        var resources = new ResManager();
        CBus.Instance.RegManager(nameof(ResManager), resources, Enum_System.OperationType.None);
        MeasureLoading(resources);
        MeasureKnown(resources);
    }

    private static void WriteBundles(string folder)
    {
        var icon = Picture.Pack(96, 96, new byte[96 * 96 * 4]);
        BundleFile.Write(folder + "Asset", [("manifest", "text", "", "{}"u8.ToArray())]);
        foreach (var name in Enumerable.Range(0, Bundles).SelectMany(index => new[] { $"set{index}", $"own{index}" }))
            BundleFile.Write($"{folder}ui/{name}.asset", [.. Enumerable.Range(0, PicturesEach).Select(picture => ($"icon{picture}", "sprite", "1 0 0 0 0 0.5 0.5", icon))]);
    }

    private static void MeasureLoading(ResManager resources)
    {
        // Resources that a running game holds anyway.
        foreach (var path in PathsOf("own"))
            resources.GetRes<Sprite>(path);
        // The first rounds compile code and start threads. Of the others the fastest counts, since it had the least other load.
        LoadAndRelease(resources);
        var before = Memory();
        var worst = LoadAndRelease(resources);
        AtMost("resources.worst_frame_while_loading_1000", worst, "ms", 4);
        AtMost("resources.memory_after_release", 100.0 * Memory() / before - 100, "% more", 5);
    }

    private static double LoadAndRelease(ResManager resources) => Enumerable.Range(0, 8).Min(_ =>
    {
        var worst = Load(resources);
        Release(resources);
        return worst;
    });

    /// <summary>Requests everything at once, and returns the longest frame in milliseconds until all has loaded.</summary>
    private static double Load(ResManager resources)
    {
        var there = 0;
        var start = Stopwatch.GetTimestamp();
        foreach (var path in Paths)
            resources.GetResAsync<Sprite>(path, false, icon => there += icon is null ? 0 : 1);
        var worst = 0.0;
        while (there < Paths.Length)
        {
            GameLoop.Frame(Clock.Step);
            OEF.Instance.Update();
            worst = Math.Max(worst, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            Thread.Sleep(1);
            start = Stopwatch.GetTimestamp();
        }
        return worst;
    }

    // The lowest of several values, since other threads may still hold memory for a moment.
    private static long Memory() => Enumerable.Range(0, 5).Min(_ =>
    {
        Thread.Sleep(20);
        return GC.GetTotalMemory(true);
    });

    private static void Release(ResManager resources)
    {
        foreach (var path in Paths)
            resources.UnloadRes(path, false, path);
        resources.resloader!.GCImmediate();
    }

    private static void MeasureKnown(ResManager resources)
    {
        foreach (var path in Paths)
            resources.GetRes<Sprite>(path);
        var known = Nanoseconds(1_000_000, count =>
        {
            for (var index = 0; index < count; index++)
                Sink += resources.GetRes<Sprite>(Paths[index % Paths.Length]) is null ? 1 : 0;
        });
        AtMost("resources.known_path", known, "ns", 300);
    }
}
