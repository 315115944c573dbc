namespace Simple.BehaviorTree;

/// <summary>Which furniture a value means by itself: none.</summary>
public enum enValueFurniture
{
    none,
    max,
}
