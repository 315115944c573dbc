namespace Simple.BehaviorTree;

/// <summary>How two values without an order are compared.</summary>
public enum enBoolCompare
{
    equal,
    unEqual,
}
