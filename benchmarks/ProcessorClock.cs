using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Bench;

/// <summary>The time that the processor has spent on this thread: other work on the machine hardly counts.</summary>
public static partial class ProcessorClock
{
    private const int OfThread = 3;

    /// <summary>Milliseconds; plain time where the system doesn't tell in fine steps.</summary>
    public static double Now
    {
        get
        {
            if (!OperatingSystem.IsLinux() || GetTime(OfThread, out var time) != 0)
                return Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;
            return time.Seconds * 1000.0 + time.Nanoseconds / 1e6;
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out Moment time);

    private record struct Moment(nint Seconds, nint Nanoseconds);
}
