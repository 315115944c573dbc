namespace Simple.BehaviorTree;

/// <summary>Stores the sum of two broken numbers.</summary>
public class AddFloat : Calculation<AddFloatCA, float>
{
    protected override float Result(AddFloatCA cfg) => GetValue(cfg.v1) + GetValue(cfg.v2);
}
