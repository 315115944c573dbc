namespace Simple.BehaviorTree;

/// <summary>Compares a coach's mark with a number.</summary>
public class RoomCheckTag : Deed<RoomCheckTagCA>
{
    protected override enNodeState Do(RoomCheckTagCA cfg)
    {
        if (GetValue(cfg.target) is not { } room)
            return enNodeState.failure;
        cfg.showValue = room.FindTag(GetValue(cfg.tagName) ?? "");
        return Tell(Enum.IsDefined(cfg.comp) && Compare(cfg.showValue, cfg.comp, GetValue(cfg.tagValue)));
    }
}
