namespace Simple.BehaviorTree;

/// <summary>Asks whether two pieces of furniture are the same.</summary>
public class CompareFurniture : Comparison<CompareFurnitureCA>
{
    protected override bool Test(CompareFurnitureCA cfg) => Compare(GetValue(cfg.v1) == GetValue(cfg.v2), (enBoolCompare)cfg.comp);
}
