namespace Simple.BehaviorTree;

/// <summary>Which way to turn.</summary>
public enum enFaceChange
{
    left,
    right,
    back,
}
