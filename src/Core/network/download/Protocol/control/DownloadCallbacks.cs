using QV.Core.Network.Download.Protocol.Data;

namespace QV.Core.Network.Download.Protocol.Control;

/// <summary>Called after a failure or a finished file; returns the downloader's next file, or none.</summary>
public delegate IDownloadInfo? DownloaderCompleted(DownloadState iState, IDownloader iDownloader, string? iMessage);

/// <summary>Unpacks what arrived.</summary>
public delegate bool DownloadDecompressed(IDownloadInfo? iTarget);

public delegate void DownloadProgress(
    int iDownloadedCount, int iTotalCount, long iDownloadedSize, long iTotalSize, long iCostTime, IDownloadInfo? iCurrent);

public delegate void DownloadFailed(DownloadState iState, string? iMessage, IDownloadInfo? iTarget);
