using QV.Core.Common;
using QV.Core.Counter.Protocol;
using QV.Core.Utils;

namespace QV.Core.Counter;

/// <summary>Base of all counters: a value that runs towards a target, and a state.</summary>
public abstract class CounterBase<TType> : ClassExtension, ICounter<TType>, ICounter, IDisposable
{
    /// <summary>Called with a counter's progress and at its end.</summary>
    public delegate void CounterUpdated(TType current, TType next, CounterType type, CounterState state, bool isLooped);

    public virtual TType DstValue { get; protected set; } = default!;
    public virtual TType Value { get; protected set; } = default!;

    public virtual void ResetMaxValue(TType value) => DstValue = value;

    public virtual CounterType Type { get; protected set; } = CounterType.NumberCounter;
    public virtual CounterMode Mode { get; protected set; }
    public virtual CounterState State { get; protected set; }

    /// <summary>The minimum time between two reports, in units of 100 nanoseconds like all times here.</summary>
    public virtual long Interval { get; protected set; }

    public virtual long DeltaTime => StartTicks < 1 ? 0 : Math.Max(0, Now - StartTicks);
    public virtual bool IsIdle => State == CounterState.Idle;
    public virtual bool IsCounting => State == CounterState.Counting;
    public virtual bool Loop { get; protected set; }
    public virtual bool Pausing { get; protected set; }

    protected long StartTicks { get; set; }
    protected long LastUpdateTime { get; set; }

    protected static long Now => UtilsTime.Clock.GetLocalNow().DateTime.Ticks;

    public virtual void Pause() => Pausing = true;

    public virtual void Resume() => Pausing = false;

    public abstract void Start();
    public abstract void End();
    public abstract void Reset();
    public abstract void Restart();

    /// <summary>Advances the counter; returns true when it has finished.</summary>
    public abstract bool Update(TType deltaValue);

    public abstract string GetValue();

    public virtual void Dispose()
    {
        End();
        GC.SuppressFinalize(this);
    }

    public abstract void Init(CounterType type, TType next, CounterUpdated? onCounterUpdated, CounterMode mode, bool isLooped, long interval);
}
