namespace Simple.BehaviorTree;

/// <summary>Whether two things should be the same.</summary>
public enum enCompareObj
{
    equal,
    unEqual,
}
