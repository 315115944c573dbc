using QV.Core.Utils;

namespace QV.Core.Serializable.Protocol.Data;

/// <summary>Settings with a header, and their data files.</summary>
public interface ISAsset
{
    ISAssetHeader? Header { get; }
    ISAssetVersion? Version { get; }
    bool Static { get; }
    string? DataDir { get; }
    string Path { get; }
    string? CheckCode { get; }

    void Import(int options);
    void Export(int options);
    void Clear(int options, bool force);
    string? GenCheckCode(CheckMode mode);
    void Refresh();
}
