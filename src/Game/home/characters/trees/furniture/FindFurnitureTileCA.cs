namespace Simple.BehaviorTree;

/// <summary>Who looks for something to use.</summary>
public class FindFurnitureTileCA : ConditionalCA
{
    public ValueTile tile = new(enValueRegion.tree);
    public ValueCharacter character = new(enValueRegion.tree);
    public ValueFurniture furniture = new(enValueRegion.tree);
    public Value<bool> isReception = new(false, enValueRegion.constant);
}
