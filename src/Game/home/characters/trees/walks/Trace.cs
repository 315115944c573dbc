namespace Simple.BehaviorTree;

/// <summary>Follows another character until the owner stands near it.</summary>
public class Trace : Deed<TraceCA>
{
    private TileVO? _tarTile;

    protected override enNodeState Do(TraceCA cfg)
    {
        if (Me is not { movePart: { } movePart } me || GetValue(cfg.target) is not { curTile: { } targetTile } || ValueRoom.RoomOf(me) is not { } room)
            return enNodeState.failure;
        var distance = GetValue(cfg.dis);
        var isNear = _tarTile is not null && Math.Abs(_tarTile.x - targetTile.x) <= distance && Math.Abs(_tarTile.y - targetTile.y) <= distance;
        if (isNear && movePart.IsMoving)
            return enNodeState.running;
        if (isNear && me.curTile == _tarTile)
            return Arrive(me);
        // While the other character is surrounded, the owner waits. Among furniture, the nearest free cell may be farther away than wanted.
        _tarTile = room.GetEmptyAroundTile(targetTile, distance);
        if (_tarTile is not null && _tarTile == me.curTile && !movePart.IsMoving)
            return Arrive(me);
        if (_tarTile is null)
            return enNodeState.running;
        // A walk to an earlier destination must not go on.
        movePart.Stop();
        return Walk(me, _tarTile);
    }

    private enNodeState Arrive(HomeCharacter me)
    {
        me.Halt();
        _tarTile = null;
        return enNodeState.success;
    }
}

/// <summary>The character to follow, and how closely.</summary>
public class TraceCA : NodeCA
{
    public ValueCharacter target = new(enValueRegion.tree);
    public Value<int> dis = new(1, enValueRegion.constant);
}
