namespace Simple.BehaviorTree;

/// <summary>Stores the quotient of two whole numbers.</summary>
public class DivInt : Calculation<DivIntCA, int>
{
    protected override int Result(DivIntCA cfg)
    {
        var dividend = GetValue(cfg.v1);
        return GetValue(cfg.v2) switch
        {
            0 => 0,
            // The smallest number has no positive twin.
            -1 => unchecked(-dividend),
            var divisor => dividend / divisor,
        };
    }
}
