namespace Simple.BehaviorTree;

/// <summary>What a group is needed for.</summary>
public class MakeGroupCA : NodeCA
{
    public ValueFurniture target = new(enValueRegion.tree);
}
