namespace Simple.BehaviorTree;

/// <summary>Stores the difference of two broken numbers.</summary>
public class SubFloat : Calculation<SubFloatCA, float>
{
    protected override float Result(SubFloatCA cfg) => GetValue(cfg.v1) - GetValue(cfg.v2);
}
