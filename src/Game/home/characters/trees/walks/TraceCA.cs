namespace Simple.BehaviorTree;

/// <summary>Whom to follow, and how closely.</summary>
public class TraceCA : NodeCA
{
    public ValueCharacter target = new(enValueRegion.tree);
    public Value<int> dis = new(1, enValueRegion.constant);
}
