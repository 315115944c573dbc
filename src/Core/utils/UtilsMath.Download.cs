/*
 * Builds the one-line progress text of a download from counts, sizes and a speed source.
 * GetDownloadDisplayTxt appends one piece per option bit in a fixed order, and the speed it works
 * out on the way also feeds the remaining time. Sizes and percentages are formatted by the other
 * part of this class, durations by UtilsTime.
 */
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
        /// <summary>
        /// The sum of the first four bits, 1 + 2 + 4 + 8; Full adds 16 and 32.
        /// </summary>
        Default = 15,
        Full = 63,
    }

    /// <summary>The speed for a number of bytes and milliseconds, as text and in bytes per second.</summary>
    public static string? CalcDownloadSpeed(long dataSize, long costTime, out float byteSpeed)
    {
        byteSpeed = 0;
        // For example, 2048 bytes in 500 ms give 2048 / 0.5 = 4096 bytes per second, shown as
        // "4.00 Kb/s". Without bytes or time the text is null and the speed 0.
        return dataSize < 1 || costTime < 1 ? null : SpeedText(byteSpeed = dataSize / (costTime / 1000f));
    }

    /// <summary>The same for a speed in bytes per millisecond.</summary>
    public static string? CalcDownloadSpeed(float speed, out float byteSpeed)
    {
        byteSpeed = 0;
        // The speed is 0 while there are too few samples.
        return speed > 0 ? SpeedText(byteSpeed = speed * 1000) : null;
    }

    public static string GetDownloadDisplayTxt(
        int downloadedCount, int totalCount, long downloadedSize, long totalSize, IDownloadSpeed? speedInfo,
        out float progress, int options = (int)DownloadDisplayOptions.Default, int duration = 1)
    {
        bool Shows(DownloadDisplayOptions option) => UtilsBytes.CheckBytes(options, (int)option);

        // Set whatever the options are, so callers can use it for a progress bar even when the
        // percentage is hidden.
        progress = CalcPercent(downloadedSize, totalSize);
        var text = Shows(DownloadDisplayOptions.Percent) ? $"[{GetPercentText0(progress)}]" : "";
        if (Shows(DownloadDisplayOptions.Count))
            text = $"{text} {downloadedCount}/{totalCount}";
        if (Shows(DownloadDisplayOptions.DataSize))
            text += $"({GetDataDisplaySize(downloadedSize)}/{GetDataDisplaySize(totalSize)})";
        // Stays 0 unless the Speed option is on, so RestTime shows only together with Speed.
        var byteSpeed = 0f;
        if (Shows(DownloadDisplayOptions.Speed))
            text += " " + CalcDownloadSpeed(speedInfo?.CalcDownloadSpeed() ?? 0, out byteSpeed);
        var left = totalSize - downloadedSize;
        // Cut to whole seconds before the conversion to milliseconds: 10000 bytes left at 4096 per
        // second is 2.44, so 2000 ms and " (Rest:2s)" with a duration of 1.
        if (Shows(DownloadDisplayOptions.RestTime) && left >= 1 && byteSpeed > 0)
            text += Labelled("Rest", Math.Max(0, (long)(left / byteSpeed)) * 1000, duration);
        if (Shows(DownloadDisplayOptions.CostTime))
            text += Labelled("Cost", speedInfo?.TotalCostTime ?? 0, duration);
        return text;
    }

    /// <summary>
    /// Leaves out the label as well when the time has no text, as for a second or more with a depth
    /// above 4.
    /// </summary>
    private static string Labelled(string label, long time, int depth) =>
        UtilsTime.ConvertToDisplayTime(time, false, depth) is { Length: > 0 } text ? $" ({label}:{text})" : "";

    private static string SpeedText(float speed) => GetDataDisplaySize((long)speed) + "/s";
}
