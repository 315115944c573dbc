using System.Diagnostics;

namespace Engine;

/// <summary>A time budget per frame for one kind of work; what exceeds it is deferred to the next frame. Simulated frames have no limit.</summary>
internal sealed class FrameBudget(double milliseconds)
{
    public static readonly FrameBudget Loading = new(2), Uploading = new(4);

    private int _frame = -1;
    private double _used;

    /// <summary>Runs the work now, or in a later frame if this one's budget is used up.</summary>
    public void Run(Action work)
    {
        if (_frame != Clock.FrameCount)
            (_frame, _used) = (Clock.FrameCount, 0);
        if (_used >= milliseconds && !Background.IsAwaited)
        {
            MainThread.Post(() => Run(work));
            return;
        }
        var start = Stopwatch.GetTimestamp();
        work();
        _used += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
