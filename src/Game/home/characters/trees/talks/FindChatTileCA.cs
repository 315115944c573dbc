namespace Simple.BehaviorTree;

/// <summary>Who wants to talk, and how far apart.</summary>
public class FindChatTileCA : ConditionalCA
{
    public ValueCharacter character1 = new(enValueRegion.tree);
    public ValueCharacter character2 = new(enValueRegion.tree);
    public ValueTile tileA = new(enValueRegion.tree);
    public ValueTile tileB = new(enValueRegion.tree);
    public ValueTile tileC = new(enValueRegion.tree);
    public Value<int> distance = new(4, enValueRegion.constant);
}
