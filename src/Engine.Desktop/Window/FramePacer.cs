using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Waits for the next frame's time, asleep but for the last moment.</summary>
internal sealed class FramePacer
{
    // The screen's own rhythm is a little off ours: a frame that comes this much early may go on and wait for the screen.
    private const double Tolerance = 0.001;
    private const double Awake = 0.0015;

    private double _due = Now;

    private static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    public void Wait()
    {
        var length = 1.0 / Math.Clamp(Screen.TargetFrameRate, 10, 60);
        _due += length;
        // After a late frame the rhythm starts anew instead of hurrying to catch up.
        if (_due < Now - length)
            _due = Now;
        while (_due - Now is > Tolerance and var left)
        {
            if (left > Awake + Tolerance)
                Thread.Sleep(1);
            else
                Thread.Yield();
        }
    }
}
