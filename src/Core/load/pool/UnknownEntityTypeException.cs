using QV.Core.Utils;

namespace QV.Core.Load.Pool;

/// <summary>The load pool has no records for instances of an asset type.</summary>
public sealed class UnknownEntityTypeException(AssetFileType assetType, string message) : Exception($"AssetFile:{assetType} Message:{message}");
