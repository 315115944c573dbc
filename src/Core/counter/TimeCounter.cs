using QV.Core.Counter.Protocol;

namespace QV.Core.Counter;

/// <summary>Counts time up to a target or down to zero.</summary>
public class TimeCounter : Counter<TimeCounter, float>, ITimeCounter
{
    public static ITimeCounter Create(CounterUpdated? iOnCounterUpdate, float iDstValue, CounterMode iMode, bool iLoop, long iInterval) =>
        Create(CounterType.TimeCounter, iDstValue, iOnCounterUpdate, iMode, iLoop, iInterval);

    public override bool IsCountOver() => Mode == CounterMode.CountUp ? DstValue <= Value : Value <= 0;

    public override void UpdateCounter(float iDeltaValue) => Value += Mode == CounterMode.CountUp ? iDeltaValue : -iDeltaValue;
}
