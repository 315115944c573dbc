namespace Adv;

/// <summary>Gives its object a mesh of a simple shape, for the arena's ground.</summary>
public class Block : Component
{
    private const int Corners = 26;

    private static readonly Dictionary<(BlockShape, Color, Vector3, Vector3), Mesh> Made = [];

    public BlockShape shape { get; set; }

    public Color color { get; set; } = Color.White;

    public Vector3 size { get; set; } = Vector3.One;

    /// <summary>The shape's centre.</summary>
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
        var form = shape == BlockShape.Patch ? Patch() : MeshShapes.Box();
        var packed = Vertex.Pack(color);
        return new([.. form.Vertices.Select(vertex => new MeshVertex(place + vertex.Position * size, vertex.Normal, 0, 0, packed))], form.Parts);
    }

    // Its edge is uneven, so that rows of patches look grown and not laid.
    private static Mesh Patch()
    {
        var vertices = new List<MeshVertex> { new(Vector3.Zero, Vector3.Up, 0, 0) };
        var order = new List<uint>();
        for (var corner = 0; corner < Corners; corner++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * corner / Corners);
            var radius = 0.5f + 0.03f * MathF.Sin(corner * 0.97f) + 0.012f * MathF.Sin(corner * 2.4f);
            vertices.Add(new(new(cosine * radius, 0, sine * radius), Vector3.Up, 0, 0));
            order.AddRange([0, (uint)((corner + 1) % Corners + 1), (uint)corner + 1]);
        }
        return new([.. vertices], [[.. order]]) { Name = "Patch" };
    }
}
