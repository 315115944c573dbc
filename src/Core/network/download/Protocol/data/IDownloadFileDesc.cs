using QV.Core.Common.Protocol.Data;

namespace QV.Core.Network.Download.Protocol.Data;

/// <summary>Describes one file.</summary>
public interface IDownloadFileDesc : IJsonData
{
    string? Path { get; }
    uint Crc { get; }
    long Size { get; }
}
