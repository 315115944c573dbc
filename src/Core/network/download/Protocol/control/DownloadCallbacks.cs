using QV.Core.Network.Download.Protocol.Data;

namespace QV.Core.Network.Download.Protocol.Control;

/// <summary>Called after a failure or a finished file; returns the next file to download, or null.</summary>
public delegate IDownloadInfo? DownloaderCompleted(DownloadState state, IDownloader downloader, string? message);

/// <summary>Decompresses a downloaded file.</summary>
public delegate bool DownloadDecompressed(IDownloadInfo? target);

public delegate void DownloadProgress(
    int downloadedCount, int totalCount, long downloadedSize, long totalSize, long costTime, IDownloadInfo? current);

public delegate void DownloadFailed(DownloadState state, string? message, IDownloadInfo? target);
