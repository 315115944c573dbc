namespace QV.Core.Load.Protocol.Data;

/// <summary>When loaded content is released: some time after its last use, right after it, at the next Use or UnUse, or never.</summary>
[Flags]
public enum LoadOptions
{
    Delay = 1,
    Auto = 2,
    ReleaseImmediately = 4,
    Immortal = 8,
}
