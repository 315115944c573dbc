namespace tarn.home;

public partial class RoomVO
{
    private const int MostPlaces = 1000;

    public int GetCharacterCount() => Partner.Manager<HomeCharacterManager>().GetRoleCountByRoomIdx(index);

    public TileVO? GetEmptySideTile(bool isRight)
    {
        foreach (var (x, y) in isRight ? rightPos : leftPos)
            if (floorMap.GetTileVO(x, y) is { } tile && tile.isEmpty(""))
                return tile;
        return null;
    }

    /// <summary>A cell through which a character leaves.</summary>
    public TileVO? GetOutTile()
    {
        if (leftPos.Count == 0)
            return null;
        var (x, y) = leftPos[KX.Basic.Random.Range(0, leftPos.Count)];
        return floorMap.GetTileVO(x, y);
    }

    public TileVO? GetRandomTile() => floorMap.GetTileVO(KX.Basic.Random.Range(1, floorMap.vo.maxX - 1), KX.Basic.Random.Range(1, floorMap.vo.maxY - 1));

    /// <summary>The first cell without furniture, characters or reservations, in growing squares around another one.</summary>
    public TileVO? GetEmptyAroundTile(TileVO centre, int minRadius)
    {
        var far = Math.Max(floorMap.vo.maxX, floorMap.vo.maxY) + 1;
        for (var radius = minRadius; radius <= Math.Max(minRadius, far); radius++)
            for (var x = -radius; x < radius; x++)
                for (var y = -radius; y < radius; y++)
                    if (floorMap.GetTileVO(centre.x + x, centre.y + y) is { isTarget: false, homeCharacter: null, homeFurniture.Count: 0 } tile)
                        return tile;
        return null;
    }

    public TileVO? GetEmptySizeTile(int sizeX, int sizeY)
    {
        for (var count = 0; count < MostPlaces; count++)
        {
            var tile = floorMap.GetTileVO(KX.Basic.Random.Range(0, floorMap.vo.maxX), KX.Basic.Random.Range(0, floorMap.vo.maxY))!;
            var (x, y) = (tile.x, tile.y);
            if (floorMap.IsTileRangeEmpty(ref x, ref y, sizeX, sizeY, ""))
                return tile;
        }
        return null;
    }

    /// <summary>The cell at a world position. On the floor the height doesn't count, and the result is the cell at the wall.</summary>
    public TileVO? GetNearTile(float x, float y, MapType mapType) => mapType == MapType.wall
        ? wallMap.GetTileVO((int)(x / Home.CellX), (int)(y / Home.CellY))
        : floorMap.GetTileVO((int)MathF.Floor((x - model!.Position.x) / Home.CellX), 0);

    /// <summary>Puts a dragged character onto a cell.</summary>
    public void SetCharacter(int x, int y, HomeCharacter character)
    {
        var tile = floorMap.GetTileVO(Math.Clamp(x, 0, ca.CoachX - 1), Math.Clamp(y, 0, ca.CoachZ - 1))!;
        if (tile == character.curTile)
            return;
        if (character.curTile is { } last && last.isEmpty(""))
            character.TempOldTile = last;
        character.curTile = tile;
        character.tranPart?.SetWorldPos(tile.centerPosition);
    }
}
