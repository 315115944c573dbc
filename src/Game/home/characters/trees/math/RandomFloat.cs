namespace Simple.BehaviorTree;

/// <summary>Stores a number drawn between two others.</summary>
public class RandomFloat : Calculation<RandomFloatCA, float>
{
    protected override float Result(RandomFloatCA cfg) => KX.Basic.Random.Range(GetValue(cfg.min), GetValue(cfg.max));
}
