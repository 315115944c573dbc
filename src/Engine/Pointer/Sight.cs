using System.Numerics;

namespace Engine;

/// <summary>Finds what a ray meets: boxes, and what renderers show.</summary>
internal static class Sight
{
    private static readonly DrawList Drawn = new();

    /// <summary>Whether a ray meets a box in an object's local space.</summary>
    public static bool Meets(in Ray ray, SceneObject thing, in Bounds box)
    {
        // With a scale of 0 there is nothing to meet.
        if (!Matrix4x4.Invert(thing.ToWorld, out var toLocal))
            return false;
        Vector3 start = System.Numerics.Vector3.Transform(ray.Origin, toLocal), direction = System.Numerics.Vector3.TransformNormal(ray.Direction, toLocal);
        var (min, max) = (box.Min, box.Max);
        var (near, far) = (0f, float.PositiveInfinity);
        return Clip(start.x, direction.x, min.x, max.x, ref near, ref far) && Clip(start.y, direction.y, min.y, max.y, ref near, ref far)
            && Clip(start.z, direction.z, min.z, max.z, ref near, ref far);
    }

    /// <summary>Whether a renderer is opaque where a ray meets it. Solid meshes never are.</summary>
    public static bool Sees(in Ray ray, Renderer renderer)
    {
        renderer.Draw(Drawn);
        var isOpaque = false;
        foreach (ref readonly var command in Drawn.Commands)
            for (var corners = Drawn.Indices.Slice(command.FirstIndex, command.IndexCount); corners.Length > 0 && !isOpaque; corners = corners[3..])
                isOpaque = IsOpaque(ray, Drawn.Vertices[(int)corners[0]], Drawn.Vertices[(int)corners[1]], Drawn.Vertices[(int)corners[2]], command.Texture);
        Drawn.Clear();
        return isOpaque;
    }

    private static bool IsOpaque(in Ray ray, in Vertex a, in Vertex b, in Vertex c, Texture? texture)
    {
        var (toB, toC, start) = (b.Position - a.Position, c.Position - a.Position, ray.Origin - a.Position);
        var across = Vector3.Cross(ray.Direction, toC);
        var size = Vector3.Dot(toB, across);
        // The shares of the corners b and c; no numbers for a triangle without an area.
        var (ofB, ofC) = (Vector3.Dot(start, across) / size, Vector3.Dot(ray.Direction, Vector3.Cross(start, toB)) / size);
        return ofB >= 0 && ofC >= 0 && ofB + ofC <= 1
            && texture?.IsOpaqueAt(a.U + (b.U - a.U) * ofB + (c.U - a.U) * ofC, a.V + (b.V - a.V) * ofB + (c.V - a.V) * ofC) != false;
    }

    /// <summary>Clips the ray's range to the part between two opposite sides of the box; false when nothing is left.</summary>
    private static bool Clip(float start, float direction, float min, float max, ref float near, ref float far)
    {
        if (direction == 0)
            return start >= min && start <= max;
        var (first, second) = ((min - start) / direction, (max - start) / direction);
        near = MathF.Max(near, MathF.Min(first, second));
        far = MathF.Min(far, MathF.Max(first, second));
        return near <= far;
    }
}
