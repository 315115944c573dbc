namespace Simple.BehaviorTree;

/// <summary>What becomes of a mark.</summary>
public enum enTagOpt
{
    add,
    delete,
    change,
    minus,
}
