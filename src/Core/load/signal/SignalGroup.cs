using QV.Core.Common;
using QV.Core.Load.Protocol.Signal;

namespace QV.Core.Load.Signal;

/// <summary>The listeners of one group, by key.</summary>
public sealed class SignalGroup : ClassExtension, ISignalGroup
{
    private SignalGroup(SignalGroupType type) => Type = type;

    public SignalGroupType Type { get; }
    public Dictionary<string, ISignalUnit> Group { get; } = [];

    public static ISignalGroup Create(SignalGroupType type) => new SignalGroup(type);

    public bool Subscribe(string? key, SignalNotify? notify)
    {
        if (string.IsNullOrEmpty(key))
            return false;
        if (!Group.TryGetValue(key, out var unit))
            Group[key] = unit = SignalUnit.Create(key);
        unit.Subscribe(notify);
        return true;
    }

    public bool UnSubscribe(string? key, SignalNotify? notify)
    {
        if (Find(key) is not { } unit)
            return false;
        unit.UnSubscribe(notify);
        return true;
    }

    public bool NotifyTarget(string? key, SignalType signal)
    {
        if (Find(key) is not { } unit)
            return false;
        unit.NotifyTarget(signal);
        return true;
    }

    private ISignalUnit? Find(string? key) => string.IsNullOrEmpty(key) ? null : Group.GetValueOrDefault(key);
}
