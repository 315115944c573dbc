namespace QV.Core.Settings.Protocol;

/// <summary>Whether a server is for development, testing or players.</summary>
public enum ServerType
{
    Dev = 0,
    Test = 1,
    Online = 2,
}
