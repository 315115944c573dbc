namespace Simple.BehaviorTree;

/// <summary>Counts the crew in a coach.</summary>
public class SetCoachValue : Deed<SetCoachValueCA>
{
    protected override enNodeState Do(SetCoachValueCA cfg)
    {
        if (GetValue(cfg.room) is not { } room)
            return enNodeState.failure;
        SetValue(cfg.characterCount, room.GetCharacterCount());
        return enNodeState.success;
    }
}
