namespace QV.Core.Load.Protocol.Signal;

/// <summary>The listeners of one key.</summary>
public interface ISignalUnit
{
    string Key { get; }
    event SignalNotify? Notify;

    void Subscribe(SignalNotify? notify);
    void UnSubscribe(SignalNotify? notify);
    void NotifyTarget(SignalType signal);
}
