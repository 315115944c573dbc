namespace Simple.BehaviorTree;

/// <summary>A coach whose number is wanted.</summary>
public class SetCoachIdxCA : NodeCA
{
    public ValueRoom room = new(enValueRegion.tree);
    public Value<int> coachIdx = new(0, enValueRegion.tree);
}
