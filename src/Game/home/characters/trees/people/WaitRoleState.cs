namespace Simple.BehaviorTree;

/// <summary>Waits until somebody does something, or stops doing it.</summary>
public class WaitRoleState : Deed<WaitRoleStateCA>
{
    protected override enNodeState Do(WaitRoleStateCA cfg)
    {
        if (Me is null || Home is null || GetValue(cfg.tar) is not { } watched)
            return enNodeState.failure;
        return watched.IsIn(cfg.enCharacterStates) == cfg.isEqual ? enNodeState.success : enNodeState.running;
    }
}
