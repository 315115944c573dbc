public static partial class StringUtil
{
    public static string Limit(string text, int limit, string dots) => text.Length <= limit ? text : text[..limit] + dots;

    /// <summary>The digits of a number without its sign, padded with zeros to the given length.</summary>
    public static string FillNum(int number, int fillCount) => Math.Abs((long)number).ToString().PadLeft(fillCount, '0');

    public static string SceIntToMinSceStr2(int seconds)
    {
        var span = TimeSpan.FromSeconds(Math.Max(0, seconds));
        return $"{FillNum(span.Minutes, 2)}分{FillNum(span.Seconds, 2)}秒";
    }

    public static string SceIntToMinSceStr(int seconds)
    {
        var span = TimeSpan.FromSeconds(Math.Max(0, seconds));
        return $"{FillNum(span.Minutes, 2)}:{FillNum(span.Seconds, 2)}";
    }

    public static string SceIntToHourMinSceStr(int seconds)
    {
        var span = TimeSpan.FromSeconds(seconds);
        return $"{FillNum(span.Hours, 2)}:{FillNum(span.Minutes, 2)}:{FillNum(span.Seconds, 2)}";
    }

    /// <summary>How long ago something was, in its largest unit down to minutes.</summary>
    public static string MinToStr(int seconds)
    {
        var span = TimeSpan.FromSeconds(seconds);
        var (number, unit) = span.Days != 0 ? (span.Days, "天前") : span.Hours != 0 ? (span.Hours, "小时前") : (span.Minutes, "分钟前");
        return Math.Max(0, number) + unit;
    }

    /// <summary>A duration in days and hours, or in hours, minutes and seconds.</summary>
    public static string FormatTimeSpan(long seconds)
    {
        var (hours, minutes) = (seconds / 3600 % 24, seconds / 60 % 60);
        return seconds switch
        {
            >= 86400 => $"{seconds / 86400}天{(hours > 0 ? $"{hours}时" : "")}",
            >= 3600 => $"{hours}时{(seconds % 3600 >= 60 ? $"{minutes}分{seconds % 60}秒" : "")}",
            >= 60 => $"{minutes}分{seconds % 60}秒",
            _ => $"{seconds}秒",
        };
    }

    /// <summary>The width of a text in half-width characters.</summary>
    public static int CountStrLength(string text) => text.Sum(letter => letter is < (char)128 and not '^' ? 1 : 2);

    /// <summary>Bytes as upper-case hexadecimal digits; length 0 means up to the end.</summary>
    public static string ToHexString(byte[]? bytes, int offset, int length) =>
        bytes is null ? "" : Convert.ToHexString(bytes, offset, length == 0 ? bytes.Length - offset : length);

    public static string?[]? ToArr<T>(T[]? items) => items is { Length: > 0 } ? [.. items.Select(item => item!.ToString())] : null;

    public static string Join<T>(T[]? items, string separator) => string.Join(separator, items ?? []);

    public static string Join<T>(List<T>? items, string separator) => string.Join(separator, items ?? []);
}
