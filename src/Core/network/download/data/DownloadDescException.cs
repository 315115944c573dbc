namespace QV.Core.Network.Download.Data;

/// <summary>A file can't be added to a description.</summary>
public sealed class DownloadDescException(string message) : Exception(message);
