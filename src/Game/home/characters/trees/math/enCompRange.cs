namespace Simple.BehaviorTree;

/// <summary>On which side of a range's ends a number should lie.</summary>
public enum enCompRange
{
    contain,
    unContain,
}
