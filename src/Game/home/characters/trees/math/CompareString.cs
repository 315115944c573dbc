namespace Simple.BehaviorTree;

/// <summary>Compares two texts.</summary>
public class CompareString : Comparison<CompareStringCA>
{
    protected override bool Test(CompareStringCA cfg)
    {
        var isSame = GetValue(cfg.v1) == GetValue(cfg.v2);
        return cfg.comp switch
        {
            enBoolCompare.equal => isSame,
            enBoolCompare.unEqual => !isSame,
            _ => Unknown(cfg.comp),
        };
    }
}
