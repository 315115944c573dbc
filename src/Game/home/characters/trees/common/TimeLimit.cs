namespace Simple.BehaviorTree;

/// <summary>Compares a moment with the clock, both in ticks.</summary>
public class TimeLimit : Comparison<TimeLimitCA>
{
    protected override bool Test(TimeLimitCA cfg) =>
        Math.Abs((float)DateTime.Now.Ticks - GetValue(cfg.v)) >= cfg.limit == cfg.overSuccess;
}
