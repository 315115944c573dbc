namespace Simple.BehaviorTree;

/// <summary>Asks whether a whole number lies in a range.</summary>
public class CompareRangeInt : Comparison<CompareRangeIntCA>
{
    protected override bool Test(CompareRangeIntCA cfg)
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
