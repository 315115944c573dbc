namespace Simple.BehaviorTree;

/// <summary>Puts furniture into the owner's hands and leaves its place as it is. No behaviour can name this kind yet.</summary>
public class SetDownChair : Deed<SetDownChairCA>
{
    protected override enNodeState Do(SetDownChairCA cfg)
    {
        if (Me is not { pickPart: { } hands } || Home is null || GetValue(cfg.target) is not { } furniture)
            return enNodeState.failure;
        hands.SetPick(furniture);
        return enNodeState.success;
    }
}
