namespace Simple.BehaviorTree;

/// <summary>Sends somebody to a cell and waits until he is there.</summary>
public class Move : Deed<MoveCA>
{
    protected override enNodeState Do(MoveCA cfg)
    {
        if (GetValue(cfg.mover) is not { movePart: { } steps } mover || Home is null || GetValue(cfg.target) is not { } target)
            return enNodeState.failure;
        if (target != mover.curTile)
            return Walk(mover, target);
        if (steps.IsMoving)
            mover.Halt();
        return enNodeState.success;
    }
}
