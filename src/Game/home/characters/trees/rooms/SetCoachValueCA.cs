namespace Simple.BehaviorTree;

/// <summary>A coach whose people are counted.</summary>
public class SetCoachValueCA : NodeCA
{
    public ValueRoom room = new(enValueRegion.tree);
    public Value<int> characterCount = new(0, enValueRegion.tree);
}
