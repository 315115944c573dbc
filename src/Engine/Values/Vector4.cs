namespace Engine;

/// <summary>Four numbers, such as a shader value or the borders left, bottom, right and top of an image.</summary>
public struct Vector4(float x, float y, float z, float w) : IEquatable<Vector4>
{
    public float x = x;
    public float y = y;
    public float z = z;
    public float w = w;

    public static Vector4 Lerp(Vector4 a, Vector4 b, float t) =>
        new(float.Lerp(a.x, b.x, t), float.Lerp(a.y, b.y, t), float.Lerp(a.z, b.z, t), float.Lerp(a.w, b.w, t));

    public static bool operator ==(Vector4 a, Vector4 b) => a.x == b.x && a.y == b.y && a.z == b.z && a.w == b.w;
    public static bool operator !=(Vector4 a, Vector4 b) => !(a == b);

    public readonly bool Equals(Vector4 other) => this == other;
    public override readonly bool Equals(object? other) => other is Vector4 vector && this == vector;
    public override readonly int GetHashCode() => HashCode.Combine(x, y, z, w);
    public override readonly string ToString() => $"({x}, {y}, {z}, {w})";
}
