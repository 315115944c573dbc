namespace Simple.BehaviorTree;

/// <summary>A line for the log.</summary>
public class LogCA : NodeCA
{
    public Value<string> log = new("空", enValueRegion.constant);
}
