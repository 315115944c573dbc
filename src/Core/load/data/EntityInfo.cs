using QV.Core.Load.Protocol.Data;
using QV.Core.Load.Protocol.Signal;
using QV.Core.Utils;

namespace QV.Core.Load.Data;

/// <summary>The record of an object instantiated from an asset.</summary>
public abstract class EntityInfo : AssetBase, IEntityInfo
{
    protected const int NoInstance = -1;

    public override LoadAssetType LoadType => LoadAssetType.Entity;

    public virtual int InstanceId { get; protected set; } = NoInstance;
    public virtual string? AssetKey => Key;
    public virtual AssetFileType AssetType { get; private set; }

    public virtual void SetInfo(string? assetKey, int options, bool isAsync, float coolTime)
    {
        SetInfo(assetKey, options, SignalGroupType.Asset, isAsync, coolTime);
        AssetType = UtilsIo.GetAssetFileTypeByAssetKey(assetKey);
    }

    public override void Clear()
    {
        base.Clear();
        InstanceId = NoInstance;
        AssetType = AssetFileType.Unknown;
    }
}
