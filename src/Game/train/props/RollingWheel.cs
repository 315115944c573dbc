/// <summary>Rotates a wheel by the distance that it moves.</summary>
public class RollingWheel : Component
{
    private const float Jump = 5;

    private Vector3 _last;

    /// <summary>In the object's own units.</summary>
    public float Radius { get; set; } = 0.5f;

    /// <summary>Degrees, growing as the wheel rolls to its right.</summary>
    public float Turned { get; private set; }

    protected override void OnEnabled() => _last = Owner.Position;

    protected override void OnAfterFrame()
    {
        if (Owner.Parent is not { } frame)
            return;
        var moved = Owner.Position - _last;
        _last = Owner.Position;
        // A jump means that the object was placed elsewhere, so the wheel hasn't rolled there.
        if (moved.LengthSquared > Jump * Jump)
            return;
        Turned = (Turned + Vector3.Dot(moved, frame.Right) / (Radius * Owner.LossyScale.x) * 180 / MathF.PI) % 360;
        Owner.LocalEulerAngles = new(0, 0, -Turned);
    }
}
