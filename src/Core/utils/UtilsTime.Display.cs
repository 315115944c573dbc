namespace QV.Core.Utils;

public static partial class UtilsTime
{
    private const long Second = 1000, Minute = 60 * Second, Hour = 60 * Minute;

    /// <summary>The time since the ticks as text.</summary>
    public static string GetDisplayDeltaTime(long iTime, bool iIsShort = false) => ConvertToDisplayTime(GetCurDateTimeTicks() - iTime, iIsShort, 0);

    public static string GetDisplayDeltaTime(long iStart, long iCurrent, bool iIsShort = false) => ConvertToDisplayTime(iCurrent - iStart, iIsShort, 0);

    /// <summary>Milliseconds as "1h 2m 5s 4ms", as the largest unit alone, or as the depth's largest units.</summary>
    public static string ConvertToDisplayTime(long iTimeValue, bool iIsShort = false, int iDepth = 0)
    {
        // A negative value counts as a very long time.
        var size = (ulong)iTimeValue;
        if (size < Second)
            return $"{iTimeValue}ms";
        var (hour, minute, second, rest) = (iTimeValue / Hour, iTimeValue / Minute % 60, iTimeValue / Second % 60, iTimeValue % Second);
        if (size < Minute)
            hour = minute = -1;
        else if (size < Hour)
            hour = -1;
        if (iIsShort)
            return size < Minute ? $"{second}s" : size < Hour ? $"{minute}m" : $"{hour}h";
        if (iDepth > 0)
            return ConvertToDisplayTime(iDepth, hour, minute, second, rest);
        return size < Minute ? $"{second}s {rest}ms" : size < Hour ? $"{minute}m {second}s {rest}ms" : $"{hour}h {minute}m {second}s {rest}ms";
    }

    /// <summary>The largest given parts, as many as the depth says; a part of -1 is absent.</summary>
    public static string ConvertToDisplayTime(int iDepth, long iHour, long iMinute, long iSecond, long iMilliSecond)
    {
        if (iDepth is < 1 or > 4)
            return "";
        (long Value, string Unit)[] parts = [(iHour, "h"), (iMinute, "m"), (iSecond, "s"), (iMilliSecond, "ms")];
        return string.Join(' ', parts.Where(part => part.Value != -1).Take(iDepth).Select(part => $"{part.Value}{part.Unit}"));
    }
}
