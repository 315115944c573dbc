namespace Simple.BehaviorTree;

/// <summary>What to put down, and where.</summary>
public class SetFurnitureCA : NodeCA
{
    public ValueTile targetTile = new(enValueRegion.tree);
    public ValueFurniture fur = new(enValueRegion.tree);
}
