namespace Simple.BehaviorTree;

/// <summary>A node that decides which of its children run.</summary>
public abstract class Composite : ParentNode;
