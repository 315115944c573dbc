using System.Globalization;
using System.Numerics;

namespace QV.Core.Utils;

/// <summary>Sizes, shares and speeds as numbers and as text.</summary>
public static partial class UtilsMath
{
    public const string BYTE_UNIT_BYTES = "Bytes";
    public const float KB_BYTES = 1024f;
    public const string KB_UNIT_BYTES = "Kb";
    public const float MB_BYTES = 1048576f;
    public const string MB_UNIT_BYTES = "Mb";
    public const float GB_BYTES = 1073741824f;
    public const string GB_UNIT_BYTES = "Gb";

    public static float GetDataSize(long iTotalSize, out string oUnit)
    {
        oUnit = GetUnitByDataSize(iTotalSize);
        return oUnit switch
        {
            GB_UNIT_BYTES => iTotalSize / GB_BYTES,
            MB_UNIT_BYTES => iTotalSize / MB_BYTES,
            KB_UNIT_BYTES => iTotalSize / KB_BYTES,
            _ => iTotalSize,
        };
    }

    public static string GetDataDisplaySize(long iTotalSize, bool iIncludeDelimiter = false)
    {
        var size = GetDataSize(iTotalSize, out var unit);
        return Text(iIncludeDelimiter ? "{0:N2} {1}" : "{0:0.00} {1}", size, unit);
    }

    public static string GetUnitByDataSize(long iDataSize) => (float)iDataSize switch
    {
        > GB_BYTES => GB_UNIT_BYTES,
        > MB_BYTES => MB_UNIT_BYTES,
        < KB_BYTES + 1 => BYTE_UNIT_BYTES,
        _ => KB_UNIT_BYTES,
    };

    public static float ConvertByteToGb(long iBytes) => iBytes < 1 ? 0 : iBytes / GB_BYTES;
    public static float ConvertByteToMb(long iBytes) => iBytes < 1 ? 0 : iBytes / MB_BYTES;
    public static float ConvertByteToKb(long iBytes) => iBytes < 1 ? 0 : iBytes / KB_BYTES;
    public static long ConvertKbToBytes(long iKb) => (long)(iKb * KB_BYTES);
    public static long ConvertMbToBytes(long iMb) => (long)(iMb * MB_BYTES);
    public static long ConvertGbToBytes(long iGb) => (long)(iGb * GB_BYTES);

    public static bool IsSquare(int iNum) => iNum >= 0 && (int)Math.Sqrt(iNum) is var root && root * root == iNum;
    public static bool IsPowerOf2(int iNum) => iNum >= 1 && BitOperations.IsPow2(iNum);
    public static bool IsNumber(string? iStr) => !string.IsNullOrEmpty(iStr) && iStr.All(IsNumber);
    public static bool IsNumber(char iC) => char.IsAsciiDigit(iC);

    public static float CalcPercent(long iNum, long iMax) => iMax == 0 ? 0 : Math.Clamp((float)iNum / iMax, 0, 1);
    public static float CalcPercent(int iNum, int iMax) => CalcPercent((long)iNum, iMax);

    public static string GetPercentText0(float iProgress, string? iFormat = null) =>
        Text(string.IsNullOrEmpty(iFormat) ? "{0:N0}%" : iFormat, iProgress * 100);

    public static string GetPercentText1(float iProgress) => Text("{0:N1}%", iProgress * 100);
    public static string GetPercentText2(float iProgress) => Text("{0:N2}%", iProgress * 100);
    public static string GetPercentText(int iCurValue, int iTotalValue, string? iFormat = null) => GetPercentText0(CalcPercent(iCurValue, iTotalValue), iFormat);
    public static string GetPercentText(long iCurValue, long iTotalValue, string? iFormat = null) => GetPercentText0(CalcPercent(iCurValue, iTotalValue), iFormat);

    private static string Text(string format, params object[] values) => string.Format(CultureInfo.InvariantCulture, format, values);
}
