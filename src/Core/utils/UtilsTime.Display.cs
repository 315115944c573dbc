namespace QV.Core.Utils;

public static partial class UtilsTime
{
    private const long Second = 1000, Minute = 60 * Second, Hour = 60 * Minute;

    /// <summary>The time elapsed since the given ticks, as text.</summary>
    public static string GetDisplayDeltaTime(long time, bool isShort = false) => ConvertToDisplayTime(GetCurDateTimeTicks() - time, isShort, 0);

    public static string GetDisplayDeltaTime(long start, long current, bool isShort = false) => ConvertToDisplayTime(current - start, isShort, 0);

    /// <summary>Formats milliseconds as "1h 2m 5s 4ms". Short gives only the largest unit, depth limits the number of units.</summary>
    public static string ConvertToDisplayTime(long timeValue, bool isShort = false, int depth = 0)
    {
        // A negative value counts as a very long time.
        var size = (ulong)timeValue;
        if (size < Second)
            return $"{timeValue}ms";
        var (hour, minute, second, rest) = (timeValue / Hour, timeValue / Minute % 60, timeValue / Second % 60, timeValue % Second);
        if (size < Minute)
            hour = minute = -1;
        else if (size < Hour)
            hour = -1;
        if (isShort)
            return size < Minute ? $"{second}s" : size < Hour ? $"{minute}m" : $"{hour}h";
        if (depth > 0)
            return ConvertToDisplayTime(depth, hour, minute, second, rest);
        return size < Minute ? $"{second}s {rest}ms" : size < Hour ? $"{minute}m {second}s {rest}ms" : $"{hour}h {minute}m {second}s {rest}ms";
    }

    /// <summary>Formats up to depth parts, the largest first; skips parts that are -1.</summary>
    public static string ConvertToDisplayTime(int depth, long hour, long minute, long second, long millisecond)
    {
        if (depth is < 1 or > 4)
            return "";
        (long Value, string Unit)[] parts = [(hour, "h"), (minute, "m"), (second, "s"), (millisecond, "ms")];
        return string.Join(' ', parts.Where(part => part.Value != -1).Take(depth).Select(part => $"{part.Value}{part.Unit}"));
    }
}
