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

    void Import(int iOptions);
    void Export(int iOptions);
    void Clear(int iOptions, bool iForce);
    string? GenCheckCode(CheckMode iMode);
    void Refresh();
}
