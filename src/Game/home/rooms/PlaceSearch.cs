namespace tarn.home;

/// <summary>Searches a free place for a piece of furniture, from the wanted one outwards, compartment by compartment.</summary>
internal sealed class PlaceSearch
{
    private readonly HomeMap _map;
    private readonly HomeFurnitureCA _kind;
    private readonly bool[,] _visited, _blocked;
    private readonly int _width, _height;

    public PlaceSearch(HomeMap map, HomeMap other, HomeFurnitureCA kind)
    {
        (_map, _kind) = (map, kind);
        (_width, _height) = (map.vo.maxX, map.vo.maxY);
        _visited = new bool[_width, _height];
        _blocked = new bool[_width, _height];
        if (kind.RowsOnOther > 0)
            BlockByOther(other.vo);
    }

    public bool Find(List<BayInfo> bays, ref int x, ref int y)
    {
        var regions = Regions(bays, x, y);
        foreach (var region in regions)
            if (Find(region) is { } place)
            {
                (x, y) = place;
                return true;
            }
        if (regions.Count > 0)
            (x, y) = (regions[0].StartX, regions[0].StartY);
        return false;
    }

    private List<Region> Regions(List<BayInfo> bays, int x, int y)
    {
        var regions = new List<Region>();
        for (var index = 0; index < bays.Count; index++)
        {
            if (!bays[index].Takes(_kind))
                continue;
            var left = index == 0 ? 0 : bays[index - 1].offsetX;
            var right = index == bays.Count - 1 ? _width : bays[index].offsetX;
            regions.Add(x >= left && x < right
                ? new(x, y, left, right, -1)
                : new((left + right) / 2 - _kind.x / 2, _height / 2 - _kind.Rows / 2, left, right, Math.Abs(x - right)));
        }
        regions.SortEx((a, b) => a.Distance.CompareTo(b.Distance));
        return regions;
    }

    private (int, int)? Find(Region region)
    {
        if (region.StartX < 0 || region.StartY < 0 || region.StartX >= _width || region.StartY >= _height)
            return null;
        var frontier = new List<(int X, int Y)> { (region.StartX, region.StartY) };
        while (frontier.Count > 0)
        {
            foreach (var (x, y) in frontier)
            {
                _visited[x, y] = true;
                if (Fits(x, y, region.Right))
                    return (x, y);
            }
            frontier = Around(frontier, region);
        }
        return null;
    }

    private bool Fits(int x, int y, int right)
    {
        if (y + _kind.Rows > _height || x + _kind.x > right || _blocked[x, y])
            return false;
        var (atX, atY) = (x, y);
        if (_map.IsTileRangeEmpty(ref atX, ref atY, _kind.x, _kind.Rows, _kind.sortingLayer))
            return true;
        BlockOver(atX, atY);
        return false;
    }

    private List<(int, int)> Around(List<(int X, int Y)> frontier, Region region)
    {
        var next = new List<(int, int)>();
        foreach (var (x, y) in frontier)
        {
            Add(x, y - 1);
            Add(x, y + 1);
            Add(x - 1, y);
            Add(x + 1, y);
        }
        return next;

        void Add(int x, int y)
        {
            if (y < 0 || y >= _height || x < region.Left || x >= region.Right || _visited[x, y])
                return;
            _visited[x, y] = true;
            next.Add((x, y));
        }
    }

    /// <summary>Low pieces on the wall and high ones on the floor cover cells of the other grid as well.</summary>
    private void BlockByOther(HomeMapVO other)
    {
        for (var x = 0; x < other.maxX; x++)
            for (var y = 0; y < Math.Min(_kind.RowsOnOther, other.maxY); y++)
                foreach (var furniture in other.grid[x, y].homeFurniture)
                    for (var row = 0; row < Math.Min(furniture.ca.RowsOnOther, _height); row++)
                        BlockOver(x, row);
    }

    /// <summary>Blocks every position in which the piece would cover this cell.</summary>
    private void BlockOver(int x, int y)
    {
        for (var column = Math.Max(0, x - _kind.x + 1); column <= Math.Min(x, _width - 1); column++)
            for (var row = Math.Max(0, y - _kind.Rows + 1); row <= Math.Min(y, _height - 1); row++)
                _blocked[column, row] = true;
    }

    private readonly record struct Region(int StartX, int StartY, int Left, int Right, int Distance);
}
