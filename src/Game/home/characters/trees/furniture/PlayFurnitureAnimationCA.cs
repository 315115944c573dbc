namespace Simple.BehaviorTree;

/// <summary>Furniture that moves.</summary>
public class PlayFurnitureAnimationCA : ConditionalCA
{
    public ValueFurniture furniture = new(enValueRegion.tree);
    public Value<string> animationName = new("", enValueRegion.constant);
}
