namespace Simple.BehaviorTree;

/// <summary>All children at the same time.</summary>
public class ParallelCA : ParentNodeCA;
