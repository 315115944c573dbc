using System.Globalization;
using QV.Core.Counter.Protocol;

namespace QV.Core.Counter;

/// <summary>Runs a counter's state machine and notifies its listeners.</summary>
public abstract class Counter<TCounter, TType> : CounterBase<TType> where TCounter : Counter<TCounter, TType>, new()
{
    // Short enough to report nearly every update after a reset.
    private const long IntervalAfterReset = 100;

    protected event CounterUpdated? OnCounterUpdated;

    protected static TCounter Create(CounterType type, TType next, CounterUpdated? onCounterUpdate, CounterMode mode, bool isLooped, long interval)
    {
        var counter = new TCounter();
        counter.Init(type, next, onCounterUpdate, mode, isLooped, interval);
        return counter;
    }

    public abstract bool IsCountOver();

    public abstract void UpdateCounter(TType deltaValue);

    public override void Init(CounterType type, TType next, CounterUpdated? onCounterUpdated, CounterMode mode, bool isLooped, long interval)
    {
        Type = type;
        DstValue = next;
        Mode = mode;
        Loop = isLooped;
        Interval = interval;
        Pausing = false;
        State = CounterState.Idle;
        Value = Mode == CounterMode.CountUp ? default! : DstValue;
        OnCounterUpdated += onCounterUpdated;
    }

    public override void Start()
    {
        State = CounterState.Counting;
        Pausing = false;
        StartTicks = Now;
    }

    public override bool Update(TType deltaValue)
    {
        if (Pausing || !IsCounting)
            return false;
        UpdateCounter(deltaValue);
        if (IsCountOver())
        {
            if (!Loop)
            {
                End();
                return true;
            }
            Notify(CounterState.End);
            Restart();
            return false;
        }
        var now = Now;
        if (LastUpdateTime == 0)
            LastUpdateTime = now;
        if (now - LastUpdateTime > Interval)
        {
            LastUpdateTime = now;
            Notify(State);
        }
        return false;
    }

    public override void End()
    {
        Pausing = false;
        State = CounterState.End;
        Notify(CounterState.End);
    }

    public override void Reset() => Init(Type, DstValue, null, Mode, Loop, IntervalAfterReset);

    public override void Restart()
    {
        Reset();
        Start();
    }

    public override string GetValue() => string.Create(CultureInfo.InvariantCulture, $"{Value}");

    private void Notify(CounterState state) => OnCounterUpdated?.Invoke(Value, DstValue, Type, state, Loop);
}
