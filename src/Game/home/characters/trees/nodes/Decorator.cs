namespace Simple.BehaviorTree;

/// <summary>A node that changes what its child comes to.</summary>
public abstract class Decorator : ParentNode;
