namespace Simple.BehaviorTree;

/// <summary>One child by chance.</summary>
public class RandomSelectCA : ParentNodeCA;
