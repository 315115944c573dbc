namespace Simple.BehaviorTree;

/// <summary>Stores yes or no, drawn.</summary>
public class RandomBool : Calculation<RandomBoolCA, bool>
{
    protected override bool Result(RandomBoolCA cfg) => KX.Basic.Random.Range(0, 2) == 0;
}
