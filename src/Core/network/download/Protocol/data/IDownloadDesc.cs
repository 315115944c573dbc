using QV.Core.Common.Protocol.Data;
using QV.Core.Serializable.Data;

namespace QV.Core.Network.Download.Protocol.Data;

/// <summary>Describes a set of files.</summary>
public interface IDownloadDesc<TFile> : IJsonData where TFile : IDownloadFileDesc
{
    string? Date { get; }
    string? Author { get; }
    SAssetVersion PathVer { get; }
    SAssetVersion OriginVer { get; }
    byte DescVer { get; }
    long TotalSize { get; }
    uint Crc { get; }
    int TotalCount { get; }
    List<TFile> List { get; }
    void AddDownloadFileDesc(TFile? fileDesc);
}
