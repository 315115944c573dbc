using System.Diagnostics;
using Engine;

namespace Utils;

/// <summary>A stopwatch for developers, and durations short enough to read at a glance. The game doesn't use this.</summary>
public static class UtilsDebug
{
    private static readonly Stopwatch _costTimer = new();

    public static void StartCounter() => _costTimer.Start();

    public static void StopCounter() => _costTimer.Stop();

    public static void RestartCounter() => _costTimer.Restart();

    /// <summary>Whole milliseconds.</summary>
    public static long GetCurCounterTimeTicks() => _costTimer.ElapsedMilliseconds;

    public static string GetCurCostTimeTxt() => ConvertToDisplayTime(GetCurCounterTimeTicks(), false, 2);

    /// <summary>Milliseconds in their largest unit alone, or in the first units (1 to 4), or with depth 0 in all of them.</summary>
    public static string ConvertToDisplayTime(long iTimeValue, bool iIsShort, int iDepth)
    {
        (long Value, string Unit)[] parts =
        [
            (iTimeValue / 3600000, "h"), (iTimeValue / 60000 % 60, "m"), (iTimeValue / 1000 % 60, "s"), (iTimeValue % 1000, "ms"),
        ];
        // A whole minute still shows as 60 seconds.
        if (iTimeValue == 60000)
            parts[2].Value = 60;
        var first = (ulong)iTimeValue switch { <= 999 => 3, <= 60000 => 2, <= 3599999 => 1, _ => 0 };
        var count = first == 3 || iIsShort ? 1 : iDepth switch { <= 0 => 4, <= 4 => iDepth, _ => 0 };
        return string.Join(' ', parts.Skip(first).Take(count).Select(part => $"{part.Value}{part.Unit}"));
    }

    public static void DebugInfo(string iInfo, string? iGrepFilterTag)
    {
        var tag = string.IsNullOrEmpty(iGrepFilterTag) ? "" : $"[{iGrepFilterTag}] - ";
        Log.Error($"DebugTestTag():{tag}{iInfo}(+ {GetCurCostTimeTxt()})");
    }
}
