namespace Simple.BehaviorTree;

/// <summary>Compares somebody's mark with a number.</summary>
public class CheckTag : Deed<CheckTagCA>
{
    protected override enNodeState Do(CheckTagCA cfg)
    {
        if (GetValue(cfg.target) is not { tagPart: { } tags })
            return enNodeState.failure;
        cfg.showValue = tags.Find(GetValue(cfg.tagName) ?? "");
        return Tell(Compare(cfg.showValue, cfg.comp, GetValue(cfg.tagValue)));
    }
}
