namespace QV.Core.Counter.Protocol;

/// <summary>What a counter is doing.</summary>
public enum CounterState
{
    None = 0,
    Idle = 1,
    Counting = 2,
    End = 3,
}
