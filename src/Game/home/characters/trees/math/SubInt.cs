namespace Simple.BehaviorTree;

/// <summary>Stores the difference of two whole numbers.</summary>
public class SubInt : Calculation<SubIntCA, int>
{
    protected override int Result(SubIntCA cfg) => unchecked(GetValue(cfg.v1) - GetValue(cfg.v2));
}
