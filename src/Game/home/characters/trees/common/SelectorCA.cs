namespace Simple.BehaviorTree;

/// <summary>One child after the other, until one succeeds.</summary>
public class SelectorCA : ParentNodeCA;
