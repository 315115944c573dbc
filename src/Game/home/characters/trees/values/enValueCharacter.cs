namespace Simple.BehaviorTree;

/// <summary>Whom a value means by itself.</summary>
public enum enValueCharacter
{
    none,
    self,
    target,
    max,
}
