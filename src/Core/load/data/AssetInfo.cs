using QV.Core.Load.Protocol.Data;
using QV.Core.Load.Protocol.Signal;
using QV.Core.Utils;

namespace QV.Core.Load.Data;

/// <summary>The record of an asset.</summary>
public abstract class AssetInfo : AssetBase, IAssetInfo
{
    public override LoadAssetType LoadType => LoadAssetType.Asset;

    public virtual string? AssetKey => Key;
    public virtual string? Extension { get; private set; }
    public virtual string? FullKey => Key;
    public virtual AssetFileType AssetType { get; private set; }
    public virtual string? AbId { get; private set; }
    public virtual bool IsAtlas => AssetType == AssetFileType.Atlas;
    public virtual bool IncludeInBuild { get; protected set; } = true;

    public virtual void SetInfo(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime)
    {
        SetInfo(assetKey, options, SignalGroupType.AssetBundle, isAsync, coolTime);
        AbId = bundleId;
        AssetType = UtilsIo.GetAssetFileTypeByAssetKey(assetKey, out var extension);
        Extension = extension ?? Extension;
    }

    public override void Clear()
    {
        base.Clear();
        Extension = null;
        AssetType = AssetFileType.Unknown;
        IncludeInBuild = true;
    }
}
