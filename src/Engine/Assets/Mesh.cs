namespace Engine;

/// <summary>A triangle mesh, with a part for each material.</summary>
public sealed class Mesh(MeshVertex[] vertices, uint[][] parts) : Asset
{
    private Bounds? _bounds;

    public MeshVertex[] Vertices { get; } = vertices;

    /// <summary>The vertex indices of each part's triangles.</summary>
    public uint[][] Parts { get; } = parts;

    public Bounds Bounds => _bounds ??= Around(Vertices);

    internal object? Device { get; set; }

    private static Bounds Around(MeshVertex[] vertices)
    {
        if (vertices.Length == 0)
            return default;
        var (min, max) = (vertices[0].Position, vertices[0].Position);
        foreach (var vertex in vertices)
            (min, max) = (Vector3.Min(min, vertex.Position), Vector3.Max(max, vertex.Position));
        return Bounds.FromCorners(min, max);
    }
}
