using System.Diagnostics;

/// <summary>Shows the frame rate, the longest frame and the memory usage.</summary>
public class PerformanceOverlay : Component
{
    private const double Interval = 0.5;

    private Label? _text;
    private long _last = Stopwatch.GetTimestamp();
    private double _slowest;
    private int _frames;
    private double _next;

    protected override void OnCreated() => _text = Owner.GetBelow<Label>(includeInactive: true);

    protected override void OnFrame()
    {
        _frames++;
        _slowest = Math.Max(_slowest, Clock.RealDelta);
        if (Clock.RealNow < _next || _text is null)
            return;
        var seconds = Stopwatch.GetElapsedTime(_last).TotalSeconds;
        _text.Text = $"{_frames / seconds:0} fps\n{_slowest * 1000:0} ms\n{Environment.WorkingSet >> 20} MB\n{GC.GetTotalMemory(false) >> 20} MB GC";
        _last = Stopwatch.GetTimestamp();
        _frames = 0;
        _slowest = 0;
        _next = Clock.RealNow + Interval;
    }
}
