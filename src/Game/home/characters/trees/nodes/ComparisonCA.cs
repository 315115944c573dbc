namespace Simple.BehaviorTree;

/// <summary>The record of a question whose answer can also be kept.</summary>
public abstract class ComparisonCA : ConditionalCA
{
    public Value<bool> ret = new(false, enValueRegion.constant);

    /// <summary>Whether the node succeeds whatever the answer.</summary>
    public bool alwaysSuccess;
}
