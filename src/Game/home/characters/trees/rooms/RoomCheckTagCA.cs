namespace Simple.BehaviorTree;

/// <summary>A mark of a coach, and a number to compare it with.</summary>
public class RoomCheckTagCA : NodeCA
{
    public ValueRoom target = new(enValueRegion.tree);
    public Value<string> tagName = new("", enValueRegion.constant);
    public enCompare comp;
    public Value<int> tagValue = new(0, enValueRegion.constant);

    /// <summary>What the editor shows: the number read last.</summary>
    public int showValue;
}
