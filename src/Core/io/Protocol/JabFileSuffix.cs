namespace QV.Core.IO.Protocol.Data;

/// <summary>Common file name suffixes, which a pack stores as a number.</summary>
public enum JabFileSuffix
{
    None = 0,
    Asset = 1,
    AssetManifest = 2,
    TemplateAsset = 3,
    TemplateAssetManifest = 4,
    Manifest = 5,
    UnKnown = 6,
}
