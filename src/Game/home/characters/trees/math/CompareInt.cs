namespace Simple.BehaviorTree;

/// <summary>Compares two whole numbers.</summary>
public class CompareInt : Comparison<CompareIntCA>
{
    protected override bool Test(CompareIntCA cfg)
    {
        var a = GetValue(cfg.v1);
        var b = GetValue(cfg.v2);
        return cfg.comp switch
        {
            enCompare.equal => a == b,
            enCompare.greater => a > b,
            enCompare.greaterAndEqual => a >= b,
            enCompare.less => a < b,
            enCompare.lessAndEqual => a <= b,
            enCompare.unEqual => a != b,
            _ => Unknown(cfg.comp),
        };
    }
}
