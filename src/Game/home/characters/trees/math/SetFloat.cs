namespace Simple.BehaviorTree;

/// <summary>Stores a number.</summary>
public class SetFloat : Calculation<SetFloatCA, float>
{
    protected override float Result(SetFloatCA cfg) => GetValue(cfg.val);
}
