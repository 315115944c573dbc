namespace QV.Core.Settings.Protocol;

/// <summary>What shiny things reflect.</summary>
public enum DefaultReflectionMode
{
    SkyBox = 0,
    Custom = 1,
}
