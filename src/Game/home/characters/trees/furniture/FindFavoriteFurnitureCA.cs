namespace Simple.BehaviorTree;

/// <summary>Whose taste counts.</summary>
public class FindFavoriteFurnitureCA : ConditionalCA
{
    public ValueCharacter role = new(enValueRegion.tree);
    public ValueFurniture furniture = new(enValueRegion.tree);
}
