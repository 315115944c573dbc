using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Bench;

/// <summary>The processor time of this thread, which other load on the machine hardly affects.</summary>
public static partial class ProcessorClock
{
    private const int OfThread = 3;

    /// <summary>Milliseconds; elapsed time where the system's processor time is too coarse.</summary>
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
