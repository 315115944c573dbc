namespace Simple.BehaviorTree;

/// <summary>Who goes to the place that he was given.</summary>
public class MoveClickFurnitureTileCA : ConditionalCA
{
    public ValueTile tile = new(enValueRegion.tree);
    public ValueCharacter character = new(enValueRegion.tree);
    public ValueFurniture furniture = new(enValueRegion.tree);
    public float time;
}
