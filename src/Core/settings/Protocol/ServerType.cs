namespace QV.Core.Settings.Protocol;

/// <summary>Whom a server is for.</summary>
public enum ServerType
{
    Dev = 0,
    Test = 1,
    Online = 2,
}
