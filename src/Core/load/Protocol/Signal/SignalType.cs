namespace QV.Core.Load.Protocol.Signal;

/// <summary>What happened to loaded content.</summary>
public enum SignalType
{
    Use = 0,
    UnUse = 1,
    Unload = 2,
}
