namespace QV.Core.Common;

/// <summary>The target platforms of a build.</summary>
[Flags]
public enum PlatformType
{
    None = 0,
    IOS = 1,
    Android = 2,
    StoreA = 4,
    ChannelA = 8,
    ChannelB = 16,
    ConsoleA = 65536,
    ConsoleB = 131072,
    ConsoleC = 262144,
    StandaloneWindows = 536870912,
    StandaloneWindows64 = 1073741824,
    All = 1611071519,
}
