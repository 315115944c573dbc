using QV.Core.Common;
using QV.Core.Load.Protocol.Signal;
using QV.Core.Logs;

namespace QV.Core.Load.Signal;

/// <summary>The listeners of one key, in order; the first one writes each signal to the log.</summary>
public sealed class SignalUnit : ClassExtension, ISignalUnit
{
    private static readonly SignalNotify Written = signal => Logger.Error($"SignalPipe::Notify():{signal}");

    private SignalNotify? _notify = Written;

    private SignalUnit(string key) => Key = key;

    public string Key { get; }

    public event SignalNotify? Notify
    {
        add => _notify += value;
        remove => _notify -= value;
    }

    public static ISignalUnit Create(string iKey) => new SignalUnit(iKey);

    public void Subscribe(SignalNotify? iNotify) => Notify += iNotify;

    public void UnSubscribe(SignalNotify? iNotify) => Notify -= iNotify;

    public void NotifyTarget(SignalType iSignal) => _notify?.Invoke(iSignal);
}
