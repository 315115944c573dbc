namespace QV.Core.Counter.Protocol;

/// <summary>What a counter counts.</summary>
public enum CounterType
{
    TimeCounter = 0,
    NumberCounter = 1,
    ProgressCount = 2,
}
