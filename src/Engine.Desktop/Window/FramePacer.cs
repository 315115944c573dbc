using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Limits the frame rate: sleeps until shortly before the next frame, and then yields.</summary>
internal sealed class FramePacer
{
    // The refresh rate of the screen isn't exactly ours: a frame that is this early may continue, and waits for vertical synchronisation.
    private const double Tolerance = 0.001;
    private const double YieldTime = 0.0015;

    private double _due = Now;

    private static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    public void Wait()
    {
        var length = 1.0 / Math.Clamp(Screen.TargetFrameRate, 10, 60);
        _due += length;
        // After a long frame, the schedule is reset instead of catching up.
        if (_due < Now - length)
            _due = Now;
        while (_due - Now is > Tolerance and var left)
        {
            if (left > YieldTime + Tolerance)
                Thread.Sleep(1);
            else
                Thread.Yield();
        }
    }
}
