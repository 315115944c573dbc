using System.Diagnostics;
using Authoring.Build;
using Engine;

namespace Bench;

/// <summary>How fast templates are copied and content is built.</summary>
public sealed class ContentArea : Area
{
    private const int Objects = 200;

    protected override void Measure()
    {
        MeasureTemplates();
        MeasureBuilding();
    }

    private static void MeasureTemplates()
    {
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

    private static void MeasureBuilding()
    {
        var times = new double[2];
        for (var run = 0; run < times.Length; run++)
        {
            // Runs in a process of its own, as from ./play, so that its settings for memory and compilation apply.
            var start = Stopwatch.GetTimestamp();
            string[] command = [Path.Combine(AppContext.BaseDirectory, "authoring.dll"), "build", "--content", BundleCommand.FolderOf([], "content"), "--out", Path.Combine(Folder, "out")];
            using var build = Process.Start(new ProcessStartInfo("dotnet", command) { RedirectStandardOutput = true })!;
            build.StandardOutput.ReadToEnd();
            build.WaitForExit();
            if (build.ExitCode != 0)
                throw new InvalidOperationException("The content has faults.");
            times[run] = Stopwatch.GetElapsedTime(start).TotalSeconds;
        }
        AtMost("content.first_build", times[0], "s", 15);
        AtMost("content.unchanged_build", times[1], "s", 2);
    }
}
