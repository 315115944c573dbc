namespace Simple.BehaviorTree;

/// <summary>A value as it is now, for all who share it.</summary>
public abstract class ShareValueBase
{
    public abstract void Reset();
}
