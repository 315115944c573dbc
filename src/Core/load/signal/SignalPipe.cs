using QV.Core.Load.Protocol.Signal;
using QV.Core.Logs;

namespace QV.Core.Load.Signal;

/// <summary>Signals between load records about what happens to their content.</summary>
public static class SignalPipe
{
    private static readonly Dictionary<SignalGroupType, ISignalGroup> Groups = [];

    public static bool Subscribe(SignalGroupType type, string? key, SignalNotify? notify)
    {
        if (notify == null)
        {
            Logger.Error($"SignalPipe::Subscribe():The callback of notify is null!(Group:{type} Key:{key})");
            return false;
        }
        if (!Groups.TryGetValue(type, out var group))
            Groups[type] = group = SignalGroup.Create(type);
        return group.Subscribe(key, notify);
    }

    public static bool UnSubscribe(SignalGroupType type, string? key, SignalNotify? notify) =>
        notify != null && Groups.TryGetValue(type, out var group) && group.UnSubscribe(key, notify);

    public static bool NotifyTarget(SignalGroupType type, string? key, SignalType signal) =>
        Groups.TryGetValue(type, out var group) && group.NotifyTarget(key, signal);
}
