using QV.Core.Utils;

namespace QV.Core.Load.Pool;

/// <summary>The load pool keeps no records for assets of a type.</summary>
public sealed class UnknownAssetTypeException(AssetFileType assetType, string message) : Exception($"AssetFile:{assetType} Message:{message}");
