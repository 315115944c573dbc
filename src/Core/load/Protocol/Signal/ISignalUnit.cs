namespace QV.Core.Load.Protocol.Signal;

/// <summary>The listeners of one key.</summary>
public interface ISignalUnit
{
    string Key { get; }
    event SignalNotify? Notify;

    void Subscribe(SignalNotify? iNotify);
    void UnSubscribe(SignalNotify? iNotify);
    void NotifyTarget(SignalType iSignal);
}
