namespace Simple.BehaviorTree;

/// <summary>Changes somebody's mark.</summary>
public class TagAction : Deed<TagActionCA>
{
    protected override enNodeState Do(TagActionCA cfg)
    {
        if (GetValue(cfg.target) is not { tagPart: { } tags })
            return enNodeState.failure;
        var name = GetValue(cfg.tagName) ?? "";
        switch (cfg.opt)
        {
            case enTagOpt.add:
                tags.Add(name, tags.Find(name) + 1);
                break;
            case enTagOpt.delete:
                tags.Delete(name);
                break;
            case enTagOpt.change:
                tags.Add(name, GetValue(cfg.tagValue));
                break;
            case enTagOpt.minus:
                tags.Add(name, Math.Max(tags.Find(name) - 1, 0));
                break;
        }
        return enNodeState.success;
    }
}
