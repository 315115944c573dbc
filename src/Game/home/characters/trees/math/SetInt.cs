namespace Simple.BehaviorTree;

/// <summary>Stores a whole number.</summary>
public class SetInt : Calculation<SetIntCA, int>
{
    protected override int Result(SetIntCA cfg) => GetValue(cfg.val);
}
