namespace QV.Core.Network.Download.Protocol.Control;

/// <summary>The result of a download attempt.</summary>
public enum DownloadState
{
    None = -1,
    Ok = 0,
    Canceled = 1,
    Failed = 2,
    Exception = 3,
    WebException = 4,
    FileSizeNotMatch = 5,
    CheckCodeNotMatch = 6,
    DecompressedFailed = 7,
    MoveFileFailed = 8,
    NetworkErr = 9,
}
