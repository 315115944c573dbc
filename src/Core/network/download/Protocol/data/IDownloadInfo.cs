using QV.Core.Common.Protocol.Data;

namespace QV.Core.Network.Download.Protocol.Data;

/// <summary>A file to fetch; newer versions of the same file follow it as patches.</summary>
public interface IDownloadInfo : IJsonData
{
    int ID { get; set; }
    string? URL { get; }
    string? FileName { get; }
    string? Version { get; }

    /// <summary>The file that receives the bytes.</summary>
    string? DownloadPath { get; }

    /// <summary>The final file or folder.</summary>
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
    void SetPatch(IDownloadInfo? iPatch);

    /// <summary>Marks the file as being fetched; false when another downloader has it already.</summary>
    bool Take();
}
