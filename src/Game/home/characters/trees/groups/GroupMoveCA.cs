namespace Simple.BehaviorTree;

/// <summary>Who goes to which furniture together.</summary>
public class GroupMoveCA : NodeCA
{
    public ValueGroup group = new(enValueRegion.tree);
    public ValueFurniture fur = new(enValueRegion.tree);
}
