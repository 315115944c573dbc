namespace Simple.BehaviorTree;

/// <summary>Turns its owner's mind to somebody.</summary>
public class SetTarget : Deed<SetTargetCA>
{
    protected override enNodeState Do(SetTargetCA cfg)
    {
        if (Me is not { } me || Home is null || GetValue(cfg.target) is not { } target)
            return enNodeState.failure;
        me.targetCharacter = target;
        return enNodeState.success;
    }
}
