namespace QV.Core.Network.Download.Protocol.Data;

/// <summary>What the progress text reads from a download's speed record.</summary>
public interface IDownloadSpeed
{
    /// <summary>Milliseconds between the first and the last sample.</summary>
    long TotalCostTime { get; }

    /// <summary>The current speed in bytes per millisecond.</summary>
    float CalcDownloadSpeed();
}
