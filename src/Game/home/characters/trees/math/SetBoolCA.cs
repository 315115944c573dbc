namespace Simple.BehaviorTree;

/// <summary>A flag to store.</summary>
public class SetBoolCA() : CalculationCA<bool>(true)
{
    public Value<bool> val = new(true, enValueRegion.constant);
}
