using System.Diagnostics;
using System.IO.Compression;
using Authoring.Publish;
using QV.Core.Utils;

namespace Bench;

/// <summary>Compares unpacking with the platform's own streams, on the same 64 MB.</summary>
public sealed class CoreArea : Area
{
    private const int Megabytes = 64;

    protected override void Measure()
    {
        var source = Path.Combine(Folder, "in");
        Directory.CreateDirectory(source);
        File.WriteAllBytes(Path.Combine(source, "data.asset"), Content());

        var copy = Path.Combine(Folder, "copy");
        var pack = Path.Combine(Folder, "p.jab");
        PackWriter.Write(source, ["data.asset"], pack);
        var start = DataStart(pack);
        Ratio("core.expand_to_platform", () => UtilsJab.Decode(pack, Path.Combine(Folder, "out"), 1 << 17), () =>
        {
            using var stream = File.OpenRead(pack);
            stream.Position = start;
            using var unpacked = new ZLibStream(stream, CompressionMode.Decompress);
            using var target = File.Create(copy);
            unpacked.CopyTo(target);
        });
    }

    private static long DataStart(string pack)
    {
        using var reader = new BinaryReader(File.OpenRead(pack));
        return UtilsJab.LoadHeader(reader)!.DataSectionGOffset;
    }

    // Half noise, half repetition, so that compression has something to do.
    private static byte[] Content()
    {
        var bytes = new byte[Megabytes << 20];
        var random = new Random(1);
        for (var start = 0; start < bytes.Length; start += 256)
            random.NextBytes(bytes.AsSpan(start, 128));
        return bytes;
    }

    // The time to write a file varies a lot, so the median of many pairs counts.
    private static void Ratio(string name, Action ours, Action platform)
    {
        var ratios = new double[25];
        for (var run = 0; run < ratios.Length; run++)
        {
            var mine = Seconds(ours);
            ratios[run] = Seconds(platform) / mine;
        }
        Array.Sort(ratios);
        AtLeast(name, ratios[ratios.Length / 2], "ratio", 0.8);
    }

    private static double Seconds(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }
}
