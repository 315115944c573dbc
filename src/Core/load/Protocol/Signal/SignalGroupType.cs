namespace QV.Core.Load.Protocol.Signal;

/// <summary>What a signal is about.</summary>
public enum SignalGroupType
{
    None = 0,
    Asset = 1,
    Scene = 2,
    AssetBundle = 3,
}
