using System.Diagnostics;
using Engine;

namespace Utils;

/// <summary>A stopwatch for developers, and durations short enough to read at a glance. The game doesn't use this.</summary>
public static class UtilsDebug
{
    private static readonly Stopwatch CostTimer = new();

    public static void StartCounter() => CostTimer.Start();

    public static void StopCounter() => CostTimer.Stop();

    public static void RestartCounter() => CostTimer.Restart();

    /// <summary>Whole milliseconds.</summary>
    public static long GetCurCounterTimeTicks() => CostTimer.ElapsedMilliseconds;

    public static string GetCurCostTimeTxt() => ConvertToDisplayTime(GetCurCounterTimeTicks(), false, 2);

    /// <summary>Formats milliseconds: in the largest unit alone, in the given number of units (1 to 4), or in all of them (0).</summary>
    public static string ConvertToDisplayTime(long timeValue, bool isShort, int depth)
    {
        (long Value, string Unit)[] parts =
        [
            (timeValue / 3600000, "h"), (timeValue / 60000 % 60, "m"), (timeValue / 1000 % 60, "s"), (timeValue % 1000, "ms"),
        ];
        // A whole minute still shows as 60 seconds.
        if (timeValue == 60000)
            parts[2].Value = 60;
        var first = (ulong)timeValue switch { <= 999 => 3, <= 60000 => 2, <= 3599999 => 1, _ => 0 };
        var count = first == 3 || isShort ? 1 : depth switch { <= 0 => 4, <= 4 => depth, _ => 0 };
        return string.Join(' ', parts.Skip(first).Take(count).Select(part => $"{part.Value}{part.Unit}"));
    }

    public static void DebugInfo(string info, string? filterTag)
    {
        var tag = string.IsNullOrEmpty(filterTag) ? "" : $"[{filterTag}] - ";
        Log.Error($"DebugTestTag():{tag}{info}(+ {GetCurCostTimeTxt()})");
    }
}
