using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Network.Download.Data;

/// <summary>The progress of a download, written by its thread and read by the view.</summary>
public sealed class DownloadReport
{
    private readonly Lock _lock = new();

    public int DownloadedCount { get; private set; }
    public int TotalCount { get; private set; }
    public long DownloadedSize { get; private set; }
    public long TotalSize { get; private set; }
    public long CostTime { get; private set; }

    /// <summary>The name and size of the last completed file.</summary>
    public string? DownloadStatus { get; set; }

    public void OnDownloadProgress(
        int downloadedCount, int totalCount, long downloadedSize, long totalSize, long costTime, IDownloadInfo? current)
    {
        lock (_lock)
        {
            DownloadedCount = downloadedCount;
            TotalCount = totalCount;
            DownloadedSize = downloadedSize;
            TotalSize = totalSize;
            CostTime = costTime;
            if (!string.IsNullOrEmpty(current?.FileName))
                DownloadStatus = $"{current.FileName}({UtilsMath.GetDataDisplaySize(current.Size, true)})";
        }
    }

    public void Clear()
    {
        lock (_lock)
        {
            DownloadedCount = TotalCount = 0;
            DownloadedSize = TotalSize = 0;
        }
    }

    /// <summary>The progress as text and from 0 to 1; null before the download starts.</summary>
    public string? Describe(DownloadSpeed? speed, int options, out float progress)
    {
        progress = 0;
        lock (_lock)
            return speed is null ? null : UtilsMath.GetDownloadDisplayTxt(DownloadedCount, TotalCount, DownloadedSize, TotalSize, speed, out progress, options);
    }
}
