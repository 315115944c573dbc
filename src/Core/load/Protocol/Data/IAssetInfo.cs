using QV.Core.Utils;

namespace QV.Core.Load.Protocol.Data;

/// <summary>The record of an asset.</summary>
public interface IAssetInfo : IAssetBase
{
    string? AssetKey { get; }
    string? Extension { get; }
    string? FullKey { get; }
    AssetFileType AssetType { get; }
    string? AbId { get; }
    bool IsAtlas { get; }
    bool IncludeInBuild { get; }

    void SetInfo(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime);
}
