namespace Simple.BehaviorTree;

/// <summary>Two with some way between them.</summary>
public class RoleDistanceCA : NodeCA
{
    public ValueCharacter v1 = new(enValueRegion.constant);
    public ValueCharacter v2 = new(enValueRegion.constant);
    public Value<float> ret = new(0, enValueRegion.tree);
}
