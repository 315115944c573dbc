using QV.Core.Common;
using QV.Core.Load.Protocol.Signal;

namespace QV.Core.Load.Signal;

/// <summary>The keys of one group.</summary>
public sealed class SignalGroup : ClassExtension, ISignalGroup
{
    private SignalGroup(SignalGroupType type) => Type = type;

    public SignalGroupType Type { get; }
    public Dictionary<string, ISignalUnit> Group { get; } = [];

    public static ISignalGroup Create(SignalGroupType iType) => new SignalGroup(iType);

    public bool Subscribe(string? iKey, SignalNotify? iNotify)
    {
        if (string.IsNullOrEmpty(iKey))
            return false;
        if (!Group.TryGetValue(iKey, out var unit))
            Group[iKey] = unit = SignalUnit.Create(iKey);
        unit.Subscribe(iNotify);
        return true;
    }

    public bool UnSubscribe(string? iKey, SignalNotify? iNotify)
    {
        if (Find(iKey) is not { } unit)
            return false;
        unit.UnSubscribe(iNotify);
        return true;
    }

    public bool NotifyTarget(string? iKey, SignalType iSignal)
    {
        if (Find(iKey) is not { } unit)
            return false;
        unit.NotifyTarget(iSignal);
        return true;
    }

    private ISignalUnit? Find(string? key) => string.IsNullOrEmpty(key) ? null : Group.GetValueOrDefault(key);
}
