/*
 * Maps each supported date format to the .NET pattern that the rest of this class uses both to
 * write dates and to read them, so changing a pattern changes what can be parsed as well as what
 * is shown.
 */
namespace QV.Core.Utils;

public static partial class UtilsTime
{
    /// <summary>The supported date formats.</summary>
    public enum DateFormat
    {
        /// <summary>
        /// Patterns with Ms end in two digits, hundredths of a second: 123 ms is written as ".12".
        /// </summary>
        YyyyMmDdHhMmSsMs = 0,
        YyyyMmDdHhMmSs = 1,
        YyyyMmDdHhMmSs_0 = 2,
        YyyyMmDdTHhMmSsZ = 3,
        YyyyMmDdHhMm = 4,
        YyyyMmDdHh = 5,
        YyyyMmDd = 6,
        YyyyMm = 7,
        MmDdYyyy = 8,
        MmDd = 9,
        MmDdHhMmSsMs = 10,
        MmDdHhMmSs = 11,
        MmDdHhMm = 12,
        HhMmSsMs = 13,
        HhMmSs = 14,
        HhMm = 15,
        MmSsMs = 16,
        MmSs = 17,
        SsMs = 18,
        Ss = 19,
    }

    /// <summary>
    /// YyyyMmDdHhMm has no case of its own: it takes the last one, as does a number outside the
    /// enum. The Z in the pattern is copied as a letter and converts nothing.
    /// </summary>
    public static string ConvertDateFormat(DateFormat format) => format switch
    {
        DateFormat.YyyyMmDdHhMmSsMs => "yyyy/MM/dd HH:mm:ss.ff",
        DateFormat.YyyyMmDdHhMmSs => "yyyy/MM/dd HH:mm:ss",
        DateFormat.YyyyMmDdHhMmSs_0 => "yyyyMMddHHmmss",
        DateFormat.YyyyMmDdTHhMmSsZ => "yyyy-MM-ddTHH:mm:ssZ",
        DateFormat.YyyyMmDdHh => "yyyy/MM/dd HH",
        DateFormat.YyyyMmDd => "yyyy/MM/dd",
        DateFormat.YyyyMm => "yyyy/MM",
        DateFormat.MmDdYyyy => "MM/dd/yyyy",
        DateFormat.MmDd => "MM/dd",
        DateFormat.MmDdHhMmSsMs => "MM/dd HH:mm:ss.ff",
        DateFormat.MmDdHhMmSs => "MM/dd HH:mm:ss",
        DateFormat.MmDdHhMm => "MM/dd HH:mm",
        DateFormat.HhMmSsMs => "HH:mm:ss.ff",
        DateFormat.HhMmSs => "HH:mm:ss",
        DateFormat.HhMm => "HH:mm",
        DateFormat.MmSsMs => "mm:ss.ff",
        DateFormat.MmSs => "mm:ss",
        DateFormat.SsMs => "ss.ff",
        DateFormat.Ss => "ss",
        _ => "yyyy/MM/dd HH:mm",
    };
}
