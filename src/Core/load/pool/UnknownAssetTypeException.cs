using QV.Core.Utils;

namespace QV.Core.Load.Pool;

/// <summary>The load pool has no records for an asset type.</summary>
public sealed class UnknownAssetTypeException(AssetFileType assetType, string message) : Exception($"AssetFile:{assetType} Message:{message}");
