/// <summary>Rotates its object irregularly. The game doesn't use this.</summary>
public class AutoRotation : Component
{
    /// <summary>Degrees a second about each axis.</summary>
    public Vector3 rot;

    protected override void OnFrame() => Owner.LocalEulerAngles += rot * (Clock.Delta * KX.Basic.Random.Range(0, 10) / 10);
}
