namespace tarn.home;

/// <summary>The position of a character.</summary>
public class TranPart : CharacterPart
{
    public int curRoomIdx = -1;

    public override enPart type => enPart.tran;

    /// <summary>Moves within the room. The cell changes once the position is a whole cell away from its centre.</summary>
    public void SetPos(Vector3 pos)
    {
        master.SetLocalPositionNoY(pos);
        if (master.curTile is { } tile)
        {
            var offset = tile.centerPosition - pos;
            // Rows are counted from the wall towards the camera.
            var (x, y) = ((int)(offset.x / master.Home.CellX), (int)(offset.z / master.Home.CellZ));
            if ((x != 0 || y != 0) && master.Home.GetRoom(curRoomIdx).floorMap.GetTileVO(tile.x - x, tile.y + y) is { } next)
                master.curTile = next;
        }
        curRoomIdx = master.RoomIdx;
    }

    public Vector3 GetPos() => master.view!.LocalPosition;

    public void SetWorldPos(Vector3 pos)
    {
        master.view!.Position = pos with { y = master.view.Position.y };
        curRoomIdx = master.RoomIdx;
    }

    public Vector3 GetWorldPos() => master.view!.Position;

    public override void OnUpdate() => curRoomIdx = master.RoomIdx;
}
