namespace Simple.BehaviorTree;

/// <summary>Two texts to join.</summary>
public class AddStringCA() : CalculationCA<string>("")
{
    public Value<string> v1 = new("", enValueRegion.constant);
    public Value<string> v2 = new("", enValueRegion.constant);
}
