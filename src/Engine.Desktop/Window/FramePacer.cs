using System.Diagnostics;
using SDL;

namespace Engine.Desktop;

/// <summary>Limits the frame rate.</summary>
internal sealed class FramePacer
{
    // The refresh rate of the screen isn't exactly ours: a frame that is this early may continue, and waits for vertical synchronisation.
    private const double Tolerance = 0.001;

    private double _due = Now;

    private static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    public void Wait()
    {
        var length = 1.0 / Math.Clamp(Screen.TargetFrameRate, 10, 60);
        _due += length;
        // After a long frame, the schedule is reset instead of catching up.
        if (_due < Now - length)
            _due = Now;
        // A single sleep, since each time that the processor wakes up costs energy.
        if (_due - Now - Tolerance is > 0 and var left)
            SDL3.SDL_DelayNS((ulong)(left * 1e9));
    }
}
