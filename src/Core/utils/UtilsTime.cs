/*
 * Converts between dates, millisecond counts and texts, and checks the current time against date
 * limits. The Kind of a DateTime steers it: ToUtc and ToLocal treat an unspecified kind as local
 * time in the zone of Clock. Texts go through Read, which takes its pattern from
 * ConvertDateFormat, and then through the same conversions. Current times come from Clock, so
 * replacing it moves them all together.
 */
using System.Globalization;

namespace QV.Core.Utils;

/// <summary>Times in milliseconds since 1970, here called ticks, and their text forms.</summary>
public static partial class UtilsTime
{
    public const int START_YEAR = 1970;
    public const int START_MONTH = 1;
    public const int START_DAY = 1;
    public const int START_HOUR = 0;
    public const int START_MINUTE = 0;
    public const int START_SECOND = 0;

    /// <summary>The source of the current time and time zone.</summary>
    public static TimeProvider Clock { get; set; } = TimeProvider.System;

    private static DateTime LocalNow => Clock.GetLocalNow().DateTime;

    public static DateTime GetStdDataTime(DateTimeKind kind) =>
        new(START_YEAR, START_MONTH, START_DAY, START_HOUR, START_MINUTE, START_SECOND, kind);

    /// <summary>
    /// With a clock zone of UTC+2, an unspecified 02:00 on the first day of 1970 gives 0 if isUtc
    /// is true, and 7200000 if it is false.
    /// </summary>
    public static long GetDateTimeTicks(DateTime dateTime, bool isUtc) =>
        ConvertToMilliSecond((isUtc ? ToUtc(dateTime) : ToLocal(dateTime)).Ticks - DateTime.UnixEpoch.Ticks);

    /// <summary>Parses a date into ticks.</summary>
    public static long GetDateTimeTicks(string dateTime, DateFormat format) => GetDateTimeTicks(Read(dateTime, format), true);

    public static long GetCurDateTimeTicks() => Clock.GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>
    /// Counts the local wall clock as if it were UTC, so in UTC+2 it is 7200000 more than
    /// GetCurDateTimeTicks.
    /// </summary>
    public static long GetCurDateTimeLocalTicks() => ConvertToMilliSecond(LocalNow.Ticks - DateTime.UnixEpoch.Ticks);

    public static string ConvertByFormat(long timeTicks, DateFormat format, bool isUtc = true, bool isDisplayedUtc = false)
    {
        // The start of 1970 itself, 0, also counts as invalid.
        if (timeTicks < 1)
            return "Invalid";
        // If isUtc is false the ticks already hold local time; the unspecified kind makes ToLocal
        // leave them unchanged.
        var time = GetStdDataTime(isUtc ? DateTimeKind.Utc : DateTimeKind.Unspecified).AddMilliseconds(timeTicks);
        if (!isDisplayedUtc)
            time = ToLocal(time);
        return time.ToString(ConvertDateFormat(format), CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// False without a date, unlike CheckDate, where a missing date sets no limit.
    /// </summary>
    public static bool IsBeforeDate(string? startDate, DateFormat format) =>
        IsDate(startDate) && Clock.GetUtcNow().UtcDateTime < ToUtc(Read(startDate!, format));

    /// <summary>Whether the current time is between the starts of two days in UTC; an empty text or "-" means no limit.</summary>
    public static bool CheckDate(string? startDate, string? endDate, DateFormat format)
    {
        var now = Clock.GetUtcNow().UtcDateTime;
        // The time of day is cut off after the conversion to UTC. The start day counts from its
        // first moment, while the end day is already outside.
        if (IsDate(startDate) && now < ToUtc(Read(startDate!, format)).Date)
            return false;
        return !IsDate(endDate) || now < ToUtc(Read(endDate!, format)).Date;
    }

    /// <summary>From units of 100 nanoseconds.</summary>
    public static long ConvertToMilliSecond(long value) => value / TimeSpan.TicksPerMillisecond;

    public static float ConvertToSecond(long ticks) => ticks / 1000f;

    public static float ConvertToMinute(long ticks) => ticks / 60000f;

    /// <summary>In hours, rounded down to whole minutes.</summary>
    public static float ConvertToHour(long ticks) => ticks / 60000 / 60f;

    /// <summary>
    /// Differences below 2, negative ones included, become 0.
    /// </summary>
    public static long GetDeltaDateTimeTicks(long start, long current) => current - start is >= 2 and var delta ? delta : 0;

    private static bool IsDate(string? text) => text is not (null or "" or "-");

    private static DateTime Read(string text, DateFormat format)
    {
        var pattern = ConvertDateFormat(format);
        // The invariant culture's own format is read-only, so a clone takes the pattern. It tells
        // TryParse the order of day, month and year.
        var reader = (DateTimeFormatInfo)CultureInfo.InvariantCulture.DateTimeFormat.Clone();
        reader.ShortDatePattern = pattern;
        // TryParse is lenient about the form; the exact pattern is the second attempt, for texts
        // such as digits without separators. If that fails too, a FormatException reaches the
        // caller.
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
