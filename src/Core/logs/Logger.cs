using Engine;
using QV.Core.Logs.Data;
using QV.Core.Logs.Protocol;
using QV.Core.Pool;
using QV.Core.Utils;

namespace QV.Core.Logs;

/// <summary>Writes numbered, coloured lines to the engine's log. Thread-safe.</summary>
public static class Logger
{
    private static readonly Lock Guard = new();

    static Logger()
    {
        // Suppresses the pool's own messages while it is filled.
        LogLevel = LogLevel.Off;
        ObjectPool<LogData>.Generate(9999, true, 0.2f, false);
        LogLevel = LogLevel.All;
    }

    public static bool Enable { get; private set; }
    public static LogLevel LogLevel { get; private set; }
    public static bool LogOutput { get; private set; }
    public static string? OutputDir { get; private set; }

    /// <summary>The number of the last line.</summary>
    public static long LogNo { get; private set; }

    public static void Test(string? log) => OutputLog(LogLevel.Debug, log, false);
    public static void Info(string? log) => OutputLog(LogLevel.RInfo, log, false);
    public static void LInfo(string? log) => OutputLog(LogLevel.LInfo, log, false);
    public static void Warning(string? log) => OutputLog(LogLevel.Warning, log, false);
    public static void Error(string? log) => OutputLog(LogLevel.Error, log, false);
    public static void Fatal(string? log) => OutputLog(LogLevel.Fatal, log, false);
    public static void BuildLog(string? log) => OutputLog(LogLevel.RInfo, log, true);
    public static void BuildWarningLog(string? log) => OutputLog(LogLevel.Warning, log, true);
    public static void BuildErrorLog(string? log) => OutputLog(LogLevel.Error, log, true);

    public static void Dispose()
    {
        lock (Guard)
            ObjectPool<LogData>.Clear();
    }

    private static void OutputLog(LogLevel level, string? log, bool isBuild)
    {
        if (level < LogLevel || string.IsNullOrEmpty(log))
            return;
        LogData line;
        lock (Guard)
        {
            line = ObjectPool<LogData>.Pop()!;
            line.Reset(++LogNo, level, log, isBuild);
        }
        OutputLogDetail(line);
    }

    private static void OutputLogDetail(LogData line)
    {
        var time = UtilsTime.ConvertByFormat(UtilsTime.GetCurDateTimeTicks(), UtilsTime.DateFormat.HhMmSsMs, true, false);
        LogData.GenerateLog(line.No, line.Level, line.Log, time, 0, out var text, line.IsBuild);
        if (line.Level == LogLevel.Warning)
            Log.Warning(text);
        else if (line.Level is LogLevel.Error or LogLevel.Fatal)
            Log.Error(text);
        else
            Log.Info(text);
    }
}
