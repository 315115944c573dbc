/// <summary>A rod that moves with the wheel that it drives.</summary>
public class WheelRod : Component
{
    private Vector3 _rest;

    public RollingWheel? Wheel { get; set; }

    /// <summary>The distance between the wheel's centre and the end of the rod, which is below the centre at rest.</summary>
    public float Crank { get; set; } = 0.1f;

    protected override void OnCreated() => _rest = Owner.LocalPosition;

    protected override void OnAfterFrame()
    {
        if (!Alive(Wheel))
            return;
        var (sin, cos) = MathF.SinCos(Wheel.Turned * MathF.PI / 180);
        Owner.LocalPosition = _rest + new Vector3(-sin * Crank, (1 - cos) * Crank, 0);
    }
}
