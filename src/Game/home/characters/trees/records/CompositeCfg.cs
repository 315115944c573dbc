namespace Simple.BehaviorTree;

/// <summary>The record of a node that decides among its children.</summary>
public class CompositeCfg : ParentNodeCA;
