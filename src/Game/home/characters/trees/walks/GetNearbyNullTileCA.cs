namespace Simple.BehaviorTree;

/// <summary>Where to keep the nearest free cell.</summary>
public class GetNearbyNullTileCA : NodeCA
{
    public ValueTile tile = new(enValueRegion.tree);
}
