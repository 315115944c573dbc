namespace Simple.BehaviorTree;

/// <summary>Which group a value means by itself.</summary>
public enum enValueGroup
{
    none,
    self,
    max,
}
