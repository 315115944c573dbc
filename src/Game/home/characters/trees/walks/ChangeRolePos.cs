namespace Simple.BehaviorTree;

/// <summary>Puts the owner on a cell without a walk.</summary>
public class ChangeRolePos : Deed<ChangeRolePosCA>
{
    protected override enNodeState Do(ChangeRolePosCA cfg)
    {
        if (Me is not { } me || GetValue(cfg.tile) is not { } tile)
            return enNodeState.failure;
        me.curTile = tile;
        me.tranPart?.SetWorldPos(tile.centerPosition);
        return enNodeState.success;
    }
}
