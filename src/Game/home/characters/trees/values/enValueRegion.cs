namespace Simple.BehaviorTree;

/// <summary>Who shares a value: nobody, the nodes of a tree, or all trees.</summary>
public enum enValueRegion
{
    constant,
    tree,
    global,
}
