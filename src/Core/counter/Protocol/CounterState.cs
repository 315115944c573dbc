namespace QV.Core.Counter.Protocol;

/// <summary>The state of a counter.</summary>
public enum CounterState
{
    None = 0,
    Idle = 1,
    Counting = 2,
    End = 3,
}
