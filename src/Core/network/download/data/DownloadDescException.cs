namespace QV.Core.Network.Download.Data;

/// <summary>A description was given a file that it can't take.</summary>
public sealed class DownloadDescException(string message) : Exception(message);
