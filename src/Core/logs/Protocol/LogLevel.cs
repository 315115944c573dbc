namespace QV.Core.Logs.Protocol;

/// <summary>The severity of a log entry; entries below the logger's level are dropped.</summary>
public enum LogLevel
{
    All = 0,
    Debug = 1,
    Test = 1,
    RInfo = 2,
    LInfo = 3,
    Warning = 4,
    Error = 5,
    Fatal = 6,
    Off = 7,
    UnKnow = 99999,
}
