namespace Simple.BehaviorTree;

/// <summary>Joins a queue and walks to its end.</summary>
public class FindQueueTile : Deed<FindQueueTileCA>
{
    private bool _hasArrived;

    protected override void OnPush() => _hasArrived = false;

    protected override void OnPop()
    {
        if (!_hasArrived && Me is { } me && GetValue(CfgEx.furniture) is { } counter)
            new Line(counter, CfgEx.behaviourType).Leave(me);
    }

    protected override enNodeState Do(FindQueueTileCA cfg)
    {
        if (Me is not { movePart: { } movePart } me || GetValue(cfg.furniture) is not { } counter || !Enum.IsDefined(cfg.behaviourType))
            return enNodeState.failure;
        var line = new Line(counter, cfg.behaviourType);
        line.Leave(null);
        if (!line.People.Contains(me))
        {
            if (line.People.Count >= line.Places.Length)
                return enNodeState.failure;
            var own = line.Join(me);
            _hasArrived = me.curTile == own;
            if (_hasArrived)
            {
                me.Halt();
                return enNodeState.success;
            }
            movePart.MovePos(own);
        }
        if (movePart.IsError)
        {
            line.Leave(me);
            me.Halt();
            return enNodeState.failure;
        }
        if (!movePart.IsMoving)
        {
            _hasArrived = me.curTile == movePart.target;
            if (_hasArrived)
                return enNodeState.success;
            // A character that still sat somewhere gets up as soon as it can.
            if (!me.IsIn(enCharacterStates.move) && movePart.target is { } target)
                movePart.MovePos(target);
            return enNodeState.running;
        }
        var other = line.People.FirstOrDefault(member => member != me && member.curTile == movePart.target);
        var place = other is null ? -1 : Array.IndexOf(line.Places, other.curTile);
        if (place >= 0 && place < line.Places.Length - 1)
            movePart.MovePos(line.Places[place + 1]);
        else if (other is null)
            movePart.MovePos();
        return enNodeState.running;
    }
}

/// <summary>A queue to join.</summary>
public class FindQueueTileCA : NodeCA
{
    public static readonly string[] behaviourName = ["点餐", "取餐", "拍照"];

    public enBehaviourType behaviourType;
    public ValueFurniture furniture = new(enValueRegion.tree);
}
