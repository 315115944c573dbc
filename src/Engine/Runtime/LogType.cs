namespace Engine;

/// <summary>The type of a log message; the numbers are stored in reports.</summary>
public enum LogType
{
    Error = 0,
    Assert = 1,
    Warning = 2,
    Log = 3,
    Exception = 4,
}
