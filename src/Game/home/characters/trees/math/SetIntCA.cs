namespace Simple.BehaviorTree;

/// <summary>A whole number to store.</summary>
public class SetIntCA() : CalculationCA<int>(0)
{
    public Value<int> val = new(0, enValueRegion.constant);
}
