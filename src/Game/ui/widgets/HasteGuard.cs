namespace Plume;

/// <summary>Blocks clicks for a moment after it appears, since they were meant for what was there before.</summary>
public class HasteGuard : HitArea
{
    private const double Seconds = 0.8;
    private double _end;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _end = Clock.RealNow + Seconds;
    }

    protected override bool IsHit(Vector2 point) => Clock.RealNow < _end;
}
