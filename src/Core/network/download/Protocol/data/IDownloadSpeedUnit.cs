using QV.Core.Common.Protocol.Data;

namespace QV.Core.Network.Download.Protocol.Data;

/// <summary>A sample for the download speed: a file's size and when it was complete.</summary>
public interface IDownloadSpeedUnit : IJsonData
{
    string? Key { get; }
    long Size { get; }
    long TimeTicks { get; }
}
