namespace Simple.BehaviorTree;

/// <summary>Stores the product of two broken numbers.</summary>
public class MulFloat : Calculation<MulFloatCA, float>
{
    protected override float Result(MulFloatCA cfg) => GetValue(cfg.v1) * GetValue(cfg.v2);
}
