namespace Simple.BehaviorTree;

/// <summary>How two numbers are compared.</summary>
public enum enCompare
{
    equal,
    greater,
    greaterAndEqual,
    less,
    lessAndEqual,
    unEqual,
}
