using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Network.Download.Data;

/// <summary>How far a download is: written by the download's thread, read by the view.</summary>
public sealed class DownloadReport
{
    private readonly Lock _safeLock = new();

    public int DownloadedCount { get; private set; }
    public int TotalCount { get; private set; }
    public long DownloadedSize { get; private set; }
    public long TotalSize { get; private set; }
    public long CostTime { get; private set; }

    /// <summary>The file that arrived last, and its size.</summary>
    public string? DownloadStatus { get; set; }

    public void OnDownloadProgress(
        int iDownloadedCount, int iTotalCount, long iDownloadedSize, long iTotalSize, long iCostTime, IDownloadInfo? iCurrent)
    {
        lock (_safeLock)
        {
            DownloadedCount = iDownloadedCount;
            TotalCount = iTotalCount;
            DownloadedSize = iDownloadedSize;
            TotalSize = iTotalSize;
            CostTime = iCostTime;
            if (!string.IsNullOrEmpty(iCurrent?.FileName))
                DownloadStatus = $"{iCurrent.FileName}({UtilsMath.GetDataDisplaySize(iCurrent.Size, true)})";
        }
    }

    public void Clear()
    {
        lock (_safeLock)
        {
            DownloadedCount = TotalCount = 0;
            DownloadedSize = TotalSize = 0;
        }
    }

    /// <summary>The progress in words, and from 0 to 1; none while nothing has begun.</summary>
    public string? Describe(DownloadSpeed? speed, int options, out float progress)
    {
        progress = 0;
        lock (_safeLock)
            return speed is null ? null : UtilsMath.GetDownloadDisplayTxt(DownloadedCount, TotalCount, DownloadedSize, TotalSize, speed, out progress, options);
    }
}
