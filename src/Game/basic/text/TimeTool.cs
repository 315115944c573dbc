using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Engine;

/// <summary>Time stamps for the server and the scripts, and a stopwatch that logs.</summary>
public static partial class TimeTool
{
    private static readonly Stopwatch Timer = new();

    /// <summary>Whole seconds since 1970 in universal time.</summary>
    public static int UnixTimeStamp() => (int)(DateTime.UtcNow - DateTime.UnixEpoch).TotalSeconds;

    public static double UnixMillisecondsTimeStamp() => (DateTime.UtcNow - DateTime.UnixEpoch).TotalMilliseconds;

    public static int TimeStamp(int year, int month, int day, int hour, int minute, int second) =>
        (int)(new DateTime(year, month, day, hour, minute, second) - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>Reads the first six numbers of a text as a date and a time of day.</summary>
    public static int TimeStamp(string timestamp)
    {
        var parts = Digits().Matches(timestamp).Take(6).Select(match => int.Parse(match.Value, CultureInfo.InvariantCulture)).ToArray();
        return TimeStamp(parts[0], parts[1], parts[2], parts[3], parts[4], parts[5]);
    }

    public static void StartCount(string msg)
    {
        Timer.Reset();
        Log.Info($"<color=black>测试: {msg} 计时开始</color>");
        Timer.Start();
    }

    public static TimeSpan StopCount(string msg)
    {
        Timer.Stop();
        Log.Info($"<color=black>测试: {msg}{Timer.Elapsed}</color>");
        return Timer.Elapsed;
    }

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Digits();
}
