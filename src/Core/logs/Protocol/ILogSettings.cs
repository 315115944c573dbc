namespace QV.Core.Logs.Protocol;

/// <summary>Settings of a place that lines are written to.</summary>
public interface ILogSettings
{
    LogLevel Level { get; }
    bool OutPut { get; }
    float FileSize { get; }
    bool Thread { get; }
}
