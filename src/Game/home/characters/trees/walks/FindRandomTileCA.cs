namespace Simple.BehaviorTree;

/// <summary>Where to keep a cell found by chance.</summary>
public class FindRandomTileCA : ConditionalCA
{
    public ValueTile tile = new(enValueRegion.tree);
}
