using QV.Core.Utils;

namespace QV.Core.Load.Pool;

/// <summary>The load pool keeps no records for things made from assets of a type.</summary>
public sealed class UnknownEntityTypeException(AssetFileType assetType, string message) : Exception($"AssetFile:{assetType} Message:{message}");
