namespace Simple.BehaviorTree;

/// <summary>When a condition that has been answered ends what came after it.</summary>
public enum enInterrupt
{
    none,
    successInterrtupt,
    failInterrtupt,
    customInterrupt,
}
