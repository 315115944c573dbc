namespace Simple.BehaviorTree;

/// <summary>Changes a coach's mark.</summary>
public class RoomTagAction : Deed<RoomTagActionCA>
{
    protected override enNodeState Do(RoomTagActionCA cfg)
    {
        if (GetValue(cfg.target) is not { } room)
            return enNodeState.failure;
        var name = GetValue(cfg.tagName) ?? "";
        switch (cfg.opt)
        {
            case enTagOpt.add:
                room.AddTag(name, room.FindTag(name) + 1);
                break;
            case enTagOpt.delete:
                room.DeleteTag(name);
                break;
            case enTagOpt.change:
                room.AddTag(name, GetValue(cfg.tagValue));
                break;
            case enTagOpt.minus:
                room.AddTag(name, Math.Max(room.FindTag(name) - 1, 0));
                break;
        }
        return enNodeState.success;
    }
}
