namespace Simple.BehaviorTree;

/// <summary>Stores whether somebody is of the crew. No behaviour can name this kind yet.</summary>
public class SetTrainman : Deed<SetTrainmanCA>
{
    protected override enNodeState Do(SetTrainmanCA cfg)
    {
        if (Me is null)
            return enNodeState.failure;
        SetValue(cfg.isTrainman, GetValue(cfg.tar) is { pro: enHomeProType.trainman });
        return enNodeState.success;
    }
}
