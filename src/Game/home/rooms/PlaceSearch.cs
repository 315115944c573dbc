namespace tarn.home;

/// <summary>Looks for a free place for a piece of furniture, from the wanted one outwards, one compartment after the other.</summary>
internal sealed class PlaceSearch
{
    private readonly HomeMap map;
    private readonly HomeFurnitureCA kind;
    private readonly bool[,] visited, blocked;
    private readonly int width, height;

    public PlaceSearch(HomeMap map, HomeMap other, HomeFurnitureCA kind)
    {
        (this.map, this.kind) = (map, kind);
        (width, height) = (map.vo.maxX, map.vo.maxY);
        visited = new bool[width, height];
        blocked = new bool[width, height];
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
            if (!bays[index].Takes(kind))
                continue;
            var left = index == 0 ? 0 : bays[index - 1].offsetX;
            var right = index == bays.Count - 1 ? width : bays[index].offsetX;
            regions.Add(x >= left && x < right
                ? new(x, y, left, right, -1)
                : new((left + right) / 2 - kind.x / 2, height / 2 - kind.Rows / 2, left, right, Math.Abs(x - right)));
        }
        regions.SortEx((a, b) => a.Distance.CompareTo(b.Distance));
        return regions;
    }

    private (int, int)? Find(Region region)
    {
        if (region.StartX < 0 || region.StartY < 0 || region.StartX >= width || region.StartY >= height)
            return null;
        var frontier = new List<(int X, int Y)> { (region.StartX, region.StartY) };
        while (frontier.Count > 0)
        {
            foreach (var (x, y) in frontier)
            {
                visited[x, y] = true;
                if (Fits(x, y, region.Right))
                    return (x, y);
            }
            frontier = Around(frontier, region);
        }
        return null;
    }

    private bool Fits(int x, int y, int right)
    {
        if (y + kind.Rows > height || x + kind.x > right || blocked[x, y])
            return false;
        var (atX, atY) = (x, y);
        if (map.IsTileRangeEmpty(ref atX, ref atY, kind.x, kind.Rows, kind.sortingLayer))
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
            if (y < 0 || y >= height || x < region.Left || x >= region.Right || visited[x, y])
                return;
            visited[x, y] = true;
            next.Add((x, y));
        }
    }

    /// <summary>What hangs low or stands high takes room on the other grid as well.</summary>
    private void BlockByOther(HomeMapVO other)
    {
        for (var x = 0; x < other.maxX; x++)
            for (var y = 0; y < Math.Min(kind.RowsOnOther, other.maxY); y++)
                foreach (var furniture in other.grid[x, y].homeFurniture)
                    for (var row = 0; row < Math.Min(furniture.ca.RowsOnOther, height); row++)
                        BlockOver(x, row);
    }

    /// <summary>No place is any good from which the piece would cover this cell.</summary>
    private void BlockOver(int x, int y)
    {
        for (var column = Math.Max(0, x - kind.x + 1); column <= Math.Min(x, width - 1); column++)
            for (var row = Math.Max(0, y - kind.Rows + 1); row <= Math.Min(y, height - 1); row++)
                blocked[column, row] = true;
    }

    private readonly record struct Region(int StartX, int StartY, int Left, int Right, int Distance);
}
