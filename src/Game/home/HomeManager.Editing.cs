namespace tarn.home;

public partial class HomeManager
{
    private const float FarOff = 15;

    /// <summary>Adds a piece to a room and starts to drag it; returns the id of the player's piece that it replaced, if any.</summary>
    public string AddFurniture(int roomIdx, int id, string ufid, bool isCameraMove)
    {
        var room = rooms![roomIdx];
        var replaced = "";
        var piece = room.InitFurniture(id, ufid, ref replaced, -1, -1, luaManager.GetFurnitureSkinId?.Invoke(ufid) ?? 0);
        RefreshTiles(roomIdx, false);
        moveFurniture = piece;
        if (isCameraMove)
            LookAtNew(piece, room, ufid);
        return replaced;
    }

    /// <summary>Replaces a piece with one of another kind, also within its pile. Room −1 is the one in front of the camera.</summary>
    public void UpGradeFurniture(int roomIdx, string ufid, int id)
    {
        if (FindPiece(ref roomIdx, ufid) is not { } old)
            return;
        var room = rooms![old.roomIdx];
        var made = room.FirstInitFurniture(id, old.PosX, old.PosY, old.PosZ, ufid, 0);
        List<HomeFurniture> pile = [.. old.furGroup, made];
        // The others keep their levels, since the new piece takes the old one's.
        foreach (var piece in pile.Append(old))
            piece.furGroup.Clear();
        room.RemoveFurniture(old, false);
        HomeFurniture.Stack(pile);
        RefreshTiles(room.index, false);
    }

    public bool ChangeFurnitureSkin(int roomIdx, string ufid, int skinId)
    {
        if (FindPiece(ref roomIdx, ufid) is not { } piece)
            return false;
        piece.ChangeLook(skinId);
        return true;
    }

    /// <summary>Removes the selected piece with its pile; returns their ids as JSON, the selected one last.</summary>
    public string RemoveSelectFurniture(int roomIdx)
    {
        if (_selectFurniture is not { } selected)
            return "";
        HomeFurniture[] pieces = [.. selected.furGroup, selected];
        var ids = pieces.Select((piece, index) => $"\"{index + 1}\":{RoomLayout.Quoted(piece.ufid)}").ToArray();
        rooms![roomIdx].RemoveFurniture(selected, false);
        foreach (var piece in pieces[..^1])
            rooms[roomIdx].RemoveFurniture(piece, false);
        RefreshTiles(roomIdx, false);
        return $"{{{string.Join(',', ids)}}}";
    }

    public string RemoveSelectFurnitureTop(int roomIdx)
    {
        if (TakeTop() is not { } top)
            return "";
        rooms![roomIdx].RemoveFurniture(top, false);
        RefreshTiles(roomIdx, false);
        return top.ufid;
    }

    /// <summary>Takes the topmost piece down, and leaves it in the room.</summary>
    public string SplitSelectFurnitureTop(int roomIdx)
    {
        if (TakeTop() is not { } top)
            return "";
        top.SetPileUpLayer(null, false);
        RefreshTiles(roomIdx, false);
        return top.ufid;
    }

    public string RemoveSelectFurnitureByType(int roomIdx, int type)
    {
        var ufid = rooms![roomIdx].RemoveFurnitureByType(type);
        rooms[roomIdx].CheckWalFloor();
        RefreshTiles(roomIdx, false);
        return ufid;
    }

    public int RemoveFloor(int roomIdx) => RemoveCovering(roomIdx, rooms![roomIdx].floorFur);

    public int RemoveWallParper(int roomIdx) => RemoveCovering(roomIdx, rooms![roomIdx].wallFur);

    public void CleanRoom(int roomIdx)
    {
        ReleaseMoveFurniture();
        rooms![roomIdx].CleanRoom();
        rooms[roomIdx].CheckWalFloor();
        RefreshTiles(roomIdx, false);
    }

    public void CleanRoomWithoutRep(int roomIdx)
    {
        ReleaseMoveFurniture();
        rooms![roomIdx].CleanRoomWithoutRep();
        rooms[roomIdx].CheckWalFloor();
        RefreshTiles(roomIdx, false);
    }

    public void ResetSelectFurniturePos(int roomIdx)
    {
        if (_selectFurniture is null)
            return;
        _dragCell = null;
        rooms![roomIdx].SetFurniture(_lastSelectFurniturePos.x, _lastSelectFurniturePos.y, _selectFurniture, true);
        RefreshTiles(roomIdx, false);
    }

    public bool CheckReception() => HasLockedRoom && rooms![lockRoomIndex].GetReception() is not null;

    public bool SetReception(int id, int x, int y)
    {
        if (!HasLockedRoom || CheckReception())
            return false;
        Log.Error("SetReception");
        return true;
    }

    public void RefreshRoomPileUpData()
    {
        foreach (var room in rooms ?? [])
            room.ResetPileUpFurnitureShow();
        if (HasLockedRoom)
            RefreshTiles(lockRoomIndex, false);
    }

    public void RefreshSpecialRoomPileUpData(int roomIdx)
    {
        if (roomIdx < 0 || roomIdx >= rooms?.Length)
            return;
        rooms![roomIdx].ResetPileUpFurnitureShow();
        RefreshTiles(roomIdx, false);
    }

    public string GetRoomJson(int roomIdx) => RoomLayout.Write(rooms![roomIdx]);

    public string GetServerRoomJson(int roomIdx) => RoomLayout.WriteForServer(rooms![roomIdx]);

    /// <summary>Replaces a room's furniture with a JSON layout.</summary>
    public void LoadJson(int roomIdx, string json)
    {
        rooms![roomIdx].Furnish(json, isAnew: true);
        ReleaseMoveFurniture();
        _selectFurniture = null;
        BackFloorGridSta(false);
        BackWallGridSta(false);
        RefreshTiles(roomIdx, false);
        HideAll();
    }

    private void LookAtNew(HomeFurniture piece, RoomVO room, string ufid)
    {
        var isMovable = !HomeFurniture.IsCovering(piece.ca.type.id);
        var here = cam!.Owner.LocalPosition;
        var there = room.model!.LocalPosition.x + piece.PosX;
        if (MathF.Abs(here.x - there) >= FarOff)
            HomeCameraMoveXTween(new(there, here.y, here.z), (float)Config.furPlaceCamMoveTime, Tell);
        else
            Tell();

        void Tell()
        {
            if (isMovable && !piece.isRecycled)
                luaManager.FurnitureClick?.Invoke(GetUIPosition(piece.container!.Position), piece.ca.type.id, ufid);
        }
    }

    private HomeFurniture? FindPiece(ref int roomIdx, string ufid)
    {
        if (roomIdx == -1)
            roomIdx = GetCamRoomIndex();
        return rooms![roomIdx].GetFurniture(ufid) ?? GetFurnitureByUfid(ufid);
    }

    private HomeFurniture? TakeTop()
    {
        var top = _selectFurniture?.GetHighestFurniture();
        if (top is { furGroup.Count: > 0 } && top == _selectFurniture)
            selectFurniture = top.furGroup[^1];
        return top;
    }

    private int RemoveCovering(int roomIdx, HomeFurniture? covering)
    {
        if (covering is null)
            return 0;
        var id = covering.ca.id;
        rooms![roomIdx].RemoveFurnitureByType(covering.ca.type.id);
        rooms[roomIdx].CheckWalFloor();
        return id;
    }
}
