using QV.Core.Common.Data;
using QV.Core.Network.Download.Protocol.Data;

namespace QV.Core.Network.Download.Data;

/// <summary>Calculates the download speed from the times at which files were complete. Thread-safe.</summary>
public sealed class DownloadSpeed : JsonData<DownloadSpeed>, IDownloadSpeed
{
    private const string Start = "StartPoint";
    private static readonly Lock Guard = new();

    public int sampleCount;
    private int _minSampleCount;
    public List<DownloadSpeedUnit> speedPoints = [];

    /// <summary>Set it to the number of download threads.</summary>
    public int SampleCount
    {
        get => sampleCount;
        set => (sampleCount, _minSampleCount) = ((int)(value * 1.5f), (int)(value * 1.2f));
    }

    public long TotalCostTime
    {
        get
        {
            lock (Guard)
                return speedPoints.Count < 2 ? 0 : speedPoints.Max(point => point.timeTicks) - speedPoints.Min(point => point.timeTicks);
        }
    }

    public static DownloadSpeed Create(long startTimeTicks, int sampleCount)
    {
        var speed = new DownloadSpeed();
        speed.Init(startTimeTicks, sampleCount);
        return speed;
    }

    public void Init(long startTimeTicks, int sampleCount)
    {
        SampleCount = sampleCount;
        AddSpeedPoint(DownloadSpeedUnit.Create(Start, 0, startTimeTicks));
    }

    /// <summary>Ignores a file that was already added.</summary>
    public void AddSpeedPoint(DownloadSpeedUnit? added)
    {
        if (added is not { Valid: true })
            return;
        lock (Guard)
            if (!speedPoints.Exists(point => point.key == added.key))
                speedPoints.Add(added);
    }

    /// <summary>The average speed of the whole download, plus the mean change between the latest files.</summary>
    public float CalcDownloadSpeed()
    {
        lock (Guard)
        {
            if (speedPoints.Count < _minSampleCount)
                return 0;
            var whole = WholeRate();
            var latest = speedPoints.TakeLast(sampleCount).ToArray();
            var rates = latest.Zip(latest.Skip(1), Rate).ToArray();
            // With one thread there is no pair to compare.
            var result = rates.Length == 0 ? whole : whole + rates.Average();
            return result <= 0 ? whole : result;
        }
    }

    public override void Clear()
    {
        base.Clear();
        lock (Guard)
            speedPoints.Clear();
    }

    private static float Rate(DownloadSpeedUnit before, DownloadSpeedUnit after) =>
        after.timeTicks == before.timeTicks ? 0 : (float)(after.size - before.size) / (after.timeTicks - before.timeTicks);

    private float WholeRate()
    {
        var time = speedPoints.Count == 0 ? 0 : speedPoints.Max(point => point.timeTicks) - speedPoints[0].timeTicks;
        return time < 1 ? 0 : (float)speedPoints.Sum(point => point.size) / time;
    }
}
