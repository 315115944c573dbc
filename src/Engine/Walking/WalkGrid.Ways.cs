namespace Engine;

public sealed partial class WalkGrid
{
    private static readonly (int X, int Z)[] Neighbours = [(1, 0), (0, 1), (-1, 0), (0, -1), (1, 1), (-1, 1), (-1, -1), (1, -1)];

    private readonly PriorityQueue<int, float> _open = new();
    private float[] _cost = [];
    private int[] _cameFrom = [];
    private int[] _round = [];
    private int _thisRound;

    /// <summary>
    /// Fills the corners of the shortest way, without its start; false when there is no ground at the start. A goal that can't be reached
    /// leads as near to it as one can get.
    /// </summary>
    public bool FindWay(Vector3 from, Vector3 to, List<Vector3> corners)
    {
        corners.Clear();
        if (_isFree.Length == 0 || Nearest(from) is not { } start)
            return false;
        if (FreeCellAt(to) is >= 0 and var goal && CanGoStraight(start, to))
        {
            corners.Add(new(to.x, _heights[goal], to.z));
            return true;
        }
        var end = Search(FreeCellAt(start), to);
        for (var cell = end; cell >= 0; cell = _cameFrom[cell])
            corners.Add(cell == end && FreeCellAt(to) == end ? new(to.x, _heights[cell], to.z) : CentreOf(cell));
        corners.Reverse();
        Straighten(start, corners);
        return true;
    }

    /// <summary>Whether nothing stands on the straight line between two places.</summary>
    public bool CanGoStraight(Vector3 from, Vector3 to)
    {
        var way = Flat(to - from);
        var steps = Math.Max(1, (int)MathF.Ceiling(way.Length / (CellSize * 0.5f)));
        var last = FreeCellAt(from);
        for (var step = 0; step <= steps && last >= 0; step++)
        {
            var cell = FreeCellAt(from + way * ((float)step / steps));
            if (cell < 0 || MathF.Abs(_heights[cell] - _heights[last]) > StepHeight)
                return false;
            last = cell;
        }
        return last >= 0;
    }

    /// <summary>Goes from cell to cell, always on with the most promising one, and gives the goal's cell or the nearest to it.</summary>
    private int Search(int start, Vector3 to)
    {
        _open.Clear();
        _thisRound++;
        var goal = FreeCellAt(to);
        var (nearest, nearestLeft) = (start, Left(start, to));
        Enter(start, -1, 0);
        _open.Enqueue(start, nearestLeft);
        while (_open.TryDequeue(out var cell, out var promise))
        {
            var left = Left(cell, to);
            // An older entry of a cell that was reached on a shorter way meanwhile.
            if (promise > _cost[cell] + left + 1e-3f)
                continue;
            if (left < nearestLeft)
                (nearest, nearestLeft) = (cell, left);
            if (cell == goal)
                return cell;
            foreach (var (x, z) in Neighbours)
            {
                if (Next(cell, x, z) is not (>= 0 and var next) || x != 0 && z != 0 && (Next(cell, x, 0) < 0 || Next(cell, 0, z) < 0))
                    continue;
                var reached = _cost[cell] + (x != 0 && z != 0 ? 1.41421356f : 1) * CellSize;
                if (_round[next] == _thisRound && _cost[next] <= reached)
                    continue;
                Enter(next, cell, reached);
                _open.Enqueue(next, reached + Left(next, to));
            }
        }
        return nearest;
    }

    private void Enter(int cell, int from, float reached) => (_cost[cell], _cameFrom[cell], _round[cell]) = (reached, from, _thisRound);

    private int Next(int cell, int x, int z)
    {
        var (column, row) = (cell % _columns + x, cell / _columns + z);
        if (column < 0 || column >= _columns || row < 0 || row >= _rows)
            return -1;
        var next = row * _columns + column;
        return _isFree[next] && MathF.Abs(_heights[next] - _heights[cell]) <= StepHeight ? next : -1;
    }

    private float Left(int cell, Vector3 to)
    {
        var way = Flat(to - CentreOf(cell));
        var (across, along) = (MathF.Abs(way.x), MathF.Abs(way.z));
        return MathF.Max(across, along) + 0.41421356f * MathF.Min(across, along);
    }

    // Only the corners that can't be cut stay.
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
