namespace Simple.BehaviorTree;

/// <summary>Whom to be occupied with.</summary>
public class SetTargetCA : NodeCA
{
    public ValueCharacter target = new(enValueRegion.constant);
}
