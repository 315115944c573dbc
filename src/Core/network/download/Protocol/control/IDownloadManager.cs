using QV.Core.Network.Download.Data;
using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Threader.Protocol;

namespace QV.Core.Network.Download.Protocol.Control;

/// <summary>Downloads a list of files with several downloaders.</summary>
public interface IDownloadManager : IThreader
{
    DownloadProgress? Progress { get; }
    DownloadFailed? Failed { get; }
    DownloadState State { get; }
    string? StateDes { get; }
    int ThreaderMaxNun { get; }
    int RunningChildThreaderCount { get; }
    int DownloadedCount { get; }
    int TotalCount { get; }
    long DownloadedSize { get; }
    long TotalSize { get; }
    DownloadSpeed? Speed { get; }
    IDownloader[]? Downloaders { get; }
    int IdleDownloaderCount { get; }
    void StartDownload(List<IDownloadInfo>? targets, DownloadProgress? progress, DownloadFailed? failed);
}
