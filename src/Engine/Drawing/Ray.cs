namespace Engine;

/// <summary>A ray; its direction has length 1.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>The intersection with a plane, or none when the ray is parallel to it or points away.</summary>
    public Vector3? Meets(Vector3 onPlane, Vector3 normal)
    {
        var slope = Vector3.Dot(Direction, normal);
        if (MathF.Abs(slope) < 1e-6f)
            return null;
        var distance = Vector3.Dot(onPlane - Origin, normal) / slope;
        return distance < 0 ? null : At(distance);
    }
}
