namespace Simple.BehaviorTree;

/// <summary>The coach to go to.</summary>
public class ChangeRoomCA : NodeCA
{
    public ValueRoom room = new(enValueRegion.tree);
}
