namespace Simple.BehaviorTree;

/// <summary>Compares two flags.</summary>
public class CompareBool : Comparison<CompareBoolCA>
{
    protected override bool Test(CompareBoolCA cfg)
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
