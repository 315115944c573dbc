namespace Simple.BehaviorTree;

/// <summary>Asks whether a broken number lies in a range.</summary>
public class CompareRangeFloat : Comparison<CompareRangeFloatCA>
{
    protected override bool Test(CompareRangeFloatCA cfg)
    {
        var value = GetValue(cfg.v);
        return cfg.comp switch
        {
            enCompRange.contain => value >= cfg.left && value <= cfg.right,
            enCompRange.unContain => value < cfg.left || value > cfg.right,
            _ => Unknown(cfg.comp),
        };
    }
}
