namespace Simple.BehaviorTree;

/// <summary>Furniture that needs several.</summary>
public class CheckGroupCA : ConditionalCA
{
    public ValueFurniture furniture = new(enValueRegion.tree);
    public ValueGroup group = new(enValueRegion.tree);
}
