namespace Simple.BehaviorTree;

/// <summary>The ends of a draw.</summary>
public class RandomFloatCA() : CalculationCA<float>(0)
{
    public Value<float> min = new(0, enValueRegion.constant);
    public Value<float> max = new(1, enValueRegion.constant);
}
