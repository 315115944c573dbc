using System.Runtime.CompilerServices;

namespace Engine;

public sealed partial class WalkGrid
{
    private static readonly (int X, int Z)[] Neighbours = [(1, 0), (0, 1), (-1, 0), (0, -1), (1, 1), (-1, 1), (-1, -1), (1, -1)];

    private readonly PriorityQueue<int, float> _open = new();
    private float[] _cost = [];
    private int[] _cameFrom = [];
    private int[] _reachedInSearch = [];
    private int _search;

    /// <summary>
    /// Finds the shortest path, and fills a list with its corners, without the start; false when there is no ground at the start. If the goal
    /// can't be reached, the path ends as close to it as possible.
    /// </summary>
    public bool FindWay(Vector3 from, Vector3 to, List<Vector3> corners)
    {
        corners.Clear();
        if (_isFree.Length == 0 || Nearest(from) is not { } start)
            return false;
        // All free cells are connected, but a search for a goal outside them would visit every one.
        if (FreeCellAt(to) < 0)
            to = Nearest(to, Flat(to - start).Length + CellSize) ?? start;
        var goal = FreeCellAt(to);
        corners.Add(new(to.x, _heights[goal], to.z));
        if (CanGoStraight(start, to))
            return true;
        Search(FreeCellAt(start), goal);
        for (var cell = _cameFrom[goal]; cell >= 0; cell = _cameFrom[cell])
            corners.Add(CentreOf(cell));
        corners.Reverse();
        Straighten(start, corners);
        return true;
    }

    /// <summary>Whether there is no obstacle on the straight line between two positions.</summary>
    public bool CanGoStraight(Vector3 from, Vector3 to)
    {
        var offset = Flat(to - from);
        var steps = Math.Max(1, (int)MathF.Ceiling(offset.Length / (CellSize * 0.5f)));
        var last = FreeCellAt(from);
        for (var step = 0; step <= steps && last >= 0; step++)
        {
            var cell = FreeCellAt(from + offset * ((float)step / steps));
            if (cell < 0 || MathF.Abs(_heights[cell] - _heights[last]) > StepHeight)
                return false;
            last = cell;
        }
        return last >= 0;
    }

    /// <summary>An A* search over the cells.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Search(int start, int goal)
    {
        _open.Clear();
        _search++;
        Enter(start, -1, 0);
        _open.Enqueue(start, EstimateRest(start, goal));
        while (_open.TryDequeue(out var cell, out var estimate) && cell != goal)
        {
            // An outdated entry: a shorter path to the cell was found in the meantime.
            if (estimate > _cost[cell] + EstimateRest(cell, goal) + 1e-3f)
                continue;
            foreach (var (x, z) in Neighbours)
            {
                if (Next(cell, x, z) is not (>= 0 and var next) || x != 0 && z != 0 && (Next(cell, x, 0) < 0 || Next(cell, 0, z) < 0))
                    continue;
                var reached = _cost[cell] + (x != 0 && z != 0 ? 1.41421356f : 1) * CellSize;
                if (_reachedInSearch[next] == _search && _cost[next] <= reached)
                    continue;
                Enter(next, cell, reached);
                _open.Enqueue(next, reached + EstimateRest(next, goal));
            }
        }
    }

    private void Enter(int cell, int from, float reached) => (_cost[cell], _cameFrom[cell], _reachedInSearch[cell]) = (reached, from, _search);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private int Next(int cell, int x, int z)
    {
        var (column, row) = (cell % _columns + x, cell / _columns + z);
        if (column < 0 || column >= _columns || row < 0 || row >= _rows)
            return -1;
        var next = row * _columns + column;
        return _isFree[next] && MathF.Abs(_heights[next] - _heights[cell]) <= StepHeight ? next : -1;
    }

    private float EstimateRest(int cell, int goal)
    {
        var (across, along) = (Math.Abs(cell % _columns - goal % _columns), Math.Abs(cell / _columns - goal / _columns));
        return (Math.Max(across, along) + 0.41421356f * Math.Min(across, along)) * CellSize;
    }

    // Removes the corners between which a straight line is free.
    private void Straighten(Vector3 start, List<Vector3> corners)
    {
        var kept = 0;
        var from = start;
        for (var index = 1; index < corners.Count; index++)
            if (!CanGoStraight(from, corners[index]))
                from = corners[kept++] = corners[index - 1];
        if (corners.Count > 0)
            corners[kept++] = corners[^1];
        corners.RemoveRange(kept, corners.Count - kept);
    }
}
