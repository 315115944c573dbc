using System.Runtime;

namespace Bench;

/// <summary>What the player does while a frame is shown: stays in a place, opens or closes a panel, or is on the way to another place.</summary>
public enum FrameKind { Place, Panel, Way }

/// <summary>The time of a frame on the main thread in milliseconds, including the parts for JIT compilation and garbage collection.</summary>
/// <param name="Made">Megabytes that the main thread allocated.</param>
internal readonly record struct FrameCost(double Time, double Compiling, double Collecting, double Made)
{
    public static FrameCost Of(Action frame)
    {
        var before = Now;
        frame();
        var after = Now;
        // The garbage collector runs on other threads, so the main thread's processor time doesn't include it.
        var collecting = after.Collecting - before.Collecting;
        return new(after.Time - before.Time + collecting, after.Compiling - before.Compiling, collecting, after.Made - before.Made);
    }

    private static FrameCost Now => new(
        ProcessorClock.Now,
        JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds,
        GC.GetTotalPauseDuration().TotalMilliseconds,
        GC.GetAllocatedBytesForCurrentThread() / 1048576.0);
}
