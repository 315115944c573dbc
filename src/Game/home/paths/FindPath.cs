namespace tarn.home;

/// <summary>Finds the shortest path over a floor by jump point search. Straight steps cost 10, diagonal ones 14.</summary>
public class FindPath
{
    private const int Straight = 10;
    private const int Diagonal = 14;

    public HomeCharacter? master;
    public List<TileVO> jumpNodes = [];
    public HashSet<TileVO> openSetContainer = [];
    public HashSet<TileVO> closedSet = [];
    public int safeLevel;

    private TileVO _startNode = null!;
    private TileVO _targetNode = null!;
    private HomeMapVO _grid = null!;
    private Heap<TileVO> _openSet = null!;

    /// <summary>Whether the last jump ended at the destination or at a possible turn, and not at an obstacle.</summary>
    private bool _forced;

    /// <summary>The waypoints up to the destination, or null if there is no path.</summary>
    public List<TileVO>? GetPath(HomeCharacter? walker, HomeMapVO map, TileVO startNode, TileVO targetNode, int level)
    {
        master = walker;
        safeLevel = level;
        _startNode = startNode;
        _targetNode = targetNode;
        (map.master, map.safeLevel) = (walker, level);
        if (walker is not null)
            (walker.safeFurniture1, walker.safeFurniture2) = (startNode.homeFurniture.FirstOrDefault(), targetNode.homeFurniture.FirstOrDefault());
        Begin(map);
        return Search() ? Retrace() : null;
    }

    public bool IsWalkable(int x, int y) => CanTilePass(_grid.GetTileVO(x, y));

    public bool CanTilePass(TileVO? tile) => tile is not null && _grid.CanTilePass(tile);

    private void Begin(HomeMapVO map)
    {
        foreach (var tile in map.grid)
            (tile.hCost, tile.gCost, tile.parent) = (0, 0, null);
        _grid = map;
        _openSet = new(map.maxX * map.maxY);
        openSetContainer = [];
        closedSet = [];
        jumpNodes = [];
    }

    private bool Search()
    {
        _openSet.Add(_startNode);
        openSetContainer.Add(_startNode);
        while (_openSet.Count > 0)
        {
            var current = _openSet.RemoveFirst();
            openSetContainer.Remove(current);
            if (current == _targetNode)
                return true;
            closedSet.Add(current);
            foreach (var next in GetSuccessors(current))
                Consider(current, next);
        }
        return false;
    }

    private void Consider(TileVO current, TileVO next)
    {
        jumpNodes.Add(next);
        if (closedSet.Contains(next))
            return;
        var cost = current.gCost + GetDistance(current, next);
        var isOpen = openSetContainer.Contains(next);
        if (cost >= next.gCost && isOpen)
            return;
        (next.gCost, next.hCost, next.parent) = (cost, GetDistance(next, _targetNode), current);
        if (isOpen)
        {
            _openSet.UpdateItem(next);
            return;
        }
        openSetContainer.Add(next);
        _openSet.Add(next);
    }

    private List<TileVO> GetSuccessors(TileVO tile)
    {
        var found = new List<TileVO>();
        foreach (var next in _grid.GetNeighbours(tile))
            if (Jump(next, next.x - tile.x, next.y - tile.y) is { } stop)
                found.Add(stop);
        return found;
    }

    /// <summary>Follows one direction up to the next jump point.</summary>
    private TileVO? Jump(TileVO? tile, int dx, int dy)
    {
        for (; tile is not null && CanTilePass(tile); tile = _grid.GetNodeFromIndex(tile.x + dx, tile.y + dy))
        {
            if (tile == _targetNode)
            {
                _forced = true;
                return tile;
            }
            _forced = false;
            if (dx != 0 && dy != 0)
            {
                if (HasCorner(tile, dx, dy))
                    return tile;
                var beside = _grid.GetNodeFromIndex(tile.x + dx, tile.y);
                var above = _grid.GetNodeFromIndex(tile.x, tile.y + dy);
                // Paths can't pass between two pieces that touch at a corner.
                if (beside is null && above is null)
                    return null;
                if ((Jump(beside, dx, 0) ?? Jump(above, 0, dy)) is not null && _forced)
                    return tile;
            }
            else if (HasSideWay(tile, dx, dy))
            {
                _forced = true;
                return tile;
            }
        }
        return null;
    }

    private bool HasCorner(TileVO tile, int dx, int dy) =>
        !IsWalkable(tile.x - dx, tile.y) && IsWalkable(tile.x - dx, tile.y + dy) || !IsWalkable(tile.x, tile.y - dy) && IsWalkable(tile.x + dx, tile.y - dy);

    private bool HasSideWay(TileVO tile, int dx, int dy) => dy == 0
        ? IsWalkable(tile.x + dx, tile.y + 1) && !IsWalkable(tile.x, tile.y + 1) || IsWalkable(tile.x + dx, tile.y - 1) && !IsWalkable(tile.x, tile.y - 1)
        : IsWalkable(tile.x + 1, tile.y + dy) && !IsWalkable(tile.x + 1, tile.y) || IsWalkable(tile.x - 1, tile.y + dy) && !IsWalkable(tile.x - 1, tile.y);

    private List<TileVO> Retrace()
    {
        var path = new List<TileVO>();
        for (var tile = _targetNode; tile != _startNode; tile = tile.parent!)
            path.Add(tile);
        path.Reverse();
        return path;
    }

    private static int GetDistance(TileVO a, TileVO b)
    {
        var (x, y) = (Math.Abs(a.x - b.x), Math.Abs(a.y - b.y));
        return Diagonal * Math.Min(x, y) + Straight * Math.Abs(x - y);
    }
}
