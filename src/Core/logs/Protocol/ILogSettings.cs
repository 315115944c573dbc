namespace QV.Core.Logs.Protocol;

/// <summary>The settings of a log output.</summary>
public interface ILogSettings
{
    LogLevel Level { get; }
    bool OutPut { get; }
    float FileSize { get; }
    bool Thread { get; }
}
