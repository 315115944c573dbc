namespace Simple.BehaviorTree;

/// <summary>Two broken numbers for a sum.</summary>
public class AddFloatCA() : CalculationCA<float>(0)
{
    public Value<float> v1 = new(0, enValueRegion.constant);
    public Value<float> v2 = new(0, enValueRegion.constant);
}
