using Engine;
using QV.Core.Logs.Data;
using QV.Core.Logs.Protocol;
using QV.Core.Pool;
using QV.Core.Utils;

namespace QV.Core.Logs;

/// <summary>The library's one logger: numbered, coloured lines on the engine's log, from any thread.</summary>
public static class Logger
{
    private static readonly Lock Guard = new();

    static Logger()
    {
        // The pool's own messages while it is filled aren't logged.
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

    public static void Test(string? iLog) => OutputLog(LogLevel.Debug, iLog, false);
    public static void Info(string? iLog) => OutputLog(LogLevel.RInfo, iLog, false);
    public static void LInfo(string? iLog) => OutputLog(LogLevel.LInfo, iLog, false);
    public static void Warning(string? iLog) => OutputLog(LogLevel.Warning, iLog, false);
    public static void Error(string? iLog) => OutputLog(LogLevel.Error, iLog, false);
    public static void Fatal(string? iLog) => OutputLog(LogLevel.Fatal, iLog, false);
    public static void BuildLog(string? iLog) => OutputLog(LogLevel.RInfo, iLog, true);
    public static void BuildWarningLog(string? iLog) => OutputLog(LogLevel.Warning, iLog, true);
    public static void BuildErrorLog(string? iLog) => OutputLog(LogLevel.Error, iLog, true);

    public static void Dispose()
    {
        lock (Guard)
            ObjectPool<LogData>.Clear();
    }

    private static void OutputLog(LogLevel iLevel, string? iLog, bool iIsBuild)
    {
        if (iLevel < LogLevel || string.IsNullOrEmpty(iLog))
            return;
        LogData? line;
        lock (Guard)
        {
            line = ObjectPool<LogData>.Pop();
            line?.Reset(++LogNo, iLevel, iLog, iIsBuild);
        }
        if (line != null)
            OutputLogDetail(line);
    }

    private static void OutputLogDetail(LogData line)
    {
        var time = UtilsTime.ConvertByFormat(UtilsTime.GetCurDateTimeTicks(), UtilsTime.DateFormat.HhMmSsMs, true, false);
        LogData.GenerateLog(line.No, line.Level, line.Log, time, 0, out var text, line.IsBuild);
        if (string.IsNullOrEmpty(text))
            return;
        if (line.Level == LogLevel.Warning)
            Log.Warning(text);
        else if (line.Level is LogLevel.Error or LogLevel.Fatal)
            Log.Error(text);
        else
            Log.Info(text);
    }
}
