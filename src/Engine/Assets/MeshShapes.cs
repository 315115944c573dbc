namespace Engine;

/// <summary>Makes simple meshes: one unit large, around the origin.</summary>
public static class MeshShapes
{
    public static Mesh Box()
    {
        var vertices = new List<MeshVertex>();
        var order = new List<uint>();
        foreach (var normal in new Vector3[] { new(1, 0, 0), new(-1, 0, 0), new(0, 1, 0), new(0, -1, 0), new(0, 0, 1), new(0, 0, -1) })
        {
            var up = normal.y == 0 ? Vector3.Up : Vector3.Forward;
            AddSquare(vertices, order, normal * 0.5f, Vector3.Cross(up, normal), up, normal);
        }
        return new([.. vertices], [[.. order]]) { Name = "Box" };
    }

    /// <summary>A square that faces up.</summary>
    public static Mesh Ground()
    {
        var vertices = new List<MeshVertex>();
        var order = new List<uint>();
        AddSquare(vertices, order, Vector3.Zero, Vector3.Right, Vector3.Forward, Vector3.Up);
        return new([.. vertices], [[.. order]]) { Name = "Ground" };
    }

    public static Mesh Ball(int rings = 16) => Turned("Ball", rings * 2, [.. Enumerable.Range(0, rings + 1).Select(ring =>
    {
        var (sine, cosine) = MathF.SinCos(MathF.PI * ring / rings);
        return (sine * 0.5f, -cosine * 0.5f, new Vector2(sine, -cosine));
    })]);

    public static Mesh Cylinder(int sides = 24) => Turned("Cylinder", sides,
    [
        (0, -0.5f, new(0, -1)), (0.5f, -0.5f, new(0, -1)), (0.5f, -0.5f, new(1, 0)),
        (0.5f, 0.5f, new(1, 0)), (0.5f, 0.5f, new(0, 1)), (0, 0.5f, new(0, 1)),
    ]);

    public static Mesh Cone(int sides = 24) => Turned("Cone", sides,
        [(0, -0.5f, new(0, -1)), (0.5f, -0.5f, new(0, -1)), (0.5f, -0.5f, new(0.894f, 0.447f)), (0, 0.5f, new(0.894f, 0.447f))]);

    /// <summary>Makes a solid of revolution from an outline: distance from the axis, height and normal.</summary>
    private static Mesh Turned(string name, int sides, (float Radius, float Height, Vector2 Normal)[] outline)
    {
        var vertices = new List<MeshVertex>();
        var order = new List<uint>();
        for (var side = 0; side <= sides; side++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * side / sides);
            for (var index = 0; index < outline.Length; index++)
            {
                var (radius, height, normal) = outline[index];
                vertices.Add(new(new(radius * cosine, height, radius * sine), new(normal.x * cosine, normal.y, normal.x * sine),
                    (float)side / sides, (float)index / (outline.Length - 1)));
                if (side == sides || index == outline.Length - 1)
                    continue;
                var corner = (uint)(vertices.Count - 1);
                var next = corner + (uint)outline.Length;
                order.AddRange([corner, corner + 1, next + 1, corner, next + 1, next]);
            }
        }
        return new([.. vertices], [[.. order]]) { Name = name };
    }

    private static void AddSquare(List<MeshVertex> vertices, List<uint> order, Vector3 centre, Vector3 right, Vector3 up, Vector3 normal)
    {
        var first = (uint)vertices.Count;
        vertices.Add(new(centre - right * 0.5f - up * 0.5f, normal, 0, 0));
        vertices.Add(new(centre - right * 0.5f + up * 0.5f, normal, 0, 1));
        vertices.Add(new(centre + right * 0.5f + up * 0.5f, normal, 1, 1));
        vertices.Add(new(centre + right * 0.5f - up * 0.5f, normal, 1, 0));
        order.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
    }
}
