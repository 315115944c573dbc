namespace Simple.BehaviorTree;

/// <summary>Stores a flag.</summary>
public class SetBool : Calculation<SetBoolCA, bool>
{
    protected override bool Result(SetBoolCA cfg) => GetValue(cfg.val);
}
