namespace Simple.BehaviorTree;

/// <summary>Follows somebody until the owner stands near him.</summary>
public class Trace : Deed<TraceCA>
{
    private TileVO? tarTile;

    protected override enNodeState Do(TraceCA cfg)
    {
        if (Me is not { movePart: { } steps } me || GetValue(cfg.target) is not { view: { } view, curTile: { } hisTile } target
            || ValueRoom.RoomOf(me) is not { } room || ValueRoom.RoomOf(target) is not { } hisRoom)
            return enNodeState.failure;
        var distance = GetValue(cfg.dis);
        var near = hisRoom.GetNearTile(view.Position.x, view.Position.y, MapType.floor);
        var isNear = tarTile is not null && near is not null && Math.Abs(tarTile.x - near.x) <= distance && Math.Abs(tarTile.y - near.y) <= distance;
        if (isNear && steps.IsMoving)
            return enNodeState.running;
        if (isNear && me.curTile == tarTile)
        {
            steps.Stop();
            tarTile = null;
            return enNodeState.success;
        }
        // Somebody hemmed in is waited for.
        tarTile = room.GetEmptyAroundTile(isNear ? hisTile : near ?? hisTile, distance);
        if (tarTile is not null)
            steps.MovePos(tarTile);
        return enNodeState.running;
    }
}
