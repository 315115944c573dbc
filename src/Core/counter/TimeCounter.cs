using QV.Core.Counter.Protocol;

namespace QV.Core.Counter;

/// <summary>Counts time up to a target or down to zero.</summary>
public class TimeCounter : Counter<TimeCounter, float>, ITimeCounter
{
    public static ITimeCounter Create(CounterUpdated? onCounterUpdate, float next, CounterMode mode, bool isLooped, long interval) =>
        Create(CounterType.TimeCounter, next, onCounterUpdate, mode, isLooped, interval);

    public override bool IsCountOver() => Mode == CounterMode.CountUp ? DstValue <= Value : Value <= 0;

    public override void UpdateCounter(float deltaValue) => Value += Mode == CounterMode.CountUp ? deltaValue : -deltaValue;
}
