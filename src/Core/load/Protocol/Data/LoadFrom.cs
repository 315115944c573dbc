namespace QV.Core.Load.Protocol.Data;

/// <summary>Where loaded content came from.</summary>
public enum LoadFrom
{
    Unknown = 0,
    Resource = 1,
    AssetBundle = 2,
    ResourceAtlas = 3,
    AssetBundleAtlas = 4,
}
