namespace Simple.BehaviorTree;

/// <summary>Furniture that needs a place.</summary>
public class FindFurnitureSetTileCA : ConditionalCA
{
    public ValueFurniture furniture = new(enValueRegion.tree);
    public ValueTile tile = new(enValueRegion.tree);
}
