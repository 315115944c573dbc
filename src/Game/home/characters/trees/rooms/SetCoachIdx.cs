namespace Simple.BehaviorTree;

/// <summary>Tells a coach's number, from 1 at the head of the train.</summary>
public class SetCoachIdx : Deed<SetCoachIdxCA>
{
    protected override enNodeState Do(SetCoachIdxCA cfg)
    {
        if (GetValue(cfg.room) is not { } room)
            return enNodeState.failure;
        SetValue(cfg.coachIdx, room.index + 1);
        return enNodeState.success;
    }
}
