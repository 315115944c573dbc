using QV.Core.Network.Download.Protocol.Data;

namespace QV.Core.Utils;

public static partial class UtilsMath
{
    /// <summary>What a download's progress text shows.</summary>
    [Flags]
    public enum DownloadDisplayOptions
    {
        Percent = 1,
        Count = 2,
        DataSize = 4,
        Speed = 8,
        RestTime = 16,
        CostTime = 32,
        Default = 15,
        Full = 63,
    }

    /// <summary>The speed of bytes moved in some milliseconds, as text and in bytes a second.</summary>
    public static string? CalcDownloadSpeed(long iDataSize, long iCostTime, out float oByteSpeed)
    {
        oByteSpeed = 0;
        return iDataSize < 1 || iCostTime < 1 ? null : SpeedText(oByteSpeed = iDataSize / (iCostTime / 1000f));
    }

    /// <summary>The same for a speed in bytes a millisecond.</summary>
    public static string? CalcDownloadSpeed(float iSpeed, out float oByteSpeed)
    {
        oByteSpeed = 0;
        // A speed record with too few samples gives no number.
        return iSpeed > 0 ? SpeedText(oByteSpeed = iSpeed * 1000) : null;
    }

    public static string GetDownloadDisplayTxt(
        int iDownloadedCount, int iTotalCount, long iDownloadedSize, long iTotalSize, IDownloadSpeed? iSpeedInfo,
        out float oProgress, int iOptions = (int)DownloadDisplayOptions.Default, int iTimeLen = 1)
    {
        bool Shows(DownloadDisplayOptions option) => UtilsBytes.CheckBytes(iOptions, (int)option);

        oProgress = CalcPercent(iDownloadedSize, iTotalSize);
        var text = Shows(DownloadDisplayOptions.Percent) ? $"[{GetPercentText0(oProgress)}]" : "";
        if (Shows(DownloadDisplayOptions.Count))
            text = $"{text} {iDownloadedCount}/{iTotalCount}";
        if (Shows(DownloadDisplayOptions.DataSize))
            text += $"({GetDataDisplaySize(iDownloadedSize)}/{GetDataDisplaySize(iTotalSize)})";
        var byteSpeed = 0f;
        if (Shows(DownloadDisplayOptions.Speed))
            text += " " + CalcDownloadSpeed(iSpeedInfo?.CalcDownloadSpeed() ?? 0, out byteSpeed);
        var left = iTotalSize - iDownloadedSize;
        if (Shows(DownloadDisplayOptions.RestTime) && left >= 1 && byteSpeed > 0)
            text += Labelled("Rest", Math.Max(0, (long)(left / byteSpeed)) * 1000, iTimeLen);
        if (Shows(DownloadDisplayOptions.CostTime))
            text += Labelled("Cost", iSpeedInfo?.TotalCostTime ?? 0, iTimeLen);
        return text;
    }

    private static string Labelled(string label, long time, int depth) =>
        UtilsTime.ConvertToDisplayTime(time, false, depth) is { Length: > 0 } text ? $" ({label}:{text})" : "";

    private static string SpeedText(float speed) => GetDataDisplaySize((long)speed) + "/s";
}
