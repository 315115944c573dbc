namespace tarn.home;

public partial class HomeFurniture
{
    /// <summary>Holes: cells under the piece that stay free. Each has two entries, its first corner and the corner after its last.</summary>
    public List<Vector2> holeInfoList = [];

    /// <summary>Places the piece on a cell of a room. Callers that move it have to release its old cells first.</summary>
    public void LoadBuild(int posWidth, int posHeight, int index, RoomVO? roomVO)
    {
        roomIdx = index;
        if (ca.type.id is FloorID or WallPaperID)
            (PosX, PosY) = (0, 0);
        else
        {
            (PosX, PosY) = (posWidth, posHeight);
            ForeachTiles(tile => tile.homeFurniture.Add(this), false, roomVO);
        }
        container!.LocalPosition = HomeManager.GetLocalPostion(ca.x / 2f + PosX, ca.Rows / 2f + PosY, ca.IsOnFloor ? MapType.floor : MapType.wall);
        RefreshOrder();
    }

    /// <summary>Removes the piece from its cells and from its room's list.</summary>
    public void ReleaseContain(RoomVO? roomVO)
    {
        _grid?.SetActive(false);
        if (Alive(ClickButton))
            ClickButton.SetActive(false);
        var room = roomVO ?? HomeManager.GetRoom(roomIdx);
        LeaveTiles(room);
        (ca.IsOnFloor ? room.floorFurniture : room.wallFurniture).Remove(this);
    }

    public void ReleaseTileVOContain() => LeaveTiles(null);

    /// <summary>Visits the cells it covers; for a check, also those of the other grid that it reaches over.</summary>
    public void ForeachTiles(Action<TileVO> action, bool isDesign, RoomVO? roomVO)
    {
        var (own, other) = MapsOf(roomVO);
        for (var column = 0; column < ca.x; column++)
        {
            for (var row = 0; row < ca.Rows; row++)
                if (!IsInHole(column, row))
                    Visit(own, PosX + column, PosY + row, action);
            for (var row = 0; isDesign && row < ca.RowsOnOther; row++)
                Visit(other, PosX + column, row, action);
        }
    }

    /// <summary>Visits the cells right around it.</summary>
    public void ForeachSafeTiles(Action<TileVO> action, RoomVO? roomVO)
    {
        var own = MapsOf(roomVO).Own;
        for (var column = -1; column <= ca.x; column++)
            for (var row = -1; row <= ca.Rows; row++)
                if (column < 0 || column >= ca.x || row < 0 || row >= ca.Rows)
                    Visit(own, PosX + column, PosY + row, action);
    }

    /// <summary>The cells it covers, free ones included; without the flag, those of the other grid that it reaches over.</summary>
    public List<TileVO> GetFurPosTileVOs(bool isDesign, RoomVO? roomVO)
    {
        var found = new List<TileVO>();
        var map = isDesign ? MapsOf(null).Own : MapsOf(roomVO).Other;
        for (var column = 0; column < ca.x; column++)
            for (var row = 0; row < (isDesign ? ca.Rows : ca.RowsOnOther); row++)
                Visit(map, PosX + column, isDesign ? PosY + row : row, found.Add);
        return found;
    }

    /// <summary>The range of its first column in the nearest compartment that it fits; false if it fits none.</summary>
    public bool GetLeftRightClampByRoomCA(CoachCA ca, int compareX, ref int leftClamp, ref int rightClamp)
    {
        var last = ca.CoachX - this.ca.x;
        if (this.ca.posTypes.Count == 0)
        {
            (leftClamp, rightClamp) = (0, last);
            return true;
        }
        var (best, isFound) = (ca.CoachX, false);
        for (var index = 0; index < ca.bayInfos.Count; index++)
        {
            if (!ca.bayInfos[index].Takes(this.ca))
                continue;
            var left = index == 0 ? 0 : ca.bayInfos[index - 1].offsetX + 1;
            var right = index == ca.bayInfos.Count - 1 ? last : ca.bayInfos[index].offsetX - 1;
            var distance = Math.Min(Math.Abs(compareX - left), Math.Abs(compareX - right));
            var isInside = compareX > left && compareX < right;
            if (!isInside && distance >= best)
                continue;
            leftClamp = left;
            rightClamp = right;
            best = distance;
            isFound = true;
            if (isInside)
                return true;
        }
        return isFound;
    }

    /// <summary>Furniture nearer to the camera is drawn over furniture behind it.</summary>
    internal void RefreshOrder()
    {
        if (_order is not null)
            _order.SortingOrder = HomeOrder.Of(this);
    }

    /// <summary>Changes the look of a piece in a room, which may cover other cells.</summary>
    internal void ChangeLook(int skinId)
    {
        var before = CoveredTiles();
        SkinId = skinId;
        var covered = CoveredTiles();
        foreach (var tile in before.Except(covered))
            tile.homeFurniture.Remove(this);
        foreach (var tile in covered.Except(before))
            tile.homeFurniture.Add(this);
    }

    private List<TileVO> CoveredTiles()
    {
        var tiles = new List<TileVO>();
        if (isOnGround() && !IsCovering(ca.type.id))
            ForeachTiles(tiles.Add, false, null);
        return tiles;
    }

    private void LeaveTiles(RoomVO? room)
    {
        if (!IsCovering(ca.type.id))
            ForeachTiles(tile => tile.homeFurniture.Remove(this), false, room);
        PosX = PosY = -1;
    }

    private (HomeMap Own, HomeMap Other) MapsOf(RoomVO? room)
    {
        room ??= HomeManager.GetRoom(roomIdx);
        return ca.IsOnFloor ? (room.floorMap, room.wallMap) : (room.wallMap, room.floorMap);
    }

    private static void Visit(HomeMap map, int x, int y, Action<TileVO> action)
    {
        if (map.GetTileVO(x, y) is { } tile)
            action(tile);
    }

    private void InitHoleInfo()
    {
        holeInfoList.Clear();
        foreach (var hole in skinCA?.furnitureHoleList ?? [])
        {
            holeInfoList.Add(new(hole.startX, hole.startY));
            holeInfoList.Add(new(hole.startX + hole.xLength, hole.startY + hole.yLength));
        }
    }

    private bool IsInHole(int column, int row)
    {
        for (var index = 0; index + 1 < holeInfoList.Count; index += 2)
            if (column >= holeInfoList[index].x && column < holeInfoList[index + 1].x && row >= holeInfoList[index].y && row < holeInfoList[index + 1].y)
                return true;
        return false;
    }
}
