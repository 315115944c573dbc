namespace Simple.BehaviorTree;

/// <summary>What can be used here, and from where.</summary>
public class CheckTileFurnitureInteractCA : NodeCA
{
    public ValueTile tile = new(enValueRegion.tree);
    public ValueFurniture furniture = new(enValueRegion.tree);
}
