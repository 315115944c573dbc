namespace Simple.BehaviorTree;

/// <summary>Stores a whole number drawn between two others.</summary>
public class RandomInt : Calculation<RandomIntCA, int>
{
    protected override int Result(RandomIntCA cfg)
    {
        var min = GetValue(cfg.min);
        return KX.Basic.Random.Range(min, (int)Math.Min(Math.Max(min, GetValue(cfg.max)) + 1L, int.MaxValue));
    }
}
