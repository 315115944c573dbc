namespace Simple.BehaviorTree;

/// <summary>Two broken numbers for a quotient.</summary>
public class DivFloatCA() : CalculationCA<float>(0)
{
    public Value<float> v1 = new(0, enValueRegion.constant);
    public Value<float> v2 = new(1, enValueRegion.constant);
}
