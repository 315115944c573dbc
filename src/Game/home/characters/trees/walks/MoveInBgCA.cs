namespace Simple.BehaviorTree;

/// <summary>A walk or a wait behind the scene.</summary>
public class MoveInBgCA : NodeCA
{
    public Value<int> moveDistance = new(30, enValueRegion.constant);
    public Value<float> walkSpeed = new(1.5f, enValueRegion.constant);
    public Value<float> runSpeed = new(4, enValueRegion.constant);
    public Value<bool> walk = new(false, enValueRegion.constant);
    public Value<string> anim = new("", enValueRegion.constant);
    public Value<bool> wait = new(false, enValueRegion.constant);
    public Value<float> waitTime = new(5, enValueRegion.constant);
}
