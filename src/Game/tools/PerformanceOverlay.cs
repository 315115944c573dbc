using System.Diagnostics;

/// <summary>Shows how fast the game runs and how much memory it holds.</summary>
public class PerformanceOverlay : Component
{
    private const double Interval = 0.5;

    private Label? text;
    private long last = Stopwatch.GetTimestamp();
    private double slowest;
    private int frames;
    private double next;

    protected override void OnCreated() => text = Owner.GetBelow<Label>(includeInactive: true);

    protected override void OnFrame()
    {
        frames++;
        slowest = Math.Max(slowest, Clock.RealDelta);
        if (Clock.RealNow < next || text is null)
            return;
        var seconds = Stopwatch.GetElapsedTime(last).TotalSeconds;
        text.Text = $"{frames / seconds:0} fps\n{slowest * 1000:0} ms\n{Environment.WorkingSet >> 20} MB\n{GC.GetTotalMemory(false) >> 20} MB GC";
        last = Stopwatch.GetTimestamp();
        frames = 0;
        slowest = 0;
        next = Clock.RealNow + Interval;
    }
}
