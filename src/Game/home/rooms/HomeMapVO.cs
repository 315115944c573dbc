namespace tarn.home;

/// <summary>The cells of one grid, and which of them the present path search may use.</summary>
public class HomeMapVO(HomeMap owner)
{
    private const float Middle = 0.5f;

    public HomeMap owner = owner;
    public int maxX = 60, maxY = 16;
    public TileVO[,] grid = new TileVO[0, 0];

    /// <summary>−1 avoids all furniture and what it hides, 0 all furniture, 1 allows pieces at the destination, 2 those at both ends; more allows all.</summary>
    public int safeLevel;
    public MapType mapType;
    public HomeCharacter? master;

    public void Init(int index, int view, int sizeX, int sizeY)
    {
        (maxX, maxY, grid) = (sizeX, sizeY, new TileVO[sizeX, sizeY]);
        var home = Partner.Manager<HomeManager>();
        var room = new Vector3(owner.owner.model?.LocalPosition.x ?? 0, 0, 0);
        for (var x = 0; x < sizeX; x++)
            for (var y = 0; y < sizeY; y++)
            {
                var tile = new TileVO { x = x, y = y, roomIdx = index, viewIdx = view, localPosition = home.GetLocalPostion(x, y, mapType) };
                Place(tile, tile.localPosition + room, home);
                grid[x, y] = tile;
            }
    }

    public TileVO? GetTileVO(int x, int y) => x < 0 || y < 0 || x >= maxX || y >= maxY ? null : grid[x, y];

    public bool IsWalkable(int x, int y) => GetTileVO(x, y) is { } tile && CanTilePass(tile);

    public TileVO? GetNodeFromIndex(int x, int y) => GetTileVO(x, y) is { } tile && CanTilePass(tile) ? tile : null;

    /// <summary>Whether a cell is free, and no furniture in front hides a character there.</summary>
    public bool IsInSight(TileVO tile)
    {
        for (var y = tile.y + 1; y < maxY; y++)
            for (var x = tile.x - 1; x <= tile.x + 1; x++)
                if (GetTileVO(x, y)?.isEmpty("") == false)
                    return false;
        return tile.isEmpty("");
    }

    public bool CanTilePass(TileVO tile) => safeLevel switch
    {
        -1 => IsInSight(tile),
        0 => tile.isEmpty(""),
        1 => tile.isEmpty("") || Holds(tile, master?.safeFurniture2),
        2 => tile.isEmpty("") || Holds(tile, master?.safeFurniture1) || Holds(tile, master?.safeFurniture2),
        _ => true,
    };

    /// <summary>The neighbours from which a path can continue, without those that its previous cell reaches more directly.</summary>
    public List<TileVO> GetNeighbours(TileVO tile)
    {
        var found = new List<TileVO>();
        if (tile.parent is not { } from)
        {
            for (var x = -1; x <= 1; x++)
                for (var y = -1; y <= 1; y++)
                    if (x != 0 || y != 0)
                        Add(tile.x + x, tile.y + y);
            return found;
        }
        var (dx, dy) = (Math.Sign(tile.x - from.x), Math.Sign(tile.y - from.y));
        if (dx != 0 && dy != 0)
            AddDiagonal();
        else if (dx != 0)
            AddStraight(dx, 0, 0, 1);
        else
            AddStraight(0, dy, 1, 0);
        return found;

        bool Add(int x, int y)
        {
            if (GetNodeFromIndex(x, y) is not { } next)
                return false;
            found.Add(next);
            return true;
        }

        void AddDiagonal()
        {
            var above = Add(tile.x, tile.y + dy);
            var beside = Add(tile.x + dx, tile.y);
            if (!above && !beside)
                return;
            Add(tile.x + dx, tile.y + dy);
            if (above && !IsWalkable(tile.x - dx, tile.y))
                Add(tile.x - dx, tile.y + dy);
            if (beside && !IsWalkable(tile.x, tile.y - dy))
                Add(tile.x + dx, tile.y - dy);
        }

        // A diagonal step is only necessary next to a blocked cell.
        void AddStraight(int x, int y, int sideX, int sideY)
        {
            if (!Add(tile.x + x, tile.y + y))
                return;
            foreach (var side in (ReadOnlySpan<int>)[1, -1])
                if (!IsWalkable(tile.x + sideX * side, tile.y + sideY * side))
                    Add(tile.x + x + sideX * side, tile.y + y + sideY * side);
        }
    }

    public void Destroy()
    {
        foreach (var tile in grid)
            tile.Destroy();
    }

    private void Place(TileVO tile, Vector3 place, HomeManager home)
    {
        if (mapType == MapType.wall)
        {
            tile.tileType = TileType.wall;
            tile.position = place with { z = -home.wallTileOffset };
            tile.centerPosition = tile.position + new Vector3(home.CellX * Middle, home.CellY * Middle, 0);
            return;
        }
        tile.position = place with { y = home.floorTileOffset };
        tile.centerPosition = tile.position + new Vector3(home.CellX * Middle, 0, -home.CellY * Middle);
    }

    private static bool Holds(TileVO tile, HomeFurniture? furniture) => furniture is not null && tile.homeFurniture.Contains(furniture);
}
