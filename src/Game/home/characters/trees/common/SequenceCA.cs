namespace Simple.BehaviorTree;

/// <summary>One child after the other, until one fails.</summary>
public class SequenceCA : ParentNodeCA;
