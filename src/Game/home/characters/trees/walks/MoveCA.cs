namespace Simple.BehaviorTree;

/// <summary>Who walks, and where.</summary>
public class MoveCA : NodeCA
{
    public ValueCharacter mover = new(enValueRegion.tree);
    public ValueTile target = new(enValueRegion.tree);
}
