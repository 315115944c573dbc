namespace Simple.BehaviorTree;

/// <summary>A number to store.</summary>
public class SetFloatCA() : CalculationCA<float>(0)
{
    public Value<float> val = new(0, enValueRegion.constant);
}
