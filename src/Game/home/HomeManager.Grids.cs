namespace tarn.home;

// Finds pieces that block each other, and marks their cells.
public partial class HomeManager
{
    private bool HasLockedRoom => rooms is not null && lockRoomIndex >= 0 && lockRoomIndex < rooms.Length;

    public void ShowFloorGrid()
    {
        if (!HasLockedRoom)
            return;
        Show(rooms![lockRoomIndex].floorMap, _ => true);
        RefreshTiles(lockRoomIndex, false);
    }

    public void ShowWallGrid()
    {
        if (!HasLockedRoom)
            return;
        Show(rooms![lockRoomIndex].wallMap, _ => true);
        RefreshTiles(lockRoomIndex, true);
    }

    public void HideFloorGrid()
    {
        if (HasLockedRoom)
            Show(rooms![lockRoomIndex].floorMap, IsMarked);
    }

    public void HideWallGrid()
    {
        if (HasLockedRoom)
            Show(rooms![lockRoomIndex].wallMap, IsMarked);
    }

    public void HideAll()
    {
        HideFloorGrid();
        HideWallGrid();
    }

    public void BackFloorGridSta(bool isShown)
    {
        if (HasLockedRoom)
            rooms![lockRoomIndex].floorMap.backMap.ForEach(back => back.SetActive(isShown));
    }

    public void BackWallGridSta(bool isShown)
    {
        if (HasLockedRoom)
            rooms![lockRoomIndex].wallMap.backMap.ForEach(back => back.SetActive(isShown));
    }

    public bool IsRoomTileError(int roomIdx) => rooms![roomIdx].floorMap.IsTileError();

    /// <summary>Marks the pieces that block each other, and returns whether there are any.</summary>
    /// <param name="isDesign">Whether pieces on the floor and on the wall can block each other.</param>
    public bool RefreshTiles(int index, bool isDesign)
    {
        if (homeMode != HomeMode.DesignMode)
            return false;
        var room = rooms![index];
        Reset(room.floorMap);
        var isBlocked = CheckPieces(room.floorFurniture, room, isDesign);
        isBlocked |= CheckRings(room.floorFurniture, room);
        ShowPieces(room.floorFurniture, room, isWall: false);
        Reset(room.wallMap);
        isBlocked |= CheckPieces(room.wallFurniture, room, isDesign);
        ShowPieces(room.wallFurniture, room, isWall: true);
        return isBlocked;
    }

    // Blocked cells matter only while the room is being arranged.
    private bool IsMarked(TileVO tile) => tile.isError && homeMode == HomeMode.DesignMode;

    private static void Show(HomeMap map, Func<TileVO, bool> isShown) => map.ForechTiles((tile, shown) =>
    {
        shown.Position = tile.position;
        shown.SetActive(isShown(tile));
    });

    private static void Reset(HomeMap map)
    {
        if (GameSetting.Instance.useDynamicGrid)
            map.InitView(null);
        map.ForechTiles((tile, shown) =>
        {
            tile.isError = false;
            tile.ResetShow(map.vo.mapType == MapType.wall);
            shown.SetActive(false);
        });
    }

    /// <summary>Whether a piece covers the whole floor or wall, and so never blocks others.</summary>
    private static bool IsCovering(HomeFurniture piece) => piece.ca.type.id == (piece.ca.IsOnFloor ? HomeFurniture.FloorID : HomeFurniture.WallPaperID);

    private static bool CheckPieces(List<HomeFurniture> pieces, RoomVO room, bool isDesign)
    {
        var isBlocked = false;
        foreach (var piece in pieces)
        {
            if (IsCovering(piece))
                continue;
            piece.isBlock = false;
            piece.ForeachTiles(tile => piece.isBlock |= tile.homeFurniture.Exists(other => IsInTheWay(piece, other)), isDesign, room);
            isBlocked |= piece.isBlock;
        }
        return isBlocked;
    }

    private static bool IsInTheWay(HomeFurniture piece, HomeFurniture other)
    {
        if (other == piece || piece.furGroup.Contains(other))
            return false;
        return piece.ca.place == other.ca.place ? piece.ca.sortingLayer == other.ca.sortingLayer : piece.PosY < other.ca.RowsOnOther;
    }

    private static bool CheckRings(List<HomeFurniture> pieces, RoomVO room)
    {
        var isBlocked = false;
        foreach (var piece in pieces)
        {
            if (!piece.ca.safeArea || IsCovering(piece))
                continue;
            piece.ForeachSafeTiles(tile =>
            {
                if (tile.homeFurniture.Find(other => !piece.furGroup.Contains(other) && other.ca.sortingLayer == piece.ca.sortingLayer) is not { } near)
                    return;
                near.isBlock = piece.isBlock = isBlocked = true;
            }, room);
        }
        return isBlocked;
    }

    private void ShowPieces(List<HomeFurniture> pieces, RoomVO room, bool isWall)
    {
        foreach (var piece in pieces)
        {
            if (IsCovering(piece))
                continue;
            piece.ForeachTiles(tile => ShowTile(tile, piece, isWall), false, room);
            if (!isWall && piece.ca.safeArea)
                piece.ForeachSafeTiles(tile => ShowTile(tile, piece, isWall), room);
        }
    }

    private void ShowTile(TileVO tile, HomeFurniture piece, bool isWall)
    {
        if (!Alive(tile.spriteRender) || !isWall && tile.spriteRender.Owner.ActiveSelf)
            return;
        tile.isError |= piece.isBlock;
        var shown = tile.spriteRender.Owner;
        shown.Position = isWall ? shown.Position with { z = -wallTileOffset } : shown.Position with { y = floorTileOffset };
        if (piece.isBlock)
            tile.ErrorShow(isWall);
        else
            tile.SelectShow(isWall);
        var isHeld = isWall ? _moveFurniture is not null && tile.homeFurniture.Contains(_moveFurniture) : piece == _moveFurniture;
        shown.SetActive(piece.isBlock || isHeld);
    }
}
