namespace QV.Core.Load.Protocol.Signal;

/// <summary>The keys of one group.</summary>
public interface ISignalGroup
{
    SignalGroupType Type { get; }
    Dictionary<string, ISignalUnit> Group { get; }

    bool Subscribe(string? key, SignalNotify? notify);
    bool UnSubscribe(string? key, SignalNotify? notify);
    bool NotifyTarget(string? key, SignalType signal);
}
