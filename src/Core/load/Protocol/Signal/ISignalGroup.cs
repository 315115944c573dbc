namespace QV.Core.Load.Protocol.Signal;

/// <summary>The listeners of one group, by key.</summary>
public interface ISignalGroup
{
    SignalGroupType Type { get; }
    Dictionary<string, ISignalUnit> Group { get; }

    bool Subscribe(string? key, SignalNotify? notify);
    bool UnSubscribe(string? key, SignalNotify? notify);
    bool NotifyTarget(string? key, SignalType signal);
}
