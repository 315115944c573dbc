namespace Simple.BehaviorTree;

/// <summary>Furniture to take away.</summary>
public class PickUpCA : NodeCA
{
    public ValueFurniture target = new(enValueRegion.tree);
}
