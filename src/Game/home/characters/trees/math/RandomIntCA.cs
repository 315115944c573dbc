namespace Simple.BehaviorTree;

/// <summary>The ends of a draw, both possible.</summary>
public class RandomIntCA() : CalculationCA<int>(0)
{
    public Value<int> min = new(0, enValueRegion.constant);
    public Value<int> max = new(1, enValueRegion.constant);
}
