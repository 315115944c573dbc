namespace QV.Core.Load.Protocol.Signal;

/// <summary>Hears the signals of a key.</summary>
public delegate void SignalNotify(SignalType iSignal);
