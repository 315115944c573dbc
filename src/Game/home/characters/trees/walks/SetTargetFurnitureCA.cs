namespace Simple.BehaviorTree;

/// <summary>Who walks to which furniture, and how.</summary>
public class SetTargetFurnitureCA : NodeCA
{
    public ValueCharacter character = new(enValueRegion.tree);
    public ValueFurniture furniture = new(enValueRegion.tree);
    public ValueTile tile = new(enValueRegion.tree);
    public Value<bool> isReception = new(false, enValueRegion.constant);
    public Value<bool> eat = new(false, enValueRegion.constant);
    public Value<string> walkAnimName = new("dorm_walk", enValueRegion.constant);
}
