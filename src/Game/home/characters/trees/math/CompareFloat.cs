namespace Simple.BehaviorTree;

/// <summary>Compares two broken numbers.</summary>
public class CompareFloat : Comparison<CompareFloatCA>
{
    private const float Tiny = 0.00001f;

    protected override bool Test(CompareFloatCA cfg)
    {
        var a = GetValue(cfg.v1);
        var b = GetValue(cfg.v2);
        return cfg.comp switch
        {
            enCompare.equal => Math.Abs(a - b) < Tiny,
            enCompare.greater => a > b,
            enCompare.greaterAndEqual => a >= b,
            enCompare.less => a < b,
            enCompare.lessAndEqual => a <= b,
            enCompare.unEqual => Math.Abs(a - b) > Tiny,
            _ => Unknown(cfg.comp),
        };
    }
}
