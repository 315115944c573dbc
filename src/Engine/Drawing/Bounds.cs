namespace Engine;

/// <summary>An axis-aligned bounding box.</summary>
public readonly record struct Bounds(Vector3 Centre, Vector3 Extents)
{
    public Vector3 Min => Centre - Extents;
    public Vector3 Max => Centre + Extents;
    public Vector3 Size => Extents * 2;

    public static Bounds FromCorners(Vector3 min, Vector3 max) => new((min + max) * 0.5f, (max - min) * 0.5f);

    /// <summary>The smallest box around points.</summary>
    public static Bounds Around(ReadOnlySpan<Vector3> points)
    {
        if (points.Length == 0)
            return default;
        var (min, max) = (points[0], points[0]);
        foreach (var point in points)
            (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
        return FromCorners(min, max);
    }

    /// <summary>The bounding box of this one after a transformation.</summary>
    public Bounds Transformed(in System.Numerics.Matrix4x4 matrix)
    {
        Span<Vector3> corners = stackalloc Vector3[8];
        for (var index = 0; index < 8; index++)
        {
            var side = new Vector3((index & 1) * 2 - 1, (index >> 1 & 1) * 2 - 1, (index >> 2) * 2 - 1);
            corners[index] = System.Numerics.Vector3.Transform(Centre + Extents * side, matrix);
        }
        return Around(corners);
    }
}
