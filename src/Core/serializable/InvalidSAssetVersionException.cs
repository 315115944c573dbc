namespace QV.Core.Serializable.Data;

/// <summary>A text is no version.</summary>
public sealed class InvalidSAssetVersionException(string message) : Exception(message);
