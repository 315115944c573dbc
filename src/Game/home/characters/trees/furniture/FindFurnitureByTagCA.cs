namespace Simple.BehaviorTree;

/// <summary>Who needs furniture for what.</summary>
public class FindFurnitureByTagCA : ConditionalCA
{
    public Value<int> tag = new(0, enValueRegion.constant);
    public ValueCharacter character = new(enValueRegion.tree);
    public ValueFurniture furniture = new(enValueRegion.tree);
    public ValueTile tile = new(enValueRegion.tree);
}
