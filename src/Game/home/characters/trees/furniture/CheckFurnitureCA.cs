namespace Simple.BehaviorTree;

/// <summary>Furniture that may be taken, by guests or by the crew.</summary>
public class CheckFurnitureCA : ConditionalCA
{
    public ValueFurniture furniture = new(enValueRegion.tree);
    public Value<bool> isReception = new(false, enValueRegion.tree);
}
