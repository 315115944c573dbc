using System.Globalization;

namespace QV.Core.Utils;

/// <summary>The library's time base, milliseconds since 1970 called ticks, and its texts.</summary>
public static partial class UtilsTime
{
    public const int START_YEAR = 1970;
    public const int START_MONTH = 1;
    public const int START_DAY = 1;
    public const int START_HOUR = 0;
    public const int START_MINUTE = 0;
    public const int START_SECOND = 0;

    /// <summary>Where the present time and the local zone come from.</summary>
    public static TimeProvider Clock { get; set; } = TimeProvider.System;

    private static DateTime LocalNow => Clock.GetLocalNow().DateTime;

    public static DateTime GetStdDataTime(DateTimeKind iKind) =>
        new(START_YEAR, START_MONTH, START_DAY, START_HOUR, START_MINUTE, START_SECOND, iKind);

    public static long GetDateTimeTicks(DateTime iDateTime, bool iUtc) =>
        ConvertToMilliSecond((iUtc ? ToUtc(iDateTime) : ToLocal(iDateTime)).Ticks - DateTime.UnixEpoch.Ticks);

    /// <summary>The ticks of a date text.</summary>
    public static long GetDateTimeTicks(string iDateTime, DateFormat iFormat) => GetDateTimeTicks(Read(iDateTime, iFormat), true);

    public static long GetCurDateTimeTicks() => Clock.GetUtcNow().ToUnixTimeMilliseconds();

    public static long GetCurDateTimeLocalTicks() => ConvertToMilliSecond(LocalNow.Ticks - DateTime.UnixEpoch.Ticks);

    public static string ConvertByFormat(long iTimeTicks, DateFormat iFormat, bool iUtc = true, bool iDisplayUtc = false)
    {
        if (iTimeTicks < 1)
            return "Invalid";
        var time = GetStdDataTime(iUtc ? DateTimeKind.Utc : DateTimeKind.Unspecified).AddMilliseconds(iTimeTicks);
        if (!iDisplayUtc)
            time = ToLocal(time);
        return time.ToString(ConvertDateFormat(iFormat), CultureInfo.InvariantCulture);
    }

    public static bool IsBeforeDate(string? iStartDate, DateFormat iFormat) =>
        IsDate(iStartDate) && Clock.GetUtcNow().UtcDateTime < ToUtc(Read(iStartDate!, iFormat));

    /// <summary>Whether now lies between the starts of two days in UTC; an empty text or "-" leaves a side open.</summary>
    public static bool CheckDate(string? iStartDate, string? iEndDate, DateFormat iFormat)
    {
        var now = Clock.GetUtcNow().UtcDateTime;
        if (IsDate(iStartDate) && now < ToUtc(Read(iStartDate!, iFormat)).Date)
            return false;
        return !IsDate(iEndDate) || now < ToUtc(Read(iEndDate!, iFormat)).Date;
    }

    /// <summary>From units of 100 nanoseconds.</summary>
    public static long ConvertToMilliSecond(long iValue) => iValue / TimeSpan.TicksPerMillisecond;

    public static float ConvertToSecond(long iTimeTick) => iTimeTick / 1000f;

    public static float ConvertToMinute(long iTimeTick) => iTimeTick / 60000f;

    /// <summary>Hours in whole minutes.</summary>
    public static float ConvertToHour(long iTimeTick) => iTimeTick / 60000 / 60f;

    public static long GetDeltaDateTimeTicks(long iStart, long iCurrent) => iCurrent - iStart is >= 2 and var delta ? delta : 0;

    private static bool IsDate(string? text) => text is not (null or "" or "-");

    private static DateTime Read(string text, DateFormat format)
    {
        var pattern = ConvertDateFormat(format);
        var reader = (DateTimeFormatInfo)CultureInfo.InvariantCulture.DateTimeFormat.Clone();
        reader.ShortDatePattern = pattern;
        return DateTime.TryParse(text, reader, DateTimeStyles.None, out var time)
            ? time
            : DateTime.ParseExact(text, pattern, CultureInfo.InvariantCulture);
    }

    private static DateTime ToUtc(DateTime time) => time.Kind switch
    {
        DateTimeKind.Utc => time,
        DateTimeKind.Local => time.ToUniversalTime(),
        _ => DateTime.SpecifyKind(time - Clock.LocalTimeZone.GetUtcOffset(time), DateTimeKind.Utc),
    };

    private static DateTime ToLocal(DateTime time) =>
        time.Kind == DateTimeKind.Unspecified ? time : TimeZoneInfo.ConvertTimeFromUtc(ToUtc(time), Clock.LocalTimeZone);
}
