namespace Simple.BehaviorTree;

/// <summary>Changes a coach's tag.</summary>
public class RoomTagAction : Deed<RoomTagActionCA>
{
    protected override enNodeState Do(RoomTagActionCA cfg)
    {
        if (GetValue(cfg.target) is not { } room)
            return enNodeState.failure;
        var name = GetValue(cfg.tagName) ?? "";
        if (cfg.opt == enTagOpt.delete)
            room.DeleteTag(name);
        else if (Enum.IsDefined(cfg.opt))
            room.AddTag(name, Count(room.FindTag(name), cfg.opt, GetValue(cfg.tagValue)));
        return enNodeState.success;
    }
}

/// <summary>A tag of a coach, and how to change it.</summary>
public class RoomTagActionCA : NodeCA
{
    public Value<string> tagName = new("", enValueRegion.constant);
    public Value<int> tagValue = new(1, enValueRegion.constant);
    public ValueRoom target = new(enValueRegion.tree);
    public enTagOpt opt;
    public string[] enTagOptName = ["增", "删", "改", "减"];
}
