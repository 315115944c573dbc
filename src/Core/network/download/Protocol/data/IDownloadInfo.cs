using QV.Core.Common.Protocol.Data;

namespace QV.Core.Network.Download.Protocol.Data;

/// <summary>A file to download; newer versions of it follow as patches.</summary>
public interface IDownloadInfo : IJsonData
{
    int ID { get; set; }
    string? URL { get; }
    string? FileName { get; }
    string? Version { get; }

    /// <summary>The file that the download writes to.</summary>
    string? DownloadPath { get; }

    /// <summary>The path that the file is moved or unpacked to.</summary>
    string? SavePath { get; }

    long Size { get; set; }
    long CrcCheckCode { get; }
    string? Md5CheckCode { get; }
    bool Downloading { get; set; }
    bool Downloaded { get; set; }
    bool Decompressing { get; set; }
    bool Decompressed { get; set; }
    long CostTime { get; set; }
    IDownloadInfo? Patch { get; }
    int TotalCount { get; }
    long TotalSize { get; }
    int DownloadedCount { get; }
    long DownloadedSize { get; }
    bool AllDownloaded { get; }
    void SetPatch(IDownloadInfo? patch);

    /// <summary>Claims the file for a downloader; returns false if another one already has it.</summary>
    bool Take();
}
