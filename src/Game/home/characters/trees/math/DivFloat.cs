namespace Simple.BehaviorTree;

/// <summary>Stores the quotient of two broken numbers.</summary>
public class DivFloat : Calculation<DivFloatCA, float>
{
    protected override float Result(DivFloatCA cfg) => GetValue(cfg.v1) / GetValue(cfg.v2);
}
