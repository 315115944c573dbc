namespace QV.Core.Network.Download.Protocol.Data;

/// <summary>The states of a file during its download.</summary>
[Flags]
public enum DownloadStatus
{
    None = 0,
    Downloading = 1,
    Downloaded = 2,
    Decompressing = 4,
    Decompressed = 8,
}
