using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A navigation grid: stores the height of the ground in small square cells, and which of them are walkable.</summary>
public sealed partial class WalkGrid : Component
{
    /// <summary>The maximum height of a step.</summary>
    private const float StepHeight = 0.4f;

    private const float Nothing = float.NegativeInfinity;

    private int _columns, _rows;
    private Vector3 _corner;
    private float[] _heights = [];
    private bool[] _isFree = [];

    /// <summary>All enabled grids; walkers look for the one below them.</summary>
    internal static List<WalkGrid> All { get; } = [];

    /// <summary>The size of the box around the object that the grid covers.</summary>
    public Vector3 Size { get; set; } = new(10, 10, 10);

    public float CellSize { get; set; } = 0.25f;

    /// <summary>The distance that walkers keep from walls and edges.</summary>
    public float Radius { get; set; } = 0.25f;

    /// <summary>Builds the grid from every mesh below an object, except on the given layers.</summary>
    public void Build(SceneObject ground, int layersLeftOut = 0)
    {
        _corner = Owner.Position - Size * 0.5f;
        _columns = Math.Max(1, (int)MathF.Ceiling(Size.x / CellSize));
        _rows = Math.Max(1, (int)MathF.Ceiling(Size.z / CellSize));
        _heights = new float[_columns * _rows];
        Array.Fill(_heights, Nothing);
        foreach (var renderer in ground.GetAllBelow<MeshRenderer>())
            if (Alive(renderer.Mesh) && (layersLeftOut >> renderer.Owner.Layer & 1) == 0)
                AddMesh(renderer.Mesh, renderer.Owner);
        _isFree = [.. Enumerable.Range(0, _heights.Length).Select(HasRoom)];
        KeepLargestPart();
        (_cost, _cameFrom, _reachedInSearch) = (new float[_heights.Length], new int[_heights.Length], new int[_heights.Length]);
    }

    /// <summary>The nearest walkable position within a distance, or none.</summary>
    public Vector3? Nearest(Vector3 place, float distance = 2)
    {
        var reach = (int)MathF.Ceiling(distance / CellSize);
        var (column, row) = CellOf(place);
        (float Distance, int Cell) best = (distance * distance, -1);
        for (var z = Math.Max(0, row - reach); z <= Math.Min(_rows - 1, row + reach); z++)
            for (var x = Math.Max(0, column - reach); x <= Math.Min(_columns - 1, column + reach); x++)
            {
                var cell = z * _columns + x;
                if (_isFree.Length == 0 || !_isFree[cell])
                    continue;
                // A position within the cell itself counts as distance 0.
                var away = x == column && z == row ? 0 : Flat(CentreOf(cell) - place).LengthSquared;
                if (away < best.Distance)
                    best = (away, cell);
            }
        if (best.Cell < 0)
            return null;
        return best.Distance == 0 ? new(place.x, _heights[best.Cell], place.z) : CentreOf(best.Cell);
    }

    /// <summary>Whether a position is walkable.</summary>
    public bool HasRoomAt(Vector3 place) => FreeCellAt(place) >= 0;

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled() => All.Remove(this);

    private static Vector3 Flat(Vector3 vector) => new(vector.x, 0, vector.z);

    private (int Column, int Row) CellOf(Vector3 place) =>
        ((int)MathF.Floor((place.x - _corner.x) / CellSize), (int)MathF.Floor((place.z - _corner.z) / CellSize));

    private Vector3 CentreOf(int cell) => new(_corner.x + (cell % _columns + 0.5f) * CellSize, _heights[cell], _corner.z + (cell / _columns + 0.5f) * CellSize);

    /// <summary>The walkable cell at a position, or −1.</summary>
    private int FreeCellAt(Vector3 place)
    {
        var (column, row) = CellOf(place);
        return column >= 0 && column < _columns && row >= 0 && row < _rows && _isFree[row * _columns + column] ? row * _columns + column : -1;
    }

    private void AddMesh(Mesh mesh, SceneObject thing)
    {
        var places = mesh.Vertices.Select(vertex => thing.ToWorldPoint(vertex.Position)).ToArray();
        foreach (var part in mesh.Parts)
            for (var index = 0; index + 2 < part.Length; index += 3)
                AddTriangle(places[part[index]], places[part[index + 1]], places[part[index + 2]]);
    }

    /// <summary>Updates the heights of all cells whose centre is covered by a triangle.</summary>
    // Optimised immediately, like similar methods here: it runs thousands of times in its first frame, before tiered compilation would optimise it.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void AddTriangle(Vector3 a, Vector3 b, Vector3 c)
    {
        var area = (b.x - a.x) * (c.z - a.z) - (c.x - a.x) * (b.z - a.z);
        if (MathF.Abs(area) < 1e-9f)
            return;
        var (low, high) = (CellOf(Vector3.Min(a, Vector3.Min(b, c))), CellOf(Vector3.Max(a, Vector3.Max(b, c))));
        for (var z = Math.Max(0, low.Row); z <= Math.Min(_rows - 1, high.Row); z++)
            for (var x = Math.Max(0, low.Column); x <= Math.Min(_columns - 1, high.Column); x++)
            {
                var (px, pz) = (_corner.x + (x + 0.5f) * CellSize, _corner.z + (z + 0.5f) * CellSize);
                var second = ((px - a.x) * (c.z - a.z) - (c.x - a.x) * (pz - a.z)) / area;
                var third = ((b.x - a.x) * (pz - a.z) - (px - a.x) * (b.z - a.z)) / area;
                if (second < -1e-5f || third < -1e-5f || second + third > 1 + 1e-5f)
                    continue;
                var height = a.y + (b.y - a.y) * second + (c.y - a.y) * third;
                if (height >= _corner.y && height <= _corner.y + Size.y)
                    _heights[z * _columns + x] = MathF.Max(_heights[z * _columns + x], height);
            }
    }

    /// <summary>Whether the cell has ground, with no obstacle or edge within the walkers' radius.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private bool HasRoom(int cell)
    {
        if (_heights[cell] == Nothing)
            return false;
        var reach = (int)(Radius / CellSize);
        var (column, row) = (cell % _columns, cell / _columns);
        for (var z = -reach; z <= reach; z++)
            for (var x = -reach; x <= reach; x++)
                if (x * x + z * z <= reach * reach && !(column + x >= 0 && column + x < _columns && row + z >= 0 && row + z < _rows
                    && MathF.Abs(_heights[cell + z * _columns + x] - _heights[cell]) <= StepHeight * Math.Max(1, Math.Max(Math.Abs(x), Math.Abs(z)))))
                    return false;
        return true;
    }

    /// <summary>Keeps only the largest connected area, and drops unreachable ones such as the tops of rocks.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void KeepLargestPart()
    {
        var (partOf, sizes, open) = (new int[_isFree.Length], new List<int> { 0 }, new Stack<int>());
        for (var first = 0; first < _isFree.Length; first++)
        {
            if (!_isFree[first] || partOf[first] > 0)
                continue;
            partOf[first] = sizes.Count;
            sizes.Add(0);
            open.Push(first);
            while (open.TryPop(out var cell))
            {
                sizes[^1]++;
                foreach (var (x, z) in Neighbours.AsSpan(0, 4))
                    if (Next(cell, x, z) is >= 0 and var next && partOf[next] == 0)
                    {
                        partOf[next] = partOf[first];
                        open.Push(next);
                    }
            }
        }
        var largest = sizes.IndexOf(sizes.Max());
        for (var cell = 0; cell < _isFree.Length; cell++)
            _isFree[cell] &= partOf[cell] == largest;
    }
}
