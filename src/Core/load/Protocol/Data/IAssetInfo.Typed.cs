namespace QV.Core.Load.Protocol.Data;

/// <summary>The record of an asset of a known class.</summary>
public interface IAssetInfo<TAsset> : IAssetInfo
{
    TAsset? Asset { get; }

    void SetAsset(TAsset? asset, LoadFrom from, bool includeInBuild);
}
