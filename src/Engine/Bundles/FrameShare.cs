using System.Diagnostics;

namespace Engine;

/// <summary>The time that loading may take from each frame; work beyond it waits for the next frame.</summary>
internal static class FrameShare
{
    private const double Milliseconds = 2;

    private static int frame = -1;
    private static double used;

    /// <summary>Runs the work now, or in a later frame when this one's time is used up.</summary>
    public static void Run(Action work)
    {
        if (frame != Clock.FrameCount)
            (frame, used) = (Clock.FrameCount, 0);
        if (used >= Milliseconds)
        {
            MainThread.Post(() => Run(work));
            return;
        }
        var start = Stopwatch.GetTimestamp();
        work();
        used += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
