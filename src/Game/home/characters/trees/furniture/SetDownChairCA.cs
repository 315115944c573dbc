namespace Simple.BehaviorTree;

/// <summary>Furniture to hold.</summary>
public class SetDownChairCA : NodeCA
{
    public ValueFurniture target = new(enValueRegion.tree);
}
