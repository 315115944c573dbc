namespace Simple.BehaviorTree;

/// <summary>What becomes of a tree's values when it rests.</summary>
public enum enReset
{
    none,
    clearOnDisable,
    resetOnEnable,
}
