namespace QV.Core.Load.Protocol.Signal;

/// <summary>Receives the signals of a key.</summary>
public delegate void SignalNotify(SignalType iSignal);
