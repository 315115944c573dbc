using Engine;
using QV.Core.Load.Protocol.Data;
using QV.Core.Serializable;

namespace QV.Core.Load.Data;

/// <summary>The record of an asset of a known class.</summary>
public class AssetInfo<TAsset> : AssetInfo, IAssetInfo<TAsset> where TAsset : Living
{
    public virtual TAsset? Asset { get; private set; }

    public virtual void SetAsset(TAsset? asset, LoadFrom from, bool includeInBuild) => (Asset, From, IncludeInBuild) = (asset, from, includeInBuild);

    public override void Clear()
    {
        base.Clear();
        Asset = null;
    }

    protected override bool ReleaseSelf()
    {
        if (!Alive(Asset))
            return false;
        // Assets from a bundle are unloaded with the bundle.
        if (FromResource)
            Unload(Asset);
        Asset = null;
        return true;
    }

    private static void Unload(Living asset)
    {
        switch (asset)
        {
            case Sprite sprite:
                sprite.Texture?.Unload();
                sprite.Unload();
                break;
            case TextAsset or SAsset or Template or SpriteAtlas or Texture or Material or Shader or Mesh:
                ((Asset)asset).Unload();
                break;
            default:
                throw new UnknownAssetTypeException($"Unknown Asset Type!(Type:{typeof(TAsset).Name})");
        }
    }
}
