namespace QV.Core.Load.Protocol.Data;

/// <summary>What a load record refers to.</summary>
public enum LoadAssetType
{
    UnKnown = 0,
    Entity = 1,
    Asset = 2,
    Scene = 3,
    AssetBundle = 4,
}
