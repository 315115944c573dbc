namespace Simple.BehaviorTree;

/// <summary>Walks the owner through the doors into another coach.</summary>
public class ChangeRoom : Deed<ChangeRoomCA>
{
    private const float Soon = 0.5f;

    private ChangeRoomSta _sta;
    private TileVO? _curSideVO;
    private TileVO? _finalSideVO;

    // The doors of an earlier run, perhaps of another owner, no longer count.
    protected override void OnPush() => _sta = ChangeRoomSta.find;

    protected override enNodeState Do(ChangeRoomCA cfg)
    {
        if (Me is not { movePart: { } steps } me)
            return enNodeState.failure;
        switch (_sta)
        {
            case ChangeRoomSta.find:
                return FindDoors(cfg, me) ? enNodeState.running : enNodeState.failure;
            case ChangeRoomSta.moveTile:
                return GoTo(me, steps, _curSideVO!, ChangeRoomSta.moveRoom);
            case ChangeRoomSta.moveRoom:
                return GoTo(me, steps, _finalSideVO!, ChangeRoomSta.over);
            default:
                _sta = ChangeRoomSta.find;
                return enNodeState.success;
        }
    }

    private bool FindDoors(ChangeRoomCA cfg, HomeCharacter me)
    {
        if (GetValue(cfg.room) is not { } target || ValueRoom.RoomOf(me) is not { } here)
            return false;
        var isRight = target.index < here.index;
        _curSideVO = here.GetEmptySideTile(isRight);
        _finalSideVO = target.GetEmptySideTile(!isRight);
        if (_curSideVO is null || _finalSideVO is null)
            return false;
        _sta = ChangeRoomSta.moveTile;
        return true;
    }

    private enNodeState GoTo(HomeCharacter me, MovePart steps, TileVO door, ChangeRoomSta next)
    {
        if (steps.IsError)
        {
            me.Halt();
            return enNodeState.failure;
        }
        if (me.curTile == door)
        {
            if (steps.IsMoving)
                me.Halt();
            _sta = next;
        }
        else if (steps.IsMoving && steps.MoveTime < Soon)
            steps.MovePos();
        else
            steps.MovePos(door);
        return enNodeState.running;
    }
}

/// <summary>The coach to go to.</summary>
public class ChangeRoomCA : NodeCA
{
    public ValueRoom room = new(enValueRegion.tree);
}
