namespace Simple.BehaviorTree;

/// <summary>Walks the owner through the doors into another coach.</summary>
public class ChangeRoom : Deed<ChangeRoomCA>
{
    private const float RetryAfter = 0.5f;

    private ChangeRoomSta _stage;
    private TileVO? _exitTile;
    private TileVO? _entryTile;

    // The doors of an earlier run, perhaps of another owner, no longer count.
    protected override void OnPush() => _stage = ChangeRoomSta.find;

    protected override enNodeState Do(ChangeRoomCA cfg)
    {
        if (Me is not { movePart: { } movePart } me)
            return enNodeState.failure;
        switch (_stage)
        {
            case ChangeRoomSta.find:
                return FindDoors(cfg, me) ? enNodeState.running : enNodeState.failure;
            case ChangeRoomSta.moveTile:
                return GoTo(me, movePart, _exitTile!, ChangeRoomSta.moveRoom);
            case ChangeRoomSta.moveRoom:
                return GoTo(me, movePart, _entryTile!, ChangeRoomSta.over);
            default:
                _stage = ChangeRoomSta.find;
                return enNodeState.success;
        }
    }

    private bool FindDoors(ChangeRoomCA cfg, HomeCharacter me)
    {
        if (GetValue(cfg.room) is not { } target || ValueRoom.RoomOf(me) is not { } here)
            return false;
        var isRight = target.index < here.index;
        _exitTile = here.GetEmptySideTile(isRight);
        _entryTile = target.GetEmptySideTile(!isRight);
        if (_exitTile is null || _entryTile is null)
            return false;
        _stage = ChangeRoomSta.moveTile;
        return true;
    }

    private enNodeState GoTo(HomeCharacter me, MovePart movePart, TileVO door, ChangeRoomSta next)
    {
        if (movePart.IsError)
        {
            me.Halt();
            return enNodeState.failure;
        }
        if (me.curTile == door)
        {
            if (movePart.IsMoving)
                me.Halt();
            _stage = next;
        }
        else if (movePart.IsMoving && movePart.MoveTime < RetryAfter)
            movePart.MovePos();
        else
            movePart.MovePos(door);
        return enNodeState.running;
    }
}

/// <summary>The coach to go to.</summary>
public class ChangeRoomCA : NodeCA
{
    public ValueRoom room = new(enValueRegion.tree);
}
