using QV.Core.Common;
using QV.Core.Load.Protocol.Signal;
using QV.Core.Logs;

namespace QV.Core.Load.Signal;

/// <summary>The listeners of one key, in order; the first one writes each signal to the log.</summary>
public sealed class SignalUnit : ClassExtension, ISignalUnit
{
    private static readonly SignalNotify Written = signal => Logger.Error($"SignalPipe::Notify():{signal}");

    private SignalUnit(string key) => Key = key;

    public string Key { get; }

    public event SignalNotify? Notify = Written;

    public static ISignalUnit Create(string key) => new SignalUnit(key);

    public void Subscribe(SignalNotify? notify) => Notify += notify;

    public void UnSubscribe(SignalNotify? notify) => Notify -= notify;

    public void NotifyTarget(SignalType signal) => Notify?.Invoke(signal);
}
