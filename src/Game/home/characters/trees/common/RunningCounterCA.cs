namespace Simple.BehaviorTree;

/// <summary>Counts how many such nodes are at work.</summary>
public class RunningCounterCA : DecoratorCA
{
    public Value<int> counter = new(0, enValueRegion.tree);
}
