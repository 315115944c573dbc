namespace QV.Core.Network.Download.Protocol.Control;

/// <summary>What a downloader does besides downloading.</summary>
[Flags]
public enum DownloadOptions
{
    None = 0,

    /// <summary>Downloads on a separate thread.</summary>
    UseThread = 1,

    /// <summary>Retries after a failure.</summary>
    Retry = 2,
    SizeCheck = 4,
    DstDirExistCheck = 16,
    CrcCheck = 32,
    Md5Check = 64,

    /// <summary>Decompresses downloaded files.</summary>
    Decompressed = 128,

    /// <summary>Continues a partial file, also one of an earlier run, instead of starting over.</summary>
    Resume = 256,

    GenericDownload = Retry | SizeCheck | DstDirExistCheck,
    ResDownload = GenericDownload | UseThread | CrcCheck,
    ResFullDownload = ResDownload | Decompressed,
    ResMd5Download = GenericDownload | UseThread | Md5Check | Decompressed,
}
