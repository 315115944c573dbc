namespace Simple.BehaviorTree;

/// <summary>What a node's work has come to.</summary>
public enum enNodeState
{
    inactive,
    success,
    failure,
    running,
}
