namespace QV.Core.Load.Protocol.Data;

/// <summary>What a bundle holds.</summary>
public enum BundleType
{
    None = 0,
    Normal = 1,
    Scene = 2,
}
