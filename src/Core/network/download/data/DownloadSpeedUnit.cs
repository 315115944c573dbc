using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.Network.Download.Protocol.Data;

namespace QV.Core.Network.Download.Data;

/// <summary>A sample for the download speed: a file's size and when it was complete.</summary>
public sealed class DownloadSpeedUnit : JsonData<DownloadSpeedUnit>, IDownloadSpeedUnit
{
    public string? key;
    public long size;
    public long timeTicks;

    public string? Key => key;
    public long Size => size;
    public long TimeTicks => timeTicks;
    public override bool Valid => !string.IsNullOrEmpty(key);

    public static DownloadSpeedUnit Create(string? key, long size, long timeTicks) => new() { key = key, size = size, timeTicks = timeTicks };

    public override void Clear()
    {
        base.Clear();
        (key, size, timeTicks) = (null, 0, 0);
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not IDownloadSpeedUnit other)
            return;
        key = UpdateValue(key, other.Key, import);
        size = UpdateValue(size, other.Size, import);
        timeTicks = UpdateValue(timeTicks, other.TimeTicks, import);
    }
}
