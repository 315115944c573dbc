namespace Simple.BehaviorTree;

/// <summary>Asks whether two pieces of furniture are the same.</summary>
public class CompareFurniture : Comparison<CompareFurnitureCA>
{
    protected override bool Test(CompareFurnitureCA cfg)
    {
        var isSame = GetValue(cfg.v1) == GetValue(cfg.v2);
        return cfg.comp switch
        {
            enCompareObj.equal => isSame,
            enCompareObj.unEqual => !isSame,
            _ => Unknown(cfg.comp),
        };
    }
}
