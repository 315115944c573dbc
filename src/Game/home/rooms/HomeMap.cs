using KX.Basic;

namespace tarn.home;

/// <summary>The floor or the wall of a room, with the grid that shows while the room is arranged.</summary>
public partial class HomeMap(RoomVO room)
{
    private const int MostTries = 1000;

    public RoomVO owner = room;
    public HomeMapVO _vo = null!;
    public int index;

    public HomeMapVO vo { get => _vo; set => _vo = value; }

    public void Init(int index, int view, int x, int y, MapType mapType)
    {
        this.index = index;
        tileMap = NewTiles();
        _vo = new HomeMapVO(this) { mapType = mapType };
        _vo.Init(index, view, x, y);
    }

    public TileVO? GetTileVO(int x, int y) => _vo.GetTileVO(x, y);

    public TileVO? GetTileVOFromVector2(Vector2 pos) => _vo.GetTileVO((int)MathF.Round(pos.x), (int)MathF.Round(pos.y));

    /// <summary>A random free cell, or null if many tries find none.</summary>
    public TileVO? GetEmptyTile()
    {
        for (var count = 0; count < MostTries; count++)
            if (_vo.GetTileVO(KX.Basic.Random.Range(0, _vo.maxX), KX.Basic.Random.Range(0, _vo.maxY)) is { } tile && tile.isEmpty(""))
                return tile;
        return null;
    }

    /// <summary>Whether a block of cells is free; otherwise the start becomes the first cell that isn't.</summary>
    public bool IsTileRangeEmpty(ref int startX, ref int startY, int xLength, int yLength, string layer)
    {
        for (var x = startX; x < startX + xLength; x++)
            for (var y = startY; y < startY + yLength; y++)
                if (_vo.GetTileVO(x, y) is not { } tile || !tile.isEmpty(layer))
                {
                    (startX, startY) = (x, y);
                    return false;
                }
        return true;
    }

    private static Map<TileVO, SceneObject> NewTiles() => new(cacheKeySeq: true);
}
