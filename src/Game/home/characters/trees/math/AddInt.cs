namespace Simple.BehaviorTree;

/// <summary>Stores the sum of two whole numbers.</summary>
public class AddInt : Calculation<AddIntCA, int>
{
    protected override int Result(AddIntCA cfg) => unchecked(GetValue(cfg.v1) + GetValue(cfg.v2));
}
