using QV.Core.Common.Protocol.Data;

namespace QV.Core.Network.Download.Protocol.Data;

/// <summary>A moment at which so many bytes had arrived.</summary>
public interface IDownloadSpeedUnit : IJsonData
{
    string? Key { get; }
    long Size { get; }
    long TimeTicks { get; }
}
