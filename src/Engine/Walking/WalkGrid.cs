namespace Engine;

/// <summary>Knows where one can walk: the height of the ground in small square cells, and which of them have room.</summary>
public sealed partial class WalkGrid : Component
{
    private const float Nothing = float.NegativeInfinity;

    private int columns, rows;
    private Vector3 corner;
    private float[] heights = [];
    private bool[] isFree = [];

    /// <summary>All enabled grids; walkers look for the one below them.</summary>
    internal static List<WalkGrid> All { get; } = [];

    /// <summary>The box around the object in which the ground counts.</summary>
    public Vector3 Size { get; set; } = new(10, 10, 10);

    public float CellSize { get; set; } = 0.25f;

    /// <summary>How far walkers keep from walls and edges.</summary>
    public float Radius { get; set; } = 0.25f;

    /// <summary>The highest step that walkers take.</summary>
    public float StepHeight { get; set; } = 0.4f;

    /// <summary>Builds the grid from every mesh below an object, except on the given layers.</summary>
    public void Build(SceneObject ground, int layersLeftOut = 0)
    {
        corner = Owner.Position - Size * 0.5f;
        columns = Math.Max(1, (int)MathF.Ceiling(Size.x / CellSize));
        rows = Math.Max(1, (int)MathF.Ceiling(Size.z / CellSize));
        heights = new float[columns * rows];
        Array.Fill(heights, Nothing);
        foreach (var renderer in ground.GetAllBelow<MeshRenderer>())
            if (Alive(renderer.Mesh) && (layersLeftOut >> renderer.Owner.Layer & 1) == 0)
                AddMesh(renderer.Mesh, renderer.Owner);
        isFree = [.. Enumerable.Range(0, heights.Length).Select(HasRoom)];
        (cost, cameFrom, round) = (new float[heights.Length], new int[heights.Length], new int[heights.Length]);
    }

    /// <summary>The nearest place on the ground within some distance, or none.</summary>
    public Vector3? Nearest(Vector3 place, float distance = 2)
    {
        var reach = (int)MathF.Ceiling(distance / CellSize);
        var (column, row) = CellOf(place);
        (float Distance, int Cell) best = (distance * distance, -1);
        for (var z = Math.Max(0, row - reach); z <= Math.Min(rows - 1, row + reach); z++)
            for (var x = Math.Max(0, column - reach); x <= Math.Min(columns - 1, column + reach); x++)
            {
                var cell = z * columns + x;
                if (isFree.Length == 0 || !isFree[cell])
                    continue;
                // A place within the cell itself is as good as the cell's middle.
                var away = x == column && z == row ? 0 : Flat(CentreOf(cell) - place).LengthSquared;
                if (away < best.Distance)
                    best = (away, cell);
            }
        if (best.Cell < 0)
            return null;
        return best.Distance == 0 ? new(place.x, heights[best.Cell], place.z) : CentreOf(best.Cell);
    }

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled() => All.Remove(this);

    private static Vector3 Flat(Vector3 way) => new(way.x, 0, way.z);

    private (int Column, int Row) CellOf(Vector3 place) =>
        ((int)MathF.Floor((place.x - corner.x) / CellSize), (int)MathF.Floor((place.z - corner.z) / CellSize));

    private Vector3 CentreOf(int cell) => new(corner.x + (cell % columns + 0.5f) * CellSize, heights[cell], corner.z + (cell / columns + 0.5f) * CellSize);

    /// <summary>The free cell at a place, or −1.</summary>
    private int FreeCellAt(Vector3 place)
    {
        var (column, row) = CellOf(place);
        return column >= 0 && column < columns && row >= 0 && row < rows && isFree[row * columns + column] ? row * columns + column : -1;
    }

    private void AddMesh(Mesh mesh, SceneObject thing)
    {
        var places = mesh.Vertices.Select(vertex => thing.ToWorldPoint(vertex.Position)).ToArray();
        foreach (var part in mesh.Parts)
            for (var index = 0; index + 2 < part.Length; index += 3)
                AddTriangle(places[part[index]], places[part[index + 1]], places[part[index + 2]]);
    }

    /// <summary>Raises the ground to a triangle in all cells whose middle lies below it.</summary>
    private void AddTriangle(Vector3 a, Vector3 b, Vector3 c)
    {
        var area = (b.x - a.x) * (c.z - a.z) - (c.x - a.x) * (b.z - a.z);
        if (MathF.Abs(area) < 1e-9f)
            return;
        var (low, high) = (CellOf(Vector3.Min(a, Vector3.Min(b, c))), CellOf(Vector3.Max(a, Vector3.Max(b, c))));
        for (var z = Math.Max(0, low.Row); z <= Math.Min(rows - 1, high.Row); z++)
            for (var x = Math.Max(0, low.Column); x <= Math.Min(columns - 1, high.Column); x++)
            {
                var (px, pz) = (corner.x + (x + 0.5f) * CellSize, corner.z + (z + 0.5f) * CellSize);
                var second = ((px - a.x) * (c.z - a.z) - (c.x - a.x) * (pz - a.z)) / area;
                var third = ((b.x - a.x) * (pz - a.z) - (px - a.x) * (b.z - a.z)) / area;
                if (second < -1e-5f || third < -1e-5f || second + third > 1 + 1e-5f)
                    continue;
                var height = a.y + (b.y - a.y) * second + (c.y - a.y) * third;
                if (height >= corner.y && height <= corner.y + Size.y)
                    heights[z * columns + x] = MathF.Max(heights[z * columns + x], height);
            }
    }

    /// <summary>Whether there is ground, and nothing around it that a walker would touch or fall from.</summary>
    private bool HasRoom(int cell)
    {
        if (heights[cell] == Nothing)
            return false;
        var reach = (int)(Radius / CellSize);
        var (column, row) = (cell % columns, cell / columns);
        for (var z = -reach; z <= reach; z++)
            for (var x = -reach; x <= reach; x++)
                if (x * x + z * z <= reach * reach && !(column + x >= 0 && column + x < columns && row + z >= 0 && row + z < rows
                    && MathF.Abs(heights[cell + z * columns + x] - heights[cell]) <= StepHeight * Math.Max(1, Math.Max(Math.Abs(x), Math.Abs(z)))))
                    return false;
        return true;
    }
}
