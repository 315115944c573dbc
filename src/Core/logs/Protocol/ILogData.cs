namespace QV.Core.Logs.Protocol;

/// <summary>A log entry.</summary>
public interface ILogData
{
    long No { get; }
    LogLevel Level { get; }
    string? Log { get; }
    bool IsBuild { get; }

    void Reset(long number, LogLevel level, string? log, bool isBuild);
}
