namespace Simple.BehaviorTree;

/// <summary>What happens to a tree's values when its component is disabled or enabled.</summary>
public enum enReset
{
    none,
    clearOnDisable,
    resetOnEnable,
}
