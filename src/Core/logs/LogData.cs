using QV.Core.Common.Data;
using QV.Core.Extend;
using QV.Core.Logs.Protocol;
using QV.Core.Pool.Protocol;

namespace QV.Core.Logs.Data;

/// <summary>A numbered log entry, and how it is truncated and coloured for display.</summary>
public class LogData : DataBase, ILogData, IPoolElement
{
    public const string BuildColor = "cyan";
    public const string ErrorColor = "red";
    public const string WarningColor = "orange";
    public const string InfoColor = "white";

    /// <summary>Splits a message as a line break does.</summary>
    public static readonly string SplitStr = "@QV.VQ@";

    private const int MostShown = 512;
    private static readonly string FailureColor = ColorEx.ConvertColorToHexStr(ColorEx.HotPink0);

    public long no = -1;
    public LogLevel level = LogLevel.Off;
    public string? log = "";

    public virtual long No => no;
    public virtual LogLevel Level => level;
    public virtual string? Log => log;
    public virtual bool IsBuild { get; private set; }
    public virtual long PoolId { get; set; } = -1;

    public override bool Valid => no >= 1 && level != LogLevel.Off && !string.IsNullOrEmpty(log);

    public override void Clear()
    {
        base.Clear();
        no = -1;
        level = LogLevel.Off;
        log = null;
    }

    public virtual void Reset(long number, LogLevel level, string? log, bool isBuild)
    {
        no = number;
        this.level = level;
        this.log = log;
        IsBuild = isBuild;
    }

    /// <summary>Returns the plain lines with timestamps, and the coloured text for display.</summary>
    public static List<string> GenerateLog(
        long number, LogLevel logLevel, string? logDetail, string currentTime, long costTime, out string? displayLog, bool isBuild)
    {
        if (string.IsNullOrEmpty(logDetail))
        {
            displayLog = null;
            return [GenerateLog(logLevel, $"{currentTime} [{number}] {GenerateLog(logLevel, null, false)}", isBuild)];
        }
        displayLog = string.Join(Environment.NewLine, ConvertDisplayLogs(number, logDetail, logLevel, currentTime, out var plain, isBuild));
        return plain;
    }

    // The game runs on desktops only, where every line carries its level.
    private static string GenerateLog(LogLevel logLevel, string? logDetail, bool isBuild)
    {
        var tag = logLevel switch
        {
            LogLevel.Debug => "[T]",
            LogLevel.LInfo => "[LI]",
            LogLevel.Warning => "[W]",
            LogLevel.Error => "[E]",
            LogLevel.Fatal => "[F]",
            _ => "[RI]",
        };
        if (isBuild)
            tag += "[B]";
        return string.IsNullOrEmpty(logDetail) ? tag : $"{tag} {logDetail}";
    }

    private static List<string> ConvertDisplayLogs(
        long number, string logDetail, LogLevel logLevel, string currentTime, out List<string> normalLogs, bool isBuild)
    {
        normalLogs = [];
        var prefix = $"{GenerateLog(logLevel, null, false)} [{number}]";
        var opening = $"<color=\"{GetTypeColor(logLevel, isBuild)}\">{prefix}";
        var shown = new List<string>();
        var count = 0;
        var cut = false;
        foreach (var part in logDetail.Split([Environment.NewLine, "\r", "\n", SplitStr], StringSplitOptions.None))
        {
            if (part.Length == 0)
            {
                normalLogs.Add($"{currentTime} {prefix}");
                if (count <= MostShown)
                    shown.Add(prefix);
                continue;
            }
            normalLogs.Add($"{currentTime} {prefix} {part}");
            if (cut)
                continue;
            count += part.Length;
            cut = count > MostShown;
            var visible = part.Length > MostShown ? part[..MostShown] : part;
            shown.Add(cut ? $"{opening} {visible} ...</color>" : $"{opening} {part}</color>");
        }
        if (cut)
            shown.Add($"{opening} ......</color>");
        return shown;
    }

    private static string GetTypeColor(LogLevel logLevel, bool isBuild) => logLevel switch
    {
        _ when isBuild => BuildColor,
        LogLevel.Warning => WarningColor,
        LogLevel.Error or LogLevel.Fatal => FailureColor,
        _ => InfoColor,
    };
}
