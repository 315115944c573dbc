namespace Simple.BehaviorTree;

/// <summary>The record of a node that does something.</summary>
public class ActionCA : NodeCA;
