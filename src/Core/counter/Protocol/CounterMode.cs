namespace QV.Core.Counter.Protocol;

/// <summary>Whether a counter counts up or down.</summary>
public enum CounterMode
{
    CountDown = 0,
    CountUp = 1,
}
