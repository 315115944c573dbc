using as3.flash.filesystem;

namespace as3.loomMVC.ui.utils;

/// <summary>Formats sizes, numbers, objects and dates, and parses dates.</summary>
public partial class ObjectUtils
{
    private static readonly RegexHandler DateUnits = new("[年月日点时分秒]+", "g");

    /// <summary>The width of a text in half-width characters; Chinese ones count as two.</summary>
    public static int getHalfLength(string text) => text.Sum(unit => unit > 254 ? 2 : 1);

    public static string getObjectString(object target, bool recursive = true, string separator = "\r\n")
    {
        var lines = new Array();
        if (recursive)
        {
            var dynamic = (AS3DynamicObject)(target ?? throw new NullReferenceException());
            foreach (var key in dynamic.Keys)
                lines.push([$"{TextForm.Of(key)} = {TextForm.OrNull(dynamic.getObject(key))}"]);
        }
        else
            foreach (var key in (System.Collections.IEnumerable)FRef.getProperty(target, "Keys")!)
                lines.push([key, "=", FRef.getProperty(target, key)]);
        return lines.join(separator);
    }

    /// <summary>Rounds to the given number of decimals and drops trailing zeros.</summary>
    public static string toShortFixed(double number, int toFixedLevel = 1)
    {
        var text = __ExternNumber.toFixed(number, toFixedLevel);
        return text.Contains('.') ? text.TrimEnd('0').TrimEnd('.') : text;
    }

    public static string getSizeString(double size, int toFixedLevel = 1) => size switch
    {
        > 2147483648 or < -2147483648 => toShortFixed(size / 1073741824, toFixedLevel) + "G",
        > 2097152 or < -2097152 => toShortFixed(size / 1048576, toFixedLevel) + "M",
        > 2048 => toShortFixed(size / 1024, toFixedLevel) + "K",
        _ => TextForm.Of(size),
    };

    /// <summary>"2020年5月3日12时5分9秒", or short "5月3日12时5分".</summary>
    public static string? getDateStringFileName(object? date, bool short_ = false)
    {
        if (!WideCast.ToBoolean(date))
            return null;
        var time = ToDate(date!) ?? throw new NullReferenceException();
        var middle = Join(time.month + 1, "月", time.date, "日", time.hours, "时", time.minutes, "分");
        return short_ ? middle : Join(time.fullYear, "年") + middle + Join(time.seconds, "秒");
    }

    /// <summary>"2020-5-3 12:5:9", or short "5-3 12:5".</summary>
    public static string getDateString(object? date, bool short_ = false)
    {
        if (!WideCast.ToBoolean(date) || date is File { exists: false })
            return "--";
        var time = ToDate(date!)!;
        var middle = Join(time.month + 1, "-", time.date, " ", time.hours, ":", time.minutes);
        return short_ ? middle : Join(time.fullYear, "-") + middle + Join(":", time.seconds);
    }

    /// <summary>Parses both forms. A date without a year is in this year, but in the next one if it has a time and is later than tomorrow.</summary>
    public static Date? getDateByString(string text, string? separator = "-")
    {
        if (string.IsNullOrEmpty(separator) || separator == "年")
        {
            var parts = __ExternString.split(text, DateUnits);
            int Part(int index) => WideCast.string2Int(parts.getObject(index) as string);
            return Day(Part(0), Part(1), Part(2), Part(3), Part(4), Part(5));
        }
        var pieces = text.Split(' ');
        if (pieces.Length > 2)
            return null;
        var days = pieces[0].Split(separator).Select(WideCast.ToInt).ToList();
        var times = pieces.Length == 2 ? pieces[1].Split(':').Select(WideCast.ToInt).ToList() : [0, 0];
        if (days.Count < 2 || times.Count < 2 || pieces.Length == 1 && days.Count > 3)
            return null;
        if (days.Count == 2)
            days.Insert(0, YearOf(days[0] - 1, days[1], next: pieces.Length == 2));
        return Day(days[0], days[1], days[2], times[0], times[1], times.ElementAtOrDefault(2));
    }

    // Not by the constructor, which takes month 0 to mean a timestamp.
    private static Date Day(int year, int month, int day, int hours, int minutes, int seconds) => new()
    {
        fullYear = year,
        month = month - 1,
        date = day,
        hours = hours,
        minutes = minutes,
        seconds = seconds,
    };

    private static int YearOf(int month, int day, bool next)
    {
        var now = new Date(DateTime.Now);
        return (int)now.fullYear + (next && (now.month < month || now.month == month && now.date < day - 1) ? 1 : 0);
    }

    private static Date? ToDate(object date) => date switch
    {
        double time => new(new DateTime(1970, 1, 1).AddMilliseconds(time)),
        Date known => known,
        File file => file.modificationDate,
        _ => throw new InvalidCastException($"{date.GetType()} is no date."),
    };

    private static string Join(params object[] parts) => string.Concat(parts.Select(TextForm.Of));
}
