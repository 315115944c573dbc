namespace Simple.BehaviorTree;

/// <summary>Compares two texts.</summary>
public class CompareString : Comparison<CompareStringCA>
{
    protected override bool Test(CompareStringCA cfg) => Compare(GetValue(cfg.v1) == GetValue(cfg.v2), cfg.comp);
}
