namespace Simple.BehaviorTree;

/// <summary>Asks whether a broken number lies in a range.</summary>
public class CompareRangeFloat : Comparison<CompareRangeFloatCA>
{
    protected override bool Test(CompareRangeFloatCA cfg) => Compare(GetValue(cfg.v), cfg.left, cfg.right, cfg.comp);
}
