namespace Engine;

/// <summary>An axis-aligned rectangle, defined by its lower left corner and its size.</summary>
public struct Rect(float x, float y, float width, float height) : IEquatable<Rect>
{
    public float x = x;
    public float y = y;
    public float width = width;
    public float height = height;

    public readonly float Right => x + width;
    public readonly float Top => y + height;
    public readonly Vector2 Min => new(x, y);
    public readonly Vector2 Max => new(Right, Top);
    public readonly Vector2 Size => new(width, height);
    public readonly Vector2 Centre => new(x + width / 2, y + height / 2);

    public readonly bool Contains(Vector2 point) => point.x >= x && point.x < Right && point.y >= y && point.y < Top;

    public static Rect FromCorners(Vector2 min, Vector2 max) => new(min.x, min.y, max.x - min.x, max.y - min.y);

    public static bool operator ==(Rect a, Rect b) => a.x == b.x && a.y == b.y && a.width == b.width && a.height == b.height;
    public static bool operator !=(Rect a, Rect b) => !(a == b);

    public readonly bool Equals(Rect other) => this == other;
    public override readonly bool Equals(object? other) => other is Rect rect && this == rect;
    public override readonly int GetHashCode() => HashCode.Combine(x, y, width, height);
    public override readonly string ToString() => $"({x}, {y}, {width} × {height})";
}
