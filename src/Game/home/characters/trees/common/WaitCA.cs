namespace Simple.BehaviorTree;

/// <summary>A while of doing nothing.</summary>
public class WaitCA : NodeCA
{
    public Value<float> waitTime = new(5, enValueRegion.constant);
}
