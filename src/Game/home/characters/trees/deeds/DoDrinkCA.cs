namespace Simple.BehaviorTree;

/// <summary>How to drink, and how long.</summary>
public class DoDrinkCA : NodeCA
{
    public Value<string> animName = new("", enValueRegion.constant);
    public Value<float> time = new(1, enValueRegion.constant);
    public Value<int> count = new(1, enValueRegion.constant);
}
