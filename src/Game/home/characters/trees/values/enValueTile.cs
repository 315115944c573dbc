namespace Simple.BehaviorTree;

/// <summary>Which cell a value means by itself.</summary>
public enum enValueTile
{
    none,
    outdoor,
    max,
}
