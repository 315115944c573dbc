/*
 * Turns byte counts and fractions into numbers and short texts. For sizes, GetUnitByDataSize picks
 * the unit, GetDataSize divides by that unit's factor and GetDataDisplaySize formats the two
 * together. For percentages, CalcPercent gives a fraction from 0 to 1, and the text methods
 * multiply it by 100. Texts are formatted with the invariant culture, so they look the same on
 * every machine.
 */
using System.Globalization;
using System.Numerics;

namespace QV.Core.Utils;

/// <summary>Data sizes, percentages and speeds as numbers and as text.</summary>
public static partial class UtilsMath
{
    public const string BYTE_UNIT_BYTES = "Bytes";
    public const float KB_BYTES = 1024f;
    public const string KB_UNIT_BYTES = "Kb";
    public const float MB_BYTES = 1048576f;
    public const string MB_UNIT_BYTES = "Mb";
    public const float GB_BYTES = 1073741824f;
    public const string GB_UNIT_BYTES = "Gb";

    public static float GetDataSize(long totalSize, out string unit)
    {
        unit = GetUnitByDataSize(totalSize);
        return unit switch
        {
            GB_UNIT_BYTES => totalSize / GB_BYTES,
            MB_UNIT_BYTES => totalSize / MB_BYTES,
            KB_UNIT_BYTES => totalSize / KB_BYTES,
            _ => totalSize,
        };
    }

    public static string GetDataDisplaySize(long totalSize, bool includeDelimiter = false)
    {
        var size = GetDataSize(totalSize, out var unit);
        // N2 groups thousands and the other format does not: 1000 bytes give "1,000.00 Bytes" or
        // "1000.00 Bytes".
        return Text(includeDelimiter ? "{0:N2} {1}" : "{0:0.00} {1}", size, unit);
    }

    /// <summary>
    /// The limits themselves belong to the smaller unit: 1024 is still Bytes and 1025 is Kb, while
    /// 1048576 is still Kb and shows as "1024.00 Kb". Negative sizes are Bytes.
    /// </summary>
    public static string GetUnitByDataSize(long dataSize) => (float)dataSize switch
    {
        > GB_BYTES => GB_UNIT_BYTES,
        > MB_BYTES => MB_UNIT_BYTES,
        < KB_BYTES + 1 => BYTE_UNIT_BYTES,
        _ => KB_UNIT_BYTES,
    };

    public static float ConvertByteToGb(long bytes) => bytes < 1 ? 0 : bytes / GB_BYTES;
    public static float ConvertByteToMb(long bytes) => bytes < 1 ? 0 : bytes / MB_BYTES;
    public static float ConvertByteToKb(long bytes) => bytes < 1 ? 0 : bytes / KB_BYTES;
    public static long ConvertKbToBytes(long kilobytes) => (long)(kilobytes * KB_BYTES);
    public static long ConvertMbToBytes(long megabytes) => (long)(megabytes * MB_BYTES);
    public static long ConvertGbToBytes(long gigabytes) => (long)(gigabytes * GB_BYTES);

    /// <summary>
    /// The root is rounded down, so its square is at most number and cannot overflow; for 10 it is
    /// 3, and 9 is not 10.
    /// </summary>
    public static bool IsSquare(int number) => number >= 0 && (int)Math.Sqrt(number) is var root && root * root == number;
    /// <summary>
    /// 1 counts as a power of 2; 0 and negative numbers don't.
    /// </summary>
    public static bool IsPowerOf2(int number) => number >= 1 && BitOperations.IsPow2(number);
    /// <summary>
    /// Accepts only the digits 0 to 9, so "-1" and "1.5" are not numbers here.
    /// </summary>
    public static bool IsNumber(string? text) => !string.IsNullOrEmpty(text) && text.All(IsNumber);
    public static bool IsNumber(char character) => char.IsAsciiDigit(character);

    /// <summary>
    /// A max of 0 gives 0 instead of a division by zero, and a number above max gives 1.
    /// </summary>
    public static float CalcPercent(long number, long max) => max == 0 ? 0 : Math.Clamp((float)number / max, 0, 1);
    public static float CalcPercent(int number, int max) => CalcPercent((long)number, max);

    /// <summary>
    /// A custom format receives the value already multiplied by 100. The default rounds to a whole
    /// number, so 0.996 already shows as "100%".
    /// </summary>
    public static string GetPercentText0(float progress, string? format = null) =>
        Text(string.IsNullOrEmpty(format) ? "{0:N0}%" : format, progress * 100);

    public static string GetPercentText1(float progress) => Text("{0:N1}%", progress * 100);
    public static string GetPercentText2(float progress) => Text("{0:N2}%", progress * 100);
    public static string GetPercentText(int current, int totalValue, string? format = null) => GetPercentText0(CalcPercent(current, totalValue), format);
    public static string GetPercentText(long current, long totalValue, string? format = null) => GetPercentText0(CalcPercent(current, totalValue), format);

    private static string Text(string format, params object[] values) => string.Format(CultureInfo.InvariantCulture, format, values);
}
