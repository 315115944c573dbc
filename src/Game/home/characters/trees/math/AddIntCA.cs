namespace Simple.BehaviorTree;

/// <summary>Two whole numbers for a sum.</summary>
public class AddIntCA() : CalculationCA<int>(0)
{
    public Value<int> v1 = new(0, enValueRegion.constant);
    public Value<int> v2 = new(0, enValueRegion.constant);
}
