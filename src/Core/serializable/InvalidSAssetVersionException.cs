namespace QV.Core.Serializable.Data;

/// <summary>A text isn't a valid version.</summary>
public sealed class InvalidSAssetVersionException(string message) : Exception(message);
