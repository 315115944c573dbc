namespace Simple.BehaviorTree;

/// <summary>The record of a node with a single child.</summary>
public class DecoratorCA : ParentNodeCA
{
    public override int MaxChildren => 1;
}
