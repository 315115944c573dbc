namespace Simple.BehaviorTree;

/// <summary>Furniture to remember under another name.</summary>
public class SetFurnitureValueCA : NodeCA
{
    public ValueFurniture furnitureA = new(enValueRegion.tree);
    public ValueFurniture furnitureB = new(enValueRegion.tree);
}
