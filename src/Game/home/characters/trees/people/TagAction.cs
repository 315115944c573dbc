namespace Simple.BehaviorTree;

/// <summary>Changes a character's tag.</summary>
public class TagAction : Deed<TagActionCA>
{
    protected override enNodeState Do(TagActionCA cfg)
    {
        if (GetValue(cfg.target) is not { tagPart: { } tags })
            return enNodeState.failure;
        var name = GetValue(cfg.tagName) ?? "";
        if (cfg.opt == enTagOpt.delete)
            tags.Delete(name);
        else if (Enum.IsDefined(cfg.opt))
            tags.Add(name, Count(tags.Find(name), cfg.opt, GetValue(cfg.tagValue)));
        return enNodeState.success;
    }
}

/// <summary>A character's tag, and how to change it.</summary>
public class TagActionCA : NodeCA
{
    public Value<string> tagName = new("", enValueRegion.constant);
    public Value<int> tagValue = new(1, enValueRegion.constant);
    public ValueCharacter target = new(enValueRegion.tree);
    public enTagOpt opt;
    public string[] enTagOptName = ["增", "删", "改", "减"];
}
