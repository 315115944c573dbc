namespace Adv;

/// <summary>Gives the mesh renderer beside it a simple shape: what the arena is built of.</summary>
public class Block : Component
{
    private static readonly Dictionary<(BlockShape, Color, Vector3, Vector3), Mesh> Made = [];

    public BlockShape shape { get; set; }

    public Color color { get; set; } = Color.White;

    public Vector3 size { get; set; } = Vector3.One;

    /// <summary>Where its middle lies.</summary>
    public Vector3 place { get; set; }

    protected override void OnCreated()
    {
        var key = (shape, color, size, place);
        if (!Made.TryGetValue(key, out var mesh) || !Alive(mesh))
            Made[key] = mesh = Make();
        Owner.GetOrAdd<MeshRenderer>().Mesh = mesh;
    }

    private Mesh Make()
    {
        var form = shape switch { BlockShape.Ball => MeshShapes.Ball(), BlockShape.Cone => MeshShapes.Cone(10), _ => MeshShapes.Box() };
        var packed = Vertex.Pack(color);
        var vertices = form.Vertices.Select(vertex =>
            new MeshVertex(place + vertex.Position * size, new Vector3(vertex.Normal.x / size.x, vertex.Normal.y / size.y, vertex.Normal.z / size.z).Normalized, 0, 0, packed));
        return new([.. vertices], form.Parts);
    }
}
