namespace Simple.BehaviorTree;

/// <summary>How far a figure is shifted from its place.</summary>
public class OffsetMoveCA : NodeCA
{
    public bool isBack;
    public Value<float> offsetX = new(0, enValueRegion.constant);
    public Value<float> offsetY = new(0, enValueRegion.constant);
    public Value<float> time = new(1, enValueRegion.constant);
    public string ani = "";
}
