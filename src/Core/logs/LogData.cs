using QV.Core.Common.Data;
using QV.Core.Extend;
using QV.Core.Logs.Protocol;
using QV.Core.Pool.Protocol;

namespace QV.Core.Logs.Data;

/// <summary>One numbered line, and how it is cut and coloured for display.</summary>
public class LogData : DataBase, ILogData, IPoolElement
{
    public const string BuildColor = "cyan";
    public const string ErrorColor = "red";
    public const string WarningColor = "orange";
    public const string InfoColor = "white";

    /// <summary>Stands for a line break while a message is split.</summary>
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

    public virtual void Reset(long iNo, LogLevel iLevel, string? iLog, bool iIsBuild)
    {
        no = iNo;
        level = iLevel;
        log = iLog;
        IsBuild = iIsBuild;
    }

    /// <summary>The plain lines with their time, and the coloured text for display.</summary>
    public static List<string> GenerateLog(
        long iNo, LogLevel iLevel, string? iLogDetail, string iCurTime, long iCostTime, out string? oDisplayLog, bool iIsBuild)
    {
        oDisplayLog = null;
        var shown = ConvertDisplayLogs(iNo, iLogDetail, iLevel, iCurTime, out var plain, iIsBuild);
        if (shown is { Count: > 0 })
        {
            oDisplayLog = string.Join(Environment.NewLine, shown);
            return plain;
        }
        return [GenerateLog(iLevel, $"{iCurTime} [{iNo}] {GenerateLog(iLevel, iLogDetail, false)}", iIsBuild)];
    }

    // The game runs on desktops only, where every line carries its level.
    private static string GenerateLog(LogLevel iLevel, string? iLogDetail, bool iIsBuild)
    {
        var tag = iLevel switch
        {
            LogLevel.Debug => "[T]",
            LogLevel.LInfo => "[LI]",
            LogLevel.Warning => "[W]",
            LogLevel.Error => "[E]",
            LogLevel.Fatal => "[F]",
            _ => "[RI]",
        };
        if (iIsBuild)
            tag += "[B]";
        return string.IsNullOrEmpty(iLogDetail) ? tag : $"{tag} {iLogDetail}";
    }

    private static List<string>? ConvertDisplayLogs(
        long iNo, string? iLogDetail, LogLevel iLevel, string iCurTime, out List<string> oNormalLogs, bool iIsBuild)
    {
        oNormalLogs = [];
        if (string.IsNullOrEmpty(iLogDetail))
            return null;

        var prefix = $"{GenerateLog(iLevel, null, false)} [{iNo}]";
        var opening = $"<color=\"{GetTypeColor(iLevel, iIsBuild)}\">{prefix}";
        var shown = new List<string>();
        var count = 0;
        var cut = false;
        foreach (var part in SplitLogs(iLogDetail, SplitStr))
        {
            if (part.Length == 0)
            {
                oNormalLogs.Add($"{iCurTime} {prefix}");
                if (count <= MostShown)
                    shown.Add(prefix);
                continue;
            }
            oNormalLogs.Add($"{iCurTime} {prefix} {part}");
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

    private static string[] SplitLogs(string iLog, string iSplitStr) => iLog
        .Replace(Environment.NewLine, iSplitStr, StringComparison.Ordinal)
        .Replace("\r", iSplitStr, StringComparison.Ordinal)
        .Replace("\n", iSplitStr, StringComparison.Ordinal)
        .Split(iSplitStr);

    private static string GetTypeColor(LogLevel iLevel, bool iIsBuild) => iLevel switch
    {
        _ when iIsBuild => BuildColor,
        LogLevel.Warning => WarningColor,
        LogLevel.Error or LogLevel.Fatal => FailureColor,
        _ => InfoColor,
    };
}
