namespace Simple.BehaviorTree;

/// <summary>Stores the product of two whole numbers.</summary>
public class MulInt : Calculation<MulIntCA, int>
{
    protected override int Result(MulIntCA cfg) => unchecked(GetValue(cfg.v1) * GetValue(cfg.v2));
}
