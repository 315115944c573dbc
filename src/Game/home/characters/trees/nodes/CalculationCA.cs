namespace Simple.BehaviorTree;

/// <summary>The record of a node that works out a value.</summary>
public abstract class CalculationCA<T>(T initial) : NodeCA
{
    public Value<T> ret = new(initial, enValueRegion.tree);
}
