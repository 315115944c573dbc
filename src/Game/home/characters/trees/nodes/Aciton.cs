namespace Simple.BehaviorTree;

/// <summary>A node that does something.</summary>
public abstract class Aciton : Node;
