using Numerics = System.Numerics;

namespace Engine;

/// <summary>A rotation. Euler angles are degrees, applied in the order z, x, y, and read back as 0 to 360.</summary>
public struct Quaternion(float x, float y, float z, float w) : IEquatable<Quaternion>
{
    private const float ToRadians = MathF.PI / 180;

    public float x = x;
    public float y = y;
    public float z = z;
    public float w = w;

    public static Quaternion Identity => new(0, 0, 0, 1);

    public static Quaternion Euler(float x, float y, float z)
    {
        if (x == 0 && y == 0 && z == 0)
            return Identity;
        return Numerics.Quaternion.CreateFromYawPitchRoll(y * ToRadians, x * ToRadians, z * ToRadians);
    }

    public static Quaternion Euler(Vector3 angles) => Euler(angles.x, angles.y, angles.z);

    public static Quaternion AngleAxis(float angle, Vector3 axis) =>
        Numerics.Quaternion.CreateFromAxisAngle(axis.Normalized, angle * ToRadians);

    /// <summary>The rotation whose forward axis has the given direction, and whose up axis is as close as possible to the given one.</summary>
    public static Quaternion LookRotation(Vector3 forward, Vector3? up = null)
    {
        var ahead = forward.Normalized;
        if (ahead == Vector3.Zero)
            return Identity;
        var right = Vector3.Cross(up ?? Vector3.Up, ahead).Normalized;
        if (right == Vector3.Zero)
            right = Vector3.Right;
        var above = Vector3.Cross(ahead, right);
        return Numerics.Quaternion.CreateFromRotationMatrix(new Numerics.Matrix4x4(
            right.x, right.y, right.z, 0, above.x, above.y, above.z, 0, ahead.x, ahead.y, ahead.z, 0, 0, 0, 0, 1));
    }

    public readonly Vector3 EulerAngles
    {
        get
        {
            var sine = Math.Clamp(2 * (w * x - y * z), -1, 1);
            float pitch, yaw, roll;
            if (MathF.Abs(sine) > 0.99999f)
            {
                // Gimbal lock: when looking straight up or down, yaw and roll rotate around the same axis, so all of it is returned as yaw.
                pitch = MathF.CopySign(90, sine);
                yaw = MathF.Atan2(-2 * (x * z - w * y), 1 - 2 * (y * y + z * z)) / ToRadians;
                roll = 0;
            }
            else
            {
                pitch = MathF.Asin(sine) / ToRadians;
                yaw = MathF.Atan2(2 * (x * z + w * y), 1 - 2 * (x * x + y * y)) / ToRadians;
                roll = MathF.Atan2(2 * (x * y + w * z), 1 - 2 * (x * x + z * z)) / ToRadians;
            }
            return new(Positive(pitch), Positive(yaw), Positive(roll));
        }
    }

    public readonly Quaternion Inverse => new(-x, -y, -z, w);

    public static Quaternion Slerp(Quaternion from, Quaternion to, float t) => Numerics.Quaternion.Slerp(from, to, t);

    // A tiny negative angle would be rounded to 360.
    private static float Positive(float angle) => angle < 0 ? (angle + 360) % 360 : angle;

    /// <summary>The rotation that applies b first and then a.</summary>
    public static Quaternion operator *(Quaternion a, Quaternion b) => (Numerics.Quaternion)a * (Numerics.Quaternion)b;
    public static Vector3 operator *(Quaternion rotation, Vector3 point) =>
        Numerics.Vector3.Transform(point, (Numerics.Quaternion)rotation);
    public static bool operator ==(Quaternion a, Quaternion b) => a.x == b.x && a.y == b.y && a.z == b.z && a.w == b.w;
    public static bool operator !=(Quaternion a, Quaternion b) => !(a == b);
    public static implicit operator Numerics.Quaternion(Quaternion a) => new(a.x, a.y, a.z, a.w);
    public static implicit operator Quaternion(Numerics.Quaternion a) => new(a.X, a.Y, a.Z, a.W);

    public readonly bool Equals(Quaternion other) => this == other;
    public override readonly bool Equals(object? other) => other is Quaternion rotation && this == rotation;
    public override readonly int GetHashCode() => HashCode.Combine(x, y, z, w);
    public override readonly string ToString() => $"({x}, {y}, {z}, {w})";
}
