using QV.Core.Load.Protocol.Signal;
using QV.Core.Logs;

namespace QV.Core.Load.Signal;

/// <summary>Signals between load records about what happens to their content.</summary>
public static class SignalPipe
{
    private static readonly Dictionary<SignalGroupType, ISignalGroup> _groups = [];

    public static bool Subscribe(SignalGroupType iGroup, string? iKey, SignalNotify? iNotify)
    {
        if (iNotify == null)
        {
            Logger.Error($"SignalPipe::Subscribe():The callback of notify is null!(Group:{iGroup} Key:{iKey})");
            return false;
        }
        if (!_groups.TryGetValue(iGroup, out var group))
            _groups[iGroup] = group = SignalGroup.Create(iGroup);
        return group.Subscribe(iKey, iNotify);
    }

    public static bool UnSubscribe(SignalGroupType iGroup, string? iKey, SignalNotify? iNotify) =>
        iNotify != null && _groups.TryGetValue(iGroup, out var group) && group.UnSubscribe(iKey, iNotify);

    public static bool NotifyTarget(SignalGroupType iGroup, string? iKey, SignalType iSignal) =>
        _groups.TryGetValue(iGroup, out var group) && group.NotifyTarget(iKey, iSignal);
}
