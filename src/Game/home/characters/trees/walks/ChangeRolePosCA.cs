namespace Simple.BehaviorTree;

/// <summary>The cell on which to appear.</summary>
public class ChangeRolePosCA : ActionCA
{
    public ValueTile tile = new(enValueRegion.tree);
}
