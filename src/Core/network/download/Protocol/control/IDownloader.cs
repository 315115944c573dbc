using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Threader.Protocol;

namespace QV.Core.Network.Download.Protocol.Control;

/// <summary>Downloads one file after the other.</summary>
public interface IDownloader : IThreader
{
    int Index { get; }
    DownloadState State { get; }
    string? StateDesc { get; }
    int Options { get; }
    bool UseThread { get; }
    bool Retry { get; }
    int RetryMaxNum { get; set; }
    int RetryCount { get; }
    bool SizeCheck { get; }
    bool DstDirExistCheck { get; }
    bool CrcCheck { get; }
    bool Md5Check { get; }
    bool Decompressed { get; }
    int BufferSize { get; }
    int TimeOut { get; set; }
    bool MoveFile { get; }
    DecodeType Decode { get; }
    IDownloadInfo? Target { get; }
    string? DownloadUrl { get; }
    long DownloadedSize { get; }
    long TotalSize { get; set; }
    string? FileName { get; }
    string? DownloadPath { get; }
    string? SavePath { get; }
    long CrcCheckCode { get; }
    string? Md5CheckCode { get; }
    DownloaderCompleted? Completed { get; }
    DownloadDecompressed? DoDecompressed { get; }
    bool Start(IDownloadInfo? target);
}
