namespace Plume;

/// <summary>Blocks clicks for a moment after it appears, since they were meant for what was there before.</summary>
public class HasteGuard : HitArea
{
    public float Seconds = 0.8f;

    private double _end;
    private LuaBehaviour? _panel;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _panel = Owner.GetAbove<LuaBehaviour>();
        Begin();
    }

    protected override void OnFrame()
    {
        // A panel that opens again while it fades out was never disabled.
        if (_panel is { IsClosed: true })
            Begin();
    }

    protected override bool IsHit(Vector2 point) => Clock.RealBefore < _end;

    private void Begin() => _end = Clock.RealNow + Seconds;
}
