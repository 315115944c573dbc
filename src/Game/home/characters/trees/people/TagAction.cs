namespace Simple.BehaviorTree;

/// <summary>Changes somebody's mark.</summary>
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
