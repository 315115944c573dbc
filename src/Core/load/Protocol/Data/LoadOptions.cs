namespace QV.Core.Load.Protocol.Data;

/// <summary>When loaded content is released: some time after its last use, with it, at the next call, or never.</summary>
[Flags]
public enum LoadOptions
{
    Delay = 1,
    Auto = 2,
    ReleaseImmediately = 4,
    Immortal = 8,
}
