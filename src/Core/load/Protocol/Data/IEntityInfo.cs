using QV.Core.Utils;

namespace QV.Core.Load.Protocol.Data;

/// <summary>The record of an object instantiated from an asset.</summary>
public interface IEntityInfo : IAssetBase
{
    int InstanceId { get; }
    string? AssetKey { get; }
    AssetFileType AssetType { get; }

    void SetInfo(string? assetKey, int options, bool isAsync, float coolTime);
}
