namespace Simple.BehaviorTree;

/// <summary>Asks whether a whole number lies in a range.</summary>
public class CompareRangeInt : Comparison<CompareRangeIntCA>
{
    protected override bool Test(CompareRangeIntCA cfg) => Compare(GetValue(cfg.v), cfg.left, cfg.right, cfg.comp);
}
