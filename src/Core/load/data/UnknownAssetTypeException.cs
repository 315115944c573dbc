namespace QV.Core.Load.Data;

/// <summary>Content of a kind that can't be released.</summary>
public sealed class UnknownAssetTypeException(string message) : Exception(message);
