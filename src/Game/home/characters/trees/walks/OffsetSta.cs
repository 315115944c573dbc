namespace Simple.BehaviorTree;

/// <summary>How far a shift has come.</summary>
public enum OffsetSta
{
    ready,
    moving,
    finish,
}
