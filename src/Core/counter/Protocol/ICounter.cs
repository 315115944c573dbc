namespace QV.Core.Counter.Protocol;

/// <summary>A counter that its owner updates.</summary>
public interface ICounter
{
    CounterType Type { get; }
    CounterMode Mode { get; }
    CounterState State { get; }
    long Interval { get; }
    long DeltaTime { get; }
    bool IsIdle { get; }
    bool IsCounting { get; }
    bool Loop { get; }
    bool Pausing { get; }

    void Start();
    void Pause();
    void Resume();
    void End();
    void Reset();
    void Restart();
}
