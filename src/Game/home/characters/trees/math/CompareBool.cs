namespace Simple.BehaviorTree;

/// <summary>Compares two flags.</summary>
public class CompareBool : Comparison<CompareBoolCA>
{
    protected override bool Test(CompareBoolCA cfg) => Compare(GetValue(cfg.v1) == GetValue(cfg.v2), cfg.comp);
}
