namespace Simple.BehaviorTree;

/// <summary>On which side to look.</summary>
public enum enAroundEnum
{
    left,
    right,
}
