namespace Simple.BehaviorTree;

/// <summary>What furniture may be good for.</summary>
public class CheckFurnitureTagCA : ConditionalCA
{
    public ValueFurniture furniture = new(enValueRegion.tree);
    public List<int> attrTags = [];
}
