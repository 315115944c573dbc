namespace QV.Core.Load.Protocol.Signal;

/// <summary>The keys of one group.</summary>
public interface ISignalGroup
{
    SignalGroupType Type { get; }
    Dictionary<string, ISignalUnit> Group { get; }

    bool Subscribe(string? iKey, SignalNotify? iNotify);
    bool UnSubscribe(string? iKey, SignalNotify? iNotify);
    bool NotifyTarget(string? iKey, SignalType iSignal);
}
