/// <summary>A rod that moves with the wheel that it drives.</summary>
public class WheelRod : Component
{
    private Vector3 _rest;

    public RollingWheel? Wheel { get; set; }

    /// <summary>The distance between the wheel's centre and the end of the rod, which is below the centre at rest.</summary>
    public float Crank { get; set; } = 0.1f;

    /// <summary>The distance to the rod's other end, which keeps its height in a cylinder; infinite for a rod that stays level.</summary>
    public float Length { get; set; } = float.PositiveInfinity;

    protected override void OnCreated() => _rest = Owner.LocalPosition;

    protected override void OnAfterFrame()
    {
        if (!Alive(Wheel))
            return;
        var (sin, cos) = MathF.SinCos(Wheel.Turned * MathF.PI / 180);
        var lift = (1 - cos) * Crank;
        Owner.LocalPosition = _rest + new Vector3(-sin * Crank, lift, 0);
        Owner.LocalEulerAngles = new(0, 0, -MathF.Asin(lift / Length) * 180 / MathF.PI);
    }
}
