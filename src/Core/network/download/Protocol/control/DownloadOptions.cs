namespace QV.Core.Network.Download.Protocol.Control;

/// <summary>What a downloader does besides fetching.</summary>
[Flags]
public enum DownloadOptions
{
    None = 0,

    /// <summary>Works on a thread of its own.</summary>
    UseThread = 1,

    /// <summary>Tries more than once.</summary>
    Retry = 2,
    SizeCheck = 4,
    DstDirExistCheck = 16,
    CrcCheck = 32,
    Md5Check = 64,

    /// <summary>Unpacks what arrived.</summary>
    Decompressed = 128,

    GenericDownload = Retry | SizeCheck | DstDirExistCheck,
    ResDownload = GenericDownload | UseThread | CrcCheck,
    ResFullDownload = ResDownload | Decompressed,
    ResMd5Download = GenericDownload | UseThread | Md5Check | Decompressed,
}
