namespace QV.Core.Counter.Protocol;

/// <summary>Which way a counter runs.</summary>
public enum CounterMode
{
    CountDown = 0,
    CountUp = 1,
}
