namespace Simple.BehaviorTree;

/// <summary>Which coach a value means by itself.</summary>
public enum enValueRoom
{
    none,
    self,
    max,
}
