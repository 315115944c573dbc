namespace Simple.BehaviorTree;

/// <summary>A text to store.</summary>
public class SetStringCA() : CalculationCA<string>("")
{
    public Value<string> val = new("", enValueRegion.constant);
}
