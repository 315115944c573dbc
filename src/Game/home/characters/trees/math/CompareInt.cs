namespace Simple.BehaviorTree;

/// <summary>Compares two whole numbers.</summary>
public class CompareInt : Comparison<CompareIntCA>
{
    protected override bool Test(CompareIntCA cfg) => Compare(GetValue(cfg.v1), cfg.comp, GetValue(cfg.v2));
}
