namespace Engine;

/// <summary>
/// The orientation of the device: x points east, y north, z up. Desktop computers have no such sensor, so the pointer simulates it: it
/// tilts an upright screen towards itself.
/// </summary>
public static class Gyroscope
{
    /// <summary>Degrees, with the pointer at the edge.</summary>
    private const float MaxTilt = 20;

    private static readonly Quaternion Upright = Quaternion.AngleAxis(90, Vector3.Right);

    private static Vector2 _tilt;

    public static bool Enabled { get; set; }

    /// <summary>The smoothing time in seconds, named after the interval between two readings of a real sensor.</summary>
    public static float UpdateInterval { get; set; } = 0.1f;

    public static Quaternion Attitude => Quaternion.AngleAxis(-_tilt.x, Vector3.Forward) * Quaternion.AngleAxis(_tilt.y, Vector3.Up) * Upright;

    internal static void Turn()
    {
        if (!Enabled)
            return;
        var wanted = new Vector2(Share(Input.Pointer.x, Screen.Width), -Share(Input.Pointer.y, Screen.Height)) * MaxTilt;
        _tilt += (wanted - _tilt) * (1 - MathF.Exp(-Clock.RealDelta / MathF.Max(UpdateInterval, 0.001f)));
    }

    internal static void Reset() => (Enabled, UpdateInterval, _tilt) = (false, 0.1f, default);

    // From -1 at one edge to 1 at the other.
    private static float Share(float place, int size) => Math.Clamp(place / size * 2 - 1, -1, 1);
}
