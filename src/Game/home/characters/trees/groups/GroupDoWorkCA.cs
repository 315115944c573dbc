namespace Simple.BehaviorTree;

/// <summary>Who uses which furniture together.</summary>
public class GroupDoWorkCA : NodeCA
{
    public ValueGroup group = new(enValueRegion.tree);
    public ValueFurniture fur = new(enValueRegion.tree);
}
