namespace Simple.BehaviorTree;

/// <summary>Two whole numbers for a quotient.</summary>
public class DivIntCA() : CalculationCA<int>(0)
{
    public Value<int> v1 = new(0, enValueRegion.constant);
    public Value<int> v2 = new(1, enValueRegion.constant);
}
